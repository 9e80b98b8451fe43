/*
 * Keeps a progress value and shows it on the bar node, again after each new value and whenever the
 * node changes its size.
 */
import { Sprite } from '../draw/Sprite';
import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';

/** Shows 0 to 1: the bar grows from its left end, or fills when its sprite is of the filled type. */
export class ProgressBar extends Component {
  bar: Node | null = null;
  private value = 0;

  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.show, this);
    this.show();
  }

  get progress(): number {
    return this.value;
  }

  set progress(value: number) {
    // What is not finite, even Infinity, counts as 0; 1.5 becomes 1.
    this.value = Math.min(1, Math.max(0, Number.isFinite(value) ? value : 0));
    this.show();
  }

  private show(): void {
    if (!this.bar) return;
    const sprite = this.bar.getComponent(Sprite);
    if (sprite?.type === 'filled') {
      sprite.fillRange = this.value;
      return;
    }
    // Anchored at its left edge, the bar grows to the right only, and its x stays the same for
    // every value.
    this.bar.setAnchor(0, 0.5);
    this.bar.x = -this.node.anchorX * this.node.width;
    this.bar.width = this.node.width * this.value;
    this.bar.active = this.value > 0;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    ProgressBar: ProgressBar;
  }
}
