import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { checkCosts } from '../../home/prices/costs';
import type { Pass } from './Pass';

/** Asks how many levels of a pass the player wants, and buys them. */
export class warOrderBuyPrefab extends DataThor<Pass> {
  static override readonly className: string = 'warOrderBuyPrefab';

  override start(): void {
    this.$ui._amount.$amountPicker.onChoice = () => this.showPrice();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ ladder }: Pass): void {
    this.$ui._amount.$amountPicker.setData(ladder.steps.at(-1)!.level - ladder.level, '4_WARORDER36');
  }

  private showPrice(): void {
    const { ladder } = this.data!;
    const { _labNow, _labMore, _labLast, _price } = this.$ui;
    _labNow.$Label.string = String(ladder.level);
    _labMore.$Label.string = `+${this.amount}`;
    _labLast.$Label.string = `/${ladder.steps.at(-1)!.level}`;
    _price.$costCount.setData(this.price);
  }

  private get amount(): number {
    return this.$ui._amount.$amountPicker.amount;
  }

  private get price() {
    const { id, num } = this.data!.levelPrice!;
    return { id, num: num * this.amount };
  }

  _onBuyTouchEnd(): void {
    if (checkCosts([this.price])) this.data!.buyLevels(this.amount, () => this.close());
  }

  _onCancelTouchEnd(): void {
    this.close();
  }
}
