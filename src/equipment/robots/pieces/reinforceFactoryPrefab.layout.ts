/*
 * Lays out the industry panel, 578 by 84, in two parts with a thin line at 156 between them. Level
 * and experience stand on the left; the bonus text and the progress bar share a left edge at 174,
 * so the text sits right above the bar.
 */
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { reinforceFactoryPrefab } from './reinforceFactoryPrefab';

export default widget(reinforceFactoryPrefab, 578, 84, [
  framed('ground', 'ui/panelBig', { ...whole, blocks: true }, [
    text('word', { key: '4_reinforce1', size: 16, weight: 600, color: color.dim, left: 20, top: 12, width: 124 }),
    text('_industryLev', { size: 34, bold: true, left: 20, top: 34, width: 48 }),
    text('_progressLb', { size: 17, weight: 600, color: color.dim, left: 70, top: 46, width: 74 }),
    fill('line', color.line, { left: 156, top: 14, bottom: 14, width: 1 }),
    // In a narrow place it breaks into two lines.
    text('_decripLb', { size: 18, weight: 600, flow: 'fit', left: 174, right: 18, top: 10, height: 46 }),
    progressBar('_progressBar', { left: 174, right: 20, bottom: 16, height: 10 }),
  ]),
]);
