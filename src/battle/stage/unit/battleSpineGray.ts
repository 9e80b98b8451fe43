/*
 * Passes a grey switch on to the Skeleton of the same node and keeps no state itself: reading
 * gives the skeleton's own value, or false without one.
 */
import { Component } from '../../../engine/node/Component';
import { Skeleton } from '../../../engine/skeleton/Skeleton';

/** Draws the skeleton beside it without its colours. */
export class battleSpineGray extends Component {
  get gray(): boolean {
    return this.node.getComponent(Skeleton)?.gray ?? false;
  }

  set gray(on: boolean) {
    const skeleton = this.node.getComponent(Skeleton);
    if (skeleton) skeleton.gray = on;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battleSpineGray: battleSpineGray;
  }
}
