/*
 * Lays out one star of the mobile as a column: a thread, the star picture with its label, a free
 * gift in a tappable box, and a framed pack offer at the foot. The buy button and the sold-out
 * text share the bottom of the frame, so the class has to show one at a time.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, framed, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIconPrefab from '../../home/items/itemIconPrefab.layout';
import { upStarGiftItem } from './upStarGiftItem';

const caption = { size: 16, width: 140, align: 'center', color: '#c9dde8' } as const;
/**
 * The box around the icon is 12 larger, 96, which leaves room for the red dot at its corner.
 */
const icon = 84;

/**
 * The first thread begins 10 above the widget and ends at -10 + 34 = 24, inside the star, which
 * starts at 14.
 */
export default widget(upStarGiftItem, 148, 520, [
  fill('thread', '#c9b48a', { top: -10, width: 2, height: 34 }),
  picture('_star', '', { top: 14, width: 132, height: 128 }),
  text('_labStar', { top: 62, width: 60, size: 34, bold: true, align: 'center' }),
  fill('thread2', '#c9b48a', { top: 134, width: 2, height: 20 }),
  text('free', { key: '8_upStarGift_4', top: 152, ...caption, outline: { color: color.ink, width: 3 } }),
  box('_free', { top: 176, width: icon + 12, height: icon + 12, with: has(Button) }, [
    placed('_icon', itemIconPrefab, { width: icon, height: icon }),
    fill('_mask', color.shade, { width: icon, height: icon, opacity: 90 }),
    picture('_gou', 'ui/check', { width: 46, height: 44 }),
    picture('_red', 'ui/dot', { right: 0, top: 0, width: 18, height: 18 }),
  ]),
  framed('offer', 'ui/panel', { left: 0, right: 0, bottom: 0, height: 226 }, [
    text('caption', { key: '8_upStarGift_5', top: 10, ...caption }),
    column('_pack', { left: 4, right: 4, top: 34, height: 120, gap: 2 }),
    button('_btnBuy', '6_activity_10004', { left: 10, right: 10, bottom: 12, height: 54, size: 22 }),
    text('_soldOut', { key: '8_upStarGift_8', bottom: 26, width: 130, size: 19, align: 'center', color: color.dim }),
  ]),
]);
