/*
 * Lays out the screen of taskDayWeek: a panel with the points, their bar, the boxes and the button
 * that claims all, and the scrolling list of rows beneath it. The component finds the underscored
 * pieces by name through $ui, so a rename here has to be made there too.
 */
import { amberButton, list, progressBar } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, screen, text } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { taskDayWeek } from './taskDayWeek';

/**
 * Socket, bar and boxes share this centre, so the 20 that the socket is wider shows as 10 at each
 * end.
 */
const pipe = { centerX: -72, width: 560 };

/**
 * The list begins at 144, which is 8 below the panel of height 136; the two numbers have to change
 * together.
 */
export default screen(taskDayWeek, [
  framed('points', 'ui/panel', { left: 0, right: 16, top: 0, height: 136 }, [
    text('label', { key: '4_WARORDER8', left: 20, top: 22, width: 110, size: 17, color: color.dim }),
    figure('_labPoints', { left: 19, top: 44, width: 110, height: 50, size: 42 }),
    fill('socket', '#070c13', { ...pipe, width: pipe.width + 20, top: 84, height: 22 }),
    progressBar('_pipe', { ...pipe, top: 88, height: 14 }),
    box('_boxes', { ...pipe, top: 4, height: 124 }),
    amberButton('_btnClaimAll', '3_taskPrefab9', { right: 18, top: 24, width: 152, height: 58, size: 21 }),
    text('_txtRefresh', { right: 18, bottom: 12, width: 230, size: 16, color: color.dim }),
  ]),
  list('_list', { left: 0, right: 16, top: 144, bottom: 0, cell: claimRow, stretch: true }),
]);
