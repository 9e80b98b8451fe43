import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Achievement } from '../../../foundation/ui/Achievement';
import { showSkillText } from '../pieces/skillText';
import type { RobotState } from '../RobotRules';

export interface StarUpResult {
  /** The robot as it was. */
  before: RobotState;
  /** Before and after. */
  attack: [number, number];
  onClose: () => void;
}

/** A robot has a new star. */
export class reinforceToastPrefab extends Achievement<StarUpResult> {
  static override readonly className: string = 'reinforceToastPrefab';

  protected override show({ before, attack }: StarUpResult): void {
    const { $ui } = this;
    const after = { ...before, star: before.star + 1 };
    AppMain.Invoke.Loader.loadSpriteFrame(`mainScene/img/reinforce/bigImg/B_${before.id}`, $ui._robot.$Sprite);
    $ui._starsPrefab.$starsPrefab.setStar(before.star);
    $ui._starsPrefab1.$starsPrefab.setStar(after.star);
    $ui._nowAtr.$Label.string = String(attack[0]);
    $ui._nextAtr.$UpdateLabelValue.jumpTo(attack[0]);
    $ui._nextAtr.$UpdateLabelValue.value = attack[1];
    showSkillText({ _approach: $ui._descrip1, _approachEffect: $ui._descrip2 }, before);
    showSkillText({ _approach: $ui._descrip3, _approachEffect: $ui._descrip4 }, after);
    this.pop($ui[`_starsPrefab1`].find(`_star${after.star}`)!, 0.35);
    tween<Node>($ui._rays).by(60, { angle: -360 }).forever().start();
  }

  override close(): void {
    this.data?.onClose();
    super.close();
  }
}
