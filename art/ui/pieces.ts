/*
 * Gathers the small pictures of the user interface into one table, in which a name leads to a
 * function that returns SVG text. Nothing is drawn until such a function is called, and each call
 * draws afresh. The table is spread together from panels, hud, stage, formation and the plain
 * pieces here, in that order. A later group replaces an earlier entry of the same name, so a plain
 * piece wins over the rest.
 */
import { colors } from '../draw/palette';
import { circle, cutPath, line, path, polygon, roundGradient, svg } from '../draw/svg';
import { formationPieces } from './formationPieces';
import { hudPictures } from './hud';
import { panelPictures } from './panels';
import { stagePieces } from './stagePieces';

const square = (size: number, body: string) => svg({ width: size, height: size }, body);

/**
 * SVG paints in order, so each shape covers the ones before it: the light top of the palm lies on
 * its darker side, and the creases come last or the fingers would hide them. The pointing finger
 * ends near 8, 7 and not at the corner of the picture.
 */
const hand = () =>
  square(
    72,
    // sleeve, palm, then the fingers from the far one to the pointing one
    polygon(
      [
        [34, 62],
        [56, 50],
        [66, 66],
        [44, 72],
      ],
      '#21374a',
    ) +
      polygon(
        [
          [37, 60],
          [56, 49],
          [59, 54],
          [40, 65],
        ],
        colors.cyan,
      ) +
      polygon(
        [
          [20, 38],
          [44, 26],
          [56, 36],
          [57, 50],
          [37, 61],
          [24, 52],
        ],
        '#d5dde5',
      ) +
      polygon(
        [
          [34, 31],
          [44, 26],
          [56, 36],
          [57, 50],
          [46, 56],
        ],
        '#f6f9fb',
      ) +
      polygon(
        [
          [8, 9],
          [15, 5],
          [33, 30],
          [24, 40],
          [20, 38],
        ],
        '#f6f9fb',
      ) +
      polygon(
        [
          [8, 9],
          [11, 7],
          [27, 36],
          [24, 40],
          [20, 38],
        ],
        '#d5dde5',
      ) +
      polygon(
        [
          [30, 30],
          [34, 22],
          [41, 21],
          [45, 30],
          [38, 37],
        ],
        '#f6f9fb',
      ) +
      polygon(
        [
          [40, 28],
          [44, 22],
          [50, 23],
          [52, 33],
          [45, 37],
        ],
        '#e4eaf0',
      ) +
      polygon(
        [
          [48, 32],
          [51, 28],
          [56, 30],
          [58, 40],
          [52, 42],
        ],
        '#d5dde5',
      ) +
      polygon(
        [
          [20, 40],
          [14, 46],
          [16, 52],
          [30, 54],
          [34, 46],
        ],
        '#c3ced8',
      ) +
      line('M31 31L38 37M41 29L45 37M49 33L52 41', '#8fa3b5', 1.5),
  );

/**
 * The dashes close without a seam: a circle of radius 36 is about 226.2 round, and one dash with
 * its gap is 14 + 8.62 = 22.62, which fits ten times. A new radius needs a new gap.
 */
const ring = () =>
  square(
    96,
    circle(48, 48, 43, 'none', `stroke="${colors.cyan}" stroke-width="3"`) +
      circle(
        48,
        48,
        36,
        'none',
        `stroke="${colors.cyan}" stroke-width="1.5" stroke-opacity=".5" stroke-dasharray="14 8.62"`,
      ) +
      line('M48 0V8M48 88V96M0 48H8M88 48H96', colors.cyan, 3),
  );

/**
 * Fades a colour out in four stops; an opacity of 0.85 gives 0.85, 0.47, 0.11 and 0. It only
 * defines the gradient: the caller has to fill a shape with `url(#g)`, and one picture can hold
 * one such gradient, since the id is fixed.
 */
const soft = (color: string, opacity: number) =>
  roundGradient('g', [
    [0, color, opacity],
    [0.35, color, opacity * 0.55],
    [0.7, color, opacity * 0.13],
    [1, color, 0],
  ]);

/** Pieces that are shown as they are. */
const plain: Record<string, () => string> = {
  white: () => square(8, path('M0 0H8V8H0Z', '#fff')),
  // Filled, not stroked: a stroke along the edge would lose half its width outside the picture.
  line: () => svg({ width: 8, height: 1 }, path('M0 0H8V1H0Z', colors.line)),
  dot: () => square(16, circle(8, 8, 6.5, colors.red, `stroke="${colors.ink}" stroke-width="2"`)),
  back: () => svg({ width: 20, height: 24 }, line('M16 2L4 12L16 22', colors.text, 3)),
  next: () => svg({ width: 12, height: 20 }, line('M2 2L10 10L2 18', colors.cyan, 3)),
  close: () => square(20, line('M3 3L17 17M17 3L3 17', colors.text, 2.6)),
  /** Lies over an icon: a frame, and a tick in the corner, wide enough to cover the level that units show there. */
  chosen: () =>
    square(
      100,
      path(cutPath(2, 2, 96, 96, 10), 'none', `stroke="${colors.cyan}" stroke-width="4"`) +
        path('M42 0H100V32H52Z', colors.cyan) +
        line('M67 16L74 23L87 9', colors.ink, 4),
    ),
  check: () => square(20, line('M2.5 10.5L8 16L18 4.5', colors.cyan, 3)),
  box: () => square(24, path(cutPath(1, 1, 22, 22, 5), colors.ink, 'stroke="#5b7790" stroke-width="1.5"')),
  // The second path paints the right half again in a darker shade, so both have to share the
  // middle line at x = 8 and the tip at 8, 20.
  knob: () =>
    svg({ width: 16, height: 20 }, path('M0 0H16V13L8 20L0 13Z', '#fff') + path('M8 0H16V13L8 20Z', '#dfe7ee')),
  arrow: () => square(32, path('M16 4L28 18H21V28H11V18H4Z', colors.cyan) + path('M16 4L28 18H21V28H16Z', '#8ae4f4')),
  lock: () =>
    square(
      24,
      line('M7.5 11V7.5A4.5 4.5 0 0 1 16.5 7.5V11', colors.dim, 2) +
        path('M4 11H20V22H4Z', colors.dim) +
        path('M11 14H13V19H11Z', colors.ink),
    ),
  glow: () => square(64, soft('#fff', 1) + circle(32, 32, 32, 'url(#g)')),
  // The gradient names no units, so it is fitted to the box of the ellipse and flattened with it,
  // reaching zero at the rim.
  shadow: () =>
    svg(
      { width: 128, height: 40 },
      `${soft('#04080d', 0.85)}<ellipse cx="64" cy="20" rx="64" ry="20" fill="url(#g)"/>`,
    ),
  ring,
  hand,
};

/** Everything under `ui/` but icons and backgrounds. */
export const uiPictures: Record<string, () => string> = {
  ...panelPictures,
  ...hudPictures,
  ...stagePieces,
  ...formationPieces,
  ...plain,
};
