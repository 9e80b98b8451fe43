import { Sprite } from '../../../engine/draw/Sprite';

/** A picture out of focus: a backdrop that leaves the eye to what stands before it. */
export class SpriteVirtualize extends Sprite {
  private softness = 6;

  override onLoad(): void {
    this.blur = this.softness;
  }

  /** In design units; 0: sharp. */
  get blur(): number {
    return this.softness;
  }

  set blur(blur: number) {
    this.softness = blur;
    this.finish = blur > 0 ? `blur:${blur}` : '';
  }
}
