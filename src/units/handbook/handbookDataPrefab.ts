import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** The lines in the order in which the table names their texts. */
const lines = [
  '_txt_number',
  '_txt_introduce',
  '_groupText',
  '_heightText',
  '_weightText',
  '_outputText',
  '_armamentText',
];

/** Who built a type of unit, how large it is, and what people tell about it. */
export class handbookDataPrefab extends DataThor<number> {
  static override readonly className: string = 'handbookDataPrefab';

  protected override show(heroId: number): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { _img_logoProduct, _txt_title, _scroll } = this.$ui;
    const row = Config.get('heroIndex')?.getRowFromColName('id', heroId);
    const facts = row?.getValFromColName('desctext').split(',') ?? [];
    Loader.loadSpriteFrame(`$bundleRes/public/productLogo/${row?.getValFromColName('icon')}`, _img_logoProduct.$Sprite);
    _txt_title.$i18nLabel.init(Card.GetNameById(heroId));
    lines.forEach((name, index) => {
      this.$ui[name].$i18nLabel.init(facts[index] ?? '');
    });
    _scroll.$ScrollView.scrollToTop();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    handbookDataPrefab: handbookDataPrefab;
  }
}
