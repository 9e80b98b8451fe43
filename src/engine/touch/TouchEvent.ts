import type { Point } from '../node/matrix';
import type { Node } from '../node/Node';

export const Touch = {
  start: 'touch-start',
  move: 'touch-move',
  /** The finger was lifted over the node, near where it began: a tap. */
  end: 'touch-end',
  /** The finger was lifted elsewhere, has dragged, or something else took the touch. */
  cancel: 'touch-cancel',
  /** Held in place for half a second. The touch then ends with a cancel. */
  long: 'touch-long',
  /** The wheel of a mouse over the node. */
  wheel: 'touch-wheel',
} as const;

export type TouchType = (typeof Touch)[keyof typeof Touch];

/** The name under which an ancestor hears a touch event before the nodes below it. */
export function capture(type: TouchType): string {
  return `touch-capture:${type}`;
}

/** One finger (or the mouse) from its start to its end; every handler of it gets the same object. */
export class TouchEvent {
  type: TouchType = Touch.start;
  /** Where it is and where it began, in the space of the tree. */
  point: Point;
  readonly begin: Point;
  /** The movement since the last event of this finger, or what the wheel moves as a finger would. */
  delta: Point = { x: 0, y: 0 };
  /** The topmost node that the touch met, and the one whose handler runs now. */
  target!: Node;
  currentTarget!: Node;
  /** The finger has left the screen. */
  ended = false;
  /** The node that took the finger for itself, such as a list that is dragged. */
  owner: Node | null = null;
  /** Marks of a tap that code sent, not a finger. */
  simulate_click = false;
  jumpUI = false;

  /** A handler sets it to leave out the sound that taps on buttons make. */
  off_sound_click = false;
  /** Runs when everybody has heard the end of the touch. */
  afterwards: (() => void) | null = null;

  stopped = false;
  readonly passedBy = new Set<Node>();
  /** Nodes around those that act on the touch. */
  private readonly outer = new Set<Node>();

  constructor(
    readonly id: number,
    point: Point,
    /** When the finger was there, in seconds: after a slow frame it is heard late. */
    public time = 0,
    /** A finger trembles: until it has gone this far it means the place where it began. */
    public tremble = 0,
  ) {
    this.point = point;
    this.begin = point;
  }

  /** No further node hears this event. */
  stopPropagation(): void {
    this.stopped = true;
  }

  /** Lets the touch also reach the nodes beneath. Only a start can be passed on. */
  pass(): void {
    this.passedBy.add(this.currentTarget);
  }

  /**
   * Whether the node may act on this touch: of nodes inside one another only the innermost does. It takes the touch with
   * its start, unless it passes the touch on.
   */
  isFor(node: Node): boolean {
    return !this.outer.has(node);
  }

  takeFor(node: Node): void {
    for (let one = node.parent; one; one = one.parent) this.outer.add(one);
  }

  /** How far it has gone from where it began: nowhere while it only trembles. */
  get distance(): number {
    const distance = Math.hypot(this.point.x - this.begin.x, this.point.y - this.begin.y);
    return distance < this.tremble ? 0 : distance;
  }
}
