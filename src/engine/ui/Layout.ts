/*
 * Places the active children of a node by their scaled sizes and does so again whenever a child
 * comes, goes, moves in the order, is resized or is switched on or off, or the node itself is
 * resized. `updateLayout` is the one way in: it picks the line or the grid, which work out
 * distances from the upper left corner, and `put` turns these into positions that respect both
 * anchors. Since laying out may itself change sizes, a flag keeps those changes from starting it
 * anew.
 */
import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';

/** Lines up the active children: in a row, in a column, or in rows of a grid. */
export class Layout extends Component {
  type: 'row' | 'column' | 'grid' = 'row';
  spacingX = 8;
  spacingY = 8;
  padding = { left: 0, right: 0, top: 0, bottom: 0 };
  /** Where children stand across the line. */
  align: 'start' | 'center' | 'end' = 'center';
  /** Where a line stands when the node is longer. */
  justify: 'start' | 'center' | 'end' = 'start';
  /** The children of a row or column are all as long as fills it. */
  share = false;
  /** The node takes the size that its children need along the line (and down, for a grid). */
  fit = false;

  /**
   * Set while laying out: `fit` and `share` change sizes that this component listens to, and
   * without it each change would call `updateLayout` again from within.
   */
  private busy = false;

  override onLoad(): void {
    // Children that are there already send no `childAdded` any more, so they are watched here.
    for (const child of this.node.children) this.watch(child);
    this.node.on(NodeEvent.childAdded, this.onChildAdded, this);
    this.node.on(NodeEvent.childRemoved, this.onChildRemoved, this);
    this.node.on(NodeEvent.childMoved, this.updateLayout, this);
    this.node.on(NodeEvent.sizeChanged, this.updateLayout, this);
  }

  override onEnable(): void {
    this.updateLayout();
  }

  updateLayout(): void {
    if (this.busy || !this.node.isValid) return;
    this.busy = true;
    const children = this.node.children.filter((child) => child.active);
    if (this.type === 'grid') this.layGrid(children);
    else this.layLine(children, this.type === 'row');
    this.busy = false;
  }

  private onChildAdded(child: Node): void {
    this.watch(child);
    this.updateLayout();
  }

  private onChildRemoved(child: Node): void {
    // Must name the same events, method and target as `watch`, or a child that has left would
    // still set off this layout.
    for (const event of [NodeEvent.sizeChanged, NodeEvent.activeChanged]) child.off(event, this.updateLayout, this);
    this.updateLayout();
  }

  private watch(child: Node): void {
    for (const event of [NodeEvent.sizeChanged, NodeEvent.activeChanged]) child.on(event, this.updateLayout, this);
  }

  private layLine(children: Node[], row: boolean): void {
    const { padding, node } = this;
    const gap = row ? this.spacingX : this.spacingY;
    // Comes before the total, which counts the lengths that this sets.
    if (this.share) this.shareLength(children, row);
    const length = (child: Node) => (row ? child.width * child.scaleX : child.height * child.scaleY);
    const total = children.reduce((sum, child) => sum + length(child), 0) + gap * Math.max(0, children.length - 1);
    const before = row ? padding.left : padding.top;
    const after = row ? padding.right : padding.bottom;
    // The node is resized before `room` is taken, so a fitted line has no room left over and
    // `justify` changes nothing.
    if (this.fit) {
      if (row) node.width = total + before + after;
      else node.height = total + before + after;
    }
    const room = (row ? node.width : node.height) - before - after - total;
    let at = before + { start: 0, center: room / 2, end: room }[this.justify];
    for (const child of children) {
      if (row) this.put(child, at, this.across(child.height * child.scaleY, node.height));
      else this.put(child, this.across(child.width * child.scaleX, node.width), at);
      at += length(child) + gap;
    }
  }

  private shareLength(children: Node[], row: boolean): void {
    const { padding, node } = this;
    const room = row ? node.width - padding.left - padding.right : node.height - padding.top - padding.bottom;
    const gaps = (row ? this.spacingX : this.spacingY) * (children.length - 1);
    // A width of 100 with four children and gaps of 10 leaves (100 - 30) / 4 = 17.5 for each. When
    // the gaps alone are too long, the length is 0, not negative. Without children the division is
    // by zero, but nobody gets the result.
    const part = Math.max(0, (room - gaps) / children.length);
    for (const child of children) {
      if (row) child.width = part;
      else child.height = part;
    }
  }

  /**
   * A child of 20 in a box of 60 stands at 0, 20 or 40.
   */
  private across(size: number, box: number): number {
    return { start: 0, center: (box - size) / 2, end: box - size }[this.align];
  }

  private layGrid(children: Node[]): void {
    const { padding, node, spacingX } = this;
    const widthOf = (child: Node) => child.width * child.scaleX;
    // The small extra keeps rounding errors from breaking a line whose children fill the width
    // exactly.
    const room = node.width - padding.left - padding.right + 0.01;
    const lines: { children: Node[]; width: number }[] = [];
    for (const child of children) {
      const line = lines[lines.length - 1];
      const width = (line?.width ?? 0) + spacingX + widthOf(child);
      // The first child of all has no line to join, and one wider than the room still gets a line
      // of its own.
      if (line && width <= room) {
        line.children.push(child);
        line.width = width;
      } else lines.push({ children: [child], width: widthOf(child) });
    }
    let y = padding.top;
    for (const line of lines) {
      let x = padding.left + { start: 0, center: (room - line.width) / 2, end: room - line.width }[this.justify];
      for (const child of line.children) {
        this.put(child, x, y);
        x += widthOf(child) + spacingX;
      }
      // The tallest child decides how far down the next line begins.
      y += Math.max(...line.children.map((child) => child.height * child.scaleY)) + this.spacingY;
    }
    // The loop adds a gap after the last line too; it is taken back here.
    const end = lines.length ? y - this.spacingY : y;
    if (!this.fit) return;
    const before = node.height;
    node.height = end + padding.bottom;
    // Places count from the upper edge, which has moved with the height.
    const shift = (1 - node.anchorY) * (node.height - before);
    // With the anchor in the middle, growing from 60 to 100 lifts the upper edge by 20, so the
    // children, placed by the old height, go up by 20 as well.
    for (const child of children) child.y += shift;
  }

  /** Puts the child's upper left corner at a distance from that of the node. */
  private put(child: Node, fromLeft: number, fromTop: number): void {
    // In a node of 100 x 60 with a child of 40 x 20, both anchored in the middle, 50 from the left
    // and 30 from the top give x = -50 + 50 + 20 = 20 and y = 30 - 30 - 10 = -10.
    const { node } = this;
    const x = -node.anchorX * node.width + fromLeft + child.anchorX * child.width * child.scaleX;
    const y = (1 - node.anchorY) * node.height - fromTop - (1 - child.anchorY) * child.height * child.scaleY;
    child.setPosition(x, y);
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Layout: Layout;
  }
}
