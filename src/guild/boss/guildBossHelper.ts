/*
 * Sends what a player does about the guild boss to the server. Sweeping and the ranking hand their
 * answer to a callback, while support and the claiming of marks return nothing to the caller.
 */
import { claimAll } from '../../net/claimReward';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { RankEntry } from '../../rank/records';
import { damageMarks } from './bossState';

/** What players do about the boss that their guild fights. */
export class guildBossHelper {
  static sweep(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.guildBossHandler.sweep', {}, ({ rewardData }) => done(rewardData));
  }

  static support(): void {
    requestOnce('game.guildBossHandler.support', {});
  }

  /** All marks that were reached, at once. */
  static receiveDamageRewards(): void {
    // Which marks are ready is worked out at the moment of the call. If there are none, nothing is
    // sent; otherwise there is one message for each, with just its id.
    const ready = damageMarks().filter(({ state }) => state === 'ready');
    const messages = ready.map(({ id }) => ({ id }));
    if (messages.length) claimAll('game.guildBossHandler.receiveDamageReward', messages);
  }

  static getRankList(done: (entries: RankEntry[]) => void): void {
    lookUp('game.guildBossHandler.getRankList', {}, ({ rankList }) => done(rankList));
  }
}
