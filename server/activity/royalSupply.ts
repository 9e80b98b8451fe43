/*
 * Sells a supply card and hands out its daily crates on request. The sale stores a start time in
 * `royalSupplyData`, and each claim works out from it which days are due.
 */
import { DIAMOND } from '../../content/itemIds';
import { activitySupply, activitySupplyConfig } from '../../content/tables/events';
import { supplyDay } from '../../src/activity/royalSupply/supplyDay';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { sells } from '../shop/purchases';

const [{ pay, zs }] = activitySupplyConfig;
const group = 1;

/** A card that brings a crate on each of thirty days. It ends with the last one claimed. */
export const royalSupply = feature({
  'game.userHandler.receiveRoyalSupply': (player) => {
    const { startTime = 0, startId = group, exchangeArr = [] } = player.user.royalSupplyData ?? {};
    if (!startTime) throw refuse(Code.notActive);
    const today = supplyDay(startTime, player.now);
    const days = activitySupply.filter((row) => row.id === startId);
    // Missed days aren't lost: on day 5 with 1 and 2 claimed, the crates of 3, 4 and 5 come
    // together.
    const due = days.filter((row) => row.days <= today && !exchangeArr.includes(row.days));
    if (!due.length) throw refuse(Code.alreadyTaken);
    const claimed = [...exchangeArr, ...due.map((row) => row.days)];
    // A start of 0 means no card, which lets the player buy the next one. Until the last crate is
    // claimed, another purchase is refused.
    player.user.royalSupplyData =
      claimed.length < days.length ? { startTime, startId, exchangeArr: claimed } : { startTime: 0 };
    const crates = due.flatMap((row) => row.drop);
    return { rewards: give(player, crates) };
  },
});

sells([pay], ({ user, now }) => {
  if (user.royalSupplyData?.startTime) throw refuse(Code.alreadyTaken);
  user.royalSupplyData = { startTime: now, startId: group, exchangeArr: [] };
  return [{ id: DIAMOND, num: zs }];
});
