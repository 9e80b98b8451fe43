/*
 * Lays out the 100 by 100 cell of equip_item1: icon with lock, selection frame, amount, and a
 * minus button in the corner.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { equip_item1 } from './equip_item1';

/**
 * The minus takes touches on 46 by 46 but draws only a 32 square inside that, so a finger needn't
 * hit the drawn part exactly.
 */
export default widget(equip_item1, 100, 100, [
  box('_btn_equip', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon),
    picture('_lock', 'ui/lock', { right: 8, top: 8, width: 22, height: 22 }),
  ]),
  box('_itemSelect1', { ...whole }, [
    framed('edge', 'ui/cellOn', { left: -2, right: -2, top: -2, bottom: -2, opacity: 150 }),
  ]),
  text('_item_num', {
    right: 8,
    bottom: 10,
    width: 84,
    size: 20,
    weight: 600,
    outline: { color: color.ink, width: 3 },
  }),
  box('_btn_jian', { right: 0, top: 0, width: 46, height: 46, with: has(Button) }, [
    fill('ground', color.ink, { right: 6, top: 6, width: 32, height: 32, opacity: 230 }, [
      picture('icon', 'ui/icon/minus', { width: 24, height: 24 }),
    ]),
  ]),
]);
