import type { Node } from '../../../engine/node/Node';
import { Light } from '../../../engine/space/Light';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { FormationCfg } from '../../../formation/FormationCfg';
import { has, type Piece } from '../../../foundation/layout/pieces';
import { inSpace } from '../inSpace';

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look, CAMERA_FIELD: field } = FormationCfg;
const skyDistance = 60;
/** The picture reaches higher than the screen, not lower. */
const skyLift = 180;

/** Puts something so far before the camera that one of its units is a unit of the design. */
export const onSheet = (distance: number) => (node: Node) => {
  node.z = -distance;
  node.scale = (2 * distance * Math.tan((field * Math.PI) / 360)) / 720;
};

/** It goes along with the camera and doesn't turn with it, as all that is far away. Its picture is `_sky`. */
export const horizon: Piece = inSpace(
  '_horizon',
  [eye.x, eye.y, eye.z],
  {
    with: (node) => {
      node.angleX = look.x;
    },
  },
  [
    inSpace('skyRoot', [0, 0, 0], { with: onSheet(skyDistance) }, [
      inSpace('_sky', [0, skyLift, 0], { with: has(SpacePicture) }),
    ]),
  ],
);

/** The sun is low behind the city; the sky lights what faces the viewer. */
export const eveningLight: Piece[] = [
  inSpace('day', [0, 0, 0], { with: has(Light, { type: 'ambient', color: '#b4daf0', intensity: 0.62 }) }),
  inSpace('sun', [0, 0, 0], {
    with: (node) => {
      node.angleX = 29;
      node.angleY = 180;
      has(Light, { color: '#ffd0a0', intensity: 0.7 })(node);
    },
  }),
];
