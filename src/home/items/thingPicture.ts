import { ItemType, unitOfItem } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';

/** The path of an item's picture as a thing that stands somewhere, without a frame: units stand on their own feet. */
export function thingPicture(itemId: number): string {
  const { Config } = AppMain.Invoke;
  const type = Config.getRowAttr('item', 'id', itemId, 'itemType');
  if (type === ItemType.unit) return `mainScene/img/sevenActivity/hero/${itemId}`;
  if (type === ItemType.unitOfStar) return `mainScene/img/sevenActivity/hero/${unitOfItem(itemId).heroId}`;
  return `$bundleRes/public/itemThing/${Config.getRowAttr('item', 'id', itemId, 'img')}`;
}
