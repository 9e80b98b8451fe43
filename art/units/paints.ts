/*
 * Decides which colours a unit's bodies are made of. Camp numbers start at 1 and pick a hue and a
 * livery from two lists in the same order, so a camp's entries must keep the same place in both. A
 * unit's paints join the livery, the shared joint colour and an accent that varies a little around
 * the camp's hue.
 */
import { armour, hsl, joints, type Tones, tones } from '../draw/palette';
import type { Paint } from '../solids/solid';
import type { UnitBuild } from './build';

export type PaintName = 'armour' | 'accent' | 'joint' | 'steel' | 'trim' | 'glow';
export type Paints = Record<PaintName, Paint>;

/** Colours of the camps 1 to 6, as hue, saturation and lightness. */
const campHues: readonly (readonly [number, number, number])[] = [
  [212, 66, 45],
  [38, 88, 50],
  [8, 64, 46],
  [158, 48, 38],
  [214, 18, 24],
  [268, 44, 52],
];

/** A camp's colour for signs and grounds on dark panels: black would not show there. */
export const campColor = (camp: number) =>
  camp === 5 ? '#b9c6d3' : hsl(...campHues[(Math.max(1, camp) - 1) % campHues.length]);

/**
 * The `glow` mark sets lamps apart from painted faces: `againstLight` leaves such paints as they
 * are.
 */
export const glowing = (dark: string, mid: string, light: string): Paint => ({ dark, mid, light, glow: true });
const iron: Tones = { dark: '#333f4c', mid: '#4f5f70', light: '#7d8fa1' };
const soot: Tones = { dark: '#2f2a2b', mid: '#4d4544', light: '#7c706a' };
const silver: Tones = { dark: '#7d8b9a', mid: '#b4c1cd', light: '#eef4f8' };
const yellow = tones(47, 86, 56, 13);

/** What a camp's machines wear beside its colour. */
const liveries: readonly Pick<Paints, 'armour' | 'steel' | 'trim' | 'glow'>[] = [
  { armour: tones(208, 42, 78), steel: iron, trim: silver, glow: glowing('#1c8fae', '#4fe0fa', '#d2faff') },
  { armour: tones(30, 12, 36), steel: soot, trim: tones(40, 54, 62), glow: glowing('#b53a0c', '#ff7a24', '#ffc46a') },
  { armour, steel: iron, trim: tones(42, 80, 54), glow: glowing('#c4750f', '#ffc93c', '#fff0b8') },
  { armour: tones(44, 38, 76), steel: iron, trim: yellow, glow: glowing('#6f9a1c', '#c0f04c', '#efffba') },
  { armour: tones(34, 22, 90, 8), steel: iron, trim: silver, glow: glowing('#6f8fb8', '#bcd8ff', '#ffffff') },
  { armour: tones(40, 20, 74), steel: iron, trim: yellow, glow: glowing('#a3247e', '#ff62c8', '#ffc8ee') },
];

/** The light of a camp's reactors and weapons. */
export function campGlow(camp: number): { color: string; bright: string } {
  // The camp must be 1 to 6 here; only `campColor` wraps other numbers round.
  const { mid, light } = liveries[camp - 1].glow;
  return { color: mid, bright: light };
}

/** The plainest units do without ornaments. */
const plain = { trim: iron };

/**
 * Calls `random` three times, for hue, saturation and lightness in this order; a repeatable source
 * gives the same accent again. At 0.75 each time, camp 1 gets 215, 68.5 and 46.5 instead of 212,
 * 66 and 45.
 */
export function paintsOf({ camp, rarity }: Pick<UnitBuild, 'camp' | 'rarity'>, random: () => number): Paints {
  const [hue, saturation, lightness] = campHues[camp - 1];
  // Order matters: the plain trim has to follow the livery to replace its trim for units below
  // rarity 3.
  return {
    ...liveries[camp - 1],
    ...(rarity < 3 && plain),
    joint: joints,
    accent: tones(
      hue + (random() - 0.5) * 12,
      saturation + (random() - 0.5) * 10,
      lightness + (random() - 0.5) * 6,
      14,
    ),
  };
}
