import type { Deed } from '../../content/effects';
import { skillGroups } from '../../content/skillIds';
import { campBadge } from '../badges/badges';
import { mixColors, type Tones, tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { cutPath, group, path, svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';
import { glyphs } from './glyphs';
import { type ItemKind, itemKinds } from './kinds';

export const tierTones = (tier: number): Tones => {
  const mid = tierColor(tier);
  return { dark: mixColors(mid, '#0b121b', 0.42), mid, light: mixColors(mid, '#ffffff', 0.38) };
};

/** `core_4` is a core of tier 4; a name without a known kind still always gets the same kind and tier. */
function readName(name: string): { kind: ItemKind; tier: number } {
  const [, word = '', digits] = /^([A-Za-z]+\d?)(?:_(\d+))?/.exec(name) ?? [];
  const kind = itemKinds.find((known) => known === word) ?? itemKinds[seedOf(name) % itemKinds.length];
  return { kind, tier: digits === undefined ? seedOf(`${name}tier`) % 6 : Math.min(6, Number(digits)) };
}

/** `core_5_camp3` belongs to a camp and has its sign in the corner: as large as equipment has its role's, larger where it is small. */
function campSign(name: string, side: number): string {
  const [, camp] = /_camp(\d)$/.exec(name) ?? [];
  return camp ? group('translate(3 3)', campBadge(Number(camp), side)) : '';
}

/** An item's glyph on clear ground, as it lies in a frame of the same size. */
export function itemPicture(name: string, size = 100, share = 0.54): string {
  const { kind, tier } = readName(name);
  const scale = (100 * share) / 44;
  const middle = share > 0.8 ? 50 : 46;
  return svg(
    { width: size, height: size, view: [0, 0, 100, 100] },
    group(`translate(50 ${middle}) scale(${scale.toFixed(3)})`, glyphs[kind](tierTones(tier))) +
      campSign(name, share > 0.8 ? 44 : 26),
  );
}

/** The frame of an item cell in its tier's colour, with the bar at its foot. */
export function itemFrame(tier: number, size = 98, marked = false): string {
  const color = tierColor(tier);
  const edge = marked ? 3 : 1.5;
  const rim = edge / 2;
  return svg(
    { width: size, height: size, view: [0, 0, 98, 98] },
    path(cutPath(rim, rim, 98 - edge, 98 - edge, 10), '#1a2736', `stroke="${color}" stroke-width="${edge}"`) +
      path('M1.5 92.5H88.5L96.5 84.5V86V86H1.5Z', color, 'opacity=".9"'),
  );
}

const signs = [
  'attack',
  'fire',
  'energy',
  'target',
  'rocket',
  'burst',
  'fight',
  'speed',
  'radar',
  'skill',
  'weapon',
  'up',
];
const helpSigns: Partial<Record<Deed, string>> = {
  repair: 'heal',
  shield: 'shield',
  plating: 'defense',
  revive: 'wish',
};
const skillHelp = new Map(
  skillGroups.map(({ id, strike }) => [String(id), strike && helpSigns[strike.effects[0].does]]),
);

/** A skill's picture: a plate with a sign. Repairs and shields have signs of their own; its name chooses the others. */
export function skillPicture(name: string): string {
  const seed = seedOf(name);
  const color = ['#ff8a4d', '#4fd1e8', '#5fbf77', '#a877e8', '#ffb52e', '#4a9fe8', '#ff6a6a'][(seed >>> 5) % 7];
  return svg(
    { width: 80, height: 80 },
    path(cutPath(1.5, 1.5, 77, 77, 12), mixColors(color, '#0b121b', 0.8), `stroke="${color}" stroke-width="2"`) +
      path('M2 40L40 2H78L2 78Z', color, 'opacity=".13"') +
      group(
        'translate(16 16) scale(2)',
        iconStrokes(skillHelp.get(name) ?? signs[seed % signs.length], mixColors(color, '#ffffff', 0.55), 1.9),
      ),
  );
}
