/*
 * Plays the dimension war against a test server: first the bare rules of the ways, then the map,
 * its popups, and the road into a fight. One client serves the whole run of tests, so units,
 * items, wounds and saved teams carry over from one test to the next, and their order matters.
 * State is mostly written straight into userData and then merged by the helper, while taps go
 * through game.touch as a player's would.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { equipmentId } from '../../../content/itemIds';
import { Random } from '../../../server/battle/Random';
import { startTestClient } from '../../app/startTestClient';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { RunningBattles } from '../../battle/running/RunningBattles';
import { mainLineHelper } from '../../campaign/state/mainLineHelper';
import { game } from '../../engine/Game';
import { CurEmbattleMgr, formationScreen } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { DimensionWarHelper as war } from './DimensionWarHelper';
import { canMove, type DimensionWarState, passedStops, waysFrom } from './runRules';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  // A fixed seed makes the server's random draws the same on each run.
  client = await startTestClient({ random: new Random(5) });
});
afterAll(() => client.stop());

const folder = 'mainScene/prefabs/pveDimensionWar/';
/**
 * Gives the open popup's node by its short name; a test waits on it to appear, or on its absence
 * after closing.
 */
const popup = (name: string) => AppMain.Invoke.Loader.findPrefabNode(`${folder}${name}`);

test('the ways of the ten floors lead to neighbours, and a stop with a choice still open is not passed', () => {
  // Pairs of floor and index. From 3_0 the way leads to index 0 of floor 4, from 3_1 to 0 and 1,
  // and from 3_2 to 1, so the outer stops of three have a single way on.
  const ways = [
    [1, 0],
    [2, 0],
    [2, 1],
    [3, 0],
    [3, 1],
    [3, 2],
    [8, 1],
    [9, 0],
  ].map(([floor, index]) => waysFrom(floor, index));
  expect(ways).toEqual([[0, 1], [0, 1], [1, 2], [0], [0, 1], [1], [0], [0]]);
  const run: DimensionWarState = { floorId: 3, selectIndex: 2, recode: [{ floorId: 1, index: 0 }] };
  // From 3_2 the stop 4_0 is no neighbour, 4_1 is, and 5_1 lies two floors ahead.
  expect([canMove(run, 4, 0), canMove(run, 4, 1), canMove(run, 5, 1)]).toEqual([false, true, false]);
  // With a supply still to choose, the stop the player stands on is left out; without one, 3_2
  // counts as passed too.
  expect(passedStops({ ...run, randomBuff: [3] })).toEqual(['1_0']);
  expect(passedStops(run)).toEqual(['1_0', '3_2']);
  // The gate is entered by its own rule.
  expect(canMove({ floorId: 9 }, 10, 0)).toBe(false);
});

test('the map leads to its stops, a pending choice comes first, and hurt units show what is left of them', async () => {
  await client.request('game.testHandler.setPlayer', { level: 40 });
  await client.give({ id: 21501, num: 1 }, { id: 1025, num: 1 });
  const screen = await client.open(`${folder}pveDimensionWar1`);
  await client.pass(() => screen.find('_tags')!.children.length === 2);
  const [unit] = war.getHeroList();

  // A wound of the run, and a choice that waits.
  AppMain.Invoke.userData.setUserInfo({
    planeData: { heroMap: { [unit.idAlias]: { hpRate: 0.379 } }, randomBuff: [1, 2, 8] },
  });
  // Nothing is tapped between this merge and the wait below: the spoils popup has to come by
  // itself, from the offer updateUI schedules when randomBuff has entries.
  war.mergePveFortData({});
  expect(war.getHpRateByIdAlias(unit.idAlias)).toBe(0.379);
  await client.pass(() => popup('DimensionWarSpoils'));
  game.touch.tap(popup('DimensionWarSpoils')!.find('_btnClose')!);
  await client.pass(() => !popup('DimensionWarSpoils'));
  // The last child is 1_0, so the one before it is 2_1. With a choice open, goTo brings up the
  // spoils again instead of that stop.
  game.touch.tap(screen.find('_stops')!.children.at(-2)!);
  await client.pass(() => popup('DimensionWarSpoils'));
  popup('DimensionWarSpoils')!.destroy();
  // The choice is emptied, so that an offer still scheduled finds nothing and leaves the next
  // popup alone.
  AppMain.Invoke.userData.setUserInfo({ planeData: { randomBuff: [] } });

  // One anchor stone mends everybody; there is no second one.
  game.touch.tap(screen.find('_btnUnits')!);
  await client.pass(() => popup('DimensionWarRepair')?.find('_btnUse')?.activeInHierarchy);
  // Uses up the one item 1025 given at the start; the tap on _btnUse after it can therefore only
  // end in the toast.
  await new Promise((resolve) => war.powerUp({}, resolve));
  expect(AppMain.Invoke.Bag.getItemCount(1025)).toBe(0);
  game.touch.tap(popup('DimensionWarRepair')!.find('_btnUse')!);
  await client.pass(() => client.toast() === '4_wish23');
});

test('the map follows a finger for as long as it moves, there and back', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const screen = await client.open(`${folder}pveDimensionWar1`);
  await client.pass(() => screen.find('_tags')!.children.length === 2);
  game.run(1);
  // Stops are laid out from the gate back, so the first child belongs to the floor right before
  // it.
  const [gate] = screen.find('_stops')!.children;
  const places = [gate.x];
  game.touch.begin(1, { x: 0, y: 140 });
  // At 220 for a floor, 300 to the left moves the view from floor 1 to about 2.36, and the return
  // to 0 brings it back.
  for (const x of [-100, -200, -300, 0]) {
    game.touch.move(1, { x, y: 140 });
    places.push(gate.x);
    // Another one that comes meanwhile changes nothing.
    game.touch.begin(2, { x: 200, y: 140 });
  }
  game.touch.cancelAll();
  expect(places.pop()).toBeCloseTo(places[0]);
  // pop has taken the last place away, so four are left: the start and three on the way, which all
  // have to differ.
  expect(new Set(places).size).toBe(4);
});

test('a finger on the plinth of a stop means that one, not whoever stands before it', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const screen = await client.open(`${folder}pveDimensionWar1`);
  await client.pass(() => screen.find('_tags')!.children.length === 2);
  const opened: string[] = [];
  const open = (name: string) => void opened.push(name);
  Event.on(EventKeyEnum.DimensionWarMove, open);
  // Third from the end is 2_0. The stop 2_1 comes after it among the children and so lies over it,
  // which is what makes this tap ambiguous.
  const behind = screen.find('_stops')!.children.at(-3)!;
  game.run(1);
  // The node's own origin is the middle of the plinth's top, so toWorld gives a point on the
  // plinth.
  game.touch.begin(1, behind.toWorld());
  game.touch.end(1, behind.toWorld());
  Event.off(EventKeyEnum.DimensionWarMove, open);
  expect(opened).toEqual(['2_0']);
});

/**
 * The first key of the hero map. Two tests use it and mean the same unit, which falls in one and
 * stands again in the other.
 */
const heroKey = () => Object.keys(AppMain.Invoke.heroData.getMap(true))[0];

async function openStop(): Promise<void> {
  await client.open(`${folder}pveDimensionWar1`);
  // The battle popup opens for a fight alone, so the index is looked up in the map data of floor 2
  // rather than assumed.
  const index = war.getDimensionWarData().mapData![2].indexOf(2);
  Event.emit(EventKeyEnum.DimensionWarMove, `2_${index}`);
  await client.pass(() => popup('DimensionWarBattle')?.find('_btnBattle')?.activeInHierarchy);
}

async function tapFight(): Promise<void> {
  await openStop();
  game.touch.tap(popup('DimensionWarBattle')!.find('_btnBattle')!);
}

test("the card of somebody else's unit shows their gear, though an own piece goes by the same name", async () => {
  await client.give({ id: equipmentId(3, 1, 2), num: 1 });
  const [own] = AppMain.Invoke.equipData.getDatas(true);
  const card = client.popup('DimensionWarCardInfo');
  // The stranger's piece takes over id and idAlias of an own one but has its own strength; the +12
  // below can come just from the unit handed in.
  const worn = { id: own.id, idAlias: own.idAlias, pos: 1, strong: 12 };
  const unit = { id: 21501, star: 5, level: 30, syncLevel: 0, combat: 1, wearEquipMap: [worn] };
  openPopup(`${folder}DimensionWarCardInfo`, unit);
  await client.pass(() => popup('DimensionWarCardInfo')?.find('_item1')?.find('_labStrong')?.activeInHierarchy);
  expect(popup('DimensionWarCardInfo')!.find('_item1')!.find('_labStrong')!.$Label.string).toBe('+12');
  (await card).destroy();
});

test('a team in which nobody stands any more is not sent into a fight: the formation opens, free for others', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const fallen = heroKey();
  const list = [{ heroIdAliasList: [fallen], formationId: 1 }];
  // The team is saved first and its one member falls afterwards, so the saved team exists but has
  // nobody left to send.
  await client.request('game.currencyHandler.setBattleData', { scene: 14, mode: 1, list });
  AppMain.Invoke.userData.setUserInfo({ planeData: { heroMap: { [fallen]: { hpRate: 0 } } } });
  war.mergePveFortData({});
  await tapFight();
  expect(client.toast()).toBe('plane_allFallen');
  const formation = () => AppMain.Invoke.Loader.findPrefabNode(formationScreen);
  await client.pass(() => formation()?.find('_content')?.activeInHierarchy);
  expect(CurEmbattleMgr.isExistHeroEmbattleIdAliasMap(fallen)).toBe(false);
});

test('what shows the team of one fight goes when another is prepared, and an event of the story is left', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const formation = () => AppMain.Invoke.Loader.findPrefabNode(formationScreen);
  const setup = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrier';
  // Sets up what must be gone later: a running story event, its formation, and the battle setup
  // lying on the canvas.
  mainLineHelper.beginFlow();
  CurEmbattleMgr.goMainEmbattle({ threadId: 10_001, id: 2 });
  await client.pass(() => formation()?.find('_btnCfgShip')?.activeInHierarchy);
  await client.open(setup, 'Canvas');
  await openStop();
  // Preparing the rift fight has closed both screens, ended the story's progress and switched the
  // battle scene.
  expect([formation(), AppMain.Invoke.Loader.findPrefabNode(setup)]).toEqual([null, null]);
  expect([mainLineHelper.isProgress(), CurEmbattleMgr.getServerBattleSceneId()]).toEqual([
    false,
    BATTLE_SCENE.PVE_RIFT,
  ]);

  game.touch.tap(popup('DimensionWarBattle')!.find('_btnFormation')!);
  await client.pass(formation);
  // The formation opened from the battle popup leaves that popup in place; preparing a different
  // fight below removes it.
  expect(popup('DimensionWarBattle')).not.toBeNull();
  const floor = {
    battleScene: BATTLE_SCENE.PVE_BATTLE,
    battleMode: BATTLE_MODE.ATTACK,
    pveSceneParam: { pveFloor: 1 },
  };
  CurEmbattleMgr.goEmbattle(floor);
  expect(popup('DimensionWarBattle')).toBeNull();
});

test('a fight begins at once with the saved team, also when it has places left', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  // An earlier test left this unit at hpRate 0. Without the reset the tap would lead to the
  // formation instead of the fight.
  AppMain.Invoke.userData.setUserInfo({ planeData: { heroMap: { [heroKey()]: { hpRate: 1 } } } });
  war.mergePveFortData({});
  await tapFight();
  await client.pass(() => RunningBattles.isBattlingByScene(BATTLE_SCENE.PVE_RIFT));
});
