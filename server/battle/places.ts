import { FormationCfg } from '../../src/formation/FormationCfg';

/** The middle of the grid: what stands beside it aims from here. */
export const MIDDLE = 3;

/** How far each of the places 1 to 10 stands in the depth, in half steps. */
const depths = [1, 3, 5, 0, 2, 4, 6, 1, 3, 5];

/** A summon that follows its summoner stands beside it. */
const BESIDE = 100;
const onGrid = (place: number) => (place > BESIDE ? place - BESIDE : place);

/** 1 front, 2 middle, 3 back. */
export const rankOf = (place: number) => (onGrid(place) <= 3 ? 1 : onGrid(place) <= 7 ? 2 : 3);
export const depthOf = (place: number) => depths[onGrid(place) - 1] ?? MIDDLE;

/** Two places are in one column when a straight shot passes both. */
export const inColumn = (one: number, other: number) => Math.abs(depthOf(one) - depthOf(other)) <= 1;

/** The layout's place next to `place`, one rank back or forward; undefined at the edge. */
export function neighbour(layout: number, place: number, step: 1 | -1): number | undefined {
  const ranks = FormationCfg.getFormationPosList(layout).filter((one) => (rankOf(one) - rankOf(place)) * step > 0);
  return ranks.sort((a, b) => distance(place, a) - distance(place, b))[0];
}

/** Ranks count first. */
const distance = (from: number, to: number) =>
  Math.abs(rankOf(from) - rankOf(to)) * 10 + Math.abs(depthOf(from) - depthOf(to));
