/*
 * Yields its figures one by one, and the work for the next starts only when the consumer asks for
 * it. The start of the page is measured first, on fresh pages and before the player exists. Then a
 * player with a high level and many units is prepared, and one further page serves all other
 * figures. Its screens are opened once for the texture figure, so the later timings are of screens
 * opened again.
 */
import { hero } from '../../content/tables/units';
import { TestPlayer } from '../../server/TestPlayer';
import { isLoginShown } from './download';
import { atMost, type Figure } from './figures';
import { createRole } from './leaks';
import { processorTime } from './pace';
import { benchPage, type Workbench } from './Workbench';

const uid = 'slow';
const rounds = 3;
/** So many that opening the screen hardly counts. */
const recounts = 200;
const screens = [
  'ActivityPrefab/activity_seven/activity_seven',
  'assemblingPrefab/assemblingPrefab',
  'bagPrefab/bagPrefab',
  'buildPrefab/buildPrefab',
  'carrierPrefab/carrierTeamPrefab',
  'dispatchPrefab/dispatchPrefab',
  'handbookPrefab/handbookPrefab',
  'mailPrefab/mailPrefab',
  'mainLinePrefab/mainLinePrefab',
  'pilotPrefab/pilotPrefab',
  'principalLinePrefab/principalLinePrefab',
  'pveBattlePrefab/pveBattlePrefab',
  'pvePrefab/pvePrefab',
  'pvpPrefab/pvpPrefab',
  'rankPrefab/rankPrefab',
  'rechargePrefab/rechargePrefab',
  'reserchPrefab/reserchPrefab',
  'shopPrefab/shopPrefab',
  'spacePortPrefab/spacePortPrefab',
  'syncDataPrefab/syncDataPrefab',
  'taskPrefab/taskPrefab',
  'torvikPrefab/torvikPrefab',
  'warOrderPrefab/warOrderPrefab',
  'wishPrefab/wishPrefab',
  'workshop/workshopFacilities',
].map((name) => `mainScene/prefabs/${name}`);

/**
 * What the page asks of a processor, which is a quarter as fast in many a phone. Counted is the time that its thread has had,
 * at the usual pace, so that neither a slower machine nor whatever else runs here matters much.
 */
export async function* slowPhone(bench: Workbench): AsyncGenerator<Figure> {
  const starts: number[] = [];
  // A new page for each round keeps what an earlier round has set up in its page out of the count.
  for (let round = 0; round < rounds; round++) {
    const page = await bench.openPage(benchPage);
    const passed = await processorTime(page);
    const before = await passed();
    await page.goto(bench.server.url);
    await page.waitForFunction(isLoginShown, null, { timeout: 60_000 });
    // `passed` gives a running total, so a cost is the difference of two readings.
    starts.push((await passed()) - before);
    await page.close();
  }
  // Disturbance mostly adds time, so the smallest of the rounds is nearest to the real cost.
  yield atMost(450, ' ms', 'processor time from the address to the login screen', Math.min(...starts));

  await createRole(bench.server.port, uid);
  const player = await TestPlayer.login(bench.server.port, uid);
  await player.request('game.testHandler.setPlayer', { level: 80, vip: 8 });
  await player.request('game.testHandler.giveItems', { items: hero.map(({ id }) => ({ id, num: 1 })) });
  // The helper's connection ends before the browser enters with the same `uid`.
  player.cut();
  const { page, module } = await bench.load('screens');
  await module.evaluate((client, uid) => client.enter(uid, { width: 1280, height: 720 }, true), uid);
  // The function runs in the browser, where variables of this process don't exist, so `path` has
  // to be handed over as an argument.
  const look = (path: string) => module.evaluate((client, path) => client.look(path), path);
  for (const path of screens) await look(path);
  const megabytes = await module.evaluate((client) => client.textureMegabytes());
  yield atMost(130, ' MB', `textures after ${screens.length} screens in haste`, megabytes);

  // The reader used above belonged to a page that is closed by now.
  const passed = await processorTime(page);
  const costs = new Map<string, number>();
  for (const path of screens) {
    const times: number[] = [];
    for (let round = 0; round < rounds; round++) {
      const before = await passed();
      await look(path);
      times.push((await passed()) - before);
    }
    costs.set(path, Math.min(...times));
  }
  // On a tie the earlier screen stays: of 40, 70 and 70 ms the second is named. Without a start
  // value, `reduce` would throw on an empty list.
  const [dearest, cost] = [...costs].reduce((most, one) => (one[1] > most[1] ? one : most));
  yield atMost(80, ' ms', `processor time of the dearest screen, opened again: ${dearest.split('/').at(-1)}`, cost);

  const unitScreen = 'mainScene/prefabs/torvikPrefab/torvikPrefab';
  const before = await passed();
  await module.evaluate((client, [path, times]) => client.countDots(path, times), [unitScreen, recounts] as const);
  // The opening is shared out too: if it took 60 ms, it would add 0.3 ms to each recount.
  const dots = ((await passed()) - before) / recounts;
  yield atMost(5, ' ms', 'processor time of all red dots, which a change of items counts again', dots);
  await page.close();
}
