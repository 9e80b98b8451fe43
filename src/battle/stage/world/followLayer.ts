import type { Node } from '../../../engine/node/Node';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/node2dFollowNode3dRoot';

/** The 2D layer over the stage on which bars, numbers and texts follow the units. */
export function followLayer(uiCanvas: Node): node2dFollowNode3dRoot | null {
  return uiCanvas.getComponentsInChildren(node2dFollowNode3dRoot)[0] ?? null;
}
