/*
 * Leaves pictures of different sizes with `LeftAssets` under fake timers and checks which are
 * freed for want of room and which when their time is up.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { LeftAssets } from './LeftAssets';

afterEach(() => vi.useRealTimers());

test('what was left stays for its time; when there is much, the first go sooner, and nothing that is used again', () => {
  vi.useFakeTimers();
  const left = new LeftAssets();
  const leave = (size: number) => {
    const picture = new SpriteFrame('', '', size, size, undefined).addRef().addRef();
    // Both holds go into one entry, so the pixels count once, but freeing must give back two.
    for (const _ of [1, 2]) left.keep(picture, 30_000);
    return picture;
  };
  const [used, first, second, small] = [3000, 2000, 2000, 100].map(leave);
  // A third hold, which `LeftAssets` does not own, so the picture outlives its entry.
  used.addRef();
  expect(first.isFreed).toBe(false);
  vi.advanceTimersByTime(1);
  expect([used, first, second, small].map(({ isFreed }) => isFreed)).toEqual([false, false, false, false]);
  // The first four make 17.01 million pixels, over the limit of 16, so the entry of `used` went
  // and 8.01 remained. Another 9 make 17.01 again; dropping `first` leaves 13.01, and the rest may
  // stay.
  const last = leave(3000);
  vi.advanceTimersByTime(1);
  expect([used, first, second, small, last].map(({ isFreed }) => isFreed)).toEqual([false, true, false, false, false]);
  vi.advanceTimersByTime(30_000);
  expect([used, second, small, last].map(({ isFreed }) => isFreed)).toEqual([false, true, true, true]);
});
