/*
 * Holds the looks of everybody with a fixed appearance, as plain data under a name or number.
 * `personShapes` strips prefix and mood from a picture's name and looks up the rest here; a key
 * that isn't found gets an invented passer-by instead, so a misspelt one still draws somebody.
 * Colours are three-step tones, and the small `suit` helper fills in what most outfits share.
 */
import { type Tones, tones } from '../draw/palette';
import type { Face } from './face';
import type { Cut } from './hair';
import type { Suit } from './suit';

/** Somebody: face, hair and suit. */
export interface Person extends Face {
  /**
   * Used twice for each drawing: for the hair behind the body and for the hair in front of the
   * face.
   */
  cut: Cut;
  suit: Suit;
  /**
   * The cap is drawn last, over the hair, in the suit's accent colour.
   */
  hasCap?: boolean;
}

/**
 * `light` fills the whole face, `mid` and `dark` the planes turned from the light. Passers-by pick
 * from this list by position, so adding, removing or reordering an entry changes the skin of
 * people who aren't in the table. `satisfies` checks the tones yet keeps the exact keys, so a
 * mistyped `skins.` name fails to compile.
 */
export const skins = {
  pale: { dark: '#c88c7c', mid: '#e8b8a2', light: '#f9d9c6' },
  warm: { dark: '#a9694c', mid: '#d0946f', light: '#eab893' },
  brown: { dark: '#6a3d2c', mid: '#935c43', light: '#b47b5b' },
  deep: { dark: '#3d241d', mid: '#5f3b2e', light: '#815645' },
} satisfies Record<string, Tones>;

const white: Tones = { dark: '#8797a8', mid: '#c9d3dc', light: '#f7fafc' };
/**
 * The cloth of every suit made by `suit`; the guard wears it as plate, too, which makes him dark
 * all over.
 */
const night: Tones = { dark: '#141b26', mid: '#28344a', light: '#46587a' };
/**
 * Hue, strength and light describe the accent only. `broad` comes after `plate`, so whoever needs
 * another breadth must name the plate as well, even the default: the cook passes `white` just to
 * reach 1.16. In this table the breadth runs from 0.86 to 1.16.
 */
const suit = (hue: number, strength: number, light: number, plate = white, broad = 1): Suit => ({
  cloth: night,
  plate,
  accent: tones(hue, strength, light, 14),
  broad,
});

/**
 * Worn by the captain and the commander alone; the other plates are given where they are used or
 * come from the shared tones.
 */
const navy: Tones = { dark: '#18273f', mid: '#2f4a70', light: '#5a7fae' };
const orange: Tones = { dark: '#8a3c14', mid: '#d26a24', light: '#f7a254' };

/**
 * Stands outside the table because three keys point to this one object: `captain`, 1 and 10001. A
 * change here therefore shows both in the choice of commander and in the story.
 */
const captain: Person = {
  woman: true,
  skin: skins.pale,
  eyes: '#3f9f6a',
  hair: tones(40, 66, 58, 14),
  cut: 'bob',
  suit: suit(42, 88, 54, navy, 0.9),
};

/**
 * Reached as 2 and as 10000. Plate and accent equal the captain's, so the two read as one uniform;
 * their suits differ only in breadth, 1.04 against 0.9.
 */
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
  /** The Black Engine's: everything about her is in order. */
  envoy: {
    woman: true,
    skin: skins.pale,
    eyes: '#b0546a',
    hair: tones(262, 12, 17, 10),
    cut: 'bob',
    glasses: true,
    suit: suit(268, 40, 58, { dark: '#1b1d2c', mid: '#35384e', light: '#62667f' }, 0.88),
  },
  bookkeeper: {
    woman: false,
    skin: skins.pale,
    eyes: '#6f8a5a',
    hair: tones(32, 22, 62, 14),
    cut: 'long',
    beard: true,
    glasses: true,
    suit: suit(36, 54, 50, { dark: '#4a3a2c', mid: '#7a624a', light: '#a98e70' }, 0.92),
  },
  /** Crystal Core's. */
  archivist: {
    woman: true,
    skin: skins.deep,
    eyes: '#5fc8e8',
    hair: tones(196, 26, 78, 12),
    cut: 'bob',
    suit: suit(188, 72, 58, { dark: '#2a5568', mid: '#4f8ba3', light: '#9fd3e4' }, 0.88),
  },
  /** The Sub-Reactor's: red hair, what the fire has left of it. */
  courier: {
    woman: false,
    skin: skins.pale,
    eyes: '#4f9a6a',
    hair: tones(16, 82, 44, 14),
    cut: 'swept',
    suit: suit(44, 96, 56, { dark: '#6a1f16', mid: '#a8382a', light: '#e0735a' }, 0.94),
  },
  cook: {
    woman: false,
    skin: skins.warm,
    eyes: '#6a4a30',
    hair: tones(14, 54, 30, 12),
    cut: 'shorn',
    beard: true,
    suit: suit(8, 74, 48, white, 1.16),
  },
  /** Light Frame's. */
  gardener: {
    woman: true,
    skin: skins.warm,
    eyes: '#7a8f3a',
    hair: tones(96, 30, 26, 12),
    cut: 'tail',
    suit: suit(70, 62, 52, { dark: '#24452c', mid: '#447a4c', light: '#86b87c' }, 0.92),
  },
  /** The Beam Net's. */
  seller: {
    woman: true,
    skin: skins.brown,
    eyes: '#e0a83a',
    hair: tones(328, 62, 52, 14),
    cut: 'tail',
    suit: suit(48, 96, 58, { dark: '#5a2a5c', mid: '#8f4a90', light: '#c98ac6' }, 0.88),
  },
  lunchBoy: {
    woman: false,
    skin: skins.brown,
    eyes: '#5a8a4a',
    hair: tones(24, 30, 16, 10),
    cut: 'swept',
    suit: suit(28, 90, 56, { dark: '#8a6a2a', mid: '#c9a04a', light: '#f0d28a' }, 0.86),
  },
  /** At the gate of every place that is nobody's business. */
  guard: {
    woman: false,
    skin: skins.warm,
    eyes: '#56708a',
    hair: tones(18, 34, 22, 10),
    cut: 'shorn',
    beard: true,
    hasCap: true,
    suit: suit(4, 70, 46, night, 1.16),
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
