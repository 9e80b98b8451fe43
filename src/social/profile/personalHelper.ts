import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { Message, NetReply } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { newTitles } from './titles';

/** Changes of the player's own profile. */
export class personalHelper {
  /** The record holds the new values when the callback runs with code 200. */
  static modifyUserData(
    fields: Message<'game.userHandler.modifyUserData'>,
    callback?: (code: number, reply: { code: number }) => void,
    owner?: unknown,
  ): void {
    const tell = (reply: NetReply) => callback?.call(owner, reply.code, reply);
    const granted = (_: object, reply: NetReply) => {
      AppMain.Invoke.userData.setUserInfo(fields);
      tell(reply);
    };
    requestOnce('game.userHandler.modifyUserData', fields, granted, tell);
  }

  /** Titles that are new to the player have a dot. */
  static registerReminder(): void {
    ReminderProxy.registerCommand(ReminderProfessionType.PersonalHonor, () => newTitles().length);
  }
}
