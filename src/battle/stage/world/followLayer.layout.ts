import { box, whole } from '../../../foundation/layout/pieces';
import { node2dFollowNode3dRoot } from '../../../foundation/widgets/node2dFollowNode3dRoot';
import { battleNumbers } from '../numbers/battleNumbers';

/** Over the stage and under the interface: bars, numbers and texts. */
export default box('node2dFollowNode3dRoot', {
  ...whole,
  with: (node) => {
    node.addComponent(node2dFollowNode3dRoot);
    node.addComponent(battleNumbers);
  },
});
