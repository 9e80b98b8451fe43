import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';

interface Choice {
  heroId: number;
  confirm(): void;
}

/** Asks once more before a unit is chosen for good. */
export class upStarGiftAdd1 extends DataThor<Choice> {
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

const foot = { bottom: 0, width: 200, height: 56 };

export default screen(upStarGiftAdd1, [
  popup('8_upStarGift_12', { width: 560, height: 340 }, [
    placed('_icon', itemIcon, { left: 10, top: 18, width: 110, height: 110 }),
    text('_labUnit', { left: 144, right: 10, top: 14, size: 24, bold: true }),
    text('_labText', { left: 144, right: 10, top: 50, height: 90, size: 19, flow: 'fit', valign: 'top' }),
    button('_btnCancel', '3_common1', { left: 30, ...foot }),
    amberButton('_btnOk', '3_common2', { right: 30, ...foot }),
  ]),
]);
