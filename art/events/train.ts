/*
 * Builds a train, its track and a container yard at sunset out of solids, and draws them as SVG. A
 * vehicle is a list of blocks and lofts that passes through `aslant`, which shears and tilts it,
 * and then through `drawn`, which lifts it into the light and sets the frame. The track and the
 * yard go through the same `aslant`, so their slopes agree with the train's. In the solids y grows
 * upwards from the top of the rails at 0, in SVG it grows downwards.
 */
import { skyDefs, stars } from '../backgrounds/sky';
import type { Tones } from '../draw/palette';
import { armour, joints, tones } from '../draw/palette';
import { downGradient, group, line, path, roundGradient, svg } from '../draw/svg';
import { beam, block, crew, fire, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { everywhere, place, steps } from './place';

/** A train with supplies has come in, while the sun sets behind the yard. */

const sunset: PlaceLight = { rim: '#ffb57a', floor: '#7a5468' };
const paper: Tones = { dark: '#e0d4b4', mid: '#f2e9d0', light: '#fffaf0' };
const amber = tones(32, 78, 46);
const green = tones(152, 26, 38);

/** From a little above, and so far aslant that everything on the rails shows its front while it stays in line. */
const aslant = (solids: readonly Solid[]): Solid[] =>
  turn(
    solids.map((solid) => ({ ...solid, corners: solid.corners.map(([x, y, z]) => [x + z * 0.34, y, z]) }) as Solid),
    [18, 0, 0],
  );

/** What is low stands in the shade of a place: so high up is the evening light. */
const light = 300;

/**
 * The lift by `light` is for the shading, and the view takes it back. For the wagon the ground
 * lands at y -300 and the view runs from 12 - 150 - 300 = -438 down to -288, so `foot` is the
 * strip of 12 units left free below the ground.
 */
const drawn = (solids: Solid[], width: number, height: number, foot: number) => {
  const seen = move(aslant(solids), [0, light, 0]);
  return svg(
    { width, height, view: [-width / 2, foot - height - light, width, height] },
    `<defs>${halosOf(seen)}</defs>${drawSolids(seen, { place: sunset })}`,
  );
};

/** Half of the way between the rails. */
const gauge = 30;

/**
 * The wheel is built lying flat, as three discs stacked from 0 to 13, and then set upright by the
 * quarter turn. Moving it up by its own radius makes it touch y 0, the top of the rail. Starting
 * at z 26, its 8 thick tyre reaches to 34 and so is centred on the rail at 30.
 */
const wheel = (x: number, r: number): Solid[] => {
  const round = (paint: Paint, radius: number, from: number, to: number) =>
    loft(paint, [to, radius * 2, radius * 2, 0, 0, radius * 0.58], [from, radius * 2, radius * 2, 0, 0, radius * 0.58]);
  const lying = [...round(joints, r, 0, 8), ...round(steel, r * 0.68, 8, 10), ...round(armour, r * 0.26, 10, 13)];
  return move(turn(lying, [90, 0, 0]), [x, r, gauge - 4]);
};

/** A container on wheels, its number of points on a plate; what it brings stands on top. */
const wagon = () =>
  drawn(
    [
      ...block(joints, 0, 24, 0, 208, 7, 12),
      ...[-64, -30, 30, 64].flatMap((x) => wheel(x, 15)),
      ...block(steel, 0, 28, 0, 182, 10, 62),
      ...block(green, 0, 38, 0, 174, 68, 60, 4),
      ...steps(8, -77, 22).flatMap((x) => block(green, x, 42, 31, 8, 60, 3)),
      ...block(paper, 0, 52, 35, 158, 34, 3),
      ...block(steel, 0, 106, 0, 182, 7, 68, 4),
      ...block(joints, 0, 113, 0, 160, 1, 52),
    ],
    212,
    150,
    12,
  );

/**
 * Negative x is the front: the plough and the lamp are there, the driver's cabin is at 62. Parts
 * that stand on one another repeat each other's heights, such as 48 + 62 = 110 for the hood and
 * the plate on it, so a change to one height has to be carried upwards.
 */
const engine = () =>
  drawn(
    [
      ...block(joints, 98, 24, 0, 40, 7, 12),
      ...[-58, -14, 30, 74].flatMap((x) => wheel(x, 20)),
      // the plough
      ...loft(steel, [46, 16, 64, -96], [8, 44, 78, -104]),
      ...block(amber, -92, 46, 0, 12, 8, 70),
      ...block(steel, 6, 34, 0, 190, 14, 66),
      ...steps(9, -74, 20).flatMap((x, i) => block(i % 2 ? joints : amber, x, 36, 33, 20, 9, 2)),
      // the machine under its hood
      ...block(amber, -34, 48, 0, 116, 62, 56, 10),
      ...block(armour, -34, 110, 0, 104, 7, 44, 8),
      ...steps(5, -66, 15).flatMap((x) => block(joints, x, 62, 28, 9, 34, 2)),
      ...block(fire, -36, 54, 29, 74, 4, 2),
      ...loft(joints, [156, 34, 34, -62, 0, 10], [146, 34, 34, -62, 0, 10], [117, 20, 20, -62, 0, 6]),
      ...block(fire, -62, 156, 0, 20, 2, 20, 6),
      ...block(steel, -16, 117, 0, 30, 12, 26, 6),
      // its lamp
      ...block(steel, -95, 76, 0, 8, 30, 34, 8),
      ...block(glowLamp, -101, 80, 0, 5, 22, 24, 6),
      // where the driver sits
      ...block(amber, 62, 48, 0, 70, 96, 66, 8),
      ...block(armour, 62, 96, 0, 74, 6, 70, 8),
      ...block(glowLamp, 50, 108, 33, 22, 26, 2),
      ...block(glowLamp, 78, 108, 33, 16, 26, 2),
      ...block(beam, 26, 112, 0, 2, 22, 40),
      ...block(steel, 62, 144, 0, 92, 9, 82, 12),
      ...block(armour, 66, 153, 0, 40, 8, 36, 8),
      ...loft(steel, [204, 2, 2, 84], [153, 5, 5, 84]),
    ],
    232,
    250,
    12,
  );

/** The train stands on them, wherever the screen's lower edge is. */
const rails = () => {
  // The layers are counted down from the wheels: the rail ends at y 0, its foot at -8 sinks one
  // unit into the sleepers, which reach from -12 to -7, and these lie on the bed from -16 to -12.
  const track = aslant([
    ...block(tones(16, 14, 17), 0, -16, 0, 1800, 4, 136),
    ...steps(38, -870, 46).flatMap((x) => block(tones(20, 30, 30), x, -12, 0, 20, 5, 104)),
    ...[-gauge, gauge].flatMap((z) => [...block(joints, 0, -8, z, 1800, 5, 8), ...block(armour, 0, -3, z, 1800, 3, 5)]),
  ]);
  // The track is not lifted as the vehicles are, so it is shaded as something low, and the view
  // needs no correction: y 0, the top of the rails, is 24 units below its upper edge.
  return svg({ width: 1700, height: 64, view: [-850, -24, 1700, 64] }, drawSolids(track, { place: sunset }));
};

/** Stacked containers, two of them long. */
const stack = (x: number, z: number, ...hues: number[]): Solid[] =>
  hues.flatMap((hue, i) => {
    const paint = tones(hue, 38, 36);
    // A tier is 62 high for a container of 60, which leaves a gap of 2, and odd tiers are pushed
    // 14 to the right. The third hue of a stack at x -240 therefore stands at y 124 and x -240
    // again.
    const [y, at] = [i * 62, x + (i % 2) * 14];
    return [
      ...block(paint, at, y, z, 170, 60, 70, 3),
      ...steps(7, at - 72, 24).flatMap((rib) => block(paint, rib, y + 5, z + 36, 9, 50, 3)),
    ];
  });

const mast = (x: number): Solid[] => [
  ...block(steel, x, 0, -120, 14, 330, 14, 4),
  ...block(steel, x + 36, 306, -120, 100, 8, 10),
  ...block(glowLamp, x + 62, 298, -120, 34, 8, 16, 3),
];

export const railYard = () => {
  const yard = move(
    aslant([
      ...stack(-760, -230, 206, 24, 150),
      ...stack(-560, -230, 42, 268),
      ...stack(-240, -250, 150, 206, 8, 42),
      ...stack(-44, -230, 24, 206),
      ...stack(330, -250, 268, 42, 206),
      ...stack(530, -230, 8),
      ...stack(760, -250, 206, 150, 24),
      ...[-660, -150, 210, 640].flatMap(mast),
      ...crew(150, -150, 2, 40),
      ...crew(176, -158, 4, -50),
    ]),
    [0, light, 0],
  );
  // The sun's ellipse reaches down to y 752, and the ground, painted after it, cuts it off at the
  // horizon of 478. Adding `light` to the group's 566 undoes the lift of the yard. The tilt then
  // raises what is far back: a stack at z -230 has its foot about 71 higher, near 495 and so still
  // on the ground.
  return place(
    `<defs>${skyDefs}${halosOf(yard)}</defs>` +
      downGradient('dusk', [0, '#141c38'], [0.34, '#3c3f70'], [0.52, '#b8687a'], [0.62, '#ffb27a']) +
      roundGradient('sun', [
        [0, '#fff2d0'],
        [0.14, '#ffd08a', 0.95],
        [0.45, '#ff9a5a', 0.35],
        [1, '#ff9a5a', 0],
      ]) +
      downGradient('ground', [0, '#6a4a50'], [0.2, '#3a3040'], [1, '#100e18']) +
      path(everywhere, 'url(#dusk)') +
      stars(160, [-210, -120, 1700, 330], 5) +
      '<ellipse cx="470" cy="452" rx="520" ry="300" fill="url(#sun)"/>' +
      path('M-210 478H1490V840H-210Z', 'url(#ground)') +
      line('M-210 506H1490M-210 548H1490M-210 700H1490', '#100e18', 2, 'stroke-opacity=".4"') +
      group(`translate(720 ${566 + light})`, drawSolids(yard, { place: sunset, grain: 0.4 })),
  );
};

export const trainPieces: Record<string, () => string> = { wagon, engine, rails };
