import type { Calendar } from '../../foundation/tools/Calendar';

/** What the player has done to the mobile fortress: "mobileFortressData" of the player record. */
export interface BossRecord {
  /** The game day of the two numbers that follow. */
  day?: number;
  /** All damage of that day, and its best fight. */
  damage?: number;
  best?: number;
  /** The highest floor survived, and those whose first clear was paid. */
  cleared?: number;
  paid?: number[];
}

/** What counts today: each game day begins with nothing. */
export function todayOf({ day, damage = 0, best = 0 }: BossRecord, calendar: Calendar, now: number) {
  return day === calendar.startOf('day', now) ? { damage, best } : { damage: 0, best: 0 };
}

/** The boss grows with the player's best unit. */
export const floorFor = (level: number, floors: number) => Math.min(floors, Math.max(1, Math.ceil(level / 10)));
