/*
 * Lays out one row of the goal list, 272 by 78, with the task's words above a bar and its count.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { dispatchLevelItem } from './dispatchLevelItem';

/**
 * The count and the done mark lie in one place, so the class has to show them in turn.
 */
export default widget(dispatchLevelItem, 272, 78, [
  framed('ground', 'ui/row', whole),
  text('_labTask', { left: 14, right: 14, top: 8, height: 40, size: 17, flow: 'fit', align: 'left' }),
  progressBar('_barTask', { left: 14, right: 92, bottom: 15, height: 8 }),
  text('_labProgress', { right: 12, bottom: 8, width: 74, size: 17, bold: true }),
  text('_labDone', { key: '2_10313', right: 12, bottom: 8, width: 74, size: 17, bold: true, color: color.green }),
]);
