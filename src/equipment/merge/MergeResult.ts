import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** A second tap on the button that led here doesn't wipe the result away. */
const leastSeconds = 0.35;

/** How a merge ended: the band opens, the chip lands on it. */
export abstract class MergeResult<Data> extends DataThor<Data> {
  static override readonly className: string = 'MergeResult';

  protected abstract readonly sound: string;
  private age = 0;

  override start(): void {
    super.start();
    AppMain.Invoke.AudioMgr.playSound(this.sound);
    const { _band, _icon } = this.$ui;
    _band.scaleY = 0.02;
    tween<Node>(_band).to(0.2, { scaleY: 1 }, 'cubicOut').start();
    const { scale } = _icon;
    Object.assign(_icon, { scale: scale * 1.6, opacity: 0 });
    tween<Node>(_icon).delay(0.1).to(0.25, { scale, opacity: 255 }, 'cubicIn').start();
  }

  override update(seconds: number): void {
    this.age += seconds;
  }

  _onTouchEnd(): void {
    if (this.age > leastSeconds) this.close();
  }
}
