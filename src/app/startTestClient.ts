import { vi } from 'vitest';
import { WebSocket as NodeSocket } from 'ws';
import { tables } from '../../content/index';
import type { RunningServer } from '../../server/start';
import { startTestServer, type TestOptions } from '../../server/startTestServer';
import { assets } from '../engine/assets/assets';
import { NodeDevice, setDevice } from '../engine/device';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { RichText } from '../engine/text/RichText';
import { timers } from '../engine/time/timers';
import { AppMain } from '../foundation/AppMain';
import { AudioManager } from '../foundation/AudioManager';
import { Wait } from '../foundation/dialogs/Wait';
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { box, whole } from '../foundation/layout/pieces';
import type { ParentName } from '../foundation/loader/LoaderManager';
import { layerOf } from '../foundation/loader/layers';
import { AppConst } from '../foundation/settings/AppConst';
import { connectorHelper, loginLimits } from '../net/connection/connectorHelper';
import { readFrame, serverFrame } from '../net/connection/frames';
import { SocketClient } from '../net/connection/socketClient';
import { setFeatures } from '../net/features';
import type { ItemEntry, Message, NetReply, Result, RouteName } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { prefabs } from './prefabs';
import { services } from './services';
import { sessionFeatures } from './sessionFeatures';

const layers = ['_nodeTop', '_nodeModal', '_nodeWait', '_nodeToast'];
const frameMs = 5;
/** Half a minute, and longer on a busy machine, where all else takes longer too. */
const mostFrames = 5000;
/** A busy machine is no fault. */
const patience = 30_000;

/** What the client has reported as an error, which in the game goes to the error log. */
const reported: string[] = [];
/** The server may say no; what the player then sees is the test's own concern. */
const refusal = /^response error! /;

/** A device of its own for each client: nothing is stored on it yet, and it knows which downloads are under way. */
class TestDevice extends NodeDevice {
  private readonly downloads = new Set<Promise<Response>>();

  override fetch(url: string, init?: RequestInit): Promise<Response> {
    const download = fetchWhole(url, init);
    this.downloads.add(download);
    const end = () => void this.downloads.delete(download);
    download.then(end, end);
    return download;
  }

  /** What comes after its server has gone would trouble the next client. */
  async rest(): Promise<void> {
    do {
      await Promise.allSettled(this.downloads);
      await new Promise((resolve) => setTimeout(resolve));
    } while (this.downloads.size);
  }
}

async function fetchWhole(url: string, init?: RequestInit): Promise<Response> {
  const response = await fetch(url, init);
  return new Response(response.body && (await response.arrayBuffer()), response);
}

let machine: TestDevice;

/** For tests: the client without a browser, and a server of its own. Nothing is shown yet and nobody is logged in. */
export async function prepareTestClient(options?: TestOptions): Promise<RunningServer> {
  machine = new TestDevice();
  setDevice(machine);
  Object.assign(loginLimits, { entry: patience, socket: patience, data: patience });
  // A late answer is no lost line.
  connectorHelper.lastCheckNetTime = Number.POSITIVE_INFINITY;
  reported.length = 0;
  vi.spyOn(console, 'error').mockImplementation((...values) => {
    const text = values.map(String).join(' ');
    if (!refusal.test(text)) reported.push(text);
  });
  const server = await startTestServer(options);
  const url = server.url.replace(/\/$/, '');
  AppConst.HTTP_URL_HEAD = url;
  assets.root = url;
  askTwice();
  SocketClient.createSocket = (address) => new NodeSocket(address) as unknown as WebSocket;
  for (const channel of ['log', 'info', 'debug', 'warn'] as const) {
    vi.spyOn(console, channel).mockImplementation(() => {});
  }
  for (const play of ['playSound', 'playDubberSound', 'playMusic'] as const) {
    vi.spyOn(AudioManager.prototype, play).mockImplementation(() => {});
  }
  AppMain.use(services);
  setFeatures(sessionFeatures);
  assets.addPrefabs(prefabs);
  return server;
}

/**
 * The same with a player who is logged in. Screens, stores and socket are the real ones. With a `random` the test knows
 * what will be drawn.
 */
export async function startTestClient(options?: TestOptions) {
  const server = await prepareTestClient(options);
  const { Config, Loader, Net, userData } = AppMain.Invoke;
  Config.take({ tables });
  await Promise.all(['resources', 'bundleRes', 'bundleBattle'].map((bundle) => assets.loadBundle(bundle)));
  game.root.addChild(
    box(
      'Canvas',
      whole,
      layers.map((name) => box(name, whole)),
    )(),
  );
  Loader.reset();
  userData.setServerUtcOffset(0);
  const refused = await new Promise((resolve) => Net.login({ uid: 'tester', gameId: 1 }, false, resolve));
  if (refused) throw new Error('the test player was refused');
  // A newcomer's login doesn't wait for the lists.
  await settled();

  return { open, popup, pass, request, give, toast, passTime, loseAnswer, stop: () => stop(server) };
}

/** They belong to the line that they are sent on. */
const neverAgain = ['connector.entryHandler.login', 'game.currencyHandler.heartbeat'];

/**
 * What has no key is asked again when its answer is lost with the line. So each such request comes twice here, and what the
 * server says the second time counts.
 */
function askTwice(): void {
  const { request } = SocketClient.prototype;
  vi.spyOn(SocketClient.prototype, 'request').mockImplementation(function (this: SocketClient, route, msg, hear, key) {
    const send = (onReply: typeof hear) => request.call(this, route, msg, onReply, key);
    if (key || neverAgain.includes(route)) return send(hear);
    send((first) => {
      if (first?.code !== 200 || !this.isOpen) return hear(first);
      send((second) => {
        if (second && second.code !== 200)
          reported.push(`${route} isn't answered alike when asked again: ${second.code}`);
        hear(second);
      });
    });
  });
}

/** Sends what no button does. */
function request<R extends RouteName>(route: R, message: Message<R>): Promise<NetReply<Result<R>>> {
  return new Promise((resolve) => AppMain.Invoke.Net.request(route, message, resolve, false, 'test'));
}

/** However the line fails, it happens once. */
const once = <R extends RouteName>(route: R, message: Message<R>): Promise<unknown> =>
  new Promise((resolve) => requestOnce(route, message, resolve, resolve));

/** Opens a screen and waits until it stands complete, and takes every tap. */
async function open(path: string, layer: ParentName = 'TopFullScreen'): Promise<Node> {
  const { prefabNode } = await AppMain.Invoke.Loader.promiseLoadPrefab(path, layer).catch(() => {
    throw new Error(`${path} doesn't open: it is open already, or src/app/prefabs.ts doesn't list it`);
  });
  await settled();
  game.run(0.5);
  return prefabNode;
}

/** The popup that opens from now on. Close it, or the next test takes it for its own. */
async function popup(name: string): Promise<Node> {
  const named = () => game.root.walk().filter((node) => node.name === name);
  const before = named();
  const opened = () => named().find((node) => !before.includes(node));
  await pass(opened);
  return opened()!;
}

/** Lets frames pass until something is so; a condition that never comes true fails the test. */
async function pass(condition: () => unknown): Promise<void> {
  let frames = 0;
  do {
    await new Promise((resolve) => setTimeout(resolve, frameMs));
    game.run(0.1);
    if (++frames > mostFrames) throw new Error(`waited in vain for ${condition}`);
  } while (!condition());
}

/** Every answer has come, and every screen. */
const settled = () => pass(() => !Wait.isShown && !connectorHelper.requestLock.size);

async function give(...items: ItemEntry[]): Promise<void> {
  await once('game.testHandler.giveItems', { items });
  await pass(() => true);
}

/** What the newest toast says. */
function toast(): string | undefined {
  return layerOf('_nodeToast')?.getComponentsInChildren(RichText).at(-1)?.string;
}

/** The server's time moves on, with all that is due by then: to the next day, to an event's end. */
async function passTime(hours: number): Promise<void> {
  await once('game.testHandler.passTime', { hours });
  // The player's new day begins before the next answer.
  await request('game.userHandler.getClientData', { key: [] });
  await settled();
}

/** The server does what is asked, but the line is cut before its answer comes; ends when the client is back. */
async function loseAnswer(ask: () => void): Promise<void> {
  const { Net } = AppMain.Invoke;
  await settled();
  const { socket, lastRequestId } = connectorHelper.socket as unknown as { socket: WebSocket; lastRequestId: number };
  const hear = socket.onmessage!;
  socket.onmessage = (event) => {
    const frame = readFrame(serverFrame, String(event.data));
    if (frame?.t === 'reply' && frame.id === lastRequestId + 1) socket.close();
    // Without its beats the line would end too soon.
    else if (frame?.t === 'beat') hear.call(socket, event);
  };
  ask();
  await pass(() => !Net.isLogin());
  await pass(() => Net.isLogin());
  await settled();
}

/** Fails the test when the client has reported an error; a test that provokes one silences `console.error`. */
async function stop(server: RunningServer): Promise<void> {
  // An answer or a screen that is still on its way would trouble the next client.
  await settled();
  game.root.destroyAllChildren();
  // What was only taken out of the tree runs on, beside the tests of other files.
  if (timers.count) reported.push('a node with timers was never destroyed');
  connectorHelper.reset();
  clearInterval(connectorHelper.checkReconnectIntervalId);
  await machine.rest();
  // The next player may live in an earlier week, and never have owned the same units.
  AppMain.Invoke.userData.forgetRecord();
  AppMain.Invoke.handbookData.setHandBookInfo({ heroCountMap: {}, data: {} });
  await server.close();
  assets.releaseAll();
  Object.assign(i18nMgr, { language: '', texts: new Map() });
  vi.restoreAllMocks();
  if (reported.length) throw new Error(`the client reported:\n${reported.join('\n')}`);
}
