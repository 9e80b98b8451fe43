/*
 * Lays out the square list cell of torvikUpStarItem: the frame of the main unit, the icon, the
 * shade, the lock, the mark for chosen material and the reminder dot. Everything but the icon
 * starts inactive, so a cell shows no mark until show() has judged its row.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { torvikUpStarItem } from './torvikUpStarItem';

export default widget(torvikUpStarItem, 108, 108, [
  framed('_img_select', 'ui/cellOn', { width: 108, height: 108, active: false }),
  placed('_icon', itemIcon),
  fill('_img_mask', color.shade, { width: 100, height: 100, opacity: 170, active: false }),
  picture('_img_lock', 'ui/lock', { right: 10, top: 10, width: 24, height: 24, active: false }),
  picture('_img_mask_txt', 'ui/chosen', { width: 100, height: 100, active: false }, [
    fill('ground', color.ink, { left: 2, right: 2, bottom: 18, height: 24, opacity: 200 }, [
      text('word', {
        key: '6_torvik_10032',
        size: 16,
        weight: 600,
        left: 2,
        right: 2,
        align: 'center',
        color: color.cyan,
      }),
    ]),
  ]),
  picture('_ReminderBadge', 'ui/dot', { right: 2, top: 0, width: 16, height: 16, active: false }),
]);
