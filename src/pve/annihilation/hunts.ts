import { Currency } from '../../data/bag/itemKinds';
import { VipRight, vipRight } from '../../data/vipRight';
import { settingsOf, type Tables } from '../../foundation/config/Tables';
import type { ItemEntry, UserInfo } from '../../net/protocol';

/** What the player has reached: "annihilationData" of the player record. */
export interface HuntData {
  /** Fights bought for today. */
  battleNumExt?: number;
  /** The highest floor cleared of each quarry. */
  floorMap?: Record<string, number>;
  /** The best grade by quarry and floor, "2_5". */
  gradeMap?: Record<string, string>;
  /** First clears that were paid, by quarry and floor. */
  firstMap?: Record<string, 1>;
}

/** From this grade on a floor can be swept. */
export const sweepGrade = 'a';
export const flips = 4;
const doubles = 3;
const weekend = 6;

/** Fights a day: the free ones, those of VIP levels and of the new captains' privilege, and what was bought today. */
export function huntsADay(tables: Tables, user: UserInfo, now: number): number {
  const { vip = 0, privilegeTime = 0 } = user;
  const ofPrivilege = tables.get('chargePrivilege')?.getRow(0)?.ma_elimination_extra_chance ?? 0;
  const { battleNumExt = 0 } = user.annihilationData ?? {};
  return (
    settingsOf(tables, 'fb_madestroy_config').free_time_day[0] +
    vipRight(tables, vip, VipRight.hunts) +
    (privilegeTime > now ? ofPrivilege : 0) +
    battleNumExt
  );
}

/** The sooner the quarry falls, the better. */
export function gradeOf(tables: Tables, round: number): string | undefined {
  const table = tables.get('fb_madestroy_score');
  for (let index = 0; index < (table?.size() ?? 0); index++) {
    const row = table!.getRow(index)!;
    const [first, end] = row.win_round;
    if (round >= first && round < end) return row.score_desc;
  }
  return undefined;
}

/** Every hunt brings these, won or lost. */
export const huntMarks: ItemEntry[] = [{ id: Currency.huntMark, num: 10 }];

/** What a grade pays of what the quarry drops. */
const shares: Record<string, number> = { s: 1, a: 0.85, b: 0.7, c: 0.6 };
export const dropsAt = (grade: string, drops: ItemEntry[]): ItemEntry[] =>
  drops.map(({ id, num }) => ({ id, num: Math.ceil(num * shares[grade]) }));

const grades = ['s', 'a', 'b', 'c'];
export const isAtLeast = (grade: string | undefined, asked: string) =>
  grade !== undefined && grades.indexOf(grade) <= grades.indexOf(asked);

/** On Saturday and Sunday the first flips turn two cards each. */
export const cardsOfFlip = (weekday: number, flip: number) => (weekday >= weekend && flip < doubles ? 2 : 1);
