import { Component } from '../../engine/node/Component';
import { inThousands } from '../../engine/text/inThousands';
import { Label } from '../../engine/text/Label';
import { type Tween, tween } from '../../engine/time/Tween';

/** Lets the figure on its node's label roll to a new value. */
export class UpdateLabelValue extends Component {
  seconds = 0.2;
  /** How a figure is written. */
  write: (value: number) => string = inThousands;
  /** The colour of a figure that is on its way up; its own again once it has arrived. */
  risingColor = '';

  private goal = 0;
  private restColor = '';
  private readonly rolling = { value: 0 };
  private roll: Tween<{ value: number }> | null = null;

  get value(): number {
    return this.goal;
  }

  /** Rolls there from what shows now. */
  set value(value: number) {
    if (this.risingColor && value > this.rolling.value) this.tint(true);
    this.goal = value;
    this.roll?.stop();
    this.roll = tween(this.rolling)
      .bind(this.node)
      .to(this.seconds, { value }, 'linear', () => this.show())
      .call(() => this.tint(false))
      .start();
  }

  /** Shows it at once. */
  jumpTo(value: number): void {
    this.roll?.stop();
    this.goal = value;
    this.rolling.value = value;
    this.tint(false);
    this.show();
  }

  private show(): void {
    const label = this.getComponent(Label);
    if (label) label.string = this.write(Math.ceil(this.rolling.value));
  }

  private tint(isRising: boolean): void {
    const label = this.getComponent(Label);
    if (!label || Boolean(this.restColor) === isRising) return;
    if (isRising) this.restColor = label.color;
    label.color = isRising ? this.risingColor : this.restColor;
    if (!isRising) this.restColor = '';
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    UpdateLabelValue: UpdateLabelValue;
  }
}
