import { game } from '../Game';
import { Component } from '../node/Component';
import type { Point } from '../node/matrix';
import { type Node, NodeEvent } from '../node/Node';
import { type Tween, tween } from '../time/Tween';
import { capture, Touch, type TouchEvent } from '../touch/TouchEvent';

export const ScrollEvent = {
  scrolling: 'scrolling',
  ended: 'scroll-ended',
  /** Pulled past the top and let go, or come there by the wheel. */
  pastTop: 'scroll-to-top',
  pastBottom: 'scroll-to-bottom',
} as const;

const axes = ['x', 'y'] as const;
const pullLimit = 70;
const slowDown = 3.2;
/** What glides faster, in units a second, has gone on by half a row before a finger is there. */
const fastestAim = 200;

/**
 * Shows a part of its `content` and lets a finger move it. Offsets count from the content's upper left corner: x to the
 * right, y downwards, never negative. A scroll view inside another takes the drags of its own direction.
 */
export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  inertia = true;
  /** Lets the content be pulled a little past its ends. */
  elastic = true;
  /** How far a finger moves before the content follows it. */
  dragStart = 8;

  /** The one finger that moves the content: the first that has gone far enough. Others may rest, or tap. */
  private finger: TouchEvent | null = null;
  private gliding = false;
  private speed: Point = { x: 0, y: 0 };
  /** How far the content was dragged since the speed was measured, and when that was. */
  private dragged: Point = { x: 0, y: 0 };
  private measured = 0;
  private moving: { tween: Tween<Point>; goal: Point } | null = null;
  /** The offset at which the content was placed last. */
  private placed: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.node.blocksTouch = true;
    this.node.on(capture(Touch.start), this.onTouchStart, this);
    this.node.on(capture(Touch.move), this.onTouchMove, this);
    for (const type of [Touch.end, Touch.cancel]) this.node.on(capture(type), this.onTouchEnd, this);
    this.node.on(Touch.wheel, this.onWheel, this);
    this.node.on(NodeEvent.sizeChanged, this.keepPlace, this);
    this.content.on(NodeEvent.sizeChanged, this.keepInside, this);
    // Content grows and shrinks at its right and lower ends.
    this.content.setAnchor(0, 1);
    this.place({ x: 0, y: 0 });
  }

  override onDisable(): void {
    this.finger = null;
    this.halt();
    this.keepInside();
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
    const move = tween(at)
      .bind(this.node)
      .to(seconds, goal, 'sineOut', () => this.place(at))
      .call(() => {
        this.moving = null;
        // The content may have shrunk on the way.
        this.keepInside();
        this.node.emit(ScrollEvent.ended, this);
      })
      .start();
    this.moving = { tween: move, goal };
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ y: 0 }, seconds);
  }

  halt(): void {
    this.moving?.tween.stop();
    this.moving = null;
    this.gliding = false;
    this.speed = { x: 0, y: 0 };
  }

  override update(dt: number): void {
    // Something above kept the end of the touch to itself.
    if (this.finger?.ended) this.onTouchEnd(this.finger);
    if (this.finger) this.measure(game.touch.now);
    else if (this.gliding) this.glide(dt);
  }

  private onTouchStart(event: TouchEvent): void {
    if (!this.running || this.finger) return;
    this.measured = event.time;
    this.halt();
  }

  private onTouchMove(event: TouchEvent): void {
    if (!this.finger) {
      if (!this.running || event.owner) return;
      const across = event.point.x - event.begin.x;
      const down = event.point.y - event.begin.y;
      if (event.distance < this.dragStart || !this.follows(across, down)) return;
      if (this.innerFollows(event, across, down)) return;
      this.finger = event;
      this.halt();
      this.dragged = { x: 0, y: 0 };
      // In a slow frame the finger may have come down late.
      this.measured = Math.max(this.measured, game.touch.now);
      game.touch.claim(event, this.node);
    }
    if (event !== this.finger) return;
    event.stopPropagation();
    const now = this.offset;
    const past = this.past(now);
    const drag = { x: this.horizontal ? -event.delta.x : 0, y: this.vertical ? event.delta.y : 0 };
    for (const axis of axes) {
      if (past[axis] * drag[axis] > 0) drag[axis] *= Math.max(0, 1 - Math.abs(past[axis]) / (2 * pullLimit));
    }
    this.dragged.x += drag.x;
    this.dragged.y += drag.y;
    this.place({ x: now.x + drag.x, y: now.y + drag.y });
  }

  private onTouchEnd(event: TouchEvent): void {
    const { x, y } = this.past(this.offset);
    // A mere touch may have stopped the content on its way back from beyond an end.
    if (!this.finger && (x !== 0 || y !== 0)) this.gliding = true;
    if (event !== this.finger) return;
    this.finger = null;
    this.gliding = true;
    // The last movement may not have seen a frame: after a slow one it was long.
    if (this.dragged.x !== 0 || this.dragged.y !== 0) this.measure(Math.max(event.time, this.measured + 1 / 60));
    if (!this.inertia) this.speed = { x: 0, y: 0 };
    this.restAt(this.speed.x, this.speed.y);
    if (y < -pullLimit / 2) this.node.emit(ScrollEvent.pastTop, this);
    if (y > pullLimit / 2) this.node.emit(ScrollEvent.pastBottom, this);
  }

  private onWheel(event: TouchEvent): void {
    const { delta } = event;
    // At an end it is still this list's wheel, though as with a drag the view around this one may have somewhere to go.
    if (this.vertical && this.maxOffset.y > 0) event.owner = this.node;
    if (!this.hasRoom(delta.x, delta.y)) return;
    event.stopPropagation();
    // Turns add up while the content is still on its way.
    const { x, y } = this.moving?.goal ?? this.offset;
    this.scrollToOffset(this.vertical ? { y: y + delta.y } : { x: x - delta.x }, 0.15);
    // A wheel can't pull: who comes to the top by it is told once, too.
    if (this.vertical && y > 0 && y + delta.y <= 0) this.node.emit(ScrollEvent.pastTop, this);
  }

  /** A scroll view inside this one comes first while it has somewhere to go that way. */
  private innerFollows(event: TouchEvent, across: number, down: number): boolean {
    for (let node: Node | null = event.target; node && node !== this.node; node = node.parent) {
      if (node.getComponent(ScrollView)?.hasRoom(across, down)) return true;
    }
    return false;
  }

  /** Whether a drag goes along a direction in which this view scrolls. */
  private follows(across: number, down: number): boolean {
    return Math.abs(across) > Math.abs(down) ? this.horizontal : this.vertical;
  }

  private hasRoom(across: number, down: number): boolean {
    if (!this.running || !this.follows(across, down)) return false;
    const axis = Math.abs(across) > Math.abs(down) ? 'x' : 'y';
    const isOnward = axis === 'x' ? across < 0 : down > 0;
    const at = (this.moving?.goal ?? this.offset)[axis];
    const left = isOnward ? this.maxOffset[axis] - at : at;
    // At an end a little may be left by rounding.
    return left > 0.5;
  }

  /** How fast the finger moves: the content glides on from there. A finger that rests has no speed left. */
  private measure(time: number): void {
    const dt = time - this.measured;
    if (dt <= 0) return;
    this.measured = time;
    const share = 1 - Math.exp(-dt / 0.05);
    for (const axis of axes) {
      this.speed[axis] += (this.dragged[axis] / dt - this.speed[axis]) * share;
      this.dragged[axis] = 0;
    }
  }

  private glide(dt: number): void {
    const now = this.offset;
    const past = this.past(now);
    const next = { ...now };
    for (const axis of axes) {
      this.speed[axis] *= Math.exp(-(past[axis] === 0 ? slowDown : slowDown + 20) * dt);
      next[axis] += this.speed[axis] * dt - past[axis] * Math.min(1, 12 * dt);
    }
    this.place(next);
    this.restAt((this.placed.x - now.x) / dt, (this.placed.y - now.y) / dt);
    if (Math.hypot(this.speed.x, this.speed.y) >= 8 || Math.hypot(past.x, past.y) >= 0.5) return;
    this.gliding = false;
    this.keepInside();
    this.node.emit(ScrollEvent.ended, this);
  }

  /** The finger that stops fast content means nothing of what passes by. */
  private restAt(across: number, down: number): void {
    if (Math.hypot(across, down) > fastestAim) game.touch.rest(this.node, 0);
  }

  /** How far an offset lies beyond the ends; 0 between them. */
  private past({ x, y }: Point): Point {
    const max = this.maxOffset;
    return { x: x - clamp(x, max.x), y: y - clamp(y, max.y) };
  }

  /** A view grows and shrinks around its middle; what it shows first stays first. */
  private keepPlace(): void {
    this.place(this.placed);
    this.keepInside();
  }

  private keepInside(): void {
    if (this.finger || this.gliding || this.moving?.tween.isRunning) return;
    const now = this.offset;
    const past = this.past(now);
    this.place({ x: now.x - past.x, y: now.y - past.y });
  }

  private place(offset: Point): void {
    const { content, node } = this;
    const past = this.elastic ? { x: 0, y: 0 } : this.past(offset);
    this.placed = { x: offset.x - past.x, y: offset.y - past.y };
    const x = -node.anchorX * node.width - offset.x + past.x + content.anchorX * content.width;
    const y = (1 - node.anchorY) * node.height + offset.y - past.y - (1 - content.anchorY) * content.height;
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
