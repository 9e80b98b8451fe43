import { hero } from '../../content/tables/units';
import { ItemType } from '../../src/data/bag/itemKinds';
import type { Announcement, ItemEntry } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import { itemRow } from '../rules/inventory';

/** Rows of the table "wanderingText": what tells of a unit, and of a thing, by where they were found. */
const triggers = {
  box: { unit: 2, thing: 3 },
  draw: { unit: 1, thing: 3 },
  survey: { unit: 4, thing: 4 },
};
const rareStar = 5;
const rareColor = 5;
const equipmentAndChips: number[] = [ItemType.equipment, ItemType.chip];

const stars = new Map(hero.map(({ id, star }) => [id, star]));

/**
 * What everyone hears of a player's finds: a five-star unit, equipment or a chip of the highest quality. A draw also tells
 * its pool's name, a language key.
 */
export function newsOf(
  { user: { nickname = '' } }: Player,
  finds: ItemEntry[],
  place: keyof typeof triggers,
  summonIndex?: string,
): Announcement[] {
  const { unit, thing } = triggers[place];
  return finds.flatMap(({ id }) => {
    const star = stars.get(id) ?? 0;
    const { itemType, color } = itemRow(id);
    const isRareThing = equipmentAndChips.includes(itemType) && color >= rareColor;
    const trigger = star >= rareStar ? unit : isRareThing ? thing : undefined;
    return trigger ? [{ trigger, nickname, args: { nickname, summonIndex, star, itemArr: [{ id }] } }] : [];
  });
}
