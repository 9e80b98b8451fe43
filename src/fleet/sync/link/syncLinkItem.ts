import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../../home/items/itemInfoPrefab';
import type { LinkCell } from './linkCells';

/** A unit type, and what its next star brings to the link. */
export class syncLinkItem extends DataThor<LinkCell> {
  static override readonly className: string = 'syncLinkItem';

  override updateUI(): void {
    if (!this.started) return;
    this.$ui._full.active = this.data !== null;
    this.$ui._empty.active = this.data === null;
    super.updateUI();
  }

  protected override show({ received, heroId, star, reward, isReceivedMax }: LinkCell): void {
    const { _icon, _mark, _reward, _img, _txtCount, _txtFull } = this.$ui;
    _icon.$itemIconPrefab.setData({ id: heroId, fixedStar: star });
    _mark.active = !received;
    _txtFull.active = isReceivedMax;
    _reward.active = !isReceivedMax && reward !== undefined;
    if (!reward || isReceivedMax) return;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(reward.id), _img.$Sprite);
    _txtCount.$Label.string = String(reward.num);
  }

  _onRewardTouchEnd(): void {
    if (this.data?.reward) itemInfoPrefab.show({ id: this.data.reward.id, idAlias: '' });
  }
}
