/*
 * Runs the survey, where a player picks a target and draws until it comes, with other finds on the
 * way. A player has one record for each type of pool, with the places on show, the luck points and
 * the time of the next free refresh. Handlers take a copy of it from `infoOf`, change it and store
 * it with `keep`. The target has to be chosen before the first draw, because `drawFind` relies on
 * it. Units that are found are also noted in a record shared by the server, from which `getMsg`
 * tells the latest.
 */
import { keyBy, sortBy } from 'es-toolkit';
import * as v from 'valibot';
import { CLUE } from '../../content/itemIds';
import { type WishRow, wishingPool } from '../../content/tables/building';
import { wishChances } from '../../content/wishChances';
import { ItemType } from '../../src/data/bag/itemKinds';
import { Feature } from '../../src/data/unlocks/Feature';
import { VipRight, vipRight } from '../../src/data/vipRight';
import { settingsOf } from '../../src/foundation/config/Tables';
import { day } from '../../src/foundation/tools/Calendar';
import type { ItemEntry, WishingInfo, WishSlot } from '../../src/net/protocol';
import type { Random } from '../battle/Random';
import { surveyFinds } from '../captains/finds';
import { Code, feature, refuse, sharedKind } from '../feature';
import type { Player } from '../players/Player';
import { itemRow, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { isUnlocked } from '../rules/unlocks';
import { checkDraw, deliver, pick } from './pools';

type PoolType = 1 | 2;
const NORMAL = 1;
const SECRET = 2;
const refreshes = 'survey refreshes';

const settings = settingsOf(configTables, 'wishingConfig');
const rows = new Map(wishingPool.map((row) => [row.id, row]));
/**
 * The one place of each type that the player fills; the random slots leave it out.
 */
const chosenPlace = { [NORMAL]: settings.vip_1_chooseslot[0], [SECRET]: settings.vip_2_chooseslot[0] };

/** The last finds worth telling on a server, the newest last. */
const finds = sharedKind<{ lines: { nickname: string; rewardId: number; at?: number }[] }>(
  'surveyFinds',
  v.looseObject({ lines: v.array(v.looseObject({ nickname: v.string(), rewardId: v.number() })) }),
  () => ({ lines: [] }),
);
const [mostLines] = settings.broadcast_max;

/** The survey: draws for a target that the player chooses. */
export const survey = feature({
  'game.wishingHandler.list': (player, { type }) => ({ wishingInfo: infoOf(player, poolType(player, type)) }),

  'game.wishingHandler.refPool': (player, { type }) => {
    // Only the normal pool can be refreshed.
    if (type !== NORMAL) throw refuse(Code.notActive);
    const info = infoOf(player, type);
    // `lastFlushTime` is when the next free refresh opens. It is counted from the moment of use:
    // one due at noon but taken at three opens again at three the next day.
    if (player.now >= info.lastFlushTime) info.lastFlushTime = player.now + day;
    else {
      // An early refresh is tallied against its limit and costs diamonds, but doesn't move the
      // time of the free one.
      info.flushCount = count(player, refreshes, { most: settings.type_1_refresh[0] });
      take(player, [settings.type_1_refresh_cost[0]]);
    }
    const { [chosenPlace[type]]: chosen } = info.wishingMap;
    // The target keeps its place and its count, while the other places are filled anew with counts
    // of 0. Luck points aren't touched.
    info.wishingMap = { ...newSlots(player.random, type), ...(chosen && { [chosen.pos]: chosen }) };
    return { wishingInfo: keep(player, type, info) };
  },

  'game.wishingHandler.setChoices': (player, { type: asked, pos, choicesId }) => {
    const type = poolType(player, asked);
    const row = rows.get(choicesId);
    // The row must belong to this pool and to this place, and the place must be the one left to
    // the player. An unknown id has no row and fails the first comparison.
    if (row?.pool_type !== type || row.pool_pos !== pos || pos !== chosenPlace[type]) throw refuse(Code.noSuchThing);
    const info = infoOf(player, type);
    // A new target starts with a count of 0, but the luck points gathered for the old one stay.
    info.wishingMap = { ...info.wishingMap, [pos]: { id: choicesId, drawCount: 0, pos } };
    return { wishingInfo: keep(player, type, info) };
  },

  'game.wishingHandler.draw': async (player, { type: asked, num }) => {
    const type = poolType(player, asked);
    const info = infoOf(player, type);
    // Checked before anything is paid, since `drawFind` takes the target for granted.
    if (!info.wishingMap[chosenPlace[type]]?.id) throw refuse(Code.notActive);
    // Room for units is asked for only in the secret pool; elsewhere a unit without room goes by
    // mail.
    checkDraw(player, num, type === SECRET);
    take(player, [costOf(player, type, num)]);
    // Each draw changes `info`, so the points of the first already count for the second within one
    // request.
    const found = Array.from({ length: num }, () => drawFind(player.random, type, info));
    const rewards = found.map(({ pool_item }) => pool_item[0]);
    deliver(player, rewards);
    await tellOthers(player, found);
    return { rewards, wishing: keep(player, type, info) };
  },

  'game.wishingHandler.getMsg': ({ game, now, shared, user: { gameId } }) => {
    const { lines } = shared.look(finds, gameId)!;
    const lucky = surveyFinds(game.captains.crewOf(gameId), unitsToFind, now, mostLines);
    // Lines without a time sort as the oldest, so they are the first to drop out when the list is
    // cut to its latest entries.
    const all = sortBy([...lucky, ...lines], [({ at = 0 }) => at]);
    return all.slice(-mostLines).map(({ nickname, rewardId }) => ({ nickname, rewardId }));
  },
});

/**
 * Turns the number a client sent into a known type, or refuses. The secret pool must be unlocked,
 * and numbers other than 1 and 2 are refused the same way.
 */
function poolType({ user }: Player, type: number): PoolType {
  if (type === NORMAL) return type;
  if (type !== SECRET || !isUnlocked(user, Feature.research)) throw refuse(Code.notActive);
  return type;
}

function costOf({ user }: Player, type: PoolType, num: number): ItemEntry {
  // The VIP price holds only for ten surveys of the normal pool. Otherwise the first entry of the
  // type's cost is for one and the second for ten.
  if (type === NORMAL && num === 10 && vipRight(configTables, user.vip ?? 0, VipRight.surveys))
    return settings.vip_countcost[0];
  return settings[`type_${type}_cost`][num === 1 ? 0 : 1];
}

/**
 * The first look stores the record at once, so the random places stay the same on the next look.
 * What comes back is a shallow copy: its fields may be replaced freely, but the map inside is
 * still the stored one and mustn't be edited in place.
 */
function infoOf(player: Player, type: PoolType): WishingInfo {
  const known = player.own.wishes[type];
  const info = known ?? keep(player, type, firstInfo(player, type));
  // The server's clock may have been ahead.
  const lastFlushTime = Math.min(info.lastFlushTime, player.now + day);
  // The tally decides how many refreshes were paid for, whatever number was saved with the record.
  return { ...info, lastFlushTime, flushCount: countOf(player, refreshes) };
}

/**
 * The first free refresh opens a day after the record is made, not at once.
 */
const firstInfo = ({ random, now }: Player, type: PoolType): WishingInfo => ({
  wishingMap: newSlots(random, type),
  flushCount: 0,
  lastFlushTime: now + day,
  luckPoint: 0,
});

function keep({ own }: Player, type: PoolType, info: WishingInfo): WishingInfo {
  own.wishes = { ...own.wishes, [type]: info };
  return info;
}

/**
 * Rows with a position are the targets to choose from; those without one can lie about in the
 * other places.
 */
const ordinary = (type: PoolType) => wishingPool.filter((row) => row.pool_type === type && !row.pool_pos);
const isUnit = ({ pool_item: [{ id }] }: WishRow) => itemRow(id).itemType === ItemType.unit;

/** Supplies, the clue always among those of the normal pool, and one unit there. */
function newSlots(random: Random, type: PoolType): Record<string, WishSlot> {
  const supplies = ordinary(type).filter((row) => !isUnit(row));
  const [clue, others] = [supplies.filter(isClue), supplies.filter((row) => !isClue(row))];
  // Stays undefined where the pool has no ordinary units, and then no place is set aside for one.
  const [unit] = random.some(ordinary(type).filter(isUnit), 1);
  const places = type === SECRET ? settings.vip_2_showpos : [1, 2, 3, 4, 5, 6, 7];
  const free = places.filter((place) => place !== chosenPlace[type]);
  // These are certain to be shown, and other supplies fill the rest: with 7 free places, one clue
  // and one unit, 5 are left for others.
  const sure = [...clue, ...(unit ? [unit] : [])];
  const shown = random.some([...sure, ...random.some(others, free.length - sure.length)], free.length);
  return keyBy(
    shown.map(({ id }, index) => ({ id, drawCount: 0, pos: free[index] })),
    ({ pos }) => String(pos),
  );
}

const unitsToFind = ordinary(NORMAL)
  .filter(isUnit)
  .map(({ id }) => id);

const isClue = ({ pool_item: [{ id }] }: WishRow) => id === CLUE;

/** The target, sure when the clues lead there; else a unit or supplies that lie about. */
function drawFind(random: Random, type: PoolType, info: WishingInfo): WishRow {
  // Changes `info` as it goes: the place that was found counts one more, and the luck points rise
  // or go back to 0.
  const slots = Object.values(info.wishingMap);
  const target = rows.get(slots.find(({ pos }) => pos === chosenPlace[type])!.id!)!;
  // Leaves out empty places and the target, which forms a kind of its own.
  const others = slots.flatMap(({ id, pos }) => (id && pos !== chosenPlace[type] ? rows.get(id)! : []));
  const supplies = others.filter((row) => !isUnit(row));
  // The order matters, since chances are matched to kinds by position: target, units, supplies in
  // the normal pool, and target, supplies in the secret one.
  const kinds = type === NORMAL ? [[target], others.filter(isUnit), supplies] : [[target], supplies];
  const needed = type === NORMAL ? settings.type_1_max[0] : target.pool_need;
  // With a need of 100, a hundred misses bring the points to 100, and the next survey is sure to
  // hit. Below that the kind is picked by chance first, and then a row within it.
  const kind = info.luckPoint >= needed ? { all: [target] } : pick(random, withChances(kinds, wishChances[type]));
  const [row] = random.some(kind.all, 1);
  const slot = slots.find(({ id }) => id === row.id)!;
  // The map and the slot are replaced rather than edited, because the player's stored record may
  // still hold the old ones.
  info.wishingMap = { ...info.wishingMap, [slot.pos]: { ...slot, drawCount: slot.drawCount + 1 } };
  info.luckPoint = row === target ? 0 : info.luckPoint + 1;
  return row;
}

const withChances = (kinds: WishRow[][], chances: number[]) =>
  kinds.map((all, index) => ({ all, chance: chances[index] }));

/** Units are worth telling. */
async function tellOthers(player: Player, found: WishRow[]): Promise<void> {
  const { nickname = '', gameId } = player.user;
  const units = found.filter(isUnit);
  // Without a unit the shared record isn't even opened.
  if (!units.length) return;
  const record = await player.shared.open(finds, gameId);
  // `rewardId` is the id of the pool's row, not of the item. Only the newest lines stay: if 20
  // were the most, 19 old and 3 new ones would lose the 2 oldest.
  record.lines = [...record.lines, ...units.map(({ id }) => ({ nickname, rewardId: id, at: player.now }))].slice(
    -mostLines,
  );
}
