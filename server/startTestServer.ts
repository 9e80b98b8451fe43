import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type RunningServer, type ServerOptions, startServer } from './start';

/** A server on a free port, without a page; its players are forgotten when it closes. */
export async function startTestServer(options: ServerOptions = {}): Promise<RunningServer> {
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const server = await startServer({ dataFolder, pageFolder: join(dataFolder, 'page'), ...options });
  return {
    ...server,
    async close() {
      await server.close();
      await rm(dataFolder, { recursive: true });
    },
  };
}
