import { startClient } from '../../../src/app/startClient';
import { game } from '../../../src/engine/Game';
import type { Node } from '../../../src/engine/node/Node';
import { Viewport3D } from '../../../src/engine/space/Viewport3D';
import { tweens } from '../../../src/engine/time/Tween';
import { timers } from '../../../src/engine/time/timers';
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
export async function enter(uid: string, size = small): Promise<View> {
  view = await openView(size);
  await startClient();
  const layer = (name: string) => game.root.getChildByName('Canvas')?.getChildByName(name);
  await until(() => layer('_loginRoot')?.activeInHierarchy === true);
  const { Loader, Net } = AppMain.Invoke;
  // What a closed screen used stays for a while in case it opens again.
  Loader.releaseAfter = 0;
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
    let node: Node | undefined;
    let failed = false;
    AppMain.Invoke.Loader.loadPrefab(
      path,
      'TopFullScreen',
      (screen) => {
        node = screen;
      },
      () => {
        failed = true;
      },
    );
    await until(() => node !== undefined || failed);
    if (!node) throw new Error(`${path} doesn't open`);
    await frames(3);
    // A stage shows a moment after its screen.
    if (node.getComponentsInChildren(Viewport3D).length) await until(() => spaceMemory().geometries > 0);
    closed.push(new WeakRef(node));
    node.destroy();
    await frames(1);
  }
  await frames(240);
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
