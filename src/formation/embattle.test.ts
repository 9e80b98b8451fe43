/*
 * Plays through the formation screen with a test client: real touches on the nodes, then a look at
 * the lineup in `CurEmbattleMgr`, the messages and what is saved. `open` brings up a fresh screen
 * for a fight, and helpers such as `tapUnit`, `carry` and `team` turn units into the letters a to
 * h. The client and the player's data are shared by all tests, so a test that adds to them has to
 * tidy up after itself.
 */
import { sumBy } from 'es-toolkit';
import { afterAll, afterEach, beforeAll, expect, type MockInstance, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { BattleSceneStartMgr } from '../battle/BattleSceneStartMgr';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { Confirm } from '../foundation/dialogs/Confirm';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { Wait } from '../foundation/dialogs/Wait';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { GuideNodeMgr } from '../foundation/guide/GuideNodeMgr';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import type { Embattle, EmbattleParam } from './EmbattleParam';
import { teamOf } from './lineups';
import { netBattleHelper } from './netBattleHelper';
import { embattleHero } from './picker/embattleHero';
// On a busy machine the code of these screens takes longer than a test waits for them.
import './embattle.layout';
import './picker/embattleHeroSelect';

let client: Awaited<ReturnType<typeof startTestClient>>;
let screen: Node;
/** The eight units of a new player, a to h; the first five stand in the saved lineup. */
let crew: string[];
/**
 * A letter stands for the unit at the same index of `crew`: f is `crew[5]`.
 */
const letters = 'abcdefgh';

const firstFight: EmbattleParam = {
  battleScene: BATTLE_SCENE.MAIN,
  battleMode: BATTLE_MODE.ATTACK,
  npcGroup: [1],
  mainSceneParam: { threadId: 10_001, id: 2 },
};

let toast: MockInstance<typeof TooltipText.i18nShow>;
let ask: MockInstance<typeof Confirm.show>;
let go: MockInstance<typeof BattleSceneStartMgr.goBattle>;

beforeAll(async () => {
  client = await startTestClient();
  // Messages are only watched and still appear. The question and the start of the battle are
  // replaced, so no test leaves the formation for a fight.
  toast = vi.spyOn(TooltipText, 'i18nShow');
  ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  go = vi.spyOn(BattleSceneStartMgr, 'goBattle').mockReturnValue(true);
  crew = Object.keys(AppMain.Invoke.heroData.getMap(true));
  const [a, b, c, d, e] = crew;
  const lineups = AppMain.Invoke.userData.getUserInfo().commonCountData!.atkAndDefMap!;
  // The fifth place stays free, which `team` writes as `abcd.e`.
  lineups['1-1'][0]!.heroIdAliasList = [a, b, c, d, null, e];
});
afterEach(() => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  // Forgets the calls but keeps the replacements from `beforeAll`, so `lastCall` and the counts
  // concern one test.
  vi.clearAllMocks();
});
afterAll(() => client.stop());

async function open(param: Partial<EmbattleParam> = {}): Promise<void> {
  CurEmbattleMgr.goEmbattle({ ...firstFight, ...param } as Embattle);
  const find = () => game.root.find('embattle');
  // Touches end at a waiting mask, and the bench fills a moment after it has come.
  await client.pass(() => !Wait.isShown && find()?.getComponentsInChildren(embattleHero).length);
  screen = find()!;
  // Gives the screen half a second of game time before the first touch.
  game.run(0.5);
}

const tap = (name: string) => game.touch.tap(screen.find(name)!);
/**
 * One character for each place in the order of the layout, with a dot for a free one.
 */
const team = (queue = 1) =>
  CurEmbattleMgr.getCurBattleData_heroIdAliasList(queue)
    .map((unit) => (unit ? letters[crew.indexOf(unit)] : '.'))
    .join('');
/**
 * The label has separators: `12,345` has to become 12345.
 */
const power = () => Number(screen.find('_labCombat')!.$Label.string.replace(/,/g, ''));

/** The bench shows some of the units at a time. */
function tapUnit(letter: string): void {
  const { $ScrollView } = screen.find('_picker')!.find('_list')!;
  const find = () => {
    const cells = screen.getComponentsInChildren(embattleHero).filter(({ node }) => node.activeInHierarchy);
    return cells.find((one) => one.idAlias === crew[letters.indexOf(letter)]);
  };
  // Looks first and scrolls only if the unit isn't there: to the start, then far past the end. If
  // it is still missing, the tap below throws and the test fails.
  for (const x of [0, 9999]) {
    if (find()) break;
    $ScrollView.scrollToOffset({ x });
    game.run(0.1);
  }
  game.touch.tap(find()!.node.find('_imgTouch')!);
}

const tile = (pos: number) => GuideNodeMgr.getGuideNode(`embattlePos${pos}`)!.toWorld({ x: 0, y: 0 });

/**
 * Takes whoever stands at a place by the chest and carries them to another one, or `aside` of it; the finger stays down
 * until `drop` is called.
 */
function carry(from: number, to: number, { finger = 1, aside = 0 } = {}): { drop(): void } {
  // Added to the start and to the end alike, so the unit is carried by exactly the distance
  // between the tiles.
  const chest = 120;
  const start = { x: tile(from).x, y: tile(from).y + chest };
  const end = { x: tile(to).x + aside, y: tile(to).y + chest };
  game.touch.begin(finger, start);
  game.touch.move(finger, { x: start.x + 30, y: start.y });
  game.touch.move(finger, end);
  return { drop: () => game.touch.end(finger, end) };
}

test('a tap places a unit or takes it off, and the power follows', async () => {
  await open();
  expect(team()).toBe('abcd.e');
  const before = power();
  tapUnit('f');
  game.run(0.4);
  // f fills the free fifth place, and the power grows by exactly its combat value.
  expect([team(), power()]).toEqual(['abcdfe', before + CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(crew[5])!.combat]);
  tapUnit('g');
  expect(toast).toHaveBeenCalledWith('3_embattle3');
  // g was refused because the team is full. Taking b off frees the second place, and g goes there,
  // not to the end.
  tapUnit('b');
  tapUnit('g');
  expect(team()).toBe('agcdfe');
  game.touch.tap(GuideNodeMgr.getGuideNode('embattlePos1')!.find('_drag')!);
  expect(team()).toBe('.gcdfe');
});

test('a carried unit changes places, lands on a free tile or goes back; a second finger carries nobody', async () => {
  await open();
  // Layout 1 uses the places 1, 3, 4, 6, 8 and 10.
  carry(1, 3).drop();
  expect(team()).toBe('bacd.e');
  carry(1, 8).drop();
  expect(team()).toBe('.acdbe');
  // Just beside the tile, on one that the layout doesn't use, outside of all.
  for (const [to, aside] of [
    [1, 80],
    [2, 0],
    [3, 2000],
  ]) {
    // The unit at place 3 is a, and it has to be back there after each round, or the next one
    // would pick up nobody.
    carry(3, to, { aside }).drop();
    game.run(0.3);
  }
  expect(team()).toBe('.acdbe');
  const first = carry(3, 1);
  // The first finger still holds a, so the touch of the second one on e must change nothing.
  carry(10, 4, { finger: 2 }).drop();
  expect(team()).toBe('.acdbe');
  first.drop();
  expect(team()).toBe('a.cdbe');
});

test('the player’s own reflection has less power, for it begins with less HP', async () => {
  await open({ isMirror: true });
  const units = CurEmbattleMgr.getCurBattleData_heroIdAliasList(1);
  // Free places count as 0, so the sum is the power of the own team without the reflection's
  // handicap.
  const own = sumBy(units, (idAlias) => (idAlias ? AppMain.Invoke.heroData.combatOf(idAlias) : 0));
  expect(screen.find('_labFoe')!.$i18nLabel.params[0]).toBeLessThan(own);
});

// The free place moves to the end: `abcd.e` becomes `abcde.`, the same units in the same order.
test('another layout keeps the order of the units', async () => {
  await open();
  tap('_btnLayout');
  tap('_toggle3');
  // From 1, 3, 4, 6 and 10 to 2, 5, 6, 8 and 9.
  expect([CurEmbattleMgr.getCurBattleData_formationId(1), team()]).toEqual([3, 'abcde.']);
});

test('quick fill leaves the units of other teams and those that have to fight where they are', async () => {
  const must = AppMain.Invoke.heroData.getMap(true)[crew[7]].id;
  await open({ npcGroup: [1, 2], mustHeroIds: [must] });
  tapUnit('a');
  tapUnit('h');
  // h takes the place that a has left. Quick fill may then choose among a to g, but h has to
  // remain first.
  expect(team()).toBe('hbcd.e');
  tap('_btn_quick_add_hero');
  expect(team()).toMatch(/^h[a-g]{5}$/);
  tapUnit('h');
  expect(toast).toHaveBeenCalledWith('5_embattle_11');
  const inFirst = team();
  tap('_toggleQueue2');
  tap('_btn_quick_add_hero');
  const others = [...letters].filter((letter) => !inFirst.includes(letter));
  // Six of the eight units are in the first team, so the second can get just the other two. They
  // are sorted, as their places don't matter here.
  expect([team(1), [...team(2)].filter((one) => one !== '.').sort()]).toEqual([inFirst, others]);
});

test('a unit that is used up while the formation is open leaves it', async () => {
  await open();
  AppMain.Invoke.heroData.delData(crew[1]);
  // Deleting the data alone tells the screen nothing; the event does.
  Event.emit(EventKeyEnum.change_bag_heroList, [crew[1]]);
  game.run(0.1);
  // The others don't move up, so the next unit tapped lands in the gap.
  expect(team()).toBe('a.cd.e');
  tapUnit('f');
  expect(team()).toBe('afcd.e');
});

test('of two units of a type that an older lineup holds, one fights; the stored second team gives way, too', async () => {
  const { heroData } = AppMain.Invoke;
  // A copy of unit a under another alias: the same type twice.
  heroData.addOrModifyData({ ...heroData.getMap()[crew[0]], idAlias: 'twin' });
  const old = [{ heroIdAliasList: [crew[0], 'twin', crew[2]] }, { heroIdAliasList: ['twin', crew[3]] }];
  vi.spyOn(netBattleHelper, 'getBattleData').mockReturnValue(old);
  // Nothing is sent; the replaced request lets the test read the message.
  const request = vi.spyOn(AppMain.Invoke.Net, 'request').mockImplementation(() => {});
  await open();
  expect(team()).toBe('a.c...');
  const list = CurEmbattleMgr.getCurBattleData();
  netBattleHelper.setBattleData({ scene: BATTLE_SCENE.MAIN, mode: BATTLE_MODE.ATTACK, list });
  const [, message] = request.mock.lastCall as [string, { list: { heroIdAliasList: string[] }[] }, unknown];
  // The twin is dropped from the second team because a already fights in the first, while d keeps
  // its place.
  expect(message.list[1].heroIdAliasList).toEqual([null, crew[3]]);
  // `clearAllMocks` would leave these two replaced, and later tests need the real ones. The twin
  // has to go for the same reason.
  for (const spy of [request, vi.mocked(netBattleHelper.getBattleData)]) spy.mockRestore();
  heroData.delData('twin');
});

/** The buttons drop taps that follow too soon. */
const rest = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms + 20));

test('a start says what speaks against it: an empty team first, then one that isn’t full', async () => {
  await open({ npcGroup: [1, 2] });
  tap('_btn_go_battle');
  // The message names team 2, and the screen switches to it.
  expect([toast.mock.lastCall, CurEmbattleMgr.getCurEmbattleQueueId()]).toEqual([['5_embattle_5', [2]], 2]);
  tapUnit('f');
  await rest(1000);
  tap('_btn_go_battle');
  // Now neither team is full, and the question is about the first of them. Its left button leads
  // back to team 1 instead of into the battle.
  expect(ask.mock.lastCall?.[0]).toMatchObject({ strTip: '5_embattle_7', strTipParams: [1] });
  ask.mock.lastCall?.[0].cbClickL?.();
  expect([go.mock.calls.length, CurEmbattleMgr.getCurEmbattleQueueId()]).toEqual([0, 1]);
  // Nobody is left to ask for.
  tapUnit('g');
  // With g in team 1 and h in team 2 all eight units are placed. Team 2 has two of six, yet the
  // start goes through without a question.
  tap('_toggleQueue2');
  tapUnit('h');
  await rest(1000);
  tap('_btn_go_battle');
  expect(go).toHaveBeenCalledOnce();
});

test('a lineup for the fights of others is saved and closes the screen; a refused one leaves it open', async () => {
  await open({ battleScene: BATTLE_SCENE.PVP_ING, battleMode: BATTLE_MODE.DEFENSE, npcGroup: undefined });
  tap('_btn_save_formation');
  // The lineup is still empty, so saving ends with a message.
  expect(toast.mock.lastCall).toEqual(['3_embattle7']);
  tapUnit('c');
  const units = CurEmbattleMgr.getCurBattleData_heroIdAliasList(1);
  // An alias the player doesn't own, put in directly because the bench offers no such unit. The
  // refusal shows as a second message, and the screen must still be there.
  CurEmbattleMgr.setCurBattleData_heroIdAliasList(1, [...units.slice(0, 5), 'somebody else’s']);
  await rest(500);
  tap('_btn_save_formation');
  await client.pass(() => toast.mock.calls.length > 1);
  expect(screen.isValid).toBe(true);
  CurEmbattleMgr.setCurBattleData_heroIdAliasList(1, units);
  await rest(500);
  tap('_btn_save_formation');
  await client.pass(() => !screen.isValid);
  const [saved] = netBattleHelper.getBattleData({ scene: BATTLE_SCENE.PVP_ING, mode: BATTLE_MODE.DEFENSE });
  // c stands in the first place, and the free ones are saved as `null`.
  expect(saved?.heroIdAliasList).toEqual([crew[2], null, null, null, null, null]);
});

test('a lineup that the device remembers comes without what the player doesn’t have', () => {
  const team = { ...teamOf(null), heroIdAliasList: crew.slice(0, 1), techId: 1 };
  // The tactic and the robot are what the player doesn't have. The result must equal `team`, which
  // keeps the unit and the tech and has the values of `teamOf(null)` for the rest.
  const battleData = [{ ...team, tacticsType: 3, reinforceIdList: [6002, null] }];
  CurEmbattleMgr.initEmbattleInfo({ battleScene: BATTLE_SCENE.PVE_VIR, battleMode: BATTLE_MODE.ATTACK, battleData });
  expect(CurEmbattleMgr.getCurBattleData()).toEqual([team]);
});
