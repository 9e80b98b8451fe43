import { hideSecrets } from './secrets';

const starts = new Map<string, number>();

/** The developer's log. Errors go through the console's error channel, from where they reach the error log. */
export const logger = {
  log: (...values: unknown[]) => console.log(...values.map(hideSecrets)),
  warn: (...values: unknown[]) => console.warn(...values.map(hideSecrets)),
  error: (...values: unknown[]) => console.error(...values.map(hideSecrets)),
  /** Events and notable results. */
  notify: (...values: unknown[]) => console.info(...values.map(hideSecrets)),
  request: (label: string, data?: unknown) => console.debug(hideSecrets(label), hideSecrets(data)),
  response: (label: string, data?: unknown) => console.debug(hideSecrets(label), hideSecrets(data)),

  /** With false as `end` a timing starts; the next call with the same label ends it and logs the time. */
  performance(label: string, end = true): void {
    if (!end) {
      starts.set(label, performance.now());
      return;
    }
    const start = starts.get(label);
    if (start === undefined) return;
    starts.delete(label);
    console.debug(`${hideSecrets(label)}: ${Math.round(performance.now() - start)} ms`);
  },
};
