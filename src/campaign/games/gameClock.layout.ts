/*
 * Lays out the game clock in one line: icon, bar, the bar's moving head and the time. gameClock
 * sets the head's place whenever it draws.
 */
import { progressBar } from '../../foundation/layout/controls';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { gameClock } from './gameClock';

/**
 * The bar ends at 36 + 210 = 246 and the time begins at 340 - 84 = 256.
 */
export default widget(gameClock, 340, 44, [
  picture('icon', 'ui/icon/clock', { left: 0, width: 26, height: 26 }),
  progressBar('_bar', { left: 36, width: 210, height: 10 }),
  picture('_head', 'ui/knob', { width: 10, height: 24 }),
  text('_txt_time', { right: 0, width: 84, size: 22, bold: true, align: 'right' }),
]);
