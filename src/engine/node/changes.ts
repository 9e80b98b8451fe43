import type { Shape } from './Shape';

/** What of a node the view has to look at again. */
export const Change = {
  place: 1,
  size: 2,
  opacity: 4,
  active: 8,
  children: 16,
  picture: 32,
  /** The node was destroyed: whatever was made for it goes too. */
  gone: 64,
} as const;

/** The changed nodes since the view last looked, each once. Nodes that no view draws are never listed. */
export const changed: Shape[] = [];

/** Events that a node itself tells: of its children, its size and its end. */
export const NodeEvent = {
  childAdded: 'child-added',
  childRemoved: 'child-removed',
  /** A child has another place among its siblings. */
  childMoved: 'child-moved',
  sizeChanged: 'size-changed',
  activeChanged: 'active-changed',
  destroyed: 'destroyed',
} as const;
