/*
 * Draws a square cell with what a letter brings: the icon, how many there are, and a check on
 * goods already claimed. Data handed to the cell goes through show, which fills the pieces built
 * by the layout below.
 */
import { picture, placed, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';

/** Something that came with a letter. */
export class mailGoodsItem extends DataThor<ItemEntry & { isReceive: boolean }> {
  protected override show({ id, num, isReceive }: ItemEntry & { isReceive: boolean }): void {
    const { _icon, _labNum, _claimed } = this.$ui;
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _labNum.$Label.string = CoinTool.carry(num);
    // Claimed goods stay visible but faded, 110 of 255.
    _icon.opacity = isReceive ? 110 : 255;
    _claimed.active = isReceive;
  }
}

const size = 84;

export default widget(mailGoodsItem, size, size, [
  placed('_icon', itemIcon, { width: size, height: size }),
  text('_labNum', { right: 7, bottom: 10, width: 72, size: 18, weight: 600, outline: 3 }),
  picture('_claimed', 'ui/check', { width: 34, height: 34, active: false }),
]);
