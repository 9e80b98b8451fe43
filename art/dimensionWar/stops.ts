/*
 * Builds a stop of the map from solids: a plinth, and on it whatever its kind calls for. The look
 * then alters it, with a glowing edge for a stop in reach and faded paint for one far away. Last
 * it is turned, tipped and drawn into a box whose size comes from the map's own view, so picture
 * and map agree. The stone tones also serve the gate.
 */
import { stopView } from '../../src/pve/dimensionWar/map/mapView';
import { mixColors, type Tones, tones } from '../draw/palette';
import { svg } from '../draw/svg';
import { beam, block, crew, fire, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, type Paint, type Solid, turn } from '../solids/solid';

export const stone: Tones = { dark: '#16242a', mid: '#33505a', light: '#7fa4ac' };
export const pale: Tones = { dark: '#8fa3a8', mid: '#cfdcdc', light: '#ffffff' };
const lime: Paint = { dark: '#5fae2a', mid: '#9be84a', light: '#efffc8', glow: true };
const cloth = tones(16, 70, 52);
const yellow = tones(40, 84, 48, 14);

/** What stands at a stop tells its kind. Its plinth is 150 wide; 0, 0 is the middle of its top. */
const furniture: Record<string, () => Solid[]> = {
  // Also stands in for a kind that isn't listed, which leaves a bare plinth.
  none: () => [],
  // A gantry: two posts carry a beam at 96, and the steel bar hangs from it, from 96 down to 52,
  // above the patient.
  repair: () => [
    ...[-1, 1].flatMap((side) => [
      ...block(yellow, side * 46, 0, -20, 10, 96, 10),
      ...block(glowLamp, side * 46, 60, -14, 6, 18, 3),
    ]),
    ...block(yellow, 0, 96, -20, 116, 11, 12),
    ...block(steel, 8, 52, -20, 7, 44, 7),
    ...loft(pale, [54, 22, 18, 8, -20, 4], [34, 30, 24, 8, -20, 6]),
    ...block(steel, 0, 0, -10, 60, 12, 40, 6),
    ...crew(-16, 26, 1, 20),
    ...crew(26, 24, 3, -40),
  ],
  revive: () => [
    ...loft(pale, [10, 70, 60, 0, 0, 18], [0, 86, 74, 0, 0, 22]),
    ...loft(beam, [104, 14, 14, 0, 0, 4], [60, 36, 34, 0, 0, 10], [12, 28, 26, 0, 0, 8]),
    ...[-1, 1].flatMap((side) => loft(pale, [84, 8, 10, side * 34, -6, 2], [0, 14, 18, side * 40, -6, 4])),
  ],
  support: () => [
    ...block(steel, 0, 0, 0, 96, 10, 70, 12),
    ...loft(tones(206, 62, 46), [64, 20, 26, -8, 0, 6], [30, 70, 40, 0, 0, 12], [10, 60, 34, 0, 0, 10]),
    ...loft(pale, [46, 96, 14, 0, -6, 5], [38, 110, 18, 0, -6, 5]),
    ...block(glowLamp, 22, 30, 21, 16, 9, 2),
    ...crew(-36, 34, 2, 10),
  ],
  // The awning is five strips, each 22 wide and set 22 apart, in turn cloth and pale. They are
  // tilted about one shared point, so they stay in one plane.
  shop: () => [
    ...block(tones(28, 46, 34), 0, 0, 12, 104, 30, 30, 2),
    ...[-1, 1].flatMap((side) => block(steel, side * 48, 0, -12, 5, 84, 5)),
    ...[0, 1, 2, 3, 4].flatMap((i) =>
      turn(block(i % 2 ? pale : cloth, -44 + i * 22, 74, 6, 22, 6, 58), [16, 0, 0], [0, 74, 6]),
    ),
    ...block(fire, -24, 30, 12, 12, 12, 10, 3),
    ...block(lime, 8, 30, 12, 10, 16, 10, 3),
    ...block(glowLamp, 34, 30, 12, 16, 9, 12, 3),
    ...crew(10, -8, 0, 0, 8),
  ],
};

/** Far from the player it has lost most of its colour. */
const sunk = ({ dark, mid, light }: Paint): Paint => ({
  dark: mixColors(dark, '#0a1a20', 0.55),
  mid: mixColors(mid, '#17303a', 0.55),
  light: mixColors(light, '#2f525c', 0.55),
});

/** A stop; lit round its edge when it can be reached. */
export function stop(kind: string, look = ''): string {
  // The top lies at height 0, where the furniture starts. The lit band hangs under the lower edge
  // and is 2 wider than it, so it peeps out all round.
  const plinth = [
    ...loft(stone, [0, 138, 118, 0, 0, 34], [-10, 150, 128, 0, 0, 38], [-26, 140, 120, 0, 0, 36]),
    ...(look === 'Lit' ? loft(lime, [-26, 142, 122, 0, 0, 37], [-30, 142, 122, 0, 0, 37]) : []),
  ];
  const standing = [...plinth, ...(furniture[kind] ?? furniture.none)()];
  // Fading copies each solid, because the paints are shared with other stops. What comes back from
  // sunk has just the three tones, so the glow mark is dropped as well.
  const solids = turn(
    turn(look === 'Far' ? standing.map((solid) => ({ ...solid, paint: sunk(solid.paint) })) : standing, [0, 22, 0]),
    [26, 0, 0],
  );
  // Height 0 at the middle of the plinth lands `ground` below the picture's upper edge. The halos
  // are put in first and so lie behind the solids.
  const { width, height, ground } = stopView;
  return svg(
    { width, height, view: [-width / 2, -ground, width, height] },
    halosOf(solids) + drawSolids(solids, { place: { rim: '#c8f088', floor: '#1f5a44' }, edge: 0.6 }),
  );
}
