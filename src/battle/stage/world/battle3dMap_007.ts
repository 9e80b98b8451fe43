import type { Node } from '../../../engine/node/Node';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { PathPicture } from '../../../foundation/layout/PathPicture';
import { inSpace } from '../inSpace';
import { PathModel } from './PathModel';

const map = '$bundleBattle/battle3dMap/battle3dMap_007';

/** The painted ground, in stage units: its far edge, its size, and how far behind that edge it counts as standing. */
const ground = { far: -11, width: 28, depth: 20, behind: 2 };

const layGround = (node: Node) => {
  const { far, width, depth, behind } = ground;
  node.setPosition(0, 0, far - behind);
  node.angleX = -90;
  node.setSize(width, depth);
  // Whatever stands on it is drawn over it.
  node.setAnchor(0.5, 1 + behind / depth);
  node.addComponent(SpacePicture);
  node.addComponent(PathPicture).path = `${map}_ground`;
};

/** A launch deck in the evening, with a rail along its far edge. */
export default inSpace('battle3dMap_007', [0, 0, 0], {}, [
  inSpace('ground', [0, 0, 0], { with: layGround }),
  inSpace('rail', [0, 0, 0], {
    with: (node) => {
      node.addComponent(PathModel).path = `${map}_rail`;
    },
  }),
]);
