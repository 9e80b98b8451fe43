import { Component } from '../../../engine/node/Component';
import { type Node, NodeEvent } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { Touch, type TouchEvent } from '../../../engine/touch/TouchEvent';

export const SCROLL_END = 'scroll-end';

/** Hears that a page now stands in front (`moved`), or that it was tapped there. */
type PageHandler = (page: number, moved: boolean, event: typeof SCROLL_END) => void;

/** Further than this it is a drag, not a tap. */
const dragStart = 8;

/** Pages side by side without an end: behind the last one comes the first. The pages are the children of `content`. */
export class ScrollViewLoop extends Component {
  /** Pages a second. */
  scrollSpeed = 3;
  /** Scale of the pages beside the one in front. */
  minScale = 1;
  isScrollDrag = true;
  /** Space between pages. */
  deltaX = 0;
  readonly selectEvents: PageHandler[] = [];

  /** Which page stands in front; between two pages a fraction. It counts on beyond the last page. */
  private at = 0;
  private front = 0;
  private moving: Tween | null = null;

  override onLoad(): void {
    this.node.on(Touch.start, this.halt, this);
    this.node.on(Touch.move, this.onDrag, this);
    this.node.on(Touch.end, this.onTouchEnd, this);
    this.node.on(Touch.cancel, this.settle, this);
    this.node.on(NodeEvent.sizeChanged, this.place, this);
  }

  get content(): Node {
    return this.node.getChildByName('content')!;
  }

  /** Begins with the first page; called again after the pages have changed. */
  startLoop(): void {
    this.halt();
    this.at = 0;
    this.front = 0;
    this.place();
  }

  scrollToRight(): void {
    this.scrollTo(Math.round(this.at) + 1);
  }

  private get pages(): Node[] {
    return this.content.children;
  }

  private halt(): void {
    this.moving?.stop();
    this.moving = null;
  }

  private onDrag(event: TouchEvent): void {
    if (!this.isScrollDrag || this.pages.length < 2 || event.distance < dragStart) return;
    this.at -= event.delta.x / (this.node.width + this.deltaX);
    this.place();
  }

  private onTouchEnd(event: TouchEvent): void {
    if (event.distance < dragStart) this.tell(false);
    this.settle();
  }

  private settle(): void {
    this.scrollTo(Math.round(this.at));
  }

  private scrollTo(page: number): void {
    this.halt();
    const from = { at: this.at };
    const seconds = Math.abs(page - this.at) / this.scrollSpeed;
    const follow = () => {
      this.at = from.at;
      this.place();
    };
    const arrive = () => {
      const front = wrap(page, this.pages.length);
      if (front === this.front) return;
      this.front = front;
      this.tell(true);
    };
    this.moving = tween(from).bind(this.node).to(seconds, { at: page }, 'sineOut', follow).call(arrive).start();
  }

  private tell(moved: boolean): void {
    if (this.pages.length) for (const handler of this.selectEvents) handler(this.front, moved, SCROLL_END);
  }

  private place(): void {
    const { pages, node, deltaX, minScale } = this;
    const half = pages.length / 2;
    pages.forEach((page, i) => {
      const distance = wrap(i - this.at + half, pages.length) - half;
      page.x = distance * (node.width + deltaX);
      page.scale = 1 - (1 - minScale) * Math.min(1, Math.abs(distance));
      page.active = Math.abs(distance) < 1.5;
    });
  }
}

/** Into 0 to `length`, also from below. */
function wrap(value: number, length: number): number {
  return length > 0 ? ((value % length) + length) % length : 0;
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    ScrollViewLoop: ScrollViewLoop;
  }
}
