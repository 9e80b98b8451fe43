/*
 * Builds a node with a unit's picture standing over a glow and starts its entrance at once. Both
 * tweens hold for `wait`; then the whole node fades in while the picture alone shrinks to size, so
 * the light doesn't shrink with it.
 */
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { color } from '../../../foundation/layout/look';
import { box, picture } from '../../../foundation/layout/pieces';

/**
 * The row for units in the layout of getItems takes its height from this, too.
 */
export const unitHeight = 400;
const width = 350;

/** A unit among the rewards: the machine itself comes in and stands in its light. */
export function arrivingUnit(pictureName: string, wait: number): Node {
  const node = box('unit', { width, height: unitHeight, opacity: 0 }, [
    picture('light', 'ui/glow', { bottom: -30, width: 420, height: 110, color: color.cyan, opacity: 120 }),
    picture('machine', `$bundleRes/public/heroPicture/${pictureName}`, { bottom: 0, width: 337, height: unitHeight }),
  ])();
  const machine = node.getChildByName('machine')!;
  machine.scale = 1.25;
  tween(node).delay(wait).to(0.2, { opacity: 255 }, 'sineOut').start();
  tween(machine).delay(wait).to(0.35, { scale: 1 }, 'cubicOut').start();
  return node;
}
