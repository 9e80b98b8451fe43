import { range } from 'es-toolkit';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets/assets';
import { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { NodeDevice, setDevice } from '../../engine/device';
import { Sprite } from '../../engine/draw/Sprite';
import { farewell } from '../../engine/farewell';
import { game } from '../../engine/Game';
import { Node } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../AppMain';
import { Wait } from '../dialogs/Wait';
import { EventKeyEnum } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { box, has } from '../layout/pieces';
import { SpriteFlip } from '../widgets/SpriteFlip';
import { LoaderManager } from './LoaderManager';

const loader = LoaderManager.getInstance();
/** Answers that wait for the test to let them go, by the file's path. */
const held = new Map<string, () => void>();
let isOffline = false;

beforeAll(() => {
  AppMain.use({ Loader: () => loader });
  const machine = new NodeDevice();
  machine.fetch = async (url) => {
    if (isOffline) throw new TypeError('Failed to fetch');
    if (url.endsWith('bundle.json')) return new Response('{}');
    await new Promise<void>((go) => held.set(url.replace('/bundles/resources/', ''), go));
    const picture = '<svg width="8" height="8">';
    const data = { bones: [], slots: [], animations: {} };
    return new Response(url.endsWith('.svg') ? picture : JSON.stringify({ data, picture }));
  };
  setDevice(machine);
  const picture = () => box('screen', {}, [box('picture', { with: has(Sprite) })])();
  assets.addPrefabs({ a: async () => ({ default: picture }), b: async () => ({ default: picture }) });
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

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const open = async (path: string, layer: string) => (await loader.promiseLoadPrefab(path, layer)).prefabNode;
const isSeen = (node: Node) => node.opacity === 255 && node.children[0].getComponent(Sprite)!.enabled;

test('a full screen hides what lies beneath it, the home screen included, until it closes', async () => {
  const switches: string[] = [];
  const note = (command: string) => void switches.push(command);
  Event.on(EventKeyEnum.switch_main, note);
  const popup = await open('a', 'Canvas');
  const full = await open('b', 'TopFullScreen');
  const above = await open('a', 'TopNotWait');
  expect([popup, full, above].map(isSeen)).toEqual([false, true, true]);
  full.destroy();
  expect([popup, above].map(isSeen)).toEqual([true, true]);
  expect(switches).toEqual(['basePrefab_opacity_0', 'basePrefab_opacity_255']);
  Event.off(EventKeyEnum.switch_main, note);
});

test('a popup that a full screen covers while it fades in shows when that screen closes', async () => {
  const popup = await open('a', 'Canvas');
  popup.opacity = 0;
  tween(popup).to(0.2, { opacity: 255 }).start();
  game.run(0.1);
  const full = await open('b', 'TopFullScreen');
  game.run(0.2);
  expect(isSeen(popup)).toBe(false);
  full.destroy();
  expect(isSeen(popup)).toBe(true);
});

test('the same screen does not open twice in a row; a full screen replaces its older copy', async () => {
  const first = await open('a', 'TopFullScreen');
  await expect(open('a', 'TopFullScreen')).rejects.toBeUndefined();
  await open('b', 'Canvas');
  const emit = vi.spyOn(Event, 'emit');
  const second = await open('a', 'TopFullScreen');
  expect(emit).not.toHaveBeenCalledWith(EventKeyEnum.switch_main, 'basePrefab_opacity_255');
  expect([first.isValid, second.isValid, loader.isOpenPrefab('a')]).toEqual([false, true, true]);
  await expect(open('a', 'TopFullScreen')).rejects.toBeUndefined();
});

test('a screen that breaks on its way in leaves nobody behind the mask', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const build = () => {
    throw new Error('no way in');
  };
  assets.addPrefabs({ broken: async () => ({ default: build }) });
  await expect(open('broken', 'TopFullScreen')).rejects.toBeUndefined();
  expect([Wait.isShown, loader.isOpenPrefab('broken'), told.mock.calls.length]).toEqual([false, false, 1]);
});

test('while the last screen stays in sight, a mask keeps taps from the one that waits for its pictures', async () => {
  const show = vi.spyOn(farewell, 'show');
  const screen = await open('a', 'TopFullScreen');
  const isOver = show.mock.lastCall![1]!;
  loader.loadSpriteFrame('slow', screen.children[0].getComponent(Sprite));
  await vi.waitFor(() => expect(held.has('slow.svg')).toBe(true));
  const frames = () => range(5).map(isOver).includes(true);
  expect([frames(), Wait.isShown]).toEqual([false, true]);
  held.get('slow.svg')!();
  await vi.waitFor(() => expect([frames(), Wait.isShown]).toEqual([true, false]));
});

test('of two requests the newest shows, whichever arrives first', async () => {
  const node = new Node('unit');
  const skeleton = node.addComponent(Skeleton);
  const sprite = new Node('icon').addComponent(Sprite);
  loader.releaseAfter = 0;
  const done: string[] = [];
  for (const path of ['old', 'new']) {
    loader.loadSpineSkeleton(path, skeleton, () => done.push(path));
    loader.loadSpriteFrame(`${path}Icon`, sprite, () => done.push(path));
    // Pictures of one turn would come together.
    await vi.waitFor(() =>
      expect([...held.keys()]).toEqual(expect.arrayContaining([`${path}.json`, `${path}Icon.svg`])),
    );
  }
  for (const path of ['new', 'newIcon', 'old', 'oldIcon']) {
    for (const [file, go] of held) if (file.startsWith(`${path}.`)) go();
    await settle();
  }
  expect([skeleton.skeletonData?.path, sprite.spriteFrame?.path, done]).toEqual(['new', 'newIcon', ['new', 'new']]);

  const before = skeleton.skeletonData!;
  loader.loadSpineSkeleton('next', skeleton);
  await settle();
  for (const [file, go] of held) if (file.startsWith('next.')) go();
  await settle();
  expect([skeleton.skeletonData?.path, before.isFreed]).toEqual(['next', true]);
});

test('a face that changes keeps its last look until the new one is there', async () => {
  const face = new Node('face').addComponent(Sprite);
  const looks: (string | undefined)[] = [];
  const bring = async (look: string) => {
    await vi.waitFor(() => expect([...held.keys()]).toContain(`${look}.svg`));
    looks.push(face.spriteFrame?.path);
    held.get(`${look}.svg`)!();
    await settle();
    looks.push(face.spriteFrame?.path);
  };
  loader.loadSpriteFrame('calm', face);
  await bring('calm');
  loader.changeSpriteFrame('glad', face);
  await bring('glad');
  expect(looks).toEqual([undefined, 'calm', 'calm', 'glad']);
});

test('a picture asked for again replaces what was put there since; a flip card that is gone reports a failure', async () => {
  const arrive = async (path: string) => {
    await vi.waitFor(() => expect(held.has(`${path}.svg`)).toBe(true));
    held.get(`${path}.svg`)?.();
    await settle();
  };
  const sprite = new Node('icon').addComponent(Sprite);
  loader.loadSpriteFrame('card', sprite);
  await arrive('card');
  const card = sprite.spriteFrame;
  sprite.spriteFrame = new SpriteFrame('resources', 'kit', 8, 8, null);
  loader.loadSpriteFrame('card', sprite);
  expect([sprite.spriteFrame, card?.path]).toEqual([card, 'card']);

  const flip = new Node('flip').addComponent(SpriteFlip);
  const onFail = vi.fn();
  loader.loadSpriteFrameForSpriteFlip('back', flip, undefined, onFail);
  flip.node.destroy();
  await arrive('back');
  expect(onFail).toHaveBeenCalledOnce();
});

test('a picture that a lost network kept away comes as soon as the network is back', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const sprite = new Node('icon').addComponent(Sprite);
  const onFail = vi.fn();
  isOffline = true;
  loader.loadSpriteFrame('late', sprite, undefined, onFail);
  await vi.advanceTimersByTimeAsync(15_000);
  isOffline = false;
  await vi.advanceTimersByTimeAsync(30_000);
  held.get('late.svg')?.();
  await vi.advanceTimersByTimeAsync(1);
  vi.useRealTimers();
  expect([sprite.spriteFrame?.path, onFail.mock.calls.length]).toEqual(['late', 1]);
});
