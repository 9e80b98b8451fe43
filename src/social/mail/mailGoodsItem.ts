import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

/** Something that came with a letter. */
export class mailGoodsItem extends DataThor<ItemEntry & { isReceive: boolean }> {
  static override readonly className: string = 'mailGoodsItem';

  protected override show({ id, num, isReceive }: ItemEntry & { isReceive: boolean }): void {
    const { _icon, _labNum, _claimed } = this.$ui;
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _labNum.$Label.string = CoinTool.carry(num);
    _icon.opacity = isReceive ? 110 : 255;
    _claimed.active = isReceive;
  }
}
