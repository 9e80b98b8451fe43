/*
 * Puts one unit into a gold mine, a mission and a saved team, takes it apart, and checks that the
 * login data no longer names it while its gold and its mission still count. Time moves only
 * through `now`, which the server reads as its clock, so the order of waiting and collecting
 * decides the amounts.
 */
import { expect, test } from 'vitest';
import { GOLD } from '../../content/itemIds';
import { dispatch_event } from '../../content/tables/dispatch';
import { station_facility } from '../../content/tables/workshop';
import { hour } from '../../src/foundation/tools/Calendar';
import type { Message, RouteName } from '../../src/net/protocol';
import type { DispatchData } from '../../src/port/dispatch/DispatchRules';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const goldMine = station_facility.find(({ item }) => item === GOLD)!.id;

test('a unit that is taken apart leaves its team, mission and facility; what it helped to make stays', async () => {
  let now = Date.parse('2025-03-12T10:00:00Z');
  const server = await startTestServer({ clock: () => now, random: new Random(3) });
  const player = await TestPlayer.login(server.port, 'chief');
  const ask = async <R extends RouteName>(route: R, message: Message<R>) => {
    const { code, result } = await player.request(route, message);
    expect(code, route).toBe(200);
    return result!;
  };
  const collect = async () => (await ask('game.workShopHandler.receive', {})).rewards!.find(({ id }) => id === GOLD)!;

  const idAlias = player.pushes('on_login_other_data')[0].bagData!.heroList!.at(-1)!.idAlias;
  const { eventList } = player.pushes('on_login_data')[0].userData!.dispatchData as Required<DispatchData>;
  // One place and no demand on race, so whichever unit was picked can go.
  const mission = dispatch_event.find((one) => eventList.includes(one.id) && one.heroes === 1 && !one.races.length)!;
  await ask('game.workShopHandler.getList', {});
  await ask('game.workShopHandler.setHeroes', { id: goldMine, heroIds: ['', idAlias] });
  await ask('game.dispatchHandler.start', { eventId: mission.id, heroIds: [idAlias] });
  await ask('game.currencyHandler.setBattleData', { scene: 999, mode: 1, list: [{ heroIdAliasList: [idAlias] }] });
  // Five hours with the unit, and later five without it, so the two collections cover equal spans.
  now += 5 * hour;
  await ask('game.assemblyCenterHandler.resolveHero', { heroIds: [idAlias] });

  // Collected after the unit is gone, yet the hours it worked must be in it.
  const withUnit = await collect();

  now += 5 * hour;
  expect(withUnit.num).toBeGreaterThan((await collect()).num);
  const again = await TestPlayer.login(server.port, 'chief');
  // The quotes make it match a whole id and not the beginning of a longer one.
  expect(JSON.stringify(again.pushes('on_login_data')), 'nothing names it any more').not.toContain(`"${idAlias}"`);
  // `mission.time` is in seconds, the clock in milliseconds.
  now += mission.time * 1000;
  const { code } = await again.request('game.dispatchHandler.eventEnd', {});
  expect(code, 'its mission ends well').toBe(200);
  again.cut();
  await server.close();
});
