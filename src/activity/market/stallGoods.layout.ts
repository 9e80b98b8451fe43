/*
 * Lays out one thing on a stall's board, 246 by 230: shadow, picture and number above, and beneath
 * them the tag with name, remaining count and price. The sold-out sign comes last in the list and
 * overlaps the thing's area. stallGoods fills the underscored nodes and switches the price and the
 * sign; the Button is attached to the widget as a whole, not to the tag.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, text, widget } from '../../foundation/layout/pieces';
import { stallGoods } from './stallGoods';

/**
 * The tag and the price box inside it share this height, so a change here resizes both.
 */
const tagHeight = 60;

/** The thing stands on the board, whose upper edge is 82 above the tag's lower one. */
export default widget(
  stallGoods,
  246,
  230,
  [
    picture('shade', 'ui/glow', { bottom: 70, width: 120, height: 24, color: color.shade, opacity: 130 }),
    picture('_thing', '', { bottom: 78, width: 132, height: 132 }),
    text('_labNum', {
      ...{ right: 40, bottom: 90, width: 90, size: 22, bold: true },
      outline: { color: color.ink, width: 3 },
    }),
    picture('tag', 'ui/event/priceTag', { left: 8, right: 8, bottom: 0, height: tagHeight }, [
      fill('_tier', color.dim, { left: 0, top: 8, bottom: 8, width: 5 }),
      text('_labName', { left: 16, right: 98, top: 8, size: 17, weight: 600 }),
      text('_labLeft', { left: 16, right: 98, bottom: 7, size: 16, color: '#7a6f56' }),
      box('_priceTag', { right: 10, width: 80, height: tagHeight }, [
        picture('_iconPrice', '', { left: 0, width: 32, height: 32 }),
        text('_labPrice', { right: 0, width: 46, size: 23, bold: true, align: 'right' }),
      ]),
    ]),
    picture('_soldOut', 'ui/event/soldOutTag', { bottom: 112, width: 128, height: 52 }, [
      text('word', {
        key: '1_activity_100006',
        ...{ width: 104, size: 18, bold: true, align: 'center', color: '#2a1a00', angle: 6 },
      }),
    ]),
  ],
  { with: has(Button) },
);
