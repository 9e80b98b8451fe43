import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { Calendar } from '../src/foundation/tools/Calendar';
import type { RouteName } from '../src/net/protocol';
import { Code, feature, refuse } from './feature';
import { type Client, Game } from './Game';
import { World } from './World';

test('what a handler tells its player comes behind the change and before the reply, and never after a refusal', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const mail = feature({
    'game.mailHandler.setStatus': (player) => {
      player.tell('on_mail', { list: [] });
      player.user.title = 2;
      return {};
    },
    'game.mailHandler.delete': (player) => {
      player.tell('on_mail', { list: [] });
      throw refuse(Code.noSuchThing);
    },
  });
  const game = new Game(await World.open(folder), mail, new Calendar(0, 0), Date.now);
  const heard: (string | number)[] = [];
  const client: Client = { isOpen: true, push: (name) => heard.push(name), kick: () => {} };
  const ask = async (route: RouteName, message: object) => {
    heard.length = 0;
    await game.request(client, route, message as never, ({ code }) => heard.push(code));
    return [...heard];
  };
  await ask('connector.entryHandler.login', { uid: 'me', gameId: 1 });
  expect(await ask('game.mailHandler.setStatus', { ids: [] })).toEqual(['on_user_change', 'on_mail', 200]);
  expect(await ask('game.mailHandler.delete', { ids: [] })).toEqual([Code.noSuchThing]);
  await rm(folder, { recursive: true });
});
