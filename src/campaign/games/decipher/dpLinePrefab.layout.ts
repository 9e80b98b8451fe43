/*
 * Lays out one row of the code lock: a rail, a touch area, the goal's frame, a box for the symbols
 * and the turn button. Widths and places that depend on the number of symbols are set by
 * dpLinePrefab when it gets its data.
 */
import { Button } from '../../../engine/ui/Button';
import { touchArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, has, picture, text, widget } from '../../../foundation/layout/pieces';
import { pictures } from '../pictures';
import { dpLinePrefab } from './dpLinePrefab';

/**
 * The box stays empty here: show() adds one child for each symbol, and step() relies on finding
 * nothing else in it.
 */
export default widget(dpLinePrefab, 350, 74, [
  picture('_rail', `${pictures}rail`, { width: 480, height: 20 }),
  touchArea('_row', { width: 350, height: 74 }),
  picture('_goal', `${pictures}goal`, { width: 84, height: 76 }),
  box('_symbols'),
  framed('_btn_turn', 'ui/button', { width: 108, height: 56, with: has(Button) }, [
    picture('_img_turn', 'ui/icon/refresh', { left: 10, width: 22, height: 22, color: color.cyan }),
    text('label', { key: '4_thread1', size: 19, bold: true, left: 36, right: 8, align: 'center' }),
  ]),
]);
