import { openTestStage } from '../../../src/battle/stage/testStage';
import { game } from '../../../src/engine/Game';
import { spaceMemory } from '../../../src/engine/view/space/renderer';
import type { View } from '../../../src/engine/view/View';
import { EventKeyEnum } from '../../../src/foundation/EventKeyEnum';
import { Event } from '../../../src/foundation/EventManager';
import type { BattleInfo } from '../../../src/net/protocol';
import { passFrame } from './draw';
import { enter as enterClient } from './screens';

export { count } from './screens';

let view: View;
let draws = 0;
let hasEnded = false;

/** Starts the client and logs in; the page shows `size`. */
export async function enter(uid: string, size: { width: number; height: number }): Promise<void> {
  countDraws();
  view = await enterClient(uid, size);
  Event.on(EventKeyEnum.battle3d_playStartSpine, ({ cb }: { cb: () => void }) => setTimeout(cb));
  Event.on(EventKeyEnum.battle_end, () => {
    hasEnded = true;
  });
  // A new player's first battle is on its way.
  await frames(90);
  Event.emit(EventKeyEnum.battleMain_destroy);
  Event.emit(EventKeyEnum.switch_main, 'basePrefab_opacity_0');
}

/** Puts a battle on the stage; it stands still until time is let pass. */
export async function openBattle(battle: BattleInfo): Promise<void> {
  hasEnded = false;
  await openTestStage(battle);
  while (spaceMemory().textures === 0) await frames(1);
  await frames(10);
}

export function begin(): void {
  Event.emit(EventKeyEnum.battle3dStart);
}

export async function close(): Promise<void> {
  Event.emit(EventKeyEnum.battleMain_destroy);
  game.root.getChildByName('battle3dRoot')?.destroy();
  game.root.find('node2dFollowNode3dRoot')?.destroy();
  await frames(30);
}

/** Lets so many seconds pass, with a moment for what is on its way after each frame. */
export async function pass(seconds: number): Promise<void> {
  await frames(Math.round(seconds * 60));
}

/** The whole battle, drawn now and then. */
export async function playThrough(): Promise<void> {
  while (!hasEnded) {
    game.run(3);
    await frames(1);
  }
}

/** The most draws that a frame takes in so many seconds of the battle. */
export async function mostDraws(seconds: number): Promise<number> {
  let most = 0;
  for (let frame = 0; frame < seconds * 20; frame++) {
    draws = 0;
    game.run(1 / 30);
    await frames(1);
    most = Math.max(most, draws);
  }
  return most;
}

function countDraws(): void {
  const gl = WebGL2RenderingContext.prototype;
  for (const name of ['drawElements', 'drawArrays', 'drawElementsInstanced', 'drawArraysInstanced'] as const) {
    const draw = gl[name] as (...args: unknown[]) => void;
    (gl as unknown as Record<string, unknown>)[name] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
      draws++;
      draw.apply(this, args);
    };
  }
}

async function frames(count: number): Promise<void> {
  for (let i = 0; i < count; i++) {
    passFrame(view);
    await new Promise((resolve) => setTimeout(resolve));
  }
}
