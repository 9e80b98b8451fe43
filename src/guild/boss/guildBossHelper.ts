import { askServer } from '../../net/askServer';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { RankEntry } from '../../rank/records';

/** What players do about the boss that their guild fights. */
export class guildBossHelper {
  static sweep(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildBossHandler.sweep', {}, ({ rewardData }) => done(rewardData));
  }

  static support(): void {
    requestOnce('game.guildBossHandler.support', {});
  }

  static receiveDamageReward(id: number, done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildBossHandler.receiveDamageReward', { id }, ({ rewards }) => done(rewards));
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    askServer('game.guildBossHandler.getRankList', {}, ({ result }) => done(result.rankList));
  }
}
