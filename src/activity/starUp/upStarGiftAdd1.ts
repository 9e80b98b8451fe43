import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

interface Choice {
  heroId: number;
  confirm(): void;
}

/** Asks once more before a unit is chosen for good. */
export class upStarGiftAdd1 extends DataThor<Choice> {
  static override readonly className: string = 'upStarGiftAdd1';

  protected override show({ heroId }: Choice): void {
    const { _icon, _labUnit, _labText } = this.$ui;
    const name = AppMain.Invoke.Card.GetNameById(heroId);
    _icon.$itemIconPrefab.setData({ id: heroId });
    _labUnit.$i18nLabel.init(name);
    _labText.$i18nLabel.init('8_upStarGift_13', [`LAN.${name}`]);
  }

  _onBtnOkTouchEnd(): void {
    this.data?.confirm();
    this.close();
  }
}
