import { trackSeconds } from '../../src/engine/audio/track';
import { finish, play, rate } from './wave';

/** A calm loop: chords that breathe, a slow line above them and, in battle, a beat below. */
interface Piece {
  /** Beats a minute; a bar has four beats. */
  tempo: number;
  /** The root of the key in hertz. */
  root: number;
  /** Bars of three or four semitones above the root; each is held for `barsEach` bars. */
  chords: readonly (readonly number[])[];
  barsEach: number;
  /** The upper line, one step for each half beat; null is silence. It is played again until the end. */
  line: readonly (number | null)[];
  lineVolume: number;
  /** Beats of the drum in a bar, in quarters of a beat, and those of the hiss. */
  kicks?: readonly number[];
  hats?: readonly number[];
  snares?: readonly number[];
  bass: 'held' | 'driving';
  /** A battle builds: its parts come in one after the other, the last quarter has them all, and the next round begins anew. */
  builds?: boolean;
}

/** When each part of a building piece comes in, as a share of its length. */
const entries = { kicks: 0.125, line: 0.25, snares: 0.5, run: 0.75 };

const _ = null;

export const pieces: Record<string, Piece> = {
  login: {
    tempo: 72,
    root: 110,
    barsEach: 2,
    bass: 'held',
    lineVolume: 0.15,
    chords: [
      [0, 7, 15, 22],
      [-4, 8, 12, 19],
      [3, 10, 15, 19],
      [-2, 10, 14, 17],
    ],
    line: [27, _, _, _, 26, _, 22, _, _, _, _, _, 19, _, _, _, 24, _, _, _, 22, _, 19, _, _, _, _, _, 15, _, 17, _],
  },
  home: {
    tempo: 84,
    root: 98,
    barsEach: 1,
    bass: 'held',
    lineVolume: 0.13,
    chords: [
      [0, 7, 16, 23],
      [9, 16, 19, 24],
      [5, 12, 16, 21],
      [7, 14, 17, 23],
      [0, 7, 16, 19],
      [4, 11, 19, 23],
      [5, 12, 17, 21],
      [7, 12, 17, 19],
      [9, 16, 19, 24],
      [5, 12, 16, 21],
      [0, 7, 16, 19],
      [7, 14, 19, 23],
    ],
    line: [28, _, 31, _, _, 26, _, _, 28, _, _, 24, _, _, _, _, 23, _, 24, _, _, 28, _, _, 26, _, _, _, _, _, _, _],
    hats: [4, 12],
  },
  battle: {
    tempo: 116,
    root: 82.4,
    barsEach: 2,
    bass: 'driving',
    lineVolume: 0.12,
    chords: [
      [0, 7, 12, 15],
      [-4, 8, 12, 15],
      [3, 10, 15, 19],
      [-2, 10, 14, 17],
      [0, 7, 12, 19],
      [5, 12, 17, 20],
      [-4, 8, 15, 20],
      [-2, 10, 14, 22],
    ],
    line: [
      24,
      _,
      27,
      24,
      _,
      31,
      _,
      _,
      29,
      _,
      27,
      _,
      26,
      _,
      22,
      _,
      24,
      _,
      27,
      24,
      _,
      34,
      _,
      32,
      31,
      _,
      _,
      27,
      _,
      _,
      _,
      _,
    ],
    kicks: [0, 6, 8],
    hats: [2, 6, 10, 14],
    snares: [4, 12],
    builds: true,
  },
  battlePvp: {
    tempo: 126,
    root: 92.5,
    barsEach: 2,
    bass: 'driving',
    lineVolume: 0.12,
    chords: [
      [0, 7, 12, 15],
      [3, 10, 15, 19],
      [-2, 10, 14, 17],
      [-4, 8, 12, 20],
      [0, 7, 15, 19],
      [5, 12, 17, 20],
      [-4, 8, 15, 19],
      [7, 14, 17, 23],
    ],
    line: [
      31,
      _,
      27,
      _,
      24,
      _,
      27,
      31,
      34,
      _,
      31,
      _,
      27,
      _,
      _,
      _,
      32,
      _,
      29,
      _,
      27,
      _,
      29,
      32,
      31,
      _,
      27,
      _,
      26,
      _,
      22,
      _,
    ],
    kicks: [0, 4, 8, 11, 12],
    hats: [2, 6, 10, 14],
    snares: [4, 12],
    builds: true,
  },
};

const beatOf = ({ tempo }: Piece) => 60 / tempo;
const barOf = (piece: Piece) => beatOf(piece) * 4;
const pitchIn = ({ root }: Piece, semitones: number) => root * 2 ** (semitones / 12);

/** The loop wraps: a note that sounds over the end goes on at the start, so nothing clicks and nothing is cut off. */
export function music(name: string): Float32Array {
  const written = pieces[name];
  const once = written.chords.length * written.barsEach;
  const bars = once * Math.max(1, Math.ceil(25 / (once * barOf(written))));
  const seconds = trackSeconds(bars * barOf(written));
  // A hair slower or faster, to last exactly so long.
  const piece = { ...written, tempo: (bars * 4 * 60) / seconds };
  const samples = new Float32Array(Math.round(seconds * rate));
  for (let i = 0; i < bars / piece.barsEach; i++) {
    const chord = piece.chords[i % piece.chords.length];
    const at = i * piece.barsEach * barOf(piece);
    playChord(samples, piece, chord, at);
    playBass(samples, piece, chord[0], at);
  }
  playLine(samples, piece, bars);
  for (let i = 0; i < bars; i++) playDrums(samples, piece, i * barOf(piece), i / bars);
  if (piece.builds) playRun(samples, piece, bars);
  return finish(samples, 0.55, true);
}

/** A chord sounds on while the next one rises. */
const heldFor = (piece: Piece) => piece.barsEach * barOf(piece) * 1.35;

function playChord(samples: Float32Array, piece: Piece, chord: readonly number[], at: number): void {
  const length = heldFor(piece);
  chord.forEach((step, i) => {
    const volume = i === 0 ? 0.09 : 0.065;
    // Two voices a hair apart make the pad float.
    for (const detune of [0.9985, 1.0015]) {
      const from = pitchIn(piece, step + 12) * detune;
      play(samples, { at, length, from, shape: 'triangle', volume, attack: length * 0.3, decay: 1.3 });
    }
  });
}

function playBass(samples: Float32Array, piece: Piece, step: number, at: number): void {
  if (piece.bass === 'held') {
    const length = heldFor(piece);
    play(samples, { at, length, from: pitchIn(piece, step), volume: 0.24, attack: 0.12, decay: 1.2 });
    return;
  }
  const beat = beatOf(piece);
  for (let i = 0; i < piece.barsEach * 8; i++) {
    play(samples, {
      at: at + i * beat * 0.5,
      length: beat * 0.48,
      from: pitchIn(piece, step + (i % 8 === 7 ? 12 : 0)),
      shape: 'saw',
      volume: 0.085,
      attack: 0.006,
      decay: 2,
    });
  }
}

/** Each note of the upper line, and its echo. */
function playLine(samples: Float32Array, piece: Piece, bars: number): void {
  const half = beatOf(piece) / 2;
  for (let i = 0; i < bars * 8; i++) {
    const step = piece.line[i % piece.line.length];
    if (step === null || (piece.builds && i < bars * 8 * entries.line)) continue;
    const note = { length: 1.5, from: pitchIn(piece, step + 12), attack: 0.012, decay: 2.6 };
    play(samples, { ...note, at: i * half, volume: piece.lineVolume });
    play(samples, { ...note, at: i * half + half * 3, volume: piece.lineVolume * 0.35 });
  }
}

/** `share` is how much of the piece has gone by when the bar begins. */
function playDrums(samples: Float32Array, piece: Piece, at: number, share: number): void {
  const quarter = beatOf(piece) / 4;
  const has = (part: 'kicks' | 'snares') => !piece.builds || share >= entries[part];
  for (const kick of has('kicks') ? (piece.kicks ?? []) : []) {
    play(samples, { at: at + kick * quarter, length: 0.26, from: 130, to: 42, volume: 0.5, decay: 2 });
  }
  for (const hat of piece.hats ?? []) {
    const noise = { length: 0.07, from: 7000, to: 5000, shape: 'noise', volume: 0.07, decay: 2 } as const;
    play(samples, { ...noise, at: at + hat * quarter });
  }
  for (const snare of has('snares') ? (piece.snares ?? []) : []) {
    const start = at + snare * quarter;
    play(samples, { at: start, length: 0.16, from: 5200, to: 1400, shape: 'noise', volume: 0.24, decay: 2.4 });
    play(samples, { at: start, length: 0.09, from: 240, to: 160, volume: 0.2 });
  }
}

/** The last part to come in: chords broken into quick steps, and drums that roll into the next round. */
function playRun(samples: Float32Array, piece: Piece, bars: number): void {
  const quarter = beatOf(piece) / 4;
  for (let i = Math.round(bars * entries.run) * 16; i < bars * 16; i++) {
    const chord = piece.chords[Math.floor(i / 16 / piece.barsEach) % piece.chords.length];
    const step = chord[[1, 2, 3, 2][i % 4]] + 24;
    play(samples, {
      at: i * quarter,
      length: quarter * 1.6,
      from: pitchIn(piece, step),
      shape: 'saw',
      volume: i % 4 === 0 ? 0.034 : 0.022,
      decay: 2.4,
    });
  }
  for (let i = 0; i < 8; i++) {
    const at = (bars * 16 - 8 + i) * quarter;
    play(samples, { at, length: 0.2, from: 190 - i * 12, to: 70, volume: 0.16 + i * 0.04, decay: 2 });
  }
}
