/*
 * Runs one `AssetLoader` against a device whose downloads wait in `held` until a test calls the
 * entry of a file, so each test decides what arrives and when. A test makes its requests, waits
 * until the file names stand in `held`, calls the entries and then looks at what the sprite or
 * skeleton shows. Loader and `held` are shared by all tests, so each uses paths of its own: an
 * asset that is there already would be shown without a download.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { setDevice } from '../../engine/device';
import { Sprite } from '../../engine/draw/Sprite';
import { Node } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { inlinePictures } from '../../engine/text/inlinePictures';
import { SpriteFlip } from '../widgets/pictures/SpriteFlip';
import { AssetLoader } from './AssetLoader';
import { testDevice } from './testDevice';

const loader = new AssetLoader();
const { held } = testDevice;

beforeAll(() => setDevice(testDevice));
afterEach(() => void vi.restoreAllMocks());

/**
 * A real timer, so that promises waiting on a file run to their end. Under fake timers it would
 * not fire by itself, which is why the last test moves the clock instead.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

test('of two requests the newest shows, whichever arrives first', async () => {
  const node = new Node('unit');
  const skeleton = node.addComponent(Skeleton);
  const sprite = new Node('icon').addComponent(Sprite);
  // With 0 an asset is given up in the same call, so `isFreed` can be read below without waiting.
  // It stays 0 for the tests that follow.
  loader.releaseAfter = 0;
  const done: string[] = [];
  for (const path of ['old', 'new']) {
    loader.loadSpineSkeleton(path, skeleton, () => done.push(path));
    loader.loadSpriteFrame(`${path}Icon`, sprite, () => done.push(path));
    // Pictures of one turn would come together.
    await expect.poll(() => [...held.keys()]).toEqual(expect.arrayContaining([`${path}.json`, `${path}Icon.svg`]));
  }
  // The newest arrive first and are shown; the old ones then find another path noted on their
  // target and are let go. The dot in the comparison keeps `new` from also matching `newIcon.svg`.
  for (const path of ['new', 'newIcon', 'old', 'oldIcon']) {
    for (const [file, go] of held) if (file.startsWith(`${path}.`)) go();
    await settle();
  }
  // `new` stands twice in `done`, once for the skeleton and once for the sprite; the replaced
  // requests called nobody.
  expect([skeleton.skeletonData?.path, sprite.spriteFrame?.path, done]).toEqual(['new', 'newIcon', ['new', 'new']]);

  // Only this node holds the skeleton, so showing `next` gives up its last hold.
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
  // Notes the look twice, before the file arrives and after it.
  const bring = async (look: string) => {
    await expect.poll(() => [...held.keys()]).toContain(`${look}.svg`);
    looks.push(face.spriteFrame?.path);
    held.get(`${look}.svg`)!();
    await settle();
    looks.push(face.spriteFrame?.path);
  };
  loader.loadSpriteFrame('calm', face);
  await bring('calm');
  loader.changeSpriteFrame('glad', face);
  await bring('glad');
  // The third entry is the point: `calm` is still there while `glad` is on its way, where
  // `loadSpriteFrame` would have emptied the sprite.
  expect(looks).toEqual([undefined, 'calm', 'calm', 'glad']);
});

test('a picture asked for again replaces what was put there since; a flip card that is gone reports a failure', async () => {
  const arrive = async (path: string) => {
    await expect.poll(() => held.has(`${path}.svg`)).toBe(true);
    held.get(`${path}.svg`)?.();
    await settle();
  };
  const sprite = new Node('icon').addComponent(Sprite);
  loader.loadSpriteFrame('card', sprite);
  await arrive('card');
  const card = sprite.spriteFrame;
  // The last path asked for is still `card`, so only the path kept on the frame itself tells that
  // another picture is showing. The loaded card comes back within the call, hence no wait before
  // the check.
  sprite.spriteFrame = new SpriteFrame('resources', 'kit', 8, 8, null);
  loader.loadSpriteFrame('card', sprite);
  expect([sprite.spriteFrame, card?.path]).toEqual([card, 'card']);

  const flip = new Node('flip').addComponent(SpriteFlip);
  const onFail = vi.fn();
  loader.loadSpriteFrameForSpriteFlip('back', flip, undefined, onFail);
  // The file does arrive, but its card is gone by then, and that too counts as a failure here.
  flip.node.destroy();
  await arrive('back');
  expect(onFail).toHaveBeenCalledOnce();
});

test.each([
  ['at once when somebody tells', 8000, 1],
  ['soon in any case', 15_000, 30_000],
])('what a lost network kept away comes when that is back: %s', async (name, away, until) => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const sprite = new Node('icon').addComponent(Sprite);
  const figure = new Node('unit').addComponent(Skeleton);
  const onFail = vi.fn();
  testDevice.isOffline = true;
  loader.loadSpriteFrame(name, sprite, undefined, onFail);
  loader.loadSpineSkeleton(name, figure);
  const inText = inlinePictures.load(name, new Node('price'));
  // The waits between requests are 5000, 10_000 and 20_000 ms. If each request fails at once, the
  // next after 8000 ms would come at 15_000, so only `bringMissing` can bring it within 1 ms;
  // 30_000 ms outlast even the third wait.
  await vi.advanceTimersByTimeAsync(away);
  testDevice.isOffline = false;
  loader.bringMissing();
  await vi.advanceTimersByTimeAsync(until);
  for (const ending of ['svg', 'json']) held.get(`${encodeURIComponent(name)}.${ending}`)?.();
  await vi.advanceTimersByTimeAsync(1);
  vi.useRealTimers();
  const shown = [sprite.spriteFrame, await inText, figure.skeletonData].map((asset) => asset?.path);
  // Several requests failed, yet `onFail` hears only of the first.
  expect([shown, onFail.mock.calls.length]).toEqual([[name, name, name], 1]);
});
