import { Component } from '../../engine/node/Component';
import { type Tween, tween } from '../../engine/time/Tween';

const joltSeconds = 0.05;

/** Shakes its node about the place where it stands, and puts it back there. */
export class ShakeNode extends Component {
  /** How far each jolt goes, at least and at most. */
  minR = 2;
  maxR = 4;
  /** Shakes as long as the node shows. */
  always = false;

  private rest = { x: 0, y: 0 };
  private direction = 0;
  private joltsLeft = 0;
  private jolt: Tween | null = null;

  override onEnable(): void {
    if (this.always) this.shake(Number.POSITIVE_INFINITY);
  }

  override onDisable(): void {
    this.stop();
  }

  shake(seconds: number): void {
    this.stop();
    this.rest = { x: this.node.x, y: this.node.y };
    this.joltsLeft = Math.ceil(seconds / joltSeconds);
    this.next();
  }

  stop(): void {
    if (!this.jolt) return;
    this.jolt.stop();
    this.jolt = null;
    this.node.setPosition(this.rest.x, this.rest.y);
  }

  private next(): void {
    if (this.joltsLeft-- <= 0) {
      this.stop();
      return;
    }
    // Never nearly the way it came from or went to.
    this.direction += ((45 + Math.random() * 270) * Math.PI) / 180;
    const radius = this.minR + Math.random() * (this.maxR - this.minR);
    const goal = {
      x: this.rest.x + radius * Math.cos(this.direction),
      y: this.rest.y + radius * Math.sin(this.direction),
    };
    this.jolt = tween(this.node)
      .to(joltSeconds, goal)
      .call(() => this.next())
      .start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    ShakeNode: ShakeNode;
  }
}
