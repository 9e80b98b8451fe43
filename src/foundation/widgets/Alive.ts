/*
 * Two loops run from `start` on: an endless tween moves the node by 3 and back, and a timer that
 * sets itself anew shows the lids for a moment.
 */
import { Component } from '../../engine/node/Component';
import { tween } from '../../engine/time/Tween';

const breath = { height: 3, seconds: 1.2 };
const blinkSeconds = 0.12;
const betweenBlinks = [3, 6];

/** A person who stands there: breathes, and blinks by the child "_lids". */
export class Alive extends Component {
  override start(): void {
    const { height, seconds } = breath;
    tween(this.node).by(seconds, { y: height }, 'sineInOut').by(seconds, { y: -height }, 'sineInOut').forever().start();
    this.blinkLater();
  }

  private blinkLater(): void {
    const [least, most] = betweenBlinks;
    // From 3 to just under 6 seconds, drawn afresh for each blink.
    this.scheduleOnce(() => this.blink(), least + Math.random() * (most - least));
  }

  private blink(): void {
    const lids = this.node.getChildByName('_lids')!;
    lids.active = true;
    this.scheduleOnce(() => {
      lids.active = false;
    }, blinkSeconds);
    // Counts from the shutting, not the opening; at least 3 seconds against 0.12, so blinks don't
    // overlap.
    this.blinkLater();
  }
}
