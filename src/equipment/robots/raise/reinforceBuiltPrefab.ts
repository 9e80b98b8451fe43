import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Achievement } from '../../../foundation/ui/Achievement';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { showSkillText } from '../pieces/skillText';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

export interface BuiltRobot {
  robot: RobotEntry;
  onClose: () => void;
}

const fallHeight = 620;
const fallsAt = 0.25;
const fallSeconds = 0.3;

/** A robot comes off the line: it drops onto the band, and says what it will do. */
export class reinforceBuiltPrefab extends Achievement<BuiltRobot> {
  static override readonly className: string = 'reinforceBuiltPrefab';

  protected override show({ robot }: BuiltRobot): void {
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._labName.$i18nLabel.init(Card.GetNameById(robot.id));
    $ui._power.$UpdateLabelValue.jumpTo(0);
    this.scheduleOnce(() => {
      $ui._power.$UpdateLabelValue.value = Math.floor(reinforceHelper.powerOf(robot));
    }, fallsAt + fallSeconds);
    const skill = showSkillText($ui, robot);
    $ui._skill.$i18nLabel.init(skill?.getValFromColName('name') ?? '');
    if (skill)
      Loader.loadSpriteFrame(`$bundleRes/public/skillico/${skill.getValFromColName('icon')}`, $ui._icon.$Sprite);
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${robot.id}`, $ui._spine.$Skeleton, () =>
      $ui._spine.$Skeleton.setAnimation(0, 'idle', true),
    );
    tween<Node>($ui._rays).by(60, { angle: -360 }).forever().start();
    this.drop();
  }

  private drop(): void {
    const { _unit, _flare, _shaken } = this.$ui;
    const { y } = _unit;
    _unit.y = y + fallHeight;
    tween<Node>(_unit)
      .delay(fallsAt)
      .to(fallSeconds, { y }, 'cubicIn')
      .call(() => {
        _flare.active = true;
        _shaken.getComponent(ShakeNode)!.shake(0.2);
      })
      .start();
    tween<Node>(_flare)
      .delay(fallsAt + fallSeconds)
      .to(0.5, { scaleX: 1.6, opacity: 0 }, 'cubicOut')
      .start();
  }

  override close(): void {
    this.data?.onClose();
    super.close();
  }
}
