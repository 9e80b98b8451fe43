/*
 * Builds three models from lofted solids: the rail of a deck, a hangar bay with a turntable, and a
 * missile. Each exported function gathers solids in lists, hands them to modelPart under a name
 * and returns the parts; `box` and `plate` make the common shapes. Part names are links: the
 * missile's clip and the flame's `parent` find their parts by them.
 */
import { range } from 'es-toolkit';
import type { ModelData, ModelPart, Vec3 } from '../../src/engine/space/ModelData';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { modelPart, plain } from './model';

/**
 * `y` is the underside, `x` and `z` the middle: width 27 at x = 0 reaches from -13.5 to 13.5.
 */
const box = (
  paint: Paint,
  x: number,
  y: number,
  z: number,
  width: number,
  height: number,
  depth: number,
  cut = 0,
): Solid[] => loft(paint, [y + height, width, depth, x, z, cut], [y, width, depth, x, z, cut]);

const cyan = plain('#4fd1e8', true);
const amber = plain('#ffb52e', true);

/** The rail along the far edge of a battle's deck, with its lamps; sky and deck are pictures. */
export function battleRail(): ModelData {
  const [steel, pale] = [plain('#2f475c'), plain('#3d5a72')];
  const far = -10.9;
  const rail: Solid[] = [...box(pale, 0, 0.62, far, 27, 0.1, 0.1), ...box(pale, 0, 0.3, far, 27, 0.06, 0.08)];
  for (let x = -13; x <= 13; x += 2) {
    // x is odd here, so the remainder is 1 or 3: 1, 5, 9 and 13 get amber, 3, 7 and 11 cyan.
    // Math.abs keeps both halves alike, as -5 % 4 is -1 in JavaScript.
    rail.push(
      ...loft(steel, [0.9, 0.2, 0.2, x, far, 0.04], [0, 0.42, 0.4, x, far, 0.08]),
      ...box(Math.abs(x) % 4 === 1 ? amber : cyan, x, 0.9, far, 0.2, 0.14, 0.2),
    );
  }
  return { parts: [modelPart('rail', rail)] };
}

/** A round plate with so many sides that it turns without a jerk. */
const plate = (paint: Paint, high: number, radius: number, low: number, sides = 32): Solid => {
  const ring = (y: number) =>
    range(sides).map((i): Vec3 => {
      const angle = (i / sides) * 2 * Math.PI;
      return [Math.sin(angle) * radius, y, Math.cos(angle) * radius];
    });
  // The upper ring's corners come first, then the lower ring's. The lower face runs backwards, 63
  // down to 32 for 32 sides, so that both point outwards; the modulo joins the last side to the
  // first.
  return {
    corners: [...ring(high), ...ring(low)],
    faces: [
      range(sides),
      range(sides).map((i) => 2 * sides - 1 - i),
      ...range(sides).map((i) => [i, sides + i, sides + ((i + 1) % sides), (i + 1) % sides]),
    ],
    paint,
  };
};

/** The hall in which a unit is shown, built as the bay of the hangar, with its turntable (part `zhuanpan`) at the origin. */
export function showroom(): ModelData {
  const [steel, post, edge] = [plain('#1b3145'), plain('#2a4560'), plain('#31567a')];
  const [back, side, half] = [-9, 22, 5.4];
  const hall: Solid[] = [
    ...box(plain('#0c1622'), 0, -0.6, 0, 40, 0.4, 30),
    ...box(plain('#21435d'), 0, 0, back - 0.3, 2 * half, 9, 0.4),
    ...[1.6, 3.4, 5.2, 7].flatMap((y) => box(edge, 0, y, back, 2 * half, 0.05, 0.1)),
    ...[-1.9, 1.9].flatMap((x) => box(edge, x, 0, back, 0.06, 9, 0.1)),
  ];
  for (let x = -3; x <= 3; x++) {
    for (let z = -5; z <= 3; z++) hall.push(...box(steel, x * 1.8, -0.2, z * 1.8, 1.76, 0.16, 1.76));
  }
  for (const way of [-1, 1]) {
    hall.push(...box(plain('#1a3046'), way * (half + 0.4), 0, back + side / 2, 0.6, 9, side));
    for (let i = 0; i < 6; i++) {
      const z = back + 1.2 + i * 2.6;
      hall.push(
        ...loft(post, [9, 0.5, 0.8, way * half, z, 0.1], [0, 0.7, 1, way * half, z, 0.1]),
        ...(i % 2 ? [] : box(cyan, way * (half - 0.34), 1.5, z, 0.06, 4.2, 0.12)),
      );
    }
  }
  const pale = plain('#d8f3ff', true);
  hall.push(...[-1.5, 1.5].flatMap((x) => box(pale, x, 8.2, -3, 0.9, 0.1, 5)));
  // Each disc is higher and narrower than the one before, which leaves a ring of the lower one in
  // sight: the cyan one shows from 1.99 to 2.05.
  const table = [
    plate(post, 0.02, 2.36, -0.12),
    plate(cyan, 0.03, 2.05, 0),
    plate(plain('#16283a'), 0.05, 1.99, 0),
    plate(plain('#2f6f88'), 0.06, 1.62, 0),
    plate(plain('#1d3448'), 0.07, 1.59, 0),
    ...range(12).flatMap((i) => turn(box(cyan, 0, 0.05, 1.8, 0.42, 0.02, 0.05), [0, i * 30, 0])),
  ];
  // The table's top lies at height 0, where the unit stands.
  const lowered = (solids: readonly Solid[]) => move(solids, [0, -0.07, 0]);
  // Both parts sink by 0.07, the height of the topmost disc, so the table keeps its seat in the
  // floor.
  return { parts: [modelPart('hangar', lowered(hall)), modelPart('zhuanpan', lowered(table))] };
}

/** Missiles fly towards +x. */
export function missile(name: string): ModelData {
  // The name's digits pick the colour: 12 % 3 = 0 gives the first. Without digits Number('') is 0,
  // and `|| 1` leads to the second.
  const color = ['#c9413a', '#3f86d8', '#e0a02c'][(Number(name.replace(/\D/g, '')) || 1) % 3];
  const along = (paint: Paint, ...sections: Parameters<typeof loft>[1][]) =>
    turn(loft(paint, ...sections), [0, 0, -90]);
  const body = [
    ...along(plain(color), [0.42, 0.02, 0.02, 0, 0, 0.005], [0.28, 0.12, 0.12, 0, 0, 0.03]),
    ...along(plain('#e4eaf0'), [0.28, 0.12, 0.12, 0, 0, 0.03], [-0.26, 0.13, 0.13, 0, 0, 0.03]),
    ...along(plain(color), [0.06, 0.135, 0.135, 0, 0, 0.03], [-0.02, 0.135, 0.135, 0, 0, 0.03]),
    ...along(plain(color), [-0.1, 0.01, 0.14], [-0.3, 0.012, 0.4]),
    ...along(plain(color), [-0.1, 0.14, 0.01], [-0.3, 0.4, 0.012]),
  ];
  const flame = along(amber, [-0.26, 0.1, 0.1, 0, 0, 0.03], [-0.62, 0.01, 0.01, 0, 0, 0.002]);
  const parts: ModelPart[] = [modelPart('missile', body), modelPart('flame', flame, { parent: 'missile' })];
  // The first and last keys are equal, so the loop closes without a jump.
  const burn = [0, 0.1, 0.2].map((time, i) => ({
    time,
    scale: [i === 1 ? 1.25 : 0.9, 1, 1] as [number, number, number],
  }));
  return { parts, clips: { idle: { duration: 0.2, loop: true, parts: { flame: burn } } } };
}
