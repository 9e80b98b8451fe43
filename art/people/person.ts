import { mixColors, type Tones, tones } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { group } from '../draw/svg';
import { face, flat, type Mood } from './face';
import { type Cut, cap, hairBefore, hairBehind } from './hair';
import { type Person, people, skins } from './people';
import { collarSolids, drawSuit, suitSolids } from './suit';

const hairs: readonly (readonly [hue: number, saturation: number, lightness: number])[] = [
  [222, 18, 20],
  [24, 42, 24],
  [40, 64, 54],
  [10, 64, 40],
  [210, 10, 66],
  [200, 46, 36],
  [268, 34, 48],
  [334, 46, 58],
];
const cloths: readonly (readonly [hue: number, saturation: number, lightness: number])[] = [
  [212, 52, 44],
  [8, 62, 48],
  [156, 44, 40],
  [42, 88, 54],
  [262, 42, 54],
  [188, 58, 46],
];
const white: Tones = { dark: '#8797a8', mid: '#c9d3dc', light: '#f7fafc' };
const steel: Tones = { dark: '#2c3a48', mid: '#4d6073', light: '#7d93a6' };
const night: Tones = { dark: '#141b26', mid: '#28344a', light: '#46587a' };

/** Somebody without a part in the story: a name always gives the same person. */
function passerBy(name: string): Person {
  const random = randomRow(seedOf(`who ${name}`));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  const woman = random() < 0.5;
  return {
    woman,
    skin: pick(Object.values(skins)),
    eyes: pick(['#3a86b8', '#3f9f6a', '#7a5230', '#5b7790', '#b07a24', '#8f7ad0']),
    hair: tones(...pick(woman ? hairs : hairs.slice(0, 5)), 13),
    cut: pick<Cut>(woman ? ['tail', 'bob', 'long'] : ['swept', 'shorn']),
    beard: !woman && random() < 0.4,
    glasses: random() < 0.16,
    suit: {
      cloth: night,
      plate: pick([white, white, steel]),
      accent: tones(...pick(cloths), 14),
      broad: woman ? 0.88 : 1,
    },
  };
}

export interface Light {
  /** What falls on them from behind, and from below. */
  rim?: string;
  floor?: string;
  /** One hand on the hip; both hang at the sides otherwise. */
  hip?: boolean;
}

/** `halfPic_10001_fierce` is 10001 in a temper. */
const moodIn = /_(calm|fierce|glad|shaken|blink)$/;

/** A person down to the thighs: the eyes at 0, 0, the crown at -135, the chin at 90, the hips at 520. */
export function personShapes(name: string, { rim = '#7fe3f5', floor = '#2b7f9a', hip = false }: Light = {}): string {
  const mood = (moodIn.exec(name)?.[1] ?? 'calm') as Mood;
  const who = name.replace(moodIn, '').replace(/^\D*_/, '');
  const of = people[who] ?? passerBy(who);
  const { woman, skin, hair, cut, suit } = of;
  const body = (shapes: string) => group('translate(-6 548)', shapes);
  return (
    hairBehind(cut, hair) +
    body(drawSuit(suitSolids(suit, hip), rim, floor)) +
    flat(woman ? '-32 40L-34 150L40 150L34 70' : '-46 40L-54 150L56 150L46 70', skin.mid) +
    flat(
      woman ? '-32 40L-33 98L-10 108L20 116L37 96L34 70' : '-46 40L-51 104L-20 114L24 124L50 100L46 70',
      mixColors(skin.dark, '#3c1a2a', 0.3),
    ) +
    body(drawSuit(collarSolids(suit), rim, floor)) +
    face(of, mood) +
    hairBefore(cut, hair) +
    (of.hasCap ? cap(suit.accent) : '')
  );
}
