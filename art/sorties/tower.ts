import { drillColor } from '../../src/pve/drill/drills';
import { mixColors, type Tones, tones } from '../draw/palette';
import { downGradient, path, roundGradient, short, svg } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { standingSolids } from '../units/portrait';

/** The drill tower from inside: a round shaft, open above, with a lift for each drill on its wall. */

const steel: Tones = { dark: '#1a2936', mid: '#3d566c', light: '#8fb0c4' };
const dark: Tones = { dark: '#101a24', mid: '#223344', light: '#3f586c' };

/** Rings of the wall, seen from below their middle: they bend the more the higher they are. */
function shaft(): string {
  // A quadratic curve passes midway between its ends and its control point, so the middle of a
  // ring stays close to y while its ends move by the bend. At y = -60 the bend is 127 and the ends
  // hang low; at 430 it is 0; below that it turns negative and the ring sags the other way.
  const ring = (y: number, isBright: boolean) => {
    const bend = (430 - y) * 0.26;
    const [near, far] = [bend * 1.04, bend];
    return path(
      `M-230 ${short(y + near)}Q640 ${short(y - far)} 1510 ${short(y + near)}V${short(y + 7 + near)}Q640 ${short(y + 7 - far)} -230 ${short(y + 7 + near)}Z`,
      isBright ? '#4f7f96' : '#0d1c28',
      'opacity=".45"',
    );
  };
  // The seams fan out downwards: 112 apart and 8 wide at the top, 132 apart and 14 wide at the
  // bottom.
  const seams = Array.from(
    { length: 17 },
    (_, i) => `M${-230 + i * 112} -130h8L${short(640 + (i - 8) * 132 + 10)} 850h-14Z`,
  );
  // Later layers cover earlier ones: rings cross the seams, and the light and motes lie over both.
  return room(
    `<defs>${downGradient('wall', [0, '#6fb4cc'], [0.26, '#2f5f7a'], [0.6, '#173042'], [1, '#0a131c'])}</defs>` +
      band(-130, 850, 'url(#wall)') +
      path(seams.join(''), '#0b1822', 'opacity=".34"') +
      Array.from({ length: 15 }, (_, i) => ring(-60 + i * 52, i % 3 === 0)).join('') +
      haze(640, 40, 760, '#f4fdff', 0.7) +
      path('M420 -130H860L1180 850H100Z', '#d8f6ff', 'opacity=".07"') +
      motes(70, '#d8f6ff', 4, 0.8),
  );
}

/**
 * The place in the list is the drill's number less one. The remainder in opponent starts over
 * after the last, so a fifth drill would get the first unit.
 */
const opponents = ['22502', '23501', '26501', '25502'];

/** A platform with its railings; what stands on it is lit from below. */
function lift(drill: number): string {
  const color = drillColor(drill);
  const [wide, lit]: [number, Paint] = [
    300,
    { dark: color, mid: color, light: mixColors(color, '#ffffff', 0.5), glow: true },
  ];
  // The deck's top is at 0. The lit field rises 2 above it, as it would otherwise share the deck's
  // own surface.
  const solids = turn(
    [
      ...loft(steel, [0, wide * 0.86, 110, 0, 0, 26], [-12, wide * 0.9, 118, 0, 0, 28]),
      ...loft(dark, [-12, wide * 0.66, 80, 0, 0, 20], [-34, wide * 0.34, 40, 0, 0, 12]),
      ...loft(lit, [2, wide * 0.56, 66, 0, 0, 16], [0, wide * 0.56, 66, 0, 0, 16]),
      ...[-1, 1].flatMap((side) => {
        const post = tones(40, 84, 48, 14);
        // 0.45 of the width is 135, half of the deck's lower edge of 270, so the posts stand right
        // on the rim.
        return move(loft(post, [28, 12, 20, 0, 0, 3], [-16, 12, 20, 0, 0, 3]), [side * wide * 0.45, 0, 0]);
      }),
    ],
    [14, 0, 0],
  );
  return svg(
    { width: 300, height: 96, view: [-150, -44, 300, 96] },
    `<defs>${halosOf(solids)}</defs>${drawSolids(solids)}`,
  );
}

/** What is fought here is made of light, line by line. */
function opponent(drill: number): string {
  const color = drillColor(drill);
  // Every solid gets a new paint in a copy, and the one from standingSolids stays as it was. Parts
  // that glowed become plain white without the glow mark; the others take shades of the drill's
  // colour.
  const solids = standingSolids(opponents[(drill - 1) % opponents.length]).map((solid): Solid => {
    const paint: Paint = solid.paint.glow
      ? { dark: '#ffffff', mid: '#ffffff', light: '#ffffff' }
      : {
          dark: mixColors(color, '#06121c', 0.62),
          mid: mixColors(color, '#0d2a3a', 0.2),
          light: mixColors(color, '#ffffff', 0.55),
        };
    return { ...solid, paint };
  });
  const lines = Array.from({ length: 30 }, (_, i) => `M-400 ${-760 + i * 26}h800v5h-800z`).join('');
  return svg(
    { width: 290, height: 280, view: [-400, -760, 800, 773] },
    `<defs>${roundGradient('air', [
      [0, color, 0.5],
      [1, color, 0],
    ])}</defs><ellipse cx="0" cy="-330" rx="390" ry="430" fill="url(#air)"/>` +
      `<g opacity=".93">${drawSolids(solids)}</g>${path(lines, '#06121c', 'opacity=".2"')}`,
  );
}

/** Marks on both sides of a lift's way, one for each step up. */
function rungs(): string {
  // Every fifth mark is long, starting with the first. The last begins at 25 * 16 = 400 and is 4
  // high, which gives the picture's height of 404; change them together.
  const marks = Array.from({ length: 26 }, (_, i) => `M0 ${i * 16}h${i % 5 ? 13 : 24}v4H0z`).join('');
  return svg({ width: 24, height: 404 }, path(marks, '#ffffff'));
}

/** A well that gets darker further down, and the light in it. */
const gradient = (...stops: [at: number, color: string, opacity: number][]) =>
  svg({ width: 8, height: 256 }, `<defs>${downGradient('air', ...stops)}</defs>${path('M0 0h8v256H0z', 'url(#air)')}`);

/**
 * sortiesPieces spreads this record next to others, where a later equal name would replace an
 * earlier one.
 */
export const tower: Record<string, () => string> = {
  shaft,
  rungs,
  // Opacity grows from 0.22 to 0.92, so what lies behind fades with depth; the light below does
  // the reverse.
  well: () => gradient([0, '#0b1722', 0.22], [0.6, '#08111a', 0.6], [1, '#060b11', 0.92]),
  wellLight: () => gradient([0, '#ffffff', 0.34], [1, '#ffffff', 0.04]),
  ...Object.fromEntries([1, 2, 3, 4].flatMap((drill) => [[`lift${drill}`, () => lift(drill)]])),
  ...Object.fromEntries([1, 2, 3, 4].map((drill) => [`opponent${drill}`, () => opponent(drill)])),
};
