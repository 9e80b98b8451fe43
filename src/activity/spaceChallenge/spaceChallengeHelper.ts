/*
 * Holds the rules of the star race: how long it runs, what marks and ranks bring, and whether a
 * reward waits. Days, marks and prizes come from the config tables, stars and claimed marks from
 * pveSpaceTimeHelper, so this class keeps no state of its own. spaceChallengeRed joins marks,
 * stars and claims into one value.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { day } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { serverListHelper } from '../../net/serverListHelper';
import { pveSpaceTimeHelper } from '../../pve/rifts/pveSpaceTimeHelper';
import { allStars } from '../../pve/rifts/riftRules';

/** The star race of a server's first days: its marks, and what its places bring. */
export class spaceChallengeHelper {
  private static get days(): number {
    return settingsOf(AppMain.Invoke.Config, 'crackDashConfig').lasts[0];
  }

  /**
   * The last day still counts: with 7 days, server day 7 is open and day 8 isn't.
   */
  static isOpen(): boolean {
    return serverListHelper.getOpenServerDay() <= spaceChallengeHelper.days;
  }

  /** The daily refresh that closes its last day. */
  static endTime(): number {
    // Counted from the start of the opening day and not from the hour of opening, so the first day
    // can be shorter than the others.
    const opened = serverListHelper.getOpenServerTime(AppMain.Invoke.userData.getGameId());
    return TimeTool.calendar.startOf('day', opened) + spaceChallengeHelper.days * day;
  }

  static getchapterStar(): number {
    return allStars(pveSpaceTimeHelper.getSerData());
  }

  /**
   * The id is the number of stars a mark asks for, although the column is called day.
   */
  static getCrackDashBasic(): { id: number; reward: ItemEntry[] }[] {
    return rowsOf(AppMain.Invoke.Config, 'crackDashBasic').map((row) => ({
      id: row.day,
      reward: row.reward,
    }));
  }

  /**
   * A missing rewardMap counts as nothing claimed.
   */
  static isClaimed(mark: number): boolean {
    return Boolean(pveSpaceTimeHelper.getSerData().rewardMap?.[mark]);
  }

  /** Where bands overlap the later one counts; whoever is behind them all gets what the last one brings. */
  static getRewards(rank: number): ItemEntry[] {
    const rows = rowsOf(AppMain.Invoke.Config, 'crackDashRank');
    // With bands 1 to 10 and 5 to 20, rank 7 gets the second one; rank 30 fits neither and falls
    // to the last row. An empty table gives an empty list.
    const band = rows.findLast((row) => row.min_rank <= rank && rank <= row.max_rank);
    return (band ?? rows.at(-1))?.local_items ?? [];
  }

  static spaceChallengeRed(): number {
    const stars = spaceChallengeHelper.getchapterStar();
    const isWaiting = spaceChallengeHelper
      .getCrackDashBasic()
      .some(({ id }) => id <= stars && !spaceChallengeHelper.isClaimed(id));
    return isWaiting ? 1 : 0;
  }

  static getRiftActivityReward(id: number, done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.getRiftActivityReward', { id }, ({ rewards }) => done(rewards));
  }
}
