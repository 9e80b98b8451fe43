import { choicesOfDrop, dropsOfGroup, goodsOfDrop } from '../../src/data/bag/dropGoods';
import type { ItemEntry } from '../../src/net/protocol';
import type { Random } from '../battle/Random';
import type { Player } from '../players/Player';
import { configTables } from './tables';

const always = 10_000;

/** What a drop group gives this time. */
export const rollDropGroup = ({ random }: Player, groupId: number): ItemEntry[] =>
  dropsOfGroup(configTables, groupId)
    .filter(([chance]) => random.happens(chance / always))
    .map(([, dropId]) => pick(random, dropId));

/** Everything that a chooser with this drop group offers. */
export const offersOfDropGroup = (groupId: number): ItemEntry[] =>
  dropsOfGroup(configTables, groupId).flatMap(([, dropId]) => offersOfDrop(dropId));

/** All goods of a drop, where it holds no choice. */
export const offersOfDrop = (dropId: number): ItemEntry[] => goodsOfDrop(configTables, dropId);

function pick(random: Random, dropId: number): ItemEntry {
  const choices = choicesOfDrop(configTables, dropId);
  let left = random.next() * choices.reduce((sum, [weight]) => sum + weight, 0);
  for (const [weight, id, num] of choices) {
    left -= weight;
    if (left < 0) return { id, num };
  }
  const [, id, num] = choices.at(-1)!;
  return { id, num };
}
