import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';

/** A layer of the running scene by name; none before the scene stands. */
export function layerOf(name: '_nodeToast' | '_nodeWait'): Node | null {
  return game.root.getChildByName('Canvas')?.getChildByName(name) ?? null;
}
