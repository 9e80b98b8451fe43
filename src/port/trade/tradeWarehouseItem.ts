/*
 * Shows one held good as a row of the warehouse list, and holds the row's layout and column
 * places. The name and the picture are looked up through tradeHelper by the good, while the number
 * and the cost come with the data.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

export class tradeWarehouseItem extends DataThor<HeldGood> {
  protected override show({ good, num, cost }: HeldGood): void {
    const { _good, _labName, _labNum, _labCost } = this.$ui;
    // The layout names no picture, so the row has none until this one is loaded.
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labName.$i18nLabel.init(tradeHelper.goods(good).name);
    _labNum.$Label.string = `×${inThousands(num)}`;
    _labCost.$Label.string = tradeHelper.money(cost);
  }
}

/**
 * Right margins shared with the headings of the warehouse popup; a column moved here takes its
 * heading along.
 */
export const holdColumns = { num: 170, cost: 20 };

/**
 * The picture spans -4 to 80 from the left, so the name at 78 begins right at its edge.
 */
export default widget(tradeWarehouseItem, 520, 66, [
  framed('ground', 'ui/row', whole),
  picture('_good', '', { left: -4, width: 84, height: 84 }),
  text('_labName', { left: 78, right: 260, size: 19, bold: true }),
  text('_labNum', { right: holdColumns.num, width: 80, size: 20 }),
  text('_labCost', { right: holdColumns.cost, width: 130, size: 20, bold: true }),
]);
