/*
 * Keeps the number of reward copies left for each goal and decides from it, the player's level and
 * the claims whether a goal can be claimed. New counts replace the old ones as a whole, then the
 * panel event and the reminder are raised, so whoever reads in response sees the new numbers.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Claims } from '../Claims';
import type { Goal } from '../goals/goals';
import { waitsIn } from '../waitsIn';

/** What the level race's panel and its red dot ask. */
export class openServerLvUpHelper {
  /** Copies left on this server, by goal; nothing before they were asked for. */
  private static copies: Record<string, number> = {};

  static setItemBuyData(copies: Record<string, number> = {}): void {
    openServerLvUpHelper.copies = copies;
    Event.emit(EventKeyEnum.change_activityData);
    ReminderProxy.changeValue(ReminderProfessionType.OpenServerLvUp);
  }

  static copiesLeft({ id, num = 0 }: Goal): number {
    // A stored 0 stays 0 and means sold out; only a goal without an entry falls back to its full
    // num. With num 50, an entry of 0 gives 0 and no entry gives 50.
    return openServerLvUpHelper.copies[id] ?? num;
  }

  static isAchieved(goal: Goal, { exchangeArr = [] }: Claims): boolean {
    const isReached = AppMain.Invoke.userData.getLevel() >= goal.value;
    return isReached && !exchangeArr.includes(goal.id) && openServerLvUpHelper.copiesLeft(goal) > 0;
  }

  static openServerLvUpRed(activityId: number): boolean {
    return waitsIn(activityId, ({ dataList }, state) =>
      (dataList.goals ?? []).some((goal) => openServerLvUpHelper.isAchieved(goal, state)),
    );
  }
}
