/*
 * Plays through the carrier setup popup in a test client: taps in the rows, then looks at what
 * CurEmbattleMgr holds for the teams. One client and one popup serve the whole run, and nothing is
 * reset between the tests. Their order therefore matters: the second test gives team 2 a tech and
 * a tactic, and the later two build on that.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { battleCfgCarrier } from './battleCfgCarrier';

let client: Awaited<ReturnType<typeof startTestClient>>;
let popup: Node;

// The battle has to be set up before the popup opens, since the tabs ask CurEmbattleMgr for the
// current team while they draw.
beforeAll(async () => {
  client = await startTestClient();
  const battle = { battleScene: BATTLE_SCENE.MAIN, battleMode: BATTLE_MODE.ATTACK, npcGroup: [1001, 1002] };
  CurEmbattleMgr.initEmbattleInfo(battle);
  popup = await client.open('battleScene/prefabs/battleCfgCarrier/battleCfgCarrier', 'Canvas');
});
afterAll(() => client.stop());

const show = async (tab: 'tactics' | 'support' | 'tech', row: string) => {
  popup.getComponent<battleCfgCarrier>('battleCfgCarrier')!.switchShow(tab);
  // The first switch to a tab loads its prefab, so the rows aren't there at once.
  await client.pass(() => popup.getComponentsInChildren(row).length);
};
/** Taps a button of the row that stands at that place of its list. */
const tapIn = (row: string, index: number, button: string) => {
  // Rows of a hidden tab are left out. The rest are sorted by world y, greatest first, so index 0
  // doesn't depend on the order of the nodes.
  const rows = popup.getComponentsInChildren(row).filter(({ node }) => node.activeInHierarchy);
  const [target] = rows
    .sort((a, b) => b.node.toWorld({ x: 0, y: 0 }).y - a.node.toWorld({ x: 0, y: 0 }).y)
    .slice(index);
  const node = target.node.find(button)!;
  if (node.activeInHierarchy) game.touch.tap(node);
  // Read after the tap. For a button that was inactive from the start no tap is made and the
  // answer is false.
  return node.activeInHierarchy;
};
const team = (queue: number) => CurEmbattleMgr.getCurBattleDataByQueueId(queue);

test('two robots come along; a third has to wait until one has gone, and they can trade places', async () => {
  await show('support', 'battleCfgCarrierSupportItem');
  // Changes the helper's own entries; the rows show it after the next event, which makes the
  // support tab draw again.
  for (const robot of reinforceHelper.getReinforceData().robotArr) robot.unlock = true;
  Event.emit(EventKeyEnum.battleCarrierSupportlist);
  const row = 'battleCfgCarrierSupportItem';
  const robots = () => team(1).reinforceIdList;
  tapIn(row, 0, '_btnConfigure');
  tapIn(row, 1, '_btnConfigure');
  expect(robots()).toEqual([6001, 6002]);
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  tapIn(row, 2, '_btnConfigure');
  // With both places taken, indexOf(null) gives -1, so the toast comes and the list stays as it
  // was.
  expect([toast.mock.lastCall, robots()]).toEqual([['4_reinforce43'], [6001, 6002]]);
  tapIn(row, 0, '_btnRemove');
  // Removing leaves a null in the robot's place, so 6002 stays second until the swap turns the
  // list round.
  expect(robots()).toEqual([null, 6002]);
  game.touch.tap(popup.find('_btnSwap')!);
  expect(robots()).toEqual([6002, null]);
});

test('a tactic and a tech serve one team; what isn’t unlocked serves none', async () => {
  CurEmbattleMgr.setCurEmbattleQueueId(2);
  await show('tactics', 'battleCfgCarrierTacticsItem');
  // The rows may have been drawn for team 1, so they are told to draw again now that team 2 is
  // current.
  Event.emit(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI);
  expect([team(1).tacticsType, team(2).tacticsType]).toEqual([1, null]);
  tapIn('battleCfgCarrierTacticsItem', 0, '_btnUse');
  // Using tactic 1 for team 2 takes it away from team 1.
  expect([team(1).tacticsType, team(2).tacticsType]).toEqual([null, 1]);
  expect(tapIn('battleCfgCarrierTacticsItem', 1, '_btnUse')).toBe(false);

  await show('tech', 'battleCfgCarrierTech');
  // They may have been drawn for the first team already.
  Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 1, techId: 1 });
  tapIn('battleCfgCarrierTech', 0, '_btnSortie');
  expect([team(1).techId, team(2).techId]).toEqual([null, 1]);
  expect(tapIn('battleCfgCarrierTech', 1, '_btnSortie')).toBe(false);
});

test('the order in which the ship releases its skills is kept on the server', async () => {
  // The rules can be tapped here because team 2 got a tech in the test before; without one
  // showSettings hides them.
  game.touch.tap(popup.find('_ruleOrder')!);
  await client.pass(() => AppMain.Invoke.carrierData.getCarrierInfo().battleLineup?.keepsOrder);
  expect(AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[1]).toBeDefined();
});

test('a team that is saved by itself leaves the others what they have', async () => {
  const [queueTotal, queueId] = [3, 1];
  const battleData = [team(1), team(2)];
  // Team 1 is current again, while team 2 comes in with tech 1 and tactic 1. The taps below must
  // not move either of them to team 1.
  CurEmbattleMgr.initEmbattleInfo({ battleScene: 18, battleMode: BATTLE_MODE.ATTACK, battleData, queueTotal, queueId });
  Event.emit(EventKeyEnum.battleCfgCarrierTacticsItem_updateUI);
  Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 1, techId: 1 });
  // The tech tab is still the open one, so its row is tapped before the switch to the tactics.
  tapIn('battleCfgCarrierTech', 0, '_btnSortie');
  await show('tactics', 'battleCfgCarrierTacticsItem');
  tapIn('battleCfgCarrierTacticsItem', 0, '_btnUse');
  expect([team(1), team(2)]).toMatchObject([
    { techId: null, tacticsType: null },
    { techId: 1, tacticsType: 1 },
  ]);
});
