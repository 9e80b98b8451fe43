import { numberOf, type Tables } from '../../foundation/config/Tables';

export interface CorridorProgress {
  /** The last wave that was won; the same as the next one once the whole corridor is cleared. */
  finishFbId?: number;
  /** The next wave to fight. */
  unfinishFbId?: number;
  /** The furthest wave reached. */
  maxFbId?: number;
  /** The wave that a sweep repeats. */
  lastFinishFbId?: number;
  /** When it opens. */
  flushTime?: number;
}

/** The supplies offered before a wave, and the one that was taken. */
export interface SupplyOffer {
  randSkill?: number[];
  skillId?: number;
}

export interface PveFortData {
  /** No attempt is open: the last one was settled. */
  isEndBattle?: boolean;
  sweepNum?: number;
  /** By wave. */
  skillMap?: Record<string, SupplyOffer>;
  /** By corridor. */
  progressMap?: Record<string, CorridorProgress>;
  /** The waves whose rewards were paid. */
  rewardMap?: Record<string, 1>;
}

const progressOf = (data: PveFortData, corridor: number): CorridorProgress => data.progressMap?.[corridor] ?? {};

/** The wave at which the player stands: during an attempt the last one won. */
export function currentWave(data: PveFortData, corridor: number): number {
  const { finishFbId = 0, unfinishFbId = 0 } = progressOf(data, corridor);
  return data.isEndBattle ? unfinishFbId : finishFbId || unfinishFbId;
}

const floorOfWave = (tables: Tables, wave: number): number => numberOf(tables, 'fb_fort_floor', 'fb_id', wave, 'floor');

export const currentFloor = (tables: Tables, data: PveFortData, corridor: number): number =>
  floorOfWave(tables, currentWave(data, corridor)) || 1;

export function isCleared(data: PveFortData, corridor: number): boolean {
  const { finishFbId = 0, unfinishFbId = 0 } = progressOf(data, corridor);
  return finishFbId !== 0 && finishFbId === unfinishFbId;
}

/** How many floors of a corridor are behind the player. */
export const clearedFloors = (tables: Tables, data: PveFortData, corridor: number): number =>
  Math.max(0, currentFloor(tables, data, corridor) - (isCleared(data, corridor) ? 0 : 1));
