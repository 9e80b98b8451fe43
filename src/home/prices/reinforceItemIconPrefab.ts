import { color } from '../../foundation/layout/look';
import { placed, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../items/itemIconPrefab';
import type { CostEntry } from './costs';

/**
 * One item of a price: owned and needed, red when there isn't enough. A tap tells where more comes from. It looks unlike
 * `costCount` on purpose.
 */
export class reinforceItemIconPrefab extends DataThor<CostEntry> {
  protected override show({ id, num, red, num1, num2 }: CostEntry): void {
    const { _icon, _labCount } = this.$ui;
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    const needed = CoinTool.overLength(num2 ?? num);
    _labCount.$Label.string = num1 === undefined ? needed : `${CoinTool.overLength(num1)}/${needed}`;
    _labCount.$Label.color = red ? '#ff7a7c' : color.text;
  }
}

export default widget(reinforceItemIconPrefab, 86, 100, [
  placed('_icon', itemIcon, { top: 0, width: 74, height: 74 }),
  text('_labCount', { size: 18, weight: 600, bottom: 0, width: 86, align: 'center' }),
]);
