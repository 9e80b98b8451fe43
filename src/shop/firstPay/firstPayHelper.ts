import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { dayOf, type FirstTopUps, rewardsDue } from './firstTopUp';

type Tier = TableRow<'fristRecharge'>;

/** The player's first top-ups and their rewards. */
export class firstPayHelper {
  static registerReminder(): void {
    ReminderProxy.registerCommand(ReminderProfessionType.FristPayRed, firstPayHelper.isExistEnableReceive);
  }

  /** However often it is called, the listener stands once. */
  static addEvents(): void {
    Event.on(EventKeyEnum.change_userData, firstPayHelper.onUserChange, firstPayHelper);
  }

  static tiers(): Tier[] {
    return rowsOf(AppMain.Invoke.Config, 'fristRecharge');
  }

  /** The places of the rewards that were claimed in a tier. */
  static claimed(tierId: number): number[] {
    const tiers = AppMain.Invoke.userData.getUserInfo().fristRechargeData as FirstTopUps | undefined;
    return tiers?.[tierId]?.exchargeArr ?? [];
  }

  /** The places of those that can be claimed now. */
  static due(tier: Tier): number[] {
    const { userData } = AppMain.Invoke;
    const [id, pay, drop] = [tier.id, tier.pay, tier.drop];
    const payer = { user: userData.getUserInfo(), calendar: TimeTool.calendar, now: userData.getServerTime() };
    return rewardsDue({ id, pay, drop }, payer);
  }

  static isExistEnableReceive(): boolean {
    return firstPayHelper.tiers().some((tier) => firstPayHelper.due(tier).length > 0);
  }

  /** The game day of today, counted from a time whose day is the first. */
  static getDay(time: number): number {
    return dayOf(time, TimeTool.calendar, AppMain.Invoke.userData.getServerTime());
  }

  static receiveFristCharge(id: number, onDone: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.receiveFirstRecharge', { id }, ({ rewards }) => {
      onDone(rewards);
      Event.emit(EventKeyEnum.firstPay_update);
      if (!firstPayHelper.isExistEnableReceive()) Event.emit(EventKeyEnum.firstPay_close);
    });
  }

  private static onUserChange(delta: object): void {
    if (!['fristRechargeData', 'payTotalAmount'].some((part) => part in delta)) return;
    Event.emit(EventKeyEnum.change_fristRechargeData);
    Event.emit(EventKeyEnum.firstPay_update);
  }
}
