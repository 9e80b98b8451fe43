/*
 * Hands out what comes with payments: rewards for the first top-ups, one for a day's total, and
 * daily deals, some free and some paid. Payments only open a reward or, for deals, deliver at
 * once; the player claims the rest by request. The day's reward has a flag that goes from missing
 * to 0 when it is reached and to 1 when it is taken. A new day sends a reward that is still at 0
 * by letter and then clears the records of the day.
 */
import { letterOf } from '../../content/letters';
import { DailyRecharge, dailyDeal, fristRecharge } from '../../content/tables/recharge';
import type { FirstTopUps } from '../../src/shop/firstPay/firstTopUp';
import { rewardsDue } from '../../src/shop/firstPay/firstTopUp';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { rollDropGroup } from '../rules/drops';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { letter, sendLeftovers } from '../social/letters';
import { dropOf, sells, whenPaid } from './purchases';

const free = 1;
const paid = 2;
/**
 * The order of the rows matters: the first two are taken as the first and the second tier.
 */
const [firstTier, secondTier] = fristRecharge;
const [dayReward] = DailyRecharge;

/** What comes with the first top-ups, with those of a day, and the crates that are new each day. */
export const topUps = feature({
  'game.userHandler.receiveFirstRecharge': (player, { id }) => {
    const tier = fristRecharge.find((row) => row.id === id);
    if (!tier) throw refuse(Code.noSuchThing);
    const due = rewardsDue(tier, player);
    if (!due.length) throw refuse(Code.notActive);
    const record = tiersOf(player)[id];
    // The first tier also notes the number of rewards due as one more index: with [0] due, 0 and 1
    // are noted. The rewards below come from the due ones alone.
    const claimed = tier === firstTier ? [...due, due.length] : due;
    note(player, id, { ...record, exchargeArr: [...(record?.exchargeArr ?? []), ...claimed] });
    if (tier === firstTier) sendTheRest(player);
    return {
      rewards: give(
        player,
        due.map((index) => tier.drop[index]),
      ),
    };
  },

  'game.userHandler.receiveDailyRecharge': (player, { id }) => {
    const { user } = player;
    // Undefined means that the day's amount has not been reached, which is not the same as 0.
    if (id !== dayReward.id || user.dailyRechargeMap?.[id] === undefined) throw refuse(Code.notActive);
    if (user.dailyRechargeMap[id]) throw refuse(Code.alreadyTaken);
    user.dailyRechargeMap = { [id]: 1 };
    return { rewards: give(player, rollDropGroup(player, dayReward.drop)) };
  },

  'game.userHandler.receiveDailyDeal': (player, { id }) => {
    const deal = dailyDeal.find((row) => row.id === id);
    // An unknown id and a deal that costs money are refused alike, so this request cannot bring a
    // paid one.
    if (deal?.type !== free) throw refuse(Code.noSuchThing);
    // Refuses a second claim before anything is rolled or given.
    takeDeals(player, [id]);
    return { rewards: give(player, rollDropGroup(player, deal.reward)) };
  },
});

// ---- the first top-ups

const tiersOf = ({ user }: Player) => user.fristRechargeData ?? {};

function note(player: Player, tier: number, record: FirstTopUps[number]): void {
  player.user.fristRechargeData = { ...tiersOf(player), [tier]: record };
}

/** A letter a day, the first at once. */
function sendTheRest(player: Player): void {
  const { user, calendar, now } = player;
  let at = now;
  for (let day = 0; day < firstTier.day; day++) {
    // With a firstTier.day of 3, three letters go out: one now, and each later one at the end of
    // the day reckoned from the time of the one before.
    player.send(user.userId, letter, { format: letterOf('first_top_up'), reward: firstTier.maildrop }, at);
    at = calendar.endOf('day', at);
  }
}

/** The days of the second tier count from the moment on which it was reached. */
function beginSecondTier(player: Player): void {
  const { user, now } = player;
  // Does nothing once the tier has a record; a second start would move its time and empty its list
  // of claims.
  if ((user.payTotalAmount ?? 0) < secondTier.pay || tiersOf(player)[secondTier.id]) return;
  note(player, secondTier.id, { time: now, exchargeArr: [] });
}

// ---- the day's

whenPaid((player) => {
  beginSecondTier(player);
  const { user } = player;
  const isReached = (user.payEveryDayAmount ?? 0) >= dayReward.pay;
  // Set only while it is missing, so another payment on the same day does not turn a claimed 1
  // back into 0.
  if (isReached && user.dailyRechargeMap?.[dayReward.id] === undefined) user.dailyRechargeMap = { [dayReward.id]: 0 };
});

atNewDay((player) => {
  beginSecondTier(player);
  // Has to be read before the map is emptied below, or the unclaimed reward would be lost.
  const isUnclaimed = player.user.dailyRechargeMap?.[dayReward.id] === 0;
  if (isUnclaimed) sendLeftovers(player, rollDropGroup(player, dayReward.drop));
  player.user.dailyRechargeMap = {};
  player.user.dailyDealData = { exchangeArr: [] };
});

const single = dailyDeal.filter(({ type }) => type === paid);

sells(
  dailyDeal.filter(({ type }) => type !== free).map(({ pay }) => pay),
  (player, row) => {
    // Deals are offered for sale under their pay, so the row that was bought is matched by pay and
    // not by the deal's id.
    const deal = dailyDeal.find(({ pay }) => pay === row.id)!;
    // A deal that is neither free nor a single paid one stands for all single ones together, and
    // uses them all up.
    takeDeals(player, deal.type === paid ? [deal.id] : single.map(({ id }) => id));
    return dropOf(player, row);
  },
);

/** Each once a day, and several together only while none of them is gone. */
function takeDeals({ user }: Player, ids: number[]): void {
  const taken = user.dailyDealData?.exchangeArr ?? [];
  // Checked for all ids before any is noted: if one single deal is gone, the bundle is refused and
  // nothing changes.
  if (ids.some((id) => taken.includes(id))) throw refuse(Code.soldOut);
  user.dailyDealData = { exchangeArr: [...taken, ...ids] };
}
