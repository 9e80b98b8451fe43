import { DIAMOND, GOLD, RESEARCH_NOTE, UNIT_DATA } from '../itemIds';
import { type ItemEntry, items, settings } from '../rows';

/** What the lab can look into: unit data of three grades. */
export interface ResearchGradeRow {
  grade: number;
  name: string;
  cost: ItemEntry[];
  /** Seconds on a station of level 1. */
  time: number;
  reward: ItemEntry[];
}

const [blue, orange, red] = UNIT_DATA;

export const research_grade: ResearchGradeRow[] = [
  {
    grade: 1,
    name: '7_reserch6',
    cost: items([RESEARCH_NOTE, 2], [GOLD, 5000]),
    time: 1800,
    reward: items([blue, 2]),
  },
  {
    grade: 2,
    name: '7_reserch7',
    cost: items([RESEARCH_NOTE, 5], [GOLD, 20_000]),
    time: 7200,
    reward: items([orange, 2]),
  },
  {
    grade: 3,
    name: '7_reserch8',
    cost: items([RESEARCH_NOTE, 12], [GOLD, 60_000]),
    time: 28_800,
    reward: items([red, 2]),
  },
];

/** Workstations, and what opens each: the captain's level and claimed experiments. */
export const research_slot: { slot: number; level: number; experiments: number }[] = [
  [12, 0],
  [12, 0],
  [15, 2],
  [20, 4],
  [26, 6],
  [34, 9],
].map(([level, experiments], index) => ({ slot: index + 1, level, experiments }));

export const research_config = settings('name', 'value', {
  /** What a minute less costs. */
  finish_price: items([DIAMOND, 1]),
  /** Minutes that one piece of it pays. */
  finish_minutes: [6],
  /** Percent less time for each level of the station above the first, and the most in all. */
  station_speed: [2, 50],
});
