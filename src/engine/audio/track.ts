/**
 * Packing moves music by some hundredths of a second and fills up its end. So that it loops without a click all the same,
 * a track lasts a whole number of half seconds, and its file begins with its last quarter second and ends with its first.
 */
const half = 0.5;
const lead = 0.25;
const spare = 0.1;

/** How long a track shall be. */
export const trackSeconds = (about: number) => Math.round(about / half) * half;

/** Where a track begins and ends in its file, which is so long when it is unpacked. */
export function trackIn(seconds: number): { from: number; to: number } {
  // Some machines cut off a little of what packing has added.
  return { from: lead, to: lead + Math.floor((seconds - 2 * lead + spare) / half) * half };
}

/** What is packed of a track. */
export function withLeads(samples: Float32Array, rate: number): Float32Array {
  const size = Math.round(lead * rate);
  const file = new Float32Array(samples.length + 2 * size);
  file.set(samples.subarray(-size));
  file.set(samples, size);
  file.set(samples.subarray(0, size), size + samples.length);
  return file;
}
