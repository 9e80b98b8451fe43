/*
 * Paints a workshop in which a machine stands on a round-cornered platform between two pairs of
 * lit arms. The rig is built once as solids when the module loads, while the picture is put
 * together on each call. Layers go from back to front, so the machine, drawn after the rig, covers
 * whatever of the platform, arms and crew lies behind it.
 */
import { hall, haze, motes, pillars, room } from '../places/hall';
import { beam, block, crew, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, type Solid, turn } from '../solids/solid';
import { unitShapes } from '../units/portrait';

/** Arms that reach for whoever stands between them, each with a light of its own. */
const arm = (side: number, high: number, reach: number): Solid[] => [
  ...loft(steel, [high, 26, 26, side * 214, -30, 7], [high - 40, 34, 34, side * 222, -30, 9]),
  ...turn(block(steel, side * 172, high - 14, -24, reach, 13, 16, 3), [0, 0, side * 9], [side * 214, high, 0]),
  ...block(beam, side * (214 - reach), high - 26, -16, 18, 20, 16, 4),
];

/**
 * The platform is three slabs, each starting where the one below ends: -26 to -6, a strip of light
 * to -3, and the top plate up to 2. The side of -1 or 1 mirrors columns and arms, so both halves
 * change together.
 */
const rig: Solid[] = [
  ...block(steel, 0, -26, 0, 380, 20, 210, 60),
  ...block(beam, 0, -6, 0, 330, 3, 176, 52),
  ...block(steel, 0, -3, 0, 310, 5, 162, 48),
  ...[-1, 1].flatMap((side) => [
    ...block(steel, side * 236, -26, -40, 44, 520, 52, 12),
    ...[60, 190, 320].flatMap((high) => block(beam, side * 212, high, -16, 6, 74, 6)),
    ...arm(side, 470, 92),
    ...arm(side, 250, 58),
    ...block(glowLamp, side * 236, 494, -40, 30, 10, 34, 6),
  ]),
  ...crew(-150, 96, 1, 150),
  ...crew(164, 92, 3, 205),
  ...crew(118, 112, 4, 190),
];

/** Where the guild rebuilds machines: one of them stands between the arms. */
export function laboratory(): string {
  const place = { rim: '#8ff0ff', floor: '#1c6f8a' };
  const seen = turn(rig, [12, 0, 0]);
  return room(
    hall(['#0a1722', '#17384a'], ['#1d4658', '#0c1a26'], 500) +
      pillars('#2f8fa8') +
      haze(560, 380, 520, '#4fd1e8', 0.34) +
      `<g transform="translate(560 616)"><defs>${halosOf(seen)}</defs>${drawSolids(seen, { place, grain: 0.6 })}</g>` +
      `<g transform="translate(560 606) scale(.6)">${unitShapes('21401', { rim: '#a8f4ff', floor: '#35d3f2' }, 1.2)}</g>` +
      motes(60, '#a8f4ff', 6, 0.8),
  );
}
