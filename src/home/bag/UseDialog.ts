/*
 * Holds what the dialogs for using an item share: an amount picker limited by what the bag holds,
 * a button lit while at least one use is possible, and the request itself. The picker counts uses,
 * whereas the bag and the request count pieces, and costOfUse converts between them. Changes of
 * the bag and a new login refresh the limit without starting the choice over.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { mostUsesAtOnce } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { ItemDialog } from '../items/info/ItemDialog';
import { bagHelper } from './bagHelper';

/** The dialogs that use an item: how many times, and for a chooser what to take. */
export abstract class UseDialog extends ItemDialog<BagEntry> {
  /** What the amount counts. */
  protected readonly amountKey: string = '3_20003';

  override setData(item: BagEntry): void {
    super.setData(item);
    this.showAmount();
  }

  protected override show(item: BagEntry): void {
    super.show(item);
    lightAmber(this.$ui._btnUse, this.isReady);
  }

  override start(): void {
    super.start();
    this.showAmount();
    Event.on(EventKeyEnum.change_bag, this.followBag, this);
    Event.on(EventKeyEnum.login_succ, this.followBag, this);
  }

  _onBtnUseTouchEnd(): void {
    const { amount } = this.$ui._amount.$amountPicker;
    if (!this.data || amount < 1) return TooltipText.i18nShow('3_200010');
    // Uses become pieces here: 2 uses at 30 pieces each send 60.
    const num = amount * costOfUse(this.data.id);
    bagHelper.use({ id: this.data.id, num, choice: this.chosen?.id }, () => this.isValid && this.close());
  }

  private showAmount(): void {
    // Both setData and start come through here, so whichever runs last fills the picker.
    if (!this.started || !this.data) return;
    this.$ui._amount.$amountPicker.setData(this.mostUses, this.amountKey);
  }

  private followBag(): void {
    if (!this.data) return;
    this.updateUI();
    // setMost rather than setData, so that the chosen amount survives as far as the new limit
    // allows.
    this.$ui._amount.$amountPicker.setMost(this.mostUses);
  }

  /** There is something to use. */
  protected get isReady(): boolean {
    return this.mostUses > 0;
  }

  private get mostUses(): number {
    const { id } = this.content;
    // Rounded down to whole uses: 70 pieces at 30 a use allow 2.
    return Math.min(mostUsesAtOnce, Math.floor(AppMain.Invoke.Bag.getPropertyCount(id) / costOfUse(id)));
  }
}

/** How many pieces one use takes. */
export function costOfUse(itemId: number): number {
  // A missing or zero cost counts as one piece, which also keeps the division in mostUses from
  // dividing by zero.
  return AppMain.Invoke.Config.getRowAttr('itemPiece', 'id', itemId, 'heroCostNum', true) || 1;
}
