/*
 * Draws a scroll position as a bar along the right edge of a vertical view or the bottom edge of a
 * horizontal one. Scrolling and size changes of view or content all lead to `show`, which works
 * everything out afresh.
 */
import { Component } from '../../../engine/node/Component';
import { type Node, NodeEvent } from '../../../engine/node/Node';
import { ScrollEvent, ScrollView } from '../../../engine/ui/ScrollView';

const shortest = 24;

/** A thin bar at the edge of a scroll view, as long as the part of the content that shows. Short contents have none. */
export class ScrollMark extends Component {
  /**
   * Must be set before `onLoad`, which already places it.
   */
  bar!: Node;

  override onLoad(): void {
    const { content } = this.getComponent(ScrollView)!;
    this.node.on(ScrollEvent.scrolling, this.show, this);
    this.node.on(NodeEvent.sizeChanged, this.show, this);
    content.on(NodeEvent.sizeChanged, this.show, this);
    this.show();
  }

  private show(): void {
    const { node, bar } = this;
    const { offset, maxOffset, vertical } = this.getComponent(ScrollView)!;
    const [axis, side] = vertical ? (['y', 'height'] as const) : (['x', 'width'] as const);
    const view = node[side];
    // An overflow of 1 or less counts as fitting.
    bar.active = maxOffset[axis] > 1;
    if (!bar.active) return;
    // A view of 200 with 600 more to scroll gives 200 * 200 / 800 = 50.
    const length = Math.max(shortest, (view * view) / (view + maxOffset[axis]));
    const way = (view - length) * Math.min(1, Math.max(0, offset[axis] / maxOffset[axis]));
    bar[side] = length;
    if (vertical) bar.setPosition(node.width / 2 - bar.width / 2, view / 2 - way - length / 2);
    else bar.setPosition(way + length / 2 - view / 2, bar.height / 2 - node.height / 2);
  }
}
