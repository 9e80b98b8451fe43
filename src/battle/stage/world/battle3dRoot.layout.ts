/*
 * Builds the stage's tree: a 3D viewport with camera, horizon, light and shake root, and a
 * vignette over it. What hangs on the camera, the sheet root and the drifting air, keeps its place
 * on the screen. Only the map and the play root lie under `_battleShakeRoot`, so a shake leaves
 * camera, sky and light at rest.
 */
import { Camera3D } from '../../../engine/space/Camera3D';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import { FormationCfg } from '../../../formation/FormationCfg';
import { box, has, picture, screen, whole } from '../../../foundation/layout/pieces';
import { inSpace } from '../inSpace';
import { effect } from '../skeletons/effectNode';
import { battle3dRoot } from './battle3dRoot';
import { eveningLight, horizon, onSheet } from './outdoors';

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look, CAMERA_FIELD: field } = FormationCfg;

/** Between the stage's edge and the last unit; before everybody. */
const sheetDistance = 19;
/**
 * Smaller is nearer: at 7 the air is drawn before the units, at 19 the sheet lies behind them.
 */
const airDistance = 7;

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
    horizon,
    ...eveningLight,
    inSpace('_battleShakeRoot', [0, 0, 0], {}, [inSpace('_NodeMapRoot'), inSpace('_battle3dPlayRoot')]),
  ]),
  picture('vignette', 'ui/vignette', whole),
]);
