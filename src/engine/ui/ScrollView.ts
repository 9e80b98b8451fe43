import { game } from '../Game';
import { Component } from '../node/Component';
import type { Point } from '../node/matrix';
import { type Node, NodeEvent } from '../node/Node';
import { type Tween, tween } from '../time/Tween';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';

export const ScrollEvent = {
  scrolling: 'scrolling',
  ended: 'scroll-ended',
  /** Pulled past the top and let go. */
  pastTop: 'scroll-to-top',
  pastBottom: 'scroll-to-bottom',
} as const;

const pullLimit = 70;
const slowDown = 3.2;

/**
 * Shows a part of its `content` and lets a finger move it. Offsets count from the content's upper left corner: x to the
 * right, y downwards, never negative. A scroll view inside another takes the drags of its own direction.
 */
export class ScrollView extends Component {
  static override readonly className: string = 'ScrollView';

  content!: Node;
  horizontal = false;
  vertical = true;
  inertia = true;
  /** Lets the content be pulled a little past its ends. */
  elastic = true;
  /** How far a finger moves before the content follows it. */
  dragStart = 8;

  private dragging = false;
  private speed: Point = { x: 0, y: 0 };
  private gliding = false;
  private moving: Tween | null = null;

  override onLoad(): void {
    this.node.blocksTouch = true;
    this.node.on(capture(Touch.start), this.onTouchStart, this);
    this.node.on(capture(Touch.move), this.onTouchMove, this);
    for (const type of [Touch.end, Touch.cancel]) this.node.on(type, this.onTouchEnd, this);
    this.node.on(Touch.wheel, this.onWheel, this);
    this.node.on(NodeEvent.sizeChanged, this.keepInside, this);
    this.content.on(NodeEvent.sizeChanged, this.keepInside, this);
    // Content grows and shrinks at its right and lower ends.
    this.content.setAnchor(0, 1);
    this.place({ x: 0, y: 0 });
  }

  get offset(): Point {
    const { content, node } = this;
    const left = content.x - content.anchorX * content.width;
    const top = content.y + (1 - content.anchorY) * content.height;
    return { x: -node.anchorX * node.width - left, y: top - (1 - node.anchorY) * node.height };
  }

  get maxOffset(): Point {
    return {
      x: Math.max(0, this.content.width - this.node.width),
      y: Math.max(0, this.content.height - this.node.height),
    };
  }

  scrollToOffset(offset: Partial<Point>, seconds = 0): void {
    const max = this.maxOffset;
    const now = this.offset;
    const goal = { x: clamp(offset.x ?? now.x, max.x), y: clamp(offset.y ?? now.y, max.y) };
    this.halt();
    if (seconds <= 0) {
      this.place(goal);
      return;
    }
    const at = { ...now };
    this.moving = tween(at)
      .bind(this.node)
      .to(seconds, goal, 'sineOut', () => this.place(at))
      .call(() => this.node.emit(ScrollEvent.ended, this))
      .start();
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ y: this.maxOffset.y }, seconds);
  }

  halt(): void {
    this.moving?.stop();
    this.moving = null;
    this.gliding = false;
    this.speed = { x: 0, y: 0 };
  }

  override update(dt: number): void {
    if (!this.gliding) return;
    const now = this.offset;
    const max = this.maxOffset;
    const past = { x: now.x - clamp(now.x, max.x), y: now.y - clamp(now.y, max.y) };
    const slowing = Math.exp(-slowDown * dt);
    this.speed = { x: this.speed.x * slowing, y: this.speed.y * slowing };
    const next = { x: now.x + this.speed.x * dt, y: now.y + this.speed.y * dt };
    for (const axis of ['x', 'y'] as const) {
      if (past[axis] === 0) continue;
      this.speed[axis] *= Math.exp(-20 * dt);
      next[axis] -= past[axis] * Math.min(1, 12 * dt);
    }
    this.place(next);
    const still = Math.hypot(this.speed.x, this.speed.y) < 8;
    if (still && Math.abs(past.x) < 0.5 && Math.abs(past.y) < 0.5) {
      this.gliding = false;
      this.keepInside();
      this.node.emit(ScrollEvent.ended, this);
    }
  }

  private onTouchStart(): void {
    this.dragging = false;
    this.halt();
  }

  private onTouchMove(event: TouchEvent): void {
    if (!this.dragging) {
      const across = event.point.x - event.begin.x;
      const down = event.point.y - event.begin.y;
      if (!this.follows(across, down) || this.innerFollows(event, across, down)) return;
      this.dragging = true;
      game.touch.claim(event, this.node);
    }
    event.stopPropagation();
    const now = this.offset;
    const max = this.maxOffset;
    const drag = { x: this.horizontal ? -event.delta.x : 0, y: this.vertical ? event.delta.y : 0 };
    for (const axis of ['x', 'y'] as const) {
      const past = now[axis] - clamp(now[axis], max[axis]);
      if (past !== 0 && Math.sign(past) === Math.sign(drag[axis])) {
        drag[axis] *= this.elastic ? Math.max(0, 1 - Math.abs(past) / (2 * pullLimit)) : 0;
      }
    }
    this.place({ x: now.x + drag.x, y: now.y + drag.y });
    const frame = 1 / 60;
    this.speed = { x: this.speed.x * 0.5 + (drag.x / frame) * 0.5, y: this.speed.y * 0.5 + (drag.y / frame) * 0.5 };
  }

  private onTouchEnd(): void {
    if (!this.dragging) return;
    this.dragging = false;
    const { y } = this.offset;
    if (y < -pullLimit / 2) this.node.emit(ScrollEvent.pastTop, this);
    if (y > this.maxOffset.y + pullLimit / 2) this.node.emit(ScrollEvent.pastBottom, this);
    if (!this.inertia) this.speed = { x: 0, y: 0 };
    this.gliding = true;
  }

  private onWheel(event: TouchEvent): void {
    event.stopPropagation();
    const { x, y } = this.offset;
    const way = event.wheel * 100;
    this.scrollToOffset(this.vertical ? { y: y + way } : { x: x + way }, 0.15);
  }

  /** Whether a drag of this direction is this view's business. */
  follows(across: number, down: number): boolean {
    if (Math.hypot(across, down) < this.dragStart) return false;
    return Math.abs(across) > Math.abs(down) ? this.horizontal : this.vertical;
  }

  private innerFollows(event: TouchEvent, across: number, down: number): boolean {
    for (let node: Node | null = event.target; node && node !== this.node; node = node.parent) {
      if (node.getComponent(ScrollView)?.follows(across, down)) return true;
    }
    return false;
  }

  private keepInside(): void {
    if (this.dragging || this.gliding || this.moving) return;
    const { x, y } = this.offset;
    const max = this.maxOffset;
    this.place({ x: clamp(x, max.x), y: clamp(y, max.y) });
  }

  private place(offset: Point): void {
    const { content, node } = this;
    const x = -node.anchorX * node.width - offset.x + content.anchorX * content.width;
    const y = (1 - node.anchorY) * node.height + offset.y - (1 - content.anchorY) * content.height;
    if (x === content.x && y === content.y) return;
    content.setPosition(x, y);
    node.emit(ScrollEvent.scrolling, this);
  }
}

function clamp(value: number, max: number): number {
  return Math.min(max, Math.max(0, value));
}

declare module '../node/Component' {
  interface ComponentNames {
    ScrollView: ScrollView;
  }
}
