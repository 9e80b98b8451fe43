/*
 * Paints a deck and the doors along it, each door as a picture of its own. A door is described by
 * its size alone: shut and open forms take that size, put the same frame around it and fill the
 * hole, so forms of one door can replace each other without a shift. Which of the two sizes is
 * given also decides between the plain and the golden look. The exported table binds size and
 * state, so its callers pass nothing.
 */
import { mixColors } from '../draw/palette';
import { circle, downGradient, group, line, path, roundGradient, svg } from '../draw/svg';
import { glyphs } from '../items/glyphs';

/** The crew's deck: a cabin for each day, and the captain's at its end. */

const whole = { width: 1700, height: 960, view: [-210, -120, 1700, 960] } as const;
/** Where the doors stand; the same in `sevenActivity.ts`. */
const ground = 602;
const lamp = '#ffd9a0';

export function crewDeck(): string {
  // Thirteen places, 142 apart, from -190 to 1514; the last lies past the right edge at 1490.
  const at = Array.from({ length: 13 }, (_, i) => -190 + i * 142);
  const seams = at.map((x) => `M${x} 150V${ground - 20}`).join('');
  // The boards fan out from the middle at 640: they are 92 apart at the wall and 250 apart at the
  // lower edge. The board with i 12 is upright, and the next runs from 732 to 890, which makes the
  // floor seem to come nearer.
  const boards = Array.from({ length: 25 }, (_, i) => `M${640 + (i - 12) * 92} ${ground}L${640 + (i - 12) * 250} 840`);
  // Adding 71, half of 142, hangs each lamp midway between two seams. A halo of radius 120 reaches
  // into its neighbours, so the light forms a band.
  const lamps = at.map((x) => circle(x + 71, 176, 120, 'url(#lamp)') + path(`M${x + 58} 168h26l-5 9h-16Z`, '#fff0c8'));
  // Top, thickness and colour. The upper three tenths of each pipe are painted again in a lighter
  // mix, 4.8 of 16 for the first.
  const pipes = [
    [92, 16, '#5a4a3c'],
    [118, 9, '#7a3f28'],
    [136, 5, '#3f5c66'],
  ] as const;
  // Later shapes cover earlier ones: wall, seams, pipes, lamps, then floor and rug. The light
  // beside each seam is the same path with 3 added to every x after an M, so M-190 becomes M-187;
  // the heights after V stay as they are.
  return svg(
    whole,
    downGradient('wall', [0, '#1d1712'], [0.35, '#4a3524'], [0.75, '#2f2219'], [1, '#1a130f']) +
      downGradient('floor', [0, '#3a2a1e'], [1, '#0e0b0a']) +
      downGradient('rug', [0, '#7a2f26'], [1, '#2a1012']) +
      roundGradient('lamp', [
        [0, lamp, 0.42],
        [0.35, lamp, 0.14],
        [1, lamp, 0],
      ]) +
      path(`M-210 -120H1490V${ground}H-210Z`, 'url(#wall)') +
      line(seams, '#120d0a', 3, 'opacity=".6"') +
      line(
        seams.replace(/M(-?\d+)/g, (_, x) => `M${Number(x) + 3}`),
        '#7a5a40',
        1,
        'opacity=".3"',
      ) +
      pipes
        .map(
          ([y, thick, paint]) =>
            path(`M-210 ${y}H1490V${y + thick}H-210Z`, paint) +
            path(`M-210 ${y}H1490V${y + thick * 0.3}H-210Z`, mixColors(paint, '#ffe0b0', 0.3)),
        )
        .join('') +
      lamps.join('') +
      path(`M-210 ${ground - 20}H1490V${ground}H-210Z`, '#17110d') +
      path(`M-210 ${ground}H1490V840H-210Z`, 'url(#floor)') +
      line(boards.join(''), '#0b0807', 2, 'opacity=".5"') +
      path(`M-210 ${ground + 26}H1490V${ground + 92}H-210Z`, 'url(#rug)') +
      line(`M-210 ${ground + 33}H1490M-210 ${ground + 84}H1490`, '#d8a04a', 2, 'opacity=".5"'),
  );
}

/** Left, top, width and height of what a door's frame holds. */
interface Opening {
  width: number;
  height: number;
}
const cabin: Opening = { width: 124, height: 372 };
/**
 * Compared by identity to tell whether a door is golden. A copy with the same numbers would be
 * drawn as a plain cabin.
 */
const suite: Opening = { width: 256, height: 436 };

/**
 * The second path runs up the outside and back along the inside, so the hole from 13 to the width
 * less 13, below y 26, stays free. For a cabin that is 98 wide. Door and inside are cut to the
 * same numbers and must follow if these change.
 */
const frame = ({ width: w, height: h }: Opening, isGolden: boolean) =>
  path(`M0 14L14 0H${w - 14}L${w} 14V${h}H0Z`, '#100c0a') +
  path(`M3 16L16 3H${w - 16}L${w - 3} 16V${h}H${w - 13}V26H13V${h}H3Z`, isGolden ? '#c98a34' : '#8a7a68') +
  path(`M3 16L16 3H${w - 16}L${w - 3} 16V20H3Z`, isGolden ? '#ffd890' : '#c9b898');

const paints = ['#3f6b78', '#7d5a34', '#5b6e46', '#7a4438', '#5a4a74', '#34597c'];
const gold = '#a8782a';

/** A shut door with a round window, behind which the gift can be seen. */
function shut(place: Opening, number: number): string {
  const isGolden = place === suite;
  const { width: w, height: h } = place;
  // Numbers beyond the row of paints begin again, so 7 takes the colour of 1. The golden door
  // ignores its number.
  const paint = isGolden ? gold : paints[number % paints.length];
  const [lit, low] = [mixColors(paint, '#ffe8c8', 0.34), mixColors(paint, '#0b0908', 0.5)];
  const [x, y, r] = isGolden ? [w / 2, 176, 88] : [w / 2, 122, 44];
  const bolts = Array.from({ length: 8 }, (_, i) => {
    // The half step starts the eight bolts at 22.5 degrees, so none sits exactly at the top or the
    // side. They lie at the radius plus 5, on the ring between plus 1 and plus 10.
    const angle = ((i + 0.5) * Math.PI) / 4;
    return circle(x + Math.cos(angle) * (r + 5), y + Math.sin(angle) * (r + 5), isGolden ? 4 : 2.4, low);
  }).join('');
  // The golden door has two leaves: a seam in the middle and a handle 18 to either side of it. A
  // cabin has a single handle near its right edge.
  const middle = isGolden
    ? path(`M${w / 2 - 2} 26h4V${h}h-4Z`, low) +
      path(`M${w / 2 - 26} 320h8v48h-8ZM${w / 2 + 18} 320h8v48h-8Z`, '#ffe6b0')
    : path(`M${w - 32} 250h8v34h-8Z`, '#e9dcc0');
  // The window is painted over the leaf and the seam, from the outer ring inwards, so the golden
  // door's seam stops at the ring.
  return svg(
    place,
    downGradient('d', [0, mixColors(paint, '#ffe8c8', 0.16)], [0.5, paint], [1, low]) +
      roundGradient('w', [
        [0, '#2c3c48'],
        [0.7, '#16212b'],
        [1, '#0a1016'],
      ]) +
      frame(place, isGolden) +
      path(`M13 26H${w - 13}V${h}H13Z`, 'url(#d)') +
      path(`M13 26H${w - 13}V30H13ZM13 26h4V${h}h-4Z`, lit, 'opacity=".6"') +
      line(`M24 ${h - 84}H${w - 24}V${h - 20}H24Z`, low, 3) +
      line(`M25 ${h - 82}H${w - 25}`, lit, 1, 'opacity=".6"') +
      middle +
      circle(x, y, r + 11, low) +
      circle(x, y, r + 10, mixColors(paint, '#fff0d8', 0.45)) +
      bolts +
      circle(x, y, r + 1, '#0b0908') +
      circle(x, y, r, 'url(#w)') +
      path(
        `M${x - r * 0.62} ${y + r * 0.3}L${x + r * 0.2} ${y - r * 0.86}L${x + r * 0.42} ${y - r * 0.8}L${x - r * 0.5} ${y + r * 0.5}Z`,
        '#ffffff',
        'opacity=".09"',
      ),
  );
}

/** The door has swung inwards; with light inside as long as something is there. */
function open(place: Opening, isLit: boolean): string {
  const { width: w, height: h } = place;
  const isGolden = place === suite;
  const leaf = mixColors(isGolden ? gold : '#6a5a48', '#0b0908', isLit ? 0.1 : 0.5);
  // How much of the width the swung leaf still takes up.
  const deep = isGolden ? 34 : 18;
  // The far edge begins 18 lower and ends 10 higher than the near one, which makes the leaf
  // recede. In a cabin it goes from 13 to 31; the golden door's second leaf goes from 243 to 209,
  // mirrored by swapping the order of the arguments.
  const side = (from: number, to: number) => path(`M${from} 26L${to} 44V${h - 10}L${from} ${h}Z`, leaf);
  return svg(
    place,
    roundGradient(
      'in',
      isLit
        ? [
            [0, '#fff0c4'],
            [0.4, '#ffb850'],
            [1, '#7a3f18'],
          ]
        : [
            [0, '#2a2320'],
            [1, '#0c0a09'],
          ],
      'cy=".38" r=".75"',
    ) +
      frame(place, isGolden) +
      path(`M13 26H${w - 13}V${h}H13Z`, 'url(#in)') +
      path(`M13 ${h}L${13 + deep} ${h - 34}H${w - 13 - deep}L${w - 13} ${h}Z`, isLit ? '#a8642a' : '#15110f') +
      side(13, 13 + deep) +
      (isGolden ? side(w - 13, w - 13 - deep) : ''),
  );
}

/** What falls through an open door. */
const light = () =>
  svg(
    { width: 200, height: 90 },
    downGradient('l', [0, '#ffc860', 0.6], [1, '#ffc860', 0]) +
      path('M52 0H148L182 90H18Z', 'url(#l)') +
      path('M52 0H148L166 90H34Z', 'url(#l)', 'opacity=".6"'),
  );

/** Somebody went in politely. */
const boots = () => {
  const boot = glyphs.boots({ dark: '#2a1c14', mid: '#5a3c28', light: '#8a6244' });
  return svg({ width: 84, height: 50 }, group('translate(56 24)', boot) + group('translate(30 27) rotate(-4)', boot));
};

/**
 * One entry for each paint, from cabinShut0 to cabinShut5. Another paint adds another entry by
 * itself.
 */
export const loginGiftPieces: Record<string, () => string> = {
  ...Object.fromEntries(paints.map((_, i) => [`cabinShut${i}`, () => shut(cabin, i)])),
  cabinLit: () => open(cabin, true),
  cabinOpen: () => open(cabin, false),
  // The 0 has no effect, since the golden door does not look up a paint.
  suiteShut: () => shut(suite, 0),
  suiteLit: () => open(suite, true),
  suiteOpen: () => open(suite, false),
  doorLight: light,
  boots,
};
