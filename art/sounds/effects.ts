/*
 * Makes short sounds as arrays of samples, from nothing but a name. soundEffect looks for the name
 * in a table of voices, then for a word in it that points to a similar entry, and falls back to a
 * click; it plays the voices it finds into one buffer. The helpers chime, thump and boom return
 * lists of voices, so entries can join them with voices of their own. radioCall uses no table: it
 * derives pitch, length and melody from a seed of the name. Both pass their buffer to finish as
 * the last step.
 */
import { named } from '../draw/named';
import { seedOf } from '../draw/random';
import { finish, play, rate, type Voice } from './wave';

/**
 * Hertz for a distance from 440 in semitones: 12 gives 880 and -12 gives 220. Fractions are
 * allowed, and chime relies on that: 2 ** (19.02 / 12) is 3, so its third voice sounds at three
 * times the bell's pitch, above the second at twice the pitch.
 */
const note = (semitones: number) => 440 * 2 ** (semitones / 12);

/** Soft bells one after another: rewards, level-ups, pages that open. */
const chime = (steps: readonly number[], gap: number, length: number, volume = 0.4): Voice[] =>
  steps.flatMap((step, i) => [
    { at: i * gap, length, from: note(step), volume, decay: 2.6 },
    { at: i * gap, length: length * 0.6, from: note(step + 12), volume: volume * 0.3, decay: 3 },
    { at: i * gap, length: length * 0.3, from: note(step + 19.02), volume: volume * 0.16, decay: 4 },
  ]);

/**
 * A falling low tone is the weight, and a shorter burst of noise at half the volume is the
 * contact. Both start at `at`, so a thump can be put anywhere within a longer sound.
 */
const thump = (at: number, volume = 0.9): Voice[] => [
  { at, length: 0.32, from: 150, to: 42, volume, decay: 2 },
  { at, length: 0.12, from: 2400, to: 500, shape: 'noise', volume: volume * 0.5, decay: 2 },
];

/**
 * The size stretches the low tone and the rumble, but not the crack at the start, which lasts 0.1
 * seconds for any size. At 0.8 the rumble lasts 1.04 seconds. Much above a size of 1.1 it would
 * run into the limit of 1.45 seconds in soundEffect.
 */
const boom = (size: number): Voice[] => [
  { length: 1.2 * size, from: 110, to: 28, volume: 0.9, decay: 2.2 },
  { length: 1.3 * size, from: 2600, to: 130, shape: 'noise', volume: 1.3, decay: 2.6 },
  { length: 0.1, from: 6000, to: 1500, shape: 'noise', volume: 0.8, decay: 1.5 },
];

/** Anchors in a storm: each rings higher than the one before. */
const anchorSounds = Object.fromEntries(
  [0, 2, 4, 7, 9, 12, 14, 16].map((step, i) => [`anchor${i + 1}`, chime([step - 5, step + 2], 0.05, 0.6)]),
);

/** Name -> voices. A name that nobody wrote down finds its like in `kinds`. */
const sounds: Record<string, readonly Voice[]> = {
  ...anchorSounds,
  click: [
    { length: 0.05, from: 1900, to: 1300, volume: 0.4, decay: 2.5 },
    { length: 0.02, from: 5200, shape: 'noise', volume: 0.25 },
  ],
  /** Small games: a row of a lock moves on, the last seconds run. */
  lockTurn: [
    { length: 0.05, from: 760, to: 420, shape: 'square', volume: 0.14, decay: 2.4 },
    { at: 0.045, length: 0.07, from: 2600, to: 900, shape: 'noise', volume: 0.4, decay: 2.6 },
    { at: 0.05, length: 0.09, from: 210, to: 150, volume: 0.5, decay: 2.4 },
  ],
  clockTick: [
    { length: 0.045, from: note(24), volume: 0.32, decay: 2.6 },
    { length: 0.02, from: 4200, shape: 'noise', volume: 0.2 },
  ],
  alarm: [0, 0.16].flatMap((at): Voice[] => [
    { at, length: 0.13, from: note(8), to: note(4), shape: 'square', volume: 0.16, decay: 1.2 },
    { at, length: 0.13, from: note(-4), shape: 'saw', volume: 0.12, decay: 1.2 },
  ]),
  like: [
    { length: 0.09, from: note(16), volume: 0.3, attack: 0.004, decay: 2.6 },
    { at: 0.05, length: 0.2, from: note(23), volume: 0.26, attack: 0.004, decay: 3 },
  ],
  /** A freight container is set down. */
  containerDown: thump(0, 0.5),
  levelTick: [{ length: 0.07, from: note(12), to: note(19), volume: 0.28, attack: 0.004, decay: 2.4 }],
  common_enter: [
    { length: 0.2, from: 320, to: 760, volume: 0.3, attack: 0.02, decay: 1.6 },
    { length: 0.2, from: 1500, to: 4200, shape: 'noise', volume: 0.2, attack: 0.05, decay: 1.6 },
    { at: 0.09, length: 0.2, from: note(10), volume: 0.2, decay: 3 },
  ],
  common_quit: [
    { length: 0.17, from: 640, to: 260, volume: 0.3, attack: 0.01, decay: 1.7 },
    { length: 0.16, from: 3600, to: 900, shape: 'noise', volume: 0.18, attack: 0.02, decay: 1.7 },
  ],
  receiveAward: chime([3, 7, 10, 15, 19], 0.075, 0.75),
  heroUpgrade: [
    ...chime([0, 7, 12], 0.08, 0.6),
    { length: 0.5, from: 200, to: 900, shape: 'triangle', volume: 0.16, attack: 0.1 },
  ],
  heroUpStar: [
    ...chime([0, 4, 7, 12, 16, 19], 0.07, 0.9),
    { length: 0.9, from: 800, to: 5200, shape: 'noise', volume: 0.2, attack: 0.4 },
  ],
  evolve_success: [...thump(0, 0.5), ...chime([-5, 2, 7, 14], 0.11, 1)],
  heroStep: thump(0, 0.8),
  shake: [
    ...thump(0, 0.7),
    { length: 0.7, from: 46, to: 30, shape: 'triangle', volume: 0.6, vibrato: [0.2, 19], decay: 1.3 },
  ],
  enter_sync: [
    { length: 0.8, from: 220, to: 880, shape: 'triangle', volume: 0.24, attack: 0.2, vibrato: [0.012, 8], decay: 1 },
    ...chime([12, 19], 0.3, 0.6, 0.25),
  ],
  cardTurn: [
    { length: 0.13, from: 1400, to: 3800, shape: 'noise', volume: 0.26, attack: 0.03, decay: 1.8 },
    { at: 0.1, length: 0.06, from: 300, to: 190, volume: 0.3, decay: 2.6 },
  ],
  eventOpen: chime([7, 14], 0.09, 0.6),
  principalLineEvent: chime([-2, 5, 10], 0.12, 0.8, 0.35),
  principalNewEvent: [...chime([10, 10, 17], 0.1, 0.5, 0.34)],
  principalFinish: chime([0, 5, 9, 12, 17], 0.1, 0.95),
  plotRoleFeel: chime([14, 9], 0.1, 0.6, 0.3),
  createRole: [...thump(0.1, 0.5), ...chime([-5, 2, 7, 11, 14], 0.12, 0.95, 0.34)],
  build_card: [
    { length: 0.5, from: 300, to: 1800, shape: 'saw', volume: 0.12, attack: 0.3, decay: 1 },
    { length: 0.5, from: 700, to: 6400, shape: 'noise', volume: 0.4, attack: 0.4, decay: 0.8 },
    ...thump(0.46, 0.7),
  ],
  /** A delivery: it is set down, its lamps count up, the light wants out, the clamps give way, it bursts; then wind. */
  crateDown: thump(0, 0.8),
  ...Object.fromEntries([3, 8, 15].map((step, i) => [`crateLamp${i + 1}`, chime([step], 0, 0.7, 0.36)])),
  crateHum: [
    { length: 0.5, from: 70, to: 190, shape: 'saw', volume: 0.2, attack: 0.34, vibrato: [0.03, 17], decay: 0.6 },
    { length: 0.5, from: 600, to: 5200, shape: 'noise', volume: 0.24, attack: 0.4, decay: 0.6 },
    { length: 0.5, from: note(3), to: note(15), shape: 'triangle', volume: 0.16, attack: 0.3, decay: 0.8 },
  ],
  crateClack: [
    { length: 0.03, from: 3800, to: 1200, shape: 'noise', volume: 0.6, decay: 2.2 },
    { length: 0.06, from: 520, to: 240, shape: 'square', volume: 0.16, decay: 2.6 },
  ],
  crateBlast: boom(0.8),
  build_wind: [
    { at: 0.25, length: 1.1, from: 500, to: 240, shape: 'noise', volume: 0.3, attack: 0.5, decay: 1 },
    { at: 0.3, length: 1, from: note(-21), shape: 'triangle', volume: 0.12, attack: 0.4, vibrato: [0.01, 3], decay: 1 },
  ],
  surveyPing: [
    { length: 0.9, from: note(22), volume: 0.3, attack: 0.004, decay: 2.4 },
    { at: 0.12, length: 0.8, from: note(22), volume: 0.12, attack: 0.004, decay: 2.6 },
  ],
  build_best: chime([-9, 3, 10], 0.03, 1, 0.4),
  build_show: [...thump(0, 0.6), ...chime([3, 10, 15, 22], 0.07, 1.05)],
  battle_start: [
    ...thump(0, 0.9),
    ...thump(0.22, 0.9),
    { at: 0.4, length: 0.95, from: note(-17), shape: 'saw', volume: 0.22, decay: 1.4 },
    { at: 0.4, length: 0.95, from: note(-10), shape: 'saw', volume: 0.2, decay: 1.4 },
    { at: 0.4, length: 0.95, from: note(-5), shape: 'saw', volume: 0.16, decay: 1.4 },
  ],
  battle_end_win: [
    ...chime([-5, 0, 4, 7], 0.12, 0.9, 0.36),
    ...[-5, 0, 4].map(
      (step): Voice => ({
        at: 0.5,
        length: 0.95,
        from: note(step),
        shape: 'triangle',
        volume: 0.26,
        decay: 1.4,
        attack: 0.02,
      }),
    ),
  ],
  battle_end_lose: [0, -3, -7, -12].map(
    (step, i): Voice => ({
      at: i * 0.2,
      length: 0.8,
      from: note(step - 5),
      to: note(step - 5.4),
      shape: 'triangle',
      volume: 0.4,
      decay: 1.5,
    }),
  ),
  torvikUIMove: [{ length: 0.3, from: 900, to: 2600, shape: 'noise', volume: 0.4, attack: 0.1, decay: 1.5 }],
  shot: [
    { length: 0.16, from: 1300, to: 190, shape: 'square', volume: 0.26, decay: 2 },
    { length: 0.2, from: 5200, to: 500, shape: 'noise', volume: 0.8, decay: 3 },
    { length: 0.1, from: 170, to: 70, volume: 0.6 },
  ],
  slash: [
    { length: 0.24, from: 1200, to: 6800, shape: 'noise', volume: 0.7, attack: 0.06, decay: 2 },
    { at: 0.06, length: 0.3, from: 2500, to: 1700, shape: 'triangle', volume: 0.14, decay: 3 },
  ],
  beam: [
    { length: 0.7, from: 780, to: 310, shape: 'saw', volume: 0.26, vibrato: [0.04, 32], decay: 1.2 },
    { length: 0.6, from: 4200, to: 1200, shape: 'noise', volume: 0.3, decay: 1.4 },
  ],
  ship_beam: [
    { length: 1.1, from: 620, to: 150, shape: 'saw', volume: 0.3, vibrato: [0.05, 28], decay: 1.2 },
    { length: 1, from: 5200, to: 600, shape: 'noise', volume: 0.5, decay: 1.6 },
    ...thump(0.02, 1),
  ],
  ship_charge: [
    { length: 0.5, from: 60, to: 480, shape: 'saw', volume: 0.26, attack: 0.34, decay: 0.5, vibrato: [0.03, 12] },
    { length: 0.5, from: 300, to: 4200, shape: 'noise', volume: 0.24, attack: 0.4, decay: 0.5 },
  ],
  charge: [
    { length: 0.75, from: 130, to: 920, shape: 'triangle', volume: 0.36, attack: 0.5, decay: 0.5, vibrato: [0.02, 17] },
    { length: 0.75, from: 400, to: 5200, shape: 'noise', volume: 0.16, attack: 0.6, decay: 0.5 },
  ],
  shield: [
    { length: 0.6, from: note(3), to: note(10), volume: 0.3, attack: 0.03, decay: 1.8, vibrato: [0.015, 11] },
    { length: 0.5, from: note(15), volume: 0.16, decay: 2 },
  ],
  explode: boom(1),
  hit: [...thump(0, 0.7), { length: 0.16, from: 4200, to: 900, shape: 'noise', volume: 0.5, decay: 2.5 }],
  heal: chime([7, 12, 16], 0.09, 0.8, 0.3),
};

/**
 * The first match wins, so the order decides for names with several words: levelClose closes,
 * although it also has a level in it, and shieldHit is a shield and not a hit. The words match
 * anywhere in a name and in either case, so a short new word near the top can take names from the
 * rows below. The right side must be a key of sounds: the type does not check this, and a missing
 * key leaves soundEffect without voices to read.
 */
const kinds: readonly (readonly [RegExp, string])[] = [
  [/quit|close|back|cancel/i, 'common_quit'],
  [/enter|open|show/i, 'common_enter'],
  [/award|reward|get|finish|success|win/i, 'receiveAward'],
  [/up|level|star/i, 'heroUpgrade'],
  [/boom|explo|die|bomb/i, 'explode'],
  [/slash|blade|sword|cut/i, 'slash'],
  [/beam|laser/i, 'beam'],
  [/charge|xuli/i, 'charge'],
  [/heal|cure|repair/i, 'heal'],
  [/shield|guard/i, 'shield'],
  [/shot|gun|fire|missile/i, 'shot'],
  [/hit|dam/i, 'hit'],
];

/** A short sound by its name. */
export function soundEffect(name: string): Float32Array {
  // An entry of its own comes before any likeness. If no pattern matches either, find gives
  // undefined and the name becomes a click.
  const voices = named(sounds, name) ?? sounds[kinds.find(([words]) => words.test(name))?.[1] ?? 'click'];
  // The buffer ends 0.01 seconds after the last voice, but at 1.45 at the latest. The click lasts
  // 0.05 and gets 0.06; battle_end_win would need 1.46 and gets 1.45. The list must not be empty:
  // the maximum of nothing is -Infinity, which is no length for an array.
  const end = Math.min(1.45, Math.max(...voices.map(({ at = 0, length }) => at + length)) + 0.01);
  const samples = new Float32Array(Math.round(end * rate));
  // Each voice stops at least 0.005 seconds before the buffer does. In battle_end_win the chord
  // that starts at 0.5 is shortened from 0.95 to 0.945. The change is made in a copy, since the
  // table is shared by all calls.
  for (const voice of voices)
    play(samples, { ...voice, length: Math.min(voice.length, end - (voice.at ?? 0) - 0.005) });
  // One pure tone is heard twice as loud as all else of its height.
  return finish(samples, name === 'surveyPing' ? 0.35 : 0.7);
}

/**
 * Lines of pilots and units: a call sign over the radio, a few gliding vowel-like tones between two clicks. The same
 * name always says the same.
 */
export function radioCall(name: string): Float32Array {
  // The seed is the only source of variety here. Different remainders and shifts of it choose
  // pitch, syllables and glides, so changing one of these formulas gives existing names another
  // voice.
  const seed = seedOf(name);
  // One of five base pitches, from 120 to 224 hertz in steps of 26.
  const high = 120 + (seed % 5) * 26;
  // Three to five syllables. A seed of 1000 gives 1000 >>> 4 = 62, and 62 % 3 = 2, so five.
  const syllables = 3 + ((seed >>> 4) % 3);
  // Room for the opening click, 0.17 seconds for each syllable and the closing click, which ends
  // 0.07 seconds before the buffer: three syllables take 0.73 seconds, five take 1.07.
  const samples = new Float32Array(Math.round((0.22 + syllables * 0.17) * rate));
  // It is over at 0.05, just before the first syllable at 0.07.
  play(samples, { length: 0.05, from: 3200, shape: 'noise', volume: 0.5 });
  for (let i = 0; i < syllables; i++) {
    // Each syllable reads the seed at another shift. The rise lies between 0.85 and 1.15, the
    // vowel between 2 and 5. With a seed of 1000 the first syllable has 1000 % 7 = 6, so a rise of
    // 1.15, and 31 % 4 = 3, so a vowel of 5.
    const [rise, vowel] = [1 + (((seed >>> (i * 3)) % 7) - 3) * 0.05, 2 + ((seed >>> (i * 2 + 5)) % 4)];
    const at = 0.07 + i * 0.17;
    // The voice itself: it falls by a tenth within the syllable and ends 0.01 seconds before the
    // next begins. With the seed of 1000 it goes from 138 to about 124 hertz.
    play(samples, {
      at,
      length: 0.16,
      from: high * rise,
      to: high * rise * 0.9,
      shape: 'saw',
      volume: 0.3,
      attack: 0.02,
      decay: 0.8,
    });
    // The colour of the vowel, a higher tone over the voice. It follows the base pitch and not the
    // rise, so melody and vowel change independently; in the same example it glides from 900 to
    // 780 hertz.
    play(samples, {
      at,
      length: 0.15,
      from: high * vowel * 1.5,
      to: high * vowel * 1.3,
      volume: 0.3,
      attack: 0.025,
      decay: 0.9,
    });
    // A touch of noise at the start of the syllable, like a consonant, sets it off from the one
    // before.
    play(samples, { at, length: 0.03, from: 4200, shape: 'noise', volume: 0.16 });
  }
  // The last syllable ends at 0.06 + syllables * 0.17, so this click follows after a gap of 0.03
  // seconds.
  play(samples, { at: 0.09 + syllables * 0.17, length: 0.06, from: 2600, shape: 'noise', volume: 0.4 });
  return finish(samples, 0.5);
}
