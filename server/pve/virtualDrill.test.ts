/*
 * Climbs twenty floors of the first drill, checks its milestone rewards, and then tries a camp
 * drill on open and closed days. Time moves by `waitFor`, which sets the clock of the test server
 * forward to the wanted weekday.
 */
import { expect, test } from 'vitest';
import { campOf, cast } from '../../content/cast';
import * as item from '../../content/itemIds';
import { Code } from '../codes';
import type { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

/** Three new units of each of these camps. */
async function teamOfCamps(player: TestPlayer, scene: number, camps: number[]): Promise<void> {
  const units = camps.flatMap((camp) => cast.filter(({ id }) => campOf(id) === camp).slice(0, 3));
  // Pushes up to here are counted so that the aliases below come from the new units alone, not
  // from the team trained before.
  const before = player.pushes('on_bag_change').length;
  await player.request('game.testHandler.giveItems', { items: units.map(({ id }) => ({ id, num: 1 })) });
  const pushes = player.pushes('on_bag_change').slice(before);
  const heroIdAliasList = pushes.flatMap(({ heroMap }) => Object.keys(heroMap ?? {}));
  const list = [{ heroIdAliasList, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene, mode: 1, list });
}

test('a drill climbs floor by floor; camp drills have their days, and ten fights in each', async () => {
  const { player, waitFor } = await startSortieTest();
  await trainTeam(player, 11, 40);
  const start = (type: number, floor: number) =>
    player.request('game.virtualDrillHandler.join', { mapId: `11_${type}_${floor}`, pveType: 1, pveSubType: type });
  const end = (type: number, floor: number) =>
    player.request('game.virtualDrillHandler.exit', { mapId: `11_${type}_${floor}`, pveType: 1, pveSubType: type });
  const claim = () => player.request('game.virtualDrillHandler.receiveLayerReward', { pveType: 1 });

  expect((await start(1, 2)).code).toBe(Code.notActive);
  // The second drill is still locked, which is checked before the climb that opens it.
  expect((await start(2, 1)).code).toBe(Code.levelTooLow);
  for (let floor = 1; floor <= 20; floor++) {
    expect((await start(1, floor)).code).toBe(200);
    expect((await end(1, floor)).result!.bWin).toBe(1);
    // Nine floors reach no milestone yet, so there is nothing to claim.
    if (floor === 9) expect((await claim()).code).toBe(Code.notActive);
  }
  // Floors 10 and 20 at once.
  expect((await claim()).result!.rewards).toContainEqual({ id: item.DIAMOND, num: 60 + 70 });
  expect((await claim()).code).toBe(Code.notActive);

  // Thursday, when this drill is open. The refusal that follows is about the team, so units of
  // camps 1 and 3 take its place.
  waitFor(4);
  expect((await start(2, 1)).code).toBe(Code.notUsable);
  await teamOfCamps(player, 11, [1, 3]);
  let floor = 1;
  // Counts fights and not victories: a defeat uses up one of the ten and leaves the floor the
  // same.
  for (let fought = 0; fought < 10; fought++) {
    expect((await start(2, floor)).code).toBe(200);
    if ((await end(2, floor)).result!.bWin) floor++;
  }
  expect((await start(2, floor)).code).toBe(Code.atItsLimit);
  // On Friday the drill is closed; on Sunday it is open, and the ten fights of Thursday no longer
  // count.
  waitFor(5);
  expect((await start(2, floor)).code).toBe(Code.notActive);
  waitFor(7);
  expect((await start(2, floor)).code).toBe(200);
});
