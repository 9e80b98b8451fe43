/*
 * Shows the permit with its benefits, and either a buy button or a stamp with the days left.
 * start() fills the benefits once, then updateUI() redraws the changing part when user data
 * changes and once a second. The product on sale is the first row of the chargePrivilege table,
 * from which both the price and the payment take their id.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, picture, row, screen, text, whole } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import line from './chargePrivilegeItem';

/** A permit for fifteen days: what it allows is written on it. */
export class chargePrivilegePrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    // Time alone can end the permit without an event, so the state is also checked each second.
    this.schedule(this.updateUI, 1);
    const benefits = rowsOf(AppMain.Invoke.Config, 'chargePrivilegeC').map((row) => row.id);
    // Filled here and not in updateUI(), which would otherwise rebuild the rows every second.
    fillRows(this.$ui._benefits, line, benefits);
    this.updateUI();
  }

  /** While it runs it can't be bought again. */
  @isComponentValid
  updateUI(): void {
    const { userData } = AppMain.Invoke;
    const { _btnBuy, _labDays, _stamp } = this.$ui;
    const isActive = userData.is15DayPrivilegeTime();
    // A payId of 0 means that there is nothing to sell, so the button stays hidden then as well.
    _btnBuy.active = !isActive && this.payId > 0;
    // Stamp and days take the button's place, so they are switched by the same flag.
    _labDays.active = _stamp.active = isActive;
    const days = TimeTool.getDayDifferenceByRefresh(
      userData.getServerTime(),
      userData.getUserInfo().privilegeTime ?? 0,
    );
    // A part of a day counts as a whole one: 2.3 days read as 3, and the last hours still read as
    // 1. The label is written even while it is hidden.
    _labDays.$i18nLabel.init('3_chargePrivilege2', [Math.ceil(days)]);
    this.$ui._labPrice.$i18nLabel.init(...priceText(priceOf(this.payId)));
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.payId);
  }

  /**
   * The id of the first table row, or 0 when the table or the row is absent; updateUI() relies on
   * that 0.
   */
  private get payId(): number {
    return AppMain.Invoke.Config.get('chargePrivilege')?.getRow(0)?.id ?? 0;
  }
}

const ink = '#2a2418';

// It hangs from the same rail as the cards.
export default screen(chargePrivilegePrefab, [
  box('permit', { centerX: -8, centerY: 4, width: 560, height: 560 }, [
    picture('board', 'ui/shop/permit', whole),
    text('title', { key: 'shop_permit', left: 54, top: 74, width: 320, size: 34, bold: true, color: ink }),
    text('line', { key: 'shop_permit_text', left: 55, top: 116, width: 330, size: 17, color: '#6d6249' }),
    column('_benefits', { left: 54, top: 156, width: 434, height: 210, gap: 4 }),
    amberButton('_btnBuy', '', { left: 54, top: 410, width: 434, height: 66 }, [
      row('words', { ...whole, gap: 14, justify: 'center' }, [
        text('word', { key: '3_chargePrivilege1', size: 25, bold: true, color: color.onAmber }),
        text('_labPrice', { size: 25, bold: true, color: color.onAmber }),
      ]),
    ]),
    text('_stamp', {
      key: 'shop_permit_valid',
      left: 60,
      top: 412,
      width: 200,
      size: 30,
      bold: true,
      color: '#b8341f',
      angle: 5,
    }),
    text('_labDays', { right: 74, top: 420, width: 220, size: 24, bold: true, color: ink }),
  ]),
]);
