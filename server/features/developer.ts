/*
 * Lets the developer panel give goods, set a player's level or VIP row, and post news.
 */
import { playerLevel } from '../../content/tables/growth';
import { vip } from '../../content/tables/recharge';
import { feature } from '../feature';
import { give } from '../rules/inventory';

/** Commands of the developer panel. */
export const developer = feature({
  'game.testHandler.giveItems': (player, { items }) => ({ rewards: give(player, items) }),

  'game.testHandler.setPlayer': ({ user }, { level, vip: vipLevel }) => {
    if (level !== undefined) {
      // Held within the table: 0 becomes 1, and a number above the row count becomes that count.
      user.level = Math.min(Math.max(1, level), playerLevel.length);
      user.levelExp = 0;
    }
    if (vipLevel !== undefined) {
      const row = vip[Math.min(Math.max(0, vipLevel), vip.length - 1)];
      user.vip = row.id;
      // Set together with the VIP row so that the two agree.
      user.vipExp = row.pay;
    }
    return {};
  },

  'game.testHandler.announce': (player, { trigger, items = [] }) => {
    const { nickname = '' } = player.user;
    player.news.push({ trigger, nickname, args: { nickname, star: 5, itemArr: items.map(({ id }) => ({ id })) } });
    return {};
  },
});
