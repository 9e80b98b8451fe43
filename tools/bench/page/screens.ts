import { startClient } from '../../../src/app/startClient';
import { ReminderProxy } from '../../../src/data/reminders/ReminderProxy';
import { game } from '../../../src/engine/Game';
import type { Node } from '../../../src/engine/node/Node';
import { Viewport3D } from '../../../src/engine/space/Viewport3D';
import { tweens } from '../../../src/engine/time/Tween';
import { timers } from '../../../src/engine/time/timers';
import { keptTexts } from '../../../src/engine/view/letters/keptTexts';
import { spaceMemory } from '../../../src/engine/view/space/renderer';
import { textureCount } from '../../../src/engine/view/textures';
import type { View } from '../../../src/engine/view/View';
import { AppMain } from '../../../src/foundation/AppMain';
import { Event } from '../../../src/foundation/EventManager';
import { openView, passFrame, small } from './draw';

let view: View;
/** Every screen that was opened and closed; none of them may be held by anything. */
const closed: WeakRef<Node>[] = [];

/** Starts the client, logs in and waits on the home screen. */
export async function enter(uid: string, size = small, keepsPictures = false): Promise<View> {
  view = await openView(size);
  await startClient();
  const layer = (name: string) => game.root.getChildByName('Canvas')?.getChildByName(name);
  await until(() => layer('_loginRoot')?.activeInHierarchy === true);
  const { Loader, Net } = AppMain.Invoke;
  // What a closed screen used stays for a while in case it opens again.
  if (!keepsPictures) {
    Loader.releaseAfter = 0;
    keptTexts.most = 0;
  }
  let refused: boolean | undefined;
  void Net.login({ uid, gameId: 1 }, false, (failed) => {
    refused = failed;
  });
  await until(() => refused !== undefined);
  if (refused) throw new Error('the login failed');
  return view;
}

export async function openAndClose(path: string, times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    const node = await open(path);
    // A stage shows a moment after its screen.
    if (node.getComponentsInChildren(Viewport3D).length) await until(() => spaceMemory().geometries > 0);
    closed.push(new WeakRef(node));
    node.destroy();
    await frames(1);
  }
  await frames(240);
}

/** Opens a screen, until the player has seen it with its pictures, and closes it. */
export async function look(path: string): Promise<void> {
  const node = await open(path);
  await until(() => !AppMain.Invoke.Loader.isLoadingPictures(node) && !view['farewells'].coverAll);
  await frames(1);
  node.destroy();
  await frames(1);
}

/** Has all red dots count again and again while a screen is open. */
export async function countDots(path: string, times: number): Promise<void> {
  const node = await open(path);
  for (let i = 0; i < times; i++) ReminderProxy.changeAllReminder();
  node.destroy();
  await frames(1);
}

async function open(path: string): Promise<Node> {
  let node: Node | undefined;
  let failed = false;
  const onOpen = (screen: Node) => {
    node = screen;
  };
  const onFail = () => {
    failed = true;
  };
  AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', onOpen, onFail);
  await until(() => node !== undefined || failed);
  if (!node) throw new Error(`${path} doesn't open`);
  await frames(3);
  return node;
}

/** What the chip holds of pictures and texts, in MB. */
export function textureMegabytes(): number {
  const sources = view.renderer.texture.managedTextures.filter(Boolean);
  return sources.reduce((sum, { pixelWidth, pixelHeight }) => sum + pixelWidth * pixelHeight * 4, 0) / 1e6;
}

/** What is there now, by kind. */
export function count(): Record<string, number> {
  const nodes = [...game.root.walk()];
  const { geometries, textures } = spaceMemory();
  return {
    nodes: nodes.length,
    listeners: nodes.reduce((sum, node) => sum + node.listenerCount, 0),
    'bus listeners': [...Event['byKey'].values()].reduce((sum, list) => sum + list.size, 0),
    timers: timers.count,
    tweens: tweens.count,
    pictures: textureCount.live,
    textures: view.renderer.texture.managedTextures.filter(Boolean).length,
    '3D shapes': geometries,
    '3D textures': textures,
    'page elements': document.getElementsByTagName('*').length,
    'closed screens in memory': closed.filter((screen) => screen.deref()).length,
  };
}

export async function until(condition: () => boolean): Promise<void> {
  const begin = performance.now();
  while (!condition()) {
    if (performance.now() - begin > 60_000) throw new Error(`waited in vain for ${condition}`);
    await frames(1);
  }
}

/** Frames as fast as they can be drawn; in between, what was asked for over the network arrives. */
export async function frames(count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    passFrame(view);
    await new Promise((resolve) => setTimeout(resolve));
  }
}
