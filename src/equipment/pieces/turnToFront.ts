import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';

const seconds = 0.2;

/** Lets an icon turn to the front, as a card does. */
export function turnToFront(icon: Node, delay = 0): void {
  tweens.stop(icon);
  icon.angleY = -75;
  tween(icon).delay(delay).to(seconds, { angleY: 0 }, 'cubicOut').start();
}
