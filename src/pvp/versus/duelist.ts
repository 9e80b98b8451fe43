/*
 * Shows one of two facing units and lets a new one slide in from its own side once its picture has
 * loaded.
 */
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';

const stepIn = 60;

/** One of two who face each other. */
export class duelist extends Thor {
  static override readonly className: string = 'duelist';

  private unit = 0;

  /** Somebody else comes in from the own side. */
  setData(side: 'left' | 'right', unit: number): void {
    // The same unit again changes nothing, so a refresh doesn't repeat the entrance.
    if (unit === this.unit) return;
    this.unit = unit;
    const { _unit } = this.$ui;
    _unit.active = unit > 0;
    if (!unit) return;
    // An entrance still running would otherwise move the node away from the start set next.
    tweens.stop(_unit);
    Object.assign(_unit, { x: side === 'left' ? -stepIn : stepIn, opacity: 0 });
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/arena/${side}/${unit}`, _unit.$Sprite, () => {
      // A picture that arrives after another unit was set, or after the component is gone, starts
      // no entrance.
      if (this.unit === unit && this.isValid) tween<Node>(_unit).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
    });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    duelist: duelist;
  }
}
