import { type CameraAction, parseCameraAction } from '../battle/stage/camera/cameraAction';
import type { Point } from '../engine/node/matrix';
import type { Point3 } from '../engine/space/matrix3d';
import { gridPoint } from './grid/gridPoints';
import { layouts } from './layouts';

type Side = 1 | 2;

/**
 * Perspective draws what is far away together. So the columns spread with each of the seven steps into the depth, and
 * far units are drawn larger, and all twelve can be read.
 */
const columns = [
  { x: 2.2, spread: 0 },
  { x: 4.15, spread: 0.035 },
  { x: 5.85, spread: 0.055 },
] as const;
const depths = [1.3, 0.5, -0.5, -1.6, -2.8, -4.2, -5.8] as const;
const growth = 0.055;

/** Column and step into the depth of the places 1 to 10. */
const steps = [
  [0, 1],
  [0, 3],
  [0, 5],
  [1, 0],
  [1, 2],
  [1, 4],
  [1, 6],
  [2, 1],
  [2, 3],
  [2, 5],
] as const;

function pointOf(side: Side, [column, step]: (typeof steps)[number]): Point3 {
  const { x, spread } = columns[column];
  return { x: x * (1 + step * spread) * (side === 1 ? -1 : 1), y: 0, z: depths[step] };
}

const pointsOf = (side: Side): Readonly<Record<number, Readonly<Point3>>> =>
  Object.fromEntries(steps.map((step, index) => [index + 1, pointOf(side, step)]));

/** The layouts, and where everything stands on the battle's stage: x right, y up, z towards the viewer. */
export class FormationCfg {
  /** From the units of skeletons and tables to those of the stage. */
  static readonly SCALE_TO_3D = 0.009;
  /** The point of each place, by side. Copy it before you change it. */
  static readonly TEAM_POS_MAP = { 1: pointsOf(1), 2: pointsOf(2) } as const;
  static readonly CAMERA_SRC_POS: Readonly<Point3> = { x: 0, y: 5.7, z: 11.4 };
  static readonly CAMERA_SRC_ANGLE: Readonly<Point3> = { x: -16.2, y: 0, z: 0 };
  static readonly CAMERA_FIELD = 38;
  /** In the design's units: a narrower screen shows everybody smaller, so that the outermost stand in it whole. */
  static readonly WIDTH_IN_SIGHT = 1400;
  /** How units gather speed and stop on their way to a target and back. */
  static readonly MOVE_EASING = 'quadInOut';

  static getFormationPosList(layout: number): readonly number[] {
    return layouts[layout] ?? layouts[1];
  }

  static isFormationPos(layout: number, position: number): boolean {
    return FormationCfg.getFormationPosList(layout).includes(position);
  }

  /** Drawing order on the formation screen: whoever stands lower is nearer. */
  static getHeroZIndex(layout: number, position: number): number {
    return FormationCfg.getZIndexByPosition(layout, gridPoint(1, position));
  }

  /** The same for a unit on its way, whose feet are at that point. */
  static getZIndexByPosition(_layout: number, { y }: Point): number {
    return Math.round(1000 - y);
  }

  static getHeroPosition(_layout: number, side: Side, position: number): Point3 {
    return { ...(FormationCfg.TEAM_POS_MAP[side][position] ?? FormationCfg.getTeamCenter3DPos(side)) };
  }

  static getHeroScale(_layout: number, _side: Side, position: number): number {
    const [, step] = steps[position - 1] ?? steps[1];
    return 1 + step * growth;
  }

  static getTeamCenter3DPos(side: Side): Point3 {
    const { x } = FormationCfg.TEAM_POS_MAP[side][5];
    return { x, y: 0, z: FormationCfg.TEAM_POS_MAP[side][2].z };
  }

  /** What a "camera" event of a skill asks for; null when it can't be read. */
  static parseEventString(value: string): CameraAction | null {
    return parseCameraAction(value);
  }

  static getCenter3DPos(): Point3 {
    return { x: 0, y: 0, z: FormationCfg.TEAM_POS_MAP[1][2].z };
  }
}
