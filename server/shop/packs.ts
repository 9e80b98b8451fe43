/*
 * Registers with `sells`, table by table, what happens when a pay row is bought. Each handler
 * finds its table row by the pay id, checks or changes the player's data and returns the items,
 * mostly those of `dropOf`. Handlers that can refuse do so before they write or ask for the drop.
 */
import {
  chargePrivilege,
  monthlyCard,
  type RechargeGiftRow,
  rechargeDaily,
  rechargeMonthly,
  rechargeOpen,
  rechargeShop,
  rechargeWeekly,
} from '../../content/tables/recharge';
import { day } from '../../src/foundation/tools/Calendar';
import { boughtCount } from '../../src/net/pay/purchaseCounts';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { dropOf, sells } from './purchases';

/** What the recharge screen sells. */

const cardDays = 30;
const privilegeDays = 15;

const payOf = (rows: { pay: number }[]) => rows.map(({ pay }) => pay);

sells(payOf(monthlyCard), (player, row) => {
  // The lookup relies on `sells` being given the ids of this same table.
  startCard(player, monthlyCard.find(({ pay }) => pay === row.id)!.id);
  return dropOf(player, row);
});

/** A renewed card runs on for another month. */
function startCard({ user, calendar, now }: Player, id: number): void {
  const cards = user.cardData ?? [];
  const running = cards.find((card) => card.id === id && now < card.eTime);
  // A card bought in the afternoon of day 1 ends as day 31 begins. Renewed on day 20, it ends as
  // day 61 begins and keeps its `sTime` and `recode`.
  const card = running
    ? { ...running, eTime: running.eTime + cardDays * day }
    : { id, sTime: now, eTime: calendar.startOf('day', now) + cardDays * day, recode: [] };
  // Drops the former entry of this id, running or over, so that each id has one card.
  user.cardData = [...cards.filter((one) => one.id !== id), card];
}

sells(
  chargePrivilege.map(({ id }) => id),
  ({ user, calendar, now }) => {
    if (now <= (user.privilegeTime ?? 0)) throw refuse(Code.alreadyTaken);
    // Game days, as on the cards: the first is the one on which it is bought.
    user.privilegeTime = calendar.startOf('day', now) + privilegeDays * day;
    // There is nothing for the bag; the privilege is the time set above.
    return [];
  },
);

const gifts = [...rechargeDaily, ...rechargeWeekly, ...rechargeMonthly];

sells(payOf(gifts), (player, row) => {
  const gift = gifts.find(({ pay }) => pay === row.id)!;
  checkLevel(player, gift);
  // A `limit_buy` of 0 means no limit here.
  if (gift.limit_buy && boughtCount(player, row) >= gift.limit_buy) throw refuse(Code.soldOut);
  return dropOf(player, row);
});

sells(payOf(rechargeOpen), (player, row) => {
  takeOpeningGift(player, rechargeOpen.find(({ pay }) => pay === row.id)!);
  return dropOf(player, row);
});

/** The packs of a new player's first days have an end and count their claims themselves. */
export function takeOpeningGift(player: Player, gift: RechargeGiftRow): void {
  const { user, now } = player;
  const { endTime = 0, rewardMap = {} } = user.createRoleGiftData ?? {};
  const taken = rewardMap[gift.id] ?? 0;
  checkLevel(player, gift);
  if (now >= endTime) throw refuse(Code.notActive);
  if (taken >= gift.limit_buy) throw refuse(Code.soldOut);
  // Counted under the gift's own id, not its pay id, and only after all three checks have passed.
  user.createRoleGiftData = { endTime, rewardMap: { ...rewardMap, [gift.id]: taken + 1 } };
}

function checkLevel({ user: { level = 1 } }: Player, { level_bottom, level_top }: RechargeGiftRow): void {
  if (level < level_bottom || (level_top && level > level_top)) throw refuse(Code.levelTooLow);
}

/** Diamonds, twice as many the first time, and some more. */
sells(payOf(rechargeShop), (player, row): ItemEntry[] => {
  const { extra } = rechargeShop.find(({ pay }) => pay === row.id)!;
  const factor = boughtCount(player, row) ? 1 : 2;
  // The extra is added after the doubling and never doubled itself: 60 with an extra of 6 gives
  // 126 the first time and 66 later.
  return dropOf(player, row).map(({ id, num }) => ({ id, num: num * factor + extra }));
});
