/*
 * Gives a node and its picture one flat set of properties. They are accessors, so each read or
 * write goes straight to the node and the adapter holds no copy that could go stale.
 */
import { Renderable } from '../../engine/draw/Renderable';
import type { Point } from '../../engine/node/matrix';
import type { Node } from '../../engine/node/Node';

const ofNode = ['opacity', 'x', 'y', 'width', 'height', 'zIndex', 'scale', 'anchorX'] as const;

interface NodeAdapter extends Pick<Node, (typeof ofNode)[number]> {
  readonly node: Node;
  /** The colour of the node's picture. */
  color: string;
  eulerAnglesZ: number;
  position: Point;
}

/** A node's looks under one roof, its picture's colour included; tweens take it as a target. */
export function NodeTool(node: Node): NodeAdapter {
  const adapter = {
    node,
    get color() {
      return node.getComponent(Renderable)?.color ?? '#ffffff';
    },
    // Without a picture the colour is dropped, and reading it back still gives white.
    set color(value) {
      const picture = node.getComponent(Renderable);
      if (picture) picture.color = value;
    },
    // A new point on each read: changing its `x` doesn't move the node, assigning a whole point
    // does.
    get position() {
      return { x: node.x, y: node.y };
    },
    set position({ x, y }) {
      node.setPosition(x, y);
    },
    get eulerAnglesZ() {
      return node.angle;
    },
    set eulerAnglesZ(degrees) {
      node.angle = degrees;
    },
  };
  for (const name of ofNode) {
    const set = (value: number) => {
      node[name] = value;
    };
    Object.defineProperty(adapter, name, { get: () => node[name], set });
  }
  // The cast is needed because the compiler doesn't see properties that the loop defines.
  return adapter as NodeAdapter;
}
