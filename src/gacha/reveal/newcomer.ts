/*
 * Gathers what the reveal shows of an arrival from its bag entry. Pilots are read from their own
 * table, while units and robots are asked of Card and Bag, and both end in the same shape.
 */
import { ItemType } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';

/** What is told of a unit or a pilot as they arrive. */
export interface Newcomer {
  id: number;
  kind: 'unit' | 'robot' | 'pilot';
  name: string;
  says: string;
  /** The name of their pictures. */
  picture: string;
  /** A quality, 0 to 5. */
  tier: number;
  /** 0 for pilots and robots. */
  camp: number;
  role: number;
  star: number;
  rarity: string;
  voices: string;
}

export function newcomerOf({ id, star }: ItemEntry & { star?: number }): Newcomer {
  const { Bag, Card, Config } = AppMain.Invoke;
  const pilot = Config.get('pilot')?.getRowFromColName('id', id);
  // Being in the pilot table is not enough: an id whose item has another type is treated as a unit
  // or robot below.
  if (pilot && Config.getRowAttr('item', 'id', id, 'itemType') === ItemType.pilot) {
    const quality = pilot.quality;
    const name = pilot.name;
    return {
      id,
      kind: 'pilot',
      name,
      says: `${name}_text`,
      picture: String(id),
      tier: quality,
      camp: 0,
      role: 0,
      star: 0,
      rarity: '',
      voices: pilot.sound_ex,
    };
  }
  // A camp of 0 is what makes it a robot. A star in the entry wins over the table's, even when it
  // is 0.
  const camp = Card.GetRaceById(id);
  return {
    id,
    kind: camp ? 'unit' : 'robot',
    name: Card.GetNameById(id),
    says: Card.GetModelDesById(id),
    picture: Card.GetHeroResourceById(id),
    tier: Bag.GetColorById(id),
    camp,
    role: Card.GetJobById(id),
    star: star ?? Card.GetStarById(id),
    rarity: Config.getRowAttr('hero', 'id', id, 'rarity') ?? '',
    voices: '0',
  };
}
