import type { Point } from '../node/matrix';
import type { Node } from '../node/Node';
import { capture, Touch, TouchEvent, type TouchType } from './TouchEvent';

const longPressSeconds = 0.5;
const longPressDrift = 20;

/** One finger on the screen: the event it carries and the nodes that took it, the topmost first. */
interface Finger {
  event: TouchEvent;
  takers: Node[];
  held: number;
  /** Nodes whose long press has run: their touch ends with a cancel. */
  pressed: Set<Node>;
}

/**
 * Brings touches to nodes. A touch goes to the topmost node under it that takes touches: first its ancestors hear it on
 * the way down (capture), then the node, then its ancestors on the way up. What lies beneath hears it only when every
 * handler passed it on.
 */
export class TouchInput {
  private readonly fingers = new Map<number, Finger>();

  constructor(private readonly root: Node) {}

  begin(id: number, point: Point): void {
    this.cancel(id);
    const finger: Finger = { event: new TouchEvent(id, point), takers: [], held: 0, pressed: new Set() };
    this.fingers.set(id, finger);
    for (const node of this.nodesUnder(point)) {
      if (finger.takers.some((taker) => taker.isInside(node))) continue;
      finger.takers.push(node);
      if (!this.start(finger.event, node)) break;
    }
  }

  move(id: number, point: Point): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    const { event } = finger;
    event.delta = { x: point.x - event.point.x, y: point.y - event.point.y };
    event.point = point;
    if (event.delta.x === 0 && event.delta.y === 0) return;
    for (const node of [...finger.takers]) this.send(event, Touch.move, node);
  }

  end(id: number, point: Point): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    finger.event.point = point;
    this.fingers.delete(id);
    // Every node decides for itself whether the finger was lifted over it.
    const isTap = (node: Node) => node.contains(point) && !finger.pressed.has(node);
    for (const taker of finger.takers) {
      this.send(finger.event, Touch.end, taker, (node) => (isTap(node) ? Touch.end : Touch.cancel));
    }
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.fingers.delete(id);
    for (const node of finger.takers) this.send(finger.event, Touch.cancel, node);
  }

  cancelAll(): void {
    for (const id of [...this.fingers.keys()]) this.cancel(id);
  }

  wheel(point: Point, turns: number): void {
    const event = new TouchEvent(-1, point);
    event.wheel = turns;
    for (const node of this.nodesUnder(point)) {
      this.send(event, Touch.wheel, node);
      return;
    }
  }

  /** From now on this finger belongs to `node` alone; every other taker hears a cancel. A drag takes a tap this way. */
  claim(event: TouchEvent, node: Node): void {
    const finger = this.fingers.get(event.id);
    if (!finger) return;
    const others = finger.takers.filter((taker) => taker !== node);
    finger.takers = [node];
    const owners = new Set(pathOf(node));
    for (const other of others) {
      const losers = pathOf(other).filter((one) => !owners.has(one));
      for (const one of [...losers].reverse()) this.run(event, Touch.cancel, one, capture(Touch.cancel));
      for (const one of losers) this.run(event, Touch.cancel, one);
    }
  }

  /** A tap on a node as code sends it: its handlers run as if a finger had touched its anchor. */
  tap(node: Node, marks: Partial<Pick<TouchEvent, 'simulate_click' | 'jumpUI'>> = {}): void {
    const event = Object.assign(new TouchEvent(-2, node.toWorld()), marks);
    this.send(event, Touch.start, node);
    this.send(event, Touch.end, node);
  }

  tick(dt: number): void {
    for (const finger of this.fingers.values()) {
      const before = finger.held;
      finger.held += dt;
      if (before >= longPressSeconds || finger.held < longPressSeconds) continue;
      if (finger.event.distance > longPressDrift) continue;
      for (const taker of [...finger.takers]) {
        for (const node of pathOf(taker)) if (node.isValid && node.has(Touch.long)) finger.pressed.add(node);
        this.send(finger.event, Touch.long, taker);
      }
    }
  }

  get count(): number {
    return this.fingers.size;
  }

  /** The topmost node that would take a touch at this point. */
  nodeAt(point: Point): Node | null {
    for (const node of this.nodesUnder(point)) return node;
    return null;
  }

  /** One event on its way down to the taker and up again; `as` tells under which type each node hears it. */
  private send(event: TouchEvent, type: TouchType, taker: Node, as: (node: Node) => TouchType = () => type): void {
    if (!taker.isValid) return;
    event.target = taker;
    event.stopped = false;
    const path = pathOf(taker);
    for (const node of [...path].reverse()) if (!event.stopped) this.run(event, type, node, capture(type));
    for (const node of path) if (!event.stopped) this.run(event, as(node), node);
  }

  /** Starts the touch on a taker; true when everything there passed it on. */
  private start(event: TouchEvent, taker: Node): boolean {
    event.passedBy.clear();
    this.send(event, Touch.start, taker);
    return !event.stopped && pathOf(taker).every((node) => event.passedBy.has(node) || !keepsTouch(node));
  }

  private run(event: TouchEvent, type: TouchType, node: Node, name: string = type): void {
    if (!node.isValid || !node.has(name)) return;
    event.type = type;
    event.currentTarget = node;
    node.emit(name, event);
  }

  /** Every node under the point that takes touches, from the topmost down. */
  private *nodesUnder(point: Point, node: Node = this.root): Generator<Node> {
    if (!node.isValid || !node.activeInHierarchy || node.opacity === 0) return;
    if (node.clips && !node.clips(point)) return;
    for (let i = node.children.length - 1; i >= 0; i--) {
      if (i < node.children.length) yield* this.nodesUnder(point, node.children[i]);
    }
    if (node.takesTouch && node.contains(point)) yield node;
  }
}

/** Whether a touch that starts on the node stays there; a node that listens only on the way down lets it go on. */
function keepsTouch(node: Node): boolean {
  return (
    node.blocksTouch || [Touch.start, Touch.move, Touch.end, Touch.cancel, Touch.long].some((type) => node.has(type))
  );
}

function pathOf(node: Node): Node[] {
  const path: Node[] = [];
  for (let one: Node | null = node; one; one = one.parent) path.push(one);
  return path;
}
