import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/getItems';
import { requestOnce } from '../../net/requestOnce';
import { priceText } from '../money';
import { rechargePrefab } from '../openShop';

const dealsTab = 6;
const closeAfter = 2;

/** One reward a day, for whoever has paid a little on it. */
export class dailyRechargePrefab extends AlertBase {
  static override readonly className: string = 'dailyRechargePrefab';

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    const drop = this.row.getValFromColName('drop');
    this.$ui._rewards.$rewardRow.setData(AppMain.Invoke.Bag.getRewardsByDropGroupId(drop));
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { dailyRechargeMap, payEveryDayAmount = 0 } = AppMain.Invoke.userData.getUserInfo();
    const claim = dailyRechargeMap?.[this.row.getValFromColName('id')];
    const { _text, _btn_recharg, _btn_linqu, _ylq } = this.$ui;
    _btn_recharg.active = claim === undefined;
    _btn_linqu.active = claim !== undefined && !claim;
    _ylq.active = Boolean(claim);
    const left = Math.max(0, this.row.getValFromColName('pay') - payEveryDayAmount);
    if (claim === undefined) _text.$i18nLabel.init('shop_dayTopUp_left', [i18nMgr._getLabel(...priceText(left))]);
    else _text.$i18nLabel.init('shop_dayTopUp_reached');
  }

  _onBtn_linquTouchEnd(): void {
    const id = this.row.getValFromColName('id');
    requestOnce('game.userHandler.receiveDailyRecharge', { id }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
    });
  }

  _onBtn_rechargTouchEnd(): void {
    rechargePrefab.show(dealsTab);
    this.scheduleOnce(() => this.close(), closeAfter);
  }

  private get row() {
    return AppMain.Invoke.Config.get('DailyRecharge')!.getRow(0);
  }
}
