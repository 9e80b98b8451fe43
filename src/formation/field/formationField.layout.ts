/*
 * Lays out the backdrop of the formation: a 3D viewport with camera, horizon, evening light and
 * ground, and a vignette over the whole of it.
 */
import { inSpace } from '../../battle/stage/inSpace';
import ground from '../../battle/stage/world/battle3dMap_007.layout';
import { eveningLight, horizon } from '../../battle/stage/world/outdoors';
import { Camera3D } from '../../engine/space/Camera3D';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { box, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { FormationCfg } from '../FormationCfg';
import { formationField } from './formationField';

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look } = FormationCfg;

export default screen(formationField, [
  box('_space', { with: has(Viewport3D) }, [
    inSpace('_camera', [eye.x, eye.y, eye.z], {
      // Only the tilt around x is taken from the configured angle; its other axes have no effect
      // here.
      with: (node) => {
        node.angleX = look.x;
        node.addComponent(Camera3D);
      },
    }),
    horizon,
    ...eveningLight,
    ground,
  ]),
  picture('vignette', 'ui/vignette', whole),
]);
