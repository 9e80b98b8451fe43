/*
 * Handles the requests of the trading game, whose state is the player's `tradeData`. Each action
 * is a throw of the dice followed by a trip; buying and selling cost no action. The handlers read
 * the state with `tradeOf`, check it, and write their changes with `changeTrade`. A sale also
 * passes through `grow`, which raises the score and pays notes.
 */
import { TRADE_NOTE } from '../../content/itemIds';
import { tradeGoods } from '../../content/tables/trade';
import type { ItemEntry } from '../../src/net/protocol';
import { heldCount } from '../../src/port/trade/TradeRules';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give } from '../rules/inventory';
import { beginSeason, changeTrade, endLast, newDay, tradeOf, tradeRules } from './tradeRecord';

/** Buying low and selling high between the cities of a map. */
export const trade = feature({
  /** The first visit begins the game. */
  'game.tradeHandler.start': (player) => {
    if (!player.user.tradeData) beginSeason(player);
    return {};
  },

  'game.tradeHandler.roll': (player) => {
    const { dice, roll } = tradeOf(player);
    // A throw stays open until the arrival sets it back to 0. This is checked first, so a player
    // who has just used the last die is told that the throw is already made.
    if (roll) throw refuse(Code.alreadyTaken);
    if (!dice) throw refuse(Code.notActive);
    // Gives 1, 2 or 3: a random 0.5 becomes 1 + floor(1.5) = 2.
    const rolled = 1 + Math.floor(player.random.next() * 3);
    changeTrade(player, { dice: dice - 1, roll: rolled });
    return { roll: rolled };
  },

  /** An action ends with the arrival; the last of a day brings the next one. */
  'game.tradeHandler.travel': (player, { city }) => {
    const state = tradeOf(player);
    if (!tradeRules.canSail(state, city)) throw refuse(Code.notActive);
    // `action` counts the finished trips of the day from 0. With eight actions to a day, the trip
    // that starts at 7 ends it.
    const isNextDay = state.action + 1 === tradeRules.setting('day_actions');
    const rewards: ItemEntry[] =
      state.gift === city ? give(player, [{ id: TRADE_NOTE, num: tradeRules.setting('gift_notes') }]) : [];
    // The day's values are spread last, so on a new day its fresh gift replaces the one set here.
    changeTrade(player, {
      city,
      roll: 0,
      gift: rewards.length ? '' : state.gift,
      ...(isNextDay ? { day: state.day + 1, action: 0, ...newDay(player.random, city) } : { action: state.action + 1 }),
    });
    return { rewards };
  },

  'game.tradeHandler.buy': (player, { good, num }) => {
    const state = tradeOf(player);
    if (!tradeRules.city(state.city)?.makes.includes(good)) throw refuse(Code.noSuchThing);
    // The total may reach the capacity exactly.
    if (heldCount(state) + num > tradeRules.setting('capacity')) throw refuse(Code.atItsLimit);
    const cost = state.market[state.city][good] * num;
    if (cost > state.money) throw refuse(Code.notEnough);
    // `cost` is what the whole stack was bought for, not a price per unit. Ten units at 50 and
    // five more at 80 make 15 units with a cost of 900.
    const held = state.hold[good] ?? { num: 0, cost: 0 };
    const hold = { ...state.hold, [good]: { num: held.num + num, cost: held.cost + cost } };
    changeTrade(player, { money: state.money - cost, hold });
    return {};
  },

  'game.tradeHandler.sell': (player, { good, num }) => {
    const state = tradeOf(player);
    const held = Object.hasOwn(state.hold, good) ? state.hold[good] : undefined;
    if (!held || held.num < num || !tradeGoods.some(({ id }) => id === good)) throw refuse(Code.notEnough);
    const { [good]: _, ...others } = state.hold;
    // What remains keeps its average cost: from ten units bought for 500, selling four leaves six
    // at 300. A stack that reaches 0 is dropped from `hold`.
    const left = { num: held.num - num, cost: Math.round((held.cost / held.num) * (held.num - num)) };
    changeTrade(player, {
      money: state.money + state.market[state.city][good] * num,
      hold: left.num ? { ...others, [good]: left } : others,
    });
    // Must follow the change above, because `grow` reads the new money from the record.
    return { rewards: grow(player) };
  },

  'game.tradeHandler.seasonReward': (player) => {
    const { rank, prize } = endLast(player);
    return { rank, rewards: give(player, prize) };
  },
});

/** The best fortune of the season is the score; as it grows, the merchants pay in notes. */
function grow(player: Player): ItemEntry[] {
  // `integral` is the score before this sale. Goods still in the warehouse don't count, and a
  // fortune that falls and recovers pays nothing until it passes the old best.
  const { money, integral } = tradeOf(player);
  const fortune = money - tradeRules.setting('start_money');
  if (fortune <= integral) return [];
  changeTrade(player, { integral: fortune });
  const step = tradeRules.setting('note_step');
  // Pays for each step newly passed. With a step of 100, going from 250 to 420 gives 4 - 2 = 2
  // notes, and going from 250 to 280 gives none.
  const num = Math.floor(fortune / step) - Math.floor(integral / step);
  return num ? give(player, [{ id: TRADE_NOTE, num }]) : [];
}
