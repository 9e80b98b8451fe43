import { chunk } from 'es-toolkit';
import type { Tables } from '../../foundation/config/Tables';

/** A drill's progress: the floor to fight next, which milestones paid out, and the fights of today. */
export interface DrillProgress {
  floor?: number;
  rewardMap?: Record<string, number>;
  challengeNum?: number;
}
/** By the drill's type. */
export type DrillData = Record<string, DrillProgress>;

/** The drill that has no limits. */
export const openToAll = 1;

export const floorReached = (data: DrillData, type: number) => data[type]?.floor ?? 1;

const rowOf = (tables: Tables, type: number) => tables.get('Virtual_drill_type')?.getRowFromColName('type', type);

/** Some drills wait until others have been taken far enough. */
export function isDrillUnlocked(tables: Tables, data: DrillData, type: number): boolean {
  const needed = chunk(rowOf(tables, type)?.unlock_type ?? [], 2);
  return needed.every(([other, floor]) => floor === undefined || floorReached(data, other) > floor);
}

export const isDrillOpen = (tables: Tables, type: number, weekday: number): boolean =>
  rowOf(tables, type)?.open_day.includes(weekday) ?? false;

/** Most fights a day; 0 for any number. */
export const drillsADay = (tables: Tables, type: number): number => rowOf(tables, type)?.challenge_num ?? 0;

const colors = ['#4fd1e8', '#b07cf0', '#ff9a4a', '#8fd05a'];
/** Opponents and lamps of a drill have its colour. */
export const drillColor = (type: number): string => colors[(type - 1) % colors.length];
