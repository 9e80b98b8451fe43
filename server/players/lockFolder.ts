import { createHash } from 'node:crypto';
import { mkdir, realpath, unlink } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * Keeps a folder for this process alone: two servers would overwrite each other's players. The lock is a local socket
 * that listens, so it ends with its process, however that ends. Returns what lets go of the folder.
 */
export async function lockFolder(folder: string): Promise<() => Promise<void>> {
  await mkdir(folder, { recursive: true });
  const digest = createHash('sha256')
    .update(await realpath(folder))
    .digest('hex')
    .slice(0, 16);
  const path = process.platform === 'win32' ? `\\\\.\\pipe\\hangar-${digest}` : join(tmpdir(), `hangar-${digest}.lock`);
  const release = await listen(path);
  if (release) return release;
  if (!(await isAnswered(path))) {
    // Left behind by a process that was killed.
    await unlink(path);
    const secondTry = await listen(path);
    if (secondTry) return secondTry;
  }
  throw new Error(`A server that runs already uses the players in ${folder}. Play there, or stop it first.`);
}

/** Nothing when the path is taken. */
function listen(path: string): Promise<(() => Promise<void>) | undefined> {
  const server = createServer((socket) => socket.destroy()).unref();
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(undefined);
      else reject(error);
    });
    server.listen(path, () => resolve(() => new Promise((done) => server.close(() => done()))));
  });
}

function isAnswered(path: string): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = connect(path, () => {
      socket.destroy();
      resolve(true);
    });
    socket.once('error', () => resolve(false));
  });
}
