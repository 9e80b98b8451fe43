import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { amountPickerByTens } from '../../home/bag/amountPicker';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import type { Pass } from './Pass';

/** Asks how many levels of a pass the player wants, and buys them. */
export class warOrderBuyPrefab extends DataThor<Pass> {
  override start(): void {
    this.$ui._amount.$amountPicker.onChoice = () => this.showPrice();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ ladder }: Pass): void {
    this.$ui._amount.$amountPicker.setData(ladder.steps.at(-1)!.level - ladder.level, '4_WARORDER36');
  }

  private showPrice(): void {
    const { ladder } = this.content;
    const { _labNow, _labMore, _labLast, _price } = this.$ui;
    _labNow.$Label.string = ladder.level;
    _labMore.$Label.string = `+${this.amount}`;
    _labLast.$Label.string = `/${ladder.steps.at(-1)!.level}`;
    _price.$costCount.setData(this.price);
  }

  private get amount(): number {
    return this.$ui._amount.$amountPicker.amount;
  }

  private get price() {
    const { id, num } = this.content.levelPrice!;
    return { id, num: num * this.amount };
  }

  _onBuyTouchEnd(): void {
    if (checkCosts([this.price])) this.content.buyLevels(this.amount, () => this.close());
  }

  _onCancelTouchEnd(): void {
    this.close();
  }
}

export default screen(warOrderBuyPrefab, [
  popup('4_WARORDER30', { width: 600, height: 392 }, [
    framed('level', 'ui/well', { left: 0, right: 0, top: 0, height: 124 }, [
      text('caption', { key: '4_WARORDER35', left: 24, top: 20, width: 300, size: 18, color: color.dim }),
      row('levels', { left: 24, bottom: 22, width: 300, height: 46, gap: 4 }, [
        text('_labNow', { size: 40, bold: true }),
        text('_labMore', { size: 40, bold: true, color: color.green }),
        text('_labLast', { size: 24, weight: 600, color: color.dim }),
      ]),
      placed('_price', costCount, { right: 20 }),
    ]),
    placed('_amount', amountPickerByTens, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_buy', '4_WARORDER38', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
