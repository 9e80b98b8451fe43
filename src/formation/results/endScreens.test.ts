import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { BattleMgr } from '../../battle/BattleMgr';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { type BattleEndInfo, showBattleEnd } from '../../battle/endScreens';
import { game } from '../../engine/Game';
import type { BoundNode, Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { BattleInfo, ItemEntry } from '../../net/protocol';

const folder = 'battleScene/prefabs/battleEnd/';
const mapId = '1_10001_2_0';
let client: Awaited<ReturnType<typeof startTestClient>>;
let battle: BattleInfo;

beforeAll(async () => {
  client = await startTestClient();
  await ask('game.threadHandler.joinThreadBattle', { id: 2, mapId });
  battle = (await ask('game.currencyHandler.getBattlingDetailed', { scene: 1 })).result as BattleInfo;
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const ask = (route: string, message: object) =>
  new Promise<{ code: number; result?: unknown }>((resolve) =>
    AppMain.Invoke.Net.request(route as never, message as never, resolve as never),
  );
const screenOf = (name: string) => AppMain.Invoke.Loader.findPrefabNode(folder + name);
const items = (...pairs: [number, number][]): ItemEntry[] => pairs.map(([id, num]) => ({ id, num }));
const tap = (screen: Node, name: string) => game.touch.tap(screen.find(name)!);
const label = (screen: Node, name: string) => (screen.find(name) as BoundNode).$Label.string;
const level = (screen: Node) => (screen.find('_level') as BoundNode).$levelBlock.$ui._labLevel.$Label.string;
const isShown = (screen: Node, name: string) => screen.find(name)?.activeInHierarchy ?? false;
const shownRewards = (screen: Node) =>
  screen
    .getComponentsInChildren<never>('itemIconPrefab')
    .filter(({ node }: { node: Node }) => node.activeInHierarchy)
    .map((icon: { data: ItemEntry }) => [icon.data.id, icon.data.num]);

/** Opens the end of a battle and waits until its blocks have come in. */
async function end(more: Partial<BattleEndInfo>, settlement = {}, flags = {}): Promise<Node> {
  const info = { uuid: '', mapId, bWin: true, rewards: [], beforeEndLevel: 1, beforeEndExp: 0, battleInfo: battle };
  const name = (more.bWin ?? true) ? 'battleEndWin' : 'battleEndLose';
  showBattleEnd({ ...info, ...more }, settlement, flags);
  await client.pass(() => screenOf(name));
  game.run(1);
  return screenOf(name)!;
}

test('a won campaign battle tells what it brought, level by level, and leads back by itself after 8 seconds', async () => {
  const goOn = vi.spyOn(BattleSceneEndMgr, 'closeEndWinToPrincipalLine').mockImplementation((_, done) => done());
  const settled = new Promise<[BattleEndInfo, object]>((resolve) =>
    BattleSceneEndMgr.endBattle('', mapId, (...result) => resolve(result)),
  );
  const [info, settlement] = await settled;
  const screen = await end(info, settlement);
  expect(BattleMgr.isShowEndInterface()).toBe(true);
  const exp = info.rewards.find(({ id }) => id === 1)!;
  expect(label(screen, '_labExp')).toBe(`+${exp.num} EXP`);
  expect(shownRewards(screen)).toEqual(info.rewards.filter(({ id }) => id !== 1).map(({ id, num }) => [id, num]));
  await client.pass(() => level(screen) === `Lv.${AppMain.Invoke.userData.getLevel()}`);
  game.run(8);
  expect(goOn.mock.calls.map(([outcome]) => outcome)).toEqual([settlement]);
  expect([screen.isValid, BattleMgr.isShowEndInterface()]).toEqual([false, false]);
});

test('a lost campaign battle ends its event, whether the player taps or not', async () => {
  const told = vi.fn();
  Event.on(EventKeyEnum.switch_principalLine, told);
  const { mainLineData } = AppMain.Invoke;
  for (const leave of [(screen: Node) => tap(screen, '_btnOk'), () => game.run(8)]) {
    mainLineData.setStartWayAllowState(false);
    const screen = await end({ bWin: false }, { event_id: 7 });
    expect([isShown(screen, '_labCountdown'), isShown(screen, '_btnBack'), isShown(screen, '_rewards')]).toEqual([
      ...[true, false, false],
    ]);
    leave(screen);
    expect(told.mock.calls.splice(0)).toEqual([['finishMainEvent', { event_id: 7 }, true]]);
    expect([screen.isValid, mainLineData.getStartWayAllowState()]).toEqual([false, true]);
  }
});

test('a battle that was given up elsewhere shows what is left of it and waits for the player', async () => {
  const rewards = items([1, 30], [2, 500]);
  const screen = await end({ mapId: '11_1_4', bWin: false, bGiveUp: true, rewards }, {}, { isGameHideEnd: true });
  game.run(20);
  expect([isShown(screen, '_btnBack'), isShown(screen, '_labCountdown')]).toEqual([true, false]);
  expect(shownRewards(screen)).toEqual([
    [1, 30],
    [2, 500],
  ]);
  tap(screen, '_btnUnits');
  await client.pass(() => AppMain.Invoke.Loader.findPrefabNode('mainScene/prefabs/torvikPrefab/torvikPrefab'));
  expect(screen.isValid).toBe(false);
});
