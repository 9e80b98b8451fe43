import { game } from '../../../src/engine/Game';
import type { Node } from '../../../src/engine/node/Node';
import type { View } from '../../../src/engine/view/View';
import { Wait } from '../../../src/foundation/dialogs/Wait';
import { EventKeyEnum } from '../../../src/foundation/EventKeyEnum';
import { Event } from '../../../src/foundation/EventManager';
import { connectorHelper } from '../../../src/net/connection/connectorHelper';
import { passFrame } from './draw';
import { enter as enterClient } from './screens';

/** Where a new player is on the way to the first blow. */
export type Stage = 'naming' | 'formation' | 'loading' | 'fight' | 'struck';

let view: View;
let stage: Stage = 'naming';
let downloads = 0;

/** Logs a new player in; the next screen asks for a name. */
export async function enter(uid: string): Promise<void> {
  countDownloads();
  view = await enterClient(uid, { width: 844, height: 390 }, true);
  Event.on('openUIComplete://embattle', () => reach('formation'));
  Event.on(EventKeyEnum.start_battle, () => reach('loading'));
  Event.on(EventKeyEnum.battle3dStart, () => reach('fight'));
  Event.on(EventKeyEnum.battle3dAddHpChange, () => reach('struck'));
}

function reach(next: Stage): void {
  stage = next;
  performance.mark(next);
}

/** One frame of the player in haste, who taps what leads on as soon as it's there. */
export function pass(): Stage {
  if (stage === 'naming') tap('_btnConfirm');
  if (stage === 'formation') tap('_btn_go_battle');
  passFrame(view);
  return stage;
}

/** The clock stands while something is on its way: what counts is the time that the game itself takes. */
export async function settle(): Promise<void> {
  do await new Promise((resolve) => setTimeout(resolve, 1));
  while (downloads > 0 || connectorHelper.requestLock.size > 0);
}

function tap(name: string): void {
  const node = Wait.isShown ? null : game.root.find(name);
  if (node && isSeen(node)) game.touch.tap(node);
}

function isSeen(node: Node): boolean {
  for (let one: Node | null = node; one; one = one.parent) if (!one.active || one.opacity === 0) return false;
  return true;
}

function countDownloads(): void {
  const { fetch } = window;
  window.fetch = async (...request) => {
    downloads++;
    try {
      const response = await fetch(...request);
      // All of it.
      await response.clone().arrayBuffer();
      return response;
    } finally {
      downloads--;
    }
  };
}
