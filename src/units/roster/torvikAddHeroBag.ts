/*
 * Offers more room for units at a price in diamonds. One getter reads the price from the table,
 * for the label at the start as well as for the check at the tap, so both go by the same row. The
 * purchase itself is left to cardHelper, whose callback closes the popup.
 */
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../cardHelper';

/** Buys room for more units. */
export class torvikAddHeroBag extends Thor {
  override start(): void {
    this.$ui._price.$costCount.setData(this.price);
  }

  private get price() {
    const num = AppMain.Invoke.Config.getRowAttr('bagMax', 'name', 'hero_bag_price', 'num') ?? 0;
    return { id: Currency.diamond, num };
  }

  /**
   * When the costs aren't met nothing is bought and the popup stays open. `checkCosts` takes a
   * list, so the single price is wrapped in one.
   */
  _onBtnConfirmTouchEnd(): void {
    if (!checkCosts([this.price])) return;
    cardHelper.addHeroBag(() => this.close());
  }
}

export default screen(torvikAddHeroBag, [
  popup('2_10052', { width: 480, height: 310 }, [
    row('room', { top: 6, width: 300, height: 70, gap: 12, justify: 'center' }, [
      picture('icon', 'ui/icon/mech', { width: 52, height: 52, color: color.cyan }),
      text('more', { text: '+5', size: 44, bold: true }),
    ]),
    placed('_price', costCount, { top: 92 }),
    button('_btnCancel', '3_common1', { left: 20, bottom: 4 }),
    amberButton('_btnConfirm', '3_common2', { right: 20, bottom: 4 }),
  ]),
]);
