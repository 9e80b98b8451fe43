import { Sprite } from '../draw/Sprite';

/** A picture that stands in space, as large as its node. */
export class SpacePicture extends Sprite {
  override readonly kind = 'spacePicture';

  private turned = false;
  private shining = false;

  /** Turns its face to the camera, whatever its node's own turn. */
  get billboard(): boolean {
    return this.turned;
  }

  set billboard(on: boolean) {
    this.turned = on;
    this.redraw();
  }

  /** Adds its light to what lies behind instead of covering it. */
  get additive(): boolean {
    return this.shining;
  }

  set additive(on: boolean) {
    this.shining = on;
    this.redraw();
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    SpacePicture: SpacePicture;
  }
}
