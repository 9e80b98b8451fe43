/*
 * Follows one player's research through two runs on a clock that the test moves by hand. The first
 * is collected after a new login, the second is finished through the route for impatient players
 * just when its time is up.
 */
import { expect, test } from 'vitest';
import { DIAMOND, GOLD, RESEARCH_NOTE, UNIT_DATA } from '../../content/itemIds';
import type { ResearchData } from '../../src/fleet/research/ResearchRules';
import { minute } from '../../src/foundation/tools/Calendar';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

test('a research runs on the server’s time, whoever looks on, and is collected once', async () => {
  let now = Date.UTC(2027, 0, 5, 12);
  const server = await startTestServer({ developer: true, clock: () => now });
  const first = await TestPlayer.login(server.port, 'chemist');
  const items = [
    { id: RESEARCH_NOTE, num: 20 },
    { id: GOLD, num: 90_000 },
  ];
  await first.request('game.testHandler.giveItems', { items });
  await first.request('game.testHandler.setPlayer', { level: 20 });
  const start = (player: TestPlayer) => player.request('game.researchHandler.startAll', { grade: 1 });
  const receive = (player: TestPlayer) => player.request('game.researchHandler.receive', {});
  expect((await start(first)).code).toBe(200);
  first.cut();

  // One millisecond short of the half hour. The player was away meanwhile, so the time has to
  // count without a connection.
  now += 30 * minute - 1;
  const player = await TestPlayer.login(server.port, 'chemist');
  expect((await receive(player)).code, 'a moment too early').not.toBe(200);
  now += 1;
  // Both requests are sent before either is answered; the first takes the reward and the second
  // must find nothing left.
  const [one, two] = await Promise.all([receive(player), receive(player)]);
  expect(one.result?.rewards).toEqual([{ id: UNIT_DATA[0], num: 4 }]);
  expect(two.code, 'two taps at once').not.toBe(200);

  // Finishing at once, just as the time is up, takes no diamonds.
  await start(player);
  now += 30 * minute;
  // Searches the bag changes pushed since this login for the quoted id, so a longer id that
  // contains it doesn't match.
  const diamonds = () =>
    player.pushes('on_bag_change').some((change) => JSON.stringify(change).includes(`"${DIAMOND}"`));
  expect((await player.request('game.researchHandler.finishNow', { slot: 1 })).result?.rewards).toHaveLength(1);
  expect(diamonds()).toBe(false);
  // Changes without research data add nothing to the list, so its last entry is the newest state.
  const done = player.pushes('on_user_change').flatMap((change) => (change.experimentData as ResearchData) ?? []);
  expect(done.at(-1)?.typeCountMap).toEqual({ 1: 3 });
  player.cut();
  await server.close();
});
