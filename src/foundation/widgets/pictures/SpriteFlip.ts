import { Sprite } from '../../../engine/draw/Sprite';

/** A flat picture that turns about its upright axis, as a card does: `tween(flip).to(0.2, { rotationY: 0 })`. */
export class SpriteFlip extends Sprite {
  /** Degrees; at 90 its edge shows and nothing is seen. */
  get rotationY(): number {
    return this.node.angleY;
  }

  set rotationY(degrees: number) {
    this.node.angleY = degrees;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    SpriteFlip: SpriteFlip;
  }
}
