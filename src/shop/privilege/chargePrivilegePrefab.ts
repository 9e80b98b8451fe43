import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { netPayHelper } from '../../net/netPayHelper';
import { priceOf } from '../../net/purchases';
import { priceText } from '../money';
import line from './chargePrivilegeItem.layout';

/** A permit for fifteen days: what it allows is written on it. */
export class chargePrivilegePrefab extends Thor {
  static override readonly className: string = 'chargePrivilegePrefab';

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.schedule(this.updateUI, 1);
    const benefits = rowsOf(AppMain.Invoke.Config, 'chargePrivilegeC').map((row) => row.getValFromColName('id'));
    fillRows(this.$ui._benefits, line, benefits);
    this.updateUI();
  }

  /** While it runs it can't be bought again. */
  @isComponentValid
  updateUI(): void {
    const { userData } = AppMain.Invoke;
    const { _btnBuy, _labDays, _stamp } = this.$ui;
    const isActive = userData.is15DayPrivilegeTime();
    _btnBuy.active = !isActive && this.payId > 0;
    _labDays.active = _stamp.active = isActive;
    const days = TimeTool.getDayDifferenceByRefresh(
      userData.getServerTime(),
      userData.getUserInfo().privilegeTime ?? 0,
    );
    _labDays.$i18nLabel.init('3_chargePrivilege2', [Math.ceil(days)]);
    this.$ui._labPrice.$i18nLabel.init(...priceText(priceOf(this.payId)));
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.payId);
  }

  private get payId(): number {
    return AppMain.Invoke.Config.get('chargePrivilege')?.getRow(0)?.getValFromColName('id') ?? 0;
  }
}
