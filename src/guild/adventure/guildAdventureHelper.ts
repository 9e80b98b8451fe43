import { askServer } from '../../net/askServer';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { RankEntry } from '../../rank/records';
import type { RaidLogEntry } from '../GuildRecord';

export interface Raids {
  raidLog: RaidLogEntry[];
  /** Fights of today, by member. */
  today: Record<string, number>;
}

/** What members do on their adventure. */
export class guildAdventureHelper {
  /** For all members to see; once more takes it away. */
  static mark(id: number): void {
    requestOnce('game.guildAdventureHandler.mark', { id });
  }

  static openBox(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildAdventureHandler.openBox', {}, ({ rewards }) => done(rewards));
  }

  static getRecords(done: (raids: Raids) => void): void {
    askServer('game.guildAdventureHandler.getRecords', {}, ({ result }) => done(result));
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    askServer('game.guildAdventureHandler.getRankList', {}, ({ result }) => done(result.rankList));
  }
}
