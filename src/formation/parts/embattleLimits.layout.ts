/*
 * Builds the node tree that embattleLimits fills: two panels, one for each outcome, and a fitted
 * row whose single picture and label serve as the pattern for further entries.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { embattleLimits } from './embattleLimits';

export default widget(embattleLimits, 300, 44, [
  framed('_passed', 'ui/panelOn', whole),
  framed('_failed', 'ui/panelAmber', whole),
  row('_line', { height: 44, gap: 10, fit: true }, [
    text('caption', { key: '3_embattle5', size: 17, weight: 600, color: color.dim }),
    row('_entries', { height: 30, gap: 4, fit: true }, [
      picture('_imgLimit', '', { width: 28, height: 28 }),
      text('_labLimit', { size: 20, bold: true }),
    ]),
  ]),
]);
