/*
 * A confirm dialog that can also show an item: its icon, its name in its colour and how many the
 * player owns. The options are only stored by setData, and show reads them when it draws.
 */
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../AppMain';
import { ConfirmDialog } from './ConfirmDialog';
import type { TipsOptions } from './tipsPrefab';

type ItemIcon = Component & { setData(options: { id: number | string; isClickShowInfo: boolean }): void };

/** Draws once, from what it was told before it opened. */
export class TipsDialog extends ConfirmDialog {
  static override get className() {
    return 'tipsPrefab';
  }

  override setData(data: TipsOptions): void {
    this.data = data;
  }

  protected override show(options: TipsOptions): void {
    super.show(options);
    const { itemId } = options;
    const { _cost, _icon, _labName, _labOwned } = this.$ui;
    // Without an item, or with an id of 0, the whole block is hidden and nothing is loaded.
    _cost.active = Boolean(itemId);
    if (!itemId) return;
    const { Bag, Loader } = AppMain.Invoke;
    _labName.$i18nLabel.init(Bag.GetNameById(itemId));
    _labName.$Label.color = Bag.GetColorValueById(itemId);
    _labOwned.$i18nLabel.init('4_activity18', [Bag.getPropertyCount(itemId)]);
    // The icon arrives through a callback, so the rest of the dialog is filled in before it is set
    // up.
    Loader.loadPrefab('public/prefabs/itemIconPrefab', _icon, (node) => {
      node.getComponent<ItemIcon>('itemIconPrefab')?.setData({ id: itemId, isClickShowInfo: true });
    });
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}
