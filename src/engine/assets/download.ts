import { device } from '../device';

/** How files are fetched, whatever they hold. */
export const downloads = {
  /** How many at a time. */
  concurrency: Number.POSITIVE_INFINITY,
  /** How often one is tried again when no answer came, and after how long. */
  retries: 1,
  waitMs: 6000,
  /** A download that takes longer has failed. */
  timeOutMs: 30_000,
  onTimeOut: (_url: string): void => {},
};

/** The server has answered, but not with the file. */
export class Refusal extends Error {}

let running = 0;
const queue: (() => void)[] = [];

/** The whole file as `read` takes it from the answer. */
export async function download<T>(
  url: string,
  read: (response: Response) => Promise<T>,
  init?: RequestInit,
): Promise<T> {
  for (let tries = 0; ; tries++) {
    try {
      return await inTurn(() => fetchOnce(url, read, init));
    } catch (error) {
      if (tries >= downloads.retries || error instanceof Refusal) throw error;
      await new Promise((resolve) => setTimeout(resolve, downloads.waitMs));
    }
  }
}

async function fetchOnce<T>(url: string, read: (response: Response) => Promise<T>, init?: RequestInit): Promise<T> {
  const limit = new AbortController();
  const timer = setTimeout(() => {
    downloads.onTimeOut(url);
    limit.abort(new Error(`no answer in time: ${url}`));
  }, downloads.timeOutMs);
  try {
    const response = await device.fetch(url, { ...init, signal: limit.signal });
    // A server that fails may do better in a moment.
    if (response.status >= 500) throw new Error(`${response.status} ${url}`);
    if (!response.ok) throw new Refusal(`${response.status} ${url}`);
    return await read(response);
  } finally {
    clearTimeout(timer);
  }
}

async function inTurn<T>(work: () => Promise<T>): Promise<T> {
  while (running >= downloads.concurrency) await new Promise<void>((resolve) => queue.push(resolve));
  running++;
  try {
    return await work();
  } finally {
    running--;
    queue.shift()?.();
  }
}
