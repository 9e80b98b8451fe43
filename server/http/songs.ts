import { fork } from 'node:child_process';
import { createRequire } from 'node:module';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { HttpError } from './HttpError';

/** The MP3 file of a piece of music. Writing one takes half a second, which nobody else has to wait for. */
export async function song(path: string): Promise<Uint8Array> {
  const { songs } = await import('../../art/index');
  if (!songs.includes(path)) throw new HttpError(404, 'no such song');
  return compose(path);
}

function compose(path: string): Promise<Uint8Array> {
  const typescript = pathToFileURL(createRequire(import.meta.url).resolve('tsx')).href;
  const composer = fork(fileURLToPath(new URL('./composer.ts', import.meta.url)), [path], {
    execArgv: ['--import', typescript],
    serialization: 'advanced',
  });
  return new Promise((resolve, reject) => {
    composer.once('message', (file) => resolve(file as Uint8Array));
    composer.once('error', reject);
    // All that it has sent is there by then.
    composer.once('disconnect', () => reject(new Error('the composer ended without a song')));
  });
}
