/*
 * Drives Pace with the regular pictures of a simulated screen for three seconds and counts the
 * frames of the last one, when the mean of the work has settled.
 */
import { expect, test } from 'vitest';
import { Pace } from './Pace';

/** Frames in a second, and how many lengths they have. */
function drawn(screen: number, rate: number, work = 2): [frames: number, lengths: number] {
  const pace = new Pace();
  const lengths: number[] = [];
  for (let picture = 1; picture <= 3 * screen; picture++) {
    const passed = pace.next((1000 / screen) * picture, rate);
    if (passed) pace.note(work);
    if (passed && picture > 2 * screen) lengths.push(Math.round(passed));
  }
  return [lengths.length, new Set(lengths).size];
}

test.each([
  [60, 30, 30],
  [60, 45, 60],
  [60, 60, 60],
  [75, 60, 75],
  [90, 45, 45],
  [120, 45, 40],
  [120, 60, 60],
])('on a screen of %i Hz a game of %i frames a second draws %i, evenly', (screen, rate, frames) => {
  expect(drawn(screen, rate)).toEqual([frames, 1]);
});

// 12 ms are more than half of a 16.7 ms picture, so Pace waits for two: 33.3 ms, or 30 a second.
test('a slow machine never draws more than it was asked for', () => {
  expect(drawn(60, 45, 12)).toEqual([30, 1]);
});
