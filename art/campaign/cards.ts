import { skyDefs, stars } from '../backgrounds/sky';
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import {
  circle,
  cutPath,
  downGradient,
  group,
  line,
  type Point,
  path,
  rightGradient,
  roundGradient,
  short,
  svg,
} from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { personPicture } from '../people/portraits';
import { shipShapes } from '../ships/ship';
import { unitBust } from '../units/portrait';
import { eventSign, eventThing } from './events';

/** The card stack of the story: what an event's card shows, and the wrecks around the stack. */

const [width, height] = [214, 262];
const foot = '#12202f';

/** The light of a card by the kind of its event, from the middle to the edge. */
const lights: Record<number, readonly [string, string]> = {
  0: ['#34495e', '#101a26'],
  1: ['#7f9fe0', '#171d3c'],
  2: ['#c98ad6', '#2a1238'],
  3: ['#ff8a4a', '#3a1414'],
  4: ['#6fd0bc', '#0c2c38'],
  5: ['#8fd07a', '#12301c'],
  6: ['#b79af0', '#1c1440'],
  7: ['#9fe0f0', '#10304a'],
  8: ['#d8c07a', '#33240e'],
  9: ['#5f8fb8', '#0a1626'],
  10: ['#a98af0', '#20123c'],
  11: ['#7fa0ff', '#120f3a'],
  12: ['#ffd070', '#3a2408'],
  13: ['#7fd8e8', '#0e2c38'],
};

/** Where nothing happens: a moon, stars, and a piece of somebody's ship. */
const quiet = () =>
  stars(46, [0, 40, width, 160], 12) +
  circle(142, 118, 34, '#6f8aa3') +
  circle(130, 108, 32, '#1b2a3a') +
  path('M52 176L74 166L90 174L82 188L60 190Z', '#22384c') +
  path('M52 176L74 166L70 180Z', '#8a6a58');

/** The enemy, the person who talks or the thing that it is about, out of the dark of the card's foot. */
export function cardPicture(kind: number, who?: string, isKnown = true): string {
  const [near, far] = lights[kind] ?? lights[0];
  const thing = eventThing(kind, 180, 0.78);
  const sign = () => group('translate(47 90) scale(5)', iconStrokes(eventSign(kind), near, 1.2));
  const shown = /^2\d{4}$/.test(who ?? '')
    ? group('translate(-6 44)', unitBust(who!, width + 12, height - 40))
    : who
      ? group('translate(-13 30)', personPicture(who, 240, 232))
      : thing
        ? group('translate(17 50)', thing)
        : kind || !isKnown
          ? sign()
          : quiet();
  return svg(
    { width, height },
    `<defs>${roundGradient(
      'light',
      [
        [0, near],
        [1, far],
      ],
      'cx=".5" cy=".45" r=".75"',
    )}` +
      `${downGradient('foot', [0, foot, 0], [1, foot])}<clipPath id="edge">${path(`M18 0H${width}V${height}H0V18Z`, '#fff')}</clipPath></defs>` +
      `<g clip-path="url(#edge)">${path(`M0 0H${width}V${height}H0Z`, 'url(#light)')}${shown}` +
      `${path(`M0 ${height - 74}H${width}V${height}H0Z`, 'url(#foot)')}</g>`,
  );
}

/** Behind the name of a card's event; coloured by its kind. */
const strip = () =>
  svg(
    { width, height: 46 },
    rightGradient('s', [0, '#ffffff'], [1, '#7a7f86']) + path('M18 0H214V46H0V18Z', 'url(#s)'),
  );

const [cardWidth, cardHeight, cut] = [218, 408, 18];
const halo = 24;

const face = () =>
  svg(
    { width: cardWidth, height: cardHeight },
    downGradient('f', [0.64, foot], [1, '#0d1723']) + path(cutPath(0, 0, cardWidth, cardHeight, cut), 'url(#f)'),
  );

/** White, to take any colour. */
const edge = () =>
  svg(
    { width: cardWidth, height: cardHeight },
    path(cutPath(1, 1, cardWidth - 2, cardHeight - 2, cut), 'none', 'stroke="#fff" stroke-width="2"'),
  );

/** Around a card that can be opened. */
const glow = () => {
  const rings = Array.from({ length: 12 }, (_, i) => {
    const shape = cutPath(halo - i, halo - i, cardWidth + 2 * i, cardHeight + 2 * i, cut);
    return path(shape, 'none', `stroke="#fff" stroke-width="2" opacity="${short(0.42 * (1 - i / 12) ** 2)}"`);
  });
  return svg({ width: cardWidth + 2 * halo, height: cardHeight + 2 * halo }, rings.join(''));
};

/** Parts the row that counts from those behind it. */
const band = () =>
  svg(
    { width: 1280, height: 356 },
    `<defs>${rightGradient('b', [0, colors.ink, 0], [0.22, colors.ink, 0.78], [0.78, colors.ink, 0.78], [1, colors.ink, 0])}` +
      `${rightGradient('e', [0, colors.cyan, 0], [0.3, colors.cyan], [0.7, colors.cyan], [1, colors.cyan, 0])}</defs>` +
      path('M0 0H1280V356H0Z', 'url(#b)') +
      path('M120 0H1160V2H120ZM120 354H1160V356H120Z', 'url(#e)', 'opacity=".8"'),
  );

/** Behind a line of text across the screen's foot. */
const titleShade = () =>
  svg(
    { width: 1280, height: 78 },
    rightGradient('t', [0, colors.ink, 0], [0.25, colors.ink, 0.88], [0.75, colors.ink, 0.88], [1, colors.ink, 0]) +
      path('M0 0H1280V78H0Z', 'url(#t)'),
  );

/** Pieces of ships that drift around the stack; its middle stays clear. */
function wrecks(): string {
  const random = randomRow(23);
  const outline = (points: readonly Point[]) => `M${points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}Z`;
  const shards = Array.from({ length: 56 }, (_, i) => {
    const near = i / 56;
    const side = random() * 760;
    const [x, y, size] = [side < 380 ? side : side + 940, 60 + random() * 860, 5 + near ** 2 * 56];
    const corners = Array.from({ length: 6 }, (_, corner): Point => {
      const [angle, far] = [(corner / 6) * 6.283 + random() * 0.6, size * (0.5 + random() * 0.7)];
      return [x + Math.cos(angle) * far * 1.5, y + Math.sin(angle) * far];
    });
    const dark = mixColors('#2d4a66', '#0a1420', near);
    return (
      path(outline(corners), dark) +
      path(outline([corners[4], corners[5], corners[0], [x, y]]), mixColors(dark, '#ffb27a', 0.34))
    );
  });
  // One ship is whole still, and as dark as the rest.
  const ship = group('translate(250 560) rotate(-24) scale(.62)', shipShapes('2', [18, -52, 0]));
  return svg({ width: 1700, height: 960 }, `<g opacity=".34">${ship}</g>${shards.join('')}`);
}

/** White, to take any colour and to be filled by degrees. */
const ring = () => svg({ width: 108, height: 108 }, circle(54, 54, 45, 'none', 'stroke="#fff" stroke-width="9"'));

/** Behind an event that is shown large. */
const panelBand = () =>
  svg(
    { width: 1280, height: 460 },
    `<defs>${rightGradient('p', [0, '#0f1a28', 0.5], [0.2, '#14222f'], [0.8, '#14222f'], [1, '#0f1a28', 0.5])}` +
      `${rightGradient('e', [0, colors.cyan, 0], [0.3, colors.cyan], [0.7, colors.cyan], [1, colors.cyan, 0])}</defs>` +
      path('M0 0H1280V460H0Z', 'url(#p)') +
      path('M0 0H1280V2H0ZM0 458H1280V460H0Z', 'url(#e)'),
  );

export const cardPieces: Record<string, () => string> = {
  ring,
  panelBand,
  face,
  edge,
  strip,
  glow,
  band,
  titleShade,
  wrecks,
};

/** Where a chapter plays: the colour of its dusk, and what hangs in the sky. */
const dusks = [
  ['#0a1426', '#1d3a56', '#3d7390'],
  ['#0a1426', '#2a2f56', '#9a5648'],
  ['#140c12', '#4a2226', '#c8683a'],
  ['#081a18', '#16403e', '#7a9a5c'],
  ['#0c0f24', '#2c2860', '#8a6ac0'],
] as const;

/** The sky of a chapter, for the whole screen. */
export function chapterSky(chapter: number): string {
  const [night, middle, dusk] = dusks[chapter % dusks.length];
  const random = randomRow(chapter + 5);
  const [x, y, r] = [1180 + random() * 260, 300 + random() * 120, 200 + random() * 120];
  const lit = mixColors(dusk, '#ffffff', 0.25);
  return svg(
    { width: 1700, height: 960 },
    `<defs>${skyDefs}<linearGradient id="dusk" x2="1" y2="1"><stop stop-color="${night}"/><stop offset=".5" stop-color="${middle}"/><stop offset="1" stop-color="${dusk}"/></linearGradient>` +
      `${roundGradient('sun', [
        [0, lit, 0.75],
        [1, lit, 0],
      ])}` +
      `${roundGradient(
        'ball',
        [
          [0, mixColors(lit, middle, 0.3)],
          [0.5, mixColors(middle, dusk, 0.3)],
          [1, night],
        ],
        'cx=".3" cy=".28" r=".85"',
      )}</defs>` +
      path('M0 0H1700V960H0Z', 'url(#dusk)') +
      stars(260, [0, 0, 1700, 760], chapter + 9) +
      circle(1520, 760, 560, 'url(#sun)') +
      circle(Math.round(x), Math.round(y), Math.round(r), 'url(#ball)') +
      line(
        `M${short(x - r * 1.6)} ${short(y + r * 0.5)}L${short(x + r * 1.6)} ${short(y - r * 0.5)}`,
        lit,
        5,
        'opacity=".35"',
      ) +
      line(
        `M${short(x - r * 1.45)} ${short(y + r * 0.56)}L${short(x + r * 1.5)} ${short(y - r * 0.38)}`,
        lit,
        2,
        'opacity=".25"',
      ),
  );
}

/** A chapter in the list: who it is about, before its sky. */
export function chapterPicture(chapter: number, camp: number, isWide: boolean): string {
  const [w, h] = [isWide ? 560 : 210, 520];
  const [night, middle, dusk] = dusks[chapter % dusks.length];
  const lit = mixColors(dusk, '#ffffff', 0.3);
  const bust = isWide ? w : 480;
  return svg(
    { width: w, height: h },
    `<defs>${downGradient('air', [0, night], [0.45, middle], [1, dusk])}${downGradient('foot', [0, colors.ink, 0], [0.6, colors.ink, 0.86], [1, colors.ink, 0.94])}` +
      `${roundGradient('sun', [
        [0, lit, 0.8],
        [1, lit, 0],
      ])}<clipPath id="edge">${path(cutPath(0, 0, w, h, 18), '#fff')}</clipPath></defs>` +
      `<g clip-path="url(#edge)">${path(`M0 0H${w}V${h}H0Z`, 'url(#air)')}${stars(70, [0, 0, w, 300], chapter + 3)}` +
      `${circle(w / 2, 180, 250, 'url(#sun)')}` +
      `${group(`translate(${(w - bust) / 2} 0)`, unitBust(`2${camp}501`, bust, h))}` +
      `${path(`M0 210H${w}V${h}H0Z`, 'url(#foot)')}</g>`,
  );
}
