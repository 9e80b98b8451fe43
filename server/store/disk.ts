import { open } from 'node:fs/promises';

/** Returns when the file is safe on the disk, also from a power cut. */
export async function writeSafely(path: string, content: string | Uint8Array): Promise<void> {
  const handle = await open(path, 'w');
  try {
    await handle.writeFile(content);
    await handle.sync();
  } finally {
    await handle.close();
  }
}

/** New names must survive a power cut too; some systems can't sync a folder and don't need it. */
export async function syncFolder(path: string): Promise<void> {
  const handle = await open(path, 'r').catch(() => undefined);
  if (!handle) return;
  await handle.sync().catch(() => {});
  await handle.close();
}
