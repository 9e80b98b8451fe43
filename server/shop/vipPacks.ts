/*
 * Sells packs that ask for a VIP level, each once per player. All checks come before the cost is
 * taken, and the id is noted before the reward is given.
 */
import { vipPack } from '../../content/tables/recharge';
import { Code, feature, refuse } from '../feature';
import { give, take } from '../rules/inventory';

export const vipPacks = feature({
  'game.userHandler.buyVipPack': (player, { id }) => {
    const { user } = player;
    const pack = vipPack.find((row) => row.id === id);
    if (!pack) throw refuse(Code.noSuchThing);
    const bought = user.commonCountData?.vipReceiveList ?? [];
    if (bought.includes(id)) throw refuse(Code.alreadyTaken);
    // A player without a VIP level counts as 0.
    if ((user.vip ?? 0) < pack.limit_vip) throw refuse(Code.vipTooLow);
    take(player, pack.cost);
    user.commonCountData = { ...user.commonCountData, vipReceiveList: [...bought, id] };
    return { rewards: give(player, pack.reward) };
  },
});
