import type { ModelData, ModelPart } from '../../src/engine/space/ModelData';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { modelPart, plain } from './model';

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
    rail.push(
      ...loft(steel, [0.9, 0.2, 0.2, x, far, 0.04], [0, 0.42, 0.4, x, far, 0.08]),
      ...box(Math.abs(x) % 4 === 1 ? amber : cyan, x, 0.9, far, 0.2, 0.14, 0.2),
    );
  }
  return { parts: [modelPart('rail', rail)] };
}

/** The hall in which a unit is shown, with its turntable (part `zhuanpan`) at the origin. */
export function showroom(): ModelData {
  const steel = plain('#22384b');
  const shade = plain('#15222f');
  const girder = plain('#34495e');
  const hall: Solid[] = [...box(shade, 0, -0.6, -4, 40, 0.4, 30), ...box(plain('#101b27'), 0, 0, -14, 40, 14, 0.6)];
  for (let x = -5; x <= 5; x++) {
    for (let z = -4; z <= 2; z++)
      hall.push(...box((x + z) % 2 ? steel : plain('#1d3042'), x * 3, -0.2, z * 3 - 2, 2.92, 0.16, 2.92));
  }
  for (const side of [-1, 1]) {
    for (let i = 0; i < 5; i++) {
      const z = -12 + i * 4;
      hall.push(...loft(girder, [9, 0.5, 0.7, side * 7.2, z], [0, 0.9, 1, side * 8.4, z]));
      hall.push(...box(i % 2 ? cyan : amber, side * 7.5, 3.4, z + 0.55, 0.1, 1.6, 0.06));
      hall.push(...box(girder, side * 3.6, 8.8, z, 7.4, 0.4, 0.5));
    }
    hall.push(
      ...box(steel, side * 5.6, 0, -5, 1.6, 1.1, 1.2, 0.1),
      ...box(plain('#b5652c'), side * 5.4, 0, -2.6, 1.2, 0.9, 1.2, 0.1),
    );
  }
  hall.push(...box(cyan, 0, 6.4, -13.6, 9, 0.12, 0.1), ...box(steel, 0, 0, -13.5, 10, 6.2, 0.3));
  const disc = (paint: Paint, high: number, r: number, low: number) =>
    loft(paint, [high, r * 2, r * 2, 0, 0, r * 0.586], [low, r * 2, r * 2, 0, 0, r * 0.586]);
  const table = [
    ...disc(girder, 0.12, 2.5, -0.04),
    ...disc(cyan, 0.13, 2.32, 0.1),
    ...disc(plain('#1a2a3a'), 0.15, 2.24, 0.1),
  ];
  for (let i = 0; i < 8; i++)
    table.push(...turn(box(i % 2 ? girder : amber, 0, 0.15, 1.9, 0.5, 0.02, 0.12), [0, i * 45, 0]));
  // The table's top lies at height 0, where the unit stands.
  const lowered = (solids: readonly Solid[]) => move(solids, [0, -0.15, 0]);
  return { parts: [modelPart('hangar', lowered(hall)), modelPart('zhuanpan', lowered(table))] };
}

/** Missiles fly towards +x. */
export function missile(name: string): ModelData {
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
  const burn = [0, 0.1, 0.2].map((time, i) => ({
    time,
    scale: [i === 1 ? 1.25 : 0.9, 1, 1] as [number, number, number],
  }));
  return { parts, clips: { idle: { duration: 0.2, loop: true, parts: { flame: burn } } } };
}
