import { Component } from '../node/Component';
import { type Node, NodeEvent } from '../node/Node';
import { Touch, type TouchEvent } from '../touch/TouchEvent';
import { ScrollView } from './ScrollView';

export const pageTurned = 'page-turned';

const turnDistance = 60;

/**
 * Shows the children of a horizontal scroll view's content one at a time, each as large as the view. A short drag turns
 * to the next one; the node tells `pageTurned`.
 */
export class PageView extends Component {
  private scroll!: ScrollView;
  private current = 0;

  override onLoad(): void {
    this.scroll = this.getComponent(ScrollView)!;
    Object.assign(this.scroll, { horizontal: true, vertical: false, inertia: false });
    const { content } = this.scroll;
    for (const event of [NodeEvent.childAdded, NodeEvent.childRemoved]) content.on(event, this.layOut, this);
    this.node.on(NodeEvent.sizeChanged, this.layOut, this);
    for (const type of [Touch.end, Touch.cancel]) this.node.on(type, this.onLift, this);
    this.layOut();
  }

  get pages(): readonly Node[] {
    return this.scroll.content.children;
  }

  get page(): number {
    return this.current;
  }

  scrollToPage(index: number, seconds = 0.25): void {
    const page = Math.min(this.pages.length - 1, Math.max(0, index));
    if (page < 0) return;
    this.scroll.scrollToOffset({ x: page * this.node.width }, seconds);
    if (page === this.current) return;
    this.current = page;
    this.node.emit(pageTurned, this);
  }

  private layOut(): void {
    const { width, height } = this.node;
    this.scroll.content.setSize(width * this.pages.length, height);
    this.pages.forEach((page, i) => {
      page.setSize(width, height);
      page.setPosition((i + page.anchorX) * width, (page.anchorY - 1) * height);
    });
    this.scrollToPage(this.current, 0);
  }

  private onLift(event: TouchEvent): void {
    // A list on the page may have taken the finger.
    const way = event.owner === this.node ? event.point.x - event.begin.x : 0;
    this.scrollToPage(this.current + (Math.abs(way) < turnDistance ? 0 : -Math.sign(way)));
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    PageView: PageView;
  }
}
