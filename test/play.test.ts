/*
 * Plays the game in a real browser, with touches, a lost network, a phone's keyboard and notch
 * brought about through Playwright and the DevTools protocol. The tests share one page and run in
 * order, and some go on from what the one before has left open. Those that need a browser set up
 * differently, or one that may break, open a page of their own and close it. Functions handed to
 * evaluate or waitForFunction run inside the page, so they see its globals and their arguments but
 * none of the variables here.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Viewport3D } from '../src/engine/space/Viewport3D';
import type { EditBox } from '../src/engine/ui/EditBox';
import type { AppConst } from '../src/foundation/settings/AppConst';
import { PlayedGame } from '../tools/PlayedGame';

let game: PlayedGame;

beforeAll(async () => {
  game = await PlayedGame.open({ frameRate: 12 });
}, 120_000);

// If opening failed, there is nothing to close.
afterAll(() => game?.close());

/** How much gold the client knows of. */
const gold = () => game.page.evaluate(() => globalThis.AppMain.Bag.getPropertyCount(2));

/** Its script reads the device while it loads, so the device has to be there first. */
test('the page knows which build it is', async () => {
  await game.find('_btnLogin');
  const name = () => (globalThis as { AppConst?: typeof AppConst }).AppConst?.PLATFORM_NAME;
  expect(await game.page.evaluate(name)).toBe('web-mobile-test-lan');
  // Else each start would build it anew.
  const { version } = await (await fetch(`${game.server.url}/bundles/resources/bundle.json`)).json();
  // The build named in the page must be the version of the bundle that the server hands out.
  expect(await game.page.locator('[name=build]').getAttribute('content')).toBe(version);
}, 60_000);

test('a page begins anew after a file of script was lost, also while another one hangs', async () => {
  // A new page straight from the browser has its own context, so the lost files don't touch the
  // shared game.
  const page = await game.page.context().browser()!.newPage();
  await page.route('**/assets/engine-*', (route) => route.abort());
  // A handler that neither answers nor aborts leaves the request hanging.
  await page.route('**/assets/client-*', () => {});
  // Waits for no more than the first bytes, since with a hanging script the load might never
  // finish.
  await page.goto(game.server.url, { waitUntil: 'commit' });
  // The first navigation is over by now, so this one can only be the page starting itself again.
  await page.waitForEvent('framenavigated', { timeout: 30_000 });
  await page.close();
}, 60_000);

test('in a browser, a new player takes command, sells something, and finds it sold after a reload', async () => {
  await game.enter();
  const before = await gold();
  await game.tap('_btnWarehouse');
  // The first thing is chosen already. The best ones come first, and of those a sale asks again.
  await game.tap('_btnMax');
  await game.tap('_btnSell');
  await game.tapUntil('_btnR', 'getItems');
  // Beside the icons, which would tell about their items. Rewards stay for a moment, whatever is tapped.
  while (await game.isShown('getItems')) {
    await game.page.mouse.click(640, 650);
    await game.page.waitForTimeout(200);
  }
  const after = await gold();
  expect(after).toBeGreaterThan(before);

  await game.comeBackAfter(0);
  // The same sum after coming back shows that the sale was kept beyond the page that made it.
  expect(await gold()).toBe(after);
  expect(game.errors).toEqual([]);
}, 90_000);

test('a screen whose code a lost network kept away opens when it is asked for again', async () => {
  const path = 'mainScene/prefabs/settingPrefab/settingPrefab';
  const code = '**/assets/home-*.js';
  // A screen may also refuse to open because the list of screens isn't there yet. Only a refusal
  // after its code was asked for shows what a lost file does, so the loop below runs until then.
  let isAskedFor = false;
  let isLost = true;
  await game.page.route(code, (route) => {
    isAskedFor = true;
    return isLost ? route.abort() : route.continue();
  });
  // Drops the code that is already in memory; otherwise it would not be fetched again.
  await game.page.reload();
  await game.find('_btnLogin');
  // The list of screens comes while the login screen shows.
  do await expect(game.openPrefab(path)).rejects.toThrow("doesn't open");
  while (!isAskedFor);
  isLost = false;
  // The failed load must not be remembered: asking again has to fetch the code anew.
  await vi.waitFor(() => game.openPrefab(path), { timeout: 60_000, interval: 500 });
}, 90_000);

test('on a phone held upright the game lies on its side, and taps find what they mean', async () => {
  const { page } = game;
  await page.setViewportSize({ width: 390, height: 844 });
  // The canvas is 844 wide in a window of 390, so it has been turned on its side.
  await page.waitForFunction(() => document.querySelector('canvas')?.clientWidth === 844);
  // Closes the settings that the test before has left open. They go only if the tap was turned
  // along with the picture.
  await game.tap('_btnClose');
  await game.gone('settingPrefab');
  // The tests that follow count on the wide window.
  await page.setViewportSize({ width: 1280, height: 720 });
});

test('Escape leads back, as "back" does on a phone', async () => {
  // The first Escape brings up the question, the second takes it away again.
  for (const next of ['find', 'gone'] as const) {
    await game.page.keyboard.press('Escape');
    await game[next]('Confirm');
  }
});

test('what an input method writes reaches an edit box whole, while the window changes beneath it', async () => {
  const { page } = game;
  await game.openPrefab('testScene/prefabs/layoutPieces');
  await game.tap('_editName');
  const field = page.locator('#game input');
  await field.waitFor();

  const browser = await page.context().newCDPSession(page);
  // Five letters still being composed, with the caret at their end; nothing is final yet.
  await browser.send('Input.imeSetComposition', { text: 'zhong', selectionStart: 5, selectionEnd: 5 });
  // A lower window, on a screen with finer pixels.
  await browser.send('Emulation.setDeviceMetricsOverride', {
    width: 1280,
    height: 600,
    deviceScaleFactor: 2,
    mobile: false,
  });
  // 600 high at two pixels each makes 1200, so the canvas has taken on the new window.
  await page.waitForFunction(() => document.querySelector('canvas')?.height === 1200);
  // The field follows the box with the next frame.
  const apart = async () => {
    const box = (await field.boundingBox())!;
    const { x, y } = await game.find('_editName');
    // The distance between the middle of the real input field and the box drawn on the canvas,
    // zero when they cover each other.
    return Math.hypot(box.x + box.width / 2 - x, box.y + box.height / 2 - y);
  };
  await expect.poll(apart).toBeLessThan(2);

  // Ends the composition. The two characters must replace the five letters, not stand after them.
  await browser.send('Input.insertText', { text: '中文' });
  await page.keyboard.press('Enter');
  await field.waitFor({ state: 'detached' });
  const typed = await page.evaluate(() => {
    const node = [...globalThis.AppMain.Loader.getNodeTop()!.walk()].find(({ name }) => name === '_editName');
    return node?.getComponent<EditBox>('EditBox')?.string;
  });
  expect(typed).toBe('中文');
}, 60_000);

test('the keyboard of a phone takes no tap along as it goes', async () => {
  // The keyboard takes 360 - 170 = 190 of the height, the same 190 by which the page is moved
  // further down.
  const [open, typing] = [360, 170].map((height) => ({ width: 640, height }));
  const page = await game.page.context().browser()!.newPage({ viewport: open, hasTouch: true, userAgent: 'Android' });
  await page.goto(game.server.url);
  const field = page.locator('#game input');
  const edit = async (name: string) => {
    // Called again and again while the page loads, so each step may still find nothing. It is done
    // once the box is being edited.
    const focus = (name: string) => {
      const scene = globalThis.AppMain?.Loader?.getNodeTop()?.parent;
      const box = [...(scene?.walk() ?? [])].find((node) => node.name === name)?.getComponent<EditBox>('EditBox');
      box?.focus();
      return box?.editing;
    };
    await page.waitForFunction(focus, name);
    return (await field.boundingBox())!;
  };
  // The number box comes first just to learn its place; the other one is then being edited when
  // the keyboard opens.
  const number = await edit('_editGameId');
  const before = await edit('_editUid');
  await page.setViewportSize(typing);
  await expect.poll(async () => (await field.boundingBox())!.y).toBeLessThan(before.y);
  // Negative, as the field moves up: from 200 to 105 gives -95. The number box is taken to have
  // moved by the same amount.
  const moved = (await field.boundingBox())!.y - before.y;

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: number.x + number.width / 2, y: number.y + number.height / 2 + moved });
  // The window grows back while the finger is down, so another point now lies under it. The tap
  // must still go to the box where it began.
  await page.setViewportSize(open);
  await touch('touchEnd');
  // Numeric input belongs to the number box, text to the one edited before, so the mode tells
  // which was hit.
  await expect.poll(() => field.getAttribute('inputmode')).toBe('numeric');

  // Other browsers keep the page's size and show a lower part of it: under the same spot lies another point once it shows whole.
  const pan = (offsetTop: number) =>
    page.evaluate(
      (value) => void Object.defineProperty(visualViewport, 'offsetTop', { value, configurable: true }),
      offsetTop,
    );
  const [x, y] = [before.x + before.width / 2, before.y + before.height / 2];
  await pan(190);
  await touch('touchStart', { x, y });
  await pan(0);
  // The finger hasn't stirred, but with the page moved back by 190 it is reported that much
  // higher.
  await touch('touchMove', { x, y: y - 190 });
  await touch('touchEnd');
  await expect.poll(() => field.getAttribute('inputmode')).toBe('text');
  await page.close();
}, 60_000);

test('a phone that is turned round has its margin on the other side', async () => {
  const browser = await game.page.context().newCDPSession(game.page);
  const notch = (left: number, right: number) =>
    browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { left, right } });
  const wayBack = async () => Math.round((await game.find('_btnClose')).x);
  const edge = await wayBack();
  await notch(47, 0);
  await expect.poll(wayBack).toBe(edge + 47);
  // Both sides are given each time, so the left margin goes as the right one comes, and the button
  // returns to its first place.
  await notch(0, 47);
  await expect.poll(wayBack).toBe(edge);
});

test('a stage whose code a lost network kept away stands as soon as the network is back', async () => {
  const { page } = game;
  let timesLost = 0;
  let isLost = true;
  await page.route('**/assets/Stage-*.js', (route) => {
    if (!isLost) return route.continue();
    timesLost++;
    return route.abort();
  });
  await page.reload();
  await game.find('_btnLogin');
  await vi.waitFor(() => game.openPrefab('testScene/prefabs/layoutPieces'), { timeout: 60_000, interval: 500 });
  const isWaiting = (expected: boolean) => {
    const [stage] = globalThis.AppMain.Loader.getNodeTop()!.getComponentsInChildren<Viewport3D>('Viewport3D');
    // Without a stage this is undefined, which equals neither true nor false, so both waits go on
    // until there is one.
    return stage?.isWaiting === expected;
  };
  await page.waitForFunction(isWaiting, true);
  const before = timesLost;
  // One more loss after the wait began shows that the stage keeps trying by itself.
  await vi.waitUntil(() => timesLost > before, { timeout: 30_000 });
  isLost = false;
  // Nothing is opened or tapped again in between; the stage has to come on its own next try.
  await page.waitForFunction(isWaiting, false, { timeout: 60_000 });
}, 180_000);
