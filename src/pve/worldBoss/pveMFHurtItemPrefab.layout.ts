/*
 * Lays out a small touchable mark with its damage on the left and an item icon on the right.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { pveMFHurtItemPrefab } from './pveMFHurtItemPrefab';

/**
 * The check is centred on the icon: 16 + 26 / 2 and 5 + 48 / 2 both give 29 from the right edge.
 * It stays hidden until the mark is reached.
 */
export default widget(
  pveMFHurtItemPrefab,
  132,
  58,
  [
    framed('_ground', 'ui/panel', whole),
    text('_labHurt', { left: 10, width: 62, size: 20, bold: true }),
    placed('_icon', itemIcon, { right: 5, width: 48, height: 48 }),
    picture('_done', 'ui/check', { right: 16, width: 26, height: 26, active: false, color: color.green }),
  ],
  { with: has(Button) },
);
