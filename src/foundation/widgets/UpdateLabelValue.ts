import { Component } from '../../engine/node/Component';
import { Label } from '../../engine/text/Label';
import { type Tween, tween } from '../../engine/time/Tween';

/** Lets the figure on its node's label roll to a new value. */
export class UpdateLabelValue extends Component {
  static override readonly className: string = 'UpdateLabelValue';

  seconds = 0.2;
  /** How a figure is written. */
  write: (value: number) => string = String;

  private goal = 0;
  private readonly rolling = { value: 0 };
  private roll: Tween<{ value: number }> | null = null;

  get value(): number {
    return this.goal;
  }

  /** Rolls there from what shows now. */
  set value(value: number) {
    this.goal = value;
    this.roll?.stop();
    this.roll = tween(this.rolling)
      .bind(this.node)
      .to(this.seconds, { value }, 'linear', () => this.show())
      .start();
  }

  private show(): void {
    const label = this.getComponent(Label);
    if (label) label.string = this.write(Math.ceil(this.rolling.value));
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    UpdateLabelValue: UpdateLabelValue;
  }
}
