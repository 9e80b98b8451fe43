import { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';

/** One diamond a breakthrough; the reached ones burn. */
export class breakPips extends Thor {
  static override readonly className: string = 'breakPips';

  private reached = -1;

  /** `isCelebrated`: the last one falls into its place. */
  show(reached: number, isCelebrated = false): void {
    const pips = this.$ui._row.children;
    pips.forEach((pip, index) => {
      if (index < reached !== index < this.reached || this.reached < 0) {
        AppMain.Invoke.Loader.loadSpriteFrame(
          `ui/unit/diamond${index < reached ? '' : 'Off'}`,
          pip.getComponent(Sprite),
        );
      }
    });
    this.reached = reached;
    const last: Node | undefined = pips[reached - 1];
    if (!isCelebrated || !last) return;
    tweens.stop(last);
    last.scale = 1.6;
    tween(last).to(0.25, { scale: 1 }, 'cubicOut').start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    breakPips: breakPips;
  }
}
