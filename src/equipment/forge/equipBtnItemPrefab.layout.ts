/*
 * Builds the 92 by 92 cell that equipBtnItemPrefab drives: a panel, a selection frame, the item
 * icon, a lock picture and a cover with a label. The component reaches these parts by their
 * underscored names.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { equipBtnItemPrefab } from './equipBtnItemPrefab';

/**
 * The icon is scaled by 92 / 100 = 0.92, so a change here resizes cell and icon together.
 */
const size = 92;

export default widget(
  equipBtnItemPrefab,
  size,
  size,
  [
    framed('ground', 'ui/panel', whole),
    framed('_select1', 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4 }),
    placed('_itemIconPrefab', itemIcon, { scale: size / 100 }),
    picture('_equip_lock', 'ui/lock', { left: 5, top: 5, width: 20, height: 20 }),
    fill('_img2', color.ink, { ...whole, opacity: 210 }, [
      text('_label', { size: 16, left: 4, right: 4, height: 84, flow: 'fit', align: 'center', color: color.dim }),
    ]),
  ],
  { with: has(Button) },
);
