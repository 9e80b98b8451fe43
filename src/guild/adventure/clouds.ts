import type { Node } from '../../engine/node/Node';
import { picture } from '../../foundation/layout/pieces';
import type { Square } from './board';
import { squareOnScreen } from './squares';

const kinds = 3;

/** A cloud over a square that nobody has seen yet. */
export function cloud(square: Square): Node {
  const { x, y } = squareOnScreen(square);
  const kind = 1 + ((square[0] * 5 + square[1] * 7) % kinds);
  return picture(`cloud${square}`, `ui/guild/cloud${kind}`, { centerX: x, centerY: y + 22, width: 200, height: 150 })();
}
