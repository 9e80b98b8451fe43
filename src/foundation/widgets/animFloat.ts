import { Component } from '../../engine/node/Component';
import { tween } from '../../engine/time/Tween';

/** Lets its node float up and down. */
export class animFloat extends Component {
  floatHeight = 10;
  /** How long one way takes. */
  second = 1;

  override start(): void {
    const { floatHeight, second } = this;
    tween(this.node)
      .by(second, { y: floatHeight }, 'sineInOut')
      .by(second, { y: -floatHeight }, 'sineInOut')
      .forever()
      .start();
  }
}
