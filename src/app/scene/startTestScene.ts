import { vi } from 'vitest';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AudioManager } from '../../foundation/AudioManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { connectorHelper } from '../../net/connection/connectorHelper';
import { prepareTestClient } from '../startTestClient';

/** For tests: the whole client without a browser, from its loading screen on, and a server of its own. */
export async function startTestScene() {
  const server = await prepareTestClient();
  AppConst.CLIENT_CFG_VERSION_URL = `${AppConst.HTTP_URL_HEAD}/cliCfg/cfg_version.json`;
  AppConst.CLIENT_CFG_URL = `${AppConst.HTTP_URL_HEAD}/cliCfg/clientCfg.bin`;
  AppConst.BATTLE_VIDEO_URL_BASE = `${AppConst.HTTP_URL_HEAD}/battle/`;
  vi.spyOn(AudioManager.prototype, 'playMusic').mockImplementation(() => {});
  vi.spyOn(AppConst, 'getUrlParamValue').mockImplementation((name) => (name === 'uid' ? 'newcomer' : null));
  const { default: createScene } = await import('./mainScene');
  const canvas = createScene();
  canvas.name = 'Canvas';
  game.root.addChild(canvas);
  return async () => {
    game.root.destroyAllChildren();
    connectorHelper.reset();
    clearInterval(connectorHelper.checkReconnectIntervalId);
    await server.close();
    vi.restoreAllMocks();
  };
}

/** Lets frames pass until something is so; a busy machine may take its time. */
export async function until<Found>(condition: () => Found): Promise<NonNullable<Found>> {
  const end = Date.now() + 30_000;
  for (;;) {
    const found = condition();
    if (found) return found;
    if (Date.now() > end) throw new Error(`waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
    game.run(0.05);
  }
}

/** The first node of that name that shows. */
export function find(name: string): Node | undefined {
  for (const node of game.root.walk()) if (node.name === name && node.activeInHierarchy) return node;
  return undefined;
}

export const tap = (name: string) => game.touch.tap(find(name)!);
