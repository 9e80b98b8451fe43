import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, dressFrame, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { pveMobileFortressPrefab } from '../../pve/mobileFortress/pveMobileFortressPrefab';

export interface BossMilestone {
  damage: number;
  id: number;
  /** With that of all before it. */
  reward: ItemEntry[];
  /** Today's best hit has reached it, and none above it. */
  isReceive: boolean;
  isGet: boolean;
  isFirst: boolean;
  open(): void;
}

/** What a hit of that size pays at the end of the day. */
export class bossChallengeItemPrefab extends DataThor<BossMilestone> {
  protected override show({ damage, isReceive, isGet, isFirst }: BossMilestone): void {
    const { _face, _crate, _labDamage, _done } = this.$ui;
    dressFrame(_face, isGet ? 'ui/panelOn' : 'ui/panel');
    // The one that the player has come to speaks for itself.
    _labDamage.active = isFirst || !isGet;
    _labDamage.$Label.string = `${pveMobileFortressPrefab.get4(`${damage / 1000}`)}K`;
    _labDamage.$Label.color = isReceive ? color.cyan : color.text;
    _crate.opacity = isReceive && !isGet ? 120 : 255;
    _done.active = isReceive;
  }

  _onFaceTouchEnd(): void {
    this.data?.open();
  }
}

export default widget(bossChallengeItemPrefab, 98, 74, [
  framed('_face', 'ui/panel', dressed(whole, has(Button)), [
    picture('_crate', 'public/itemIcon/chest_4', { top: -8, width: 70, height: 70 }),
    picture('_done', 'ui/check', { right: 8, top: 8, width: 22, height: 20 }),
    text('_labDamage', { left: 4, right: 4, bottom: 4, size: 17, weight: 600, align: 'center' }),
  ]),
]);
