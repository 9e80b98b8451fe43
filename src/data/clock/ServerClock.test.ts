/*
 * Moves the device's clock and the steady clock apart to see which one `ServerClock` follows.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { application } from '../../engine/device';
import { ServerClock } from './ServerClock';

afterEach(() => vi.useRealTimers());

test('game time runs on when somebody sets the device’s clock, and counts the time that the device slept', () => {
  vi.useFakeTimers();
  const clock = new ServerClock();
  clock.set(1_000_000);
  vi.setSystemTime(Date.now() + 86_400_000);
  vi.advanceTimersByTime(5000);
  // The day's jump is ignored; the 5000 ms of timers count.
  expect(clock.now()).toBe(1_005_000);
  application.emit('hide');
  vi.setSystemTime(Date.now() + 60_000);
  application.emit('show');
  // While hidden, just the device's clock moved, so its 60,000 ms are added.
  expect(clock.now()).toBe(1_065_000);
});
