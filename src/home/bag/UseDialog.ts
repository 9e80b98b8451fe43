import type { BagEntry } from '../../data/BagManager';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { ItemDialog } from '../items/ItemDialog';
import { bagHelper } from './bagHelper';

/** The dialogs that use an item: how many times, and for a chooser what to take. */
export abstract class UseDialog extends ItemDialog<BagEntry> {
  static override readonly className: string = 'UseDialog';

  override setData(item: BagEntry): void {
    super.setData(item);
    this.showAmount();
  }

  override start(): void {
    super.start();
    this.showAmount();
  }

  _onBtnUseTouchEnd(): void {
    const { amount } = this.$ui._amount.$amountPicker;
    if (!this.data || amount < 1) return TooltipText.i18nShow('3_200010');
    const num = amount * costOfUse(this.data.id);
    bagHelper.use({ id: this.data.id, num, choice: this.chosen?.id }, () => this.isValid && this.close());
  }

  protected showAmount(): void {
    if (!this.is_start || !this.data) return;
    const owned = AppMain.Invoke.Bag.getPropertyCount(this.data.id);
    this.$ui._amount.$amountPicker.setData(Math.floor(owned / costOfUse(this.data.id)));
  }
}

/** How many pieces one use takes. */
export function costOfUse(itemId: number): number {
  return AppMain.Invoke.Config.getRowAttr<number | null>('itemPiece', 'id', itemId, 'heroCostNum', true) || 1;
}
