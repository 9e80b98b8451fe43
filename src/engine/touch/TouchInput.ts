import type { Point } from '../node/matrix';
import { Node } from '../node/Node';
import { capture, Touch, TouchEvent, type TouchType } from './TouchEvent';

const longPressDrift = 20;
/** A finger that is lifted further than this from where it began has dragged. */
const tapDrift = 60;
/** A finger that stays for longer, in seconds, while another one comes and goes only holds the phone. */
const longestTap = 0.5;
/** A hasty finger taps again sooner than this. */
const restSeconds = 0.4;
/** Its second tap isn't further away from the first. */
const restReach = 40;
/** Nobody answers sooner to what has come into view. */
const glanceSeconds = 0.2;
/** A browser tells of a finger before this, whatever its clock says: that of some phones lacks the hours of their sleep. */
const lateFrames = 6;
/** Straight ones first. */
const directions = [
  [0, 1],
  [0, -1],
  [1, 0],
  [-1, 0],
  [0.7, 0.7],
  [-0.7, 0.7],
  [0.7, -0.7],
  [-0.7, -0.7],
] as const;

/** One finger on the screen: the event that it carries and who hears it, the topmost first. */
interface Finger {
  event: TouchEvent;
  /** From where the finger is to where it means to be. */
  shift: Point;
  /** It slips so far as it is lifted. */
  reach: number;
  takers: Taker[];
  /** When it came down, and for how long it has stayed. */
  came: number;
  held: number;
}

interface Taker {
  /** The touched node and its ancestors. An ancestor of several takers stands with the last of them. */
  path: Node[];
  /** Its long press has run, or it began on a node that rests: the touch ends with a cancel. */
  spent: boolean;
}

/** A node means something new. */
interface Rest {
  /** Frames until that can be seen, and since when it can. */
  frames: number;
  seen: number;
  /** For so long after that, and until then, nobody taps it on purpose: anywhere on the node, or only around a place. */
  pause: number;
  until: number;
  around?: Point;
}

/**
 * Brings touches to nodes. A touch goes to the topmost node under it that takes touches: first its ancestors hear it on
 * the way down (capture), then the node, then its ancestors on the way up. What lies beneath hears it only when it was
 * passed on. Who heard the start hears everything up to the end, each event once, wherever it hangs by then.
 *
 * A tap reaches only what could be seen when the finger came down: `rest` and the three below it see to that.
 */
export class TouchInput {
  /** What runs now was caused by a finger that left the screen. */
  isLifting = false;

  private readonly fingers = new Map<number, Finger>();
  private readonly resting = new Map<Node, Rest>();
  /** Stands in it for whatever lies where a tap has done its work. */
  private readonly spot = new Node();
  /** Where a finger has last left the screen, and when. */
  private lastTap = { point: { x: Infinity, y: Infinity }, time: 0 };
  /** When the last frames began, the oldest first. */
  private readonly begins: number[] = Array(lateFrames).fill(0);

  constructor(private readonly root: Node) {}

  /** A finger is wide and trembles: with a `reach`, a small button so near to the point counts as touched. */
  begin(id: number, at: Point, reach = 0, time = this.now): void {
    this.cancel(id);
    const came = this.timeOf(time);
    const point = this.aim(at, reach);
    const event = new TouchEvent(id, point, came, reach);
    const shift = { x: point.x - at.x, y: point.y - at.y };
    const finger: Finger = { event, shift, reach, takers: [], came, held: 0 };
    this.fingers.set(id, finger);
    const heard = new Set<Node>();
    let keeper: Node | undefined;
    for (const node of this.nodesUnder(point)) {
      // A panel that keeps touches may still hold something beneath the node that passed this one on.
      if (keeper && !node.isInside(keeper)) break;
      if (heard.has(node)) continue;
      const path = pathOf(node);
      const news = path.filter((one) => !heard.has(one));
      for (const one of news) heard.add(one);
      for (const taker of finger.takers) taker.path = taker.path.filter((one) => !path.includes(one));
      finger.takers.push({ path, spent: this.rests(path, point, came) });
      this.send(event, Touch.start, news);
      if (event.stopped || this.fingers.get(id) !== finger) break;
      keeper = path.find((one) => keepsTouch(one) && !event.passedBy.has(one));
    }
  }

  move(id: number, point: Point, time = this.now): void {
    const finger = this.fingers.get(id);
    if (!finger || !this.follow(finger, point, time)) return;
    for (const taker of [...finger.takers]) {
      // One of them may take the finger for itself.
      if (finger.takers.includes(taker)) this.send(finger.event, Touch.move, taker.path);
    }
  }

  end(id: number, at: Point, time = this.now): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.follow(finger, at, time);
    this.lift(id, finger);
    const { owner, distance, begin } = finger.event;
    const point = towards(begin, finger.event.point, finger.reach);
    const isDrag = owner !== null || distance > tapDrift;
    const isHold = finger.held > longestTap && this.lastTap.time > finger.came;
    this.lastTap = { point, time: finger.event.time };
    this.isLifting = true;
    for (const { path, spent } of finger.takers) {
      const isSpent = isDrag || isHold || spent || this.rests(path, point, finger.came);
      // Every node decides for itself whether the finger was lifted over it.
      const isTap = (node: Node) => !isSpent && node.activeInHierarchy && node.contains(point);
      this.send(finger.event, Touch.end, path, (node) => (isTap(node) ? Touch.end : Touch.cancel));
    }
    finger.event.afterwards?.();
    this.isLifting = false;
  }

  cancel(id: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.lift(id, finger);
    for (const { path } of finger.takers) this.send(finger.event, Touch.cancel, path);
  }

  cancelAll(): void {
    for (const id of [...this.fingers.keys()]) this.cancel(id);
  }

  /**
   * Moves by `delta` what a finger would move there: the topmost node that does something with it, unless a panel above that
   * keeps touches to itself. Whoever moves stops the event, and whoever would elsewhere owns it.
   */
  wheel(point: Point, delta: Point, time = this.now): void {
    const event = new TouchEvent(-1, point, time);
    event.delta = delta;
    for (const node of this.nodesUnder(point)) {
      const path = pathOf(node);
      if (path.some((one) => one.has(Touch.wheel))) {
        this.send(event, Touch.wheel, path);
        if (event.stopped || event.owner || Math.abs(delta.x) > Math.abs(delta.y)) return;
        // Nothing goes up or down here, and most mice have no wheel for what goes to the side.
        event.delta = { x: -delta.y, y: 0 };
        this.send(event, Touch.wheel, path);
        return;
      }
      if (node.blocksTouch) return;
    }
  }

  /** From now on this finger belongs to `node` alone; whoever else heard it hears a cancel. A drag takes a tap this way. */
  claim(event: TouchEvent, node: Node): void {
    const finger = this.fingers.get(event.id);
    if (!finger) return;
    const path = pathOf(node);
    const others = finger.takers;
    finger.takers = [{ path, spent: false }];
    event.owner = node;
    for (const other of others) {
      const losers = other.path.filter((one) => !path.includes(one));
      if (losers.length) this.send(event, Touch.cancel, losers);
    }
  }

  /**
   * The node means something else now: a tap of somebody who couldn't see that, or has only just seen it, does nothing. This is
   * the one for screens; the three below are for what the loader opens and closes, and for what an answer changes.
   */
  rest(node: Node, seconds = restSeconds): void {
    this.resting.set(node, { frames: 2, seen: Infinity, pause: seconds, until: 0 });
  }

  /** The same for what has opened. Once it can be seen it rests only where the last tap was, for a moment after that. */
  restOpened(node: Node): void {
    const { point, time } = this.lastTap;
    const until = time + restSeconds;
    this.resting.set(node, { frames: 2, seen: Infinity, pause: glanceSeconds, until, around: point });
  }

  /** The last tap has its answer: what stands in its place now rests there, so that nobody pays for another one unseen. */
  restAfterAnswer(): void {
    const node = this.tappableAt(this.lastTap.point);
    if (node) this.restOpened(node);
  }

  /** The last tap has done its work, such as closing a popup: a second one in haste, at the same place, was meant for that. */
  restAfterTap(): void {
    if (this.isLifting || this.now < this.lastTap.time + restSeconds) this.restOpened(this.spot);
  }

  /** A tap on a node as code sends it: its handlers run as if a finger had touched its anchor. */
  tap(node: Node, marks: Partial<Pick<TouchEvent, 'simulate_click' | 'jumpUI'>> = {}): void {
    const event = Object.assign(new TouchEvent(-2, node.toWorld()), marks);
    const path = pathOf(node);
    this.send(event, Touch.start, path);
    event.ended = true;
    this.send(event, Touch.end, path);
    event.afterwards?.();
  }

  tick(dt: number, now = this.now + dt): void {
    this.begins.push(now);
    this.begins.shift();
    for (const [node, rest] of this.resting) {
      // What stood there before the last frame was drawn by it.
      if (rest.frames > 0 && --rest.frames === 0) rest.seen = now;
      if (this.begins[0] > Math.max(rest.seen + rest.pause, rest.until)) this.resting.delete(node);
    }
    for (const finger of this.fingers.values()) {
      const before = finger.held;
      finger.held += dt;
      if (finger.event.distance > longPressDrift) continue;
      const isDue = ({ longPress }: Node) => before < longPress && finger.held >= longPress;
      for (const taker of [...finger.takers]) {
        if (taker.spent) continue;
        taker.spent = taker.path.some((node) => isDue(node) && node.has(Touch.long) && finger.event.isFor(node));
        if (taker.spent) this.send(finger.event, Touch.long, taker.path);
      }
    }
  }

  /** When this frame began, in seconds of the clock of the fingers. */
  get now(): number {
    return this.begins[lateFrames - 1];
  }

  get count(): number {
    return this.fingers.size;
  }

  /** Whether a finger that came down there at that time can't mean what it meets now. */
  private rests(path: Node[], at: Point, came: number): boolean {
    const isNear = (place: Point) => Math.hypot(place.x - at.x, place.y - at.y) < restReach;
    return [this.spot, ...path].some((node) => {
      const rest = this.resting.get(node);
      if (!rest) return false;
      const { seen, pause, until, around = at } = rest;
      if (isNear(around)) return came < Math.max(seen + pause, until);
      if (node === this.spot || came >= seen) return false;
      // The next one in haste comes to the same place, and may be the first that finds a picture.
      rest.around = at;
      return true;
    });
  }

  /** A finger that seems to be older than it can be has come just now. */
  private timeOf(time: number): number {
    return time < this.begins[0] ? this.now : time;
  }

  private lift(id: number, finger: Finger): void {
    this.fingers.delete(id);
    finger.event.ended = true;
  }

  /** False when the finger hasn't moved. */
  private follow({ event, shift }: Finger, at: Point, time: number): boolean {
    const point = { x: at.x + shift.x, y: at.y + shift.y };
    event.delta = { x: point.x - event.point.x, y: point.y - event.point.y };
    event.point = point;
    event.time = this.timeOf(time);
    if (event.distance) event.tremble = 0;
    return event.delta.x !== 0 || event.delta.y !== 0;
  }

  /** One event down a path and up again; `as` tells under which type each node hears it. */
  private send(event: TouchEvent, type: TouchType, path: Node[], as: (node: Node) => TouchType = () => type): void {
    const hear = (node: Node, name: (type: TouchType) => string = (type) => type) => {
      if (event.stopped || !node.isValid) return;
      event.type = as(node);
      // What is hidden meanwhile hears only that it is over.
      if (!node.activeInHierarchy && event.type !== Touch.cancel) return;
      event.currentTarget = node;
      node.emit(name(event.type), event);
    };
    event.target = path[0];
    event.stopped = false;
    for (const node of [...path].reverse()) hear(node, capture);
    for (const node of path) hear(node);
  }

  /** The point itself when it hits something to tap, else one around it that hits a small button. */
  private aim(point: Point, reach: number): Point {
    if (!reach || this.tappableAt(point)) return point;
    for (const distance of [reach / 2, reach]) {
      for (const [x, y] of directions) {
        const near = { x: point.x + x * distance, y: point.y + y * distance };
        const node = this.tappableAt(near);
        if (node?.has(Touch.end) && Math.min(node.width, node.height) <= 4 * reach) return near;
      }
    }
    return point;
  }

  /** What a tap there would reach, or a slider. Layers as wide as the screen don't count: they listen everywhere. */
  tappableAt(point: Point): Node | undefined {
    for (const node of this.nodesUnder(point)) {
      if ((node.has(Touch.end) || node.has(Touch.move)) && node.width < this.root.width) return node;
      if (node.blocksTouch) break;
    }
    return undefined;
  }

  /** Every node under the point that takes touches, from the topmost down. */
  private *nodesUnder(point: Point, node: Node = this.root): Generator<Node> {
    if (!node.activeInHierarchy || node.opacity === 0) return;
    if (node.clips && !node.clips(point)) return;
    for (const child of [...node.children].reverse()) yield* this.nodesUnder(point, child);
    if (node.takesTouch && node.contains(point)) yield node;
  }
}

/** Whether a touch that starts on the node stays there; a node that listens only on the way down lets it go on. */
function keepsTouch(node: Node): boolean {
  return (
    node.blocksTouch || [Touch.start, Touch.move, Touch.end, Touch.cancel, Touch.long].some((type) => node.has(type))
  );
}

/** `way` nearer to the goal. */
function towards(goal: Point, { x, y }: Point, way: number): Point {
  const part = Math.min(1, way / Math.hypot(goal.x - x, goal.y - y) || 0);
  return { x: x + (goal.x - x) * part, y: y + (goal.y - y) * part };
}

function pathOf(node: Node): Node[] {
  const path: Node[] = [];
  for (let one: Node | null = node; one; one = one.parent) path.push(one);
  return path;
}
