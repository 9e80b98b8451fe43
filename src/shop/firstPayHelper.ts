import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';

/** The player's first top-up and its rewards. */
export class firstPayHelper {
  /** However often it is called, the listener stands once. */
  static addEvents(): void {
    Event.on(EventKeyEnum.change_userData, firstPayHelper.onUserChange, firstPayHelper);
  }

  private static onUserChange(delta: object): void {
    if (!('fristRechargeData' in delta)) return;
    Event.emit(EventKeyEnum.firstPay_update);
    ReminderProxy.changeValue(ReminderProfessionType.FristPayRed);
  }
}
