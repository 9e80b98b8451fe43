/*
 * Opens small screens on several layers through the one `LoaderManager` and checks which of them
 * are in sight, which close and which taps get through. The manager and `game.root` are shared, so
 * before each test a new `Canvas` is built and the manager reset, and afterwards the whole tree is
 * destroyed. Most tests open screens with `open`, close them by destroying their node and read the
 * result with `isSeen`.
 */
import { range } from 'es-toolkit';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets/assets';
import { setDevice } from '../../engine/device';
import { Sprite } from '../../engine/draw/Sprite';
import { farewell } from '../../engine/farewell';
import { game } from '../../engine/Game';
import { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { Touch } from '../../engine/touch/TouchEvent';
import { AppMain } from '../AppMain';
import { Wait } from '../dialogs/Wait';
import { EventKeyEnum } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { box, has } from '../layout/pieces';
import { Thor } from '../ui/Thor';
import { LoaderManager } from './LoaderManager';
import { testDevice } from './testDevice';

const loader = LoaderManager.getInstance();

beforeAll(() => {
  AppMain.use({ Loader: () => loader });
  setDevice(testDevice);
  // `a` and `b` block what lies beneath them, `notice` does not. Each has one child with a sprite,
  // which `isSeen` relies on.
  const prefab = (blocks: boolean) => async () => ({
    default: box('screen', { blocks }, [box('picture', { with: has(Sprite) })]),
  });
  assets.addPrefabs({ a: prefab(true), b: prefab(true), notice: prefab(false) });
});

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  game.root.addChild(box('Canvas', {}, [box('_nodeTop'), box('_nodeModal')])());
  loader.reset();
});
afterEach(() => {
  game.root.destroyAllChildren();
  vi.restoreAllMocks();
});

/**
 * Rejects with undefined when the screen is refused or breaks while it is built.
 */
const open = async (path: string, layer: string | Node) => (await loader.promiseLoadPrefab(path, layer)).prefabNode;
/**
 * Both must hold: a screen that is opaque but has its picture switched off is not seen.
 */
const isSeen = (node: Node) => node.opacity === 255 && node.children[0].$Sprite.enabled;

test('a full screen hides what lies beneath it, the home screen included, until it closes', async () => {
  const switches: string[] = [];
  const note = (command: string) => void switches.push(command);
  Event.on(EventKeyEnum.switch_main, note);
  const popup = await open('a', 'Canvas');
  const full = await open('b', 'TopFullScreen');
  const above = await open('a', 'TopNotWait');
  // The full screen hides the popup opened before it, but not the one opened later on a layer
  // above.
  expect([popup, full, above].map(isSeen)).toEqual([false, true, true]);
  full.destroy();
  expect([popup, above].map(isSeen)).toEqual([true, true]);
  // One command for covering and one for uncovering; the other openings and closings send none.
  expect(switches).toEqual(['basePrefab_opacity_0', 'basePrefab_opacity_255']);
  Event.off(EventKeyEnum.switch_main, note);
});

test('a row that leaves a covered screen has its pictures when it is used again', async () => {
  const screen = await open('a', 'TopFullScreen');
  const [row] = screen.children;
  const over = await open('b', 'TopFullScreen');
  // The row is outside the tree when its screen is uncovered, so switching on the pictures below
  // that screen cannot reach it. It must still have its picture once it is back.
  row.removeFromParent();
  over.destroy();
  screen.addChild(row);
  expect(isSeen(screen)).toBe(true);
});

test('a screen that has nothing left to show when it comes into view again closes, and the one beneath it shows', async () => {
  class overPrefab extends Thor {
    updateUI(): void {
      // Closing from within `updateUI` means that one screen goes while another is still being
      // uncovered.
      this.close();
    }
  }
  const build = () => {
    const node = new Node('over');
    node.addComponent(overPrefab);
    return node;
  };
  assets.addPrefabs({ over: async () => ({ default: build }) });
  const lowest = await open('a', 'TopFullScreen');
  const over = await open('over', 'TopFullScreen');
  const highest = await open('b', 'TopFullScreen');
  game.run(0.1);
  // No frame runs between this and the check: `over` must close and `lowest` show within this one
  // call.
  highest.destroy();
  expect([over.isValid, isSeen(lowest)]).toEqual([false, true]);
});

test('a second tap in haste does not reach what stood beneath a popup; the way back may be tapped fast', async () => {
  const taps: string[] = [];
  const listen = (node: Node, name: string) => {
    // The touch at 0, 0 needs an area to hit.
    node.width = node.height = 100;
    node.on(Touch.end, () => taps.push(name));
  };
  const tap = () => {
    game.touch.begin(1, { x: 0, y: 0 });
    game.touch.end(1, { x: 0, y: 0 });
  };
  for (const layer of ['Canvas', 'TopFullScreen']) {
    listen(await open('b', 'TopFullScreen'), 'beneath');
    const above = await open('a', layer);
    // A layer may also be a node; here the screen opens on `above` itself.
    if (layer === 'TopFullScreen') await open('b', above);
    listen(above, layer);
    above.once(Touch.end, () => above.destroy());
    game.run(1);
    // Both taps fall into the same frame. The first closes `above`; the second is swallowed after
    // a popup on `Canvas`, but reaches `beneath` after a full screen. So the first round adds one
    // entry and the second adds two.
    for (let times = 0; times < 2; times++) tap();
    game.run(1);
  }
  expect(taps).toEqual(['Canvas', 'TopFullScreen', 'beneath']);

  // A screen that does not block lets the tap through while it is open, and its closing holds back
  // no tap either.
  const notice = await open('notice', 'Canvas');
  tap();
  notice.destroy();
  tap();
  expect(taps.slice(3)).toEqual(['beneath', 'beneath']);
});

test('no tap reaches a popup before its first picture', async () => {
  const popup = await open('a', 'Canvas');
  popup.width = popup.height = 100;
  const onTap = vi.fn();
  popup.on(Touch.end, onTap);
  // The check stands before each tap, so the first two, with a frame after each, must have had no
  // effect. Only the third, after two frames, counts.
  for (const x of [45, 45, -45]) {
    expect(onTap).not.toHaveBeenCalled();
    game.touch.begin(1, { x, y: 0 });
    game.touch.end(1, { x, y: 0 });
    game.run(1 / 60);
  }
  expect(onTap).toHaveBeenCalledOnce();
});

test('a popup that a full screen covers while it fades in shows when that screen closes', async () => {
  const popup = await open('a', 'Canvas');
  popup.opacity = 0;
  tween(popup).to(0.2, { opacity: 255 }).start();
  game.run(0.1);
  const full = await open('b', 'TopFullScreen');
  // The fade would end now, while the popup is covered. Its opacity must not bring the popup into
  // sight, yet must be full as soon as the cover goes.
  game.run(0.2);
  expect(isSeen(popup)).toBe(false);
  full.destroy();
  expect(isSeen(popup)).toBe(true);
});

test('the same screen does not open twice in a row; a full screen replaces its older copy, with the popup over that', async () => {
  const first = await open('a', 'TopFullScreen');
  // Refused, since the same screen is already on top; with the popup in between, the later opening
  // is accepted.
  await expect(open('a', 'TopFullScreen')).rejects.toBeUndefined();
  const popup = await open('b', 'Canvas');
  const emit = vi.spyOn(Event, 'emit');
  const second = await open('a', 'TopFullScreen');
  // The older copy closes while the new one covers everything, so the home screen must not be told
  // to show in between.
  expect(emit).not.toHaveBeenCalledWith(EventKeyEnum.switch_main, 'basePrefab_opacity_255');
  expect([first, popup, second].map((node) => node.isValid)).toEqual([false, false, true]);
  // The closing of the older copy must not wipe out the note that `a` is open, or the next request
  // would be let in.
  expect(loader.isOpenPrefab('a')).toBe(true);
  await expect(open('a', 'TopFullScreen')).rejects.toBeUndefined();
});

test('a screen that breaks on its way in leaves nobody behind the mask', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const build = () => {
    throw new Error('no way in');
  };
  assets.addPrefabs({ broken: async () => ({ default: build }) });
  await expect(open('broken', 'TopFullScreen')).rejects.toBeUndefined();
  // After the failure the mask is gone, the path does not count as open, and the error was told
  // once.
  expect([Wait.isShown, loader.isOpenPrefab('broken'), told.mock.calls.length]).toEqual([false, false, 1]);
});

test('while the last screen stays in sight, a mask keeps taps from the one that waits for its pictures', async () => {
  const show = vi.spyOn(farewell, 'show');
  const screen = await open('a', 'TopFullScreen');
  // The second argument given to `farewell.show` is the question whether the last screen may go;
  // the test asks it by hand.
  const isOver = show.mock.lastCall![1]!;
  loader.loadSpriteFrame('slow', screen.children[0].getComponent(Sprite));
  await expect.poll(() => testDevice.held.has('slow.svg')).toBe(true);
  // Asks five times in a row and is true if a single answer was yes.
  const frames = () => range(5).map(isOver).includes(true);
  // `frames` has to run first, for `Wait.isShown` is read after those five answers.
  expect([frames(), Wait.isShown]).toEqual([false, true]);
  testDevice.held.get('slow.svg')!();
  // The picture arrives through promises, so the answer changes only some turns later, and the
  // mask goes with it.
  await expect.poll(() => [frames(), Wait.isShown]).toEqual([true, false]);
});
