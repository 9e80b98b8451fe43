import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';

/** The player's mail. */
export class mailHelper {
  private static listens = false;

  /** From now on new mail is told to whoever shows it, and lights its dots. */
  static addPushMsgListener(): void {
    if (mailHelper.listens) return;
    mailHelper.listens = true;
    AppMain.Invoke.Net.on('on_mail', ({ list }) => {
      Event.emit(EventKeyEnum.notify_mail_event, list);
      ReminderProxy.changeValue(ReminderProfessionType.MailUnread);
      ReminderProxy.changeValue(ReminderProfessionType.MailReceiveEnable);
    });
  }
}
