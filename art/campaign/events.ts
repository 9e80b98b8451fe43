import { circle, cutPath, downGradient, group, path, svg } from '../draw/svg';
import { icon } from '../icons/icons';
import { itemPicture } from '../items/items';
import { headPicture } from '../people/portraits';
import { unitBust } from '../units/portrait';
import { lockSymbol } from './lockPieces';
import { tunnelPieces } from './tunnelPieces';

interface Look {
  /** The icon of the kind, as the map shows it. */
  icon: string;
  thing?: string;
  /** In the place of a thing, 100 x 100. */
  draw?: () => string;
}

const symbols = () =>
  ['a_2', 'b_3', 'c_3', 'd_2']
    .map((name, i) => group(`translate(${13 + (i % 2) * 39} ${15 + (i >> 1) * 36}) scale(.54)`, lockSymbol(name)))
    .join('');
const rift = () =>
  [46, 36, 26, 16]
    .map(
      (r, i) =>
        `<ellipse cx="50" cy="50" rx="${r}" ry="${r * 0.6}" transform="rotate(${-30 + i * 14} 50 50)" fill="none" stroke="${['#7c6cf0', '#b78cf5', '#4fd1e8', '#d8fbff'][i]}" stroke-width="${3 + i * 0.7}" stroke-dasharray="${r * 3} ${r * 0.7}"/>`,
    )
    .join('') + circle(50, 50, 7, '#ffffff');

/** Whoever looks into it sees his own machines, a little paler; here it shows the one that everybody has. */
const mirror = () =>
  '<clipPath id="glass"><ellipse cx="50" cy="48" rx="32" ry="42"/></clipPath><g clip-path="url(#glass)">' +
  `<path d="M0 0H100V100H0Z" fill="#1d3f55"/>${group('translate(104 4) scale(-1 1)', unitBust('23401', 108, 135))}` +
  '<path d="M0 0H100V100H0Z" fill="#8fd8ec" opacity=".28"/>' +
  '<path d="M22 70L66 -4H80L30 88ZM38 98L92 10V26L48 106Z" fill="#ffffff" opacity=".2"/></g>' +
  '<ellipse cx="50" cy="48" rx="32" ry="42" fill="none" stroke="#a7bccb" stroke-width="5"/>';

/** By the kind of event. */
const looks: Record<number, Look> = {
  1: { icon: 'chat' },
  2: { icon: 'chat' },
  3: { icon: 'fight' },
  4: { icon: 'search', thing: 'chest_3' },
  5: { icon: 'gift', thing: 'gift_3' },
  6: { icon: 'compass', thing: 'chest_2' },
  7: { icon: 'planet', draw: mirror },
  8: { icon: 'help' },
  9: { icon: 'radar', draw: () => group('translate(8 -2) scale(1.4)', tunnelPieces['spy']()) },
  10: { icon: 'key', draw: symbols },
  11: { icon: 'planet', draw: rift },
  12: { icon: 'gift', thing: 'gift_4' },
  13: { icon: 'flag', thing: 'ticket_2' },
};
const lookOf = (kind: number): Look => looks[kind] ?? { icon: 'help' };

/** What lies in the picture of an event that is about nobody, if it is about anything. */
export function eventThing(kind: number, size: number, share?: number): string | undefined {
  const { thing, draw } = lookOf(kind);
  if (draw) return svg({ width: size, height: size, view: [0, 0, 100, 100] }, draw());
  return thing && itemPicture(thing, size, share);
}

export const eventSign = (kind: number) => lookOf(kind).icon;
export const eventIcon = (kind: number) => icon(eventSign(kind));

/** The enemy's face, the person who talks, or the thing that it is about. */
export function eventPicture(kind: number, who?: string): string {
  const thing = eventThing(kind, 92);
  const isMachine = /^\d+$/.test(who ?? '') && !who!.startsWith('7');
  const shown = isMachine
    ? group('translate(-8 0)', unitBust(who!, 92, 115))
    : thing && !who
      ? group('translate(-8 -2)', thing)
      : group('translate(-5 0)', headPicture(who ?? 'chief', 86));
  return svg(
    { width: 76, height: 84 },
    downGradient('ground', [0, '#1a2c3e'], [1, '#3a2a22']) +
      `<clipPath id="frame">${path(cutPath(0, 0, 76, 84, 10), '#fff')}</clipPath>` +
      `<g clip-path="url(#frame)">${path('M0 0H76V84H0Z', 'url(#ground)')}${shown}</g>`,
  );
}
