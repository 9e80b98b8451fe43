import { Component } from '../node/Component';
import { Change } from '../node/changes';

/** Something that a node shows. A node has at most one. The view draws each kind with a painter of its own. */
export abstract class Renderable extends Component {
  /** Names the painter. */
  abstract readonly kind: string;

  private tint = '#ffffff';
  private greyed = false;

  /** Multiplied with the picture; for texts and drawings their own colour. */
  get color(): string {
    return this.tint;
  }

  set color(value: string) {
    if (this.tint === value) return;
    this.tint = value;
    this.redraw();
  }

  get gray(): boolean {
    return this.greyed;
  }

  set gray(on: boolean) {
    if (this.greyed === on) return;
    this.greyed = on;
    this.redraw();
  }

  redraw(): void {
    this.node?.mark(Change.picture);
  }
}
