import { drop, dropGroup } from '../../content/tables/drops';
import type { ItemEntry } from '../../src/net/protocol';
import type { Random } from '../battle/Random';
import type { Player } from '../players/Player';

type Choice = [weight: number, itemId: number, num: number];

const always = 10_000;
const choicesByDrop = new Map(drop.map((row) => [row.id, inGroups(row.drop, 3) as Choice[]]));
const drawsByGroup = new Map(
  dropGroup.map((row) => [
    row.id,
    inGroups(row.drop, 2).map(([chance, dropId]) => ({ chance, choices: choicesByDrop.get(dropId) ?? [] })),
  ]),
);

/** What a drop group gives this time. */
export function rollDropGroup({ random }: Player, groupId: number): ItemEntry[] {
  return (drawsByGroup.get(groupId) ?? [])
    .filter(({ chance, choices }) => choices.length > 0 && random.happens(chance / always))
    .map(({ choices }) => pick(random, choices));
}

/** Everything that a chooser with this drop group offers. */
export function offersOfDropGroup(groupId: number): ItemEntry[] {
  return (drawsByGroup.get(groupId) ?? []).flatMap(({ choices }) => choices.map(([, id, num]) => ({ id, num })));
}

/** All goods of a drop, where it holds no choice. */
export const offersOfDrop = (dropId: number): ItemEntry[] =>
  (choicesByDrop.get(dropId) ?? []).map(([, id, num]) => ({ id, num }));

function pick(random: Random, choices: Choice[]): ItemEntry {
  let left = random.next() * choices.reduce((sum, [weight]) => sum + weight, 0);
  for (const [weight, id, num] of choices) {
    left -= weight;
    if (left < 0) return { id, num };
  }
  const [, id, num] = choices.at(-1)!;
  return { id, num };
}

function inGroups(list: number[], size: number): number[][] {
  return Array.from({ length: Math.floor(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );
}
