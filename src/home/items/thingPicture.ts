import { ItemType, unitOfItem } from '../../data/bag/itemKinds';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';

/** The path of an item's picture as a thing that stands somewhere, without a frame: units stand on their own feet. */
export function thingPicture(itemId: number): string {
  const { Config } = AppMain.Invoke;
  const type = Config.getRowAttr('item', 'id', itemId, 'itemType');
  if (type === ItemType.unit) return `mainScene/img/sevenActivity/hero/${itemId}`;
  if (type === ItemType.unitOfStar) return `mainScene/img/sevenActivity/hero/${unitOfItem(itemId).heroId}`;
  return `$bundleRes/public/itemThing/${Config.getRowAttr('item', 'id', itemId, 'img')}`;
}

/** Things side by side around the middle, as many as there are nodes for; nodes without one hide. */
export function showThings(nodes: Node[], items: Pick<ItemEntry, 'id'>[], widthBetween: number): void {
  const last = Math.min(items.length, nodes.length) - 1;
  nodes.forEach((node, index) => {
    node.active = index <= last;
    if (!node.active) return;
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(items[index].id), node.$Sprite);
    // Its place, not where it is now: it takes that anew whenever it comes into view again.
    node.$Widget.place = { ...node.$Widget.place, centerX: (index - last / 2) * widthBetween };
  });
}
