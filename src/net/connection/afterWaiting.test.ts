/*
 * Blocks the thread for 90 ms, past a limit of 60, and checks that a setImmediate callback still
 * gets to clear the timer before its sixth beat.
 */
import { delay } from 'es-toolkit';
import { expect, test, vi } from 'vitest';
import { afterWaiting } from './afterWaiting';

test('what has come while the page hung is heard before the time is up', async () => {
  const onLate = vi.fn();
  // Timers that are due run first.
  await delay(1);
  const timer = afterWaiting(60, onLate);
  setImmediate(() => clearInterval(timer));
  const end = performance.now() + 90;
  while (performance.now() < end);
  await delay(100);
  expect(onLate).not.toHaveBeenCalled();

  afterWaiting(60, onLate);
  await expect.poll(() => onLate).toHaveBeenCalledOnce();
});
