import { tidy } from '../../content/rows';
import { trade_rank_reward } from '../../content/tables/arena';
import { tradeCity, tradeEvent, tradeGoods } from '../../content/tables/trade';
import type { ItemEntry } from '../../src/net/protocol';
import { type TradeData, TradeRules } from '../../src/port/trade/TradeRules';
import { bandAt } from '../../src/rank/bands';
import type { Random } from '../battle/Random';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { trade as board } from '../rank/leaderboards';
import { atNewDay, whenSetBack } from '../rules/gameDay';
import { configTables } from '../rules/tables';
import { sendLeftovers } from '../social/letters';

export const tradeRules = new TradeRules(configTables);

const harbour = '7';
/** How much a price may lie above or below what is usual: where the good is made, and elsewhere. */
const atHome = [0.6, 0.8] as const;
const abroad = [0.95, 1.4] as const;

/** The player's trade; each week begins a season. */
export function tradeOf(player: Player): TradeData {
  const known = player.user.tradeData;
  if (!known) throw refuse(Code.notActive);
  return known;
}

export function changeTrade(player: Player, change: Partial<TradeData>): void {
  player.user.tradeData = { ...tradeOf(player), ...change };
}

const seasonOf = ({ calendar, now }: Pick<Player, 'calendar' | 'now'>) => calendar.startOf('week', now);

/** Each season pays once, by the place that the player has in the end. */
export function endLast(player: Player): { rank: number; prize: ItemEntry[] } {
  const { last } = tradeOf(player);
  if (!last || last.isPaid) throw refuse(Code.notActive);
  changeTrade(player, { last: { ...last, isPaid: true } });
  player.own.paidTrade = last.season;
  const rank = board.placeOf(player, last.season);
  return { rank, prize: bandAt(trade_rank_reward, rank)?.local_items ?? [] };
}

/** Whoever has been away for a quarter of a year still finds a whole ranking. */
const keptFortunes = 13;

/** Everybody starts alike, in the middle of the map. */
export function beginSeason(player: Player): void {
  const { integral, last } = player.user.tradeData ?? {};
  // A prize that nobody has claimed makes room for the next one.
  if (integral && last?.isPaid === false) sendLeftovers(player, endLast(player).prize);
  const before = player.user.tradeData;
  player.own.otherTrade = before;
  if (before?.integral) {
    const fortunes = Object.entries({ ...player.own.fortunes, [before.season]: before.integral });
    player.own.fortunes = Object.fromEntries(fortunes.slice(-keptFortunes));
  }
  player.user.tradeData = {
    season: seasonOf(player),
    day: 1,
    action: 0,
    roll: 0,
    dice: tradeRules.setting('daily_actions'),
    city: harbour,
    money: tradeRules.setting('start_money'),
    integral: 0,
    hold: {},
    ...newDay(player.random, harbour),
    last: before?.integral
      ? { season: before.season, integral: before.integral, isPaid: player.own.paidTrade === before.season }
      : before?.last,
  } satisfies TradeData;
}

/** Who never traded has no season. One that a wrong clock had ended, or left too early, goes on. */
function meetSeason(player: Player): void {
  const { user, own } = player;
  const season = seasonOf(player);
  const running = user.tradeData;
  if (!running || running.season === season) return;
  if (own.otherTrade?.season !== season) return beginSeason(player);
  user.tradeData = own.otherTrade;
  own.otherTrade = running;
}
whenSetBack(meetSeason);

/** A real day brings new actions; the first of a week a new season. */
atNewDay((player) => {
  meetSeason(player);
  if (player.user.tradeData) changeTrade(player, { dice: tradeRules.setting('daily_actions') });
});

/** A day of trade has its news, its prices, and a gift somewhere else. */
export function newDay(random: Random, here: string): Pick<TradeData, 'eventMap' | 'market' | 'gift'> {
  const cities = tradeCity.map(({ id }) => id);
  const events = random.some(tradeEvent, tradeRules.setting('news'));
  const inNews = random.some(cities, events.length);
  const eventMap = Object.fromEntries(inNews.map((id, index) => [id, { eventId: events[index].id }]));
  const between = ([low, high]: readonly [number, number]) => low + random.next() * (high - low);
  const market = Object.fromEntries(
    tradeCity.map(({ id, makes }) => {
      const news = events.find((event) => event.id === eventMap[id]?.eventId)?.price ?? 0;
      const prices = tradeGoods.map((good) => {
        const usual = good.price * between(makes.includes(good.id) ? atHome : abroad);
        return [good.id, Math.max(1, tidy(usual * (1 + news / 100)))];
      });
      return [id, Object.fromEntries(prices)];
    }),
  );
  const [gift] = random.some(
    cities.filter((id) => id !== here),
    1,
  );
  return { eventMap, market, gift };
}
