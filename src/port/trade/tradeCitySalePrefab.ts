/*
 * Draws one held good as a row of the selling list and passes a touch back through the choose
 * callback. Value and gain arrive already worked out in the HeldGood; the row just formats them.
 */
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor, type HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

/**
 * Adds the touch callback to a held good, so the row gets figures and action in one object.
 */
export interface Sale extends HeldGood {
  choose(): void;
}

/** A good in the warehouse, and what the city pays for all of it. */
export class tradeCitySalePrefab extends DataThor<Sale> {
  protected override show({ good, num, value, gain }: Sale): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), $ui._good.$Sprite);
    $ui._labName.$i18nLabel.init(tradeHelper.goods(good).name);
    $ui._labNum.$Label.string = `×${inThousands(num)}`;
    $ui._labValue.$Label.string = tradeHelper.money(value);
    // The gain carries its sign, so a loss and a win differ in text as well as in color.
    $ui._labGain.$Label.string = tradeHelper.gain(gain);
    $ui._labGain.$Label.color = gainColor(gain);
  }

  _onRowTouchEnd(): void {
    // Without data the touch is dropped.
    this.data?.choose();
  }
}

/** From the right edge. */
export const saleColumns = { owned: 238, value: 128, gain: 14 };

/**
 * The offsets come from saleColumns, which the market's headings use too; moving a column there
 * moves both. Each column's offset plus its width must stay below the next offset, as 14 + 106 =
 * 120 does before 128.
 */
export default widget(tradeCitySalePrefab, 540, 66, [
  framed('_row', 'ui/row', dressed({ ...whole }, has(Button)), [
    picture('_good', '', { left: -6, width: 84, height: 84 }),
    text('_labName', { left: 74, right: 308, size: 19, bold: true }),
    text('_labNum', { right: saleColumns.owned, width: 64, size: 19 }),
    text('_labValue', { right: saleColumns.value, width: 104, size: 20, bold: true }),
    text('_labGain', { right: saleColumns.gain, width: 106, size: 21, bold: true }),
  ]),
]);
