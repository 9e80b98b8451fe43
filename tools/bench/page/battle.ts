import { openTestStage } from '../../../src/battle/stage/testStage';
import { game } from '../../../src/engine/Game';
import { spaceMemory } from '../../../src/engine/view/space/renderer';
import type { View } from '../../../src/engine/view/View';
import { EventKeyEnum } from '../../../src/foundation/EventKeyEnum';
import { Event } from '../../../src/foundation/EventManager';
import type { BattleInfo } from '../../../src/net/protocol';
import { passFrame } from './draw';
import { enter as enterClient } from './screens';

let view: View;

/** Starts the client and logs in; the page shows `size`. */
export async function enter(uid: string, size: { width: number; height: number }): Promise<void> {
  view = await enterClient(uid, size);
  Event.on(EventKeyEnum.battle3d_playStartSpine, ({ cb }: { cb: () => void }) => setTimeout(cb));
}

/** Puts a battle on the stage; it stands still until time is let pass. */
export async function openBattle(battle: BattleInfo): Promise<void> {
  // A new player's first battle is on its way.
  await frames(90);
  Event.emit(EventKeyEnum.battleMain_destroy);
  Event.emit(EventKeyEnum.switch_main, 'basePrefab_opacity_0');
  await openTestStage(battle);
  while (spaceMemory().geometries === 0) await frames(1);
  await frames(10);
}

export function begin(): void {
  Event.emit(EventKeyEnum.battle3dStart);
}

/** Lets so many seconds pass, with a moment for what is on its way after each frame. */
export async function pass(seconds: number): Promise<void> {
  await frames(Math.round(seconds * 60));
}

async function frames(count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    passFrame(view);
    await new Promise((resolve) => setTimeout(resolve));
  }
}

export const nodes = () => [...game.root.walk()].length;
