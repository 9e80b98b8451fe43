import type { SpriteFrame } from '../assets/SpriteFrame';
import { Renderable } from '../draw/Renderable';
import type { Node } from '../node/Node';
import type { Camera3D } from './Camera3D';
import type { Light } from './Light';
import type { Sky } from './Sky';

/**
 * A window into space on a 2D node: what hangs under the node stands in space and shows in the node's box, above the 2D
 * layers before it and below those after it. Without a Sky they shine through.
 */
export class Viewport3D extends Renderable {
  readonly kind = 'viewport3D';

  /** Fetches the part of the client that draws in space, which else comes with the first window into it. */
  static fetchCode = async (): Promise<void> => {};

  /** The last one switched on is looked through. */
  readonly cameras: Camera3D[] = [];
  readonly lights = new Set<Light>();
  sky: Sky | null = null;
  /** Pictures that will soon stand in space; the view hands them to the chip one by one. */
  readonly soon: SpriteFrame[] = [];
  /** The view hasn't shown everything yet that stands here. */
  isWaiting = false;

  get camera(): Camera3D | null {
    return this.cameras[this.cameras.length - 1] ?? null;
  }

  prepare(picture: SpriteFrame): void {
    this.soon.push(picture);
    this.redraw();
  }

  override copied(): void {
    // The cameras of a copy come of themselves when they are switched on.
    this.cameras.length = 0;
  }

  /** The viewport that a node in space belongs to. */
  static around(node: Node): Viewport3D | null {
    for (let one: Node | null = node; one; one = one.parent) {
      if (one.$Viewport3D) return one.$Viewport3D;
    }
    return null;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Viewport3D: Viewport3D;
  }
}
