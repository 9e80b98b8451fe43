/*
 * Picks the screen for an item and opens it with the data in the shape that screen takes.
 * `screenOf` makes the choice for both `canShow` and `show`, so the check and the loading agree on
 * the prefab. When the prefab is not there, `show` leaves the item to `tellSource`.
 */
import { ItemType, UseType } from '../../../data/bag/itemKinds';
import { assets } from '../../../engine/assets/assets';
import type { Component } from '../../../engine/node/Component';
import { AppMain } from '../../../foundation/AppMain';
import { logger } from '../../../foundation/tools/logger';
import { tellSource } from './tellSource';

/** An item, or with `idAlias` one that is owned. */
export interface ItemRef {
  id: number | string;
  idAlias?: string;
}

type InfoScreen = Component & { setData(data: unknown): void };

const bagFolder = 'mainScene/prefabs/bagPrefab/';
const previews: Record<number, string> = {
  [UseType.fragmentChooser]: 'itemFragmentUsePreview',
  [UseType.box]: 'itemUserPreview',
};

/** Opens the information that fits an item. What has no screen of its own is told in a toast. */
export const itemInfoPrefab = {
  show(item: ItemRef): void {
    logger.log('itemInfo', item);
    if (!itemInfoPrefab.canShow(item)) return tellSource(item.id);
    const { folder, component, data } = screenOf(item);
    // `component` is both the last part of the prefab path and the name of the component on the
    // loaded node, so the two must stay equal. The data is handed over only once the prefab is
    // loaded.
    AppMain.Invoke.Loader.loadPrefab(folder + component, 'Canvas', (node) =>
      node.getComponent<InfoScreen>(component)?.setData(data),
    );
  },

  /** Whether this build has the screen that shows it. */
  canShow(item: ItemRef): boolean {
    const { folder, component } = screenOf(item);
    return assets.hasPrefab(folder + component);
  },
};

/**
 * The order decides: owned equipment and chips first, then the previews for items without
 * `idAlias`, then the general screen. A box without alias opens 'itemUserPreview' from the bag
 * folder.
 */
function screenOf(item: ItemRef): { folder: string; component: string; data: unknown } {
  const { id, idAlias } = item;
  const { Bag, Config } = AppMain.Invoke;
  const type = Config.getRowAttr('item', 'id', id, 'itemType');
  if (idAlias && type === ItemType.equipment) {
    const folder = 'mainScene/prefabs/CardDetails/cardEquip/';
    return { folder, component: 'equip_details', data: { equipdata: item, type: 4 } };
  }
  if (idAlias && type === ItemType.chip) {
    const data = { chipData: { idAlias, id }, userType: 4 };
    return { folder: 'public/prefabs/', component: 'cardChipDetailsPrefab', data };
  }
  const preview = idAlias ? undefined : previews[Bag.GetUseTypeById(id)];
  if (preview) return { folder: bagFolder, component: preview, data: item };
  return { folder: 'public/prefabs/itemInfo/', component: 'itemInfoOtherPrefab', data: item };
}
