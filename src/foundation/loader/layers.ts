import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';

type LayerName =
  '_baseRoot' | '_loginRoot' | '_nodeTop' | '_nodeModal' | '_nodeBattle3dLoad' | '_nodeWait' | '_nodeToast';

/** A layer of the running scene; none before the scene stands. */
export function layerOf(name: LayerName): Node | null {
  return game.root.getChildByName('Canvas')?.getChildByName(name) ?? null;
}
