/*
 * Measures game servers in this process in two ways. Short rounds on new servers compare the first
 * login with and without captains and time one look at a board; then a single server lives through
 * a year of weekly visits, for its memory, files and elapsed time. Both sets of figures come back
 * as one list.
 */
import { readdir, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { sum } from 'es-toolkit';
import { day } from '../../src/foundation/tools/Calendar';
import { RankListType } from '../../src/rank/RankListType';
import { FreshServer } from './FreshServer';
import { atMost, type Figure, median } from './figures';

const megabyte = 2 ** 20;
const gameId = 101;
const rounds = 21;
const week = 7 * 24;

const login = { uid: 'first', gameId };

/** What the server's own captains cost. */
export async function captains(): Promise<Figure[]> {
  const lonely: number[] = [];
  const withOthers: number[] = [];
  const boards: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const empty = await FreshServer.open();
    // Emptied before the login, so that the difference between the two medians is the captains'
    // share.
    empty.game.captains['crews'].set(gameId, []);
    lonely.push(await empty.time('connector.entryHandler.login', login));
    await empty.close();
    const full = await FreshServer.open();
    withOthers.push(await full.time('connector.entryHandler.login', login));
    // Asked once per server, right after the login, so every round measures a first look and none
    // a repeated one.
    boards.push(await full.time('game.rankHandler.getRankList', { type: RankListType.growth1 }));
    await full.close();
  }
  return [
    atMost(300, ' ms', 'what 300 captains add to the first login', median(withOthers) - median(lonely)),
    // The fastest: compiling and whatever else runs here only add to it.
    atMost(20, ' ms', 'the first look at a board of 100 rows', Math.min(...boards)),
    ...(await longLife()),
  ];
}

/** A player who looks in once a week, for a year. */
async function longLife(): Promise<Figure[]> {
  const server = await FreshServer.open();
  const live = async (weeks: number) => {
    for (let passed = 0; passed < weeks; passed++) {
      await server.ask('connector.entryHandler.login', login);
      await server.ask('game.userHandler.modifyUserData', { nickname: 'First' });
      await server.ask('game.rankHandler.getRankList', { type: RankListType.trade });
      await server.ask('game.testHandler.passTime', { hours: week });
    }
    await server.game.settled();
    return { memory: memory(), disk: await sizeOf(server.folder) };
  };
  // The first week isn't measured, which keeps one-time costs out of the baseline. `young` is
  // taken after 2 weeks and `old` after 1 + 1 + 50 = 52.
  await live(1);
  const young = await live(1);
  // Elapsed time here, unlike in the rounds above, so waiting for files counts too.
  const begin = performance.now();
  const old = await live(50);
  const seconds = (performance.now() - begin) / 1000;
  // With a guild there are wars, bosses and adventures that nobody saw.
  await server.ask('game.testHandler.setPlayer', { level: 30 });
  await server.ask('game.guildHandler.quickJoin', {});
  await server.game.settled();
  const start = performance.now();
  // Takes over the folder of `server`, which is why only `woken` is closed: that removes the files
  // of both.
  const woken = await FreshServer.open(server, 365 * day);
  await woken.game.settled();
  const asleep = (performance.now() - start) / 1000;
  await woken.close();
  return [
    atMost(4, ' MB', 'what a year of a server leaves in memory, beside a week', (old.memory - young.memory) / megabyte),
    atMost(2, ' × a week’s', 'files of a server after a year', old.disk / young.disk),
    atMost(30, ' s', 'passing a year, week by week', seconds),
    atMost(5, ' s', 'the first start of a server that was off for a year', asleep),
  ];
}

// The flag must come first: only a context created after it has `gc` among its globals, hence the
// new one.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

function memory(): number {
  // Without this, garbage not yet collected would count as memory that the server holds.
  collectGarbage();
  return process.memoryUsage().heapUsed;
}

async function sizeOf(folder: string): Promise<number> {
  const files = await readdir(folder, { recursive: true, withFileTypes: true });
  const sizes = files.filter((file) => file.isFile()).map((file) => stat(join(file.parentPath, file.name)));
  return sum((await Promise.all(sizes)).map(({ size }) => size));
}
