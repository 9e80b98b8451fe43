import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { battle3dSpine } from './battle3dSpine';

/** An effect of a whole side, or of the whole screen. */
export class battleSpine extends battle3dSpine {
  /** Turns its face to the camera, wherever that goes. */
  facingCamera(_camera: Node): void {
    this.node.getComponent(Skeleton)!.billboard = true;
  }
}
