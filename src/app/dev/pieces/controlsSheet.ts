import { tween, tweens } from '../../../engine/time/Tween';
import { EditEvent } from '../../../engine/ui/EditBox';
import { slid } from '../../../engine/ui/Slider';
import { toggled } from '../../../engine/ui/Toggle';
import { Thor } from '../../../foundation/ui/Thor';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { UpdateLabelValue } from '../../../foundation/widgets/UpdateLabelValue';
import type { unitBay } from './unitBay';

/** Controls that all act on the unit on show. */
export class controlsSheet extends Thor {
  static override readonly className: string = 'controlsSheet';

  bay!: unitBay;

  override start(): void {
    const { _editName, _gray, _model } = this.$ui;
    _editName.on(EditEvent.changed, () => {
      this.bay.callSign = _editName.$EditBox.string;
    });
    this.link('_size', 0.5, (part) => {
      this.bay.stand.scale = 0.8 + part * 0.4;
    });
    this.link('_light', 1, (part) => {
      this.bay.skeleton.brightness = 255 * part;
    });
    this.link('_pace', 0.5, (part) => {
      this.bay.skeleton.timeScale = part * 2;
    });
    _gray.on(toggled, () => {
      this.bay.skeleton.gray = _gray.$Toggle.isChecked;
    });
    _model.on(toggled, () => this.bay.showModel(_model.$Toggle.isChecked));
  }

  _onBtnChargeTouchEnd(): void {
    const { _charge, _labCharge } = this.$ui;
    const bar = _charge.$ProgressBar;
    const goal = bar.progress >= 1 ? 0 : Math.min(1, bar.progress + 0.25);
    tweens.stop(bar);
    tween(bar).to(0.3, { progress: goal }, 'cubicOut').start();
    _labCharge.getComponent(UpdateLabelValue)!.value = goal * 100;
  }

  _onBtnShakeTouchEnd(): void {
    this.getComponent(ShakeNode)!.shake(0.4);
  }

  _onBtnAttackTouchEnd(): void {
    void this.bay.attack();
  }

  private link(name: string, start: number, act: (part: number) => void): void {
    const node = this.$ui[name];
    node.$Slider.progress = start;
    node.on(slid, () => act(node.$Slider.progress));
  }
}
