/*
 * Lays out the small slot that holds one wished-for unit. The mask comes after `_itemLayer`, so it
 * shades the icon, and both mask and tag start hidden.
 */
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { buildSelectBtnPrefab } from './buildSelectBtnPrefab';

/** A place for somebody who is wished for. */
const slot = widget(buildSelectBtnPrefab, 116, 126, [
  framed('frame', 'ui/cell', { top: 0, width: 108, height: 108 }),
  picture('add', 'ui/icon/add', { top: 34, width: 40, height: 40, color: color.line }),
  box('_itemLayer', { top: 4, width: 100, height: 100 }),
  fill('_itemMask', color.ink, { top: 6, width: 96, height: 84, opacity: 170, active: false }),
  framed('_tip', 'ui/tag', { bottom: 0, width: 104, height: 26, active: false }, [
    text('_labTip', { size: 16, bold: true, left: 4, right: 4, align: 'center', color: color.onAmber }),
  ]),
]);

/**
 * Places the same slot under a name of the caller's choice, so a screen can hold several and reach
 * each one.
 */
export const buildSelectBtn = (name: string): Piece => placed(name, slot);
export default slot;
