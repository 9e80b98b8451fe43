/**
 * Runs what a screen wants done. A fault in it reaches the page (or the process) as an uncaught error, while the rest of
 * the frame goes on for everybody else.
 */
export function attempt(action: () => void): void {
  try {
    action();
  } catch (error) {
    queueMicrotask(() => {
      throw error;
    });
  }
}
