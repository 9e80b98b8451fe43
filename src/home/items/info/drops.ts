import { dropsOfGroup, prizesOfDrop } from '../../../data/bag/dropGoods';
import { UseType } from '../../../data/bag/itemKinds';
import { AppMain } from '../../../foundation/AppMain';

/** One thing that a box, a chooser or a sealed frame can give. */
export interface DropEntry {
  itemUse_type: 1;
  /** The drop group. */
  itemUse_drop_element: number;
  id: number;
  count: number;
  /** How often a use brings it; 1 for what is sure or the player's choice. */
  chance: number;
  isSelect: boolean;
}

const choosers: number[] = [UseType.chooser, UseType.fragmentChooser];
const always = 10_000;

export function dropsOf(itemId: number | string): DropEntry[] {
  const { Bag, Config } = AppMain.Invoke;
  const group = Config.getRowAttr('itemPiece', 'id', itemId, 'drop', true);
  if (!group) return [];
  const isChosen = choosers.includes(Bag.GetUseTypeById(itemId));
  return dropsOfGroup(Config, group).flatMap(([chance, dropId]) =>
    prizesOfDrop(Config, dropId).map((prize) => ({
      itemUse_type: 1,
      itemUse_drop_element: group,
      id: prize.id,
      count: prize.num,
      chance: isChosen ? 1 : (chance / always) * prize.chance,
      isSelect: false,
    })),
  );
}
