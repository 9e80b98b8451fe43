import { hero } from '../../content/tables/units';
import { ItemType } from '../../src/data/itemKinds';
import type { Announcement, ItemEntry } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import { itemRow } from './inventory';

/** Rows of the table "wanderingText". */
const trigger = { unit: 2, item: 3 };
const rareStar = 5;
const rareColor = 5;
const equipmentAndChips: number[] = [ItemType.equipment, ItemType.chip];

const stars = new Map(hero.map(({ id, star }) => [id, star]));

/** What everyone hears of a player's finds: a five-star unit, equipment or a chip of the highest quality. */
export function newsOf({ user: { nickname = '' } }: Player, finds: ItemEntry[]): Announcement[] {
  return finds.flatMap(({ id }) => {
    const star = stars.get(id) ?? 0;
    const { itemType, color } = itemRow(id);
    const isRareThing = equipmentAndChips.includes(itemType) && color >= rareColor;
    const kind = star >= rareStar ? trigger.unit : isRareThing ? trigger.item : undefined;
    return kind ? [{ trigger: kind, nickname, args: { nickname, star, itemArr: [{ id }] } }] : [];
  });
}
