import { BUILD_TICKET } from '../../content/itemIds';
import { TestPlayer } from '../../server/TestPlayer';
import { atMost, type Figure, median } from './figures';
import { createRole } from './leaks';
import type { Workbench } from './Workbench';

const uid = 'draws';
const times = 200;
/** After so many draws the screen has shown all of itself. */
const untilWishes = 40;
/** Less than this is the client's own life beneath; a leak comes back with each draw. */
const fewest = times / 10;

/** Draws from the advanced build: how soon the crate comes, and what it leaves behind. */
export async function* draws(bench: Workbench): AsyncGenerator<Figure> {
  await createRole(bench.server.port, uid);
  const player = await TestPlayer.login(bench.server.port, uid);
  await player.request('game.testHandler.giveItems', { items: [{ id: BUILD_TICKET, num: 2 * times }] });
  player.cut();
  const { page, module } = await bench.load('draws');
  await module.evaluate((client, name) => client.enter(name), uid);
  const count = async () => {
    for (let i = 0; i < 3; i++) await page.requestGC();
    return module.evaluate((client) => client.count());
  };
  await module.evaluate((client) => client.openBuild());
  const first = await module.evaluate((client, times) => client.draw(times), untilWishes);
  yield atMost(500, ' ms', 'a draw: its first picture after the tap', median(first));
  const before = await count();
  await module.evaluate((client, times) => client.draw(times), times);
  const after = await count();
  const left = Object.keys(after).filter((kind) => after[kind] - before[kind] >= fewest);
  yield {
    name: `${times} draws leave`,
    measured: left.map((kind) => `${after[kind] - before[kind]} ${kind}`).join(', ') || 'nothing',
    limit: 'nothing',
    ok: left.length === 0,
  };
  await page.close();
}
