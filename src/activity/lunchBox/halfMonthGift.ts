/*
 * Shows the lunch box of an activity, sells it and hands out its trays. Each show works out from
 * the server's record how many trays are open, gives every day a state and a take callback, and
 * keeps these records for the preview. A touch on a tray comes back through that callback to take,
 * which answers with a hint, claims the tray at once or first opens the picker. The purchase runs
 * apart from this through netPayHelper.
 */
import { sumBy } from 'es-toolkit';
import { addedUp } from '../../data/bag/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { rewards } from '../../home/items/rewards/rewardRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import type { ActivityInfo } from '../../net/protocol';
import { priceText } from '../../shop/money';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import { halfMonthGiftHelper } from './halfMonthGiftHelper';
import tray, { type LunchTray } from './halfMonthItem';
import type { LunchBox, Tray } from './trays';

const folder = 'mainScene/prefabs/ActivityPrefab/halfMonthGift/';
const picker = `${folder}halfMonthSelectReward`;
const preview = `${folder}halfMonthGiftPreview`;

/** A lunch box with fifteen trays: bought once, and then one a day. */
export class halfMonthGift extends ActivityPanel<LunchBox, Deed<'halfMoonGiftBag'>> {
  /**
   * Rebuilt by show and handed as it is to the preview; empty until the first show.
   */
  private trays: LunchTray[] = [];

  protected override show(activity: ActivityInfo, box: LunchBox): void {
    const { days = [], payId = 0 } = activity.dataList;
    // 0 means not bought. A bought box gives 1 on its first day and one more with each game day,
    // and infinity on the event's last day.
    const open = halfMonthGiftHelper.open(activity, box);
    const isBought = open > 0;
    this.trays = days.map((day): LunchTray => {
      const isTaken = box.exchangeArr?.includes(day.id) ?? false;
      // Taken is asked first, as a taken tray also has an id within the open range. With open at 3
      // and trays 1 and 2 taken, tray 3 is ready and tray 4 shut. This relies on ids that count
      // from 1.
      const state = isTaken ? 'taken' : day.id <= open ? 'ready' : 'shut';
      // The state is bound together with the day, so a touch is judged by what the tray showed
      // when it was drawn.
      return { ...day, state, take: () => this.take(day, state) };
    });
    fillRows(this.$ui._trays, tray, this.trays);
    const { _btnBuy, _bought, _sure, _choices, _labDays, _labPrice } = this.$ui;
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    // On the last day open is infinite; the minimum turns that into the number of trays, such as
    // 15 of 15.
    _bought.$i18nLabel.init('lunch_open', [Math.min(open, days.length), days.length]);
    _labPrice.$i18nLabel.init(...priceText(priceOf(payId)));
    _labDays.$i18nLabel.init('7_activity3', [days.length]);
    // Trays without a choice hold rewards that are certain, so these go into the _sure row. Trays
    // with a choice can't be summed up before the player has picked, so they are merely counted
    // for _choices.
    const sure = days.filter(({ choice }) => !choice);
    _sure.$rewardRow.setData(addedUp(sure.flatMap(({ reward }) => reward)));
    _choices.$i18nLabel.init('lunch_choices', [sumBy(days, ({ choice }) => Number(Boolean(choice)))]);
  }

  _onBtnPreviewTouchEnd(): void {
    openPopup(preview, this.trays);
  }

  /**
   * Order matters: both refusals return before anything is sent, and a tray without a choice is
   * claimed by its id alone. With a choice nothing is sent until the picker calls back with the
   * place of the reward in the list, counted from 0.
   */
  private take({ id, reward, choice }: Tray, state: LunchTray['state']): void {
    if (state === 'taken') return TooltipText.i18nShow('2_10074');
    // A tray is shut for one of two reasons, and the purchase button tells them apart: while it
    // shows, the box isn't bought; otherwise the tray's day hasn't come.
    if (state === 'shut') return TooltipText.i18nShow(this.$ui._btnBuy.active ? 'lunch_buyFirst' : '8_sevenActivity_3');
    if (!choice) return this.act({ id });
    openPopup(picker, { items: reward, choose: (chosen: number) => this.act({ id, choice: chosen }) });
  }

  /**
   * Starts the payment and changes nothing on the panel. The button gives way to _bought when show
   * runs with a box that has its time of purchase.
   */
  _onBtnBuyTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    netPayHelper.pay(this.activity.dataList.payId ?? 0);
  }
}

/**
 * The grid is derived from this size: 684 by 468. Trays of 130 by 150 with gaps of 8 need 5 * 130
 * + 4 * 8 = 682 by 3 * 150 + 2 * 8 = 466, so fifteen just fit in five columns and three rows.
 */
const lunch = { width: 744, height: 520 };
const sideRight = lunch.width + 36;

/**
 * _btnBuy has no caption of its own but carries a row of two texts, so that show can fill in the
 * price beside the fixed word. _bought lies in the same place as the button, and show makes one of
 * the two active.
 */
export default screen(halfMonthGift, [
  box('side', { left: 0, right: sideRight, bottom: 0, height: 560 }, [
    picture('lid', 'ui/event/lunchLid', { bottom: 364, width: 256, height: 179 }),
    framed('sum', 'ui/panel', { left: 24, right: 0, bottom: 108, height: 246 }, [
      text('title', { key: '7_activity2', left: 18, right: 18, top: 14, size: 20, bold: true, color: color.amber }),
      text('_labDays', {
        left: 18,
        right: 14,
        top: 42,
        height: 40,
        size: 16,
        flow: 'fit',
        valign: 'top',
      }),
      rewards('_sure', { left: 18, bottom: 64, size: 84, most: 1 }),
      text('choices', { key: '7_activity5', left: 116, right: 12, bottom: 120, size: 18, weight: 600 }),
      text('_choices', {
        left: 116,
        right: 12,
        bottom: 64,
        height: 50,
        size: 16,
        flow: 'fit',
        valign: 'top',
        color: '#c9dde8',
      }),
      button('_btnPreview', '7_activity8', { left: 14, right: 14, bottom: 10, height: 44, size: 18 }),
    ]),
    amberButton('_btnBuy', '', { left: 24, right: 0, bottom: 30, height: 62 }, [
      row('words', { height: 40, left: 12, right: 12, gap: 12, justify: 'center' }, [
        text('buy', { key: '2_10018', size: 25, bold: true, color: color.onAmber }),
        text('_labPrice', { size: 25, bold: true, color: color.onAmber }),
      ]),
    ]),
    text('_bought', {
      left: 24,
      right: 0,
      bottom: 50,
      size: 22,
      bold: true,
      align: 'center',
      outline: 3,
    }),
  ]),
  picture('lunchBox', 'ui/event/lunchBox', { right: 16, bottom: 24, ...lunch }),
  grid('_trays', { right: 46, bottom: 50, width: lunch.width - 60, height: lunch.height - 52, gap: 8 }),
  ...activityHead('4_activity11'),
]);
