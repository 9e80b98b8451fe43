import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { VipRight } from '../../data/vipRight';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { ask } from '../../net/ask';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Message, QualifyingState, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { QualifyingData } from './QualifyingData';

type Timetable = Result<'game.pvpQualifyingHandler.getTimetable'>;
type Challenge = 'game.pvpQualifyingHandler.challenge';
type End = 'game.pvpQualifyingHandler.endChallenge';

export interface ActivityStep {
  count: number;
  reward: ItemEntry[];
}

/** The qualifying matches: places that players take from one another. */
export class pvpQualifyingHelper {
  private static timetable: Timetable = {
    matchTime0: 0,
    challengeTime0: 0,
    challengeTime1: 0,
    lastMatchTime0: 0,
    crossStatus: false,
  };
  private static isAsking = false;
  private static state: QualifyingState | null = null;

  // ---- the week

  /** Season, challenges from and to, next season; of another week than the server's it is asked for anew. */
  static getTimeInfo(): Timetable {
    const { timetable } = pvpQualifyingHelper;
    const now = AppMain.Invoke.userData.getServerTime();
    const isThisWeek = timetable.matchTime0 <= now && now < timetable.lastMatchTime0;
    if (!isThisWeek && !pvpQualifyingHelper.isAsking) {
      pvpQualifyingHelper.isAsking = true;
      void ask('game.pvpQualifyingHandler.getTimetable', {}, true).then(({ code, result }) => {
        pvpQualifyingHelper.isAsking = false;
        if (code !== 200) return;
        pvpQualifyingHelper.timetable = result!;
        ReminderProxy.changeValue(Kind.pvpQualifyingChallenge);
      });
    }
    return timetable;
  }

  static get crossStatus(): boolean {
    return pvpQualifyingHelper.timetable.crossStatus;
  }

  /** Whether places can be fought for now. */
  static isOpenNow(): boolean {
    const { challengeTime0, challengeTime1 } = pvpQualifyingHelper.getTimeInfo();
    const now = AppMain.Invoke.userData.getServerTime();
    return challengeTime0 <= now && now < challengeTime1;
  }

  // ---- requests

  /** Null until it was asked for. */
  static getState(): QualifyingState | null {
    return pvpQualifyingHelper.state;
  }

  /** Somebody may fight for the player's place at any moment: no mask covers what the player is doing then. */
  static getList(bRefresh = false, ok: () => void = () => {}): void {
    const take = (result: QualifyingState) => {
      pvpQualifyingHelper.state = result;
      ReminderProxy.changeValue(Kind.pvpQualifyingChallenge);
      ok();
    };
    // "Refresh" takes away whom the player could tap: the mask covers them until the others are there.
    if (bRefresh) askServer('game.pvpQualifyingHandler.getList', { bRefresh }, ({ result }) => take(result));
    else lookUp('game.pvpQualifyingHandler.getList', { bRefresh }, take);
  }

  /** After a login. */
  static load(): void {
    if (UnlockManager.getInstance().isUnlockByCfgId(Feature.qualifying)) pvpQualifyingHelper.getList();
  }

  /** The opponent's place as it is now. */
  static checkUserRank(
    message: Message<'game.pvpQualifyingHandler.checkUserRank'>,
    ok: Heard<'game.pvpQualifyingHandler.checkUserRank'>,
    fail?: Refused<'game.pvpQualifyingHandler.checkUserRank'>,
  ): void {
    askServer('game.pvpQualifyingHandler.checkUserRank', message, ok, fail);
  }

  static challenge(message: Message<Challenge>, ok: Heard<Challenge>, fail: Refused<Challenge>): void {
    askServer('game.pvpQualifyingHandler.challenge', message, ok, fail);
  }

  static endChallenge(ok: Heard<End>, fail: Refused<End>): void {
    askServer('game.pvpQualifyingHandler.endChallenge', {}, ok, fail);
  }

  static sweep(ok: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.pvpQualifyingHandler.sweep', {}, ({ rewards }) => ok(rewards));
  }

  static buyCount(num: number, ok: () => void): void {
    requestOnce('game.pvpQualifyingHandler.buyCount', { num }, ok);
  }

  static receiveReward(count: number, ok: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.pvpQualifyingHandler.receiveReward', { id: count }, ({ rewards }) => ok(rewards));
  }

  // ---- what is left to do

  static challengesLeft(): { left: number; all: number } {
    const { usedCount = 0, boughtCount = 0 } = pvpQualifyingHelper.state ?? {};
    const all = settings().free_count[0] + boughtCount;
    return { left: Math.max(0, all - usedCount), all };
  }

  /** The free ones alone, which a sweep takes. */
  static freeLeft(): number {
    return Math.max(0, settings().free_count[0] - (pvpQualifyingHelper.state?.usedCount ?? 0));
  }

  /** Challenges that can still be bought today, of how many, and of how many with the highest VIP level. */
  static purchasesLeft(): { left: number; granted: number; most: number } {
    const {
      buy_count: [most],
      buy_free: [free],
    } = settings();
    const right = AppMain.Invoke.userData.getVipRightValue(VipRight.qualifying);
    const granted = Math.min(most, free + right);
    return { left: Math.max(0, granted - (pvpQualifyingHelper.state?.boughtCount ?? 0)), granted, most };
  }

  static price(): ItemEntry {
    return settings().buy_price[0];
  }

  static steps(): ActivityStep[] {
    return rowsOf(AppMain.Invoke.Config, 'pvp_qualifying_challenge');
  }

  /** The challenges of this week, and what of their rewards was claimed. */
  static getWeek(): Partial<QualifyingData> {
    return AppMain.Invoke.userData.getUserInfo().pvpQualifyingData ?? {};
  }

  static isReady(count: number): boolean {
    const { battleCount = 0, battleCountRewardMap = {} } = pvpQualifyingHelper.getWeek();
    return battleCount >= count && !battleCountRewardMap[count];
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.pvpQualifyingChallenge, () =>
      pvpQualifyingHelper.state && pvpQualifyingHelper.isOpenNow() ? pvpQualifyingHelper.challengesLeft().left : 0,
    );
    ReminderProxy.registerCommand(Kind.pvpQualifyingReward, () =>
      pvpQualifyingHelper.steps().some(({ count }) => pvpQualifyingHelper.isReady(count)) ? 1 : 0,
    );
  }
}

const settings = () => settingsOf(AppMain.Invoke.Config, 'pvp_qualifying_config');
