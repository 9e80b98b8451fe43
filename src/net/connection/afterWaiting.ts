const beats = 6;

/**
 * Calls after so many ms, unless the timer is cleared before. It counts in beats, since a page that has hung or slept runs
 * its timers before it hears what has come from the server meanwhile.
 */
export function afterWaiting(ms: number, done: () => void): ReturnType<typeof setInterval> {
  let left = beats;
  const timer = setInterval(() => {
    if (--left > 0) return;
    clearInterval(timer);
    done();
  }, ms / beats);
  return timer;
}
