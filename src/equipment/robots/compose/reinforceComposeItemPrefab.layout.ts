/*
 * Lays out one recipe row: materials on the left, an arrow, the product in the middle, and on the
 * right the count between minus and plus above the compose button. The number field takes at most
 * 6 characters.
 */
import { button, iconButton, input } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { reinforceComposeItemPrefab } from './reinforceComposeItemPrefab';

/**
 * Shared by `_btn` and `_btn1`, which lie on the same spot with the same label. `choose` shows one
 * and hides the other, so the button seems to turn grey in place.
 */
const way = { right: 16, width: 186, bottom: 16, height: 50 };

export default widget(reinforceComposeItemPrefab, 726, 140, [
  framed('ground', 'ui/row', whole),
  row('_scrollview', { left: 18, width: 270, height: 100, gap: 4 }),
  picture('arrow', 'ui/next', { left: 306, width: 16, height: 26, color: color.cyan }),
  placed('_itemIconPrefab', itemIcon, { left: 344, top: 14, width: 84, height: 84 }),
  text('_name', { size: 17, left: 316, width: 140, bottom: 12, align: 'center' }),
  iconButton('_btnJian', 'ui/icon/minus', { right: 152, top: 16, width: 50, height: 46, size: 20 }),
  input('_editbox', { right: 72, top: 16, width: 74, height: 46, maxLength: 6, kind: 'number' }),
  iconButton('_btnJia', 'ui/icon/plus', { right: 16, top: 16, width: 50, height: 46, size: 20 }),
  button('_btn', '4_reinforce37', way),
  framed('_btn1', 'ui/buttonOff', { ...way, active: false }, [
    text('label', {
      key: '4_reinforce37',
      size: 20,
      bold: true,
      color: color.dim,
      left: 10,
      right: 10,
      align: 'center',
    }),
  ]),
]);
