import { cutPath, downGradient, group, path, svg } from '../draw/svg';
import { icon } from '../icons/icons';
import { itemPicture } from '../items/items';
import { headPicture } from '../people/portraits';
import { unitBust } from '../units/portrait';

interface Look {
  /** The icon of the kind, as the map shows it. */
  icon: string;
  thing?: string;
}

/** By the kind of event. */
const looks: Record<number, Look> = {
  1: { icon: 'chat' },
  2: { icon: 'chat' },
  3: { icon: 'fight' },
  4: { icon: 'search', thing: 'chest_3' },
  5: { icon: 'gift', thing: 'gift_3' },
  6: { icon: 'compass', thing: 'chest_2' },
  7: { icon: 'planet' },
  8: { icon: 'help' },
  9: { icon: 'radar', thing: 'data_3' },
  10: { icon: 'key', thing: 'data_2' },
  11: { icon: 'planet', thing: 'crystal_4' },
  12: { icon: 'gift', thing: 'gift_4' },
  13: { icon: 'flag', thing: 'ticket_2' },
};
const lookOf = (kind: number): Look => looks[kind] ?? { icon: 'help' };

/** What lies in the picture of an event that is about nobody. */
export const eventThing = (kind: number) => lookOf(kind).thing;

export const eventSign = (kind: number) => lookOf(kind).icon;
export const eventIcon = (kind: number) => icon(eventSign(kind));

/** The enemy's face, the person who talks, or the thing that it is about. */
export function eventPicture(kind: number, who?: string): string {
  const { thing } = lookOf(kind);
  const isMachine = /^\d+$/.test(who ?? '') && !who!.startsWith('7');
  const shown = isMachine
    ? group('translate(-8 0)', unitBust(who!, 92, 115))
    : thing && !who
      ? group('translate(-8 -2)', itemPicture(thing, 92))
      : group('translate(-5 0)', headPicture(who ?? 'chief', 86));
  return svg(
    { width: 76, height: 84 },
    downGradient('ground', [0, '#1a2c3e'], [1, '#3a2a22']) +
      `<clipPath id="frame">${path(cutPath(0, 0, 76, 84, 10), '#fff')}</clipPath>` +
      `<g clip-path="url(#frame)">${path('M0 0H76V84H0Z', 'url(#ground)')}${shown}</g>`,
  );
}
