/*
 * Runs the bar inside a started test client, with three bare screens in place of the big ones. The
 * tests follow a tap from the bar to the loader and on to the closing of the old screen, then the
 * binding of badges and the quick-entry tab. Spies replace running battles, counts and locks where
 * a test needs a certain answer.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { connectorHelper } from '../../net/connection/connectorHelper';
import { quickEntryPrefab } from '../quickEntry/quickEntryPrefab';
import bar, { navigationPrefab } from './navigationPrefab';

/**
 * `path('pve')` gives `mainScene/prefabs/pvePrefab/pvePrefab`, the same path that the table of
 * areas builds, so a tap finds the bare screen.
 */
const path = (name: string) => `mainScene/prefabs/${name}Prefab/${name}Prefab`;
let client: Awaited<ReturnType<typeof startTestClient>>;

/** A screen with nothing but its bar. */
const hub = (name: string, toggle: string) => {
  class Hub extends Thor {
    /**
     * The class is made anew for each screen but is called `Hub` in all of them, so the name has
     * to come from here.
     */
    static override get className() {
      return name;
    }
    override start(): void {
      // Does what an owning screen must do: tell its bar which toggle is its own.
      this.node.getComponentsInChildren(navigationPrefab)[0].switch(toggle);
    }
  }
  return { [path(name)]: async () => ({ default: screen(Hub, [bar]) }) };
};

/**
 * Far enough for the toggles tapped here to be open; a locked one would not lead to its screen.
 */
const farOn = { level: 60, threadId: 10_030 };

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', farOn);
  // Has to come before the first `open`, which looks the screens up by these paths.
  assets.addPrefabs({ ...hub('pve', '_btnPve'), ...hub('pvp', '_btnPvp'), ...hub('mainLine', '_btnReversi') });
});
afterAll(() => client.stop());

const top = () => AppMain.Invoke.Loader.getNodeTop()!.children.map(({ name }) => name);
const marked = (screen: Node) =>
  ['_btnPve', '_btnPvp', '_btnHall'].filter((name) => screen.find(name)!.$Toggle.isChecked);

test('a toggle opens its screen in place of the one it stands on and its popups, and every bar marks its own', async () => {
  const pve = await client.open(path('pve'));
  await client.open(path('friend'), 'Canvas');
  expect(marked(pve)).toEqual(['_btnPve']);
  game.touch.tap(pve.find('_btnPvp')!);
  // The new screen is still loading, and the tap alone must not have moved the mark.
  expect(marked(pve)).toEqual(['_btnPve']);
  await client.pass(() => top().includes('pvp'));
  // One more round after the new screen has appeared, before the list of open ones is read.
  await client.pass(() => true);
  expect(top()).toEqual(['pvp']);
  expect(marked(AppMain.Invoke.Loader.findPrefabNode(path('pvp'))!)).toEqual(['_btnPvp']);
});

test('a campaign battle that still runs keeps the campaign closed', async () => {
  const pve = await client.open(path('pve'));
  const runs = vi.spyOn(BattlingDataMgr, 'checkBackBattling').mockReturnValue(true);
  // Only watches: the real load still runs, which is why the test waits for the campaign at its
  // end.
  const load = vi.spyOn(AppMain.Invoke.Loader, 'loadPrefab');
  game.touch.tap(pve.find('_btnReversi')!);
  expect(load).not.toHaveBeenCalled();
  runs.mockReturnValue(false);
  game.touch.tap(pve.find('_btnReversi')!);
  expect(load.mock.lastCall![0]).toBe(path('mainLine'));
  load.mockRestore();
  await client.pass(() => top().includes('mainLine'));
});

test('badges are bound once a bar, and only for a player who is logged in', () => {
  const node = bar();
  // Set before the bar is added, because a bar tries to bind as soon as it loads.
  connectorHelper.bLogin = false;
  game.root.addChild(node);
  const bind = vi.spyOn(node.find('_btnMujian')!.$Reminder, 'refreshReminder');
  expect(bind).not.toHaveBeenCalled();
  connectorHelper.bLogin = true;
  // The first login binds the badges and the second finds the bar's flag set.
  for (let login = 0; login < 2; login++) Event.emit(EventKeyEnum.login_succ);
  expect(bind).toHaveBeenCalledTimes(1);
  node.destroy();
});

test('the quick-entry tab loads one menu, and its dot follows the last counts of what is open', async () => {
  const pve = await client.open(path('pve'));
  quickEntryPrefab.openQuickEntryView('pve', pve);
  await client.pass(() => quickEntryPrefab.quickEntryNodeList.has('pve'));
  await client.pass(() => true);
  const tab = quickEntryPrefab.quickEntryNodeList.get('pve')!;
  // Three taps in a row, before the menu has had time to load, must still leave a single child
  // under `_node_jump`.
  for (let tap = 0; tap < 3; tap++) game.touch.tap(tab.find('_img_mu_right')!);
  await client.pass(() => tab.find('_torvik'));
  expect([tab.find('_node_jump')!.active, tab.find('_node_jump')!.children.length]).toEqual([true, 1]);

  // The dot is counted anew on this event, so it is sent before each look.
  const dot = () => {
    Event.emit(EventKeyEnum.QUICKENTRYPREFAB);
    return tab.find('_img_red')!.active;
  };
  const counts = vi.spyOn(ReminderProxy, 'getRegisteredCmdsCount').mockReturnValue(0);
  expect(dot()).toBe(false);
  for (const kind of [Kind.HANDBOOKPREFABALLNEWHERO, Kind.TradeServer]) {
    // Only the kind under test counts 1 and the others 0, so the dot can't be lit by a neighbour.
    counts.mockImplementation((asked) => Number(asked === kind));
    expect(dot()).toBe(true);
  }
  // The last kind still counts 1 here, so it is the closed lock alone that puts the dot out.
  const locks = vi.spyOn(UnlockManager.getInstance(), 'isUnlockByCfgId').mockReturnValue(false);
  expect(dot()).toBe(false);
  locks.mockRestore();
  quickEntryPrefab.closeQuickEntryView('pve');
  expect(tab.isValid).toBe(false);
});
