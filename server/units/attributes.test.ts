/*
 * Asks a running server for the attributes of a unit and a piece of equipment, compares them with
 * the content tables, and checks that the combat total is the server's own figure. One server and
 * one logged-in player serve the whole file.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { equipmentId } from '../../content/itemIds';
import { itemEquip } from '../../content/tables/equipment';
import { FrameCode } from '../../src/net/connection/frames';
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

test('attributes follow the rules of the client', async () => {
  const { heroMap, equipMap } = player.bag;
  const hero = Object.values(heroMap).find(({ id }) => id === 23401)!;
  const equip = Object.values(equipMap).find(({ id }) => id === equipmentId(3, 1, 3))!;
  const reply = await player.request('game.attrHandler.getAttr', { ids: [hero.idAlias, equip.idAlias] });
  const [ofHero, ofEquip] = reply.result!.attrList;
  expect(ofHero!.attr).toMatchObject({ hpMax: expect.any(Number), hitRate: 1 });
  expect(ofEquip!.attr).toEqual({ atk: itemEquip.find(({ id }) => id === equip.id)!.atk });
  // Plain objects inherit a `constructor`, so a lookup that did not insist on own keys would find
  // something here.
  expect((await player.request('game.attrHandler.getAttr', { ids: ['constructor'] })).code).toBe(Code.noSuchThing);
  // The unit is owned, so it is the length of the list that gets refused, with a code of the
  // connection and not of the feature.
  const tooMany = Array.from({ length: 1000 }, () => hero.idAlias);
  expect((await player.request('game.attrHandler.getAttr', { ids: tooMany })).code).toBe(FrameCode.badMessage);

  // The client claims a huge total, and below a total of zero; neither may show up in `combat`.
  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 1e9 });
  const { combat } = player.user;
  expect(combat).toBeGreaterThan(0);
  expect(combat).toBeLessThan(1e9);
  // A weak unit more in the hangar makes nobody stronger.
  await player.request('game.testHandler.giveItems', { items: [{ id: 22201, num: 1 }] });
  await player.request('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 0 });
  expect(player.user.combat).toBe(combat);
});
