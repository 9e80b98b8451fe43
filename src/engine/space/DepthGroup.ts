import { Component } from '../node/Component';

/**
 * Draws the figures under its node together, in the order of the tree, at the depth of this node: a unit with its
 * effects before and behind it. Without a group each figure is ordered by its own depth.
 */
export class DepthGroup extends Component {}

declare module '../node/Component' {
  interface ComponentNames {
    DepthGroup: DepthGroup;
  }
}
