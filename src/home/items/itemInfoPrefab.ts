/*
 * Picks the screen that suits an item and opens it. Owned equipment and chips have their own
 * detail screens; without an idAlias, the use type can select a preview; everything else goes to
 * the general information. The chosen prefab is loaded onto the Canvas and then given its data.
 */
import { ItemType, UseType } from '../../data/itemKinds';
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { logger } from '../../foundation/tools/logger';

/** An item, or with `idAlias` one that is owned. */
export interface ItemRef {
  id: number | string;
  idAlias?: string;
}

type InfoScreen = Component & { setData(data: unknown): void };

const bagFolder = 'mainScene/prefabs/bagPrefab/';
/**
 * Each name serves twice, as the prefab's file name in bagFolder and as the name of the component
 * on it.
 */
const previews: Record<number, string> = {
  [UseType.fragmentChooser]: 'itemFragmentUsePreview',
  [UseType.box]: 'itemUserPreview',
};

/** Opens the information that fits an item. */
export const itemInfoPrefab = {
  show(item: ItemRef): void {
    logger.log('itemInfo', item);
    const { id, idAlias } = item;
    const { Bag, Config } = AppMain.Invoke;
    const type = Config.getRowAttr<number | null>('item', 'id', id, 'itemType');
    // The detail screens describe one owned piece, so equipment or chips without an idAlias fall
    // through to the choices below.
    if (idAlias && type === ItemType.equipment) {
      const path = 'mainScene/prefabs/CardDetails/cardEquip/equip_details';
      return open(path, 'equip_details', { equipdata: item, type: 4 });
    }
    if (idAlias && type === ItemType.chip) {
      const path = 'public/prefabs/cardChipDetailsPrefab';
      return open(path, 'cardChipDetailsPrefab', { chipData: { idAlias, id }, userType: 4 });
    }
    // Previews are for items that aren't tied to an owned piece: a box opens itemUserPreview
    // without an idAlias, and the general screen with one.
    const preview = idAlias ? undefined : previews[Bag.GetUseTypeById(id)];
    if (preview) open(bagFolder + preview, preview, item);
    else open('public/prefabs/itemInfo/itemInfoOtherPrefab', 'itemInfoOtherPrefab', item);
  },
};

function open(path: string, component: string, data: unknown): void {
  // The data is set when the load calls back, after show() has returned. If the node lacks the
  // named component, it gets no data and nothing is thrown.
  AppMain.Invoke.Loader.loadPrefab(path, 'Canvas', (node) => node.getComponent<InfoScreen>(component)?.setData(data));
}
