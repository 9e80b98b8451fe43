/*
 * Builds the sound of a weapon from two tables: what kind of weapon it is, and what its maker's
 * machines are made of. The name is split into these two parts, the weapon's voices are retuned by
 * the material, and the material's ringing is added as further voices. All of them are mixed by
 * `play` into one buffer, which `finish` then scales to the weapon's peak. The buffer must be
 * measured before anything is played, as `play` wraps what runs over its end. Nothing is shared
 * between calls but the constant tables.
 */
import type { Family } from '../../content/enemies';
import { finish, play, rate, type Voice } from './wave';

/** What the machines of a camp, or a family of enemies, are made of, as it is heard: in each shot, blow and engine. */
interface Material {
  /** Pitch against the usual one. */
  pitch: number;
  /** The wave of all that has a pitch. */
  shape: Voice['shape'];
  /** Brightness of the noise. */
  bright: number;
  /** What rings on after a blow: hertz and loudness. */
  ring: readonly (readonly [hertz: number, volume: number])[];
  /**
   * Seconds that each tone of `ring` lasts, whatever the weapon.
   */
  rings: number;
  /**
   * Reaches only voices that name neither a shape nor a vibrato of their own; noise and ringing
   * stay steady.
   */
  vibrato?: Voice['vibrato'];
}

/**
 * The order is part of the names: the first entry answers to `_1`, the last to `_6`. An entry put
 * in between would give all later camps another sound.
 */
const camps: readonly Material[] = [
  // glass
  {
    pitch: 1.14,
    shape: 'triangle',
    bright: 1.5,
    ring: [
      [1320, 0.14],
      [2910, 0.1],
      [4870, 0.06],
    ],
    rings: 0.7,
  },
  // cast iron over a fire
  {
    pitch: 0.64,
    shape: 'saw',
    bright: 0.5,
    ring: [
      [68, 0.5],
      [103, 0.28],
    ],
    rings: 0.5,
    vibrato: [0.05, 27],
  },
  // brass and feathers
  {
    pitch: 1.3,
    shape: 'saw',
    bright: 1.25,
    ring: [
      [740, 0.1],
      [1480, 0.07],
    ],
    rings: 0.22,
    vibrato: [0.03, 42],
  },
  // hollow wood
  {
    pitch: 0.92,
    shape: 'triangle',
    bright: 0.72,
    ring: [
      [248, 0.34],
      [590, 0.16],
    ],
    rings: 0.14,
  },
  // a bell
  {
    pitch: 0.78,
    shape: 'sine',
    bright: 0.85,
    ring: [
      [196, 0.3],
      [540, 0.16],
      [1061, 0.1],
    ],
    rings: 1.1,
  },
  // spare parts and too much current
  {
    pitch: 1.02,
    shape: 'square',
    bright: 1,
    ring: [
      [97, 0.12],
      [467, 0.1],
    ],
    rings: 0.3,
    vibrato: [0.12, 60],
  },
];

/**
 * The keys are the ends of weapon names, so they must be plain small letters to be found. The
 * `Record` makes the compiler ask for an entry for each family.
 */
const families: Record<Family, Material> = {
  // thin tin, and something loose in it
  vermin: {
    pitch: 1.42,
    shape: 'saw',
    bright: 1.3,
    ring: [
      [1870, 0.1],
      [2630, 0.08],
    ],
    rings: 0.12,
    vibrato: [0.1, 48],
  },
  // a stamp on a desk, and the bell beside it
  customs: {
    pitch: 0.86,
    shape: 'triangle',
    bright: 0.6,
    ring: [
      [132, 0.34],
      [2093, 0.08],
    ],
    rings: 0.34,
  },
  // a diesel that never stops
  yard: {
    pitch: 0.58,
    shape: 'square',
    bright: 0.62,
    ring: [
      [54, 0.42],
      [81, 0.26],
    ],
    rings: 0.4,
    vibrato: [0.16, 22],
  },
  // pots and pans
  kitchen: {
    pitch: 1.08,
    shape: 'triangle',
    bright: 1.15,
    ring: [
      [612, 0.24],
      [1433, 0.18],
      [2377, 0.1],
    ],
    rings: 0.55,
  },
  // a bucket in a barn
  farm: {
    pitch: 0.8,
    shape: 'triangle',
    bright: 0.55,
    ring: [
      [182, 0.36],
      [411, 0.2],
    ],
    rings: 0.18,
  },
  // a toy piano
  fair: {
    pitch: 1.5,
    shape: 'square',
    bright: 1.05,
    ring: [
      [1047, 0.16],
      [1319, 0.14],
      [1568, 0.12],
    ],
    rings: 0.5,
  },
  // the front door
  house: {
    pitch: 0.9,
    shape: 'sine',
    bright: 0.7,
    ring: [
      [523, 0.2],
      [415, 0.2],
    ],
    rings: 0.8,
  },
  // no two plates alike
  salvage: {
    pitch: 0.96,
    shape: 'square',
    bright: 0.9,
    ring: [
      [97, 0.16],
      [331, 0.16],
      [787, 0.08],
    ],
    rings: 0.26,
    vibrato: [0.06, 33],
  },
};

/**
 * Camps and families share one table, so that a name's ending is looked up once, be it a digit or
 * a word.
 */
const materials: Record<string, Material> = {
  ...Object.fromEntries(camps.map((material, index) => [index + 1, material])),
  ...families,
};

/** A weapon as iron would sound; `ring` tells how much of its material is heard. */
interface Weapon {
  /**
   * A voice without a shape takes the material's wave. One with a shape keeps it, and only its
   * pitch or brightness is moved.
   */
  voices: readonly Voice[];
  /**
   * Multiplies the volumes of the material's ringing; 0 leaves the ringing out, as for `charge`.
   */
  ring: number;
  /** Pitch of the ringing: heavy things ring lower. */
  low?: number;
  /** Its loudest moment, up to 1. */
  peak?: number;
}

/**
 * Both voices name their shape, so a blow stays a sine and a burst of noise in every material,
 * only higher or lower.
 */
const thud = (volume: number, length = 0.34): Voice[] => [
  { length, from: 150, to: 40, shape: 'sine', volume, decay: 2 },
  { length: 0.1, from: 2600, to: 500, shape: 'noise', volume: volume * 0.6, decay: 2 },
];

/**
 * Volumes matter only against each other within one weapon, since the sum is scaled to `peak` at
 * the end. Keys may hold underscores, but the last part of a full name is always the maker.
 */
const weapons: Record<string, Weapon> = {
  gun: {
    voices: [
      { length: 0.11, from: 1100, to: 170, volume: 0.3, decay: 2 },
      { length: 0.15, from: 5200, to: 600, shape: 'noise', volume: 0.9, decay: 3.2 },
      { length: 0.08, from: 170, to: 70, shape: 'sine', volume: 0.7 },
    ],
    ring: 0.5,
    peak: 0.42,
  },
  gun_heavy: {
    voices: [
      { length: 0.4, from: 900, to: 120, volume: 0.34, decay: 1.8 },
      { length: 0.34, from: 4200, to: 400, shape: 'noise', volume: 0.8, decay: 2.6 },
      ...thud(0.7),
    ],
    ring: 0.8,
  },
  cannon: {
    voices: [
      { length: 0.5, from: 260, to: 38, volume: 0.5, decay: 2 },
      { length: 0.6, from: 3600, to: 170, shape: 'noise', volume: 1.2, decay: 2.4 },
      ...thud(1, 0.6),
    ],
    ring: 0.9,
    low: 0.6,
    peak: 0.74,
  },
  blade: {
    voices: [
      { length: 0.22, from: 1300, to: 7200, shape: 'noise', volume: 0.8, attack: 0.05, decay: 2 },
      { at: 0.06, length: 0.16, from: 2300, to: 1500, volume: 0.12, decay: 3 },
    ],
    ring: 0.9,
    peak: 0.5,
  },
  blade_heavy: {
    voices: [
      { length: 0.36, from: 700, to: 6400, shape: 'noise', volume: 1, attack: 0.1, decay: 1.8 },
      { at: 0.1, length: 0.3, from: 1700, to: 700, volume: 0.16, decay: 2.4 },
      ...thud(0.8).map((voice) => ({ ...voice, at: 0.1 })),
    ],
    ring: 1.3,
    low: 0.8,
  },
  ram: {
    voices: [...thud(1.1, 0.42), { length: 0.2, from: 420, to: 160, volume: 0.3, decay: 2.4 }],
    ring: 1.5,
    low: 0.8,
  },
  ram_heavy: {
    voices: [
      ...thud(1.2, 0.8),
      { length: 0.9, from: 1600, to: 90, shape: 'noise', volume: 1, decay: 2.2 },
      { length: 0.4, from: 300, to: 90, volume: 0.3, decay: 2 },
    ],
    ring: 1.6,
    low: 0.6,
    peak: 0.78,
  },
  shield_bash: {
    voices: [...thud(0.8, 0.24), { length: 0.14, from: 900, to: 500, volume: 0.26, decay: 2.6 }],
    ring: 1.7,
  },
  arc: {
    voices: [
      { length: 0.3, from: 1900, to: 240, volume: 0.24, decay: 1.4, vibrato: [0.3, 70] },
      { length: 0.26, from: 6800, to: 2400, shape: 'noise', volume: 0.7, decay: 2 },
    ],
    ring: 0.5,
  },
  storm: {
    voices: [
      { length: 0.5, from: 1400, to: 110, volume: 0.3, decay: 1.4, vibrato: [0.34, 54] },
      { length: 0.6, from: 6200, to: 500, shape: 'noise', volume: 1, decay: 2 },
      ...thud(0.8, 0.5),
    ],
    ring: 0.9,
    low: 0.8,
    peak: 0.7,
  },
  beacon: {
    voices: [
      { length: 0.34, from: 620, to: 1240, volume: 0.26, attack: 0.03, decay: 1.8 },
      { length: 0.2, from: 3400, to: 6000, shape: 'noise', volume: 0.24, attack: 0.05, decay: 2 },
    ],
    ring: 1,
    peak: 0.45,
  },
  blessing: {
    voices: [0, 4, 7, 12].map((step, i) => ({
      at: i * 0.06,
      length: 0.7,
      from: 440 * 2 ** (step / 12),
      volume: 0.22,
      attack: 0.02,
      decay: 2.2,
    })),
    ring: 0.7,
    peak: 0.45,
  },
  jet: {
    voices: [
      { length: 0.5, from: 1900, to: 420, shape: 'noise', volume: 1, attack: 0.05, decay: 1.5 },
      { length: 0.46, from: 130, to: 70, volume: 0.34, attack: 0.03, decay: 1.4 },
    ],
    ring: 0.25,
    low: 0.7,
    peak: 0.3,
  },
  charge: {
    voices: [
      { length: 0.75, from: 130, to: 900, volume: 0.34, attack: 0.5, decay: 0.5, vibrato: [0.02, 17] },
      { length: 0.75, from: 400, to: 5200, shape: 'noise', volume: 0.2, attack: 0.6, decay: 0.5 },
    ],
    ring: 0,
    peak: 0.36,
  },
  break: {
    voices: [
      { length: 0.4, from: 3000, to: 700, shape: 'noise', volume: 0.8, decay: 2 },
      { length: 0.36, from: 420, to: 80, volume: 0.3, decay: 1.6 },
      ...thud(0.6),
    ],
    ring: 1.2,
    low: 0.7,
  },
};

/**
 * Upper limit in seconds for a whole sound. A bell's ringing, 0.015 + 1.1 + 0.01 = 1.125, still
 * fits.
 */
const longest = 1.45;

/** A weapon of a camp or a family, named as unit skeletons name it: `cannon_2`, `ram_kitchen`. Nothing for all other names. */
export function weaponSound(name: string): Float32Array | undefined {
  // The split is at the last underscore: `gun_heavy_3` gives `gun_heavy` and `3`. Without a match
  // both parts are undefined, and the name is turned down below.
  const [, kind, maker] = /^(\w+)_([a-z]+|[1-6])$/.exec(name) ?? [];
  // `hasOwn` keeps names such as `constructor_1` from finding what every object inherits.
  const weapon = kind && Object.hasOwn(weapons, kind) ? weapons[kind] : undefined;
  if (!weapon || !Object.hasOwn(materials, maker)) return undefined;
  const { pitch, shape, bright, ring, rings, vibrato } = materials[maker];
  const { voices, ring: loud, low = 1, peak = 0.6 } = weapon;
  const own = voices.map((voice): Voice => {
    const factor = voice.shape === 'noise' ? bright : pitch;
    const { from, to = from } = voice;
    // Spread after the voice, this fills in only what the weapon left open: `arc` keeps its own
    // vibrato even with a material that has one.
    const tone = voice.shape ? {} : { shape, ...(vibrato && !voice.vibrato && { vibrato }) };
    // For `cannon_2` the tone falls from 260 * 0.64 = 166.4 to 24.3 hertz, and its noise starts at
    // 3600 * 0.5 = 1800. The cap stays below half the sample rate, 11,025, above which a pitch
    // would fold back: `arc_1` would reach 6800 * 1.5 = 10,200 and is held at 9000.
    return { ...voice, ...tone, from: Math.min(9000, from * factor), to: Math.min(9000, to * factor) };
  });
  // Ringing has its own hertz, so `pitch` doesn't touch it, only `low`: `cannon_2` rings at 68 *
  // 0.6 = 40.8 hertz with volume 0.5 * 0.9 = 0.45. With no shape given, `play` makes it a sine.
  const tail = loud
    ? ring.map(
        ([hertz, volume]): Voice => ({
          at: 0.015,
          length: rings,
          from: hertz * low,
          volume: volume * loud,
          decay: 2.6,
        }),
      )
    : [];
  const all = [...own, ...tail];
  // The last voice to end sets the length, with 10 milliseconds to spare: 0.61 seconds for
  // `cannon_2`, whose noise outlasts its ringing.
  const end = Math.min(longest, Math.max(...all.map(({ at = 0, length }) => at + length)) + 0.01);
  const samples = new Float32Array(Math.round(end * rate));
  for (const voice of all) {
    const at = voice.at ?? 0;
    // Shortens a voice only where `longest` has cut the sound. Otherwise its end would wrap round
    // and be heard over the start.
    play(samples, { ...voice, length: Math.min(voice.length, end - at - 0.005) });
  }
  // Scales the same buffer in place and fades about 5 milliseconds at both ends, so that it
  // neither starts nor stops with a click.
  return finish(samples, peak);
}
