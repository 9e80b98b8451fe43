/*
 * Locks one folder from two real processes, since a lock that ends with its process can't be shown
 * within one.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { lockFolder } from './lockFolder';

test('a folder belongs to one process until that lets go or is killed', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'lock-'));
  // The timer keeps the child alive, because the listening server is unref'd and wouldn't.
  const script = `
    import { lockFolder } from ${JSON.stringify(fileURLToPath(new URL('./lockFolder.ts', import.meta.url)))};
    await lockFolder(${JSON.stringify(folder)});
    console.log('locked');
    setInterval(() => {}, 1000);`;
  const other = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', script], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The line is printed after the lock is taken, so there is no race here.
  await once(other.stdout, 'data');
  await expect(lockFolder(folder)).rejects.toThrow(folder);
  // A killed process can't clean up; where its socket file stays behind, the next lock has to
  // remove it.
  other.kill('SIGKILL');
  await once(other, 'close');

  const release = await lockFolder(folder);
  await expect(lockFolder(folder)).rejects.toThrow(folder);
  await release();
  await (await lockFolder(folder))();
  await rm(folder, { recursive: true });
});
