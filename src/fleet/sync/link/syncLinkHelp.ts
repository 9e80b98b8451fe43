/*
 * A popup that lists each link attribute with its amount at the present level and at the top
 * level. The lines are filled once on start from linkAttributes, one syncLinkHelpItem each, and
 * don't follow later changes while it is open.
 */
import { popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { column, screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { linkAttributes } from './linkAttributes';
import syncLinkHelpItem, { helpColumns } from './syncLinkHelpItem';

/** Explains the link: what it gives now, and what it can give. */
export class syncLinkHelp extends Thor {
  /**
   * Uses the same array as the link screen, so an attribute added there gets its line here as
   * well.
   */
  override start(): void {
    fillRows(this.$ui._lines, syncLinkHelpItem, linkAttributes);
  }
}

/**
 * Both headings take their right edge from helpColumns and are 130 wide like the figures in the
 * lines, which keeps them above their columns.
 */
export default screen(syncLinkHelp, [
  popup('3_syncDataPrefab2', { width: 640, height: 500 }, [
    text('about', {
      key: 'sync_connect_desc',
      size: 18,
      left: 0,
      right: 0,
      top: 0,
      height: 78,
      flow: 'fit',
      align: 'left',
      valign: 'top',
    }),
    heading('ui_syncNow', { right: helpColumns.now, top: 86, width: 130, align: 'right', color: color.dim }),
    heading('ui_syncAtTop', { right: helpColumns.top, top: 86, width: 130, align: 'right', color: color.dim }),
    column('_lines', { left: 0, right: 0, top: 112, height: 290, gap: 6, align: 'start' }),
  ]),
]);
