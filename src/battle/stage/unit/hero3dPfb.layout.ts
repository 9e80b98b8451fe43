/*
 * Builds the node tree that hero3dPfb works on and reaches by name through `$ui`, so names must
 * stay the same on both sides. Only `_showSpine` takes the mirroring scale of side 2; the head bar
 * and the effects stand outside it and are not turned round. The two effects start switched off
 * and are shown only while they play.
 */
import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { DepthGroup } from '../../../engine/space/DepthGroup';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { PathPicture } from '../../../foundation/layout/PathPicture';
import { inSpace } from '../inSpace';
import { effect } from '../skeletons/effectNode';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { battleSpineGray } from './battleSpineGray';
import { hero3dPfb } from './hero3dPfb';

const origin = [0, 0, 0] as const;

/**
 * hero3dPfb reads `$Skeleton` and `$battleSpineGray` from this node, so both have to be on it.
 */
const figure = (node: Node) => {
  node.addComponent(Skeleton);
  node.addComponent(battleSpineCtrl);
  node.addComponent(battleSpineGray);
};

/** Lies flat on the ground. */
const ring = (node: Node) => {
  // The tilt turns the picture's height into depth: its 150 run along the ground.
  node.angleX = -90;
  // Flatter than the ground, so that neighbours stay apart.
  node.setSize(220, 150);
  node.addComponent(SpacePicture);
  node.addComponent(PathPicture).path = 'ui/unitRing';
};

/** In skeleton units, from the feet; the farthest first. */
export default inSpace(
  hero3dPfb.className,
  origin,
  {
    with: (node) => {
      node.addComponent(DepthGroup);
      node.addComponent(hero3dPfb);
    },
  },
  [
    inSpace('_ring', origin, { with: ring }),
    inSpace('_rootOtherSpine_B'),
    inSpace('_addSpineB'),
    inSpace('_nodeHit_B'),
    inSpace('_showSpine', origin, {}, [
      inSpace('_nodeSpine', origin, {}, [
        inSpace('_buffShakeNode', origin, {}, [inSpace('_spine', origin, { with: figure })]),
      ]),
    ]),
    effect('_spineBoom', 'unit_boom', { active: false }),
    effect('_spineRevive', 'unit_revive', { active: false }),
    inSpace('_rootNotSpine', origin, {}, [inSpace('_headBar'), inSpace('_nodeHp', [0, 210, 0])]),
    inSpace('_nodeHit'),
    inSpace('_nodeAtk'),
    inSpace('_nodeMuzzle'),
    inSpace('_rootSpineSkillAdd'),
    inSpace('_addSpineT'),
    inSpace('_rootOtherSpine'),
  ],
);
