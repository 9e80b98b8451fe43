/*
 * Tests a Game through its requests, with handlers made up for each case, and whole servers
 * started one after another over the same folder. `play` logs the one client in and returns an
 * `ask`; pushes and reply codes land in the shared list `heard` in the order in which they come.
 * Where time matters, a local `now` is moved on by hand.
 */
import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Calendar, hour } from '../src/foundation/tools/Calendar';
import type { RouteName, ServerRow } from '../src/net/protocol';
import { Code, type Feature, feature, refuse } from './feature';
import { Game } from './Game';
import type { Client } from './Seats';
import { type RunningServer, startServer } from './start';
import { sharedKind } from './store/SharedRecords';
import { TestPlayer } from './TestPlayer';
import { World } from './World';

const board = sharedKind('board', v.looseObject({}), () => ({}));

let folder: string;
const heard: (string | number)[] = [];
/**
 * Just the name of a push is kept, so strings in the list are pushes and numbers are reply codes.
 */
const client: Client = { isOpen: true, push: (name) => heard.push(name), kick: () => {} };

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'hangar-'));
});
afterEach(() => rm(folder, { recursive: true }));

/** Logs a player in; what is returned asks for something and tells all that the client hears. */
async function play(answers: Feature) {
  const game = new Game(await World.open(folder), answers, new Calendar(0, 0), Date.now);
  const ask = async (route: RouteName, message: object) => {
    heard.length = 0;
    await game.request(client, route, message as never, ({ code }) => heard.push(code));
    return [...heard];
  };
  await ask('connector.entryHandler.login', { uid: 'me', gameId: 1 });
  return ask;
}

test('what a handler tells its player comes behind the change and before the reply, and never after a refusal', async () => {
  const ask = await play(
    feature({
      'game.mailHandler.setStatus': (player) => {
        // Told before the change, yet heard after it: `change` holds pushes back until the record
        // is saved, and sends the differences first. A throw skips both.
        player.tell('on_mail', { list: [] });
        player.user.title = 2;
        return {};
      },
      'game.mailHandler.delete': (player) => {
        player.tell('on_mail', { list: [] });
        throw refuse(Code.noSuchThing);
      },
    }),
  );
  expect(await ask('game.mailHandler.setStatus', { ids: [] })).toEqual(['on_user_change', 'on_mail', 200]);
  expect(await ask('game.mailHandler.delete', { ids: [] })).toEqual([Code.noSuchThing]);
});

test('a server keeps its clock through summer time, and its first day without the note of it', async () => {
  const dataFolder = folder;
  // The clock reads `now` only when it is called, so `now` may be declared below and moved on
  // later.
  const options = { dataFolder, pageFolder: folder, clock: () => now };
  let now = Date.UTC(2027, 2, 1);
  const dataOf = async ({ url }: RunningServer) => (await fetch(`${url}/api/get_server_data`)).json();
  const first = await startServer({ ...options, utcOffset: 60 });
  const player = await TestPlayer.login(first.port, 'me');
  // The name keeps the account from being forgotten. The third server needs its creation time to
  // tell the first day.
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
  const { utcOffset, serverList: servers } = await dataOf(first);
  const serverList = servers.map(({ gameId, openServerTime }: ServerRow) => ({ gameId, openServerTime }));
  expect(utcOffset).toBe(60);
  await first.close();

  // This leads from 1 March to 10 April, past the start of summer time in much of Europe.
  now += 40 * 24 * hour;
  // By then none is new any more.
  const later = serverList.map((server: ServerRow) => ({ ...server, newServerTag: 0 }));
  const second = await startServer(options);
  expect(await dataOf(second)).toMatchObject({ utcOffset, serverList: later });
  await second.close();
  await rm(join(folder, 'shared', 'founding.server.json'));
  const third = await startServer(options);
  // The offset was lost with the note and is taken from the calendar anew, so just the opening
  // times are compared.
  expect(await dataOf(third)).toMatchObject({ serverList: later });
  await third.close();
});

test('whoever leaves no name behind is forgotten after a day; a new account takes the place of the old one', async () => {
  let now = Date.UTC(2027, 0, 1);
  const game = new Game(await World.open(folder), {}, new Calendar(0, 0), () => now);
  const login = (uid: string) =>
    game.request(client, 'connector.entryHandler.login', { uid, gameId: 1 }, ({ code }) => expect(code).toBe(200));
  const files = () => readdir(join(folder, 'players'));
  await login('stranger');
  // Kept aside, since the next login gives the client another id.
  const { userId } = client;
  game.leave(client);
  await game.settled();
  for (const [hours, left] of [
    [23, 1],
    [2, 0],
  ]) {
    // After 23 hours away the account stays, after 25 it goes. That happens in the player's turn,
    // so `settled` has to end before the files are counted.
    now += hours * hour;
    await game.wake();
    await game.settled();
    expect(await files()).toHaveLength(left);
  }
  await login('stranger');
  expect([client.userId !== userId, (await files()).length]).toEqual([true, 1]);
});

test('a handler that never ends fails after a while, changes nothing, and holds up nobody for good', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  let hasBegun = false;
  const ask = await play(
    feature({
      'game.mailHandler.setStatus': async (player) => {
        hasBegun = true;
        player.user.title = 2;
        // From here on the handler holds the shared record as well as the player's turn, and the
        // second request needs both.
        await player.shared.open(board, 1);
        return new Promise(() => {});
      },
      'game.mailHandler.delete': async (player) => {
        await player.shared.open(board, 1);
        return { title: player.user.title };
      },
    }),
  );
  // Faked after the login but before the requests, so that the handler's time limit runs on the
  // fake timer while the disk and `setImmediate` stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const endless = ask('game.mailHandler.setStatus', { ids: [] });
  const next = ask('game.mailHandler.delete', { ids: [] });
  // The limit starts with the handler. Time moved on before that wouldn't count towards it.
  while (!hasBegun) await new Promise((resolve) => setImmediate(resolve));
  await vi.advanceTimersByTimeAsync(15_000);
  vi.useRealTimers();
  await Promise.all([endless, next]);
  // Both requests fill the same list. No on_user_change is in it, as the title set by the failed
  // handler was never saved.
  expect(heard).toEqual([500, 200]);
  expect(report).toHaveBeenCalledOnce();
  report.mockRestore();
});
