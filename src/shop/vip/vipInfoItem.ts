/*
 * Shows one right of a VIP level as a line of text, with a tag if it is new.
 */
import { tag } from '../../foundation/layout/controls';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { VipRightLine } from './rights';

/** A right of a VIP level. */
export class vipInfoItem extends DataThor<VipRightLine> {
  protected override show({ i18nStr, i18nParams, shownew }: VipRightLine): void {
    this.$ui._labRight.$i18nLabel.init(i18nStr, i18nParams);
    // Only the tag depends on shownew; the order, new ones first, is already settled by rightsOf.
    this.$ui._imgNew.active = shownew > 0;
  }
}

export default widget(vipInfoItem, 350, 40, [
  framed('ground', 'ui/row', whole),
  text('_labRight', { left: 14, right: 64, size: 18 }),
  tag('_imgNew', 'ui_new', { right: 8, width: 50, height: 26 }),
]);
