/*
 * Checks where jumps lead, when they are refused and which screens they close. A small loader puts
 * a node under `top` for each opened screen and notes parent and path in `opened`, while the
 * `Shop` component notes in `calls` what happens to it. Screens open at once, but their components
 * start with the next `game.tick`, so tests of methods and taps have to tick first. Toasts and
 * errors are read from spies.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import { Component } from '../../engine/node/Component';
import { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { logger } from '../../foundation/tools/logger';
import type { GuildRecord } from '../../guild/GuildRecord';
import { useStores } from '../testStores';
import { JumpManager } from './JumpManager';

const row = (id: number, prefabPath: string, more = {}) => ({ id, prefabPath, parentType: 'TopFullScreen', ...more });

/** The loader's part that jumps use: screens open at once and know their path. */
const top = new Node('_nodeTop');
// `getCurUIList` reads the children of this node, so they are what counts as open.
game.root.addChild(top);
const opened: string[] = [];
const loader = {
  getNodeTop: () => top,
  findPrefabNode: (path: string) => top.children.find((node) => node.name === path) ?? null,
  isShowPrefabNode: (path: string) => loader.findPrefabNode(path) !== null,
  endScreen: (node: Node) => node.destroy(),
  loadPrefab(path: string, parent: string, onOk?: (node: Node) => void) {
    opened.push(`${parent} ${path}`);
    const node = new Node(path);
    node.addComponent(Shop);
    top.addChild(node);
    onOk?.(node);
  },
};

const calls: unknown[][] = [];
/**
 * Its `className` is what the rows give as `componentName`, and `$ui` is where `runTarget` looks
 * up the node to tap.
 */
class Shop extends Component {
  static override get className() {
    return 'shopPrefab';
  }
  $ui = { _btnBuy: new Node('_btnBuy') };

  /**
   * The button gets its listener here, so a tap sent before the start would go unheard.
   */
  override start() {
    calls.push(['start']);
    this.node.addChild(this.$ui._btnBuy);
    this.$ui._btnBuy.on(Touch.end, (event) => calls.push(['tap', event.jumpUI, event.simulate_click]));
  }

  setData(...args: unknown[]) {
    calls.push(args);
  }
}

/**
 * Rows 11, 13 and 50 are wrong on purpose: broken JSON, a component that the screen lacks, and an
 * empty path. Rows 42 and 43 have the ids that `filterJumpId` refuses by rules of their own.
 */
const { userData, guildData } = useStores(
  {
    jump: [
      ...['A', 'B', 'C', 'D', 'E'].map((path, index) => row(index + 1, path)),
      row(10, 'shop', { componentName: 'shopPrefab', funName: 'setData', funParams: '[1,"a"]', parentType: '0' }),
      row(11, 'shop', { componentName: 'shopPrefab', funName: 'setData', funParams: '[1,' }),
      row(12, 'shop', { componentName: 'shopPrefab', clickNodeName: '_btnBuy', funName: 'setData' }),
      row(13, 'shop', { componentName: 'other' }),
      row(20, 'locked', { unlock_id: 5 }),
      row(30, 'cmdOpen://guildAdventure '),
      row(31, 'cmdOpen://shop,3'),
      row(42, 'events'),
      row(43, 'cmdOpen://guild'),
      row(50, ''),
    ],
    unlock: [{ id: 5, level: 9, chapter: [], text: 'unlock_level' }],
    guildConfig: [{ id: 'adventure_unlock_lv', value: [3] }],
  },
  { Loader: () => loader as never },
);

/**
 * `jump` asks for the prefab before it opens anything, so without this the made-up paths would be
 * turned away.
 */
const hasScreen = vi.spyOn(assets, 'hasPrefab').mockReturnValue(true);
const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
vi.spyOn(logger, 'log').mockImplementation(() => {});
vi.spyOn(logger, 'warn').mockImplementation(() => {});

// `jumpUIList` is static and outlives a test. `opened` and `calls` are emptied in place, because
// the loader and `Shop` write to these very arrays.
beforeEach(() => {
  top.destroyAllChildren();
  JumpManager.jumpUIList = [];
  opened.length = 0;
  calls.length = 0;
  toast.mockClear();
  error.mockClear();
});

const open = () => top.children.map(({ name }) => name);

test('the fifth of five jumps closes the screens that three others cover', () => {
  for (const id of [1, 2, 3, 4]) JumpManager.jump(id);
  expect(open()).toEqual(['A', 'B', 'C', 'D']);
  // Four screens are open. The snapshot [A] is closed, as 4 is more than 1 + 2. That leaves just B
  // alive in [A, B], and then just C in [A, B, C], so both go the same way. D was in no snapshot
  // yet and stays.
  JumpManager.jump(5);
  expect(open()).toEqual(['D', 'E']);
});

test('a screen that is open already opens anew', () => {
  JumpManager.jump(1);
  // Kept to tell the old node from the new one, since both have the same name.
  const [before] = top.children;
  JumpManager.jump(1);
  expect(open()).toEqual(['A']);
  expect(before.isValid).toBe(false);
});

test('whoever jumps leaves the battle on the stage, also by a command', () => {
  const leave = vi.fn();
  Event.on(EventKeyEnum.battleMain_destroy, leave);
  JumpManager.jump(1);
  JumpManager.jump(31);
  JumpManager.cmdOpen('guild');
  Event.off(EventKeyEnum.battleMain_destroy, leave);
  // One each: a jump to a command leaves the event to `cmdOpen` and doesn't emit it a second time.
  expect(leave).toHaveBeenCalledTimes(3);
});

test.each([
  ['the unlock condition', 20, ['unlock_level', ['9']]],
  ['a limited event must run', 42, ['5_jumpFailLimitTimeActivity']],
  ['a guild is needed', 43, ['5_notGuild']],
])('a refused jump tells why and opens nothing: %s', (_, id, text) => {
  JumpManager.jump(id);
  expect(toast.mock.calls).toEqual([text]);
  // Refusals come before the snapshot is taken, so the list of jumps stays empty too.
  expect([opened, JumpManager.jumpUIList]).toEqual([[], []]);
});

test('a place that this build lacks is closed, and a jump there leaves everything open', () => {
  JumpManager.jump(1);
  hasScreen.mockImplementation((path) => path !== 'mainScene/prefabs/shopPrefab/shopPrefab');
  // Row 31 is a command, which `screenOf` resolves to the shop's path. Row 20 has its screen but
  // not its level, so it gives the unlock text.
  expect([1, 20, 31].map((id) => JumpManager.lockOf(id)?.string)).toEqual([undefined, 'unlock_level', 'ui_notOpen']);
  JumpManager.jump(31);
  expect([open(), toast.mock.calls]).toEqual([['A'], [['ui_notOpen']]]);
  // `beforeEach` doesn't restore this spy.
  hasScreen.mockReturnValue(true);
});

test('an id without a target does nothing', () => {
  // The first three are falsy and end at once; 50 has an empty path, and 999 has no row.
  for (const id of [0, '', null, 50, 999]) JumpManager.jump(id);
  expect([opened, JumpManager.jumpUIList]).toEqual([[], []]);
});

test('the opened screen starts, then runs what the jump asks for', () => {
  JumpManager.jump(10);
  // Parent type '0' stands for the Canvas. The method hasn't run yet, because `armTarget` hangs it
  // behind the component's `start`.
  expect([opened, calls]).toEqual([['Canvas shop'], []]);
  game.tick(0.1);
  expect(calls).toEqual([['start'], [1, 'a']]);
  JumpManager.jump(12);
  game.tick(0.1);
  // Row 12 names both a node and a method. The node wins: the button is tapped and `setData` isn't
  // called.
  expect(calls.slice(2)).toEqual([['start'], ['tap', true, true]]);
});

test('a wrong row is an error in the log, and the screen stays', () => {
  // Both rows share a path, so jump 13 closes the screen of jump 11 before it has started, and the
  // broken parameters of 11 are never parsed. The missing component of 13 is logged as soon as its
  // screen opens.
  for (const id of [11, 13]) JumpManager.jump(id);
  game.tick(0.1);
  expect(error.mock.calls.map(([text]) => text)).toEqual([
    'jump.id:13,  prefabPath:shop,  componentName:other is null',
  ]);
  expect(open()).toEqual(['shop']);
  JumpManager.jump(11);
  game.tick(0.1);
  expect(error.mock.calls.at(-1)?.[0]).toBe(
    'jump.id:11,  prefabPath:shop,  componentName:shopPrefab, funName:setData, funParams parse error',
  );
});

test('the guild adventure needs a guild of its level', () => {
  // The command in row 30 ends with a space, which `readCommand` trims. Without a guild it leads
  // to the guild list.
  JumpManager.jump(30);
  expect(opened).toEqual(['TopFullScreen mainScene/prefabs/guildPrefab/guildListPrefab']);
  userData.getUserInfo().guildId = 8;
  guildData.setData({ guildId: 8, level: 2 } as GuildRecord);
  JumpManager.jump(30);
  // Level 2 is below the needed 3, so the toast names that level and nothing more opens.
  expect(toast.mock.calls).toEqual([['9_guild_41', ['3']]]);
  guildData.setData({ guildId: 8, level: 3 } as GuildRecord);
  JumpManager.jump(30);
  // The first entry is the guild list from above. The hall comes before the adventure, which is
  // loaded from the hall's callback and lies on the Canvas.
  expect(opened.slice(1)).toEqual([
    'TopFullScreen mainScene/prefabs/guildPrefab/guildPrefab',
    'Canvas mainScene/prefabs/guildPrefab/guildAdventure/guildAdventurePrefab',
  ]);
});

test('the shop opens on a tab', () => {
  JumpManager.jump(31);
  expect(opened).toEqual(['TopFullScreen mainScene/prefabs/shopPrefab/shopPrefab']);
  // The text '3' after the comma arrives as a number. No tick has passed, so `start` isn't among
  // the calls.
  expect(calls).toEqual([[3]]);
});
