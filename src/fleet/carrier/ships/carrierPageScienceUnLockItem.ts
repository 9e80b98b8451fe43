import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';

/** A skill that a ship will have. */
export class carrierPageScienceUnLockItem extends DataThor<number> {
  static override readonly className: string = 'carrierPageScienceUnLockItem';

  protected override show(skill: number): void {
    const row = AppMain.Invoke.Carrier.rules.skill(skill)!;
    const { _icon, _name, _text } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${row.getValFromColName('icon')}`, _icon.$Sprite);
    _name.$i18nLabel.init(row.getValFromColName('name'));
    _text.$i18nLabel.init(row.getValFromColName('desc'));
  }
}
