import { range } from '../../content/rows';
import { type ServerOptions, startServer } from '../../server/start';
import { TestPlayer } from '../../server/TestPlayer';

/** As many short names as fit into one address. */
const namesEach = 690;
const listsAtOnce = 8;
const newcomerAsks = 40;
const chinese = 0x4e00;

/** As a proxy on this computer tells it: each address counts as another visitor. */
const from = (visitor: string) => ({ headers: { 'X-Forwarded-For': visitor } });
let named = 0;
const newName = () => (named++).toString(36);

/** One address asks for thousands of pictures that nobody has drawn yet, again and again. */
export async function pictureLists(port: number): Promise<() => void> {
  let isOver = false;
  const ask = async () => {
    while (!isOver) {
      const list = range(1, namesEach).map(newName);
      await (await fetch(`http://127.0.0.1:${port}/bundles/x/pictures.json?of=${list}`, from('203.0.113.1'))).text();
    }
  };
  // The server's end is the end of it, too.
  for (const _ of range(1, listsAtOnce)) ask().catch(() => {});
  return () => {
    isOver = true;
  };
}

/** How long another visitor waits for 95 of a hundred new pictures and letters at most, in ms: alone, and beside those lists. */
export async function waitForPictures(options: ServerOptions): Promise<[alone: number, beside: number]> {
  const server = await startServer(options);
  const players = await Promise.all(['one', 'two'].map((uid) => TestPlayer.login(server.port, uid)));
  const wait = async () => {
    const waits: number[] = [];
    for (const _ of range(1, newcomerAsks)) {
      const letter = (chinese + named).toString(16);
      const begin = performance.now();
      for (const path of [`${newName()}.svg`, `ttf/cn-500.ttf?of=${letter}`]) {
        await (await fetch(`${server.url}/bundles/resources/${path}`, from('203.0.113.2'))).arrayBuffer();
      }
      waits.push(performance.now() - begin);
    }
    return waits.sort((a, b) => a - b)[Math.floor(waits.length * 0.95)];
  };
  // The first ones load what draws.
  await wait();
  const alone = await wait();
  const end = await pictureLists(server.port);
  const beside = await wait();
  end();
  for (const player of players) player.cut();
  await server.close();
  return [alone, beside];
}
