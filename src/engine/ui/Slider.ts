import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';
import { Touch, type TouchEvent } from '../touch/TouchEvent';
import type { ProgressBar } from './ProgressBar';

export const slid = 'slide';

/** A handle on a track, 0 to 1; the node tells `slid` while a finger moves it. */
export class Slider extends Component {
  handle: Node | null = null;
  /** Grows behind the handle. */
  bar: ProgressBar | null = null;
  private value = 0;

  override onLoad(): void {
    // At the ends of the track its handle stands out.
    for (const node of [this.node, this.handle]) {
      for (const type of [Touch.start, Touch.move]) node?.on(type, this.onDrag, this);
    }
    this.node.on(NodeEvent.sizeChanged, this.show, this);
    this.show();
  }

  get progress(): number {
    return this.value;
  }

  set progress(value: number) {
    this.value = Math.min(1, Math.max(0, Number.isFinite(value) ? value : 0));
    this.show();
  }

  private onDrag(event: TouchEvent): void {
    event.stopPropagation();
    const { x } = this.node.fromWorld(event.point);
    this.progress = x / this.node.width + this.node.anchorX;
    this.node.emit(slid, this);
  }

  private show(): void {
    if (this.handle) this.handle.x = (this.value - this.node.anchorX) * this.node.width;
    if (this.bar) this.bar.progress = this.value;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Slider: Slider;
  }
}
