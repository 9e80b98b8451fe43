import { range } from 'es-toolkit';
import type { TableRow } from '../../src/foundation/config/Tables';
import { type Odds, PoolRules, type Sure } from '../../src/gacha/PoolRules';
import type { BuildData, ItemEntry } from '../../src/net/protocol';
import type { Random } from '../battle/Random';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { covers, roomForUnits, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { giveOrSend } from '../social/letters';
import { newsOf } from '../social/news';

export const poolRules = new PoolRules(configTables);
export type Pool = TableRow<'summon'>;

/** Between two free draws; 0 where none is free. */
export const delayOf = (pool: Pool) => pool.summon_freedelay * 1000;

/** How far somebody is in a pool. */
export type Counts = Pick<BuildData, 'totalCount' | 'count' | 'countIndex' | 'count2' | 'countIndex2'>;

export function poolOf(id: number): Pool {
  const pool = poolRules.pool(id);
  if (!pool) throw refuse(Code.noSuchThing);
  return pool;
}

/** One draw; it counts for both of the pool's promises, and whatever keeps one begins its count anew. */
export function drawOnce(random: Random, { prizes, first, second }: Odds, counts: Counts, given?: number): ItemEntry {
  counts.totalCount = (counts.totalCount ?? 0) + 1;
  counts.count = (counts.count ?? 0) + 1;
  counts.count2 = (counts.count2 ?? 0) + 1;
  const [one, other] = [stepOf(first, counts.countIndex), stepOf(second, counts.countIndex2)];
  const isDue = (step: Sure | undefined, num: number) => step && num >= step.need;
  const due = (isDue(one, counts.count) && one) || (isDue(other, counts.count2) && other);
  const { id, num } = given ? { id: given, num: 1 } : pick(random, due ? due.prizes : prizes);
  if (keeps(one, id)) [counts.count, counts.countIndex] = [0, next(first, counts.countIndex)];
  if (keeps(other, id)) [counts.count2, counts.countIndex2] = [0, next(second, counts.countIndex2)];
  return { id, num };
}

/** The last promise stays. */
const stepOf = (steps: Sure[], index = 0): Sure | undefined => steps[Math.min(index, steps.length - 1)];
const next = (steps: Sure[], index = 0) => Math.min(index + 1, steps.length - 1);
const keeps = (step: Sure | undefined, id: number) => step?.prizes.some((prize) => prize.id === id);

export function pick<One extends { chance: number }>(random: Random, all: One[]): One {
  let left = random.next();
  for (const one of all) {
    left -= one.chance;
    if (left < 0) return one;
  }
  return all[all.length - 1];
}

export const drawMany = (random: Random, odds: Odds, counts: Counts, num: number): ItemEntry[] =>
  range(num).map(() => drawOnce(random, odds, counts));

/** Draws come one or ten at a time. Who has no room for a unit draws none. */
export function checkDraw(player: Player, num: number, bringsUnits = true): void {
  if (num !== 1 && num !== 10) throw refuse(Code.notUsable);
  if (bringsUnits && roomForUnits(player) <= 0) throw refuse(Code.unitBagFull);
}

/** Hands out what was drawn from a pool, or surveyed, and tells the others of it. */
export function deliver(player: Player, rewards: ItemEntry[], pool?: Pool): void {
  giveOrSend(player, rewards);
  player.news.push(...newsOf(player, rewards, pool ? 'draw' : 'survey', pool?.name));
}

/** How draws for diamonds are counted, where a pool limits them by the day. */
const forDiamonds = (pool: Pool) => `diamonds for pool ${pool.id}`;
export const diamondDraws = (player: Player, pool: Pool): number => countOf(player, forDiamonds(pool));

/** Takes tickets when they cover all of it, else diamonds, as the button says. */
export function payDraw(player: Player, pool: Pool, num: number): void {
  const size = num === 1 ? 'one' : 'ten';
  const [tickets, diamonds] = [pool[`${size}_costitem`], pool[`${size}_costdiamond`]];
  if (covers(player, tickets) || !diamonds.length) return take(player, tickets);
  const most = pool.costdiamond_limit;
  if (most) count(player, forDiamonds(pool), { most, num });
  take(player, diamonds);
}
