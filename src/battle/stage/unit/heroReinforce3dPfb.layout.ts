/*
 * Builds a support robot's tree: a root with heroReinforce3dPfb and a DepthGroup, and one child
 * that must be called `_spine`, because the component finds its Skeleton under that name.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { DepthGroup } from '../../../engine/space/DepthGroup';
import { inSpace } from '../inSpace';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { heroReinforce3dPfb } from './heroReinforce3dPfb';

export default inSpace(
  heroReinforce3dPfb.className,
  [0, 0, 0],
  {
    with: (node) => {
      node.addComponent(DepthGroup);
      node.addComponent(heroReinforce3dPfb);
    },
  },
  [
    inSpace('_spine', [0, 0, 0], {
      with: (node) => {
        node.addComponent(Skeleton);
        node.addComponent(battleSpineCtrl);
      },
    }),
  ],
);
