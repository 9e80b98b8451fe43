/*
 * A timed show of a crate that falls, lights up and opens, ending in one callback. `play` stores
 * the callback, resets the nodes and queues cues for the landing, the lamps, the clamps and the
 * opening; a draw of five stars gets a dark moment and a blaze in between. `open` can come from
 * the last cue or from outside, and the stored callback doubles as the mark that the crate is
 * still closed, so it runs once per play. The node tree from `crate` must carry the names that the
 * class looks up through `$ui`.
 */
import type { Node } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Box, box, fill, has, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import { at, shine } from '../pieces/scenery';
import { another, playCues } from './cues';
import { type Grade, gradeOf } from './grades';

/**
 * `play` lands the crate after the same `seconds` that `comeDown` takes for the fall, so sound and
 * shake meet the end of it.
 */
const drop = { way: 60, seconds: 0.25 };
/**
 * Lamps light at 0.4, 0.55 and 0.7 seconds, after the landing at 0.25 and before `full` at 0.9.
 */
const firstLamp = 0.4;
const nextLamp = 0.15;
const full = 0.9;
/** Five stars make everybody wait a little longer. */
const bestOpens = 1.3;
/**
 * Opening at 0.9 drops the clamps at 0.78, 0.82 and 0.86; opening at 1.3 drops them at 1.18, 1.22
 * and 1.26.
 */
const clampsApart = 0.04;
const labels = 5;
const crews = 3;

/** What a draw is delivered in. Its lamps tell how good the best of it is; then it opens, or at once when it is told to. */
export class Crate extends Thor {
  private cues: Tween | undefined;
  private onOpen: (() => void) | undefined;

  /** `star` is that of the best thing inside. */
  play(star: number, onOpen: () => void): void {
    const grade = gradeOf(star);
    const isBest = star >= 5;
    const opens = isBest ? bestOpens : full;
    // The last of them is gone when it bursts.
    const clamps = [1, 2, 3].map((clamp) => opens - (4 - clamp) * clampsApart);
    this.onOpen = onOpen;
    this.reset();
    this.comeDown();
    // Before the best one everything looks like the next best.
    const rising = isBest ? gradeOf(4) : grade;
    // For five stars the lights go out at 0.9, blaze at 1.0 in the true grade, and the crate opens
    // at 1.3. Otherwise it opens at 0.9 with no such pause.
    this.cues = playCues(this.node, [
      [drop.seconds, () => this.land()],
      ...rising.lamps.map((_, lamp): [number, () => void] => [
        firstLamp + lamp * nextLamp,
        () => this.lightLamp(lamp, rising),
      ]),
      ...(isBest
        ? ([
            [full, () => this.goDark()],
            [full + 0.1, () => this.blaze(grade)],
          ] as [number, () => void][])
        : []),
      ...clamps.map((second, clamp): [number, () => void] => [second, () => this.dropClamp(clamp + 1)]),
      [opens, () => this.open()],
    ]);
  }

  /** Whatever it was about to tell: it opens now. */
  open(): void {
    const { onOpen } = this;
    if (!onOpen) return;
    // Cleared before the callback runs, so a second call, or `onDestroy` in the meantime, finds
    // nothing left to run.
    this.onOpen = undefined;
    // An early tap leaves cues waiting; they must not sound or move anything in a crate that is
    // gone.
    this.cues?.stop();
    this.node.active = false;
    onOpen();
  }

  get isClosed(): boolean {
    return Boolean(this.onOpen);
  }

  /** However it ends, who waits for it goes on. */
  override onDestroy(): void {
    this.onOpen?.();
  }

  private reset(): void {
    const { $ui } = this;
    // Stopped first, or a running tween would overwrite the opacities set below.
    for (const node of this.node.walk()) tweens.stop(node);
    Object.assign(this.node, { active: true, opacity: 255 });
    const lights = ['_air', '_beams', '_pool', '_joints', '_seam', '_cross1', '_cross2', '_lid', '_embers'];
    for (const name of [...lights, '_lamp1', '_lamp2', '_lamp3', '_leftEdge', '_rightEdge', '_armEdge']) {
      $ui[name].opacity = 0;
    }
    for (const clamp of [1, 2, 3]) Object.assign($ui[`_clamp${clamp}`], { angle: 0, opacity: 255 });
    $ui._arm.angle = 70;
    $ui._arm.active = false;
    $ui._label.$i18nLabel.init(`ui_crate${another('label', labels)}`);
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/draw/crew${another('crew', crews)}`, $ui._crew.$Sprite);
    // Now one of them stands nearer, now the other.
    const isSwapped = another('watchers', 2) === 2;
    // The left watcher is there whenever nothing is swapped, and in about half of the other cases.
    this.node.getChildByName('_left')!.active = !isSwapped || Math.random() < 0.5;
  }

  private comeDown(): void {
    const { _crate, _night } = this.$ui;
    _night.opacity = 0;
    tween(_night).to(0.15, { opacity: 110 }).start();
    // Aligning first gives the resting height even if the last fall was cut short; reading `y`
    // from a half-fallen crate would leave it too high.
    _crate.$Widget.align();
    const { y } = _crate;
    _crate.y = y + drop.way;
    tween(_crate).to(drop.seconds, { y }, 'cubicIn').start();
  }

  private land(): void {
    const { _crate } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('crateDown');
    _crate.$ShakeNode.shake(0.12);
  }

  private lightLamp(index: number, grade: Grade): void {
    const { $ui } = this;
    // The plates glow in the colours of grades 2, 3 and 4 as lamps 0, 1 and 2 light, with
    // strengths 0.45, 0.6 and 0.75, while the lamp itself takes its colour from the grade passed
    // in.
    const step = gradeOf(index + 2);
    AppMain.Invoke.AudioMgr.playSound(`crateLamp${index + 1}`);
    const lamp = $ui[`_lamp${index + 1}`];
    lamp.$Sprite.color = grade.lamps[index];
    flare(lamp);
    this.shine(step, 0.2, 0.45 + index * 0.15);
  }

  /** The light between the plates, and all that it falls on. */
  private shine(grade: Grade, seconds: number, strength: number): void {
    const { $ui } = this;
    $ui._joints.$Sprite.color = grade.joints;
    for (const name of ['_air', '_beams', '_pool', '_seam', '_cross1', '_cross2', '_lid', '_embers']) {
      $ui[name].$Sprite.color = grade.light;
    }
    for (const name of ['_leftEdge', '_rightEdge', '_armEdge']) $ui[name].$Sprite.color = grade.light;
    // Most goals scale with `strength`: the pool reaches about 104 at 0.45 and 230 at 1. The
    // joints aim at full opacity each time, and the beams follow the grade alone.
    const goals: Record<string, number> = {
      _joints: 255,
      _air: 110 * strength,
      _beams: grade.beams,
      _pool: 230 * strength,
      _seam: 200 * strength,
      _cross1: 200 * strength,
      _cross2: 200 * strength,
      _lid: 200 * strength,
      _embers: 230 * strength,
      _leftEdge: 255 * strength,
      _rightEdge: 255 * strength,
      _armEdge: 255 * strength,
    };
    for (const [name, opacity] of Object.entries(goals)) tween($ui[name]).to(seconds, { opacity }).start();
  }

  private goDark(): void {
    const { $ui } = this;
    for (const name of ['_air', '_beams', '_pool', '_joints', '_seam', '_cross1', '_cross2', '_lid', '_embers']) {
      // A third lamp's glow, started at 0.7 for 0.2 seconds, ends just about now; left running, it
      // could light things up again after the zero.
      tweens.stop($ui[name]);
      $ui[name].opacity = 0;
    }
    for (const lamp of [1, 2, 3]) $ui[`_lamp${lamp}`].opacity = 0;
  }

  /**
   * Here the real grade shows for the first time. It needs three lamp colours, since all three
   * lamps are lit from it.
   */
  private blaze(grade: Grade): void {
    const { $ui } = this;
    AppMain.Invoke.AudioMgr.playSound('crateHum');
    for (const lamp of [1, 2, 3]) {
      $ui[`_lamp${lamp}`].$Sprite.color = grade.lamps[lamp - 1];
      flare($ui[`_lamp${lamp}`]);
    }
    this.shine(grade, 0.08, 1);
    $ui._crate.$ShakeNode.shake(0.3);
    $ui._beams.angle = Math.random() * 360;
    tween($ui._beams).by(0.4, { angle: 5 }).start();
    $ui._arm.active = true;
    tween($ui._arm).to(0.22, { angle: 0 }, 'cubicOut').start();
  }

  /**
   * Odd clamps swing off to the left, even ones to the right; `by` moves them from wherever they
   * hang.
   */
  private dropClamp(number: number): void {
    const clamp = this.$ui[`_clamp${number}`];
    AppMain.Invoke.AudioMgr.playSound('crateClack');
    tween(clamp)
      .by(0.12, { angle: number % 2 ? 40 : -40, x: number % 2 ? -26 : 26, y: -18 }, 'quadOut')
      .start();
  }
}

function flare(lamp: Node): void {
  lamp.opacity = 255;
  lamp.scale = 1.7;
  tween(lamp).to(0.15, { scale: 1 }, 'cubicOut').start();
}

const foot = at(640, 626);
/** Its pictures reach that far below the foot. */
const below = -21;
const black = '#020305';
const lampAt = [-43, 0, 43];
/**
 * From the lowest up, and `play` drops them in this order.
 */
const clampAt = [120, 285, 464];

/** Somebody of the deck crew near the viewer: black, with the light on the edge. */
const watcher = (name: string, place: Box, mirrored: boolean, more: Piece[] = []): Piece => {
  // The edge lies under the body, shifted 3 to the left and 1 up, so that a thin rim of light
  // shows. Its name, such as `_leftEdge`, is the one `shine` tints.
  const size = { width: 300, height: 370 };
  return box(
    name,
    {
      ...place,
      with: (node) => {
        if (mirrored) node.scaleX *= -1;
      },
    },
    [
      ...more,
      picture(`${name}Edge`, 'ui/draw/watcher', { ...size, centerX: -3, centerY: 1, opacity: 0 }),
      picture('body', 'ui/draw/watcher', { ...size, centerX: 0, centerY: 0, color: black }),
    ],
  );
};

const arm = (name: string, tint: string, x: number): Piece =>
  picture(name, 'ui/draw/watcherArm', { width: 130, height: 176, centerX: x, centerY: 74, color: tint });

/** The crate in its dock; it fills what it stands in. */
export const crate = (name: string, place: Box = whole): Piece =>
  box(name, { ...whole, ...place, with: has(Crate) }, [
    fill('_night', color.shade, { ...whole, opacity: 0 }),
    shine('_air', 1500, 1040, at(640, 340)),
    picture('_beams', 'ui/draw/beams1', { ...at(640, 350), width: 2200, height: 2200, shines: true, opacity: 0 }),
    shine('_pool', 1500, 260, at(640, 628)),
    box('_crate', { ...foot, with: has(ShakeNode, { minR: 2, maxR: 3 }) }, [
      picture('lid', 'ui/draw/crateLid', { bottom: below, width: 400, height: 1021 }),
      picture('hollow', 'ui/draw/crateLight', { bottom: below, width: 400, height: 614, color: black }),
      picture('_joints', 'ui/draw/crateLight', { bottom: below, width: 400, height: 614, opacity: 0 }),
      picture('body', 'ui/draw/crate', { bottom: below, width: 400, height: 614 }),
      ...clampAt.map((y, index) =>
        picture(`_clamp${index + 1}`, 'ui/draw/crateClamp', { centerY: y, width: 69, height: 41 }),
      ),
      ...lampAt.map((x, index) =>
        picture(`_lamp${index + 1}`, 'ui/draw/crateLamp', {
          centerX: x,
          centerY: 564,
          width: 36,
          height: 28,
          opacity: 0,
        }),
      ),
      text('_label', { centerY: 17, size: 17, bold: true, spacing: 4, width: 330, height: 22, color: color.amber }),
      shine('_seam', 330, 760, { centerY: 262 }),
      shine('_cross1', 560, 60, { centerY: 370 }),
      shine('_cross2', 600, 64, { centerY: 185 }),
      shine('_lid', 340, 110, { centerY: 568 }),
    ]),
    picture('_crew', '', { ...at(640, 635), width: 760, height: 150 }),
    watcher('_left', { ...at(120, 756), scale: 1.05 }, false),
    watcher('_right', { ...at(1120, 690), scale: 1.12 }, false, [
      box('_arm', { centerX: -105, centerY: -19 }, [arm('_armEdge', '#ffffff', 7), arm('arm', black, 10)]),
    ]),
    picture('_embers', 'ui/draw/embers1', { width: 1280, height: 720, opacity: 0 }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Crate: Crate;
  }
}
