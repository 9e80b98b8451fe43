/*
 * Finds the dialog for a bag entry by its use type, loads it onto the canvas and hands it the
 * entry. One table answers both questions, whether an item is usable and what opens it, so the two
 * can't disagree.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { UseType } from '../../data/bag/itemKinds';
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';

type Dialog = Component & { setData(item: BagEntry): void };

/**
 * Each value is both the prefab's file name and the component's name on the loaded node.
 */
const dialogs: Record<number, string> = {
  [UseType.unitFragment]: 'itemPiece',
  [UseType.box]: 'itemUse',
  [UseType.sealedFrame]: 'itemUse',
  [UseType.chooser]: 'itemUseSelect',
  [UseType.fragmentChooser]: 'itemFragmentUseSelect',
};

export const isUsable = (itemId: number): boolean => AppMain.Invoke.Bag.GetUseTypeById(itemId) in dialogs;

/** Opens a thing of the bag: the dialog that uses it, or what its own screen tells beyond the bag. */
export function openBagEntry(entry: BagEntry): void {
  const { Bag, Loader } = AppMain.Invoke;
  const dialog = dialogs[Bag.GetUseTypeById(entry.id)];
  // Without a dialog the info screen gets its chance; if it declines, nothing opens.
  if (!dialog) return itemInfoPrefab.canShow(entry) ? itemInfoPrefab.show(entry) : undefined;
  Loader.loadPrefab(`mainScene/prefabs/bagPrefab/${dialog}`, 'Canvas', (node) => {
    node.getComponent<Dialog>(dialog)?.setData(entry);
  });
}
