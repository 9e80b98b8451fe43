import type { Node } from './node/Node';

/** Lets what a node shows fade away after the node itself has gone. The view puts its way here; without one it's gone. */
export const farewell: { show: (node: Node) => void } = {
  show: () => {},
};
