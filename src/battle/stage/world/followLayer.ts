import type { Node } from '../../../engine/node/Node';
import { box, whole } from '../../../foundation/layout/pieces';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/space/node2dFollowNode3dRoot';
import { battleNumbers } from '../numbers/battleNumbers';

/** The 2D layer over the stage on which bars, numbers and texts follow the units. */
export function followLayer(uiCanvas: Node): node2dFollowNode3dRoot | null {
  return uiCanvas.getComponentsInChildren(node2dFollowNode3dRoot)[0] ?? null;
}

/** Over the stage and under the interface: bars, numbers and texts. */
export default box('node2dFollowNode3dRoot', {
  ...whole,
  with: (node) => {
    node.addComponent(node2dFollowNode3dRoot);
    node.addComponent(battleNumbers);
  },
});
