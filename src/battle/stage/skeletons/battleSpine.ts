import type { Node } from '../../../engine/node/Node';
import { battle3dSpine } from './battle3dSpine';

/** An effect of a whole side, or of the whole screen. */
export class battleSpine extends battle3dSpine {
  /** Turns its face to the camera, wherever that goes. */
  facingCamera(_camera: Node): void {
    this.node.$Skeleton.billboard = true;
  }
}
