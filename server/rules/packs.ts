import {
  chargePrivilege,
  giftpush,
  monthlyCard,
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
import { times } from './inventory';
import { dropOf, sells } from './purchases';
import { count, countOf } from './tallies';

/** What the recharge screen and its offers sell. */

/** `event` of an offer: what brings it. */
const OfferEvent = { opening: 1, lostBattle: 2, newPlayer: 3 } as const;

const cardDays = 30;
const privilegeDays = 15;

const payOf = (rows: { pay: number }[]) => rows.map(({ pay }) => pay);

sells(payOf(monthlyCard), (player, row) => {
  startCard(player, monthlyCard.find(({ pay }) => pay === row.id)!.id);
  return dropOf(player, row);
});

/** A renewed card runs on for another month. */
function startCard({ user, calendar, now }: Player, id: number): void {
  const cards = user.cardData ?? [];
  const running = cards.find((card) => card.id === id && now < card.eTime);
  const card = running
    ? { ...running, eTime: running.eTime + cardDays * day }
    : { id, sTime: now, eTime: calendar.startOf('day', now) + cardDays * day, recode: [] };
  user.cardData = [...cards.filter((one) => one.id !== id), card];
}

sells(
  chargePrivilege.map(({ id }) => id),
  ({ user, calendar, now }) => {
    if (now <= (user.privilegeTime ?? 0)) throw refuse(Code.alreadyTaken);
    // Game days, as on the cards: the first is the one on which it is bought.
    user.privilegeTime = calendar.startOf('day', now) + privilegeDays * day;
    return [];
  },
);

/** An offer that was pushed to the player: once, and while it lasts. */
sells(
  giftpush.map(({ payid }) => payid),
  (player, row) => {
    const { user, now } = player;
    const { giftid, reward, event, param } = giftpush.find(({ payid }) => payid === row.id)!;
    const offer = user.giftMap?.[giftid];
    if (!offer || now >= (offer.time ?? 0) || !isOfToday(player, event, param)) throw refuse(Code.notActive);
    if (offer.buyCount) throw refuse(Code.soldOut);
    user.giftMap = { ...user.giftMap, [giftid]: { ...offer, buyCount: 1 } };
    return reward;
  },
);

/** Some count on one day of the server alone. */
function isOfToday({ user, game, calendar, now }: Player, event: number, param: number): boolean {
  if (event !== OfferEvent.opening) return true;
  const { openServerTime = now } = game.servers.find(({ gameId }) => gameId === user.gameId) ?? {};
  return Math.ceil(calendar.daysBetween(openServerTime, now)) === param;
}

/** Once a week somebody who has lost a battle finds an offer at home. */
export function comfort(player: Player): void {
  if (countOf(player, 'comfort', 'week')) return;
  count(player, 'comfort', { period: 'week' });
  const offers = giftpush.filter(({ event }) => event === OfferEvent.lostBattle);
  const time = player.now + day;
  const fresh = Object.fromEntries(offers.map(({ giftid }) => [giftid, { time, buyCount: 0 }]));
  player.user.giftMap = { ...player.user.giftMap, ...fresh };
}

const gifts = [...rechargeDaily, ...rechargeWeekly, ...rechargeMonthly];

sells(payOf(gifts), (player, row) => {
  const gift = gifts.find(({ pay }) => pay === row.id)!;
  checkLevel(player, gift);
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
  user.createRoleGiftData = { endTime, rewardMap: { ...rewardMap, [gift.id]: taken + 1 } };
}

function checkLevel({ user: { level = 1 } }: Player, { level_bottom, level_top }: RechargeGiftRow): void {
  if (level < level_bottom || (level_top && level > level_top)) throw refuse(Code.levelTooLow);
}

/** Diamonds: twice as many the first time, some more later. */
sells(payOf(rechargeShop), (player, row): ItemEntry[] => {
  const { extra } = rechargeShop.find(({ pay }) => pay === row.id)!;
  const goods = dropOf(player, row);
  if (boughtCount(player, row) === 0) return times(goods, 2);
  return goods.map(({ id, num }) => ({ id, num: num + extra }));
});
