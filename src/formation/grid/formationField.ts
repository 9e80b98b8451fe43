import { inSpace } from '../../battle/stage/inSpace';
import ground from '../../battle/stage/world/battle3dMap_007';
import { eveningLight, horizon } from '../../battle/stage/world/outdoors';
import { NodeEvent } from '../../engine/node/Node';
import { Camera3D } from '../../engine/space/Camera3D';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { AppMain } from '../../foundation/AppMain';
import { box, has, picture, screen, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { FormationCfg } from '../FormationCfg';

const sky = '$bundleBattle/battle3dMap_Sky/battle3dMap_007_Sky';
/** The grid's middle over the lower edge of the screen, and how far the camera is from a picture of the design's size. */
const middle = 360;
const distance = middle / Math.tan((FormationCfg.CAMERA_FIELD * Math.PI) / 360);

/** The battle's own ground behind the grid, seen as the battle will show it. */
export class formationField extends Thor {
  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.fit, this);
    this.fit();
    AppMain.Invoke.Loader.loadSpriteFrame(sky, this.$ui._sky.$SpacePicture);
  }

  /** On a tall screen the window reaches below it, so that the ground stays where the grid is. */
  private fit(): void {
    const { _space, _camera } = this.$ui;
    const { width, height } = this.node;
    const half = Math.max(middle, height - middle);
    const widening = Math.max(1, FormationCfg.WIDTH_IN_SIGHT / width);
    _space.setSize(width, half * 2);
    _space.y = middle - height / 2;
    _camera.$Camera3D.fov = (Math.atan((half * widening) / distance) * 360) / Math.PI;
  }
}

const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look } = FormationCfg;

export default screen(formationField, [
  box('_space', { with: has(Viewport3D) }, [
    inSpace('_camera', [eye.x, eye.y, eye.z], {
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
