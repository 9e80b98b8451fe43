import { Component } from '../../engine/node/Component';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';

export const stepped = 'stepped';

const patience = 0.4;
/** How many steps a second at first. */
const first = 6;

/**
 * A plus or minus: a tap is one step; held, it goes on after a moment, twice as fast with each second. The node tells
 * `stepped` with how many steps to take.
 */
export class HeldButton extends Component {
  private isHeld = false;
  private seconds = 0;
  private counted = 0;

  override onLoad(): void {
    this.node.on(Touch.start, this.press, this);
    this.node.on(Touch.end, this.lift, this);
    this.node.on(Touch.cancel, this.release, this);
  }

  override onDisable(): void {
    this.release();
  }

  override update(dt: number): void {
    if (!this.isHeld) return;
    this.seconds += dt;
    const counting = this.seconds - patience;
    const total = counting < 0 ? 0 : Math.floor((first * (2 ** counting - 1)) / Math.LN2) + 1;
    const more = total - this.counted;
    this.counted = total;
    if (more) this.node.emit(stepped, more);
  }

  private press(event: TouchEvent): void {
    event.takeFor(this.node);
    Object.assign(this, { isHeld: true, seconds: 0, counted: 0 });
  }

  private lift(): void {
    if (this.isHeld && !this.counted) this.node.emit(stepped, 1);
    this.release();
  }

  private release(): void {
    this.isHeld = false;
  }
}
