/*
 * Lays out one line of the help popup: name, present amount and top amount. The column edges are
 * exported so that headings elsewhere can line up with them.
 */
import { color } from '../../../foundation/layout/look';
import { framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { syncLinkHelpItem } from './syncLinkHelpItem';

/** How far the columns end from the right. */
export const helpColumns = { now: 178, top: 16 };

export default widget(syncLinkHelpItem, 592, 42, [
  framed('ground', 'ui/well', whole),
  text('_txtName', { size: 18, color: color.dim, left: 16, width: 230 }),
  text('_txtNow', { size: 20, bold: true, right: helpColumns.now, width: 130, align: 'right' }),
  text('_txtTop', { size: 20, bold: true, color: color.amber, right: helpColumns.top, width: 130, align: 'right' }),
]);
