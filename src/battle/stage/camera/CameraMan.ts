import { type Node, NodeEvent } from '../../../engine/node/Node';
import type { Camera3D } from '../../../engine/space/Camera3D';
import type { Point3 } from '../../../engine/space/matrix3d';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import type { Easing } from '../../../engine/time/easing';
import { type Tween, tween } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import { startInBattle } from '../time/battleTime';
import type { CameraAction } from './cameraAction';

/** Where the camera stands, how it is turned, in degrees, and how much it sees from the lower to the upper edge. */
interface Shot extends Point3 {
  angleX: number;
  angleY: number;
  angle: number;
  field: number;
}

const { CAMERA_SRC_POS, CAMERA_SRC_ANGLE, CAMERA_FIELD, WIDTH_IN_SIGHT } = FormationCfg;
export const restShot: Readonly<Shot> = {
  ...CAMERA_SRC_POS,
  angleX: CAMERA_SRC_ANGLE.x,
  angleY: CAMERA_SRC_ANGLE.y,
  angle: CAMERA_SRC_ANGLE.z,
  field: CAMERA_FIELD,
};
/** Before the opening it stands lower and nearer. */
export const openingShot: Readonly<Shot> = { ...restShot, x: 0, y: 3.605, z: 8, angleX: -15.3 };

/** Width to height of what every screen sees. */
const seenRatio = WIDTH_IN_SIGHT / 720;
/** The point of the ground that the resting camera looks at. */
const restFocus = {
  x: 0,
  y: 0,
  z: restShot.z - restShot.y / Math.tan((-restShot.angleX * Math.PI) / 180),
};
/** How near "look at" and "go to" bring the camera, as parts of its distance at rest. */
const nearness = { f: 0.86, m: 0.62 } as const;

const closeField = 36;
/** How near a close shot comes to the foremost, and how far it stays away at most. */
const [nearest, farthest] = [6.9, 10.4];
/** Beside the outermost, in stage units. */
const margin = 2;

/** Moves the stage's camera in the battle's time. */
export class CameraMan {
  private readonly shot: Shot = { ...restShot };
  private readonly lens: Camera3D;
  private move: Tween | null = null;

  constructor(
    private readonly camera: Node,
    /** Goes along with the camera's place, but not with its turns. */
    private readonly horizon: Node | null,
  ) {
    this.lens = camera.$Camera3D;
    Viewport3D.around(camera)?.node.on(NodeEvent.sizeChanged, this.show, this);
    this.show();
  }

  cut(shot: Partial<Shot>): void {
    this.move?.stop();
    Object.assign(this.shot, shot);
    this.show();
  }

  go(shot: Partial<Shot>, seconds: number, curve: Easing = 'cubicOut'): void {
    this.move?.stop();
    this.move = startInBattle(
      tween(this.shot)
        .bind(this.camera)
        .to(seconds, shot, curve, () => this.show()),
    );
  }

  goHome(seconds: number, curve: Easing = 'cubicInOut'): void {
    this.go(restShot, seconds, curve);
  }

  /**
   * Close to those who act and are struck, a little from below, leaning into the blow; the farther they stand apart, the
   * farther it stays away. `ahead` is 1 towards the right.
   */
  closeOn(points: readonly Point3[], ahead: 1 | -1, seconds: number): void {
    const [left, right] = [Math.min(...points.map(({ x }) => x)), Math.max(...points.map(({ x }) => x))];
    const needed = (right - left) / 2 + margin;
    const away = Math.min(farthest, Math.max(nearest, needed / (Math.tan((closeField * Math.PI) / 360) * seenRatio)));
    const part = (away - nearest) / (farthest - nearest);
    const between = (near: number, far: number) => near + (far - near) * part;
    this.go(
      {
        x: (left + right) / 2,
        y: between(2.7, 4.6),
        z: Math.max(...points.map(({ z }) => z)) + away,
        angleX: between(-6.5, -13),
        angleY: -2 * ahead,
        angle: between(-3, -1.5) * ahead,
        field: closeField,
      },
      seconds,
    );
  }

  /** A turn towards one side, as when a mother ship fires at it; `ahead` is 1 towards the right. */
  leanTo(ahead: 1 | -1, seconds: number): void {
    this.go({ ...restShot, x: 0.75 * ahead, y: 5.4, z: 11, angleX: -15.2, angle: 1.5 * ahead }, seconds);
  }

  /** What a skill's animation asks for; `focus` is the point that its type names. */
  perform({ type, time, rx, ry, rz, x, y, z, depth, curve }: CameraAction, focus: Point3): void {
    const seconds = time / 30;
    const easing = curve || 'fade';
    if (type === '0') {
      this.goHome(seconds, easing);
      return;
    }
    const from = type.startsWith('d') ? this.shot : this.before(focus, nearness[type[0] as 'f' | 'm'] - depth);
    const turned = { angleX: from.angleX + rx, angleY: from.angleY + ry, angle: from.angle + rz };
    this.go({ ...turned, x: from.x + x, y: from.y + y, z: from.z + z }, seconds, easing);
  }

  /** As the resting camera sees the middle of the ground, but nearer. */
  private before({ x, y, z }: Point3, part: number): Shot {
    return {
      ...restShot,
      x: x + (restShot.x - restFocus.x) * part,
      y: y + (restShot.y - restFocus.y) * part,
      z: z + (restShot.z - restFocus.z) * part,
    };
  }

  /** A wide screen sees more at its sides, a narrow one above and below. */
  private show(): void {
    const { x, y, z, angleX, angleY, angle, field } = this.shot;
    const { camera, lens, horizon } = this;
    camera.setPosition(x, y, z);
    Object.assign(camera, { angleX, angleY, angle });
    horizon?.setPosition(x, y, z);
    const { width, height } = Viewport3D.around(camera)!.node;
    const narrow = height > 0 ? Math.max(1, (seenRatio * height) / width) : 1;
    lens.fov = (Math.atan(Math.tan((field * Math.PI) / 360) * narrow) * 360) / Math.PI;
  }
}
