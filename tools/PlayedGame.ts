import type { Page } from 'playwright-core';
import type { RunningServer } from '../server/start';
import type { Label } from '../src/engine/text/Label';
import type { AppMain as Services } from '../src/foundation/AppMain';
import type { Language } from '../src/foundation/i18n/i18nMgr';
import type { Message, Result, RouteName } from '../src/net/protocol';
import { openPlayground } from './openPlayground';

const firstThread = 10_001;

/** On a busy machine the connection may break off; the client comes back by itself. */
const unanswered = /^response error! .*:\{"code":0\}$/;

export interface PlayOptions {
  language?: Language;
  width?: number;
  height?: number;
  /** Frames a second; a browser that draws in software takes more than a core for the usual ones. */
  frameRate?: number;
  /** The test account; each server of a test begins without players. */
  uid?: string;
}

declare global {
  /** The client puts its services into the page. */
  var AppMain: Services;
}

/** The running game in a browser, with a server of its own, as a player sees and touches it. */
export class PlayedGame {
  /** Errors of the page and of its console. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    readonly server: RunningServer,
    private readonly moveClock: (by: number) => void,
    readonly close: () => Promise<void>,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !unanswered.test(message.text())) this.errors.push(message.text());
    });
  }

  static async open({
    language = 'en',
    width = 1280,
    height = 720,
    frameRate,
    uid = 'player',
  }: PlayOptions = {}): Promise<PlayedGame> {
    const { server, browser, moveClock, close } = await openPlayground();
    const page = await browser.newPage({ viewport: { width, height } });
    await page.addInitScript((code) => localStorage.setItem('cur_language', code), language);
    if (frameRate) await page.addInitScript((rate) => localStorage.setItem('gameFrameRate', `${rate}`), frameRate);
    // What tsx compiles names its inner functions by a helper that the page doesn't have.
    await page.addInitScript('globalThis.__name = (one) => one');
    const game = new PlayedGame(page, server, moveClock, close);
    await page.goto(`${server.url}?uid=${uid}`);
    return game;
  }

  /** The road of a new player in haste: take the proposed name, leave the first fight for later, skip the tutorial. */
  async enter(): Promise<void> {
    await this.tapUntil('_btnLogin', '_btnConfirm');
    await this.tapUntil('_btnConfirm', '_btn_go_battle');
    await this.tapUntil('_btnClose', '_btnSkip');
    await this.tap('_btnSkip');
    await this.gone('_btnSkip');
  }

  /** The player was away for some hours, and comes back to the home screen. */
  async comeBackAfter(hours: number): Promise<void> {
    this.moveClock(hours * 3_600_000);
    await this.page.reload();
    await this.tapUntil('_btnLogin', '_btnWarehouse', '_btn_go_battle');
    // The story's first fight comes to whoever has left it for later.
    const { threadData } = await this.page.evaluate(() => globalThis.AppMain.userData.getUserInfo());
    if (threadData?.threadId !== firstThread) return;
    await this.find('_btn_go_battle');
    await this.tapUntil('_btnClose', '_btnWarehouse');
  }

  /** Taps again, as players do, until the tap has led on: the server list may still be on its way. */
  async tapUntil(name: string, ...next: string[]): Promise<void> {
    const hasLedOn = async () => (await Promise.all(next.map((one) => this.isShown(one)))).includes(true);
    await this.find(name);
    for (let tries = 0; tries < 80; tries++) {
      if (await hasLedOn()) return;
      // Between the two screens neither shows.
      await this.tapIfShown(name);
      await Promise.any(next.map((one) => this.find(one, 700))).catch(() => {});
    }
    throw new Error(`${name} leads to none of ${next.join(', ')}`);
  }

  /** Waits until no node of that name shows. */
  async gone(name: string): Promise<void> {
    await this.page.waitForFunction(`!(${placeOf})(${JSON.stringify(name)})`);
  }

  /** Waits until a node of that name, or a text with these words, can be touched and stands still, and touches it. */
  async tap(name: string): Promise<void> {
    let place = await this.find(name);
    for (let before = { x: 0, y: 0 }; Math.hypot(place.x - before.x, place.y - before.y) > 1; ) {
      before = place;
      // A tap on what has only just come under the finger may not count.
      await this.page.waitForTimeout(450);
      place = await this.find(name);
    }
    await this.page.mouse.click(place.x, place.y);
  }

  /** Whether there was anything to touch. */
  async tapIfShown(name: string): Promise<boolean> {
    const place = await this.page.evaluate(placeOf, name);
    if (place) await this.page.mouse.click(place.x, place.y);
    return Boolean(place);
  }

  /** Where a node of that name stands in the page, as soon as it shows. */
  async find(name: string, timeout = 30_000): Promise<{ x: number; y: number }> {
    const handle = await this.page.waitForFunction(placeOf, name, { timeout });
    return (await handle.jsonValue()) as { x: number; y: number };
  }

  isShown(name: string): Promise<boolean> {
    return this.page.evaluate(placeOf, name).then(Boolean);
  }

  /** Sends what no button does, such as the commands of the developer panel; answers with the reply's result. */
  request<R extends RouteName>(route: R, message: Message<R>): Promise<Result<R>> {
    const send = ([route, message]: [string, unknown]) =>
      new Promise((resolve) =>
        globalThis.AppMain.Net.request(
          route as never,
          message as never,
          ({ result }) => resolve(result),
          false,
          'test',
        ),
      );
    return this.page.evaluate(send, [route, message] as [string, unknown]) as Promise<Result<R>>;
  }

  /** Moves the server's time on, as it passes while the player is here. */
  async passTime(hours: number): Promise<void> {
    await this.request('game.testHandler.passTime', { hours });
  }

  /** Calls the client's own loader, as any button does. */
  async openPrefab(path: string, parent = 'TopFullScreen'): Promise<void> {
    await this.page.evaluate(
      ([path, parent]) =>
        new Promise<void>((resolve, reject) => {
          const fail = () => reject(new Error(`${path} doesn't open`));
          globalThis.AppMain.Loader.loadPrefab(path, parent, () => resolve(), fail);
        }),
      [path, parent],
    );
  }
}

/** Runs in the page: the middle of the topmost touchable node of that name, or with that text, in pixels of the page. */
function placeOf(name: string): { x: number; y: number } | null {
  const canvas = globalThis.AppMain?.Loader?.getNodeTop()?.parent;
  // A waiting mask takes every touch.
  if (!canvas || canvas.getChildByName('_nodeWait')!.children.length > 0) return null;
  const root = canvas.parent!;
  const found = [...canvas.walk()].reverse().find((node) => {
    if (node.name !== name && node.getComponent<Label>('Label')?.string !== name) return false;
    if (!node.activeInHierarchy) return false;
    for (let one: typeof node | null = node; one; one = one.parent) if (one.opacity === 0) return false;
    return true;
  });
  if (!found) return null;
  const { x, y } = found.toWorld({ x: (0.5 - found.anchorX) * found.width, y: (0.5 - found.anchorY) * found.height });
  // On a phone held upright the game lies on its side.
  const isTurned = innerHeight > innerWidth && root.width > root.height;
  const [width, height] = isTurned ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
  const scale = Math.min(width / root.width, height / root.height);
  const [right, up] = isTurned ? [y, -x] : [x, y];
  const place = { x: innerWidth / 2 + right * scale, y: innerHeight / 2 - up * scale };
  // What comes in from the side waits beside the page until its pictures are there.
  const isInside = place.x >= 0 && place.x <= innerWidth && place.y >= 0 && place.y <= innerHeight;
  return isInside ? place : null;
}
