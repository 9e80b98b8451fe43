/*
 * Fills one line of the help popup for a single attribute. The amounts come from linkAmount, which
 * reads the rules of the given level, so both columns are formatted alike.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { linkAmount, type linkAttributes } from './linkAttributes';

export class syncLinkHelpItem extends DataThor<(typeof linkAttributes)[number]> {
  /**
   * Without its third argument linkAmount gives the full amount of a level, not the gain of the
   * next step. At the top level both columns therefore show the same.
   */
  protected override show(attribute: (typeof linkAttributes)[number]): void {
    const { _txtName, _txtNow, _txtTop } = this.$ui;
    const { syncData } = AppMain.Invoke;
    _txtName.$i18nLabel.init(attribute.name);
    _txtNow.$Label.string = linkAmount(attribute, syncData.getSyncLinkLevel());
    _txtTop.$Label.string = linkAmount(attribute, syncData.rules.topLink);
  }
}

/** How far the columns end from the right. */
export const helpColumns = { now: 178, top: 16 };

/**
 * Measured from the right, the top column spans 16 to 146 and the present one 178 to 308, which
 * leaves 32 between them.
 */
export default widget(syncLinkHelpItem, 592, 42, [
  framed('ground', 'ui/well', whole),
  text('_txtName', { size: 18, color: color.dim, left: 16, width: 230 }),
  text('_txtNow', { size: 20, bold: true, right: helpColumns.now, width: 130, align: 'right' }),
  text('_txtTop', { size: 20, bold: true, color: color.amber, right: helpColumns.top, width: 130, align: 'right' }),
]);
