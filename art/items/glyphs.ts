/*
 * Holds one drawing function per item kind, each turning the three tones of a tier into a string
 * of SVG shapes. itemPicture picks the function by kind, then moves and scales the result: at its
 * default share of 0.54 the field of 44 fills 54 of the picture's 100 units. Shapes are joined in
 * painting order, so a later one covers an earlier one, and moving a line changes what is seen.
 * Many glyphs draw a whole outline first and then lay a lighter half over it, which means both
 * strings have to change together.
 */
import { joints, mixColors, type Tones } from '../draw/palette';
import { circle, group, line, path } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import type { ItemKind } from './kinds';

/** A glyph is drawn around the origin in a field of 44 x 44, in the tier's colour with white and steel beside it. */
type Glyph = (tone: Tones) => string;

/**
 * These tones stay the same in every tier, so a glyph's neutral parts keep their look while the
 * tier's colour changes around them.
 */
const white = { dark: '#aab6c2', mid: '#d5dde5', light: '#f6f9fb' };
const ink = '#0f1824';
const steel = joints;

/** Polygon from "x y x y ..." */
const p = (points: string, fill: string) => path(`M${points}Z`, fill);
/**
 * Turns about the origin, which is the middle of the field. With y growing downwards a positive
 * angle is clockwise, so a point at the top moves to the right.
 */
const turned = (angle: number, body: string) => group(`rotate(${angle})`, body);
/**
 * Draws one piece per number and joins them with an empty string; putting the bare array into a
 * template would set commas between the shapes.
 */
const sides = (list: readonly number[], d: (at: number) => string) => list.map(d).join('');

/** A chip whose face tells what its family raises. */
const familyChip =
  (sign: string): Glyph =>
  (t) =>
    sides([-9, 0, 9], (v) => line(`M${v} -15V-21M${v} 15V21M-15 ${v}H-21M15 ${v}H21`, t.mid, 2.5)) +
    path('M-16 -16H16V16H-16Z', '#22384b', `stroke="${t.mid}" stroke-width="2"`) +
    p('-16 -16H16L-16 16', t.dark) +
    group('translate(-13.2 -13.2) scale(1.1)', iconStrokes(sign, t.light, 2.3));

/**
 * The record type demands an entry for each ItemKind, so a new kind does not compile until it has
 * a glyph here. Outlines given to p leave out the closing Z, which p adds; those given to path
 * must carry their own where they need it.
 */
export const glyphs: Record<ItemKind, Glyph> = {
  // Three faces of a block meet at the origin: light on top, mid on the right, dark on the left.
  // The white diamond and the bright strip lie on finished faces and so come last.
  core: (t) =>
    p('0 -20L17 -10L0 0L-17 -10', t.light) +
    p('0 0L17 -10V10L0 20', t.mid) +
    p('0 0L-17 -10V10L0 20', t.dark) +
    p('0 -13L6 -10L0 -6L-6 -10', '#fff') +
    p('4 6L12 1V7L4 12', t.light),
  // Each number places four pins at once, one per edge, so three numbers give twelve. They run
  // from the body's edge at 14 out to 20.
  chip: (t) =>
    sides([-9, 0, 9], (v) => line(`M${v} -14V-20M${v} 14V20M-14 ${v}H-20M14 ${v}H20`, t.mid, 2.5)) +
    path('M-14 -14H14V14H-14Z', '#22384b', `stroke="${t.mid}" stroke-width="2"`) +
    p('-7 -7H7V7H-7', t.mid) +
    p('-7 -7H7L-7 7', t.light) +
    line('M-11 -11H-8M8 11H11', t.mid, 1.5),
  chip1: familyChip('attack'),
  chip2: familyChip('heal'),
  chip3: familyChip('defense'),
  chip4: familyChip('speed'),
  chip5: familyChip('target'),
  // Body and label are each drawn full width and then again from x = 0 in a lighter tone, which
  // makes the can look round. The ink bolt follows the label, or the label would hide it.
  can: (t) =>
    p('-8 -20H8V-14H-8', '#4b5a6b') +
    p('-12 -14H12V19H-12', white.mid) +
    p('0 -14H12V19H0', white.light) +
    p('-12 -5H12V10H-12', t.mid) +
    p('0 -5H12V10H0', t.light) +
    p('-2 -2H4L0 3H4L-4 9L-2 4H-5', ink),
  card: (t) =>
    turned(
      -8,
      p('-13 -18H9L13 -14V18H-13', t.mid) +
        p('-9 -14H9V8H-9', ink) +
        p('-5 -4L0 -11L5 -4L0 3', t.light) +
        line('M-9 13H5', ink, 3),
    ),
  // The second outline repeats the right-hand points of the first, from 0 -20 to 0 20, so a tooth
  // changed in one must be changed in the other. The hub is a disc of ink painted on top, not a
  // real hole.
  gear2: (t) =>
    p(
      '-5 -20H5L7 -13L13 -16L18 -8L13 -4V4L18 8L13 16L7 13L5 20H-5L-7 13L-13 16L-18 8L-13 4V-4L-18 -8L-13 -16L-7 -13',
      t.mid,
    ) +
    p('0 -20H5L7 -13L13 -16L18 -8L13 -4V4L18 8L13 16L7 13L5 20H0', t.light) +
    circle(0, 0, 7.5, ink) +
    circle(0, 0, 3, t.mid),
  // The lower slab shows just its front edge. It follows the upper one at a gap of 4 all along: at
  // x = -6 the upper ends at 10 and the lower starts at 14, at x = 18 they are at 2 and 6.
  plate: (t) =>
    p('-18 -10L6 -18L18 -8L-6 0', t.light) +
    p('-18 -10L-6 0V10L-18 0', t.dark) +
    p('-6 0L18 -8V2L-6 10', t.mid) +
    p('-6 14L18 6V9L-6 17L-18 7V4', t.dark) +
    circle(-8, -10, 1.6, ink) +
    circle(8, -11, 1.6, ink),
  // The ink window must come before the three bars of charge, which lie inside it. The bright
  // strip at the left ends at x = -8, just where the window begins.
  cell: (t) =>
    p('-5 -20H5V-16H-5', steel.light) +
    p('-11 -16H11V20H-11', steel.mid) +
    p('-8 -12H8V16H-8', ink) +
    p('-6 2H6V14H-6', t.mid) +
    p('-6 -3H6V0H-6', t.light) +
    p('-6 -9H6V-6H-6', t.dark) +
    p('-11 -16H-8V20H-11', steel.light),
  alloy: (t) =>
    sides([0, 1, 2], (i) => {
      // The index picks the ingot's middle, so the list above and these places must stay equally
      // long; an index without a place would throw when it is taken apart. Each ingot is 20 wide
      // and 12 high, which leaves 2 between neighbours below and 2 under the top one.
      const [x, y] = [
        [-11, 8],
        [11, 8],
        [0, -6],
      ][i];
      return group(
        `translate(${x} ${y})`,
        p('-7 -6H7L10 6H-10', t.mid) + p('-7 -6H7L6 -3H-6', t.light) + p('4 -6H7L10 6H5', t.dark),
      );
    }),
  // The pads are painted after the traces to cover their ends. The trace that ends at 13 10, for
  // example, stops in the middle of the pad from 11 8 to 15 12.
  circuit: (t) =>
    path('M-17 -14H13L17 -10V14H-17Z', '#1d3a3c', `stroke="${t.dark}"`) +
    line('M-13 -9H-4L0 -5V6L5 10H13M-13 0H-6V9M6 -10V-2H13', t.mid, 2) +
    p('-14 -11H-10V-7H-14', t.light) +
    p('4 -12H8V-8H4', t.light) +
    p('11 8H15V12H11', t.light) +
    p('-9 8H-4V12H-9', white.mid),
  // The drop's arc joins two points 12 apart with a radius of 6, so its foot is an exact half
  // circle reaching down to y = 15.
  oil: (t) =>
    p('-6 -20H2V-16H-6', steel.light) +
    p('-14 -8L-6 -16H10V20H-14', t.mid) +
    p('2 -16H10V20H2', t.light) +
    p('-14 -8L-6 -16V-10L-10 -6', t.dark) +
    path('M-2 -2C3 4 4 7 4 9A6 6 0 0 1 -8 9C-8 7 -7 4 -2 -2Z', ink) +
    p('10 -12L16 -8V2L10 4', steel.mid),
  nanites: (t) =>
    sides([0, 1, 2, 3, 4, 5, 6], (i) => {
      // Numbers 0 to 5 stand 60 degrees apart on a ring of 12.5, and number 6 gets radius 0 and
      // sits in the middle. A cell is 12 wide, so cells side by side keep a gap of 0.5.
      const a = (i * Math.PI) / 3;
      const r = i === 6 ? 0 : 12.5;
      // Rounding keeps the markup short and free of exponents: for i = 3 the sine leaves a tiny
      // remainder instead of 0, which becomes 0.0. The middle cell is tested first because 6 is
      // even and would otherwise be dark like 0, 2 and 4.
      return group(
        `translate(${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)})`,
        p('0 -7L6 -3.5V3.5L0 7L-6 3.5V-3.5', i === 6 ? '#fff' : i % 2 ? t.mid : t.dark) +
          p('0 -7L6 -3.5L0 0L-6 -3.5', t.light),
      );
    }),
  // The ink hexagon lies under all tiles and shows between them as the dark joints of the cube.
  cube: (t) =>
    p('0 -20L18 -10V10L0 20L-18 10V-10', ink) +
    sides([0, 1, 2, 3], (i) => {
      // Splits 0 to 3 into column and row of a 2 x 2 face: 2 gives column 0, row 1. Each pass then
      // lays one tile on each of the three visible faces.
      const [across, down] = [i % 2, i >> 1];
      // On the top face a column step goes right and down, a row step left and down. Number 0
      // lands at 0 -18.2, number 1 at 8.6 -13.4, number 2 at -8.6 -13.4 and number 3 at 0 -8.6.
      const top = [(across - down) * 8.6, -18.2 + (across + down) * 4.8];
      const tile = (x: number, y: number, d: string, color: string) => group(`translate(${x} ${y})`, p(d, color));
      return (
        tile(top[0], top[1], '0 0L7.6 4.2L0 8.4L-7.6 4.2', i === 2 ? white.light : t.light) +
        tile(-17 + across * 8.6, -8 + across * 4.8 + down * 9.4, '0 0L7.4 4.1V12L0 7.9', i === 1 ? white.mid : t.mid) +
        tile(
          1 + across * 8.6,
          1.2 - across * 4.8 + down * 9.4,
          '0 0L7.4 -4.1V3.8L0 7.9',
          i === 0 ? steel.light : t.dark,
        )
      );
    }),
  blueprint: (t) =>
    p('-18 -13H14V15H-18', mixColors(t.dark, '#10243a', 0.35)) +
    line('M-14 -5H10M-14 3H10M-14 11H10M-10 -9V12M-2 -9V12M6 -9V12', t.mid, 0.7) +
    line('M-8 9V0L-2 -6L4 0V9ZM-4 9V4H0V9', '#fff', 1.8) +
    p('14 -17H18V11L14 15', t.light) +
    p('-18 -13L-14 -17H18L14 -13', t.mid),
  fragment: (t) =>
    p('-4 -19L10 -12L14 4L2 0L-8 6L-14 -6', t.mid) +
    p('-4 -19L10 -12L0 -6L-8 6L-14 -6', t.light) +
    p('6 8L16 9L10 19L0 16', t.dark) +
    p('-12 10L-5 12L-10 18', t.mid),
  data: (t) =>
    p('-15 -18H9L15 -12V18H-15', steel.mid) +
    p('-9 -18H7V-7H-9', white.mid) +
    p('1 -16H5V-9H1', ink) +
    p('-10 -2H10V18H-10', t.mid) +
    p('0 -2H10V18H0', t.light) +
    line('M-6 4H6M-6 9H6M-6 14H2', ink, 1.8),
  // One string may hold several outlines, as for the two steel bands: p closes just the last, but
  // a fill closes open outlines by itself. A stroke would not.
  unitData: (t) =>
    p('-6 -21H6L13 -13V13L6 21H-6L-13 13V-13', t.dark) +
    p('-6 -21H6L13 -13H-13', t.light) +
    p('-13 -13H4V13H-13', t.mid) +
    p('4 -13H13V13H4', t.light) +
    p('-15 -14H15V-10H-15M-15 10H15V14H-15', steel.light) +
    p('-9 -6H1V0H-9M-9 3H-2V7H-9', '#fff'),
  manual: (t) =>
    p('-15 -17H11L15 -14V19H-11L-15 16', t.dark) +
    p('-12 -17H11V14H-12', t.mid) +
    p('-12 14H11L15 17V19H-11L-15 16', white.mid) +
    p('0 -10L7 -4L0 8L-7 -4', ink) +
    p('0 -6L4 -3L0 4L-4 -3', t.light),
  // The bolt stays within the ink diamond, whose edge is where x and y without their signs add up
  // to 14; its tips at 3 -11 and -3 11 just touch it.
  skillChip: (t) =>
    p('0 -20L20 0L0 20L-20 0', t.dark) +
    p('0 -20L20 0H-20', t.mid) +
    p('0 -14L14 0L0 14L-14 0', ink) +
    p('3 -11L-6 2H-1L-3 11L6 -2H1', t.light),
  // The dark strand is the light one mirrored in x. They cross near y = -8.4 and 8.4, and the
  // rungs, painted last, keep away from those heights.
  gene: (t) =>
    line('M-8 -19C-8 -8 8 -8 8 0C8 8 -8 8 -8 19', t.light, 3.5) +
    line('M8 -19C8 -8 -8 -8 -8 0C-8 8 8 8 8 19', t.dark, 3.5) +
    line('M-7 -16H7M-5 -11H5M-6 -1H6M-5 11H5M-7 16H7', white.mid, 2),
  // The dark disc is shifted by 1.5 and 2 so that it shows as the coin's thickness below right.
  // The half circle has the radius of the face, 17, and therefore lightens exactly its right half.
  coin: (t) =>
    circle(1.5, 2, 17.5, t.dark) +
    circle(0, 0, 17, t.mid) +
    path('M0 -17A17 17 0 0 1 0 17Z', t.light) +
    circle(0, 0, 12.5, 'none', `stroke="${t.dark}" stroke-width="2"`) +
    p('0 -9L8 0L0 9L-8 0', t.dark) +
    p('0 -5L4.5 0L0 5', '#fff'),
  timeCoin: (t) =>
    circle(1.5, 2, 17.5, t.dark) +
    circle(0, 0, 17, t.mid) +
    path('M0 -17A17 17 0 0 1 0 17Z', t.light) +
    circle(0, 0, 13, ink) +
    p('-7 -9H7V-7L1.5 0L7 7V9H-7V7L-1.5 0L-7 -7', t.light) +
    p('-4 8L0 4L4 8', '#fff'),
  // The facets together cover the first outline completely; it remains as a backing, so that the
  // ground does not shine through the fine seams between them.
  crystal: (t) =>
    p('0 -20L12 -7L0 20L-12 -7', t.mid) +
    p('0 -20L12 -7H3', t.light) +
    p('0 -20L-12 -7H-3', t.light) +
    p('-3 -7H3L0 20', '#fff') +
    p('3 -7H12L0 20', t.mid) +
    p('-12 -7H-3L0 20', t.dark) +
    p('0 -20L3 -7H-3', t.mid),
  energy: (t) =>
    p('0 -20L17 -10V10L0 20L-17 10V-10', ink) +
    path('M0 -18L15.5 -9V9L0 18L-15.5 9V-9Z', 'none', `stroke="${t.mid}" stroke-width="2.5"`) +
    p('4 -13L-9 3H-1L-4 13L9 -3H1', t.light),
  exp: (t) =>
    p('0 -20L17 -4L12 1L0 -10L-12 1L-17 -4', t.light) +
    p('0 -7L17 9L12 14L0 3L-12 14L-17 9', t.mid) +
    p('0 6L11 16L7 20L0 14L-7 20L-11 16', t.dark),
  token: (t) =>
    p('-7 -19H7L19 -7V7L7 19H-7L-19 7V-7', t.mid) +
    p('0 -19H7L19 -7V7L7 19H0', t.light) +
    p('-5 -14H5L14 -5V5L5 14H-5L-14 5V-5', ink) +
    p('0 -10L3 -3L10 0L3 3L0 10L-3 3L-10 0L-3 -3', t.mid),
  // The ribbons keep their red in every tier. They come before the disc, which hides their lower
  // ends: the corner at 3 -4 is about 11.4 from its middle, inside the radius of 13.
  medal: (t) =>
    p('-12 -20H-4L3 -4L-3 0', '#c9413a') +
    p('12 -20H4L-3 -4L3 0', '#e0605a') +
    circle(0, 7, 13, t.dark) +
    circle(0, 7, 11, t.mid) +
    p('0 -1L2.5 4.5L8 5L4 9L5 15L0 12L-5 15L-4 9L-8 5L-2.5 4.5', '#fff'),
  badge: (t) =>
    p('0 -20L16 -13V4L0 20L-16 4V-13', t.dark) +
    p('0 -16L12 -10V3L0 15L-12 3V-10', t.mid) +
    p('0 -16L12 -10V3L0 15', t.light) +
    p('-9 -3L0 -9L9 -3V2L0 -4L-9 2', ink) +
    p('-6 5L0 1L6 5V8L0 4L-6 8', ink),
  // The leaves are written for the right side alone; a scale of -1 in x mirrors them to the left.
  // The stems are not in that loop, so their string holds both sides.
  honor: (t) =>
    line('M-6 16C-18 12 -19 -4 -11 -14M6 16C18 12 19 -4 11 -14', t.dark, 2) +
    sides([-1, 1], (s) =>
      group(
        `scale(${s} 1)`,
        p('11 -14L18 -18L17 -9', t.mid) +
          p('15 -7L21 -8L18 0', t.light) +
          p('16 2L21 4L16 9', t.mid) +
          p('11 11L15 16L8 17', t.light),
      ),
    ) +
    p('0 -13L4 -4L13 -3L6 3L8 12L0 7L-8 12L-6 3L-13 -3L-4 -4', t.light),
  // The edge steps in by 3 at half height to make the notches. The lighter stub repeats the
  // right-hand one, and the dashes at x = 7 run just beside it.
  ticket: (t) =>
    turned(
      -14,
      p('-20 -11H20V-4L17 0L20 4V11H-20V4L-17 0L-20 -4', t.mid) +
        p('8 -11H20V-4L17 0L20 4V11H8', t.light) +
        line('M7 -11V11', ink, 1.6, 'stroke-dasharray="3 2.5"') +
        p('-7 -6L-1 0L-7 6L-13 0', ink) +
        line('M12 -4H15M12 0H15M12 4H15', ink, 1.5),
    ),
  // Drawn upright and turned as a whole, so the numbers stay simple. The ring's middle at 0 -11
  // ends up near 7.8 -7.8, at the upper right.
  key: (t) =>
    turned(
      45,
      circle(0, -11, 9, t.mid) +
        path('M0 -20A9 9 0 0 1 0 -2Z', t.light) +
        circle(0, -11, 4, ink) +
        p('-3 -3H3V20H-3', t.mid) +
        p('0 -3H3V20H0', t.light) +
        p('3 8H10V12H3', t.mid) +
        p('3 15H8V19H3', t.mid),
    ),
  vip: (t) =>
    p('-18 12L-20 -10L-9 -1L0 -17L9 -1L20 -10L18 12', t.mid) +
    p('0 -17L9 -1L20 -10L18 12H0', t.light) +
    p('-17 15H17V19H-17', t.dark) +
    circle(0, 4, 3.5, '#fff') +
    circle(-10, 6, 2, ink) +
    circle(10, 6, 2, ink),
  crate: (t) =>
    p('0 -19L18 -10V10L0 19L-18 10V-10', steel.mid) +
    p('0 -19L18 -10L0 -1L-18 -10', white.mid) +
    p('-18 -10L0 -1V19L-18 10', steel.light) +
    p('0 -1L18 -10V10L0 19', white.dark) +
    p('-12 -13L6 -4V16L0 19V-1L-18 -10', t.mid) +
    p('6 -16L12 -13L-6 -4L-12 -7', t.light) +
    p('6 4L12 1V7L6 10', t.mid),
  gift: (t) =>
    p('-15 -2H15V19H-15', white.mid) +
    p('0 -2H15V19H0', white.light) +
    p('-18 -9H18V-1H-18', white.dark) +
    p('-4 -9H4V19H-4', t.mid) +
    p('0 -9H4V19H0', t.light) +
    p('0 -9L-14 -12L-10 -20', t.dark) +
    p('0 -9L14 -12L10 -20', t.mid) +
    p('0 -9L-10 -20L-3 -17', t.mid) +
    p('0 -9L10 -20L3 -17', t.light),
  bag: (t) =>
    p('-9 -19H9L6 -12H-6', t.dark) +
    p('-6 -12H6L17 8L12 19H-12L-17 8', t.mid) +
    p('0 -12H6L17 8L12 19H0', t.light) +
    line('M-8 -12H8', ink, 3) +
    p('0 -4L7 5L0 14L-7 5', ink) +
    p('0 0L4 5L0 10L-4 5', t.light),
  // The two upright bands come last because they run across lid, seam and box; painted earlier,
  // they would be cut by the ink seam.
  chest: (t) =>
    p('-18 -2V-9L-12 -16H12L18 -9V-2', t.mid) +
    p('-12 -16H12L14 -12H-14', t.light) +
    p('-18 1H18V17H-18', t.dark) +
    p('0 1H18V17H0', mixColors(t.dark, t.mid, 0.5)) +
    p('-18 -3H18V1H-18', ink) +
    p('-5 -6H5V7L0 10L-5 7', white.light) +
    p('-1.5 -1H1.5V5H-1.5', ink) +
    p('-14 -14L-10 -16V17H-14', t.light) +
    p('14 -14L10 -16V17H14', t.light),
  rifle: (t) =>
    turned(
      -32,
      p('-20 -3H-9V-7H6V-3H21V1H6L4 5H-6L-9 12H-14L-12 4H-20V8H-22V-3', white.mid) +
        p('-9 -7H6V1H-9', t.mid) +
        p('-9 -7H6V-4H-9', t.light) +
        p('-4 -12H3V-8H-4', steel.light) +
        p('0 5H5L7 13H3', steel.mid) +
        p('19 -4H22V2H19', steel.light),
    ),
  blade: (t) =>
    turned(
      38,
      p('0 -24L5 -17V8H-5V-17', t.light) +
        p('0 -24L5 -17V8H0', t.mid) +
        p('-11 8H11L8 12H-8', white.light) +
        p('-2.5 12H2.5V21H-2.5', steel.light) +
        p('-4 20H4V24H-4', t.mid),
    ),
  // Just the barrel is turned. The foot stands outside the group to stay level, and comes after it
  // to cover the barrel where they meet.
  cannon: (t) =>
    turned(
      -28,
      p('-6 -8H18V4H-6', white.mid) +
        p('-6 -8H18V-3H-6', white.light) +
        p('18 -10H22V6H18', t.mid) +
        p('-18 -11H-4V7H-18', t.mid) +
        p('-18 -11H-4V-4H-18', t.light) +
        circle(-11, -2, 4, ink),
    ) +
    p('-13 10H7L12 19H-18', steel.light) +
    p('-13 10H7L8 13H-14', white.dark),
  // From nose to flame this is 47 long, more than the field, but the turn by 45 degrees lays it
  // along the diagonal: the nose at 0 -24 goes to about 17 -17 and the flame's tip to about -16.3
  // 16.3. The flame's colours do not follow the tier.
  missile: (t) =>
    turned(
      45,
      p('0 -24L5 -13V10H-5V-13', white.mid) +
        p('0 -24L5 -13V10H0', white.light) +
        p('0 -24L5 -13H-5', t.mid) +
        p('-5 -2H5V2H-5', t.mid) +
        p('-5 3L-12 12H-5', t.dark) +
        p('5 3L12 12H5', t.mid) +
        p('-4 11H4L0 23', '#ffb52e') +
        p('-2 11H2L0 17', '#fff'),
    ),
  drone: (t) =>
    p('-6 -6H6L9 4L4 10H-4L-9 4', white.mid) +
    p('0 -6H6L9 4L4 10H0', white.light) +
    p('-6 -3L-18 -10V-7L-8 3', t.dark) +
    p('6 -3L18 -10V-7L8 3', t.mid) +
    p('-22 -13H-12V-10H-22', t.light) +
    p('22 -13H12V-10H22', t.light) +
    circle(0, 2, 4, ink) +
    circle(0, 2, 2, t.light) +
    line('M-5 10L-8 17M5 10L8 17', white.dark, 2),
  helm: (t) =>
    p('-14 -12L-6 -19H6L14 -12L16 6L8 18H-8L-16 6', white.mid) +
    p('0 -19H6L14 -12L16 6L8 18H0', white.light) +
    p('-3 -19H3L2 -4H-2', t.mid) +
    p('-13 -5H13L10 4L0 7L-10 4', ink) +
    p('3 -2L10 -3L8 2L3 3', t.light) +
    p('-3 -2L-10 -3L-8 2L-3 3', t.light) +
    p('-4 9H4L3 18H-3', t.mid),
  armor: (t) =>
    p('-18 -14L-8 -18L0 -13L8 -18L18 -14L15 2L8 17H-8L-15 2', white.mid) +
    p('0 -13L8 -18L18 -14L15 2L8 17H0', white.light) +
    p('-14 -11L-5 -11V0L-11 1', t.mid) +
    p('14 -11L5 -11V0L11 1', t.light) +
    p('0 -8L5 0L3 10H-3L-5 0', ink) +
    p('0 -4L3 1L0 7L-3 1', t.light),
  // Four fingers 4.4 wide at steps of 5.2 leave gaps of 0.8, and the last ends at x = 10 with the
  // top of the palm. They reach down to -8, past the palm's edge at -12, so no gap opens there.
  glove: (t) =>
    p('-9 4H9L12 19H-12', t.mid) +
    p('0 4H9L12 19H0', t.light) +
    p('-10 -12H10L11 4H-11', white.mid) +
    p('0 -12H10L11 4H0', white.light) +
    sides([-10, -4.8, 0.4, 5.6], (x) => p(`${x} -19H${x + 4.4}V-8H${x}`, white.dark)) +
    p('11 -6L17 -2L14 7L10 3', white.mid) +
    line('M-8 9H8', ink, 2),
  boots: (t) =>
    p('-10 -19H5V2H-10', white.mid) +
    p('-3 -19H5V2H-3', white.light) +
    p('-10 2H7L18 9V15H-12', t.mid) +
    p('2 2H7L18 9V12H2', t.light) +
    p('-12 15H18V19H-12', steel.light) +
    p('-8 -12H3V-8H-8', t.mid) +
    p('-8 -5H3V-1H-8', ink),
  shield: (t) =>
    p('0 -20L17 -14V2L0 20L-17 2V-14', white.mid) +
    p('0 -20L17 -14V2L0 20', white.light) +
    p('0 -15L12 -10V1L0 13L-12 1V-10', t.mid) +
    p('0 -15L12 -10V1L0 13', t.light) +
    p('-2 -11H2V9H-2', ink) +
    p('-9 -5H9V-1H-9', ink),
  // The cross lines stop at 8 because the inner ring, radius 7 with a stroke of 1.8, reaches out
  // to 7.9.
  scope: (t) =>
    circle(0, 0, 17, ink) +
    circle(0, 0, 16, 'none', `stroke="${t.mid}" stroke-width="3"`) +
    circle(0, 0, 7, 'none', `stroke="${t.light}" stroke-width="1.8"`) +
    line('M0 -21V-8M0 8V21M-21 0H-8M8 0H21', white.light, 2) +
    circle(0, 0, 2, t.light),
  thruster: (t) =>
    p('-7 -19H7L9 -9H-9', steel.light) +
    p('-9 -9H9L14 6H-14', white.mid) +
    p('0 -9H9L14 6H0', white.light) +
    p('-11 -3H11L12 1H-12', t.mid) +
    p('-12 6H12L8 10H-8', steel.mid) +
    p('-8 10H8L0 23', t.mid) +
    p('-4 10H4L0 17', '#fff'),
  // One tooth is drawn at the top and turned in steps of 60 degrees. The teeth begin at 11 from
  // the middle, so the ink disc of 12 must follow to hide their inner ends.
  reactor: (t) =>
    circle(0, 0, 18, steel.mid) +
    sides([0, 60, 120, 180, 240, 300], (a) => turned(a, p('-4 -20H4L3 -11H-3', white.mid))) +
    circle(0, 0, 12, ink) +
    circle(0, 0, 9, t.mid) +
    circle(0, 0, 5.5, t.light) +
    circle(0, 0, 2.5, '#fff'),
  radar: (t) =>
    p('-4 2H4L8 19H-8', steel.light) +
    path('M-17 -13A17 17 0 0 0 9 9L-4 -3Z', white.mid) +
    path('M-17 -13A17 17 0 0 0 -4 8L-4 -3Z', t.mid) +
    line('M-4 -3L6 -12', white.light, 2.5) +
    circle(7, -13, 3, t.light) +
    line('M12 -20C17 -17 18 -13 17 -9', t.mid, 2),
  antenna: (t) =>
    p('-2 -10H2L5 19H-5', white.mid) +
    p('0 -10H2L5 19H0', white.light) +
    circle(0, -12, 4, t.light) +
    line(
      'M-7 -6C-11 -10 -11 -15 -7 -19M7 -6C11 -10 11 -15 7 -19M-12 -3C-18 -8 -18 -17 -12 -22M12 -3C18 -8 18 -17 12 -22',
      t.mid,
      2.2,
    ) +
    line('M-4 6H4M-5 12H5', ink, 1.6),
  ship: (t) =>
    turned(
      -20,
      p('-20 -2L-8 -8H12L22 0L12 6H-16', white.mid) +
        p('-8 -8H12L22 0H-18', white.light) +
        p('-4 -8L2 -15H8L10 -8', t.mid) +
        p('-16 6H8L2 14H-8', t.dark) +
        p('-20 -2L-24 0V3L-17 4', '#ffb52e') +
        line('M-6 -2H12', t.mid, 2),
    ),
  // The heights of the edges alternate between -12 and -17, which makes the three panels look
  // folded. The marker comes after the dashed route to lie over its end.
  map: (t) =>
    p('-18 -12L-6 -17V12L-18 17', white.dark) +
    p('-6 -17L6 -12V17L-6 12', white.light) +
    p('6 -12L18 -17V12L6 17', white.mid) +
    line('M-14 8L-8 0L0 5L8 -4', t.dark, 2, 'stroke-dasharray="3 2"') +
    p('10 -14L15 -9L10 0L5 -9', t.mid) +
    circle(10, -9, 2, '#fff'),
  beacon: (t) =>
    p('-12 12H12L16 19H-16', steel.light) +
    p('-6 -6H6L9 12H-9', white.mid) +
    p('0 -6H6L9 12H0', white.light) +
    p('0 -19L8 -12L5 -6H-5L-8 -12', t.light) +
    p('0 -19L8 -12L5 -6H0', t.mid) +
    line('M-13 -14L-20 -17M-13 -8L-20 -7M13 -14L20 -17M13 -8L20 -7', t.mid, 2),
  flag: (t) =>
    line('M-12 -20V20', white.light, 3) +
    p('-10 -18H16L9 -9L16 0H-10', t.mid) +
    p('-10 -18H16L12.5 -13.5H-10', t.light) +
    p('-3 -14L2 -9L-3 -4L-8 -9', '#fff'),
  speaker: (t) =>
    p('-16 -6H-6V7H-16', t.dark) +
    p('-6 -6L10 -16V17L-6 7', t.mid) +
    p('-6 -6L10 -16V0H-6', t.light) +
    p('10 -16H14V17H10', white.light) +
    p('-13 7H-7L-4 18H-10', steel.light) +
    line('M18 -6C21 -2 21 3 18 7', white.mid, 2.2),
  // The ring's stroke covers 14.5 to 17.5, so it hides the edge of the ink face at 15 and leaves a
  // thin dark rim up to 18.
  clock: (t) =>
    circle(0, 0, 18, t.dark) +
    circle(0, 0, 15, ink) +
    circle(0, 0, 16, 'none', `stroke="${t.mid}" stroke-width="3"`) +
    line('M0 -11V0L8 5', '#fff', 2.8) +
    line('M0 -14V-12M14 0H12M0 14V12M-14 0H-12', t.light, 2),
  // The faces show one, two and three pips. The pip on top is an ellipse, written out by hand
  // since the imported helpers used here draw circles, lines and paths; it is flattened about as
  // much as the face, 34 wide and 18 high.
  dice: (t) =>
    p('0 -19L17 -10L0 -1L-17 -10', t.light) +
    p('-17 -10L0 -1V19L-17 10', t.mid) +
    p('0 -1L17 -10V10L0 19', t.dark) +
    '<ellipse cy="-10" rx="4" ry="2.2" fill="#fff"/>' +
    circle(-12, 0, 2, '#fff') +
    circle(-5, 11, 2, '#fff') +
    circle(5, 3, 2, '#fff') +
    circle(9, 5, 2, '#fff') +
    circle(12, 0, 2, '#fff'),
  food: (t) =>
    p('-17 0H17L11 16H-11', white.mid) +
    p('0 0H17L11 16H0', white.light) +
    p('-17 0H17L16 4H-16', t.mid) +
    p('-8 16H8V19H-8', white.dark) +
    '<ellipse cy="0" rx="17" ry="4" fill="#7a4b28"/>' +
    circle(-5, -1, 3, t.light) +
    circle(5, 0, 2.5, '#f6d27a') +
    line('M-7 -7C-10 -11 -4 -13 -7 -18M1 -7C-2 -11 4 -13 1 -18M9 -7C6 -11 12 -13 9 -18', white.dark, 1.8),
  tin: (t) =>
    p('-20 -5L-14 -13H14L20 -5', white.light) +
    line('M-5 -9H5', white.dark, 2.5) +
    p('-20 -5H20V11L14 17H-14L-20 11', t.mid) +
    p('0 -5H20V11L14 17H0', t.light) +
    p('-14 6L-7 1H3L8 5L14 0V12L8 7L3 11H-7', white.light) +
    circle(-8, 5, 1.4, ink),
  // Moving comes before turning in the transform, so the petals turn about the flower's middle at
  // 0 -5. The remainder by 144 is 0 for 0, 144 and 288, which gives three light petals and two mid
  // ones; with five petals two light ones have to be neighbours.
  flower: (t) =>
    line('M0 2V20M0 14L9 8', '#3f9a5c', 3) +
    sides([0, 72, 144, 216, 288], (a) =>
      group(`translate(0 -5) rotate(${a})`, p('0 -2L6 -9L0 -16L-6 -9', a % 144 ? t.mid : t.light)),
    ) +
    circle(0, -5, 4, '#ffd66b'),
  frame: (t) =>
    path('M-18 -10L-10 -18H18V10L10 18H-18Z', 'none', `stroke="${t.mid}" stroke-width="4"`) +
    path('M-11 -7L-7 -11H11V7L7 11H-11Z', ink, `stroke="${t.light}" stroke-width="1.5"`) +
    p('-18 -10L-10 -18H-2L-18 -2', t.light) +
    circle(0, -3, 4, white.mid) +
    p('-7 9L-4 3H4L7 9', white.mid),
  title: (t) =>
    p('-20 -8H20L15 0L20 8H-20L-15 0', t.dark) +
    p('-14 -11H14V7H-14', t.mid) +
    p('-14 -11H14V-3H-14', t.light) +
    line('M-8 -5H8M-8 1H4', ink, 2.4) +
    p('0 10L3 14L0 18L-3 14', t.light),
  photo: (t) =>
    turned(
      7,
      p('-16 -18H16V19H-16', white.light) +
        p('-13 -15H13V10H-13', mixColors(t.dark, '#10243a', 0.5)) +
        p('-13 10L-4 -3L3 5L7 0L13 10', t.mid) +
        circle(6, -8, 3, t.light),
    ),
  // The whole star is laid down in the mid tone, and the triangles that run to the middle shade
  // single facets over it. Parts without a triangle keep the mid tone.
  star: (t) =>
    p('0 -20L6 -7L20 -5L10 5L12 19L0 12L-12 19L-10 5L-20 -5L-6 -7', t.mid) +
    p('0 -20L6 -7L0 0', t.light) +
    p('20 -5L10 5L0 0', t.light) +
    p('12 19L0 12V0', t.dark) +
    p('-12 19L-10 5L0 0', t.dark) +
    p('-20 -5L-6 -7L0 0', t.mid),
};
