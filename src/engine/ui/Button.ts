import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import { type Tween, tween } from '../time/Tween';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';

/** Shrinks while pressed. What a tap does is heard as a touch end on the node. */
export class Button extends Component {
  /** Hears every tap on a button, unless a handler set `off_sound_click` on the touch; for the sound that they share. */
  static onTap: () => void = () => {};

  pressedScale = 0.95;
  /** Off: touches end here and nobody hears of them. */
  interactable = true;

  /** The scale that it has when nobody presses it; null: it has it now. */
  private rest: { scaleX: number; scaleY: number } | null = null;
  private move: Tween<Node> | null = null;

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
    if (this.rest) Object.assign(this.node, this.rest);
    this.rest = null;
  }

  override copied(): void {
    // Copied while pressed: the copy is not.
    if (this.rest) Object.assign(this.node, this.rest);
    this.rest = null;
  }

  private press(event: TouchEvent): void {
    if (!this.interactable) {
      event.stopPropagation();
      return;
    }
    if (!this.isInnermost(event)) return;
    const { scaleX, scaleY } = this.node;
    // Pressed again before it has grown back: what it grows back to stays, unless somebody else has resized it since.
    const pressed = (this.rest?.scaleX ?? scaleX) * this.pressedScale;
    if (!this.move?.isRunning && Math.abs(scaleX - pressed) > 1e-6) this.rest = null;
    this.rest ??= { scaleX, scaleY };
    this.scaleTo(this.pressedScale, 0.06);
  }

  private lift(event: TouchEvent): void {
    if (!this.interactable) event.stopPropagation();
    else if (this.isInnermost(event)) event.afterwards = () => event.off_sound_click || Button.onTap();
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
    if (!this.rest) return;
    this.scaleTo(1, 0.1).call(() => {
      this.rest = null;
    });
  }

  private scaleTo(part: number, seconds: number): Tween<Node> {
    const { scaleX, scaleY } = this.rest!;
    this.move?.stop();
    this.move = tween(this.node).to(seconds, { scaleX: scaleX * part, scaleY: scaleY * part }, 'sineOut');
    return this.move.start();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Button: Button;
  }
}
