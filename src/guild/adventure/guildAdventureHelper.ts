import { AppMain } from '../../foundation/AppMain';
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
    AppMain.Invoke.Net.request(
      'game.guildAdventureHandler.getRecords',
      {},
      ({ code, result }) => code === 200 && done(result),
    );
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    AppMain.Invoke.Net.request(
      'game.guildAdventureHandler.getRankList',
      {},
      ({ code, result }) => code === 200 && done(result.rankList),
    );
  }
}
