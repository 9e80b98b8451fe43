import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { BattleData } from '../../BattleData';
import { BattleTweenMgr } from './BattleTweenMgr';

/** Starts a tween in the battle's time. */
export function startInBattle<T extends object>(one: Tween<T>): Tween<T> {
  one.start();
  BattleTweenMgr.registerTween(one, BattleData.timeScale);
  return one;
}

/** Calls the handler after so many seconds of the battle, unless the node goes before. */
export function battleDelay(node: Node, seconds: number, handler: () => void): Tween {
  return startInBattle(tween({}).bind(node).delay(seconds).call(handler));
}
