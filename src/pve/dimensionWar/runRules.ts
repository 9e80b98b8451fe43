import { clamp } from 'es-toolkit';
import type { Tables } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';

/** A unit of the run: it keeps its damage from one battle to the next. */
export interface DimensionWarUnit {
  id: number;
  idAlias: string;
  level: number;
  syncLevel: number;
  star: number;
  combat: number;
  /** What is left of its hit points, as a fraction; 0 for a destroyed one. */
  hpRate: number;
}

/** Somebody from the other side, with units as strong as the floor asks for. */
export interface Invader {
  userId: number;
  nickname: string;
  gender: string | number;
  flag: string | number;
  headFrame: string | number;
  combat: number;
  level: number;
  /** Unit types in the order of the layout's places. */
  units: number[];
}

/** A unit that somebody lends for the run. */
export interface LentUnit extends DimensionWarUnit {
  from: Pick<Invader, 'userId' | 'nickname' | 'gender' | 'flag' | 'headFrame'>;
}

/** Goods of the dimension shop, one of each, for less. */
export interface StopGoods {
  id: number;
  goods: ItemEntry[];
  price: ItemEntry[];
  /** What is left of the usual price, as a fraction. */
  discount: number;
  isSold: boolean;
}

/** A run through the dimension war. */
export interface DimensionWarState {
  /** When the time began that this run belongs to. */
  season?: number;
  /** Where the player stands. */
  floorId?: number;
  selectIndex?: number;
  /** The stops before that one. */
  recode?: { floorId: number; index: number }[];
  /** By floor: what its stops are, as rows of the table. */
  mapData?: Record<string, number[]>;
  /** By the name of the stop. */
  invaders?: Record<string, Invader>;
  /** Supplies to choose from after a victory, and those on board. */
  randomBuff?: number[];
  buffArr?: number[];
  starNum?: number;
  /** Star boxes that are open, by their stars, and difficulties whose gate has paid. */
  starRewards?: number[];
  bigRewards?: number[];
  difficulty?: number;
  /** What the run knows of units: the wounds of the player's own, and all of those that are lent. */
  heroMap?: Record<string, Partial<DimensionWarUnit>>;
  /** An anchor stone strengthens the next battle. */
  isPoweredUp?: boolean;
}

export const Stop = { fight: 1, repair: 3, revive: 4, support: 5, shop: 7 } as const;

/** Stops of each floor: the first one, and the gate at the end. */
export const floorSizes = [1, 2, 3, 2, 3, 2, 3, 2, 1, 1];
export const lastFloor = floorSizes.length;
/** From here one gets to the gate. */
export const beforeGate = lastFloor - 1;

export const nameOf = (floor: number, index: number) => `${floor}_${index}`;

/** The stops of the next floor that can be reached from one. */
export function waysFrom(floor: number, index: number): number[] {
  const next = Array.from({ length: floorSizes[floor] ?? 0 }, (_, at) => at);
  if (floor === 1 || floor >= 8) return next;
  const near = floorSizes[floor - 1] < floorSizes[floor] ? [index, index + 1] : [index - 1, index];
  return next.filter((at) => near.includes(at));
}

export const standsAt = ({ floorId = 1, selectIndex = 0 }: DimensionWarState) => ({
  floor: floorId,
  index: selectIndex,
});

export function canMove(state: DimensionWarState, floor: number, index: number): boolean {
  const here = standsAt(state);
  return floor === here.floor + 1 && floor < lastFloor && waysFrom(here.floor, here.index).includes(index);
}

/** The stops behind the player, in order. The one with a choice still open isn't passed yet. */
export function passedStops(state: DimensionWarState): string[] {
  const { recode = [], randomBuff = [] } = state;
  const here = standsAt(state);
  const before = recode.map(({ floorId, index }) => nameOf(floorId, index));
  const isPassed = here.floor > 1 && !randomBuff.length;
  return [...new Set([nameOf(1, 0), ...before, ...(isPassed ? [nameOf(here.floor, here.index)] : [])])];
}

const difficultyRow = (tables: Tables, difficulty = 1) =>
  tables.get('dimensionWar_difficulty')?.getRowFromColName('difficulty', difficulty);

/** What a stop pays on a difficulty. */
export function paidAt(tables: Tables, rewards: ItemEntry[], difficulty?: number): ItemEntry[] {
  const factor = difficultyRow(tables, difficulty)?.reward ?? 1;
  return rewards.map(({ id, num }) => ({ id, num: Math.floor(num * factor) }));
}

/** Who looks after a fleet is stronger than the power of the units tells: the last fights before the gate are a question. */
const firstShare = 0.7;
const shareAFloor = 0.075;

/** How strong the invaders of a floor are beside the player's best team. */
export const invaderShare = (tables: Tables, floor: number, difficulty: number): number =>
  (firstShare + (floor - 2) * shareAFloor) * (difficultyRow(tables, difficulty)?.strength ?? 1);

export const repaired = (hpRate: number): number => (hpRate > 0 ? clamp(hpRate + 0.5, 0, 1) : hpRate);
export const revivedAt = 0.5;
