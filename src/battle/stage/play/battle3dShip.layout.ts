import { BoneFollower } from '../../../engine/skeleton/BoneFollower';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { DepthGroup } from '../../../engine/space/DepthGroup';
import { has } from '../../../foundation/layout/pieces';
import { inSpace } from '../inSpace';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { battle3dShip } from './battle3dShip';
import { battleSpineShip } from './battleSpineShip';

/** 550 units of the drawing are 6.5 of the stage. */
const scale = 0.0118;
/** It hangs far behind the field, but the dark sheet behind the units must not cover it. */
const [far, near] = [-12, -6.2];

export default inSpace(
  battle3dShip.className,
  [0, 0, near],
  {
    with: (node) => {
      node.addComponent(DepthGroup);
      node.addComponent(battle3dShip);
    },
  },
  [
    inSpace('_ship', [0, 0, far - near], { scale }, [
      inSpace('_spineShip', [0, 0, 0], {
        with: (node) => {
          node.addComponent(Skeleton);
          node.addComponent(battleSpineCtrl);
          node.addComponent(battleSpineShip);
        },
      }),
      ...['normalSkill', 'activeSkill', 'uniqueSkill', 'exSkill'].map((action) =>
        inSpace(`_${action}`, [0, 0, 0], { with: has(BoneFollower, { bone: 'gun' }) }),
      ),
    ]),
  ],
);
