import { armour, hsl, joints, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import type { Paint } from '../solids/solid';

export type PaintName = 'armour' | 'accent' | 'joint' | 'steel' | 'trim' | 'glow';
export type Paints = Record<PaintName, Paint>;

/** Colours of the camps 1 to 6, as hue, saturation and lightness. The fifth is black, and needs light armour. */
const campHues: readonly (readonly [number, number, number])[] = [
  [212, 66, 45],
  [38, 88, 50],
  [8, 64, 46],
  [158, 48, 38],
  [214, 18, 24],
  [268, 44, 52],
];

/** A camp's colour for signs and grounds on dark panels. */
export const campColor = (camp: number) =>
  camp === 5 ? '#b9c6d3' : hsl(...campHues[(Math.max(1, camp) - 1) % campHues.length]);

const headKinds = ['fin', 'horns', 'ears', 'cyclops', 'crest', 'visor', 'antennas'] as const;
const chestKinds = ['classic', 'barrel', 'wedge'] as const;
const shoulderKinds = ['plate', 'block', 'spike', 'shield', 'pod', 'fin'] as const;
const backKinds = ['cannons', 'wings', 'boosters', 'blades', 'launchers', 'ring'] as const;
const legKinds = ['classic', 'heavy', 'runner'] as const;
const weaponKinds = ['rifle', 'gatling', 'bazooka', 'sword', 'axe', 'lance', 'pistols'] as const;

/** What a unit is built of. The number alone decides, so a unit looks the same in every picture. */
export interface UnitBuild {
  camp: number;
  head: (typeof headKinds)[number];
  chest: (typeof chestKinds)[number];
  shoulders: (typeof shoulderKinds)[number];
  back: (typeof backKinds)[number];
  legs: (typeof legKinds)[number];
  weapon: (typeof weaponKinds)[number];
  /** Width of shoulders and arms, and length of the legs, about 1. */
  bulk: number;
  stature: number;
  paints: Paints;
}

/** The second digit of a unit's number is its camp; 0 counts as 6. A support robot, with four digits, has it last. */
export function campOf(unit: string): number {
  const digits = unit.replace(/\D/g, '');
  return ((Number(digits.length === 4 ? digits[3] : (digits[1] ?? 1)) + 5) % 6) + 1;
}

const dark: Tones = { dark: '#232c38', mid: '#3a4757', light: '#5a6b7e' };
const sand: Tones = { dark: '#a99f8f', mid: '#d3cabb', light: '#f2ece0' };
const gold = tones(42, 80, 54, 14);
const chrome: Tones = { dark: '#7d8b9a', mid: '#b4c1cd', light: '#eef4f8' };
const cyanGlow = { dark: '#1c8fae', mid: '#35d3f2', light: '#a6f3ff', glow: true };
const amberGlow = { dark: '#c4750f', mid: '#ffb02e', light: '#ffe2a0', glow: true };
const greenGlow = { dark: '#2c9a4e', mid: '#5be584', light: '#c6ffd6', glow: true };

function paintsOf(camp: number, random: () => number): Paints {
  const [hue, saturation, lightness] = campHues[camp - 1];
  const shift = (random() - 0.5) * 14;
  const plain = tones(hue + shift, saturation + (random() - 0.5) * 12, lightness + (random() - 0.5) * 8, 14);
  const shell = random();
  const trim = random();
  const glow = random();
  const body = shell < 0.62 ? armour : shell < 0.82 || camp === 5 ? sand : dark;
  return {
    armour: body,
    accent: plain,
    joint: joints,
    steel: { dark: '#333f4c', mid: '#4f5f70', light: '#7d8fa1' },
    trim: trim < 0.5 ? gold : trim < 0.75 ? chrome : body === dark ? gold : dark,
    glow: glow < 0.5 ? cyanGlow : glow < 0.85 ? amberGlow : greenGlow,
  };
}

const builds = new Map<string, UnitBuild>();

export function unitBuild(unit: string): UnitBuild {
  const known = builds.get(unit);
  if (known) return known;
  const digits = Number(unit.replace(/\D/g, '')) || 0;
  const random = randomRow(digits);
  const camp = campOf(unit);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  const build: UnitBuild = {
    camp,
    head: pick(headKinds),
    chest: pick(chestKinds),
    shoulders: pick(shoulderKinds),
    back: pick(backKinds),
    legs: pick(legKinds),
    weapon: pick(weaponKinds),
    bulk: 0.9 + random() * 0.28,
    stature: 0.94 + random() * 0.12,
    paints: paintsOf(camp, random),
  };
  builds.set(unit, build);
  return build;
}

/** Units with a blade, an axe or a lance have to stand before their target; the others shoot. */
export const fightsClose = (unit: string) => ['sword', 'axe', 'lance'].includes(unitBuild(unit).weapon);
