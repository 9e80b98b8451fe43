/*
 * Draws a head as one string of SVG shapes, painted from back to front. `face` lays down ear,
 * skull, shading, beard and nose, then adds the mouth and two calls of `eye`; the mood selects a
 * row of lid and brow numbers, a mouth and how far the chin drops. y grows downwards, so a
 * negative number lies above the eyes. The clip ids are fixed, which presumes one face to an SVG.
 */
import { mixColors, type Tones } from '../draw/palette';
import { line, type Point, path } from '../draw/svg';

/** `blink` is calm with shut eyes, for a moment. */
export type Mood = 'calm' | 'fierce' | 'glad' | 'shaken' | 'blink';

export interface Face {
  woman: boolean;
  skin: Tones;
  eyes: string;
  /** Brows and beard. */
  hair: Tones;
  beard?: boolean;
  glasses?: boolean;
}

/**
 * Adds the M and the Z itself, so `points` begins with bare coordinates; path commands such as H,
 * V or l may follow within it.
 */
export const flat = (points: string, fill: string, more = '') => path(`M${points}Z`, fill, more);
const stroke = (d: string, color: string, width: number) =>
  line(`M${d}`, color, width, 'stroke-linejoin="round" stroke-linecap="round"');
const joined = (points: Point[]) => points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L');

/** How wide the lids stand, how far the inner end of the upper lid sinks, and the same for the brows. */
const moods: Record<Mood, { open: number; low: number; sink: number; brow: number; lift: number; iris: number }> = {
  calm: { open: 0.88, low: 0.95, sink: 1.5, brow: 0.5, lift: 0, iris: 1 },
  fierce: { open: 0.86, low: 0.8, sink: 8, brow: 12, lift: 4, iris: 0.86 },
  glad: { open: 0.86, low: 0.55, sink: 0, brow: -3, lift: -6, iris: 1 },
  blink: { open: -0.1, low: 0.3, sink: 0, brow: 0.5, lift: 1, iris: 1 },
  shaken: { open: 1.22, low: 1.1, sink: -3, brow: -11, lift: -5, iris: 0.66 },
};

function eye(id: string, inner: number, outer: number, { woman, eyes, hair, skin }: Face, mood: Mood): string {
  const { open, low, sink, brow, lift, iris } = moods[mood];
  const tall = woman ? 1 : 0.72;
  // `t` runs from the inner corner (0) to the outer (1), whichever side that is, so one set of
  // numbers draws both eyes mirrored: t = 0.5 is x = -14 for 7 to -35, and 44 for 30 to 58. Values
  // outside 0 to 1 reach past the corners.
  const at = (t: number, y: number): Point => [inner + (outer - inner) * t, y];
  // `open` raises the lid and `sink` pulls its inner end down. A fierce woman's second point is -9
  // * 0.86 + 8 = 0.26, nearly level with the outer corner. In a blink the negative `open` bends
  // the lid downwards, leaving a slit.
  const top = [
    at(0, 5),
    at(0.14, -9 * open * tall + sink),
    at(0.45, -16 * open * tall + sink * 0.45),
    at(0.78, -12 * open * tall),
    at(1, 0),
  ];
  // Runs from the outer end back to the inner, so that `top` and `end` together form one closed
  // outline that doesn't cross itself.
  const end = [at(0.88, 8 * low * tall), at(0.58, 13 * low * tall), at(0.2, 11 * low * tall)];
  const wide = Math.abs(outer - inner);
  const [cx] = at(0.46, 0);
  // The width follows the eye's own width but the height doesn't, so the iris of the narrower eye
  // is slimmer, not smaller all round.
  const [rx, ry] = [wide * 0.27 * iris * (woman ? 1 : 0.9), 13.5 * iris * (woman ? 1 : 0.84)];
  // An eight-sided disc; the offset of 0.39, about a sixteenth of a turn, gives it level sides at
  // top and bottom.
  const disc = (w: number, h: number, dy = 0) =>
    joined(
      [0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => {
        const a = (i / 8) * 6.283 + 0.39;
        return [cx + 1 + Math.cos(a) * w, -1 + dy + Math.sin(a) * h];
      }),
    );
  // The upper lid raised by a few units, with the tip of the lashes added as point 5. The shape
  // drawn from it goes to the tip before the corner, point 4, and returns along the lid itself.
  const lash = [
    ...top.map(([x, y], i): Point => [x, y - [0, 3.2, woman ? 5.5 : 4, woman ? 6 : 4, 0][i]]),
    at(woman ? 1.22 : 1.06, woman ? -8 : -3),
  ];
  // A positive `brow` pushes the inner end down, a negative one lifts it. Fierce moves t = 0 by 4
  // + 10.8 = 14.8 and t = 1 by 0; shaken moves them by -14.9 and -2.
  const browAt = (t: number, y: number): Point => at(t, y + lift + brow * (1 - t) * 0.9 - (brow > 0 ? t * 4 : -t * 3));
  const thick = woman ? 5 : 8;
  const high = woman ? -33 : -26;
  // The iris can be taller than the opening, so the lid outline clips it. The glint is painted
  // outside that clip and is therefore left out when the eyes are shut.
  return (
    flat(
      joined([at(-0.1, 2), at(0.1, -16), at(0.6, -24), at(1.1, -12), at(1.12, 2), at(0.6, 18)]),
      skin.dark,
      'opacity=".26"',
    ) +
    flat(joined([...top, ...end]), '#f4f1ee') +
    `<clipPath id="${id}"><path d="M${joined([...top, ...end])}Z"/></clipPath><g clip-path="url(#${id})">` +
    flat(disc(rx * 1.08, ry * 1.06), mixColors(eyes, '#0a0d14', 0.55)) +
    flat(disc(rx * 0.92, ry * 0.9), eyes) +
    flat(disc(rx * 0.72, ry * 0.42, ry * 0.46), mixColors(eyes, '#ffffff', 0.5)) +
    flat(disc(rx * 0.48, ry * 0.5), '#0c0f16') +
    flat(joined([...top, ...top.map(([x, y]): Point => [x, y + 4]).reverse()]), '#2a2330', 'opacity=".45"') +
    '</g>' +
    (mood === 'blink'
      ? ''
      : flat(`${cx + rx * 0.2} ${-ry * 0.72}l${rx * 0.5} 0l${-rx * 0.1} ${ry * 0.4}l${-rx * 0.45} 0`, '#fff')) +
    flat(joined([...lash.slice(0, 4), lash[5], lash[4], ...top.slice(0, 4).reverse()]), '#1a151d') +
    stroke(joined([at(0.86, 9 * low * tall), at(0.55, 14 * low * tall)]), mixColors(skin.dark, '#2a1a1a', 0.4), 1.6) +
    flat(
      joined([
        browAt(-0.04, high + 6),
        browAt(0.5, high - 1),
        browAt(1.12, high + 7),
        browAt(0.5, high + thick * 0.86),
        browAt(-0.02, high + 6 + thick),
      ]),
      mixColors(hair.dark, '#14101a', 0.35),
    )
  );
}

/**
 * Blink has no entry, as `face` uses the calm mouth for it.
 */
const mouths: Record<Exclude<Mood, 'blink'>, (face: Face) => string> = {
  calm: ({ woman, skin }) =>
    woman
      ? flat('8 55L19 53L25 55L30 52L41 52L36 57L25 59.5L14 58', '#a8464c') +
        flat('13 58L25 59.5L37 56.5L31 65L20 66', '#cf6f6c')
      : stroke('6 57L22 60L40 54', mixColors(skin.dark, '#2c1210', 0.55), 3) +
        flat('16 67L32 67L28 70L20 70', skin.dark, 'opacity=".6"'),
  glad: ({ woman }) =>
    flat('3 51L22 56L43 49L38 64L27 72L14 69L6 61', '#5c1c24') +
    flat('3 51L22 56L43 49L39 58L22 63L7 58', '#fff') +
    flat('14 69L20 64L32 63L34 67L27 72', '#c85a5c') +
    (woman ? stroke('3 51L22 56L43 49', '#a8464c', 2.4) : ''),
  fierce: () =>
    flat('7 56L20 49L36 50L41 60L37 75L24 80L11 75L6 65', '#4a141c') +
    flat('9 56L20 50L36 51L40 59L24 58', '#fff') +
    flat('12 74L24 70L36 73L25 79', '#e8e2e0') +
    stroke('7 56L20 49L36 50L41 60', '#7c2a30', 2.2),
  shaken: () =>
    flat('13 60L20 53L32 54L35 62L30 71L18 71', '#4a141c') + flat('16 58L21 54L31 55L33 59L24 60', '#f3eeec'),
};

/** A face turned a little to the right, of flat planes like the machines; the middle between the eyes lies at 0, 0. */
export function face(of: Face, mood: Mood): string {
  const { woman, skin, hair, beard, glasses } = of;
  const pale = mixColors(skin.light, '#ffe9cf', 0.3);
  const deep = mixColors(skin.dark, '#3c1a2a', 0.35);
  // An open mouth takes the chin along.
  const drop = { calm: 0, blink: 0, glad: 2, fierce: 7, shaken: 4 }[mood];
  // Only the four lowest points take `drop`; the hinge of the jaw stays put. A fierce woman's chin
  // goes from 88 to 95.
  const jaw = woman
    ? `59 28L50 50L35 ${74 + drop}L23 ${87 + drop}L10 ${88 + drop}L-8 ${78 + drop}L-32 58L-46 36L-52 10`
    : `63 30L58 54L44 ${80 + drop}L32 ${95 + drop}L6 ${96 + drop}L-14 ${86 + drop}L-38 66L-51 42L-54 10`;
  const outline = `-54 -40L-30 -86L20 -94L55 -68L63 -36L61 -15L57 -4L${woman ? '61 12' : '64 12'}L${jaw}`;
  // Order is depth here. The ear comes before the skull, which covers its inner edge. Shading and
  // beard reach well past the head and rely on the clip to end at the jaw. Mouth and eyes follow,
  // so the beard can't hide them, and glasses come last.
  return (
    flat('-46 -10L-60 -18L-69 -8L-67 12L-58 27L-48 22', skin.mid) +
    flat('-50 -4L-62 -12L-72 0L-68 16L-56 18', '#2d3744') +
    flat('-54 -1L-62 -6L-68 2L-65 11L-57 12', '#7fe3f5') +
    flat(outline, skin.light) +
    `<clipPath id="face"><path d="M${outline}Z"/></clipPath><g clip-path="url(#face)">` +
    // the cheek that looks away from the light
    flat('-70 -90L-36 -90L-30 -40L-36 -8L-26 22L-14 48L0 70L12 120H-70', skin.mid) +
    flat('-70 -40L-46 -40L-44 4L-40 30L-26 56L-6 76L4 120H-70', skin.dark) +
    // brow, cheekbone and chin catch it
    flat('22 -96L70 -80V-30L48 -36L26 -32L16 -60', pale) +
    flat('34 26L62 14V34L52 46L40 38', pale) +
    flat(`14 ${76 + drop}L30 ${74 + drop}L26 ${84 + drop}L14 ${84 + drop}`, pale, 'opacity=".8"') +
    (mood === 'shaken' ? flat('-70 -96H70V-26L50 -14L20 -22L-6 -10L-30 -18L-70 -6', '#41587c', 'opacity=".34"') : '') +
    (beard
      ? flat(`-60 2L-44 6L-38 30L-20 46L4 48L22 44L42 46L56 34L70 16V130H-60`, hair.mid) +
        flat(`-60 2L-44 6L-38 30L-20 46L-10 130H-60`, hair.dark) +
        flat('4 52L22 47L42 50L42 62L24 68L6 64', skin.mid)
      : '') +
    '</g>' +
    // nose: its near side in shade, a lit ridge
    flat('17 -8L21 14L15 32L22 39L35 34L24 10', skin.mid) +
    flat('15 32L22 39L35 34L30 42L20 42', deep, 'opacity=".75"') +
    flat('21 -12L27 -12L37 31L33 35L24 10', pale) +
    mouths[mood === 'blink' ? 'calm' : mood](of) +
    eye('eyeR', 7, -35, of, mood) +
    eye('eyeL', 30, 58, of, mood) +
    (mood === 'fierce' ? stroke('13 -27L17 -15M24 -28L23 -17', deep, 2.4) : '') +
    (mood === 'shaken'
      ? flat('-44 -50L-36 -34L-38 -26L-46 -25L-50 -32', '#a9e2f5') +
        flat('-44 -50L-41 -40L-42 -30L-47 -30L-49 -34', '#e6f8ff')
      : '') +
    (glasses
      ? '<g fill="#bfe9f5" fill-opacity=".16" stroke="#202a36" stroke-width="3"><path d="M-42 -13L10 -11L6 17L-34 18Z"/><path d="M27 -11L64 -13L61 15L32 17Z"/><path d="M10 -6L27 -6M-42 -8L-60 -6" fill="none"/></g>'
      : '')
  );
}
