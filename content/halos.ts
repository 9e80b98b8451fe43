import type { AttrMap } from './rows';

/** What each camp brings into a halo of its own, in ten-thousandths. */
const gifts: Record<number, AttrMap> = {
  1: { hit_magic: 800 },
  2: { dam: 500 },
  3: { speed_per: 300 },
  4: { be_cure: 1000 },
  5: { dodge_magic: 800 },
  6: { crit_rate: 400 },
};

export interface Halo {
  id: number;
  /** Exact counts of camps that call for it, each list one way; camp 0 stands for any. */
  ways: [camp: number, count: number][][];
  value: AttrMap;
}

const both = (share: number): AttrMap => ({ atk_per: share, hp_max_per: share });
const camps = [1, 2, 3, 4, 5, 6];
/** The two that join others make a pair of their own. */
const halves: [number, number][] = [
  [1, 2],
  [1, 3],
  [1, 6],
  [2, 3],
  [2, 6],
  [3, 6],
  [5, 4],
];
const pairs: [number, number, number][] = [
  [1, 2, 3],
  [1, 2, 6],
  [1, 3, 6],
  [2, 3, 6],
];

const twice = (gift: AttrMap) => Object.fromEntries(Object.entries(gift).map(([name, value]) => [name, value * 2]));

/** 1 to 3 part of a camp, 4 to 9 a whole one, 10 three pairs, 11 to 17 two halves. */
export const halos: Halo[] = [
  { id: 1, ways: [[[0, 3]]], value: both(400) },
  { id: 2, ways: [[[0, 4]]], value: both(600) },
  { id: 3, ways: [[[0, 5]]], value: both(800) },
  ...camps.map(
    (camp): Halo => ({ id: 3 + camp, ways: [[[camp, 6]]], value: { ...both(1000), ...twice(gifts[camp]) } }),
  ),
  { id: 10, ways: pairs.map((three) => three.map((camp): [number, number] => [camp, 2])), value: both(700) },
  ...halves.map(
    ([one, other], index): Halo => ({
      id: 11 + index,
      ways: [
        [
          [one, 3],
          [other, 3],
        ],
      ],
      value: { ...both(700), ...gifts[one], ...gifts[other] },
    }),
  ),
];

/** The line under all halos: who joins whom. */
export const JOINERS_NOTE = 18;
