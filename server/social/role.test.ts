/*
 * Takes one new player through naming on a running test server. The steps build on each other:
 * refused names, the first name, looks that aren't owned, a rename that is paid for, and one that
 * can't be.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { RENAME_CARD } from '../../content/itemIds';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;
let player: TestPlayer;

beforeAll(async () => {
  server = await startTestServer();
  player = await TestPlayer.login(server.port, 'captain');
});
afterAll(() => server.close());

test('the first name creates the role, the next one costs', async () => {
  const rename = (nickname: string) => player.request('game.userHandler.modifyUserData', { nickname, gender: '2' });
  for (const name of ['two words', 'xGAMEmasterx', 'ｇａｍｅＭａｓｔｅｒ', '··']) {
    expect((await rename(name)).code, name).toBe(Code.nameNotAllowed);
  }
  // Full-width characters and the space at the end are typing variants: the name is stored in
  // plain form, with its dot kept.
  expect((await rename('晨星·Ｆalcon７ ')).code).toBe(200);
  expect(player.user).toMatchObject({ nickname: '晨星·Falcon7', gender: '2', bCreateRole: 1 });
  const dress = (look: { headFrame?: number; title?: number }) =>
    player.request('game.userHandler.modifyUserData', { nickname: 'Raven', ...look });
  // The name alone would be allowed, yet each request answers with the refusal of its frame or
  // title.
  expect([(await dress({ headFrame: 2 })).code, (await dress({ title: 1 })).code]).toEqual([
    Code.notOwned,
    Code.notOwned,
  ]);
  expect((await rename('Raven')).code).toBe(200);
  expect(player.countOf(RENAME_CARD)).toBe(0);
  expect((await rename('Magpie')).code).toBe(Code.notEnough);
});
