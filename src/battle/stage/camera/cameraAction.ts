/** What a "camera" event of a skill asks for. Side 2 gets `x` and `ry` mirrored. */
export interface CameraAction {
  /**
   * "0" back to rest, "1" the mask goes, "d1" and "d2" a shift across the picture or in space, "f1" to "f6" looks at the
   * caster, the enemy, the stage's centre, the own side, the enemy's side or the place of the move, "m1" to "m6" goes there:
   * the place of the move, the enemy, the centre, the own side, the enemy's side, midway between caster and target.
   */
  type: string;
  /** In frames of 1/30 s. */
  time: number;
  /** Degrees on top of the camera's own. */
  rx: number;
  ry: number;
  rz: number;
  /** Stage units. */
  x: number;
  y: number;
  z: number;
  /** How much nearer it goes, as a part of the way. */
  depth: number;
  /** The number of an easing curve; 0: the stage's own. */
  curve: number;
}

/** "type,frames" and then, as far as needed, "rx,ry,rz,x,y,z,depth,curve"; null when there is no such camera action. */
export function parseCameraAction(value: string): CameraAction | null {
  const [type, ...rest] = value.split(',').map((part) => part.trim());
  if (!/^(0|1|d[12]|[fm][1-6])$/.test(type)) return null;
  const numbers = rest.map((part) => Number(part || 0));
  if (numbers.some(Number.isNaN)) return null;
  const [time = 0, rx = 0, ry = 0, rz = 0, x = 0, y = 0, z = 0, depth = 0, curve = 0] = numbers;
  return { type, time, rx, ry, rz, x, y, z, depth, curve };
}
