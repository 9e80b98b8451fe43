/*
 * Shows a newly built robot falling onto a stage beside its name, power and skill. `show` fills in
 * the texts and starts the asset loads, then hands the motion to `drop`. The two are tied together
 * by the same delay constants, so the power figure, the flare and the shake all come at the moment
 * of landing. The layout at the end names the nodes that the class reaches through `$ui`.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, clipped, fill, has, picture, richText, text, whole } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { Achievement } from '../../../foundation/ui/Achievement';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { showSkillText } from '../pieces/skillText';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

export interface BuiltRobot {
  robot: RobotEntry;
  onClose: () => void;
}

const fallHeight = 620;
/**
 * In seconds: the fall starts at 0.25 and lasts 0.3, so the landing is at 0.25 + 0.3 = 0.55. Both
 * `show` and `drop` work from that sum.
 */
const fallsAt = 0.25;
const fallSeconds = 0.3;

/** A robot comes off the line: it drops onto the band, and says what it will do. */
export class reinforceBuiltPrefab extends Achievement<BuiltRobot> {
  protected override show({ robot }: BuiltRobot): void {
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._labName.$i18nLabel.init(Card.GetNameById(robot.id));
    // Holds the figure at zero during the fall; the real power, rounded down, is set only on
    // landing.
    $ui._power.$UpdateLabelValue.jumpTo(0);
    this.scheduleOnce(() => {
      $ui._power.$UpdateLabelValue.value = Math.floor(reinforceHelper.powerOf(robot));
    }, fallsAt + fallSeconds);
    // Gets the whole `$ui`, because the layout has pieces named `_approach` and `_approachEffect`
    // for it to fill. A robot may have no skill, and then no icon is loaded.
    const skill = showSkillText($ui, robot);
    $ui._skill.$i18nLabel.init(skill?.name ?? '');
    if (skill) Loader.loadSpriteFrame(`$bundleRes/public/skillico/${skill.icon}`, $ui._icon.$Sprite);
    // The idle animation is started in the callback because the skeleton has to be loaded before
    // it can play.
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${robot.id}`, $ui._spine.$Skeleton, () =>
      $ui._spine.$Skeleton.setAnimation(0, 'idle', true),
    );
    tween($ui._rays).by(60, { angle: -360 }).forever().start();
    this.drop();
  }

  /**
   * The layout's own `y` is read first as the resting place, then the robot is moved 620 away and
   * tweened back to it.
   */
  private drop(): void {
    const { _unit, _flare, _shaken } = this.$ui;
    const { y } = _unit;
    _unit.y = y + fallHeight;
    tween(_unit)
      .delay(fallsAt)
      .to(fallSeconds, { y }, 'cubicIn')
      .call(() => {
        _flare.active = true;
        _shaken.$ShakeNode.shake(0.2);
      })
      .start();
    // A separate tween with the same total delay, so the fade begins as the flare is switched on.
    // It widens to 760 * 1.6 = 1216 while it vanishes.
    tween(_flare)
      .delay(fallsAt + fallSeconds)
      .to(0.5, { scaleX: 1.6, opacity: 0 }, 'cubicOut')
      .start();
  }

  override close(): void {
    this.data?.onClose();
    super.close();
  }
}

const width = 480;
/**
 * Shared centre of the rays, stand, flare and robot. Move them together, or the robot lands beside
 * its stand.
 */
const stage = -340;

export default resultBand(reinforceBuiltPrefab, '7_reinforce2', 440, [
  clipped('room', whole, [
    box('_shaken', { ...whole, with: has(ShakeNode) }, [
      picture('_rays', 'ui/unit/rays', { centerX: stage, width: 1300, height: 1300, opacity: 130 }),
      picture('stand', 'ui/unit/stand', { centerX: stage, centerY: -176, width: 530, height: 140 }),
      picture('_flare', 'ui/glow', {
        centerX: stage,
        centerY: -160,
        width: 760,
        height: 240,
        color: color.amber,
        active: false,
      }),
      box('_unit', { centerX: stage, centerY: -164 }, [box('_spine', { scale: 1.3, with: has(Skeleton) })]),
    ]),
  ]),
  box('words', { centerX: 300, top: 0, width, height: 400 }, [
    text('_labName', { size: 38, bold: true, left: 0, right: 0, top: 44 }),
    heading('4_reinforce2', { left: 0, top: 104 }),
    figure('_power', { size: 46, left: 0, width: 260, top: 124, color: color.amber }),
    fill('line', color.line, { left: 0, right: 0, top: 192, height: 1 }),
    picture('_icon', '', { left: 0, top: 212, width: 72, height: 72 }),
    text('_skill', { size: 22, bold: true, left: 90, right: 0, top: 214 }),
    text('_approach', { size: 17, left: 90, right: 0, top: 246, color: color.dim }),
    richText('_approachEffect', { size: 18, left: 0, top: 298, maxWidth: width }),
  ]),
]);
