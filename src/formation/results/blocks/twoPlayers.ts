import { color } from '../../../foundation/layout/look';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { HeadOptions } from '../../../home/items/headPrefab';

interface Opponent extends HeadOptions {
  nickname: string;
  /** Points race: the points after the battle, and what it changed. */
  integral?: number;
  modifyIntegral?: number;
}

export interface Opponents {
  userData1: Opponent;
  userData2: Opponent;
}

/** Who fought whom, and for how many points. */
export class twoPlayers extends DataThor<Opponents> {
  static override readonly className: string = 'twoPlayers';

  protected override show({ userData1, userData2 }: Opponents): void {
    this.showPlayer(1, userData1);
    this.showPlayer(2, userData2);
  }

  private showPlayer(number: 1 | 2, player: Opponent): void {
    const { flag, gender, headFrame, nickname, integral, modifyIntegral = 0 } = player;
    this.$ui[`_head${number}`].$headPrefab.setData({ flag, gender, headFrame });
    this.$ui[`_labName${number}`].$Label.string = nickname;
    this.$ui[`_points${number}`].active = integral !== undefined;
    if (integral === undefined) return;
    const points = this.$ui[`_labPoints${number}`].$UpdateLabelValue;
    points.jumpTo(integral - modifyIntegral);
    points.value = integral;
    const change = this.$ui[`_labChange${number}`].$Label;
    change.string = modifyIntegral >= 0 ? `+${modifyIntegral}` : String(modifyIntegral);
    change.color = modifyIntegral >= 0 ? color.green : color.red;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    twoPlayers: twoPlayers;
  }
}
