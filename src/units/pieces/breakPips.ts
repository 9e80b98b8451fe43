/*
 * Shows how many of nine steps are reached by swapping the pictures of a row, and can let the
 * newest one shrink into place.
 */
import { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { picture, row, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** One diamond a breakthrough; the reached ones burn. */
export class breakPips extends Thor {
  /**
   * -1 means that nothing has been drawn yet, so the first `show` loads every picture, even for 0.
   */
  private reached = -1;

  /** `isCelebrated`: the last one falls into its place. */
  show(reached: number, isCelebrated = false): void {
    const pips = this.$ui._row.children;
    pips.forEach((pip, index) => {
      // Loads just the pips whose state changes: from 2 to 4 these are the indexes 2 and 3.
      if (index < reached !== index < this.reached || this.reached < 0) {
        AppMain.Invoke.Loader.loadSpriteFrame(
          `ui/unit/diamond${index < reached ? '' : 'Off'}`,
          pip.getComponent(Sprite),
        );
      }
    });
    this.reached = reached;
    // With `reached` 0 this reads index -1 and gives undefined, so nothing is animated.
    const last: Node | undefined = pips[reached - 1];
    if (!isCelebrated || !last) return;
    // An earlier tween still running would go on changing the scale set below.
    tweens.stop(last);
    last.scale = 1.6;
    tween(last).to(0.25, { scale: 1 }, 'cubicOut').start();
  }
}

const steps = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export default widget(breakPips, 135, 16, [
  row(
    '_row',
    { ...whole, gap: -1, justify: 'end' },
    steps.map((step) => picture(`pip${step}`, '', { width: 16, height: 16 })),
  ),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    breakPips: breakPips;
  }
}
