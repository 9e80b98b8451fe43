import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Calendar } from '../src/foundation/tools/Calendar';
import type { RouteName } from '../src/net/protocol';
import { Code, type Feature, feature, refuse } from './feature';
import { Game } from './Game';
import type { Client } from './Seats';
import { sharedKind } from './store/SharedRecords';
import { World } from './World';

const board = sharedKind('board', v.looseObject({}), () => ({}));

let folder: string;
const heard: (string | number)[] = [];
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

test('a handler that never ends fails after a while, changes nothing, and holds up nobody for good', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  let hasBegun = false;
  const ask = await play(
    feature({
      'game.mailHandler.setStatus': async (player) => {
        hasBegun = true;
        player.user.title = 2;
        await player.shared.open(board, 1);
        return new Promise(() => {});
      },
      'game.mailHandler.delete': async (player) => {
        await player.shared.open(board, 1);
        return { title: player.user.title };
      },
    }),
  );
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const endless = ask('game.mailHandler.setStatus', { ids: [] });
  const next = ask('game.mailHandler.delete', { ids: [] });
  while (!hasBegun) await new Promise((resolve) => setImmediate(resolve));
  await vi.advanceTimersByTimeAsync(15_000);
  vi.useRealTimers();
  await Promise.all([endless, next]);
  expect(heard).toEqual([500, 200]);
  expect(report).toHaveBeenCalledOnce();
  report.mockRestore();
});
