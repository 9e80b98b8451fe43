/*
 * Turns a picture's name into an SVG: one day of an area as a splinter, a postcard with three
 * days, loose chips or a plain piece. Splinters and cards work alike: they make a jagged outline,
 * clip the shore's view to it and stroke the same outline on top. The outlines come from random
 * rows with seeds taken from level, area or crack, so that pictures drawn apart from each other
 * still fit.
 */
import { postcard, splinter } from '../../src/pve/rifts/splinters';
import { stars } from '../backgrounds/sky';
import { named } from '../draw/named';
import { randomRow } from '../draw/random';
import { downGradient, group, line, type Point, path, short, svg } from '../draw/svg';
import { fade, glow } from '../draws/light';
import { band, room } from '../places/hall';
import { days } from './days';
import { landmarks } from './landmarks';
import { shore } from './shore';

/** Rifts: one view that fell into splinters, and each shows another day of it. */

const crackLight = '#e4d0ff';
const way = (points: readonly Point[]) => points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L');

/** The crack before a day runs the same way at the edges of both days that it parts. */
function crack(before: number, x: number): Point[] {
  // The seed depends on the crack alone. Level 3 asks for crack 4 at its right side and level 4
  // for the same one at its left, so both get the same bends, merely moved by x.
  const random = randomRow((before - 1) * 17 + 5);
  const lean = (before % 2 ? -1 : 1) * (16 + random() * 16);
  const [top, foot] = [50, 552];
  // The lean goes from one side to the other on the way down, and k % 5 keeps the first and the
  // last bend free of jitter. With a lean of 20 the crack runs from x + 20 to x - 20.
  const bends = [0, 0.2, 0.38, 0.62, 0.8, 1].map(
    (share, k): Point => [x + lean * (1 - share * 2) + (k % 5 ? (random() - 0.5) * 30 : 0), top + (foot - top) * share],
  );
  // One more point above the first bend carries the crack straight up to the picture's top.
  return [[bends[0][0], splinter.top], ...bends];
}

/**
 * By level, how far a splinter's view is moved down, or up if negative. The chosen one stays
 * level.
 */
const sway = [-8, 4, -8, 8, -14, 10, 0, 16, -10, 8];

/** A level's day; the chosen one is wider and nearer. */
function day(area: number, lev: number, isChosen: boolean): string {
  const { margin, top, foot } = splinter;
  const width = isChosen ? splinter.chosen : splinter.width;
  // Taken off at both sides, so neighbours stand 8 apart; the negative gap makes the chosen one 2
  // wider at each side.
  const gap = isChosen ? -2 : 4;
  const left = crack(lev, 0).map(([x, y]): Point => [x + gap, y]);
  const right = crack(lev + 1, width).map(([x, y]): Point => [x - gap, y]);
  // Down the left crack, to a point below the middle, and up the right one, which has to be
  // reversed for this.
  const shape = `M${way(left)}L${width / 2} ${552 + (isChosen ? 34 : 14)}L${way(right.reverse())}Z`;
  const place = `translate(${width / 2} ${408 + (isChosen ? 0 : sway[lev - 1])}) scale(${isChosen ? 1.2 : 1})`;
  // The last value is the place on the panorama. It grows by one splinter's width per level, so
  // the hills carry on across the crack.
  const view = shore(days[lev - 1], landmarks[area - 1], 'd', lev * splinter.width + area * 400);
  const rim = `stroke-linejoin="round" opacity="${isChosen ? 1 : 0.75}"`;
  return svg(
    { width: width + margin * 2, height: foot - top, view: [-margin, top, width + margin * 2, foot - top] },
    `<clipPath id="c"><path d="${shape}"/></clipPath><g clip-path="url(#c)">${group(place, view)}</g>` +
      line(shape, isChosen ? '#ffffff' : crackLight, isChosen ? 4 : 1.6, rim),
  );
}

function card(area: number): string {
  const { width, height } = postcard;
  const random = randomRow(area + 4);
  // Four edges part three days. The outer two stand 10 outside the card, so that their stroke is
  // not seen, and the inner two lean against each other.
  const edges = [0, 1, 2, 3].map((i) =>
    [0, 0.3, 0.62, 1].map((share): Point => {
      // The outer edges take random numbers too, although they do not use the lean. Skipping them
      // would change the inner ones.
      const lean = (i % 2 ? 1 : -1) * (14 - share * 28) + (random() - 0.5) * 18;
      return [(i * width) / 3 + (i % 3 ? lean : i ? 10 : -10), share * height];
    }),
  );
  const parts = landmarks[area - 1].postcard.map((lev, i) => {
    const shape = `M${way(edges[i])}L${way([...edges[i + 1]].reverse())}Z`;
    // Three views share one picture, so each needs its own prefix for gradients and its own clip.
    const view = shore(days[lev - 1], landmarks[area - 1], `p${i}`, i * 120 + area * 400);
    const place = `translate(${short(((i + 0.5) * width) / 3)} ${238 + [0, -8, 6][i]}) scale(.78)`;
    return `<clipPath id="c${i}"><path d="${shape}"/></clipPath><g clip-path="url(#c${i})">${group(place, view)}</g>${line(shape, '#efdcff', 2.5)}`;
  });
  // Number and stars stand on its foot.
  const shade = downGradient('foot', [0, '#0b121b', 0], [0.6, '#0b121b', 0.7], [1, '#0b121b', 0.9]);
  return svg(postcard, `${parts.join('')}${shade}${path(`M0 ${height - 90}H${width}V${height}H0Z`, 'url(#foot)')}`);
}

const tear = () =>
  room(
    `<defs>${downGradient('rift', [0, '#6a34ae'], [0.66, '#b46cff'], [0.76, '#3a1a6a'], [1, '#12082a'])}</defs>` +
      band(-130, 850, 'url(#rift)') +
      stars(200, [-230, -130, 1740, 980], 3),
  );

/** What broke off, for one crack. */
function chips(seed: number): string {
  const random = randomRow(seed * 7 + 31);
  const pieces = Array.from({ length: 7 }, (_, k) => {
    // Each piece keeps to its own seventh of the height: the fourth lies between about 183 and
    // 240. The cube keeps most pieces small, as a random 0.5 gives a radius of only 3.1.
    const [x, y, r] = [24 + (random() - 0.5) * 22, 12 + ((k + random()) / 7) * 400, 2 + random() ** 3 * 9];
    const spin = random() * 6;
    // The uneven angles, in radians, make a crooked triangle, which is then stretched in height by
    // half.
    const corners = [0, 2, 3.9].map((at): Point => [x + Math.cos(spin + at) * r, y + Math.sin(spin + at) * r * 1.5]);
    const { sky, water } = days[Math.floor(random() * days.length)];
    return path(`M${way(corners)}Z`, y < 280 ? sky[1] : water, `stroke="${crackLight}" stroke-width=".6"`);
  });
  return svg({ width: 48, height: 440 }, pieces.join(''));
}

const pieces: Record<string, () => string> = {
  tear,
  light: () =>
    svg(
      { width: 560, height: 420 },
      glow('l', 280, 210, 280, 210, fade(0, '#ffffff', 1, 0.5, '#e8c8ff', 0.8, 1, '#b46cff', 0)),
    ),
  /** Darkens what lies under the deck of a screen. */
  deck: () =>
    svg(
      { width: 8, height: 184 },
      downGradient('s', [0, '#0b121b', 0], [0.26, '#0b121b', 0.95], [1, '#0b121b']) + path('M0 0H8V184H0Z', 'url(#s)'),
    ),
};

/** "3_7" is the seventh day of the third area, "3_7on" the same when it is chosen, "card3" the area's postcard. */
export function riftPicture(name: string): string | undefined {
  // Without a match the parts are undefined, the index becomes NaN and the lookup finds nothing,
  // so the name falls through to the next kind. An area from 6 to 9 matches but has no landmark,
  // and falls through as well.
  const [, area, lev, isChosen] = /^([1-9])_([1-9]|10)(on)?$/.exec(name) ?? [];
  if (landmarks[Number(area) - 1]) return day(Number(area), Number(lev), isChosen !== undefined);
  const [, kind, number] = /^(card|chips)([1-9])$/.exec(name) ?? [];
  if (kind === 'chips') return chips(Number(number));
  if (kind && landmarks[Number(number) - 1]) return card(Number(number));
  // A name that fits none of the kinds is looked up among the plain pieces, and gives undefined if
  // it is not there.
  return named(pieces, name)?.();
}
