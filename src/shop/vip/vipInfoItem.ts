import { DataThor } from '../../foundation/ui/DataThor';
import type { VipRightLine } from './rights';

/** A right of a VIP level. */
export class vipInfoItem extends DataThor<VipRightLine> {
  static override readonly className: string = 'vipInfoItem';

  protected override show({ i18nStr, i18nParams, shownew }: VipRightLine): void {
    this.$ui._labRight.$i18nLabel.init(i18nStr, i18nParams);
    this.$ui._imgNew.active = shownew > 0;
  }
}
