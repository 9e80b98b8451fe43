/*
 * Shows one robot at a time on its stand, in front of a line of others that drifts past without
 * end. showRobot notes which robot is wanted, fades the old one out and loads the new skeleton;
 * comeIn then dresses it and fades it in. When only the unlock state changes, build recolours the
 * skeleton already there and ends in perform. The battle animation hands over to comeBack when it
 * completes, and so to comeIn again. All of them read the one robot field, which is why it is set
 * before any loading starts.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, widget } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import type { RobotEntry } from '../reinforceHelper';

const robotScale = 1.6;
/**
 * How far the unit slides while it fades, in or out.
 */
const stepWidth = 60;
/** The line at the back: units from one to the next, and a second. */
const lineGap = 190;
/**
 * At 14 units a second a robot needs about 13.6 seconds to cover the gap of 190 to the next one's
 * place.
 */
const lineSpeed = 14;
const farLight = '#3d5a70';
/** Comes down, does what it does in battle, and leaves. */
const visit = 'skill0';
/** In one colour, as the drill's holograms are; its faces stay apart, and its shade is light, too. */
const hologram = {
  gray: true,
  color: '#86e8ff',
  mix: 36,
  lighting: { rims: [{ color: '#d8fbff', x: -1.6, y: 1.6 }] },
};
/**
 * Names the same keys as hologram, so that assigning it takes back each of them. A key added to
 * one belongs in the other, too.
 */
const steel = { gray: false, color: '#ffffff', mix: 0, lighting: {} };

/** The factory hall with one robot alive on its stand. What isn't built yet stands there as a hologram. */
export class robotStand extends Thor {
  /**
   * The robot last asked for, which may still be loading; null until the first call of showRobot.
   */
  private robot: Pick<RobotEntry, 'id' | 'unlock'> | null = null;

  override start(): void {
    this.fillLine();
    const { _halo, _ring, _spine, _mirror } = this.$ui;
    _spine.scale = robotScale;
    _mirror.scaleX = robotScale;
    // The negative scale turns the copy upside down, which makes it the reflection in the floor.
    _mirror.scaleY = -robotScale;
    _spine.$Skeleton.mixColor = color.cyan;
    _spine.$Skeleton.onEvent = (_, { name, text }) =>
      name === 'sound' && text && AppMain.Invoke.AudioMgr.playSound(text);
    // The check lets only the end of the battle animation lead back to idling.
    _spine.$Skeleton.onComplete = ({ animation }) => animation === visit && this.comeBack();
    for (const light of [_halo, _ring]) {
      tween(light).to(1.5, { scale: 1.1 }, 'sineInOut').to(1.5, { scale: 1 }, 'sineInOut').forever().start();
    }
  }

  /** Finished robots hang from the rail at the back and pass by slowly. */
  private fillLine(): void {
    const { _line } = this.$ui;
    AppMain.Invoke.Config.forEachTable('reinforce_robot_make', (row) => {
      const path = `mainScene/img/reinforce/bigImg/B_${row.id}`;
      const hung = picture('hung', path, { width: 110, height: 130, color: farLight })();
      // Counted before the new one is added: the first hangs at 0, the second at 190, the third at
      // 380.
      hung.x = _line.children.length * lineGap;
      _line.addChild(hung);
    });
  }

  override update(seconds: number): void {
    const { children } = this.$ui._line;
    const length = children.length * lineGap;
    // Whoever passes half the length on the right goes on at the left. With three robots the
    // length is 570: one at 290 becomes (290 + 285) % 570 - 285 = -280. With an empty line the
    // loop doesn't run, so nothing is divided by 0.
    for (const hung of children) hung.x = ((hung.x + lineSpeed * seconds + length / 2) % length) - length / 2;
  }

  /** The new one comes in from the side that `step` tells, 0 for neither. */
  showRobot({ id, unlock, line }: RobotEntry, step: -1 | 0 | 1 = 0): void {
    const before = this.robot;
    // Repeated calls with the same state end here and don't disturb a running animation.
    if (before?.id === id && before.unlock === unlock) return;
    this.robot = { id, unlock };
    const { _unit, _halo, _spine, _mirror } = this.$ui;
    _halo.$Sprite.color = unlock ? color.tiers[line.quality] : color.cyan;
    if (before?.id === id) return this.build();
    tweens.stop(_unit);
    // The old one leaves against the step: for 1 it slides to -60, and the new one later starts
    // from 60.
    tween(_unit)
      .to(0.1, { opacity: 0, x: -step * stepWidth }, 'sineIn')
      .start();
    const { Loader } = AppMain.Invoke;
    const path = `$bundleBattle/spine/heroSpine/${id}`;
    Loader.loadSpineSkeleton(path, _spine.$Skeleton, () => this.comeIn(id, step));
    Loader.loadSpineSkeleton(path, _mirror.$Skeleton, () => _mirror.$Skeleton.setAnimation(0, 'idle', true));
  }

  @isComponentValid
  private comeIn(id: number, step: number): void {
    // Loading takes time, and another robot may have been chosen meanwhile; a skeleton that
    // arrives late must not start its entrance.
    if (id !== this.robot?.id) return;
    const { _unit, _spine, _mirror } = this.$ui;
    const { unlock } = this.robot;
    _spine.$Skeleton.setAnimation(0, 'idle', true);
    Object.assign(_spine.$Skeleton, unlock ? steel : hologram);
    _mirror.active = unlock;
    // The fade-out may still be running when loading was quick, and would pull against the
    // entrance.
    tweens.stop(_unit);
    _unit.x = step * stepWidth;
    _unit.opacity = 0;
    tween(_unit).to(0.3, { opacity: 255, x: 0 }, 'cubicOut').start();
  }

  /** Light turns to steel. */
  private build(): void {
    const { _column, _spine, _mirror } = this.$ui;
    _mirror.active = true;
    // Starts at full mix and lets it sink to 0 within 0.8 seconds; only then does the robot
    // perform.
    tween(_spine.$Skeleton)
      .bind(_spine)
      .set({ ...steel, mix: 255 })
      .to(0.8, { mix: 0 }, 'sineIn')
      .call(() => this.perform())
      .start();
    // An earlier run would otherwise switch the column off in the middle of this one.
    tweens.stop(_column);
    Object.assign(_column, { active: true, opacity: 0, scaleX: 0.3 });
    tween(_column)
      .to(0.12, { opacity: 230, scaleX: 1 }, 'sineOut')
      .to(0.5, { opacity: 0, scaleX: 0.6 }, 'sineIn')
      .call(() => {
        _column.active = false;
      })
      .start();
  }

  /** What it does in battle. */
  perform(): void {
    const { _spine, _mirror } = this.$ui;
    // A second tap during the battle animation doesn't start it over.
    if (!this.robot || _spine.$Skeleton.getCurrent(0)?.animation === visit) return;
    // The reflection only knows idling, so it hides until comeIn shows it again.
    _mirror.active = false;
    _spine.$Skeleton.setAnimation(0, visit, false);
  }

  /**
   * Step 0 lets the robot fade in on the spot, without sliding.
   */
  private comeBack(): void {
    if (this.robot) this.comeIn(this.robot.id, 0);
  }

  _onTouchTouchEnd(): void {
    this.perform();
  }
}

/** Its middle is the point between the robot's feet. */
export default widget(robotStand, 0, 0, [
  picture('hall', 'ui/bg/factory', { width: 2500, height: 1100, centerY: 350 }),
  box('_line', { centerY: 380 }),
  picture('_halo', 'ui/glow', { width: 700, height: 620, centerY: 190, opacity: 90 }),
  picture('pool', 'ui/glow', { width: 860, height: 170, centerY: -12, color: color.cyan, opacity: 110 }),
  picture('stand', 'ui/unit/stand', { width: 530, height: 140, centerY: -12 }),
  picture('_ring', 'ui/unit/standRing', { width: 430, height: 92, centerY: 4 }),
  box('_unit', {}, [
    box('_mirror', { opacity: 28, with: has(Skeleton) }),
    picture('_column', 'ui/glow', { width: 360, height: 900, centerY: 240, color: color.amber, active: false }),
    box('_spine', { with: has(Skeleton) }),
  ]),
  box('_touch', { width: 420, height: 420, centerY: 190, blocks: true }),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    robotStand: robotStand;
  }
}
