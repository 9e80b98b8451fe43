import type { Node } from '../node/Node';
import { apply3D, combine3D, identity, type Matrix3D, type Point3, place3D, unapply3D } from './matrix3d';

/**
 * Where nodes stand in space. The space of a stage begins under the node that carries its Viewport3D. A node is scaled,
 * then turned about z (`angle`), x (`angleX`) and y (`angleY`), in degrees, then moved.
 */
function spaceMatrix(node: Node): Matrix3D {
  if (node.$Viewport3D) return identity();
  const own = place3D(
    node,
    { x: node.angleX, y: node.angleY, z: node.angle },
    { x: node.scaleX, y: node.scaleY, z: node.scaleZ },
  );
  return node.parent ? combine3D(spaceMatrix(node.parent), own) : own;
}

/** A point of a node's own space, or its origin, in the space of its stage. */
export function toSpace(node: Node, point: Point3 = { x: 0, y: 0, z: 0 }): Point3 {
  return apply3D(spaceMatrix(node), point);
}

/** A point of the stage's space in a node's own. */
export function fromSpace(node: Node, point: Point3): Point3 {
  return unapply3D(spaceMatrix(node), point);
}

/** Moves a node to a point of its stage's space. */
export function setSpacePosition(node: Node, point: Point3): void {
  const { x, y, z } = node.parent ? fromSpace(node.parent, point) : point;
  node.setPosition(x, y, z);
}
