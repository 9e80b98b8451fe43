import { colors, mixColors, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, cutPath, downGradient, line, path, rightGradient, roundGradient, short, svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { loft, turn } from '../solids/solid';

/** The hall stands around the podium, which lies a little left of the screen's middle. */
const middle = 566;
const floor = 520;

const girder = (x: number) =>
  path(`M${x} -120h14V${floor}h-14z`, '#0d1a27') + path(`M${x + 14} -120h3V${floor}h-3z`, '#3f6a86', 'opacity=".6"');

const beam = (x: number, wide: number, color: string, opacity: number) =>
  path(
    `M${x - wide * 0.39} -120h${wide * 0.78}L${x + wide} 566h${-2 * wide}z`,
    color,
    `opacity="${opacity}" mask="url(#fade)"`,
  );

/** The hangar's back wall at night, with a lamp over each of the three places. */
export function ranksHall(): string {
  const random = randomRow(5);
  const panes = Array.from({ length: 70 }, () =>
    circle(-210 + random() * 1700, -110 + random() * 560, 0.6 + random() * 1.1, '#cfe9ff', 'opacity=".5"'),
  );
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('wall', [0, '#0a121d'], [0.6, '#1a354a'], [1, '#27495f']) +
      downGradient('ground', [0, '#2a4558'], [1, '#080e15']) +
      downGradient('out', [0, '#ffffff'], [0.7, '#ffffff', 0.8], [1, '#ffffff', 0]) +
      `<mask id="fade"><rect x="-210" y="-120" width="1700" height="690" fill="url(#out)"/></mask>` +
      path(`M-210 -120H1490V${floor}H-210Z`, 'url(#wall)') +
      panes.join('') +
      Array.from({ length: 17 }, (_, i) => girder(middle - 878 + i * 108)).join('') +
      path(`M-210 150H1490V158H-210ZM-210 330H1490V336H-210Z`, '#0d1a27') +
      path(`M-210 ${floor}H1490V840H-210Z`, 'url(#ground)') +
      line(`M-210 ${floor}H1490`, '#6fa6c4', 1.5, 'opacity=".5"') +
      [560, 620, 720].map((y) => line(`M-210 ${y}H1490`, '#6fa6c4', 1, 'opacity=".1"')).join('') +
      beam(middle - 200, 88, '#d8f3ff', 0.1) +
      beam(middle + 200, 88, '#d8f3ff', 0.1) +
      beam(middle, 160, '#ffe2a0', 0.15),
  );
}

const steel: Tones = { dark: '#1a2633', mid: '#3a4f64', light: '#7b97ae' };
const width = 196;
const ribs = 9;

/** The podium is made of what stands around in a hangar: freight containers, the first place on the highest. */
function container(paint: Tones, high: number): string {
  const rib = { ...paint, mid: mixColors(paint.mid, paint.light, 0.6), light: mixColors(paint.light, '#ffffff', 0.3) };
  const [foot, top] = [12, high - 12];
  const solids = [
    ...loft(paint, [top, width - 16, 140], [foot, width - 16, 140]),
    ...Array.from({ length: ribs }, (_, i) => {
      const x = -width / 2 + 26 + (i * (width - 52)) / (ribs - 1);
      return loft(rib, [top, 8, 5, x, 72.5], [foot, 8, 5, x, 72.5]);
    }).flat(),
    ...[foot, high].flatMap((y) => loft(steel, [y, width + 6, 158], [y - 12, width + 6, 158])),
    ...[-1, 1].flatMap((side) =>
      loft(steel, [top, 12, 12, side * (width / 2 - 2), 72], [foot, 12, 12, side * (width / 2 - 2), 72]),
    ),
  ];
  const shapes = drawSolids(turn(solids, [12, 0, 0]), { place: { rim: '#ffd98a', floor: '#2b4a5a' } });
  // Its foot stands on the lower edge, also of the picture.
  const tall = high + 34;
  return svg({ width: 208, height: tall, view: [-104, 17 - tall, 208, tall] }, shapes);
}

/** The name plate below a place, edged in the place's metal. */
const plate = (edge: string) =>
  svg(
    { width: 192, height: 108 },
    downGradient('p', [0, colors.panelTop], [1, colors.panelEnd]) +
      path(cutPath(1, 1, 190, 106, 12), 'url(#p)', `stroke="${edge}" stroke-width="2"`),
  );

/** What the podium of a leaderboard is built of. */
export const rankPieces: Record<string, () => string> = {
  container1: () => container(tones(42, 88, 50), 170),
  container2: () => container(tones(210, 14, 58), 116),
  container3: () => container(tones(22, 56, 42), 78),
  plate1: () => plate(colors.amber),
  plate2: () => plate('#c3d0dc'),
  plate3: () => plate('#d08a5a'),
  /** The end of the list goes into the dark, behind the player's own row. */
  shade: () =>
    svg(
      { width: 8, height: 160 },
      downGradient('s', [0, colors.ink, 0], [0.44, colors.ink]) + path('M0 0H8V160H0Z', 'url(#s)'),
    ),
  /** The tabs stand in the dark. */
  side: () =>
    svg(
      { width: 240, height: 8 },
      rightGradient('d', [0, colors.ink, 0.85], [1, colors.ink, 0]) + path('M0 0H240V8H0Z', 'url(#d)'),
    ),
  /** The lamp over the first place. */
  light: () =>
    svg(
      { width: 460, height: 460 },
      roundGradient('l', [
        [0, '#ffd98a', 0.62],
        [0.5, '#ffb52e', 0.2],
        [1, '#ffb52e', 0],
      ]) + circle(230, 230, 230, 'url(#l)'),
    ),
  /** Gold dust that falls through it. */
  dust: () => {
    const random = randomRow(4);
    const speck = () => {
      const [x, y, r] = [random() * 310, random() * 400, 0.7 + random() ** 3 * 2.8].map((one) => Number(short(one)));
      return `M${x - r} ${y}l${r} ${-r} ${r} ${r} ${-r} ${r}z`;
    };
    return svg({ width: 310, height: 400 }, path(Array.from({ length: 46 }, speck).join(''), '#ffe2a0'));
  },
};
