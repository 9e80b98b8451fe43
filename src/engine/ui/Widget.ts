import { game } from '../Game';
import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';
import { windowChanged } from '../Screen';

/** Distances from the parent's edges, or from its middle. Both edges of an axis given: the node stretches. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distance of the node's middle from the parent's, to the right and up. */
  centerX?: number;
  centerY?: number;
  /** Keeps clear of a notch: both side edges, or what stands on one side. */
  safe?: boolean | 'left' | 'right';
}

/** Keeps a node at the edges of its parent, whatever size that has. */
export class Widget extends Component {
  private edges: Edges = {};
  private parent: Node | null = null;

  get place(): Edges {
    return this.edges;
  }

  set place(edges: Edges) {
    if (this.running) this.watchNotch(false);
    this.edges = edges;
    if (this.running) this.watchNotch(true);
    this.align();
  }

  override onEnable(): void {
    this.parent = this.node.parent;
    this.parent?.on(NodeEvent.sizeChanged, this.align, this);
    this.node.on(NodeEvent.sizeChanged, this.align, this);
    this.watchNotch(true);
    this.align();
  }

  override onDisable(): void {
    this.parent?.off(NodeEvent.sizeChanged, this.align, this);
    this.node.off(NodeEvent.sizeChanged, this.align, this);
    this.watchNotch(false);
  }

  /** A notch may take more of the design although the parent keeps its size. */
  private watchNotch(on: boolean): void {
    if (this.edges.safe) game.screen[on ? 'on' : 'off'](windowChanged, this.align, this);
  }

  align(): void {
    const { node } = this;
    const box = node?.parent;
    if (!box) return;
    const { top, bottom, centerX, centerY, safe } = this.edges;
    const notch = { left: 0, right: 0 };
    if (safe && safe !== 'right') notch.left = game.screen.notch.left;
    if (safe && safe !== 'left') notch.right = game.screen.notch.right;
    const left = this.edges.left === undefined ? undefined : this.edges.left + notch.left;
    const right = this.edges.right === undefined ? undefined : this.edges.right + notch.right;
    if (left !== undefined && right !== undefined) node.width = Math.max(0, box.width - left - right);
    if (top !== undefined && bottom !== undefined) node.height = Math.max(0, box.height - top - bottom);
    const boxLeft = -box.anchorX * box.width;
    const boxBottom = -box.anchorY * box.height;
    const { width, height, anchorX, anchorY } = node;
    if (left !== undefined) node.x = boxLeft + left + anchorX * width;
    else if (right !== undefined) node.x = boxLeft + box.width - right - (1 - anchorX) * width;
    else if (centerX !== undefined) {
      const middle = box.width / 2 + (safe === true ? 0 : notch.left - notch.right);
      node.x = boxLeft + middle + centerX + (anchorX - 0.5) * width;
    }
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
