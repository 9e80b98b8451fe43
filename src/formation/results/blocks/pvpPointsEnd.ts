/*
 * Fills the two halves of the points race result, each from its own record and by the same steps.
 * The points are set first to what they were before the battle and then to what they are now,
 * beside the signed change.
 */
import { color } from '../../../foundation/layout/look';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { HeadOptions } from '../../../home/items/headPrefab';

interface PointsOfPlayer extends HeadOptions {
  nickname: string;
  /** After the battle. */
  integral: number;
  /**
   * Negative after a loss, so that `integral - modifyIntegral` gives the points before the battle
   * in both cases.
   */
  modifyIntegral: number;
}

/** What a fight of the points race did to both players. */
export class pvpPointsEnd extends DataThor<{ userData1: PointsOfPlayer; userData2: PointsOfPlayer }> {
  static override readonly className: string = 'pvpPointsEnd';

  protected override show({ userData1, userData2 }: { userData1: PointsOfPlayer; userData2: PointsOfPlayer }): void {
    this.showPlayer(1, userData1);
    this.showPlayer(2, userData2);
  }

  private showPlayer(number: 1 | 2, player: PointsOfPlayer): void {
    const { flag, gender, headFrame, nickname, integral, modifyIntegral } = player;
    const points = this.$ui[`_labPoints${number}`].$UpdateLabelValue;
    const change = this.$ui[`_labChange${number}`].$Label;
    this.$ui[`_head${number}`].$headPrefab.setData({ flag, gender, headFrame });
    this.$ui[`_labName${number}`].$Label.string = nickname;
    points.seconds = 0.6;
    // With 1020 points after a change of +20 this is 1000, after -20 it is 1040. It has to come
    // before `value` gets the new points.
    points.jumpTo(integral - modifyIntegral);
    points.value = integral;
    change.string = modifyIntegral >= 0 ? `+${modifyIntegral}` : String(modifyIntegral);
    change.color = modifyIntegral >= 0 ? color.green : color.red;
  }
}
