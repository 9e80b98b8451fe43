/*
 * Arranges the pieces of `passBelts` on 1280 by 582. Two belts run across the full width with the
 * list of levels above them, the last level has its own corner on the right, and a foot below
 * holds level, experience and buttons. Most places are reckoned from the foot's height.
 */
import { amberButton, button, list, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, fill, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { passBelts } from './passBelts';
import passThing from './passThing.layout';
import warOrderItemPrefab from './warOrderItemPrefab.layout';

/**
 * Shared by the texts that lie on pictures, not on the plain foot.
 */
const outline = { color: color.ink, width: 2 };
/**
 * Everything above the foot adds this to its bottom: the upper belt stands at 326, the lower at
 * 100. A new height moves them together.
 */
const footHeight = 92;
/**
 * Kept free on the right of the list, which is thus 1000 wide at 1280. The box of the last level
 * is 60 wider and reaches in under the end of the list's area.
 */
const lastWidth = 280;
/**
 * Three of these buttons take 366 of the 382 in their row, which leaves 16 for the gaps.
 */
const foot = { width: 122, height: 58, size: 17 };

/** Its slats run under its edge. */
const belt = (name: string, bottom: number, lit: 'A' | 'B'): Piece =>
  box(name, { left: 0, right: 0, bottom, height: 130 }, [
    clipped('bed', { left: 0, right: 0, top: 0, height: 46 }, [
      picture(`${name}Slats`, `ui/shop/belt${lit}Slats`, { top: 0, width: 1760, height: 46, anchorX: 0 }),
    ]),
    clipped('side', { left: 0, right: 0, top: 46, bottom: 0 }, [
      picture('frame', `ui/shop/belt${lit}`, { left: 0, top: 0, width: 1760, height: 84 }),
    ]),
  ]);

/**
 * In each belt the bed of 46 and the side of 84 make up its height of 130. The slats are anchored
 * at their left end and are 1760 wide, so they can be shifted within the clipped bed and still
 * cover it. In the foot the buttons end at 644 and the tip begins at 656.
 */
export default widget(passBelts, 1280, 582, [
  belt('_upper', footHeight + 234, 'A'),
  belt('_lower', footHeight + 8, 'B'),
  picture('_gate', 'ui/shop/gate', { bottom: footHeight + 56, width: 96, height: 424 }),
  list('_levels', {
    left: 0,
    right: lastWidth,
    bottom: footHeight,
    height: 470,
    horizontal: true,
    gap: 0,
    cell: warOrderItemPrefab,
  }),
  text('standard', {
    key: 'shop_standard',
    left: 20,
    bottom: footHeight + 434,
    width: 200,
    size: 20,
    bold: true,
    outline,
  }),
  row('advanced', { left: 20, bottom: footHeight + 216, width: 260, height: 28, gap: 8 }, [
    picture('_locked', 'ui/lock', { width: 20, height: 24, color: color.amber }),
    text('word', { key: 'shop_advanced', size: 20, bold: true, color: color.amber, outline }),
  ]),
  button('_unLock', '', { left: 130, bottom: footHeight + 426, width: 200, height: 44, size: 17 }),
  box('last', { right: 0, bottom: footHeight, width: lastWidth + 60, height: 490 }, [
    picture('light', 'ui/shop/passLight', { right: 0, bottom: 0, width: 340, height: 490 }),
    picture('_prize', '', { right: 6, bottom: 116, width: 268, height: 332 }),
    picture('dark', 'ui/shop/passFoot', { right: 0, bottom: 0, width: 340, height: 220 }),
    text('_labLast', {
      right: 20,
      bottom: 170,
      width: 240,
      size: 18,
      bold: true,
      align: 'center',
      color: color.amber,
      outline,
    }),
    text('_labPrize', { right: 20, bottom: 136, width: 240, size: 26, bold: true, align: 'center', outline }),
    placed('_last0', passThing, { right: 170, bottom: 6, scale: 0.78 }),
    placed('_last1', passThing, { right: 80, bottom: 6, scale: 0.78 }),
    placed('_last2', passThing, { right: -10, bottom: 6, scale: 0.78 }),
  ]),
  fill('foot', color.ink, { left: 0, right: 0, bottom: 0, height: footHeight, blocks: true }, [
    fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
    text('_labCaption', { left: 24, top: 14, width: 130, size: 16, color: color.dim }),
    text('_labNow', { left: 23, top: 34, width: 84, size: 38, bold: true }),
    text('_labExp', { left: 112, top: 26, width: 130, size: 17, weight: 600, align: 'right' }),
    progressBar('_bar', { left: 112, top: 56, width: 130 }),
    row('doors', { left: 262, top: 17, width: 382, height: 58 }, [
      button('_task', '4_WARORDER14', foot, [redDot()]),
      button('_buyLevel', '4_WARORDER34', foot),
      button('_exp', '', foot, [redDot()]),
    ]),
    text('_labTip', {
      left: 656,
      right: 264,
      top: 18,
      height: 56,
      size: 17,
      flow: 'fit',
      align: 'right',
      color: '#c9dde8',
    }),
    amberButton('_unLock2', '', { right: 16, top: 13, width: 236, height: 66, size: 21, second: '_labPrice' }),
  ]),
]);
