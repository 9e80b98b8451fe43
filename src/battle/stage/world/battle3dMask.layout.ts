/*
 * Lays out the mask's screen: an oversized sheet, three empty layers for overlay pictures and a
 * skeleton that starts hidden. The node names are a contract with `battle3dMask`, which finds them
 * through `$ui` and builds some itself: an overlay with `playLayer` 2 looks for `_nodeLayer2`.
 */
import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { kitPicture } from '../../../foundation/layout/kitPictures';
import { color } from '../../../foundation/layout/look';
import { box, screen } from '../../../foundation/layout/pieces';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { battle3dMask } from './battle3dMask';

/** Larger than any screen, however the camera leans. */
const sheet = (node: Node) => {
  const picture = node.addComponent(SpacePicture);
  picture.spriteFrame = kitPicture('ui/white') ?? null;
  picture.color = color.shade;
  node.setSize(4000, 3000);
  // Transparent at first, so the stage stays undimmed until a fade-in event raises the opacity.
  node.opacity = 0;
};

export default screen(battle3dMask, [
  box('_nodeColorMask', { with: sheet }),
  box('_nodeLayer1'),
  box('_nodeLayer2'),
  box('_nodeLayer3'),
  box('_spine', {
    opacity: 0,
    with: (node) => {
      node.addComponent(Skeleton);
      node.addComponent(battleSpineCtrl);
    },
  }),
]);
