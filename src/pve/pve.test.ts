/*
 * Tries PvE screens and helpers against one client that is started with a prepared player and
 * stopped at the end. The tests share this client, its clock and the static state of the helpers,
 * so time passed and goods given in one of them remain for the next.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { BATTLE_SCENE } from '../battle/BattleGNS';
import type { Node } from '../engine/node/Node';
import { sellFirst } from '../formation/results/spoils';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { pveMAHelper } from './annihilation/pveMAHelper';
import { autoResolve } from './everyday/autoResolve';
import { pveBattleHelper } from './everyday/pveBattleHelper';
import { ENUM_PVE_TYPE } from './pveHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient({
    past: {
      // Four floors are cleared under key 3, which is why the first test finds floor 5 chosen.
      tester({ user }) {
        user.annihilationData = { floorMap: { 3: 4 } };
      },
    },
  });
  const far = { level: 60, threadId: 10_030 };
  await client.request('game.testHandler.setPlayer', far);
});
afterAll(() => client.stop());

const textOf = (screen: Node, name: string) => screen.find(name)!.$Label.string;

test('the floor of a hunt stays chosen; after a victory on the furthest one the next is', async () => {
  type Floor = { isChosen: boolean; choose(): void };
  const open = () => client.open('mainScene/prefabs/pveMAwarPrefab/pveMAwarPrefab');
  let camp = await open();
  const floors = () => camp.find('_floors')!.$ScrollViewE.getScrollviewDatas() as Floor[];
  // Floors count from 1 and findIndex from 0, so 0 here would mean that no floor is chosen.
  const chosen = () => floors().findIndex(({ isChosen }) => isChosen) + 1;
  // Takes the place of a real battle: it chooses the floor, merges the result and emits the end of
  // the fight, then reads the choice. Math.max keeps a victory on a low floor from lowering the
  // record.
  const win = (floor: number) => {
    floors()[floor - 1].choose();
    pveMAHelper.mergePveFortData({ floorMap: { 3: Math.max(floor, pveMAHelper.cleared(3)) } });
    Event.emit(EventKeyEnum.endBattle_callback, BATTLE_SCENE.PVE_ANNI);
    return chosen();
  };
  // The elements run from left to right, each on the state left by the last. With 4 cleared, 5 is
  // chosen; a win on 2 stays on 2; a win on 5, the furthest, moves to 6; another on 2 stays there.
  expect([chosen(), win(2), win(5), win(2)]).toEqual([5, 2, 6, 2]);
  // Whoever has left the fight comes back by other screens.
  camp.destroy();
  camp = await open();
  // The first screen is destroyed, so the choice has to be kept outside it.
  expect(chosen()).toBe(2);
  camp.destroy();
});

test('after the refresh hour the open screen and the hub below it show the next corridor', async () => {
  const hub = await client.open('mainScene/prefabs/pvePrefab/pvePrefab');
  const screen = await client.open('mainScene/prefabs/pveFortressAssault/pveFortressAssaultPrefab');
  const shown = () => [textOf(screen, '_labName'), textOf(hub.find(`_pveItem${ENUM_PVE_TYPE.FORT}`)!, '_labState1')];
  // The names may come later than the screens open, so both are awaited before one serves as the
  // reference.
  await client.pass(() => shown().every(Boolean));
  const [before] = shown();
  expect(shown()).toEqual([before, before]);
  await client.passTime(48);
  // Waits until both names are filled and changed; the set below then has one member only if they
  // agree.
  await client.pass(() => shown().every((name) => name && name !== before));
  expect(new Set(shown()).size).toBe(1);
});

test('after the refresh hour another quarry stands by the open camp’s fire', async () => {
  const camp = await client.open('mainScene/prefabs/pveMAwarPrefab/pveMAwarPrefab');
  // The quarry is the one whose plate is hidden. While all three plates are shown this is
  // undefined, which the first wait sits out.
  const quarry = () => [1, 2, 3].find((type) => !camp.find(`_plate${type}`)!.active);
  await client.pass(quarry);
  const before = quarry();
  await client.passTime(24);
  await client.pass(() => quarry() !== before);
});

test('two alike rewards that are sold at once are two sales, and both show what they brought', async () => {
  const [cube] = rowsOf(AppMain.Invoke.Config, 'fb_battle_lev')[0].show_drop_items;
  const [money] = AppMain.Invoke.Bag.GetitemMoneyById(cube.id)!;
  // Enough for both sales, so that neither fails for want of goods.
  await client.give({ ...cube, num: 2 * cube.num });
  autoResolve.turn(true);
  // Both sales are under way at once with equal content, so a mix-up between them would show as a
  // missing or doubled price.
  const sold = await Promise.all([sellFirst([cube]), sellFirst([cube])]);
  autoResolve.turn(false);
  // Price of one piece times the pieces in the reward: at 5 a piece and 3 pieces, each sale has to
  // show 15.
  const price = { id: money.id, num: money.num * cube.num };
  expect(sold).toEqual([[price], [price]]);
});

// The power is set to an extreme, so the player's real strength doesn't matter: 0 is within reach
// and Infinity isn't. The last column is the index expected from floorToFight(), 1 for this second
// boss and 0 for the first.
test.each([
  ['beaten', { unlock: true, complete: true, power: Infinity }, 1],
  ['within reach', { unlock: true, complete: false, power: 0 }, 1],
  ['open, but too strong', { unlock: true, complete: false, power: Infinity }, 0],
  ['weak, but closed', { unlock: false, complete: false, power: 0 }, 0],
])('a second boss that is %s', async (_, { power, ...state }, lit) => {
  await new Promise<void>((done) => pveBattleHelper.getList({}, () => done()));
  const data = pveBattleHelper.getPveBattleData();
  const [first, second] = data.floorData;
  // Only two floors are left, so the answer is one or the other. The new line inherits from the
  // old one: other fields are still read through it, while the old line keeps its own power.
  data.floorData = [first, { ...second, ...state, line: Object.assign(Object.create(second.line), { power }) }];
  expect(pveBattleHelper.floorToFight()).toBe(lit);
});
