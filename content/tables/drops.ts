import { dismantling, groups } from '../dropGroups';

/**
 * Flat list of pairs: chance in ten-thousandths, drop id. Each pair is tried on its own;
 * a chooser lets the player pick among everything that its drops list.
 */
export interface DropGroupRow {
  id: number;
  drop: number[];
}

/**
 * Flat list of triples: weight, item, count. One triple is given, drawn by weight; a dismantled unit gives all of its
 * row.
 */
export interface DropRow {
  id: number;
  drop: number[];
}

const dropId = (groupId: number, index: number) => groupId * 100 + index + 1;

export const dropGroup: DropGroupRow[] = groups.map(({ id, draws }) => ({
  id,
  drop: draws.flatMap(({ chance }, index) => [chance, dropId(id, index)]),
}));

export const drop: DropRow[] = [
  ...groups.flatMap(({ id, draws }) =>
    draws.map(({ choices }, index) => ({ id: dropId(id, index), drop: choices.flat() })),
  ),
  ...dismantling,
];
