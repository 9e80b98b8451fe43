/*
 * Opens battle results in a running test client and checks what they show and how they are left.
 * `beforeAll` joins one battle, whose details `end` then hands to each result it opens. `end`
 * waits for the victory or the defeat to appear; after that a test taps, lets game time pass with
 * `game.run` and looks at what is still there. The client, its player and its events are shared by
 * the tests, so a setting or listener that isn't taken back lasts into the next one.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { ALLOY, DIAMOND, GOLD } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { BattleMgr } from '../../battle/BattleMgr';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { BattleSceneStartMgr } from '../../battle/BattleSceneStartMgr';
import { type BattleEndInfo, showBattleEnd } from '../../battle/endScreens';
import { game } from '../../engine/Game';
import { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { BattleInfo, ItemEntry } from '../../net/protocol';

const folder = 'battleScene/prefabs/battleEnd/';
/**
 * The campaign battle that is joined in `beforeAll`, and the one that `end` takes when a test
 * names no other.
 */
const mapId = '1_10001_2_0';
/** A unit that new players don't own. */
const ROOKIE = 24501;
let client: Awaited<ReturnType<typeof startTestClient>>;
/**
 * Stays the same for results of other maps too; only `mapId` differs there.
 */
let battle: BattleInfo;

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.threadHandler.joinThreadBattle', { id: 2, mapId });
  battle = (await client.request('game.currencyHandler.getBattlingDetailed', { scene: 1 })).result as BattleInfo;
});
// A screen left open would be found by name in the next test.
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const screenOf = (name: string) => AppMain.Invoke.Loader.findPrefabNode(folder + name);
/**
 * `items([GOLD, 5])` gives `[{ id: GOLD, num: 5 }]`.
 */
const items = (...pairs: [number, number][]): ItemEntry[] => pairs.map(([id, num]) => ({ id, num }));
const tap = (screen: Node, name: string) => game.touch.tap(screen.find(name)!);
const label = (screen: Node, name: string) => screen.find(name)!.$Label.string;
const level = (screen: Node) => screen.find('_level')!.$levelBlock.$ui._labLevel.$Label.string;
/**
 * A node that doesn't exist counts as not shown, just like one that is hidden itself or by a
 * parent.
 */
const isShown = (screen: Node, name: string) => screen.find(name)?.activeInHierarchy ?? false;
/**
 * Pairs of id and number, from visible icons alone.
 */
const shownRewards = (screen: Node) =>
  screen
    .getComponentsInChildren<never>('itemIconPrefab')
    .filter(({ node }: { node: Node }) => node.activeInHierarchy)
    .map((icon: { data: ItemEntry }) => [icon.data.id, icon.data.num]);

/** Opens the end of a battle and waits until its blocks have come in. */
async function end(more: Partial<BattleEndInfo>, settlement = {}, flags = {}): Promise<Node> {
  const info = { uuid: '', mapId, bWin: true, rewards: [], beforeEndLevel: 1, beforeEndExp: 0, battleInfo: battle };
  // Has to assume a victory just as `info` does, or the wait below would be for a prefab that
  // never opens.
  const name = (more.bWin ?? true) ? 'battleEndWin' : 'battleEndLose';
  // Some tests open several results in a row. Without this the wait could find the previous one
  // and end too early.
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  showBattleEnd({ ...info, ...more }, settlement, flags);
  await client.pass(() => screenOf(name));
  game.run(1);
  return screenOf(name)!;
}

test('a won campaign battle tells what it brought, level by level, and leads back by itself after 8 seconds', async () => {
  // Calls back at once, so that the result can close without the campaign being opened.
  const goOn = vi.spyOn(BattleSceneEndMgr, 'closeEndWinToPrincipalLine').mockImplementation((_, done) => done());
  // `endBattle` answers through a callback. Its arguments are gathered into a pair, so the screen
  // opens with the outcome of a real settlement and not with the defaults of `end`.
  const settled = new Promise<[BattleEndInfo, object]>((resolve) =>
    BattleSceneEndMgr.endBattle('', mapId, (...result) => resolve(result)),
  );
  const [info, settlement] = await settled;
  const screen = await end(info, settlement);
  expect(BattleMgr.isShowEndInterface()).toBe(true);
  // Renown: as it was before, and what the event has made of it.
  await client.pass(() => screen.find('_lab1'));
  expect(screen.find('_lab1')!.$RichText.string).toBe('<color=#ffd97d>0</color>  <color=#B7DF1C>+10</color>');
  // The entry with id 1 is the experience: it is told in a label of its own and must not appear
  // among the icons.
  const exp = info.rewards.find(({ id }) => id === 1)!;
  expect(label(screen, '_labExp')).toBe(`+${exp.num}`);
  expect(shownRewards(screen)).toEqual(info.rewards.filter(({ id }) => id !== 1).map(({ id, num }) => [id, num]));
  await client.pass(() => level(screen) === `Lv.${AppMain.Invoke.userData.getLevel()}`);
  game.run(8);
  expect(goOn.mock.calls.map(([outcome]) => outcome)).toEqual([settlement]);
  expect([screen.isValid, BattleMgr.isShowEndInterface()]).toEqual([false, false]);
});

// Each row holds the map, a note for the title, the flags, the button to tap and the ways out in
// the order expected. "stage" stands for the event `battleMain_destroy`, "mode" for a call of
// `battleEndBackGameType`.
test.each([
  ['11_1_4', 'watched: the stage goes, and the mode is there below', {}, '_btnOk', ['stage']],
  ['16_4', 'resumed: the mode opens anew', { isBackBattleing: true }, '_btnOk', ['stage', 'mode']],
  [mapId, 'a campaign battle that was resumed opens the map', { isBackBattleing: true }, '_btnOk', ['mode']],
  ['16_4', 'ended elsewhere: back to the mode', { isGameHideEnd: true }, '_btnBack', ['mode']],
])('the way out of a victory: %s %s', async (mapId, _, flags, button, expected) => {
  const ways: string[] = [];
  const back = vi.spyOn(BattleSceneEndMgr, 'battleEndBackGameType').mockImplementation((_, __, done) => {
    ways.push('mode');
    done?.();
  });
  const noteStage = () => void ways.push('stage');
  Event.on(EventKeyEnum.battleMain_destroy, noteStage);
  const screen = await end({ mapId }, {}, flags);
  tap(screen, button);
  // Otherwise the listener of this row would still be called in the rows that follow.
  Event.off(EventKeyEnum.battleMain_destroy, noteStage);
  back.mockRestore();
  expect([ways, screen.isValid]).toEqual([expected, false]);
});

test.each([
  ['on the stage', 11],
  ['in the background, when a slow line has let the stage close', null],
])('a drill with a further floor leads on to it %s; a second tap in haste misses what comes', async (_case, scene) => {
  BattleMgr.setPlayingBattleScene(scene);
  const next = vi.spyOn(BattleSceneStartMgr, 'goNextBattle').mockReturnValue(true);
  // An oversized node at the very bottom of the root receives whatever taps the result lets
  // through.
  const beneath = new Node('speed');
  beneath.width = beneath.height = 9999;
  const onTap = vi.fn();
  beneath.on(Touch.end, onTap);
  game.root.addChild(beneath, 0);
  const screen = await end({ mapId: '11_1_4' });
  // Taken before the first tap, because that one closes the screen and the button goes with it.
  // The second tap then hits the same spot.
  const point = screen.find('_nextBattle')!.toWorld();
  for (let times = 0; times < 2; times++) {
    game.touch.begin(1, point);
    game.touch.end(1, point);
  }
  beneath.destroy();
  expect(onTap).not.toHaveBeenCalled();
  // Two taps make one call, and the scene being played stays what it was, be it 11 or null.
  expect([next.mock.calls, BattleMgr.getPlayingBattleScene(), screen.isValid]).toEqual([[['11_1_4']], scene, false]);
  BattleMgr.setPlayingBattleScene(null);
  next.mockRestore();
  // The button is there for '11_1_4' but not for '11_1_100', which has no further floor.
  expect(isShown(await end({ mapId: '11_1_100' }), '_nextBattle')).toBe(false);
});

test('the first reward of an everyday battle is sold when the player wants that; one that can’t be sold stays', async () => {
  const { userData, Bag } = AppMain.Invoke;
  // The choice is stored for each user apart, hence the user's id in the key.
  const key = `${userData.getUserInfo().userId}auto_resolve`;
  // Three are enough for the sale of 2 below, and far too few for that of a million.
  await client.give({ id: ALLOY, num: 3 });
  const [price] = Bag.GetitemMoneyById(ALLOY);
  const shown = async (...rewards: [number, number][]) => {
    const screen = await end({ mapId: '16_4', rewards: items(...rewards) });
    await client.pass(() => shownRewards(screen).length);
    return shownRewards(screen);
  };
  // Without the stored choice nothing is sold.
  expect(await shown([ALLOY, 2], [GOLD, 5])).toEqual([
    [ALLOY, 2],
    [GOLD, 5],
  ]);
  // From here on the first reward is to be sold: 2 pieces turn into twice the price of one.
  StorageEx.set(key, '1');
  expect(await shown([ALLOY, 2], [DIAMOND, 5])).toEqual([
    [price.id, price.num * 2],
    [DIAMOND, 5],
  ]);
  // More than the player has: the sale is refused.
  expect(await shown([ALLOY, 1e6], [DIAMOND, 5])).toEqual([
    [ALLOY, 1e6],
    [DIAMOND, 5],
  ]);
  // Only the first place counts. The diamonds there stay, and so does the alloy behind them,
  // although one of the three is still left to sell.
  expect(await shown([DIAMOND, 5], [ALLOY, 1])).toEqual([
    [DIAMOND, 5],
    [ALLOY, 1],
  ]);
  // Later tests would otherwise have their first reward sold.
  StorageEx.remove(key);
});

test('the countdown waits while a new unit is revealed', async () => {
  await client.give({ id: ROOKIE, num: 1 });
  const screen = await end({ mapId: '14_1_2_1', rewards: items([ROOKIE, 1]) });
  const reveal = 'mainScene/prefabs/buildPrefab/buildDrawCardPrefab';
  await client.pass(() => AppMain.Invoke.Loader.findPrefabNode(reveal));
  // Far more than the 8 seconds after which a result leaves by itself, so it can only be the
  // reveal that holds it.
  game.run(20);
  expect(screen.isValid).toBe(true);
  game.touch.tap(AppMain.Invoke.Loader.findPrefabNode(reveal)!);
  // With the reveal tapped away the countdown runs again, and 8 seconds are enough for all of it.
  game.run(8);
  expect(screen.isValid).toBe(false);
});

/** A finger on its way to "OK" as the result closes, and another one a moment later: whether they tap what comes into view. */
function tapsBeneath(screen: Node): boolean[] {
  const beneath = new Node('refresh');
  beneath.width = beneath.height = 9999;
  const onTap = vi.fn();
  beneath.on(Touch.end, onTap);
  game.root.addChild(beneath, 0);
  const point = screen.find('_btnOk')!.toWorld();
  // Small steps, so that the moment of closing is known to a tenth of a second. The result has to
  // close by itself here: if nothing made it close, the loop would never end.
  while (screen.isValid) game.run(0.1);
  // The taps come about 0.3 and 0.6 seconds after the closing. `[false, true]` thus means that the
  // first was held back and the second got through.
  const taps = [0.3, 0.3].map((seconds) => {
    game.run(seconds);
    game.touch.begin(1, point);
    game.touch.end(1, point);
    // `splice(0)` empties the list of calls, so that each tap is judged alone.
    return onTap.mock.calls.splice(0).length > 0;
  });
  beneath.destroy();
  return taps;
}

test('a finger on its way to “OK” as the time runs out taps nothing that comes into view', async () => {
  expect(tapsBeneath(await end({ mapId: '14_1_2_1' }))).toEqual([false, true]);
});

test('a result waits for whoever reads its statistics, and a while longer for whoever touches it', async () => {
  const screen = await end({ mapId: '14_1_2_1' });
  const statistics = 'battleScene/prefabs/battleStatistics';
  // Still short of the 8 seconds, even with the one that `end` lets pass.
  game.run(6);
  tap(screen, '_btnStatistics');
  await client.pass(() => AppMain.Invoke.Loader.findPrefabNode(statistics));
  game.run(20);
  expect([screen.isValid, isShown(screen, '_labCountdown')]).toEqual([true, false]);
  AppMain.Invoke.Loader.findPrefabNode(statistics)!.destroy();
  // Of the first 8 seconds no more than 2 were left when the statistics opened. That the result
  // outlasts these 6 shows that it was given more time.
  game.run(6);
  expect([screen.isValid, isShown(screen, '_labCountdown')]).toEqual([true, true]);
  // Now 9 seconds have passed since the statistics closed, and the result is gone.
  game.run(3);
  expect(screen.isValid).toBe(false);
});

test('an annihilation’s cards are turned before the player leaves', async () => {
  const dropped = items([GOLD, 5], [GOLD, 5], [DIAMOND, 2], [ALLOY, 1], [ALLOY, 2], [ALLOY, 3], [ALLOY, 4], [GOLD, 1]);
  const cards = dropped.map((good, place) => ({ place, ...good }));
  const turns: unknown[] = [];
  const { Net } = AppMain.Invoke;
  // Kept before the spy takes its place, and bound to `Net` so that it still works when called
  // alone.
  const send = Net.request.bind(Net) as (...all: unknown[]) => void;
  vi.spyOn(Net, 'request').mockImplementation((...all: unknown[]) => {
    const [route, message, done] = all as [string, { place?: number }, (reply: object) => void];
    // Only the turning of cards is answered here; other requests go to the test client as usual.
    if (route !== 'game.annihilationHandler.turnCard') return send(...all);
    turns.push(message.place);
    // A message with a place turns that one card. One without a place uses up the remaining flips.
    const isFirst = message.place !== undefined;
    // One card of four flips leaves 3. The second answer turns places 3 to 5 and tells the other
    // four, 0, 1, 6 and 7, so that 1 + 3 + 4 makes all eight.
    const result = isFirst
      ? { turned: [cards[message.place!]], flips: 3 }
      : { turned: cards.slice(3, 6), flips: 0, others: [...cards.slice(0, 2), ...cards.slice(6)] };
    done({ code: 200, result });
  });
  const hunt = { winTeamId: 1, rounds: 3, grade: 's', cards: 8, flips: 4, rewards: [] };
  const screen = await end({ mapId: '12_2_3' }, hunt);
  await client.pass(() => screen.find('_cards'));
  game.touch.tap(screen.find('_card2')!.find('_body')!);
  game.run(1);
  expect(shownRewards(screen).map(([id]) => id)).toEqual([DIAMOND]);
  // The first "OK" doesn't leave yet: with flips remaining, it has the rest of the cards turned.
  tap(screen, '_btnOk');
  game.run(1.5);
  expect(turns).toEqual([2, undefined]);
  expect(shownRewards(screen)).toHaveLength(cards.length);
  // No further tap is needed, as `tapsBeneath` waits for the result to close by itself.
  expect(tapsBeneath(screen)).toEqual([false, true]);
});

test('a lost campaign battle ends its event, whether the player taps or not', async () => {
  const told = vi.fn();
  Event.on(EventKeyEnum.switch_principalLine, told);
  const { mainLineData } = AppMain.Invoke;
  for (const leave of [(screen: Node) => tap(screen, '_btnOk'), () => game.run(8)]) {
    // Set to false in each round, so that the true at its end can only come from leaving the
    // result.
    mainLineData.setStartWayAllowState(false);
    const screen = await end({ bWin: false }, { event_id: 7 });
    expect([isShown(screen, '_labCountdown'), isShown(screen, '_btnBack'), isShown(screen, '_rewards')]).toEqual([
      ...[true, false, false],
    ]);
    leave(screen);
    // Emptied while being compared, so the second round starts without the call of the first.
    expect(told.mock.calls.splice(0)).toEqual([['finishMainEvent', { event_id: 7 }, true]]);
    expect([screen.isValid, mainLineData.getStartWayAllowState()]).toEqual([false, true]);
  }
});

test('a defeat is left once, however often the player taps while its mode opens', async () => {
  const told = vi.fn();
  Event.on(EventKeyEnum.switch_principalLine, told);
  // Never calls back, as if the mode were still opening. The result therefore stays, and the
  // second tap and the countdown both meet a screen that is already being left.
  const back = vi.spyOn(BattleSceneEndMgr, 'battleEndBackGameType').mockImplementation(() => {});
  const screen = await end({ bWin: false }, {}, { isBackBattleing: true });
  tap(screen, '_btnOk');
  tap(screen, '_btnOk');
  game.run(8);
  expect([told.mock.calls.length, back.mock.calls.length]).toEqual([1, 1]);
  Event.off(EventKeyEnum.switch_principalLine, told);
  back.mockRestore();
});

test('a battle that was given up elsewhere shows what is left of it and waits for the player', async () => {
  const rewards = items([1, 30], [2, 500]);
  const screen = await end({ mapId: '11_1_4', bWin: false, bGiveUp: true, rewards }, {}, { isGameHideEnd: true });
  game.run(20);
  expect([isShown(screen, '_btnBack'), isShown(screen, '_labCountdown')]).toEqual([true, false]);
  // Here the entry with id 1 is among the icons, unlike in the campaign victory above.
  expect(shownRewards(screen)).toEqual([
    [1, 30],
    [2, 500],
  ]);
  tap(screen, '_btnUnits');
  await client.pass(() => AppMain.Invoke.Loader.findPrefabNode('mainScene/prefabs/torvikPrefab/torvikPrefab'));
  expect(screen.isValid).toBe(false);
});
