/*
 * Draws one day of the supply as a crate whose look, reward, count and marks follow from the data
 * handed to show. The panel works out the state and the tap action beforehand, so the cell decides
 * nothing about claiming: a tap runs the panel's callback, and a long press opens the reward's
 * details directly.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';
import { heldCell } from '../heldCell';

export interface Crate {
  day: number;
  reward: ItemEntry;
  /** Every fifth day brings something besides. */
  hasMore: boolean;
  /**
   * The states exclude each other, so the dot of 'ready' and the check of 'taken' can't show
   * together.
   */
  state: 'ahead' | 'ready' | 'taken';
  tap(): void;
}

/** A day's crate: in the air, on the ground, or empty. */
export class royalSupplyItem extends DataThor<Crate> {
  protected override show({ day, reward, hasMore, state }: Crate): void {
    const { _crate, _reward, _labNum, _labDay, _dot, _gou } = this.$ui;
    // The picture's name is put together from state and bonus: a ready day with more gives
    // ui/event/supplyLandedGold, a taken one without it ui/event/supplyEmpty.
    const look = state === 'ahead' ? 'Falling' : state === 'ready' ? 'Landed' : 'Empty';
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/supply${look}${hasMore ? 'Gold' : ''}`, _crate.$Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(reward.id), _reward.$Sprite);
    // Opacity and the active flags are set for both outcomes, so a cell that gets new data keeps
    // nothing of its former state.
    _reward.opacity = state === 'taken' ? 152 : 255;
    _labNum.$Label.string = `×${inThousands(reward.num)}`;
    _labNum.active = state !== 'taken';
    _labDay.$i18nLabel.init('8_royalSupply_1', [day]);
    _dot.active = state === 'ready';
    _gou.active = state === 'taken';
  }

  _onTouchEnd(): void {
    this.data?.tap();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.reward.id });
  }
}

export default widget(
  royalSupplyItem,
  98,
  148,
  [
    picture('_crate', '', { top: 0, width: 98, height: 132 }),
    picture('_reward', '', { top: 74, width: 34, height: 34 }),
    text('_labNum', { top: 104, width: 90, size: 16, bold: true, align: 'center', outline: 2 }),
    picture('_gou', 'ui/check', { top: 76, width: 34, height: 32 }),
    text('_labDay', { bottom: 0, width: 96, size: 16, weight: 600, align: 'center', outline: 2 }),
    picture('_dot', 'ui/dot', { right: 8, top: 58, width: 16, height: 16 }),
  ],
  { with: heldCell },
);
