import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { pveMobileFortressPrefab } from '../../pve/worldBoss/pveMobileFortressPrefab';

export interface BossMilestone {
  damage: number;
  id: number;
  /** With that of all before it. */
  reward: ItemEntry[];
  /** Today's best hit has reached it, and none above it. */
  isReceive: boolean;
  isGet: boolean;
  open(): void;
}

/** What a hit of that size pays at the end of the day. */
export class bossChallengeItemPrefab extends DataThor<BossMilestone> {
  static override readonly className: string = 'bossChallengeItemPrefab';

  protected override show({ damage, isReceive, isGet }: BossMilestone): void {
    const { _face, _crate, _labDamage, _done } = this.$ui;
    dressFrame(_face, isGet ? 'ui/panelOn' : 'ui/panel');
    _labDamage.$Label.string = `${pveMobileFortressPrefab.get4(`${damage / 1000}`)}K`;
    _labDamage.$Label.color = isReceive ? color.cyan : color.text;
    _crate.opacity = isReceive && !isGet ? 120 : 255;
    _done.active = isReceive;
  }

  _onFaceTouchEnd(): void {
    this.data?.open();
  }
}
