/*
 * Writes the experiments' goals as short tuples and expands them into rows, whose ids come from
 * their place in the list.
 */
import * as id from './itemIds';
import { type ItemEntry, items } from './rows';

/** What experiments count: finished researches (of one grade, or of any), and the level of the account's unit data. */
export const RESEARCHES = 1030;
export const DATA_LEVEL = 1031;

export interface Experiment {
  id: number;
  type: number;
  /**
   * The count to finish for RESEARCHES, the level to reach for DATA_LEVEL.
   */
  num: number;
  /** 0: any. */
  grade: number;
  reward: ItemEntry[];
}

/**
 * The second row, for example, asks for 5 researches of grade 1; rows of DATA_LEVEL keep grade 0.
 */
const plan: [type: number, num: number, grade: number, reward: ItemEntry[]][] = [
  [RESEARCHES, 1, 0, items([id.RESEARCH_NOTE, 10])],
  [RESEARCHES, 5, 1, items([id.RESEARCH_NOTE, 15], [id.GOLD, 50_000])],
  [DATA_LEVEL, 3, 0, items([id.UNIT_DATA[0], 5], [id.DIAMOND, 30])],
  [RESEARCHES, 3, 2, items([id.RESEARCH_NOTE, 20], [id.DIAMOND, 30])],
  [RESEARCHES, 20, 0, items([id.UNIT_DATA[1], 5], [id.DIAMOND, 50])],
  [DATA_LEVEL, 8, 0, items([id.UNIT_DATA[1], 5], [id.DIAMOND, 50])],
  [RESEARCHES, 3, 3, items([id.RESEARCH_NOTE, 40], [id.DIAMOND, 80])],
  [RESEARCHES, 60, 0, items([id.UNIT_DATA[2], 3], [id.DIAMOND, 80])],
  [DATA_LEVEL, 15, 0, items([id.UNIT_DATA[2], 5], [id.DIAMOND, 100])],
  [RESEARCHES, 15, 3, items([id.EVOLVED_SAMPLE, 2], [id.DIAMOND, 150])],
];

/**
 * Ids run from 760001 to 760010 by position, so a row inserted or moved within the plan renumbers
 * others; one added at the end leaves them alone.
 */
export const experiments: Experiment[] = plan.map(([type, num, grade, reward], index) => ({
  id: 760_001 + index,
  type,
  num,
  grade,
  reward,
}));
