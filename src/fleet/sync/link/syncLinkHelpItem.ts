import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import { linkAmount, type linkAttributes } from './linkAttributes';

export class syncLinkHelpItem extends DataThor<(typeof linkAttributes)[number]> {
  static override readonly className: string = 'syncLinkHelpItem';

  protected override show(attribute: (typeof linkAttributes)[number]): void {
    const { _txtName, _txtNow, _txtTop } = this.$ui;
    const { syncData } = AppMain.Invoke;
    _txtName.$i18nLabel.init(attribute.name);
    _txtNow.$Label.string = linkAmount(attribute, syncData.getSyncLinkLevel());
    _txtTop.$Label.string = linkAmount(attribute, syncData.rules.topLink);
  }
}
