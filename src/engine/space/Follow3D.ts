import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import type { Camera3D } from './Camera3D';
import { toSpace } from './transform3d';

interface Inset {
  x: number;
  top: number;
}

/** Keeps a 2D node where a node of a stage shows on the screen: bars, numbers and buttons of things in space. */
export class Follow3D extends Component {
  camera: Camera3D | null = null;
  target: Node | null = null;
  /** In design units, from where the target shows. */
  offset = { x: 0, y: 0 };
  /** Keeps so far inside its parent's edges, at the sides and at the top. */
  inset: Inset | null = null;

  override lateUpdate(): void {
    this.follow();
  }

  /** At once instead of at the end of the frame. What lies behind the camera leaves the node where it is. */
  follow(): void {
    if (!this.camera?.isValid || !this.target?.isValid) return;
    const { x, y } = this.camera.worldToScreen(toSpace(this.target));
    if (Number.isNaN(x)) return;
    this.node.setWorldPosition({ x: x + this.offset.x, y: y + this.offset.y });
    if (this.inset) this.keepInside(this.inset);
  }

  private keepInside(inset: Inset): void {
    const { node } = this;
    const side = node.parent!.width / 2 - inset.x;
    const top = node.parent!.height / 2 - inset.top;
    node.setPosition(Math.min(side, Math.max(-side, node.x)), Math.min(top, node.y));
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Follow3D: Follow3D;
  }
}
