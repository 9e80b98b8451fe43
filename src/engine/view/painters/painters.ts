import type { Container } from 'pixi.js';
import type { Renderable } from '../../draw/Renderable';
import type { Node } from '../../node/Node';

/** How a picture fills its node: its own units times this are design units. */
export interface Fit {
  x: number;
  y: number;
  /** There is nothing to show now. */
  hidden: boolean;
}

/**
 * Draws one kind of renderable. What it makes has its origin where the node's origin is (y down) and takes part in the
 * frame as it stands; `fit` lets it be stretched to the node's size. A painter is given back only what it made, and names
 * its own kinds of renderable and picture.
 */
export interface Painter {
  /** The painter shows the node's children itself; they are no 2D layers. */
  readonly showsChildren?: boolean;
  create(node: Node, renderable: Renderable): Container;
  /** False: this picture must be made anew (another type of sprite, say). */
  update(node: Node, renderable: Renderable, picture: Container, fit: Fit): boolean;
  /** Frees what `destroy` of the picture doesn't. */
  free?(picture: Container): void;
}

const painters = new Map<string, Painter>();

export function addPainter(kind: string, painter: Painter): void {
  painters.set(kind, painter);
}

export function painterOf(renderable: Renderable): Painter | undefined {
  return painters.get(renderable.kind);
}
