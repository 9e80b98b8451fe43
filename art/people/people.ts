import { type Tones, tones } from '../draw/palette';
import type { Face } from './face';
import type { Cut } from './hair';
import type { Suit } from './suit';

/** Somebody: face, hair and suit. */
export interface Person extends Face {
  cut: Cut;
  suit: Suit;
}

export const skins = {
  pale: { dark: '#c88c7c', mid: '#e8b8a2', light: '#f9d9c6' },
  warm: { dark: '#a9694c', mid: '#d0946f', light: '#eab893' },
  brown: { dark: '#6a3d2c', mid: '#935c43', light: '#b47b5b' },
  deep: { dark: '#3d241d', mid: '#5f3b2e', light: '#815645' },
} satisfies Record<string, Tones>;

const white: Tones = { dark: '#8797a8', mid: '#c9d3dc', light: '#f7fafc' };
const night: Tones = { dark: '#141b26', mid: '#28344a', light: '#46587a' };
const suit = (hue: number, strength: number, light: number, plate = white, broad = 1): Suit => ({
  cloth: night,
  plate,
  accent: tones(hue, strength, light, 14),
  broad,
});

const navy: Tones = { dark: '#18273f', mid: '#2f4a70', light: '#5a7fae' };
const orange: Tones = { dark: '#8a3c14', mid: '#d26a24', light: '#f7a254' };

const captain: Person = {
  woman: true,
  skin: skins.pale,
  eyes: '#3f9f6a',
  hair: tones(40, 66, 58, 14),
  cut: 'bob',
  suit: suit(42, 88, 54, navy, 0.9),
};

const commander: Person = {
  woman: false,
  skin: skins.warm,
  eyes: '#3a86b8',
  hair: tones(222, 18, 20, 10),
  cut: 'swept',
  suit: suit(42, 88, 54, navy, 1.04),
};

/** The commanders whom a new player chooses from, named after their gender, who speaks in the story, and the pilots. */
export const people: Record<string, Person> = {
  captain,
  1: captain,
  2: commander,
  // The same two in the story.
  10001: captain,
  10000: commander,
  chief: {
    woman: false,
    skin: skins.brown,
    eyes: '#7a5230',
    hair: tones(30, 10, 52, 14),
    cut: 'shorn',
    beard: true,
    suit: suit(210, 20, 62, orange, 1.08),
  },
  7001: {
    woman: true,
    skin: skins.brown,
    eyes: '#3fae8a',
    hair: tones(176, 46, 30, 12),
    cut: 'bob',
    suit: suit(42, 90, 54, white, 0.88),
  },
  7002: {
    woman: false,
    skin: skins.warm,
    eyes: '#5b7790',
    hair: tones(210, 10, 66, 14),
    cut: 'swept',
    beard: true,
    suit: suit(24, 70, 46, { dark: '#3c4a44', mid: '#66786c', light: '#95a898' }),
  },
  7003: {
    woman: true,
    skin: skins.pale,
    eyes: '#4a9fe8',
    hair: tones(44, 76, 58, 14),
    cut: 'tail',
    suit: suit(150, 46, 42, white, 0.88),
  },
  7004: {
    woman: false,
    skin: skins.warm,
    eyes: '#7a5230',
    hair: tones(222, 18, 20, 10),
    cut: 'swept',
    glasses: true,
    suit: suit(188, 60, 46),
  },
  7005: {
    woman: false,
    skin: skins.pale,
    eyes: '#8f7ad0',
    hair: tones(250, 16, 18, 10),
    cut: 'long',
    suit: suit(266, 44, 54, { dark: '#1d2330', mid: '#39435a', light: '#65738f' }),
  },
  7006: {
    woman: false,
    skin: skins.deep,
    eyes: '#b07a24',
    hair: tones(20, 16, 14, 8),
    cut: 'shorn',
    beard: true,
    suit: suit(206, 62, 46, white, 1.12),
  },
  7007: {
    woman: true,
    skin: skins.pale,
    eyes: '#2fae9a',
    hair: tones(10, 68, 42, 14),
    cut: 'tail',
    suit: suit(8, 66, 48, white, 0.88),
  },
  7008: {
    woman: false,
    skin: skins.pale,
    eyes: '#a877e8',
    hair: tones(214, 18, 80, 12),
    cut: 'long',
    suit: suit(210, 62, 48),
  },
};
