/** The ground of the guild war: each stronghold owns what is nearest to it. */
interface Spot {
  x: number;
  z: number;
  size?: string;
}

type At = readonly [x: number, z: number];

const scale = 0.86;
const flat = Math.sin((38 * Math.PI) / 180);
const [left, up] = [-128, -24];

/** From the ground to the screen, from its middle to the right and upwards. */
export const groundOnScreen = ({ x, z }: Pick<Spot, 'x' | 'z'>): { x: number; y: number } => ({
  x: left + x * scale,
  y: up - z * flat * scale,
});

const edges: At[] = [
  [-900, -760],
  [1200, -760],
  [1200, 800],
  [-900, 800],
];

/** Large ones own more than their half. */
const shareOf = (own: Spot, other: Spot) => (own.size === other.size ? 0.5 : own.size === 'small' ? 0.43 : 0.57);

/** The part of the shape that lies on the side of `own`. */
function nearer(shape: At[], own: Spot, other: Spot): At[] {
  const share = shareOf(own, other);
  const [dx, dz] = [other.x - own.x, other.z - own.z];
  const side = ([x, z]: At) => (x - own.x - dx * share) * dx + (z - own.z - dz * share) * dz;
  return shape.flatMap((a, i): At[] => {
    const b = shape[(i + 1) % shape.length];
    const [from, to] = [side(a), side(b)];
    const part = from / (from - to);
    const cross: At[] = from * to < 0 ? [[a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part]] : [];
    return from <= 0 ? [a, ...cross] : cross;
  });
}

export const groundsOf = (spots: readonly Spot[]): At[][] =>
  spots.map((own) => spots.reduce((shape, other) => (other === own ? shape : nearer(shape, own, other)), edges));

const isIn = (x: number, z: number, shape: readonly At[]) =>
  shape.every(([ax, az], i) => {
    const [bx, bz] = shape[(i + 1) % shape.length];
    return (bx - ax) * (z - az) - (bz - az) * (x - ax) >= 0;
  });

interface Border {
  from: At;
  to: At;
  /** Whose ground begins behind it; -1 at the edge of the map. */
  neighbour: number;
}

/** The sides of each ground, with who lives next door. */
export const bordersOf = (grounds: readonly At[][]): Border[][] =>
  grounds.map((shape) => {
    const [cx, cz] = [0, 1].map((axis) => shape.reduce((sum, one) => sum + one[axis], 0) / shape.length);
    return shape.map((from, i) => {
      const to = shape[(i + 1) % shape.length];
      const [mx, mz] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
      const far = Math.hypot(mx - cx, mz - cz);
      const [px, pz] = [mx + ((mx - cx) / far) * 6, mz + ((mz - cz) / far) * 6];
      return { from, to, neighbour: grounds.findIndex((ground) => ground !== shape && isIn(px, pz, ground)) };
    });
  });
