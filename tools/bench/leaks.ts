import { guide } from '../../content/tables/guide';
import { TestPlayer } from '../../server/TestPlayer';
import type { Figure } from './figures';
import type { Workbench } from './Workbench';

const times = 200;
/** Less than this is the home screen's own life beneath; a leak comes back with each opening. */
const fewest = times / 20;
const uid = 'leaks';

/** A popup, a screen full of things, one of sliders and switches, one that never rests, one with a 3D stage. */
const screens = {
  help: 'public/prefabs/Help',
  bag: 'mainScene/prefabs/bagPrefab/bagPrefab',
  settings: 'mainScene/prefabs/settingPrefab/settingPrefab',
  'space port': 'mainScene/prefabs/spacePortPrefab/spacePortPrefab',
  '3D view': 'testScene/prefabs/layoutPieces',
};

/** Opens and closes screens of the running client many times and looks for what stays behind. */
export async function* leaks(bench: Workbench): AsyncGenerator<Figure> {
  await createRole(bench.server.port, uid);
  const { page, module } = await bench.load('screens');
  await module.evaluate((client, name) => client.enter(name), uid);
  const count = async () => {
    // Weak references are let go of between two tasks.
    for (let i = 0; i < 3; i++) await page.requestGC();
    return module.evaluate((client) => client.count());
  };
  for (const [name, path] of Object.entries(screens)) {
    // The first time brings what then stays for good, such as the code's own pictures.
    await module.evaluate((client, path) => client.openAndClose(path, 3), path);
    const before = await count();
    await module.evaluate((client, [path, times]) => client.openAndClose(path, times), [path, times] as const);
    const after = await count();
    const left = Object.keys(after).filter((kind) => after[kind] - before[kind] >= fewest);
    yield {
      name: `${name}: what ${times} times of opening and closing leave`,
      measured: left.map((kind) => `${after[kind] - before[kind]} ${kind}`).join(', ') || 'nothing',
      limit: 'nothing',
      ok: left.length === 0,
    };
  }
  await page.close();
}

/** A player who has a name and has seen the tutorial: nothing opens by itself. */
export async function createRole(port: number, uid: string): Promise<void> {
  const player = await TestPlayer.login(port, uid);
  await player.request('game.userHandler.modifyUserData', { nickname: 'Leaks' });
  await player.request('game.userHandler.setClientData', { data: { guide: guide[guide.length - 1].id } });
  player.cut();
}
