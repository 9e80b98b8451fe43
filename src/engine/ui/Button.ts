import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import { type Tween, tween } from '../time/Tween';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';

/** Shrinks while pressed. What a tap does is heard as a touch end on the node. */
export class Button extends Component {
  /** Hears every tap on a button or toggle, unless a handler set `off_sound_click` on the touch; for the sound that they share. */
  static onTap: () => void = () => {};
  /** However many of them one touch taps, it sounds once. */
  static sound(event: TouchEvent): void {
    event.afterwards = () => event.off_sound_click || Button.onTap();
  }

  pressedScale = 0.95;
  /** Off: touches end here and nobody hears of them. */
  interactable = true;

  private move: Tween | null = null;

  override onEnable(): void {
    this.node.blocksTouch = true;
    this.node.on(capture(Touch.start), this.press, this);
    this.node.on(capture(Touch.end), this.lift, this);
    this.node.on(capture(Touch.cancel), this.release, this);
  }

  override onDisable(): void {
    this.node.off(capture(Touch.start), this.press, this);
    this.node.off(capture(Touch.end), this.lift, this);
    this.node.off(capture(Touch.cancel), this.release, this);
    this.move?.stop();
    this.node.squeeze = 1;
  }

  private press(event: TouchEvent): void {
    if (!this.interactable) {
      event.stopPropagation();
      return;
    }
    if (this.isInnermost(event)) this.squeeze(this.pressedScale, 0.06);
  }

  private lift(event: TouchEvent): void {
    if (!this.interactable) event.stopPropagation();
    else if (this.isInnermost(event)) Button.sound(event);
    this.release();
  }

  /** A button on a button is pressed alone. */
  private isInnermost({ target }: TouchEvent): boolean {
    for (let node: Node | null = target; node && node !== this.node; node = node.parent) {
      if (node.getComponent(Button)?.running) return false;
    }
    return true;
  }

  private release(): void {
    this.squeeze(1, 0.1);
  }

  private squeeze(part: number, seconds: number): void {
    const { node } = this;
    const grip = { part: node.squeeze };
    this.move?.stop();
    // Not one of the node's own tweens: whoever stops those leaves no button pressed.
    this.move = tween(grip).to(seconds, { part }, 'sineOut', () => {
      node.squeeze = grip.part;
    });
    this.move.start();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Button: Button;
  }
}
