import type { Vec3 } from '../../src/engine/space/ModelData';
import { joints, mixColors, tierColor, tones } from '../draw/palette';
import { path, roundGradient, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { loft, mirror, move, type Paint, type Solid, turn } from '../solids/solid';

const steel = { dark: '#1c2b3b', mid: '#3c556d', light: '#7b98b3' };
const white = { dark: '#8ea2b4', mid: '#c6d3de', light: '#f6f9fb' };
const trim = tones(206, 62, 40, 13);
const lamp: Paint = { dark: '#1c8fae', mid: '#43d7f4', light: '#d2fbff', glow: true };
const place = { rim: '#9fe6ff', floor: '#2f9fc0' };
/** What stands low is drawn in the dark; the lab is bright. */
const lift = 400;

const drawn = (solids: Solid[], angle = 18) => {
  const seen = move(turn(solids, [angle, 0, 0]), [0, lift, 0]);
  return `<defs>${halosOf(seen)}</defs><g transform="translate(0 ${lift})">${drawSolids(seen, { place })}</g>`;
};

const plate = (paint: Paint, y: number, tall: number, wide: number, rise = 0) =>
  loft(paint, [y + tall, wide - rise, wide - rise, 0, 0, (wide - rise) * 0.29], [y, wide, wide, 0, 0, wide * 0.29]);

/** A link of an arm: from a point, so long, turned away from upright. */
const link = (paint: Paint, [x, y, z]: Vec3, long: number, thick: number, angle: number) =>
  move(turn(loft(paint, [long, thick * 0.72, thick * 0.72], [0, thick, thick]), [0, 0, angle]), [x, y, z]);

/** An arm that reaches over the bench from the right. */
function arm(light: Paint): Solid[] {
  return [
    ...loft(joints, [54, 26, 30, 74, -6], [18, 34, 38, 74, -6]),
    ...link(white, [76, 46, -6], 84, 20, -16),
    ...loft(steel, [138, 24, 26, 99, -6], [116, 24, 26, 99, -6]),
    ...link(white, [98, 128, -6], 58, 16, 56),
    ...link(trim, [50, 160, -6], 20, 20, 118),
    ...link(light, [33, 151, -6], 9, 8, 118),
  ];
}

const benchView = [-120, -196, 240, 262] as const;

/** A workstation without what it works on. */
function bench(isOpen: boolean): string {
  const glow: Paint = isOpen ? lamp : steel;
  const solids = [
    ...plate(joints, 0, 10, 206, 6),
    ...plate(steel, 10, 14, 186, 10),
    ...plate(trim, 24, 7, 136, 8),
    ...plate(glow, 31, 3, 92, 2),
    ...arm(glow),
    ...mirror(arm(glow)),
  ];
  const [, , width, height] = benchView;
  return svg({ width, height, view: benchView }, drawn(solids));
}

/** What is looked into: a block of unit data that hangs in the light, of a tier's colour. */
function data(tier: number): string {
  const color = tierColor(tier);
  const body: Paint = { dark: mixColors(color, '#0b121b', 0.5), mid: color, light: mixColors(color, '#ffffff', 0.5) };
  const core: Paint = { dark: color, mid: mixColors(color, '#ffffff', 0.55), light: '#ffffff', glow: true };
  const solids = turn(
    [
      ...loft(body, [34, 20, 14, 0, 0, 5], [20, 46, 22, 0, 0, 8], [-20, 46, 22, 0, 0, 8], [-34, 20, 14, 0, 0, 5]),
      ...loft(core, [10, 26, 4, 0, 12], [2, 26, 4, 0, 12]),
      ...loft(core, [-4, 16, 4, 0, 12], [-10, 16, 4, 0, 12]),
      ...loft(steel, [24, 52, 26, 0, 0, 8], [18, 52, 26, 0, 0, 8]),
      ...loft(steel, [-18, 52, 26, 0, 0, 8], [-24, 52, 26, 0, 0, 8]),
    ],
    [0, -28, 0],
  );
  return svg(
    { width: 120, height: 120, view: [-60, -60, 120, 120] },
    roundGradient('g', [
      [0, color, 0.6],
      [0.5, color, 0.16],
      [1, color, 0],
    ]) +
      path('M-60 -60H60V60H-60Z', 'url(#g)') +
      drawn(solids, 10),
  );
}

/** What the research lab is built of. */
export const researchPieces: Record<string, () => string> = {
  bench: () => bench(true),
  benchShut: () => bench(false),
  data1: () => data(2),
  data2: () => data(4),
  data3: () => data(5),
};
