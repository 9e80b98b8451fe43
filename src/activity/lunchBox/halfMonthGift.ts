import { sumBy } from 'es-toolkit';
import { addedUp } from '../../data/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { relabel } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/fillRows';
import { netPayHelper } from '../../net/netPayHelper';
import type { ActivityInfo } from '../../net/protocol';
import { priceOf } from '../../net/purchases';
import { priceText } from '../../shop/money';
import { ActivityPanel } from '../ActivityPanel';
import { halfMonthGiftHelper } from './halfMonthGiftHelper';
import type { LunchTray } from './halfMonthItem';
import tray from './halfMonthItem.layout';
import type { LunchBox, Tray } from './trays';

const picker = 'mainScene/prefabs/ActivityPrefab/halfMonthGift/halfMonthSelectReward';

/** A lunch box with fifteen trays: bought once, and then one a day. */
export class halfMonthGift extends ActivityPanel<LunchBox> {
  static override readonly className: string = 'halfMonthGift';

  protected override show({ dataList }: ActivityInfo, box: LunchBox): void {
    const { days = [], payId = 0 } = dataList;
    const open = halfMonthGiftHelper.open(box);
    const isBought = open > 0;
    const trays = days.map((day): LunchTray => {
      const isTaken = box.exchangeArr?.includes(day.id) ?? false;
      const state = isTaken ? 'taken' : day.id <= open ? 'ready' : 'shut';
      return { ...day, state, take: () => this.take(day, state) };
    });
    fillRows(this.$ui._trays, tray, trays);
    const { _btnBuy, _bought, _sure, _choices } = this.$ui;
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    _bought.$i18nLabel.init('lunch_open', [Math.min(open, days.length), days.length]);
    relabel(_btnBuy, ...priceText(priceOf(payId)));
    const sure = days.filter(({ choice }) => !choice);
    _sure.$rewardRow.setData(addedUp(sure.flatMap(({ reward }) => reward)));
    _choices.$i18nLabel.init('lunch_choices', [sumBy(days, ({ choice }) => Number(Boolean(choice)))]);
  }

  private take({ id, reward, choice }: Tray, state: LunchTray['state']): void {
    if (state === 'taken') return TooltipText.i18nShow('2_10074');
    if (state === 'shut') return TooltipText.i18nShow(this.$ui._btnBuy.active ? 'lunch_buyFirst' : '8_sevenActivity_3');
    if (!choice) return this.act({ id });
    openPopup(picker, { items: reward, choose: (chosen: number) => this.act({ id, choice: chosen }) });
  }

  _onBtnBuyTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    netPayHelper.pay(this.activity.dataList.payId ?? 0);
  }
}
