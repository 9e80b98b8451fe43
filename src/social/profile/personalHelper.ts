import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { Message } from '../../net/protocol';
import { newTitles } from './titles';

/** Changes of the player's own profile. */
export class personalHelper {
  /** The record holds the new values when the callback runs with code 200. */
  static modifyUserData(
    fields: Message<'game.userHandler.modifyUserData'>,
    callback?: (code: number, reply: { code: number }) => void,
    owner?: unknown,
  ): void {
    AppMain.Invoke.Net.request('game.userHandler.modifyUserData', fields, (reply) => {
      if (reply.code === 200) AppMain.Invoke.userData.setUserInfo(fields);
      callback?.call(owner, reply.code, reply);
    });
  }

  /** Titles that are new to the player have a dot. */
  static registerReminder(): void {
    ReminderProxy.registerCommand(ReminderProfessionType.PersonalHonor, () => newTitles().length);
  }
}
