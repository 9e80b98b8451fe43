/*
 * Draws one cell of the link's list: either an empty place or a unit type with the material its
 * next star brings. updateUI chooses between the two by whether the data is null, and show fills
 * in the rest. A touch on the material opens its details.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, framed, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../../home/items/info/itemInfoPrefab';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { LinkCell } from './linkCells';

/** A unit type, and what its next star brings to the link. */
export class syncLinkItem extends DataThor<LinkCell> {
  /**
   * linkCells pads its list with nulls, so null is a regular value here and means an empty place.
   * Before the component has started nothing is drawn.
   */
  override updateUI(): void {
    if (!this.started) return;
    this.$ui._full.active = this.data !== null;
    this.$ui._empty.active = this.data === null;
    super.updateUI();
  }

  /**
   * The dot marks types that have not brought anything yet. The bottom strip shows the notice for
   * a finished type, otherwise the next reward, and stays bare when a type is unfinished but has
   * no next reward.
   */
  protected override show({ received, heroId, star, reward, isReceivedMax }: LinkCell): void {
    const { _icon, _mark, _reward, _img, _txtCount, _txtFull } = this.$ui;
    _icon.$itemIconPrefab.setData({ id: heroId, fixedStar: star });
    _mark.active = !received;
    _txtFull.active = isReceivedMax;
    _reward.active = !isReceivedMax && reward !== undefined;
    // In both cases `_reward` has just been hidden, so whatever picture and count it held before
    // can stay.
    if (!reward || isReceivedMax) return;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(reward.id), _img.$Sprite);
    _txtCount.$Label.string = reward.num;
  }

  /**
   * Empty places and types without a next reward have nothing to open.
   */
  _onRewardTouchEnd(): void {
    if (this.data?.reward) itemInfoPrefab.show({ id: this.data.reward.id });
  }
}

/**
 * `_empty` is the same well at lower opacity, and updateUI shows it instead of `_full`, never
 * along with it.
 */
export default widget(syncLinkItem, 112, 150, [
  framed('_empty', 'ui/well', { ...whole, opacity: 110 }),
  box('_full', whole, [
    framed('ground', 'ui/panel', whole),
    placed('_icon', itemIcon, { top: 7 }),
    picture('_mark', 'ui/dot', { right: 4, top: 4, width: 14, height: 14, color: color.cyan }),
    row('_reward', { left: 4, right: 4, bottom: 4, height: 38, gap: 5, justify: 'center', blocks: true }, [
      picture('_img', '', { width: 30, height: 30 }),
      text('_txtCount', { size: 20, bold: true }),
    ]),
    text('_txtFull', {
      key: '3_syncLink10',
      size: 16,
      weight: 600,
      color: color.amber,
      left: 4,
      right: 4,
      bottom: 11,
      align: 'center',
    }),
  ]),
]);
