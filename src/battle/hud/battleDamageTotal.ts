import { type Tween, tween } from '../../engine/time/Tween';
import { Thor } from '../../foundation/ui/Thor';

const countSeconds = 0.3;
const restSeconds = 1.2;

/** What a skill has done so far in all: counts up, and goes a while after its last change. */
export class battleDamageTotal extends Thor {
  static override readonly className: string = 'battleDamageTotal';

  private readonly shown = { value: 0 };
  private counting: Tween | null = null;

  setChange({ oldValue, newValue }: { oldValue: number; newValue: number }): void {
    this.counting?.stop();
    this.node.active = true;
    this.node.opacity = 255;
    this.node.scale = 1.15;
    this.shown.value = oldValue;
    tween(this.node).to(0.16, { scale: 1 }, 'backOut').start();
    this.counting = tween(this.shown)
      .bind(this.node)
      .to(countSeconds, { value: newValue }, 'quadOut', () => this.write())
      .delay(restSeconds)
      .call(() => {
        this.node.active = false;
      })
      .start();
  }

  private write(): void {
    this.$ui._labTotal.$Label.string = Math.round(this.shown.value).toLocaleString('en');
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleDamageTotal: battleDamageTotal;
  }
}
