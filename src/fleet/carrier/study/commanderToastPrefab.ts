import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Thor } from '../../../foundation/ui/Thor';

/** Says that a study has succeeded, and goes by itself. */
export class commanderToastPrefab extends Thor {
  static override readonly className: string = 'commanderToastPrefab';

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    const { _toast } = this.$ui;
    _toast.opacity = 0;
    tween<Node>(_toast)
      .to(0.15, { opacity: 255 }, 'sineOut')
      .delay(0.8)
      .to(0.25, { opacity: 0 }, 'sineOut')
      .call(() => this.close())
      .start();
  }
}
