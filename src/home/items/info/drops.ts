import { AppMain } from '../../../foundation/AppMain';

/** One thing that a box, a chooser or a sealed frame can give. */
export interface DropEntry {
  itemUse_type: 1;
  /** The drop group. */
  itemUse_drop_element: number;
  id: number;
  count: number;
  isSelect: boolean;
}

export function dropsOf(itemId: number | string): DropEntry[] {
  const { Bag, Config } = AppMain.Invoke;
  const group = Config.getRowAttr('itemPiece', 'id', itemId, 'drop', true);
  if (!group) return [];
  return Bag.getRewardsByDropGroupId(group).map(({ id, num }) => ({
    itemUse_type: 1,
    itemUse_drop_element: group,
    id,
    count: num,
    isSelect: false,
  }));
}
