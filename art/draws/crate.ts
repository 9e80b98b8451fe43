import type { Vec3 } from '../../src/engine/space/ModelData';
import { armour, joints, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { inPerspective, loft, move, type Paint, type Section, type Solid, turn } from '../solids/solid';

/**
 * What a draw is delivered in: plates round a light, closed by clamps. The light and the lamps over the door are pictures
 * of their own, in white, so that the game can colour them.
 */
const plating: Tones = { dark: '#060a10', mid: '#121d28', light: '#34495c' };
const frameSteel: Tones = { dark: '#05080d', mid: '#0d161f', light: '#263a4b' };
const hazard = tones(42, 88, 52);
const bright: Paint = { dark: '#9aa2aa', mid: '#d4d8dc', light: '#ffffff', glow: true };
const warm = { rim: '#ffd98a', floor: '#c07a20' };

/** How large it stands in the dock; 0, 0 lies between its feet. */
const scale = 0.69;
const asSeen = (solids: readonly Solid[]) => inPerspective(turn(solids, [-3, 0, 0]), 1500, 170);

interface Plate {
  solids: Solid[];
  /** Its middle, round which it turns when it flies. */
  middle: Vec3;
}

const rows = [
  [66, 236],
  [250, 470],
  [484, 690],
] as const;

const slab = (paint: Paint, x: number, from: number, to: number, wide: number, deep = 26): Solid[] => {
  const section = (y: number): Section => [y, wide, deep, x, 212, 7];
  return [
    ...loft(paint, section(to), section(from)),
    // a sunk field, so that no plate is plain
    ...loft(frameSteel, [to - 26, wide * 0.62, 6, x, 226, 2], [from + 26, wide * 0.62, 6, x, 226, 2]),
  ];
};

/** Two before the seam and one at each other side that shows, in three rows. */
const plates: Plate[] = rows.flatMap(([from, to]) => {
  const high = (from + to) / 2;
  const front = [-46, 46].map((x) => ({ solids: slab(plating, x, from, to, 80), middle: [x, high, 212] as Vec3 }));
  const sides = [-90, -45, 45, 90].map((angle): Plate => {
    const [s, c] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    return { solids: turn(slab(plating, 0, from, to, 158), [0, angle, 0]), middle: [s * 212, high, c * 212] };
  });
  return [...front, ...sides];
});

const clampAt = (y: number): Solid[] => [
  ...loft(hazard, [y + 20, 74, 22, 0, 240, 6], [y - 20, 74, 22, 0, 240, 6]),
  ...loft(joints, [y + 8, 40, 8, 0, 254, 3], [y - 8, 40, 8, 0, 254, 3]),
];

const foot: Solid[] = [
  ...loft(frameSteel, [62, 470, 470, 0, 0, 138], [22, 500, 500, 0, 0, 146]),
  ...loft(hazard, [22, 506, 506, 0, 0, 148], [10, 506, 506, 0, 0, 148]),
  ...loft(joints, [10, 520, 520, 0, 0, 152], [0, 520, 520, 0, 0, 152]),
];

const lamp = (paint: Paint, x: number) => loft(paint, [734, 34, 10, x, 236, 8], [708, 34, 10, x, 236, 8]);

/** The lid with its hook and three lamps that are out. */
const lid: Solid[] = [
  ...loft(frameSteel, [800, 240, 240, 0, 0, 70], [750, 430, 430, 0, 0, 126], [692, 452, 452, 0, 0, 132]),
  ...loft(plating, [742, 184, 20, 0, 224, 8], [700, 184, 20, 0, 224, 8]),
  ...[-54, 0, 54].flatMap((x) => lamp(joints, x)),
  ...loft(armour, [850, 30, 30, 0, 0, 8], [800, 70, 70, 0, 0, 20]),
  ...loft(joints, [1500, 12, 12], [850, 12, 12]),
];

/** A picture of what stands within these edges of the crate's own space. */
const cut = (body: string, [left, top, width, height]: readonly [number, number, number, number]) =>
  svg({ width: Math.round(width * scale), height: Math.round(height * scale), view: [left, top, width, height] }, body);

/** The lid hangs behind the light, the plates stand before it. */
export const crateLid = () => cut(drawSolids(asSeen(lid), { place: warm }), [-290, -1450, 580, 1480]);

/** Closed and dark; where light may come through it is open. */
export const crate = () =>
  cut(
    drawSolids(asSeen([...foot, ...plates.flatMap(({ solids }) => solids)]), { place: warm }),
    [-290, -860, 580, 890],
  );

/** The light between the plates. */
export const crateLight = () =>
  cut(drawSolids(asSeen(loft(bright, [690, 404, 404, 0, 0, 118], [66, 404, 404, 0, 0, 118]))), [-290, -860, 580, 890]);

/** A small part, in the middle of its picture. */
function part(solids: readonly Solid[], width: number, height: number): string {
  const seen = asSeen(solids);
  const ys = seen.flatMap(({ corners }) => corners.map(([, y]) => y));
  const top = -(Math.min(...ys) + Math.max(...ys)) / 2 - height / 2;
  return cut(drawSolids(seen, { place: warm }), [-width / 2, top, width, height]);
}

export const crateLamp = () => part(lamp(bright, 0), 52, 40);
export const crateClamp = () => part(clampAt(366), 100, 60);

export const flyingPlates = 12;

/** A plate as it comes towards the viewer, turned some way; its light is that of the blast behind it. */
export function flyingPlate(number: number): string {
  const random = randomRow(40 + number);
  const { solids, middle } = plates[(number * 5) % plates.length];
  const spin = [0, 1, 2].map(() => (random() - 0.5) * 130) as unknown as Vec3;
  const [x, y, z] = middle;
  const turned = inPerspective(move(turn(solids, spin, middle), [-x, -y, -z]), 900, 0);
  return cut(drawSolids(turned, { place: warm }), [-170, -170, 340, 340]);
}
