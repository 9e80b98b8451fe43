/*
 * Pays diamonds for reached levels on two tracks, a free one and an extra one that must be bought.
 * Claims and purchases meet in `own.levelFund`: a sale adds the fund's type to `payTypeList`, and
 * an extra claim looks for its row's type there. Each track keeps its own list of claimed ids.
 */
import { DIAMOND } from '../../content/itemIds';
import { activityLevel, activityLevelConfig } from '../../content/tables/events';
import { fundTrack } from '../../src/activity/levelFund/fundTracks';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { sells } from '../shop/purchases';

/** Diamonds for levels, and more of them for who has bought the fund. */
export const levelFund = feature({
  'game.userHandler.getLevelFundData': (player) => ({ levelFundData: player.own.levelFund }),

  'game.userHandler.levelReceive': (player, { id, mode }) => {
    const fund = player.own.levelFund;
    const row = activityLevel.find((one) => one.id === id);
    if (!row) throw refuse(Code.noSuchThing);
    const isExtra = mode === fundTrack.extra;
    // This is the stored list itself, not a copy, so the push below records the claim.
    const claimed = isExtra ? fund.exchangeArr2 : fund.exchangeArr;
    if (claimed.includes(id)) throw refuse(Code.alreadyTaken);
    if ((player.user.level ?? 1) < row.level) throw refuse(Code.levelTooLow);
    // Only the extra track asks for a purchase, and a fund opens just the rows of its own type.
    if (isExtra && !fund.payTypeList.includes(row.type)) throw refuse(Code.notActive);
    claimed.push(id);
    const { exchangeArr, exchangeArr2 } = fund;
    const reward = [{ id: DIAMOND, num: isExtra ? row.zs2 : row.zs1 }];
    return { exchangeArr, exchangeArr2, rewards: give(player, reward) };
  },
});

/** It gives nothing by itself: what was reached already can be claimed at once. */
sells(
  activityLevelConfig.map(({ pay }) => pay),
  ({ own }, row) => {
    const { payTypeList } = own.levelFund;
    const { type } = activityLevelConfig.find(({ pay }) => pay === row.id)!;
    if (payTypeList.includes(type)) throw refuse(Code.alreadyTaken);
    payTypeList.push(type);
    return [];
  },
);
