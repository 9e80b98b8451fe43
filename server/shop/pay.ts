/*
 * Takes orders and hands out card rewards and free opening gifts. An order runs through one chain:
 * its row is found, its goods are given, the purchase is counted and noted, and the order then
 * waits in `own.recharges`, whose length decides whether the next one is accepted.
 */
import { rechargeOpen, vip } from '../../content/tables/recharge';
import { countPurchase } from '../../src/net/pay/purchaseCounts';
import { Code, feature, refuse } from '../feature';
import { rollDropGroup } from '../rules/drops';
import { give } from '../rules/inventory';
import { mostUnheard } from '../Seats';
import { takeOpeningGift } from './packs';
import { goodsOf, notePayment, payRow } from './purchases';

/** Purchases are free here: an order counts as paid at once. */
export const pay = feature({
  'game.payHandler.pay': (player, { payId }) => {
    // Before there is an order, so that nobody pays for one that isn't taken.
    if (player.own.recharges.length >= mostUnheard) throw refuse(Code.ordersWait);
    const row = payRow(payId);
    // `goodsOf` may refuse, so it runs before anything is counted or noted.
    const itemList = give(player, goodsOf(player, row));
    countPurchase(player, row);
    const { user, own, now } = player;
    notePayment(player, row);
    give(player, row.vipExp);
    // With the time, because a server whose players were deleted numbers the new ones alike.
    const order = `${user.userId}-${now}-${++own.orders}`;
    own.recharges.push({ payId, orderNum: order, extPayType: 0, itemList });
    return { payId, order, amount: row.price, free: true };
  },

  'game.currencyHandler.receiveCardReward': (player, { cardId }) => {
    const { user, calendar, now } = player;
    const card = user.cardData?.find(({ id }) => id === cardId);
    // The end itself is already outside: at `eTime` the card pays no more.
    if (!card || now >= card.eTime) throw refuse(Code.notActive);
    // Whole days since the card began, 0 on the first. The list keeps these numbers, so a missed
    // day is simply absent.
    const today = Math.floor(calendar.daysBetween(card.sTime, now));
    if (card.recode.includes(today)) throw refuse(Code.alreadyTaken);
    card.recode.push(today);
    const row = vip.find(({ id }) => id === (user.vip ?? 0))!;
    const group = cardId === 1 ? row.monthly_card_1_extra_drop : row.monthly_card_2_extra_drop;
    return { rewards: give(player, rollDropGroup(player, group)) };
  },

  'game.activityHandler.receiveCreateRoleGift': (player, { id }) => {
    const gift = rechargeOpen.find((row) => row.id === id);
    // A gift whose row has a price must go through `pay` and is refused here.
    if (!gift || (gift.pay && payRow(gift.pay).price > 0)) throw refuse(Code.noSuchThing);
    takeOpeningGift(player, gift);
    return { rewards: give(player, rollDropGroup(player, gift.drop)) };
  },
});
