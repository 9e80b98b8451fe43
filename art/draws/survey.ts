/*
 * Draws what belongs to a survey: the field of wrecks, the beam, the ship, the rocks and the
 * framed card of a target. One rock routine serves both the specks of the field and the large
 * single rocks; its seed decides the shape, and two colours decide the light. The field has two
 * variants that differ only in a small record of colours and a wreck. Beam and ship are pictures
 * of their own, apart from the field.
 */
import { stars } from '../backgrounds/sky';
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, cutPath, downGradient, group, path, rightGradient, short, svg } from '../draw/svg';
import { shipShapes } from '../ships/ship';
import { unitBuild } from '../units/build';
import { campColor } from '../units/paints';
import { unitBust } from '../units/portrait';
import { all, size } from './dock';
import { fade, glow } from './light';

/** Not all browsers know the short forms of CSS in a picture. */
const inTheDark =
  '<filter id="dark" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".8"/>' +
  '<feColorMatrix values=".36 0 0 0 0 0 .36 0 0 0 0 0 .36 0 0 0 0 0 1 0"/></filter>';

type At = readonly [x: number, y: number];

/** Where the ship lies from which everything is looked at. */
const ship: At = [262, 372];

/** A rock of flat faces in two rings round its top, lit from the upper left. */
function rock([x, y]: At, r: number, seed: number, tint: string, lit = '#9fc4d8'): string {
  const random = randomRow(seed);
  // Eight to ten corners; both rings must use the same n, since faces join them index by index.
  const n = 8 + Math.floor(random() * 3);
  // Jitter of at most half a step keeps the corners in order round the ring. A corner lies at 0.82
  // to 1.14 of the radius, then is stretched to 1.16 in width and pressed to 0.84 in height.
  const ring = (far: number, turn: number, dx = 0, dy = 0) =>
    Array.from({ length: n }, (_, i): At => {
      const angle = ((i + turn + random() * 0.5) / n) * Math.PI * 2;
      const way = r * far * (0.82 + random() * 0.32);
      return [x + dx + Math.cos(angle) * way * 1.16, y + dy + Math.sin(angle) * way * 0.84];
    });
  // The inner ring is turned by 0.4 of a step, so its corners fall between the outer ones, and
  // shifted up and left like the top.
  const [outer, inner] = [ring(1, 0), ring(0.52, 0.4, -r * 0.12, -r * 0.16)];
  const top: At = [x - r * 0.1, y - r * 0.2];
  const face = (corners: readonly At[], height: number) => {
    const [mx, my] = [0, 1].map((axis) => corners.reduce((sum, one) => sum + one[axis], 0) / corners.length);
    // Compares the middle of the face with the top: up and to the left counts as bright. With r
    // 100, a face 60 left of the top and 50 above it gets 0.372 + 0.39 = 0.762, before height and
    // a jitter of 0.08 either way. That is over 0.45, so the share of `lit` is 0.312 * 1.3 = 0.41.
    // The same distance down and to the right gives -0.762 and ends at the lower bound of 0.14.
    const bright = ((top[0] - mx) * 0.62 + (top[1] - my) * 0.78) / r + height + (random() - 0.5) * 0.16;
    const color =
      bright > 0.45
        ? mixColors(tint, lit, Math.min(0.85, (bright - 0.45) * 1.3))
        : mixColors('#060b12', tint, Math.max(0.14, 0.55 + bright));
    // The stroke in the face's own colour closes the hairlines that would show between
    // neighbouring faces.
    const d = `M${corners.map(([a, b]) => `${short(a)} ${short(b)}`).join('L')}Z`;
    return path(d, color, `stroke="${color}" stroke-width=".7"`);
  };
  // Each step gives two flank faces and one cap face; the modulo joins the last corner to the
  // first. The reduce puts all flanks before all caps, so the caps lie on top.
  return Array.from({ length: n }, (_, i) => {
    const next = (i + 1) % n;
    return [
      face([outer[i], outer[next], inner[i]], 0) + face([outer[next], inner[next], inner[i]], 0.06),
      face([inner[i], inner[next], top], 0.3),
    ];
  })
    .reduce(([low, high], [a, b]) => [low + a, high + b], ['', ''])
    .join('');
}

interface Field {
  deep: readonly [string, string, string];
  mists: readonly [string, string];
  dust: string;
  /** The wreck that drifts through it. */
  wreck: string;
}

const fields: Record<'open' | 'secret', Field> = {
  open: { deep: ['#0a0f22', '#10303e', '#0a1620'], mists: ['#3fb9a8', '#7a4aa8'], dust: '#2b4152', wreck: '2' },
  secret: { deep: ['#120a26', '#30184c', '#120c20'], mists: ['#a86ae0', '#3f7ab9'], dust: '#43345c', wreck: '3' },
};

/** A field of wrecks, seen through the beam of a survey. */
export function surveyField(kind: 'open' | 'secret'): string {
  const { deep, mists, dust, wreck } = fields[kind];
  // A fixed seed: both kinds have their rocks in the same places and shapes, only in another
  // colour.
  const random = randomRow(12);
  // Rings round the ship, fainter as they widen: 0.34 for the first, 0.1 for the seventh. The
  // opacity would drop below zero from a tenth ring on.
  const arcs = [190, 330, 480, 640, 800, 950, 1110].map((r, i) =>
    circle(
      ...ship,
      r,
      'none',
      `stroke="${colors.cyan}" stroke-opacity="${0.34 - i * 0.04}" stroke-width="${i % 2 ? 1 : 2}"${i % 2 ? ' stroke-dasharray="4 8"' : ''}`,
    ),
  );
  // The fourth power makes large rocks rare: radii run from 3 to 29, but a random value of 0.5
  // gives just 4.6.
  const specks = Array.from({ length: 56 }, () =>
    rock([100 + random() * 1380, 20 + random() * 640], 3 + random() ** 4 * 26, Math.floor(random() * 999), dust),
  );
  // Order gives the depth: the fog lies over the darkened wreck, the rocks float before both, and
  // the rings come last, clipped to a wedge that opens from the ship to the right. Mists and fog
  // end in the middle tone of the backdrop, so they melt into it.
  return svg(
    size,
    downGradient('deep', [0, deep[0]], [0.5, deep[1]], [1, deep[2]]) +
      path(all, 'url(#deep)') +
      glow('mist', 960, 300, 640, 340, fade(0, mists[0], 0.42, 0.5, mists[0], 0.16, 1, deep[1], 0)) +
      glow('mist2', 560, 520, 560, 220, fade(0, mists[1], 0.3, 1, deep[1], 0)) +
      stars(300, [-210, -120, 1700, 900], 4) +
      `${inTheDark}<g filter="url(#dark)">${group('translate(830 330) scale(1.12)', shipShapes(wreck, [20, -30, 12], 1))}</g>` +
      glow('fog', 700, 470, 620, 150, fade(0, deep[1], 0.8, 1, deep[1], 0)) +
      specks.join('') +
      `<clipPath id="view"><path d="M${ship[0]} ${ship[1]}L1490 -300V1000L900 900Z"/></clipPath><g clip-path="url(#view)">${arcs.join('')}</g>`,
  );
}

/** The beam, from its ship at the left edge to wherever it is turned. */
export const surveyBeam = () =>
  svg(
    { width: 1100, height: 280 },
    rightGradient('b', [0, colors.cyan, 0.5], [0.7, colors.cyan, 0.22], [1, colors.cyan, 0]) +
      path('M0 140L1100 0V280Z', 'url(#b)', 'opacity=".6"') +
      path('M0 140L1100 70V210Z', 'url(#b)', 'opacity=".6"'),
  );

export const surveyShip = () =>
  svg({ width: 260, height: 120, view: [-130, -60, 260, 120] }, group('scale(.25)', shipShapes('1', [12, 28, 0])));

/** What a find lies on; the one under the target is larger and warm. */
export const findRock = (number: number) =>
  svg({ width: 184, height: 144, view: [-92, -72, 184, 144] }, rock([0, 0], 66, 30 + number, '#35566a', '#b8ecf5'));
/**
 * The frame just holds the largest possible rock: 128 * 1.14 * 1.16 = 169 of 170 sideways, and 128
 * * 1.14 * 0.84 = 123 of 130 upwards. A larger radius needs a larger view.
 */
export const targetRock = () =>
  svg({ width: 340, height: 260, view: [-170, -130, 340, 260] }, rock([0, 0], 128, 71, '#6a5438', '#ffe2a0'));

/** What a survey is after: framed in gold. */
export function targetCard(unit: string): string {
  const tint = campColor(unitBuild(unit).camp);
  // Inset by 3 on every side, so the amber plate below shows as a frame of that width.
  const inner = cutPath(3, 3, 162, 162, 16);
  // The bust is a picture within the picture, placed by writing x and y into its opening tag. This
  // relies on the text containing '<svg ' with a space; replace changes only the first match, and
  // without one the bust would stay at 0, 0. The shade at the foot is drawn after it, within the
  // same clip.
  return svg(
    { width: 168, height: 168 },
    path(cutPath(0, 0, 168, 168, 18), colors.amber) +
      downGradient('g', [0, mixColors(tint, colors.ink, 0.35)], [1, mixColors(tint, colors.ink, 0.75)]) +
      downGradient('f', [0, colors.ink, 0], [0.6, colors.ink, 0.94], [1, colors.ink, 0.96]) +
      `<clipPath id="c"><path d="${inner}"/></clipPath><g clip-path="url(#c)">${path(inner, 'url(#g)')}` +
      unitBust(unit, 178, 244).replace('<svg ', '<svg x="-5" y="-3" ') +
      `${path('M0 108H168V168H0Z', 'url(#f)')}</g>`,
  );
}
