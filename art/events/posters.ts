/*
 * Builds the small SVG card of an event for the rail. The art is made once, while the module
 * loads, as strings drawn around one point, and kept in a table with a ground colour; `poster`
 * looks an event up and paints ground, art, shades and outline over one another on each call.
 * Because `falling` already runs during loading, `royalSupply` has to be ready by then and mustn't
 * import from here.
 */
import { named } from '../draw/named';
import { colors, mixColors } from '../draw/palette';
import { circle, cutPath, downGradient, group, line, path, rightGradient, svg } from '../draw/svg';
import { glyphs } from '../items/glyphs';
import { tierTones } from '../items/items';
import type { ItemKind } from '../items/kinds';
import { falling } from './royalSupply';

/** An event on the rail: its colour, and the one thing that it is about, around the point 112, 42. */
interface Poster {
  ground: string;
  art: string;
}

/**
 * SVG applies the list from right to left: the glyph is scaled, then turned about its own origin,
 * and only then moved, so `angle` and `scale` don't shift it from the point.
 */
const thing = (kind: ItemKind, tier: number, scale = 2.1, angle = 0) =>
  group(`translate(112 42) rotate(${angle}) scale(${scale})`, glyphs[kind](tierTones(tier)));

const timeCard = group(
  'rotate(7 116 44)',
  path('M84 2H150V96H76V10Z', '#e9e0c8') +
    line('M84 20H144M84 34H144M84 48H144M84 62H144', '#9a8f74', 2) +
    path('M90 24H98V31H90ZM104 24H112V31H104ZM118 24H126V31H118ZM90 38H98V45H90ZM104 38H112V45H104Z', '#1c3a4a') +
    path('M118 38H126V45H118Z', '#ff9a2e'),
);

const wantedSheet = group(
  'rotate(-6 114 44)',
  path('M82 2H148V98H82Z', '#e9d8ae') +
    path('M88 8H142V18H88Z', '#7a2f22') +
    path('M92 26H138V66H92Z', '#a8905c') +
    path('M104 64V48L110 36H120L126 48V64Z', '#3a2a1c') +
    path('M110 46h4v4h-4zM117 46h4v4h-4z', '#ffb52e') +
    path('M90 74H140V79H90ZM90 85H126V90H90Z', '#8a6a3c'),
);
/**
 * Each step goes 20 to the right and 16 up; the last is 26 wide. The white treads repeat the
 * corners of the first path, so both paths have to change together.
 */
const stairs =
  path('M60 96V78H80V62H100V46H120V30H140V14H166V96Z', '#cfe6f4') +
  path('M60 78H80V82H60ZM80 62H100V66H80ZM100 46H120V50H100ZM120 30H140V34H120ZM140 14H166V18H140Z', '#ffffff');

const suitcase = group(
  'rotate(-8 112 46)',
  path('M98 18V8H128V18', 'none', 'stroke="#e8c48a" stroke-width="5"') +
    path('M74 18H152V74H74Z', '#b5622e') +
    path('M74 18H152V40H74Z', '#d98a4a') +
    path('M86 18H94V74H86ZM132 18H140V74H132Z', '#6a3418') +
    path('M106 36H120V48H106Z', '#ffe0a0'),
);

/**
 * The five holes sit 1.257 apart, a fifth of a full turn in radians, on a circle of 18. Sine for x
 * and minus cosine for y put the first at the top, 0, -18. With a radius of 8 they reach out to
 * 26, inside the lighter disc of 32.
 */
const reel = group(
  'translate(116 44)',
  path('M30 26H64V38H20Z', '#4a3a2c') +
    circle(0, 0, 36, '#2a1c14') +
    circle(0, 0, 32, '#c9a878') +
    [0, 1, 2, 3, 4].map((i) => circle(Math.sin(i * 1.257) * 18, -Math.cos(i * 1.257) * 18, 8, '#2a1c14')).join('') +
    circle(0, 0, 5, '#2a1c14'),
);

const lantern = group(
  'translate(114 44)',
  circle(0, 0, 42, '#ffc070', 'opacity=".25"') +
    line('M0 -46V-30', '#2a1420', 3) +
    path('M-13 -32H13V-25H-13ZM-13 25H13V32H-13Z', '#3a1a20') +
    path('M-19 -25H19L30 0L19 25H-19L-30 0Z', '#ff9a4a') +
    path('M-7 -25H7L11 0L7 25H-7L-11 0Z', '#ffe0a0'),
);

const belt =
  path('M56 66H168V80H56Z', '#1c2733') +
  line('M58 67H166', '#7fb4cf', 3) +
  [66, 89, 112, 135, 158].map((x) => circle(x, 80, 8, '#33505a') + circle(x, 80, 3, '#a8c4d0')).join('') +
  group('translate(92 40) scale(1.5)', glyphs.crate(tierTones(3))) +
  group('translate(142 42) scale(1.3)', glyphs.gift(tierTones(5)));

/**
 * Nothing clips the view to the gate's inner circle, so the corners of the skyline and of the
 * light below it have to stay within 31 of 114, 46; the corner 94, 24 is already 29.7 away.
 */
const mirrorGate =
  circle(114, 46, 40, '#33505a') +
  circle(114, 46, 31, '#c8f088') +
  path('M86 46V36H94V24H104V38H112V18H120V34H130V28H138V46Z', '#5f9a5a') +
  path('M84 48H144L140 60H88Z', '#efffc8', 'opacity=".7"');

/**
 * The panes run from -6 to 96, past the card's height of 76; `poster` cuts them off at its
 * outline.
 */
const splinters =
  path('M74 -6L92 2L86 96L68 92Z', '#7fb4cf') +
  path('M97 2L122 -6L128 92L91 96Z', '#ffb04a') +
  path('M127 -4L148 2L152 96L133 92Z', '#3f9a7a') +
  path('M110 22L115 34L128 35L118 44L121 57L110 50L99 57L102 44L92 35L105 34Z', '#ffffff');

/** By the names of their rows in the table `activity1`; those that always run by their members of `ActivityType`. */
const posters: Record<string, Poster> = {
  activity_login_gift: { ground: '#8a5a2a', art: thing('gift', 4) },
  activity_boss: { ground: '#7a4a2c', art: wantedSheet },
  activity_infinite: { ground: '#4a7a9c', art: stairs },
  activity_cards: { ground: '#b8742a', art: suitcase },
  activity_exchange: { ground: '#2f7a6a', art: thing('tin', 3, 2.3) },
  activity_produce: { ground: '#3a6a94', art: thing('crate', 4, 2.2) },
  activity_limited_packs: { ground: '#5a4a8a', art: lantern },
  activity_daily_deals: { ground: '#3a5f9c', art: thing('chest', 2, 2.2) },
  activity_half_month: { ground: '#a83a2c', art: thing('food', 4, 2.2) },
  activity_story: { ground: '#7a5a3c', art: reel },
  activity_star_up: { ground: '#4a4088', art: thing('star', 4, 2.3, -8) },
  activity_star_choice: { ground: '#7a3f7a', art: thing('star', 5, 2.3, 10) },
  upStarGift: { ground: '#2f5f8a', art: thing('star', 3, 2.3) },
  activity_top_up: { ground: '#2f7f7a', art: thing('ticket', 5, 2.2, -12) },
  activity_pass: { ground: '#7a6a3a', art: belt },
  activity_level_race: { ground: '#3d7a4c', art: thing('medal', 4, 2.3) },
  royalSupply: { ground: '#c07a5a', art: group('translate(66 -20) scale(.92)', falling(false)) },
  dailySavings: { ground: '#2f7a86', art: thing('coin', 4, 2.1) },
  openServerSign: { ground: '#3a5f9c', art: thing('flag', 4, 2.1) },
  openWeekGift: { ground: '#a84a3c', art: thing('card', 4, 2.1, -8) },
  limitTimeBuildHero: { ground: '#a8503c', art: thing('ticket', 4, 2.1, -12) },
  pilotgift: { ground: '#5a7a44', art: thing('bag', 3, 2.2) },
  activity_dimension_war: { ground: '#2f7a4a', art: mirrorGate },
  spaceChallenge: { ground: '#6a34ae', art: splinters },
  monthSign: { ground: '#2f7f9c', art: timeCard },
};
/**
 * Taken when an event has no row in the table, so a new event still gets a card.
 */
const unknown: Poster = { ground: '#3a5f9c', art: thing('ticket', 3, 2.1, -12) };

const [usual, wide, height] = [150, 166, 76];
/** All art is drawn around this height. */
const middle = 42;

/** The chosen one is wider and in full colour. */
export function poster(event: string, isChosen: boolean): string {
  const { ground, art } = named(posters, event) ?? unknown;
  const width = isChosen ? wide : usual;
  // One unit inside on each side: the outline's stroke is 2 wide and spreads 1 beyond the path, so
  // it ends at the picture's edge.
  const shape = cutPath(1, 1, width - 2, height - 2, 12);
  const dim = (share: number) => mixColors(ground, colors.ink, share);
  // The art moves up by 4, as 76 / 2 - 42 is -4, which brings its middle to the card's; in the
  // chosen card it also moves 14 to the right, from 112 to 126. The shades lie in the clipped
  // group, over the art, while the outline comes after it, so neither clip nor shades touch it.
  // The ids `g`, `s`, `f` and `c` are taken: art mustn't define them.
  return svg(
    { width, height },
    rightGradient('g', [0, dim(isChosen ? 0.1 : 0.45)], [1, dim(isChosen ? 0.5 : 0.78)]) +
      rightGradient('s', [0, colors.ink, 0.7], [0.7, colors.ink, 0]) +
      downGradient('f', [0.4, colors.ink, 0], [1, colors.ink, 0.8]) +
      `<clipPath id="c"><path d="${shape}"/></clipPath>` +
      `<g clip-path="url(#c)">${path(shape, 'url(#g)')}${group(`translate(${isChosen ? 14 : 0} ${height / 2 - middle})`, art)}` +
      `${isChosen ? '' : path(shape, colors.ink, 'opacity=".3"')}${path(shape, 'url(#s)')}${path(shape, 'url(#f)')}</g>` +
      path(shape, 'none', `stroke="${isChosen ? mixColors(ground, '#ffffff', 0.45) : colors.line}" stroke-width="2"`),
  );
}
