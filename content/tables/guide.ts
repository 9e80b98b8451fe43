import type { EventKey } from '../../src/foundation/EventKeyEnum';
import { FIRST_UNIT_PIECE, STARTER_CRATE } from '../itemIds';

export interface GuideRow {
  id: number;
  /** Class name of the screen on which the step plays. */
  screen: string;
  /** What it points at: a node of the screen, or a name of GuideNodeMgr. */
  node: string;
  /** Of several such nodes, the one that shows this item. */
  item: number;
  text: string;
  /** What ends the step on the event bus; empty: a tap on the node. */
  end: EventKey | '';
  /** 1: done for good, the next login goes on behind it. */
  keep: 0 | 1;
  /** Plays only while the campaign stands at this thread; 0: whenever it is reached. */
  thread: number;
  /** 1: no battle in the background is settled meanwhile. */
  event: 0 | 1;
  /** Help pages that open instead of a pointing hand. */
  pages: [icon: string, text: string][];
}

const step = (
  id: number,
  screen: string,
  node: string,
  text: string,
  end: GuideRow['end'],
  more: Partial<GuideRow> = {},
): GuideRow => ({ id, screen, node, item: 0, text, end, keep: 0, thread: 0, event: 0, pages: [], ...more });

/** The first fight is won, the second one waits. */
const secondFight = { thread: 10_002 };
const thirdFight = { thread: 10_003 };
/** Here, if not before, whoever has raised one unit only is beaten. */
const ambush = { thread: 10_008 };
/** One of its ways is open only to a captain of whom a camp thinks well. */
const firstBoss = { thread: 10_009 };

/**
 * The first tutorial: a crate to open, a unit to put together, a level to gain, ten units to build, the best of them to
 * take along to the next fight, and what to do then. The last ones wait for their place in the story: who stands where in a
 * fight, what renown is for, and what to do about a defeat.
 */
export const guide: GuideRow[] = [
  step(1, 'basePrefab', '_btnWarehouse', 'ui_guideBag', 'openUIComplete://bagPrefab'),
  step(2, 'bagPrefab', 'bagItem', 'ui_guideCrate', '', { item: STARTER_CRATE }),
  step(3, 'itemUse', '_btnUse', 'ui_guideUse', 'openUIComplete://getItems', { keep: 1, event: 1 }),
  step(4, 'bagPrefab', '_tab3', 'ui_guideFragments', ''),
  step(5, 'bagPrefab', 'bagItem', 'ui_guidePieces', '', { item: FIRST_UNIT_PIECE }),
  step(7, 'itemPiece', '_btnUse', 'ui_guideManual', 'openUIComplete://getItems', { keep: 1, event: 1 }),
  step(8, 'bagPrefab', '_btnClose', 'ui_guideHome', 'closeUI://bagPrefab'),
  step(9, 'basePrefab', '_btnJijia', 'ui_guideUnits', 'openUIComplete://torvikPrefab'),
  step(10, 'torvikPrefab', '_btn_develop', 'ui_guideDevelop', ''),
  step(11, 'torvikPrefab', '_btn_upgrade', 'ui_guideLevel', 'TORVIKHEROUPGRADEEFFECT', { keep: 1 }),
  // Whoever goes straight back to the campaign would miss the first machines.
  step(12, 'mainLinePrefab', '_btnHall', 'ui_guideOrders', '', secondFight),
  step(13, 'basePrefab', '_btn_zhugongneng_niudan', 'ui_guideBuild', 'openUIComplete://buildPrefab', secondFight),
  // Whoever leaves while they are revealed isn't sent to build again.
  step(14, 'buildPrefab', '_wishTen', 'ui_guideDraw', 'updateData', { ...secondFight, keep: 1 }),
  step(15, 'basePrefab', '_btnReversi', 'ui_guideCampaign', 'openUIComplete://mainLinePrefab', secondFight),
  step(16, 'embattle', '_btn_quick_add_hero', 'ui_guideTeam', '', { ...secondFight, keep: 1 }),
  step(17, 'basePrefab', '', '', 'closeUI://guideHelpPrefab', {
    keep: 1,
    pages: [
      ['ui/iconBig/task', 'ui_nextTask'],
      ['ui/iconBig/recharge', 'ui_nextPack'],
      ['ui/iconBig/lock', 'ui_nextLevel'],
    ],
  }),
  step(18, 'embattle', '_drag', 'ui_guidePlaces', 'guide_embattle_move', thirdFight),
  step(19, 'battleEndLose', '_btnUnits', 'ui_guideLost', '', { ...ambush, keep: 1 }),
  step(20, 'mainLinePrefab', '_node_camp1', 'ui_guideRenown', '', { ...firstBoss, keep: 1 }),
  step(21, 'battleEndLose', '_btnUnits', 'ui_guideLost', '', { ...firstBoss, keep: 1 }),
];
