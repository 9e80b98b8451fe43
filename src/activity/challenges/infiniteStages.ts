import { sum } from 'es-toolkit';
import { numberIn, rowsOf, type TableRow, type Tables } from '../../foundation/config/Tables';

/** What the server keeps of a player in the infinite challenge. */
export interface InfiniteState {
  /** The best points of each stage, by its order. */
  scores?: Record<string, number>;
  /** Rewards taken for stages that were cleared before, on the game day that began then. */
  repeats?: { day: number; num: number };
}

export type StageRow = TableRow<'infi_challenge_stage'>;

/** A stage whose boss can't be beaten: what counts is the damage. */
export const openEnded = 2;
const repeatsADay = 3;
/** Units that stand, and rounds left of ten. */
const [mostUnits, mostRounds, fastRounds] = [6, 7, 10];

export const stagesOf = (tables: Tables): StageRow[] => rowsOf(tables, 'infi_challenge_stage');

/** The first is open, each other after the one before it. */
export const isStageOpen = ({ scores = {} }: InfiniteState, order: number): boolean =>
  order === 1 || Boolean(scores[order - 1]);

/** Whether a captain of that level may enter a stage. */
export const isWithinReach = ({ player_lev }: { player_lev: number }, level: number): boolean => level >= player_lev;

export const totalScore = ({ scores = {} }: InfiniteState): number => sum(Object.values(scores));

export const repeatsLeft = ({ repeats }: InfiniteState, today: number): number =>
  repeatsADay - (repeats?.day === today ? repeats.num : 0);

export const mostPoints = (stage: StageRow): number =>
  numberIn(stage, 'basic_point') + numberIn(stage, 'extra_point') * (mostUnits + mostRounds);

export function pointsFor(
  stage: { type: number; basic_point: number; extra_point: number },
  { damage, standing, rounds }: { damage: number; standing: number; rounds: number },
): number {
  if (stage.type === openEnded) return Math.round(damage / 1000);
  const fast = Math.min(mostRounds, Math.max(0, fastRounds - rounds));
  return stage.basic_point + stage.extra_point * (Math.min(mostUnits, standing) + fast);
}
