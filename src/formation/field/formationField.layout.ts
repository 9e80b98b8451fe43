import { inSpace } from '../../battle/stage/inSpace';
import ground from '../../battle/stage/world/battle3dMap_007.layout';
import type { Node } from '../../engine/node/Node';
import { Camera3D } from '../../engine/space/Camera3D';
import { Light } from '../../engine/space/Light';
import { SpacePicture } from '../../engine/space/SpacePicture';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { box, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { FormationCfg } from '../FormationCfg';
import { formationField } from './formationField';

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look, CAMERA_FIELD: field } = FormationCfg;
const skyDistance = 60;
const skyScale = (2 * skyDistance * Math.tan((field * Math.PI) / 360)) / 720;

const turned = (node: Node) => {
  node.angleX = look.x;
};

export default screen(formationField, [
  box('_space', { with: has(Viewport3D) }, [
    inSpace('_camera', [eye.x, eye.y, eye.z], {
      with: (node) => {
        turned(node);
        has(Camera3D, { fov: field })(node);
      },
    }),
    inSpace('horizon', [eye.x, eye.y, eye.z], { with: turned }, [
      inSpace('far', [0, 0, -skyDistance], { scale: skyScale }, [
        inSpace('_sky', [0, 180, 0], { with: has(SpacePicture) }),
      ]),
    ]),
    inSpace('day', [0, 0, 0], { with: has(Light, { type: 'ambient', color: '#b4daf0', intensity: 0.62 }) }),
    ground,
  ]),
  picture('vignette', 'ui/vignette', whole),
]);
