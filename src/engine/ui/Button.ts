import { Component } from '../node/Component';
import { tween, tweens } from '../time/Tween';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';

/** Shrinks while pressed. What a tap does is heard as a touch end on the node. */
export class Button extends Component {
  static override readonly className: string = 'Button';

  pressedScale = 0.95;
  /** Off: touches end here and nobody hears of them. */
  private able = true;
  private restScale = 1;

  get interactable(): boolean {
    return this.able;
  }

  set interactable(on: boolean) {
    this.able = on;
  }

  override onEnable(): void {
    this.node.on(capture(Touch.start), this.onStart, this);
    this.node.on(capture(Touch.end), this.onEnd, this);
    this.node.on(capture(Touch.cancel), this.release, this);
    this.node.blocksTouch = true;
  }

  override onDisable(): void {
    this.node.off(capture(Touch.start), this.onStart, this);
    this.node.off(capture(Touch.end), this.onEnd, this);
    this.node.off(capture(Touch.cancel), this.release, this);
    this.release();
  }

  private onStart(event: TouchEvent): void {
    if (!this.able) {
      event.stopPropagation();
      return;
    }
    // Pressed again before it has grown back: what it grows back to stays.
    if (this.atRest) this.restScale = this.node.scale;
    this.atRest = false;
    this.pressed = true;
    tween(this.node)
      .to(0.06, { scale: this.restScale * this.pressedScale }, 'sineOut')
      .start();
  }

  private pressed = false;
  private atRest = true;

  private onEnd(event: TouchEvent): void {
    if (!this.able) event.stopPropagation();
    this.release();
  }

  private release(): void {
    if (!this.pressed) return;
    this.pressed = false;
    tweens.stop(this.node);
    tween(this.node)
      .to(0.1, { scale: this.restScale }, 'sineOut')
      .call(() => {
        this.atRest = true;
      })
      .start();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Button: Button;
  }
}
