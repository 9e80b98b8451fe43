import { afterAll, beforeAll, expect, test } from 'vitest';
import type { AppMain } from '../src/foundation/AppMain';
import { PlayedGame } from '../tools/PlayedGame';

let game: PlayedGame;

beforeAll(async () => {
  game = await PlayedGame.open();
}, 120_000);

afterAll(() => game?.close());

/** How much gold the client knows of. */
const gold = () =>
  game.page.evaluate(() => (globalThis as unknown as { AppMain: AppMain }).AppMain.Bag.getPropertyCount(2));

test('in a browser, a new player takes command, sells something, and finds it sold after a reload', async () => {
  await game.enter();
  const before = await gold();
  await game.tap('_btnWarehouse');
  await game.tapUntil('bagItem', '_btnSell');
  await game.tap('_btnMax');
  // The best things come first, and of those a sale asks again.
  await game.tap('_btnSell');
  await game.tapUntil('_btnR', 'getItems');
  // Beside the icons, which would tell about their items.
  await game.page.mouse.click(640, 650);
  await game.gone('getItems');
  const after = await gold();
  expect(after).toBeGreaterThan(before);

  await game.page.reload();
  await game.tapUntil('_btnLogin', '_btnWarehouse');
  expect(await gold()).toBe(after);
  expect(game.errors).toEqual([]);
}, 90_000);
