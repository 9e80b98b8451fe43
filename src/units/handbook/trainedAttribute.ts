import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** An attribute and how much it has gained, as tables hold it. */
export class trainedAttribute extends DataThor<{ attr: string; value: number }> {
  static override readonly className: string = 'trainedAttribute';

  protected override show({ attr, value }: { attr: string; value: number }): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const { _icon, _name, _value } = this.$ui;
    Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), _icon.$Sprite);
    _name.$i18nLabel.init(PropertyMgr.getPropertyText(attr));
    _value.$Label.string = `+${value ? PropertyMgr.getDatasByAttrRate(attr, value) : 0}`;
  }
}
