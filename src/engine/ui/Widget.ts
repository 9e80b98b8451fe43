import { game } from '../Game';
import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';

/** Distances from the parent's edges, or from its middle. Both edges of an axis given: the node stretches. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distance of the node's middle from the parent's, to the right and up. */
  centerX?: number;
  centerY?: number;
  /** Keeps the side edges clear of a notch. */
  safe?: boolean;
}

/** Keeps a node at the edges of its parent, whatever size that has. */
export class Widget extends Component {
  static override readonly className: string = 'Widget';

  private edges: Edges = {};
  private parent: Node | null = null;

  get place(): Edges {
    return this.edges;
  }

  set place(edges: Edges) {
    this.edges = edges;
    this.align();
  }

  override onEnable(): void {
    this.parent = this.node.parent;
    this.parent?.on(NodeEvent.sizeChanged, this.align, this);
    this.node.on(NodeEvent.sizeChanged, this.align, this);
    this.align();
  }

  override onDisable(): void {
    this.parent?.off(NodeEvent.sizeChanged, this.align, this);
    this.node.off(NodeEvent.sizeChanged, this.align, this);
  }

  align(): void {
    const { node } = this;
    const box = node?.parent;
    if (!box) return;
    const { top, bottom, centerX, centerY, safe } = this.edges;
    const notch = safe ? game.screen.notch : { left: 0, right: 0 };
    const left = this.edges.left === undefined ? undefined : this.edges.left + notch.left;
    const right = this.edges.right === undefined ? undefined : this.edges.right + notch.right;
    if (left !== undefined && right !== undefined) node.width = Math.max(0, box.width - left - right);
    if (top !== undefined && bottom !== undefined) node.height = Math.max(0, box.height - top - bottom);
    const boxLeft = -box.anchorX * box.width;
    const boxBottom = -box.anchorY * box.height;
    const { width, height, anchorX, anchorY } = node;
    if (left !== undefined) node.x = boxLeft + left + anchorX * width;
    else if (right !== undefined) node.x = boxLeft + box.width - right - (1 - anchorX) * width;
    else if (centerX !== undefined) node.x = boxLeft + box.width / 2 + centerX + (anchorX - 0.5) * width;
    if (top !== undefined) node.y = boxBottom + box.height - top - (1 - anchorY) * height;
    else if (bottom !== undefined) node.y = boxBottom + bottom + anchorY * height;
    else if (centerY !== undefined) node.y = boxBottom + box.height / 2 + centerY + (anchorY - 0.5) * height;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Widget: Widget;
  }
}
