/*
 * Drives the asset loader through `assets` without a network. `answer` puts a function in place of
 * `device.fetch` and notes each address in `asked`, so the tests judge caching, grouping and
 * retries by the requests that went out. The bundles and the limits in `downloads` outlive a test,
 * so both are reset before each one, and a test sets its own limits after that.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { device, NodeDevice, setDevice } from '../device';
import { assets } from './assets';
import { downloads } from './download';

const usual = { ...downloads };
let asked: string[] = [];

function answer(how: (url: string, init?: RequestInit) => Promise<Response>): void {
  device.fetch = (url, init) => {
    asked.push(url);
    return how(url, init);
  };
}

beforeEach(() => {
  setDevice(new NodeDevice());
  // Otherwise `icons` would still be open from the test before, and its `bundle.json` not asked
  // for again.
  assets.releaseAll();
  asked = [];
  // A retry would otherwise wait 6 seconds.
  Object.assign(downloads, usual, { waitMs: 1 });
});
afterEach(() => {
  Object.assign(downloads, usual);
});

const picture = async (url: string) =>
  new Response(url.includes('bundle.json') ? '{}' : '<svg width="30" height="20">');

test('a bundle and its assets are loaded once however many ask, and again after they were let go', async () => {
  answer(picture);
  const [bundle, same] = await Promise.all([assets.loadBundle('icons', '7'), assets.loadBundle('icons', '7')]);
  expect(same).toBe(bundle);
  const [one, two] = await Promise.all([bundle.load('picture', 'a b'), bundle.load('picture', 'a b')]);
  expect([two === one, one.width, one.height]).toEqual([true, 30, 20]);
  // Two users come and one goes, so the count stays at 1 and the next load gets the same asset.
  // The later `decRef` brings it to 0, which frees it and makes the bundle forget it.
  one.addRef().addRef().decRef();
  await bundle.load('picture', 'a b');
  expect(asked).toEqual(['/bundles/icons/bundle.json?V=7', '/bundles/icons/a%20b.svg?V=7']);
  one.decRef();
  expect(await bundle.load('picture', 'a b')).not.toBe(one);
});

test('the pictures of one turn come together, in as few files as addresses allow; a missing one fails alone', async () => {
  const lists: string[][] = [];
  answer(async (url) => {
    const list = new URL(url, 'http://game').searchParams.get('of');
    if (!list) return picture(url);
    lists.push(list.split(','));
    const there = lists.at(-1)!.filter((path) => path !== 'gone');
    return Response.json(Object.fromEntries(there.map((path) => [path, '<svg width="3" height="2">'])));
  });
  const bundle = await assets.loadBundle('icons', '7');
  const long = 'x'.repeat(1000);
  const paths = ['b/c d', 'gone', 'a', `${long}1`, `${long}2`, `${long}3`];
  const frames = await Promise.allSettled(paths.map(async (path) => (await bundle.load('picture', path)).path));
  expect(frames.map(({ status }) => status === 'fulfilled')).toEqual(paths.map((path) => path !== 'gone'));
  // Sorted by path, the lengths add up to 1 + 5 + 4 + 1001 + 1001 = 2012. Another 1001 would pass
  // the limit of 3000, so the last picture goes alone, by its own `.svg` address.
  expect(lists).toEqual([['a', 'b/c d', 'gone', `${long}1`, `${long}2`]]);
  expect(asked.slice(1)).toEqual([
    expect.stringContaining('pictures.json?of=a,b/c%20d,gone,'),
    expect.stringContaining('3.svg?V=7'),
  ]);
});

// The numbers are requests sent and time-outs told. One retry makes two tries, each with its own
// time limit; a 404 becomes a `Refusal`, which ends the loop at once.
test.each<[string, (url: string, init?: RequestInit) => Promise<Response>, number, number]>([
  ['a lost connection is tried again once', () => Promise.reject(new Error('lost')), 2, 0],
  ['a refusal is final', async () => new Response('', { status: 404 }), 1, 0],
  [
    'no answer in time is told',
    (_url, init) =>
      new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('late')))),
    2,
    2,
  ],
])('%s', async (_name, how, tries, timeOuts) => {
  answer(how);
  downloads.timeOutMs = 10;
  const told = vi.fn();
  downloads.onTimeOut = told;
  await expect(assets.loadBundle('icons')).rejects.toThrow();
  expect([asked.length, told.mock.calls.length]).toEqual([tries, timeOuts]);
});

test('no more downloads run at a time than the page wants', async () => {
  let open = 0;
  let most = 0;
  answer(async (url) => {
    most = Math.max(most, ++open);
    await new Promise((resolve) => setTimeout(resolve, 1));
    open--;
    return picture(url);
  });
  downloads.concurrency = 2;
  const bundle = await assets.loadBundle('icons');
  await Promise.all([1, 2, 3, 4, 5].map((n) => bundle.load('raw', `${n}`)));
  // Six requests: `bundle.json` and the five files.
  expect([most, asked.length]).toEqual([2, 6]);
});
