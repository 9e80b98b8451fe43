/*
 * Serves the pools that are always open: it shows their state, draws from them and keeps the wish
 * list and blessing of the advanced one. A request gets a fresh copy of the pool's state from
 * `stateOf`, the drawing functions change that copy in place, and `keep` writes it back to the
 * player. A refusal before `keep` therefore leaves the saved counts as they were. Wishes and
 * blessings steer only the advanced pool, whose draws are made one by one since each can change
 * the odds of the next.
 */
import { range, uniq } from 'es-toolkit';
import { BUILDS } from '../../content/taskTypes';
import { Feature } from '../../src/data/unlocks/Feature';
import { blessingOf, isResetByWishes, plusRow } from '../../src/gacha/blessing';
import { ADVANCED, pilotPools, wishes } from '../../src/gacha/PoolRules';
import type { BuildData, ItemEntry } from '../../src/net/protocol';
import { did } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import { syncOf } from '../fleet/syncRecord';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';
import { isUnlocked } from '../rules/unlocks';
import {
  checkDraw,
  delayOf,
  deliver,
  diamondDraws,
  drawMany,
  drawOnce,
  type Pool,
  payDraw,
  poolOf,
  poolRules,
} from './pools';

/** Pools that are always there; the others belong to events. */
const lasting = range(1, 7).concat(pilotPools);

/** Building units and recruiting pilots. */
export const draws = feature({
  'game.luckyDrawHandler.getMsg': (player) => ({
    drawData: Object.fromEntries(lasting.map((id) => [id, stateOf(player, id)])),
  }),

  'game.luckyDrawHandler.operation': (player, { id, num }) => {
    // Pools of events are known to `poolOf` as well, so they have to be turned away here.
    if (!lasting.includes(id)) throw refuse(Code.noSuchThing);
    const isForPilots = pilotPools.includes(id);
    if (isForPilots && !isUnlocked(player.user, Feature.pilots)) throw refuse(Code.notActive);
    const pool = poolOf(id);
    const state = stateOf(player, id);
    // Room is checked before anything is paid; pilots take none in the hangar.
    checkDraw(player, num, !isForPilots);
    // Only a single draw can be free. Ten at once are paid for and leave `freeTime` alone.
    if (num === 1 && isFree(player, pool, state)) state.freeTime = player.now + delayOf(pool);
    else payDraw(player, pool, num);
    // Drawing changes the counts inside `state`, so `keep` has to come after it.
    const finds = id === ADVANCED ? drawAdvanced(player, pool, state, num) : drawPlain(player, pool, state, num);
    keep(player, id, state);
    deliver(player, finds, pool);
    if (!isForPilots) did(player, BUILDS, num);
    // Each result is a card of its own.
    return { data: { ...state, diamondCount: diamondDraws(player, pool) }, rewards: finds };
  },

  'game.luckyDrawHandler.lucky': (player, { id, heroIds }) => {
    const state = openWishes(player, id);
    const camps = heroIds.map((heroId) => campOf(heroId));
    // Two units of one camp give one distinct camp for two wishes, which is refused, as is a unit
    // the advanced pool's promise doesn't hold.
    if (uniq(camps).length < heroIds.length || !heroIds.every(isBest)) throw refuse(Code.notUsable);
    const { blessingHeroId } = state;
    return { data: keep(player, id, { ...state, wishList: heroIds, blessingHeroId }) };
  },

  'game.luckyDrawHandler.blessing': (player, { id, heroId }) => {
    const state = openWishes(player, id);
    // The blessing needs a full wish list first; its own unit may be one that isn't on the list.
    if ((state.wishList ?? []).length < wishes || !isBest(heroId)) throw refuse(Code.notUsable);
    return { data: keep(player, id, { ...state, blessingHeroId: heroId }) };
  },
});

/**
 * Worked out once on loading: the units that the first step of the advanced pool's first promise
 * can bring.
 */
const bestUnits = poolRules.odds(poolOf(ADVANCED)).first[0].prizes;
const isBest = (heroId: number) => bestUnits.some(({ id }) => id === heroId);
const campOf = (heroId: number) => configTables.get('hero')?.getRowFromColName('id', heroId)?.race ?? 0;

/**
 * Builds a new object with zeros for a pool never drawn from. `hitDay` is taken out, so it doesn't
 * reach the client.
 */
function stateOf(player: Player, id: number): BuildData {
  const { own, calendar, now } = player;
  const { hitDay, ...state } = own.draws[id] ?? {};
  const isToday = hitDay === calendar.startOf('day', now);
  const known = { totalCount: 0, count: 0, countIndex: 0, freeTime: 0, ...state };
  // Wished units that were found count for one day only, so on another day the list starts empty.
  // `diamondCount` comes from the tally, not from what was saved.
  return { ...known, ...(!isToday && { hitWishList: [] }), diamondCount: diamondDraws(player, poolOf(id)) };
}

/**
 * Stamps the state with today, which fits because `stateOf` has already emptied a list from
 * another day. The stamp goes only into the saved copy, not into the one returned.
 */
function keep({ own, calendar, now }: Player, id: number, state: BuildData): BuildData {
  own.draws = { ...own.draws, [id]: { ...state, hitDay: calendar.startOf('day', now) } };
  return state;
}

/** A time further ahead than the delay comes of a clock that was wrong. */
const isFree = ({ now }: Player, pool: Pool, { freeTime = 0 }: BuildData) =>
  delayOf(pool) > 0 && (now >= freeTime || freeTime > now + delayOf(pool));

function drawPlain(player: Player, pool: Pool, state: BuildData, num: number): ItemEntry[] {
  const isForPilots = pilotPools.includes(pool.id);
  const odds = poolRules.odds(pool, isForPilots ? poolRules.pilotFavourites(openDay(player)) : undefined);
  return drawMany(player.random, odds, state, num);
}

function openDay({ game, user, calendar, now }: Player): number {
  // A server that isn't found counts as opened now, which gives day 0. A fraction is rounded up,
  // so 2.1 days count as 3.
  const opened = game.servers.find(({ gameId }) => gameId === user.gameId)?.openServerTime ?? now;
  return Math.ceil(calendar.daysBetween(opened, now));
}

// ---- the wish list and the blessing of the advanced build

function openWishes(player: Player, id: number): BuildData {
  const state = stateOf(player, id);
  const needed = plusRow(configTables).summonplus_wishneed;
  // The total is that of all draws from this pool, free ones included.
  if (id !== ADVANCED || (state.totalCount ?? 0) < needed) throw refuse(Code.notActive);
  return state;
}

/** A full blessing brings its unit for sure. */
function drawAdvanced(player: Player, pool: Pool, state: BuildData, num: number): ItemEntry[] {
  // The state is read anew for each draw, since the one before may have found a wish or moved the
  // blessing.
  return range(num).map(() => {
    const { wishList = [], hitWishList = [], blessingHeroId = 0 } = state;
    const blessing = blessingOf(configTables, state, syncOf(player).syncLevel);
    const odds = poolRules.odds(pool, poolRules.wishedFavourites(state));
    if (blessingHeroId && blessing.remaining && blessing.progress >= blessing.span) {
      // The blessing is used up before the draw. The given unit still passes through `drawOnce`,
      // so it counts towards the pool's promises like one found by chance.
      Object.assign(state, { blessingCount: (state.blessingCount ?? 0) + 1, blessingValue: blessing.next });
      return drawOnce(player.random, odds, state, blessingHeroId);
    }
    const find = drawOnce(player.random, odds, state);
    const isWished = wishList.includes(find.id);
    // A wish found today no longer belongs to the favourites of the draws that follow.
    if (isWished) state.hitWishList = uniq([...hitWishList, find.id]);
    // The blessing grows only with a full wish list and while there are blessings left to earn.
    if (wishList.length < wishes || !blessing.remaining) return find;
    const isReset = isWished && isResetByWishes(configTables, player.user.loginDayCount ?? 0);
    const isSpent = find.id === blessingHeroId || isReset;
    // Finding the blessed unit, or a wished one where that resets, puts the value back to the
    // start of its stretch. Otherwise it grows by one up to `next`: if that is 100, 99 becomes 100
    // and stays there.
    state.blessingValue = isSpent ? blessing.last : Math.min(blessing.next, (state.blessingValue ?? 0) + 1);
    return find;
  });
}
