import { Camera3D } from '../../../engine/space/Camera3D';
import { Model } from '../../../engine/space/Model';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { Thor } from '../../../foundation/ui/Thor';
import { LabelMask } from '../../../foundation/widgets/LabelMask';
import { ToolCameraScale3dNode } from '../../../foundation/widgets/ToolCameraScale3dNode';

const bodies = { _plain: 21401, _kept: 23401 };
const farthest = -7;

/** The small helpers of layouts: lists in lists, grouped touches, masks of labels, things in space. */
export class widgetsSheet extends Thor {
  static override readonly className: string = 'widgetsSheet';

  private masked = false;

  override start(): void {
    const { _camera, _kept } = this.$ui;
    _kept.getComponent(ToolCameraScale3dNode)!.camera = _camera.getComponent(Camera3D)!;
    for (const [name, unitId] of Object.entries(bodies)) {
      void this.loadBody(this.$ui[name].getComponent(Model)!, unitId);
      tween(this.$ui[name]).to(3, { z: farthest }, 'sineInOut').to(3, { z: 0 }, 'sineInOut').forever().start();
    }
  }

  _onGroupTouchEnd(): void {
    TooltipText.i18nShow('dev_done');
  }

  _onLabMaskTouchEnd(): void {
    this.masked = !this.masked;
    this.$ui._labMask.getComponent(LabelMask)!.setLabelMask(this.masked);
  }

  private async loadBody(model: Model, unitId: number): Promise<void> {
    const { Loader } = AppMain.Invoke;
    const asset = await Loader.load('model', `$bundleHero3d/${unitId}`);
    if (!model.isValid) return Loader.letGo(asset);
    Loader.tie(asset, model.node);
    model.modelData = asset;
    model.play('idle');
  }
}
