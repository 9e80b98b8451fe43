import { vi } from 'vitest';
import { WebSocket as NodeSocket } from 'ws';
import { tables } from '../../content/index';
import type { RunningServer } from '../../server/start';
import { startTestServer } from '../../server/startTestServer';
import { assets } from '../engine/assets/assets';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppConst } from '../foundation/AppConst';
import { AppMain } from '../foundation/AppMain';
import { AudioManager } from '../foundation/audio/AudioManager';
import { box, whole } from '../foundation/layout/pieces';
import type { ParentName } from '../foundation/loader/LoaderManager';
import { connectorHelper } from '../net/connectorHelper';
import { setFeatures } from '../net/features';
import type { ItemEntry } from '../net/protocol';
import { SocketClient } from '../net/socketClient';
import { prefabs } from './prefabs';
import { services } from './services';
import { sessionFeatures } from './sessionFeatures';

const layers = ['_nodeTop', '_nodeModal', '_nodeWait', '_nodeToast'];
const frameMs = 5;
/** A busy machine is no fault. */
const patience = 30_000;

/** What the client has reported as an error, which in the game goes to the error log. */
const reported: string[] = [];
/** The server may say no; what the player then sees is the test's own concern. */
const refusal = /^response error! /;

/** For tests: the client without a browser, and a server of its own. Nothing is shown yet and nobody is logged in. */
export async function prepareTestClient(): Promise<RunningServer> {
  reported.length = 0;
  vi.spyOn(console, 'error').mockImplementation((...values) => {
    const text = values.map(String).join(' ');
    if (!refusal.test(text)) reported.push(text);
  });
  const server = await startTestServer({ developer: true });
  const url = server.url.replace(/\/$/, '');
  AppConst.HTTP_URL_HEAD = url;
  assets.root = url;
  SocketClient.createSocket = (address) => new NodeSocket(address) as unknown as WebSocket;
  for (const channel of ['log', 'info', 'debug'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
  for (const play of ['playSound', 'playDubberSound', 'playMusic'] as const) {
    vi.spyOn(AudioManager.prototype, play).mockImplementation(() => {});
  }
  AppMain.use(services);
  setFeatures(sessionFeatures);
  assets.addPrefabs(prefabs);
  return server;
}

/** The same with a player who is logged in. Screens, stores and socket are the real ones. */
export async function startTestClient() {
  const server = await prepareTestClient();
  const { Config, Loader, Net } = AppMain.Invoke;
  Config.take({ tables: tables as never });
  await Promise.all(['resources', 'bundleRes', 'bundleBattle'].map((bundle) => assets.loadBundle(bundle)));
  game.root.addChild(
    box(
      'Canvas',
      whole,
      layers.map((name) => box(name, whole)),
    )(),
  );
  Loader.reset();
  const refused = await new Promise((resolve) => Net.login({ uid: 'tester', gameId: 1 }, false, resolve));
  if (refused) throw new Error('the test player was refused');

  return {
    /** Opens a screen and waits until it stands complete. */
    async open(path: string, layer: ParentName = 'TopFullScreen'): Promise<Node> {
      const { prefabNode } = await Loader.promiseLoadPrefab(path, layer).catch(() => {
        throw new Error(`${path} doesn't open: it is open already, or src/app/prefabs.ts doesn't list it`);
      });
      await pass(() => true);
      return prefabNode;
    },

    /** Lets frames pass until something is so; a condition that never comes true fails the test. */
    pass,

    async give(...items: ItemEntry[]): Promise<void> {
      await new Promise((resolve) => Net.request('game.testHandler.giveItems', { items }, resolve));
      await pass(() => true);
    },

    /** The server does what is asked, but the line is cut before its answer comes; ends when the client is back. */
    async loseAnswer(ask: () => void): Promise<void> {
      const { socket } = connectorHelper.socket as unknown as { socket: WebSocket };
      socket.onmessage = () => socket.close();
      ask();
      await pass(() => !Net.isLogin());
      await pass(() => Net.isLogin());
      await pass(() => true);
    },

    /** Fails the test when the client has reported an error; a test that provokes one silences `console.error`. */
    async stop(): Promise<void> {
      game.root.destroyAllChildren();
      connectorHelper.reset();
      clearInterval(connectorHelper.checkReconnectIntervalId);
      await server.close();
      vi.restoreAllMocks();
      if (reported.length) throw new Error(`the client reported:\n${reported.join('\n')}`);
    },
  };
}

async function pass(condition: () => unknown): Promise<void> {
  const end = Date.now() + patience;
  do {
    await new Promise((resolve) => setTimeout(resolve, frameMs));
    game.run(0.1);
    if (Date.now() > end) throw new Error(`waited in vain for ${condition}`);
  } while (!condition());
}
