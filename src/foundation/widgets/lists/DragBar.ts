/*
 * Keeps a draggable handle in step with a scroll view, found by name among the bar's siblings, so
 * `list` must be set before `onLoad`. Scrolling and size changes lead to `show`, which places the
 * handle from the offset. Touches go the other way: `onDrag` turns the finger's place into an
 * offset.
 */
import { Component } from '../../../engine/node/Component';
import { type Node, NodeEvent } from '../../../engine/node/Node';
import { Touch, type TouchEvent } from '../../../engine/touch/TouchEvent';
import { ScrollEvent, ScrollView } from '../../../engine/ui/ScrollView';

const shortestHandle = 44;

/** An upright bar beside a scroll view: its child "handle" tells what part shows, and drags it. */
export class DragBar extends Component {
  /** Name of the scroll view that stands beside it. */
  list = '';

  private scrollView!: ScrollView;

  override onLoad(): void {
    this.scrollView = this.node.parent!.getChildByName(this.list)!.getComponent(ScrollView)!;
    this.scrollView.node.on(ScrollEvent.scrolling, this.show, this);
    for (const node of [this.node, this.scrollView.content]) node.on(NodeEvent.sizeChanged, this.show, this);
    for (const type of [Touch.start, Touch.move]) this.node.on(type, this.onDrag, this);
    this.show();
  }

  override onDestroy(): void {
    this.scrollView.node.off(ScrollEvent.scrolling, this.show, this);
    this.scrollView.content.off(NodeEvent.sizeChanged, this.show, this);
  }

  private get handle(): Node {
    return this.node.getChildByName('handle')!;
  }

  private show(): void {
    const { node, handle, scrollView } = this;
    const { content, maxOffset, offset } = scrollView;
    handle.active = maxOffset.y > 0;
    // Contents that fit leave here, before anything is divided by a `maxOffset.y` of 0.
    if (!handle.active) return;
    handle.height = Math.max(shortestHandle, (node.height * scrollView.node.height) / content.height);
    const part = Math.min(1, Math.max(0, offset.y / maxOffset.y));
    // With bar and view 200 high, content 800, offset 300 of 600 and anchors at 0.5, the handle is
    // 50 high and y is 100 - 75 - 25 = 0.
    handle.y = (1 - node.anchorY) * node.height - part * this.way - (1 - handle.anchorY) * handle.height;
  }

  /** How far the handle can go. */
  private get way(): number {
    return this.node.height - this.handle.height;
  }

  private onDrag(event: TouchEvent): void {
    event.stopPropagation();
    const { node, handle, scrollView, way } = this;
    if (way <= 0) return;
    // Counted down from the bar's top edge; half the handle comes off below, so its middle goes to
    // the finger.
    const fromTop = (1 - node.anchorY) * node.height - node.fromWorld(event.point).y;
    scrollView.scrollToOffset({ y: ((fromTop - handle.height / 2) / way) * scrollView.maxOffset.y });
  }
}
