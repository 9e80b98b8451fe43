import type { Sprite } from '../../../engine/draw/Sprite';
import { tween, tweens } from '../../../engine/time/Tween';

/** Lets a straight line run from one end to the other: forwards is to the right, or up. */
export function drawLine(line: Sprite, way: 'horizontal' | 'vertical', forwards: boolean, delay: number): void {
  tweens.stop(line);
  Object.assign(line, { type: 'filled', fillType: way, fillStart: forwards ? 0 : 1, fillRange: 0 });
  tween(line)
    .delay(delay)
    .to(lineSeconds, { fillRange: forwards ? 1 : -1 })
    .start();
}

/** A round has three lines one after the other. */
export const lineSeconds = 0.2 / 3;
