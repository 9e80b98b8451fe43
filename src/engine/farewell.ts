import type { Node } from './node/Node';

/**
 * Lets what a node shows fade away after the node itself has gone, or has been covered: at once, or as soon as `isOver`
 * answers true, which it is asked each frame. The view puts its way here; without one it's gone.
 */
export const farewell: { show: (node: Node, isOver?: () => boolean) => void } = {
  show: () => {},
};
