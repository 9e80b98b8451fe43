/*
 * Gathers the settings and server requests of the guild war in static methods that keep no state
 * of their own. Questions go out through `lookUp` and hand the wanted field of the answer to a
 * callback. Orders go out through `requestOnce`, and apart from `attack` and `sweep` they give the
 * caller no answer.
 */
import { AppMain } from '../../foundation/AppMain';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { RankEntry } from '../../rank/records';
import type { Defender, WarReport } from './WarRecord';

type Setting = 'gvg_unlock_guild_lv' | 'gvg_unlock_guild_sum' | 'gvg_unlock_serverDay';

/** Whose team a commander sends; nothing for an own one. */
type Owner = number | undefined;
/**
 * Spread into a request, this leaves the key out altogether for an own team: `of(undefined)` and
 * `of(0)` both give `{}`, `of(7)` gives `{ userId: 7 }`.
 */
const of = (userId: Owner) => (userId ? { userId } : {});

/** Settings and requests of the guild war. */
export class guildWarHelper {
  /**
   * A missing value becomes `[0]`, so a caller can read the first number without a check.
   */
  static getGuildWarConfigureData(id: Setting): number[] {
    return AppMain.Invoke.Config.getRowAttr('guildWarConfig', 'id', id, 'value') ?? [0];
  }

  /** The season that runs, with its beginning; nothing before the server has told of one. */
  static getGuildWarSeason(): { season: number; season_time1: number } | null {
    const { season, season_time1 } = AppMain.Invoke.guildData.getGuildWarData() ?? {};
    // A season or a beginning of 0 counts as not told yet, just like a missing one.
    return season && season_time1 ? { season, season_time1 } : null;
  }

  static signUp(): void {
    requestOnce('game.guildWarHandler.signUp', {});
  }

  static getStronghold(id: number, done: (defenders: Defender[]) => void): void {
    lookUp('game.guildWarHandler.getStronghold', { id }, (result) => done(result.defenders));
  }

  /** 0 calls the team home. */
  static place(queue: number, id: number, userId?: Owner): void {
    requestOnce('game.guildWarHandler.place', { queue, id, ...of(userId) });
  }

  /**
   * `refused` lets the caller take back what it showed before the answer came: the details panel
   * sends its team marching first and settles the map there.
   */
  static attack(
    { queue, id, userId }: { queue: number; id: number; userId?: Owner },
    done: (result: Result<'game.guildWarHandler.attack'>) => void,
    refused: () => void,
  ): void {
    requestOnce('game.guildWarHandler.attack', { queue, id, ...of(userId) }, done, refused);
  }

  static sweep(queue: number, id: number, done: (won: boolean, rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildWarHandler.sweep', { queue, id }, ({ won, rewards }) => done(won, rewards));
  }

  /**
   * The switch travels as 1 or 0, not as a boolean.
   */
  static entrust(queue: number, on: boolean): void {
    requestOnce('game.guildWarHandler.entrust', { queue, on: on ? 1 : 0 });
  }

  static askCommander(): void {
    requestOnce('game.guildWarHandler.askCommander', {});
  }

  static setCommander(userId: number, accept: boolean): void {
    requestOnce('game.guildWarHandler.setCommander', { userId, accept: accept ? 1 : 0 });
  }

  static getReports(done: (list: WarReport[]) => void): void {
    lookUp('game.guildWarHandler.getReports', {}, ({ list }) => done(list));
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    lookUp('game.guildWarHandler.getRankList', {}, ({ rankList }) => done(rankList));
  }

  static getTiers(done: (counts: number[]) => void): void {
    lookUp('game.guildWarHandler.getTiers', {}, ({ counts }) => done(counts));
  }
}
