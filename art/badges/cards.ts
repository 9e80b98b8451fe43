import { colors, mixColors, tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { circle, cutPath, downGradient, group, line, path, rightGradient, svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { shipShapes } from '../ships/ship';
import { campColor } from '../units/paints';
import { shoulderShapes } from '../units/portrait';

/** The ground of a unit's card in the colour of its stars; the portrait stands on it. */
export function unitCard(tier: number, width: number, height: number): string {
  const color = tierColor(tier);
  const cut = Math.round(width * 0.085);
  return svg(
    { width, height },
    downGradient(
      'c',
      [0, mixColors(color, colors.ink, 0.8)],
      [0.62, mixColors(color, colors.ink, 0.5)],
      [1, mixColors(color, colors.ink, 0.72)],
    ) +
      path(cutPath(1, 1, width - 2, height - 2, cut), 'url(#c)', `stroke="${color}" stroke-width="2"`) +
      path(
        `M${width * 0.12} ${height * 0.7}L${width * 0.86} ${height * 0.1}H${width - 2}V${height * 0.22}L${width * 0.3} ${height * 0.82}Z`,
        color,
        'opacity=".14"',
      ) +
      path(
        `M2 ${height - 12}H${width - cut - 3}L${width - 3} ${height - cut - 5}V${height - cut - 11}L${width - cut - 6} ${height - 18}H2Z`,
        color,
        'opacity=".9"',
      ),
  );
}

/** Lies over the portrait of a small card: its frame, and a foot for the unit's level. */
export function cardFoot(tier: number): string {
  const color = tierColor(tier);
  const [width, height, cut, foot] = [126, 170, 11, 30];
  return svg(
    { width, height },
    downGradient('f', [0, colors.ink, 0], [1, colors.ink, 0.9]) +
      path(`M1 ${height - foot - 66}H${width - 1}V${height - foot}H1Z`, 'url(#f)') +
      path(
        `M1 ${height - foot}H${width - 1}V${height - cut - 1}L${width - cut - 1} ${height - 1}H1Z`,
        mixColors(color, colors.ink, 0.68),
      ) +
      line(`M1 ${height - foot}H${width - 1}`, color, 2) +
      path(cutPath(1, 1, width - 2, height - 2, cut), 'none', `stroke="${color}" stroke-width="2"`),
  );
}

/** A support robot's row in its list: its tier shines in from the left. */
export function robotRow(tier: number, width = 232, height = 89): string {
  const color = tierColor(tier);
  return svg(
    { width, height },
    rightGradient('r', [0, mixColors(color, colors.ink, 0.45), 0.75], [0.55, mixColors(color, colors.ink, 0.7), 0]) +
      path(`M11 0H${width}V${height}H0V11Z`, 'url(#r)') +
      path(`M11 0H16L4 12V${height}H0V11Z`, color),
  );
}

/** Behind the name of a support robot: bright under dark letters in a list, a foot of its picture elsewhere. */
export function namePlate(tier: number, inList: boolean): string {
  const color = tierColor(tier);
  if (!inList) {
    const shade = downGradient('n', [0, colors.ink, 0], [0.45, mixColors(color, colors.ink, 0.82), 0.95]);
    return svg({ width: 210, height: 70 }, shade + path('M0 0H210V54L194 70H0Z', 'url(#n)'));
  }
  const light = rightGradient('n', [0, mixColors(color, '#ffffff', 0.45)], [0.6, color], [1, color, 0]);
  return svg({ width: 210, height: 30 }, light + path('M0 0H210L202 30H0Z', 'url(#n)'));
}

/** The head of an item's information, in its tier's colour. */
export function infoHeader(tier: number, width = 440, height = 150): string {
  const color = tierColor(tier);
  return svg(
    { width, height },
    rightGradient('h', [0, mixColors(color, colors.ink, 0.55)], [1, mixColors(color, colors.ink, 0.86)]) +
      path(`M18 0H${width}V${height}H0V18Z`, 'url(#h)') +
      path(`M${width * 0.55} 0H${width * 0.8}L${width * 0.55} ${height}H${width * 0.3}Z`, color, 'opacity=".1"') +
      line(`M0 ${height - 1}H${width}`, color, 2),
  );
}

/** A wide banner for offers and events: a unit that its name chooses, before its camp's colour. */
export function banner(name: string, width: number, height: number): string {
  const seed = seedOf(name);
  const camp = 1 + (seed % 6);
  const color = campColor(camp);
  const unit = `2${camp}${2 + (seed % 3)}0${1 + ((seed >>> 4) % 4)}`;
  const scale = height / 190;
  return svg(
    { width, height },
    rightGradient('b', [0, mixColors(color, colors.ink, 0.45)], [1, mixColors(color, colors.ink, 0.86)]) +
      `<clipPath id="c"><path d="M0 0H${width}V${height}H0Z"/></clipPath>` +
      path(`M0 0H${width}V${height}H0Z`, 'url(#b)') +
      path(`M${width * 0.34} 0H${width * 0.5}L${width * 0.36} ${height}H${width * 0.2}Z`, '#fff', 'opacity=".06"') +
      `<g clip-path="url(#c)"><g transform="translate(${Math.round(Math.min(width * 0.24, height * 1.1))} ${Math.round(height * 1.02 + 500 * scale)}) scale(${scale.toFixed(3)})">${shoulderShapes(
        unit,
        [
          [-340, -760],
          [340, -760],
          [340, -490],
          [-340, -490],
        ],
      )}</g></g>`,
  );
}

/** Guild flags: cloth and emblem are two pictures, laid one over the other. */
const cloths = ['#ffb52e', '#ff6a4d', '#5fbf77', '#4a9fe8', '#a877e8', '#3fc4c0', '#b9c6d3', '#e0709a'];

export function flagCloth(id: number): string {
  const color = cloths[(id - 1) % cloths.length] ?? cloths[0];
  return svg(
    { width: 96, height: 128 },
    rightGradient(
      'f',
      [0, mixColors(color, colors.ink, 0.45)],
      [0.5, mixColors(color, colors.ink, 0.12)],
      [1, mixColors(color, colors.ink, 0.38)],
    ) +
      path('M6 4H90V100L48 124L6 100Z', 'url(#f)', `stroke="${mixColors(color, '#ffffff', 0.45)}" stroke-width="2.5"`) +
      path('M2 0H94V8H2Z', '#8fa3b5') +
      line('M14 14V95L48 114L82 95V14', mixColors(color, '#ffffff', 0.3), 1.2, 'opacity=".7"'),
  );
}

const guildSigns = [
  ...['star', 'crown', 'fire', 'planet', 'food', 'key'],
  ...['boss', 'rocket', 'wrench', 'heart', 'compass', 'skill'],
];

/** The sign of a guild; `flag7` is the seventh. */
export function flagEmblem(name: string, size = 76): string {
  const number = Number(/\d+/.exec(name)?.[0] ?? 1);
  const sign = guildSigns[(number - 1) % guildSigns.length];
  return svg(
    { width: size, height: size, view: [-46, -46, 92, 92] },
    path('M0 -42L36 -21V21L0 42L-36 21V-21Z', '#0b121b66') +
      group('translate(-27 -27) scale(2.25)', iconStrokes(sign, '#ffffff', 2.3)),
  );
}

/** Chat bubbles, to be stretched between their corners. */
export const bubble = (own: boolean) =>
  svg(
    { width: 44, height: 44 },
    own ? path('M10 0H44V34L34 44H0V10Z', '#1f5368') : path('M0 0H34L44 10V44H10L0 34Z', '#1d2e40'),
  );

/** Event cards of the campaign: a scene that its name chooses, with a sign before it. */
export function eventCard(name: string, width = 210, height = 300): string {
  const seed = seedOf(name);
  const hue = [205, 262, 18, 150, 40, 228][seed % 6];
  const sign = [
    'fight',
    'chat',
    'gift',
    'compass',
    'search',
    'boss',
    'shop',
    'planet',
    'radar',
    'wrench',
    'flag',
    'key',
  ][(seed >>> 3) % 12];
  const ship =
    seed % 3 === 0
      ? `<g transform="translate(${width / 2} ${height * 0.34}) scale(${(width / 1300).toFixed(3)}) rotate(-8)" opacity=".9">${shipShapes(String(1 + (seed % 3)))}</g>`
      : circle(width * 0.68, height * 0.28, width * 0.17, `hsl(${hue} 40% 56%)`, 'opacity=".85"');
  return svg(
    { width, height },
    downGradient('e', [0, `hsl(${hue} 50% 10%)`], [0.6, `hsl(${hue} 42% 26%)`], [1, `hsl(${hue} 46% 9%)`]) +
      path(`M0 0H${width}V${height}H0Z`, 'url(#e)') +
      ship +
      path(
        `M0 ${height * 0.72}L${width * 0.3} ${height * 0.56}L${width * 0.52} ${height * 0.68}L${width * 0.8} ${height * 0.52}L${width} ${height * 0.66}V${height}H0Z`,
        `hsl(${hue} 44% 12%)`,
      ) +
      group(`translate(${width / 2 - 36} ${height * 0.62 - 12}) scale(3)`, iconStrokes(sign, '#e8eef4', 1.5)),
  );
}
