import { toCamelCase } from '../../data/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../HeroCalculator';

/** Every attribute of a unit. */
export class torvikHeroAttrPrefab extends DataThor<HeroRecord> {
  static override readonly className: string = 'torvikHeroAttrPrefab';

  protected override show({ attr = {} }: HeroRecord): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    Object.keys(PropertyMgr.propertyShowData).forEach((key, index) => {
      const row = this.$ui[`_txt_lkey${index}`];
      row.active = true;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(key), this.$ui[`_icon${index}`].$Sprite);
      this.$ui[`_name${index}`].$i18nLabel.init(PropertyMgr.getPropertyText(key));
      this.$ui[`_value${index}`].$Label.string = PropertyMgr.getDatasByAttrRate_pro(key, attr[toCamelCase(key)] ?? 0);
    });
  }

  _onTouchEnd(): void {
    this.close();
  }
}
