/*
 * Turns short keys of the game, such as a camp number, an attribute name or a grade, into small
 * SVG pictures. The usual path is a table lookup with a fallback for unknown keys, then mixing the
 * found colour towards ink for the plate and towards white for the sign, and drawing both in a
 * fixed field that svg() fits to the wanted size. Where no table can know the key, as with
 * emblems, a seed made from the name chooses shape and colour instead, so a name keeps its look
 * without being registered.
 */
import { layouts } from '../../src/formation/layouts';
import { letters } from '../draw/lettering';
import { colors, mixColors, tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { circle, cutPath, downGradient, group, line, path, svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { campColor } from '../units/paints';

/** Signs of the camps 1 to 6 on a field of 24 x 24: crystal, reactor, hydrocarbon, wing, engine and net. */
const campSigns = [
  'M12 2L18 9L12 22L6 9ZM6 9H18M9.5 9L12 22L14.5 9L12 2Z',
  'M12 3A9 9 0 1 0 12 21A9 9 0 1 0 12 3M12 9A3 3 0 1 0 12 15A3 3 0 1 0 12 9M12 3V9M4.2 16.5L9.4 13.5M19.8 16.5L14.6 13.5',
  'M12 2L20.5 7V17L12 22L3.5 17V7ZM12 7C14 10 16 12 16 14A4 4 0 0 1 8 14C8 12 10 10 12 7',
  'M3 17L21 4L17 12L12 13L15 15L10 17L12 19L5 21ZM3 17L14 9',
  'M10 2H14L15 6L19 4.5L21 8L18 11V13L21 16L19 19.5L15 18L14 22H10L9 18L5 19.5L3 16L6 13V11L3 8L5 4.5L9 6ZM12 9A3 3 0 1 0 12 15A3 3 0 1 0 12 9',
  'M12 2L22 12L12 22L2 12ZM7 7L17 17M17 7L7 17M12 2V22M2 12H22',
];

/**
 * Camps beyond 6 wrap around, so 7 shows the first sign; 0 and below are raised to 1 to keep the
 * index valid.
 */
const sign = (camp: number, color: string, width = 1.8) =>
  line(campSigns[(Math.max(1, camp) - 1) % 6], color, width, 'stroke-linejoin="miter"');

/** A camp's sign on its plate; 0 stands for all camps. */
export function campBadge(camp: number, size: number): string {
  // Zero must be caught here, since sign() would draw it as camp 1.
  const color = camp === 0 ? colors.dim : campColor(camp);
  const mark = camp === 0 ? iconStrokes('grid', '#fff', 1.8) : sign(camp, '#ffffff', 1.9);
  // Camp 5 mixes in far more ink than the others, 0.72 against 0.3. The scale makes the 24 wide
  // sign 26 wide, which the offset of 7 centres in the field of 40.
  return svg(
    { width: size, height: size, view: [0, 0, 40, 40] },
    path(
      cutPath(1, 1, 38, 38, 8),
      mixColors(color, colors.ink, camp === 5 ? 0.72 : 0.3),
      `stroke="${mixColors(color, '#ffffff', 0.35)}" stroke-width="1.6"`,
    ) + group('translate(7 7) scale(1.083)', mark),
  );
}

/**
 * The bare sign without a plate. Unlike campBadge() it has no picture for all camps: 0 gives the
 * sign of camp 1.
 */
export const campMark = (camp: number, size: number, color: string) =>
  svg({ width: size, height: size, view: [0, 0, 24, 24] }, sign(camp, color));

/**
 * Indexed by job together with `jobColors`, so the two lists must keep the same order; index 0
 * serves a job of 0.
 */
const jobs = ['grid', 'target', 'speed', 'attack', 'defense', 'heal'];
const jobColors = ['#8fa3b5', '#a877e8', '#4fd1e8', '#ff6a4d', '#4a9fe8', '#5fbf77'];

/** Roles 1 to 5: control, mobility, assault, defence, support. */
export function jobBadge(job: number, size: number): string {
  // An unknown job takes the grey of index 0 but the `help` sign, which sets it apart from job 0
  // with its grid.
  const color = jobColors[job] ?? jobColors[0];
  return svg(
    { width: size, height: size, view: [0, 0, 40, 40] },
    circle(20, 20, 18.5, mixColors(color, colors.ink, 0.72), `stroke="${color}" stroke-width="2"`) +
      group('translate(8 8)', iconStrokes(jobs[job] ?? 'help', mixColors(color, '#ffffff', 0.6), 2.2)),
  );
}

/** Signs of the attributes, by their key. */
const attributes: readonly (readonly [RegExp, string, string])[] = [
  [/hp|life|be_cure/i, 'heart', '#5fbf77'],
  [/speed/i, 'speed', '#4fd1e8'],
  [/crit/i, 'burst', '#ffb52e'],
  [/def_break|pierc/i, 'sword', '#ff8a4d'],
  [/cure|heal/i, 'heal', '#5fbf77'],
  [/def|armor/i, 'defense', '#4a9fe8'],
  [/res|dodge|block/i, 'shield', '#4a9fe8'],
  [/hit/i, 'target', '#a877e8'],
  [/skill/i, 'skill', '#a877e8'],
  [/atk|dam|att/i, 'attack', '#ff6a4d'],
  [/help/i, 'help', '#8fa3b5'],
];

export function attributeIcon(key: string): string {
  // The first matching row wins, so narrow patterns must stand above broad ones: `def_break` gives
  // the sword only because its row precedes the one with `def`, and `crit_dam` gives the burst
  // before `dam` is tried. The patterns have no global flag, so test() keeps no position between
  // calls. In the fallback row the pattern is mere filler.
  const [, name, color] = attributes.find(([words]) => words.test(key)) ?? [/./, 'up', colors.cyan];
  return svg({ width: 32, height: 32, view: [0, 0, 24, 24] }, iconStrokes(name, color, 2));
}

const starPath = 'M12 1.5L15.2 8.5L22.8 9.3L17.1 14.3L18.7 21.8L12 18L5.3 21.8L6.9 14.3L1.2 9.3L8.8 8.5Z';

/** Stars of three sizes: gold for the first five, then violet, then red ones with a bright core. */
export function star(kind: 'xiao' | 'zhong' | 'da', width: number, height: number): string {
  // The pairs hold the lower colour first and the upper one second, the reverse of the gradient's
  // order. The cast is needed because the lists would otherwise be typed as string[].
  const [end, top] = { xiao: ['#f39a12', '#ffd873'], zhong: ['#8a4fe0', '#d9bcff'], da: ['#e8402e', '#ffb39a'] }[
    kind
  ] as [string, string];
  const core =
    kind === 'da' ? path('M12 7L14 11L18 12L14 13.5L12 18L10 13.5L6 12L10 11Z', '#fff', 'opacity=".85"') : '';
  // The stroke is painted before the fill, which then covers its inner half: of the width of 3,
  // 1.5 remains as an outline and the star keeps its full shape.
  return svg(
    { width, height, view: [0, 0, 24, 24] },
    downGradient('s', [0, top], [1, end]) +
      path(
        starPath,
        'url(#s)',
        `stroke="${colors.ink}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"`,
      ) +
      core,
  );
}

/**
 * Keys are in lower case, as gradeBadge() lowers the grade before it looks here.
 */
const gradeColors: Record<string, string> = {
  ur: '#ff5fa2',
  ssr: '#ffb52e',
  sss: '#ff5fa2',
  ss: '#ff6a4d',
  sr: '#a877e8',
  s: '#ffb52e',
  r: '#4a9fe8',
  a: '#a877e8',
  b: '#4a9fe8',
  c: '#5fbf77',
  d: '#8fa3b5',
  n: '#5fbf77',
};

/** A rank in letters on a slanted plate: rarity and battle grades. */
export function gradeBadge(grade: string, height = 32): string {
  // A grade outside the table is read as a tier number, so `4` takes the colour of tier 4. Text
  // that is no number, and also `0`, falls through to a seed from 0 to 5.
  const color = gradeColors[grade.toLowerCase()] ?? tierColor(Number(grade) || seedOf(grade) % 6);
  const { d, width } = letters(grade.toUpperCase(), { size: 26, x: 16, y: 25.5 });
  // The plate grows with its letters, leaving 16 on either side. Letters 40.2 wide give a field of
  // 73 by 34, and at height 32 a picture 69 wide, so the proportions hold.
  const w = Math.ceil(width + 32);
  return svg(
    { width: Math.round((w * height) / 34), height, view: [0, 0, w, 34] },
    downGradient('g', [0, mixColors(color, '#ffffff', 0.3)], [1, mixColors(color, colors.ink, 0.25)]) +
      path(`M9 1H${w - 1}L${w - 9} 33H1Z`, 'url(#g)', `stroke="${colors.ink}" stroke-width="1.5"`) +
      path(d, colors.ink, 'opacity=".35" transform="translate(1 1.5)"') +
      path(d, '#fff'),
  );
}

/** A number on a small plate, as queues and places are marked. */
export function numberBadge(text: string, size: number, color: string = colors.cyan): string {
  // The letters are centred but keep their size of 24 whatever the length, so the text has to be
  // short.
  const { d } = letters(text, { size: 24, x: 20, y: 28.5, anchor: 'middle' });
  return svg(
    { width: size, height: size, view: [0, 0, 40, 40] },
    path(cutPath(1, 1, 38, 38, 8), mixColors(color, colors.ink, 0.7), `stroke="${color}" stroke-width="1.5"`) +
      path(d, '#fff'),
  );
}

/** A line icon on a plate: menus, jump targets, tasks, techs. */
export function plateIcon(name: string, size: number, color: string = colors.cyan): string {
  // Scaled by 1.25 the icon is 30 wide, and the offset of 9 centres it in 48. The scale also
  // thickens its stroke, from 1.8 to 2.25.
  return svg(
    { width: size, height: size, view: [0, 0, 48, 48] },
    `${path(
      cutPath(1, 1, 46, 46, 9),
      mixColors(color, colors.ink, 0.78),
      `stroke="${mixColors(color, colors.ink, 0.25)}" stroke-width="1.5"`,
    )}<g transform="translate(9 9) scale(1.25)">${iconStrokes(name, mixColors(color, '#ffffff', 0.35), 1.8)}</g>`,
  );
}

/** The ten places of a side, its front to the right, with the six that the layout uses. */
export function formationIcon(layout: number): string {
  // An unknown layout is shown as layout 1.
  const used = layouts[layout] ?? layouts[1];
  const place = (position: number) => {
    // Places 1 to 3 form the front column on the right, 4 to 7 the middle one and 8 to 10 the
    // rear.
    const column = position > 7 ? 0 : position > 3 ? 1 : 2;
    const [first, rows] = [
      [8, 3],
      [4, 4],
      [1, 3],
    ][column];
    // Columns are centred on y 36 and count upwards: place 1 lands at 50, 45.5, place 3 at 50,
    // 11.5, and place 4, in the column of four, at 27, 54. The 7.5 is half a cell's height.
    return [4 + column * 23, 36 + ((rows - 1) / 2 - (position - first)) * 17 - 7.5];
  };
  const cells = Array.from({ length: 10 }, (_, index) => {
    const [x, y] = place(index + 1);
    const isUsed = used.includes(index + 1);
    return path(cutPath(x, y, 18, 15, 4), isUsed ? colors.cyan : colors.ink, isUsed ? '' : `stroke="${colors.line}"`);
  });
  return svg({ width: 72, height: 72 }, cells.join(''));
}

/** Emblems of guilds, makers and halos: a symmetric figure that its name decides. */
function emblemShapes(name: string, color: string, bright: string): string {
  // The prefix gives the figure a seed apart from the one emblem() uses for the colour, so the two
  // vary independently.
  const seed = seedOf(`emblem ${name}`);
  const outer = [
    'M0 -40L34 -24V12L0 40L-34 12V-24Z',
    'M0 -42L36 -21V21L0 42L-36 21V-21Z',
    'M-30 -36H30L38 0L0 42L-38 0Z',
    'M0 -42L42 0L0 42L-42 0Z',
  ][seed % 4];
  // Shifting by three bits passes over the two that chose the outline, so outline and figure are
  // not tied together.
  const inner = [
    'M0 -26L7 -8L26 -6L11 6L16 24L0 14L-16 24L-11 6L-26 -6L-7 -8Z',
    'M-24 -18L0 -4L24 -18L18 8L0 26L-18 8ZM0 -26L8 -14L0 -8L-8 -14Z',
    'M0 -28L10 0L0 28L-10 0ZM-26 -4L-14 -14L-12 8ZM26 -4L14 -14L12 8Z',
    'M-22 -16H-8L0 -4L8 -16H22L6 8V24H-6V8Z',
    'M0 -26L22 -10L14 20H-14L-22 -10ZM0 -12L-9 -5L-6 8H6L9 -5Z',
    'M-26 6L0 -24L26 6L16 8L0 -9L-16 8ZM-16 18L0 0L16 18L8 20L0 11L-8 20Z',
  ][(seed >>> 3) % 6];
  // With the even-odd rule an inner contour becomes a hole whichever way it is drawn, and the
  // outer shape shows through it.
  return path(outer, color) + path(inner, bright, 'fill-rule="evenodd"');
}

export function emblem(name: string, size: number): string {
  // Adding 1 keeps the tier between 1 and 5.
  const color = tierColor(1 + (seedOf(name) % 5));
  return svg(
    { width: size, height: size, view: [-46, -46, 92, 92] },
    emblemShapes(name, mixColors(color, colors.ink, 0.35), mixColors(color, '#ffffff', 0.55)),
  );
}
