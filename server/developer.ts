/*
 * Lets a developer change the state of a running game directly, without the costs or conditions
 * that normal play would set. Most handlers act on the player who calls them, through the same
 * rule functions that the game uses for items and VIP, while passing time acts on the whole game.
 * Results reach the client either as the handler's answer or as something told or queued for the
 * player.
 */
import { playerLevel } from '../content/tables/growth';
import { vip } from '../content/tables/recharge';
import { hour } from '../src/foundation/tools/Calendar';
import { sampleBattle } from './battle/sampleBattle';
import { standAt } from './campaign/progress';
import { feature } from './feature';
import { give } from './rules/inventory';
import { reachVip } from './rules/levels';
import { welcome } from './shop/offers';

/** Commands of the developer panel. */
export const developer = feature({
  'game.testHandler.giveItems': (player, { items }) => ({ rewards: give(player, items) }),

  'game.testHandler.setPlayer': (player, { level, vip: vipLevel, threadId }) => {
    const { user } = player;
    if (threadId !== undefined) {
      standAt(player, threadId);
      welcome(player);
    }
    if (level !== undefined) {
      user.level = Math.min(Math.max(1, level), playerLevel.length);
      user.levelExp = 0;
    }
    // Compared with undefined because VIP 0 is a valid request. The number is a position in the
    // vip table, held between its first and last row.
    if (vipLevel !== undefined) {
      const row = vip[Math.min(Math.max(0, vipLevel), vip.length - 1)];
      reachVip(player, row.id, row.pay);
    }
    return {};
  },

  /** Tomorrow, next week, the end of the season: the whole server goes there, for good. */
  'game.testHandler.passTime': async ({ game }, { hours }) => {
    await game.passTime(hours * hour);
    return {};
  },

  /** A battle of random teams, to be watched; nothing comes of it. */
  'game.testHandler.fight': (player, { seed, ...options }) => {
    // The start time is spread in last, so it replaces any that the sample brings along.
    player.tell('on_battle', { ...sampleBattle(seed, options), beginTimestamp: player.now });
    return {};
  },

  'game.testHandler.announce': (player, { trigger, items = [] }) => {
    const { nickname = '' } = player.user;
    const itemArr = items.map(({ id }) => ({ id }));
    player.news.push({ trigger, nickname, args: { nickname, summonIndex: 'summon_1', star: 5, itemArr } });
    return {};
  },
});
