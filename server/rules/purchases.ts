/*
 * Decides whether a player may buy a pay row and what the purchase then brings. `checkPurchase`
 * only looks and refuses, by level, end and number bought; `goodsOf` writes cards, privileges,
 * offers and opening gifts into the player's data and returns the items. Neither calls the other,
 * and `goodsOf` doesn't repeat the level and limit checks of the gifts, so `checkPurchase` has to
 * come first.
 */
import {
  chargePrivilege,
  giftpush,
  monthlyCard,
  type PayRow,
  pay,
  type RechargeGiftRow,
  rechargeDaily,
  rechargeMonthly,
  rechargeOpen,
  rechargeShop,
  rechargeWeekly,
} from '../../content/tables/recharge';
import { day } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { boughtCount } from '../../src/net/purchaseCounts';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { rollDropGroup } from './drops';
import { times } from './inventory';

const cardDays = 30;
const privilegeDays = 15;

const payRows = new Map(pay.map((row) => [row.id, row]));
/**
 * Keeps the very row objects of the four tables, so that `checkPurchase` can ask by identity
 * whether a gift is one of `rechargeOpen`.
 */
const giftRows = new Map(
  [...rechargeDaily, ...rechargeWeekly, ...rechargeMonthly, ...rechargeOpen].map((row) => [row.pay, row]),
);

export function payRow(payId: number): PayRow {
  const row = payRows.get(payId);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
}

/** Refuses what this player can't buy now. */
export function checkPurchase(player: Player, row: PayRow): void {
  const gift = giftRows.get(row.id);
  // What is in no gift table passes here; pushed offers and privileges have their own refusals in
  // `goodsOf`.
  if (!gift) return;
  const level = player.user.level ?? 1;
  // Both bounds belong to the range: with 10 and 20, levels 10 and 20 may buy. A `level_top` of 0
  // sets no upper bound.
  if (level < gift.level_bottom || (gift.level_top && level > gift.level_top)) throw refuse(Code.levelTooLow);
  if (rechargeOpen.includes(gift)) checkOpeningGift(player, gift);
  else if (gift.limit_buy && boughtCount(player, row) >= gift.limit_buy) throw refuse(Code.soldOut);
}

/** The packs of a new player's first days have an end and count their claims themselves. */
export function checkOpeningGift({ user, now }: Player, gift: RechargeGiftRow): void {
  const { endTime = 0, rewardMap = {} } = user.createRoleGiftData ?? {};
  // Without `createRoleGiftData` the end is 0, so the gift counts as over.
  if (now >= endTime) throw refuse(Code.notActive);
  if ((rewardMap[gift.id] ?? 0) >= gift.limit_buy) throw refuse(Code.soldOut);
}

export function countOpeningGift({ user }: Player, { id }: RechargeGiftRow): void {
  const { endTime, rewardMap = {} } = user.createRoleGiftData ?? {};
  user.createRoleGiftData = { endTime, rewardMap: { ...rewardMap, [id]: (rewardMap[id] ?? 0) + 1 } };
}

/** Makes the purchase take effect and returns the items that come with it. */
export function goodsOf(player: Player, row: PayRow): ItemEntry[] {
  const card = monthlyCard.find((one) => one.pay === row.id);
  if (card) startCard(player, card.id);
  const offer = giftpush.find((one) => one.payid === row.id);
  // Offers and privileges return before the drop is rolled: what they bring doesn't come from
  // `row.drop`.
  if (offer) return takeOffer(player, offer.giftid, offer.reward);
  if (chargePrivilege.some((one) => one.id === row.id)) return startPrivilege(player);
  const opening = rechargeOpen.find((one) => one.pay === row.id);
  if (opening) countOpeningGift(player, opening);
  const goods = rollDropGroup(player, row.drop);
  // Money is only taken for what its feature can hand out.
  if (!goods.length) throw refuse(Code.notActive);
  const diamonds = rechargeShop.find((one) => one.pay === row.id);
  if (!diamonds) return goods;
  // This purchase must not be in the count yet, or the first one would not be doubled. A drop of
  // 60 with an extra of 6 gives 120 the first time and 66 later.
  return boughtCount(player, row) === 0
    ? times(goods, 2)
    : goods.map(({ id, num }) => ({ id, num: num + diamonds.extra }));
}

/** A renewed card runs on for another month. */
function startCard({ user, calendar, now }: Player, id: number): void {
  const cards = user.cardData ?? [];
  const running = cards.find((card) => card.id === id && now < card.eTime);
  const card = running
    ? { ...running, eTime: running.eTime + cardDays * day }
    : { id, sTime: now, eTime: calendar.startOf('day', now) + cardDays * day, recode: [] };
  user.cardData = [...cards.filter((one) => one.id !== id), card];
}

function startPrivilege({ user, now }: Player): ItemEntry[] {
  // The moment of the end still counts as running. A running privilege is refused, not prolonged
  // as a card is.
  if (now <= (user.privilegeTime ?? 0)) throw refuse(Code.alreadyTaken);
  user.privilegeTime = now + privilegeDays * day;
  return [];
}

/** An offer that was pushed to the player: once, and while it lasts. */
function takeOffer({ user, now }: Player, giftId: number, reward: ItemEntry[]): ItemEntry[] {
  const offer = user.giftMap?.[giftId] as { time?: number; buyCount?: number } | undefined;
  if (!offer || now >= (offer.time ?? 0)) throw refuse(Code.notActive);
  if (offer.buyCount) throw refuse(Code.soldOut);
  user.giftMap = { ...user.giftMap, [giftId]: { ...offer, buyCount: 1 } };
  return reward;
}
