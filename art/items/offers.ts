import { colors, mixColors } from '../draw/palette';
import { circle, group, path, rightGradient, roundGradient, short, svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { shipShapes } from '../ships/ship';
import { glyphs } from './glyphs';
import { tierTones } from './items';
import type { ItemKind } from './kinds';

/** What is sold for money: heaps of things on a lit floor, the richer the dearer. */

type Thing = readonly [kind: ItemKind, tier: number, x: number, y: number, scale: number, angle?: number];

const things = (list: readonly Thing[]) =>
  list
    .map(([kind, tier, x, y, scale, angle = 0]) =>
      group(`translate(${x} ${y}) rotate(${angle}) scale(${scale})`, glyphs[kind](tierTones(tier))),
    )
    .join('');

const heap = (light: string, list: readonly Thing[]) =>
  svg(
    { width: 200, height: 200 },
    roundGradient('l', [
      [0, light, 0.34],
      [0.5, light, 0.12],
      [1, light, 0],
    ]) +
      circle(100, 104, 98, 'url(#l)') +
      `<ellipse cx="100" cy="164" rx="76" ry="13" fill="#05090e" opacity=".45"/>` +
      things(list),
  );

/** From the free one to the best, back to front. */
const packs: readonly (readonly Thing[])[] = [
  [['gift', 1, 100, 112, 2.5]],
  [
    ['crystal', 2, 66, 76, 1.5, -22],
    ['ticket', 3, 132, 74, 1.5, 24],
    ['crystal', 2, 102, 66, 1.7],
    ['chest', 3, 100, 122, 2.4],
    ['crystal', 2, 34, 150, 0.8, 68],
  ],
  [
    ['crystal', 2, 52, 78, 1.5, -30],
    ['ticket', 4, 148, 80, 1.5, 40],
    ['crystal', 2, 78, 60, 1.8, -10],
    ['star', 4, 118, 58, 1.6, 8],
    ['chest', 4, 100, 122, 2.6],
    ['crystal', 2, 28, 152, 0.9, 66],
    ['coin', 4, 172, 154, 0.8],
  ],
  [
    ['crystal', 2, 40, 80, 1.6, -36],
    ['blueprint', 5, 156, 82, 1.6, 30],
    ['crystal', 2, 68, 54, 1.9, -14],
    ['ticket', 4, 136, 56, 1.5, 24],
    ['star', 4, 102, 46, 1.9],
    ['chest', 5, 100, 120, 2.8],
    ['crystal', 2, 22, 152, 1, 64],
    ['coin', 4, 166, 160, 0.8],
    ['coin', 4, 182, 148, 0.8],
  ],
];

export const giftPack = (step: number) => heap(tierTones(step + 2).mid, packs[Math.min(step, packs.length - 1)]);

const standing = (x: number, y: number, scale: number, angle = 0): Thing => ['crystal', 2, x, y, scale, angle];

const diamonds: readonly (readonly Thing[])[] = [
  [standing(100, 114, 2.4)],
  [standing(78, 112, 2, -14), standing(124, 116, 2.2, 10)],
  [standing(66, 112, 2, -18), standing(136, 112, 2, 18), standing(100, 108, 2.7)],
  [
    standing(56, 104, 2, -26),
    standing(144, 104, 2, 26),
    standing(82, 96, 2.5, -8),
    standing(120, 98, 2.5, 10),
    standing(100, 138, 1.5, 84),
  ],
  [
    standing(46, 92, 2, -34),
    standing(154, 92, 2, 34),
    standing(74, 74, 2.3, -16),
    standing(128, 74, 2.3, 16),
    standing(100, 66, 2.5),
    ['bag', 4, 100, 124, 2.3],
  ],
  [
    standing(36, 90, 2.1, -40),
    standing(164, 90, 2.1, 40),
    standing(60, 66, 2.4, -24),
    standing(140, 66, 2.4, 24),
    standing(86, 54, 2.7, -8),
    standing(116, 54, 2.7, 8),
    ['chest', 4, 100, 122, 2.9],
    standing(26, 156, 1, 70),
    standing(176, 156, 1, -70),
  ],
];

export const diamondHeap = (step: number) => heap(colors.cyan, diamonds[Math.min(step, diamonds.length) - 1]);

/** The signs of the recharge screen's tabs, white or lit. */
const tabSigns = ['gift', 'calendar', 'vip', 'medal', 'rocket', 'ticket'];

export const rechargeTab = (tab: number, isOpen: boolean) =>
  svg(
    { width: 48, height: 48, view: [0, 0, 24, 24] },
    iconStrokes(tabSigns[tab - 1] ?? 'gift', isOpen ? colors.cyan : colors.text, 1.8),
  );

const banners: Record<string, { light: string; ships: number; goods?: readonly Thing[] }> = {
  day: { light: colors.amber, ships: 1 },
  week: { light: colors.cyan, ships: 2 },
  month: { light: '#a877e8', ships: 3 },
  money: {
    light: '#4a9fe8',
    ships: 0,
    goods: [
      standing(430, 74, 1, -24),
      standing(664, 70, 1.3, 28),
      standing(482, 66, 1.5, -14),
      standing(620, 62, 1.8, 14),
      standing(550, 56, 2.2),
    ],
  },
};

/** The head of a shelf: supply ships before a rising sun. It fades out to the left, where the words stand. */
export function offerBanner(period: string): string {
  const [width, height] = [700, 110];
  const { light, ships, goods = [] } = banners[period] ?? banners['day'];
  const fleet = Array.from({ length: ships }, (_, i) =>
    group(
      `translate(${400 - i * 96} ${46 + (i % 2) * 26}) scale(${short(0.15 - i * 0.03)})`,
      shipShapes(String(1 + i)),
    ),
  ).join('');
  // Its lower right corner is that of the panel beneath.
  const shape = `M0 0H${width}V${height - 18}L${width - 18} ${height}H0Z`;
  return svg(
    { width, height },
    rightGradient('f', [0, light, 0], [0.5, mixColors(light, colors.ink, 0.5), 0.3], [1, light, 0.5]) +
      roundGradient('s', [
        [0, '#ffffff', 0.9],
        [0.3, light, 0.6],
        [1, light, 0],
      ]) +
      `<clipPath id="c">${path(shape, '#fff')}</clipPath>` +
      path(shape, 'url(#f)') +
      `<g clip-path="url(#c)">${circle(width - 150, height + 10, 150, 'url(#s)') + fleet + things(goods)}</g>`,
  );
}
