import { range } from 'es-toolkit';
import { settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { Line } from '../../home/items/rewards/claimRow';

/** The rifts' part of the player record. */
export interface RiftData {
  /** The furthest level that can be challenged. */
  chapterId?: number;
  lev?: number;
  /** Sweeps of today. */
  sweepCount?: number;
  /** Stars by level, of each that was ever won, and by chapter. */
  dunStarMap?: Record<string, number>;
  chapterStarMap?: Record<string, number>;
  /** The goals that each level has seen met. */
  dunMap?: Record<string, number[]>;
  /** Boxes that were opened: by chapter, then by the stars that they ask for. */
  chapterStarRewardRecordMap?: Record<string, Record<string, 1>>;
  /** Marks of the space challenge that were claimed. */
  rewardMap?: Record<string, 1>;
}

export type RiftLevel = TableRow<'fb_cracks_lev'>;

export const starsOfChapter = 30;

/** What a goal is about: the first number of its condition. */
const Goal = { rounds: 2, health: 3, losses: 4, camp: 5, role: 6 } as const;

/** What goals are judged by; before a battle some of it isn't known, and counts as missed. */
export interface StarProgressMap {
  [Goal.rounds]?: number;
  /** What is left of the team's hit points, as a fraction. */
  [Goal.health]?: number;
  [Goal.losses]?: number;
  /** Units of each camp, and of each role. */
  [Goal.camp]?: Record<number, number>;
  [Goal.role]?: Record<number, number>;
}

const conditionOf = (tables: Tables, goal: number): number[] =>
  tables.get('fb_cracks_condition')?.getRowFromColName('id', goal)?.condition ?? [];

export function isGoalMet(tables: Tables, goal: number, progress: StarProgressMap): boolean {
  const [kind, value, least] = conditionOf(tables, goal);
  switch (kind) {
    case Goal.rounds:
    case Goal.losses:
      return (progress[kind] ?? Number.POSITIVE_INFINITY) <= value;
    case Goal.health:
      return (progress[kind] ?? 0) * 100 >= value;
    case Goal.camp:
    case Goal.role:
      return (progress[kind]?.[value] ?? 0) >= least;
    default:
      return false;
  }
}

/** The units that a goal asks for, as pairs of camp or role and count. */
export function unitsFor(tables: Tables, goal: number): { camps: number[]; roles: number[] } {
  const [kind, ...pair] = conditionOf(tables, goal);
  return { camps: kind === Goal.camp ? pair : [], roles: kind === Goal.role ? pair : [] };
}

export const levelAt = (tables: Tables, chapter: number, lev: number): RiftLevel | null =>
  tables.get('fb_cracks_lev')?.getRowFrom2ColName('chapter_id', chapter, 'lev', lev) ?? null;

export const reachedIn = ({ chapterId = 1, lev = 1 }: RiftData): [chapter: number, lev: number] => [chapterId, lev];

export function isLocked(data: RiftData, chapter: number, lev: number): boolean {
  const [furthest, last] = reachedIn(data);
  return chapter > furthest || (chapter === furthest && lev > last);
}

/** What still keeps a player from a level, in the words of the toast that tells it. */
export function barrierTo(level: RiftLevel, data: RiftData, playerLevel: number): Line | undefined {
  const needed = level.player_lev;
  if (playerLevel < needed) return ['4_SPACE9', [needed]];
  const [chapter, stars] = level.chapter_star_num;
  if (chapter && (data.chapterStarMap?.[chapter] ?? 0) < stars) return ['4_SPACE10', [chapter, stars]];
  const isShut = isLocked(data, level.chapter_id, level.lev);
  return isShut ? ['4_SPACE11'] : undefined;
}

/** The one level that is swept: the furthest with that many stars. */
export function sweptLevel({ dunStarMap = {} }: RiftData, stars: number): number | undefined {
  const levels = Object.keys(dunStarMap).map(Number);
  return levels.sort((a, b) => a - b).findLast((level) => dunStarMap[level] === stars);
}

export const allStars = ({ chapterStarMap = {} }: RiftData): number =>
  Object.values(chapterStarMap).reduce((sum, stars) => sum + stars, 0);

/** The boxes of a chapter: the table's rows one by one, at a third of its stars each. */
export const boxStars = range(1, 4).map((third) => (third * starsOfChapter) / 3);

export const sweepsADay = (tables: Tables): number => settingsOf(tables, 'fb_cracks_config').sweep_num[0];
