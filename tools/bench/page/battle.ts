import { BATTLE_PROCESS } from '../../../src/battle/BattleGNS';
import { BattleMgr } from '../../../src/battle/BattleMgr';
import { playOnNewStage } from '../../../src/battle/playOnNewStage';
import { game } from '../../../src/engine/Game';
import type { View } from '../../../src/engine/view/View';
import { EventKeyEnum } from '../../../src/foundation/EventKeyEnum';
import { Event } from '../../../src/foundation/EventManager';
import type { BattleInfo } from '../../../src/net/protocol';
import { passFrame } from './draw';
import { enter as enterClient } from './screens';

export { count } from './screens';

/** Of an extension. */
const unmaskedRenderer = 0x9246;

let view: View;
let draws = 0;
let hasBegun = false;

/** Starts the client and logs in; the page shows `size`. */
export async function enter(uid: string, size: { width: number; height: number }): Promise<void> {
  countDraws();
  view = await enterClient(uid, size);
  Event.on(EventKeyEnum.battle3dStart, () => {
    hasBegun = true;
  });
  // A new player's first battle is on its way.
  await frames(90);
  Event.emit(EventKeyEnum.battleMain_destroy);
  await frames(10);
}

/** Replays a battle as players see it; returns when it begins. */
export async function openBattle(battle: BattleInfo): Promise<void> {
  hasBegun = false;
  playOnNewStage(battle, BATTLE_PROCESS.battleVideo);
  while (!hasBegun) await frames(1);
}

/** Lets so many seconds pass, with a moment for what is on its way after each frame. */
export async function pass(seconds: number): Promise<void> {
  await frames(Math.round(seconds * 60));
}

/** The rest of the battle, drawn now and then. */
export async function playThrough(): Promise<void> {
  while (BattleMgr.isPlayingBattle()) {
    game.run(3);
    await frames(1);
  }
  await frames(30);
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

/** Counts them as a phone's graphics chip gets them: for a processor, which draws here, the client splits them up. */
function countDraws(): void {
  const gl = WebGL2RenderingContext.prototype;
  const { getParameter } = gl;
  gl.getParameter = function (name: number) {
    return name === gl.RENDERER || name === unmaskedRenderer ? 'a chip' : getParameter.call(this, name);
  };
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
