/** Sound is made from numbers between -1 and 1, 22,050 a second. */
export const rate = 22050;

const muLaw = { format: 7, headerSize: 58, bias: 132, loudest: 32635 };

/** A mono WAV file of 8 bits a sample on a curve that is finest near silence: half the size, and nobody hears it. */
export function wavFile(samples: Float32Array): Uint8Array {
  const bytes = new Uint8Array(muLaw.headerSize + samples.length);
  const view = new DataView(bytes.buffer);
  const word = (at: number, text: string) =>
    bytes.set(
      [...text].map((letter) => letter.charCodeAt(0)),
      at,
    );
  word(0, 'RIFF');
  view.setUint32(4, bytes.length - 8, true);
  word(8, 'WAVEfmt ');
  view.setUint32(16, 18, true);
  view.setUint16(20, muLaw.format, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, rate, true);
  view.setUint32(28, rate, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  word(38, 'fact');
  view.setUint32(42, 4, true);
  view.setUint32(46, samples.length, true);
  word(50, 'data');
  view.setUint32(54, samples.length, true);
  for (let i = 0; i < samples.length; i++) bytes[muLaw.headerSize + i] = toMuLaw(samples[i]);
  return bytes;
}

function toMuLaw(value: number): number {
  const size = Math.min(muLaw.loudest, Math.round(Math.abs(value) * 32767)) + muLaw.bias;
  const exponent = 24 - Math.clz32(size);
  const step = (size >> (exponent + 3)) & 15;
  return ~((value < 0 ? 128 : 0) | (exponent << 4) | step) & 255;
}

/** One voice of a sound: pitch in hertz gliding from one value to another, with a soft start and a long end. */
export interface Voice {
  at?: number;
  length: number;
  from: number;
  to?: number;
  /** sine, triangle, square and saw; noise has no pitch but a brightness: `from` and `to` are its cut-off. */
  shape?: 'sine' | 'triangle' | 'square' | 'saw' | 'noise';
  volume?: number;
  /** Seconds until it is at its loudest. */
  attack?: number;
  /** How fast it dies away: 1 evenly, higher sooner. */
  decay?: number;
  /** Trembling of the pitch: share and times a second. */
  vibrato?: readonly [number, number];
}

const shapes = {
  sine: (phase: number) => Math.sin(phase * 2 * Math.PI),
  triangle: (phase: number) => 1 - 4 * Math.abs(((phase + 0.25) % 1) - 0.5),
  square: (phase: number) => (phase % 1 < 0.5 ? 0.7 : -0.7),
  saw: (phase: number) => 2 * (phase % 1) - 1,
};

/** Adds a voice to the samples; what runs over the end goes on at the start, so that loops close. */
export function play(samples: Float32Array, voice: Voice): void {
  const { at = 0, length, from, to = from, shape = 'sine', volume = 0.5, attack = 0.004, decay = 2, vibrato } = voice;
  const [start, count] = [Math.round(at * rate), Math.round(length * rate)];
  const loudness = (i: number) => volume * Math.min(1, i / rate / attack) * Math.max(0, 1 - i / count) ** decay;
  const pitchAt = (i: number) =>
    from *
    (to / from) ** (i / count) *
    (vibrato ? 1 + vibrato[0] * Math.sin((i / rate) * vibrato[1] * 2 * Math.PI) : 1);
  let phase = 0;
  let held = 0;
  let noise = 12345 + start;
  // Pitch and loudness change slowly: they are worked out every few samples and joined by lines.
  let [level, pitch] = [loudness(0), pitchAt(0)];
  for (let block = 0; block < count; block += step) {
    const end = Math.min(count, block + step);
    const rise = (loudness(end) - level) / (end - block);
    const glide = (pitchAt(end) - pitch) / (end - block);
    for (let i = block; i < end; i++) {
      let value: number;
      if (shape === 'noise') {
        noise = (Math.imul(noise, 1664525) + 1013904223) >>> 0;
        held += (noise / 2147483648 - 1 - held) * Math.min(1, (pitch * 2 * Math.PI) / rate);
        value = held * 1.6;
      } else {
        value = shapes[shape](phase);
        phase += pitch / rate;
      }
      samples[(start + i) % samples.length] += value * level;
      level += rise;
      pitch += glide;
    }
  }
}

const step = 24;

/** Brings the loudest moment to `peak` and lets the very ends touch zero. */
export function finish(samples: Float32Array, peak: number, loops = false): Float32Array {
  let loudest = 0.0001;
  for (const value of samples) loudest = Math.max(loudest, Math.abs(value));
  const edge = loops ? 0 : Math.min(110, samples.length / 4);
  for (let i = 0; i < samples.length; i++) {
    const fade = edge ? Math.min(1, i / edge, (samples.length - 1 - i) / edge) : 1;
    samples[i] = (samples[i] / loudest) * peak * fade;
  }
  return samples;
}
