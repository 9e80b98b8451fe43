/*
 * Lays out the sign-in screen of the first days: the unit on its stand with a name bar at the
 * left, and the grid of tags at the right. The clock row above the grid shows the time left.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, row, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { activityHead } from '../activityHead';
import { openServerSign } from './openServerSign';

/**
 * Four tags of 154 with three gaps of 12 make exactly 652, so a wider tag or gap would break the
 * row of four.
 */
const boardWidth = 652;

/**
 * The stand side ends 672 from the right and the grid 668, which leaves 4 between them. The grid's
 * height of 524 is two tags of 256 and one gap of 12.
 */
export default screen(openServerSign, [
  box('standSide', { left: 0, right: boardWidth + 20, top: 0, bottom: 0 }, [
    picture('stand', 'ui/unit/stand', { centerY: -222, width: 420, height: 111 }),
    picture('_unit', '', { centerY: -14, width: 400, height: 475 }),
    framed('name', 'ui/panel', { left: 28, right: 0, bottom: 16, height: 60 }, [
      text('_labUnitDay', { left: 16, width: 76, size: 18, color: color.cyan, weight: 600 }),
      text('_labUnit', { left: 96, right: 118, size: 21, bold: true }),
      button('_btnView', '6_torvik_10019', { right: 6, width: 106, height: 48, size: 18 }),
    ]),
  ]),
  grid('_tags', { right: 16, centerY: -6, width: boardWidth, height: 524, gap: 12, justify: 'center' }),
  row('end', { right: 16, top: 28, width: 400, height: 24, justify: 'end' }, [
    picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
    countdown('_timeEnd', { size: 18, weight: 600, color: color.cyan }),
  ]),
  ...activityHead,
]);
