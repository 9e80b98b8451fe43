import type { Node } from '../../../engine/node/Node';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Light } from '../../../engine/space/Light';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import { FormationCfg } from '../../../formation/FormationCfg';
import { box, has, picture, screen, whole } from '../../../foundation/layout/pieces';
import { inSpace } from '../inSpace';
import { effect } from '../skeletons/effectNode';
import { battle3dRoot } from './battle3dRoot';

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look, CAMERA_FIELD: field } = FormationCfg;

/** Where something stands before the camera so that one of its units is a unit of the design. */
function sheet(distance: number): { z: number; scale: number } {
  return { z: -distance, scale: (2 * distance * Math.tan((field * Math.PI) / 360)) / 720 };
}

const onSheet = (distance: number) => (node: Node) => {
  const { z, scale } = sheet(distance);
  node.z = z;
  node.scale = scale;
};

/** Far behind everything; between the stage's edge and the last unit; before everybody. */
const skyDistance = 60;
const sheetDistance = 19;
const airDistance = 7;
/** The picture reaches higher than the screen, not lower. */
const skyLift = 180;

/** The sun is low behind the city; the sky lights what faces the viewer. */
const lights = [
  inSpace('day', [0, 0, 0], { with: has(Light, { type: 'ambient', color: '#b4daf0', intensity: 0.62 }) }),
  inSpace('sun', [0, 0, 0], {
    with: (node) => {
      node.angleX = 29;
      node.angleY = 180;
      has(Light, { color: '#ffd0a0', intensity: 0.7 })(node);
    },
  }),
];

export default screen(battle3dRoot, [
  box('space', { ...whole, with: has(Viewport3D) }, [
    inSpace(
      '_MainCamera',
      [eye.x, eye.y, eye.z],
      {
        with: (node) => {
          node.angleX = look.x;
          node.addComponent(Camera3D).fov = field;
        },
      },
      [
        inSpace('_sheetRoot', [0, 0, 0], { with: onSheet(sheetDistance) }),
        inSpace('airRoot', [0, 0, 0], { with: onSheet(airDistance) }, [effect('_air', 'embers')]),
      ],
    ),
    // Goes along with the camera and doesn't turn with it, as all that is far away.
    inSpace('_horizon', [eye.x, eye.y, eye.z], { with: (node) => (node.angleX = look.x) }, [
      inSpace('skyRoot', [0, 0, 0], { with: onSheet(skyDistance) }, [
        inSpace('_sky', [0, skyLift, 0], { with: has(SpacePicture) }),
      ]),
    ]),
    ...lights,
    inSpace('_battleShakeRoot', [0, 0, 0], {}, [inSpace('_NodeMapRoot'), inSpace('_battle3dPlayRoot')]),
  ]),
  picture('vignette', 'ui/vignette', whole),
]);
