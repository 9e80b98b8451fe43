/*
 * Carries the guild adventure's calls to the server and keeps no state, so an answer lives on only
 * in what the callback does with it. The two fight calls go through askServer and make the caller
 * handle a refusal as well. Marking and opening a box go through requestOnce, while the two plain
 * reads go through lookUp.
 */
import { askServer, type Heard, type Refused } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { RankEntry } from '../../rank/records';
import type { RaidLogEntry } from '../GuildRecord';

type Start = 'game.guildAdventureHandler.battle';
type End = 'game.guildAdventureHandler.battleEnd';

export interface Raids {
  raidLog: RaidLogEntry[];
  /** Fights of today, by member. */
  today: Record<string, number>;
}

/** What members do on their adventure. */
export class guildAdventureHelper {
  static battle(message: Message<Start>, ok: Heard<Start>, fail: Refused<Start>): void {
    askServer('game.guildAdventureHandler.battle', message, ok, fail);
  }

  static battleEnd(ok: Heard<End>, fail: Refused<End>): void {
    askServer('game.guildAdventureHandler.battleEnd', {}, ok, fail);
  }

  /** For all members to see; once more takes it away. */
  static mark(id: number): void {
    // Setting and clearing send the same request, so a caller has to know the present mark to tell
    // which of the two it causes.
    requestOnce('game.guildAdventureHandler.mark', { id });
  }

  static openBox(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildAdventureHandler.openBox', {}, ({ rewards }) => done(rewards));
  }

  static getRecords(done: (raids: Raids) => void): void {
    lookUp('game.guildAdventureHandler.getRecords', {}, done);
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    lookUp('game.guildAdventureHandler.getRankList', {}, ({ rankList }) => done(rankList));
  }
}
