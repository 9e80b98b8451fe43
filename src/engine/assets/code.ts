import { device } from '../device';
import { download } from './download';

const files = new Map<string, Promise<void>>();

/**
 * Runs an import. A browser never asks again for a module that once failed to come; so its file is fetched first, which
 * may be tried as often as it takes, and the import finds it in the browser's cache.
 */
export async function bringCode<T>(load: () => Promise<T>): Promise<T> {
  await fetchCode(load);
  return load().catch((error: unknown) => {
    // It came, and the browser still hasn't got it, or what it needs: only a new page asks for that again.
    if (/import.* module|module script/i.test(String(error))) device.restart();
    throw error;
  });
}

/** Fetches the file of an import without running it. */
export async function fetchCode(load: () => Promise<unknown>): Promise<void> {
  // Only built code names a file.
  const file = /import\(["'`]\.\/([^"'`]+\.js)["'`]/.exec(String(load))?.[1];
  if (file) await fetchFile(new URL(file, import.meta.url).href);
}

function fetchFile(address: string): Promise<void> {
  const known = files.get(address);
  if (known) return known;
  const coming = download(address, async (response) => void (await response.arrayBuffer()));
  files.set(address, coming);
  coming.catch(() => files.delete(address));
  return coming;
}
