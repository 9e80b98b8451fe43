import { Sprite } from '../../../engine/draw/Sprite';

/** A picture that fades out towards its edges. Distances are shares of the way from its middle to an edge. */
export class SpriteFeather extends Sprite {
  private reach = 1;
  private softness = 0.6;

  override onLoad(): void {
    this.soften();
  }

  /** Where it has faded out. */
  get radius(): number {
    return this.reach;
  }

  set radius(radius: number) {
    this.reach = radius;
    this.soften();
  }

  /** How long the fading is. */
  get feather(): number {
    return this.softness;
  }

  set feather(feather: number) {
    this.softness = feather;
    this.soften();
  }

  private soften(): void {
    this.finish = `feather:${this.reach}:${this.softness}`;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    SpriteFeather: SpriteFeather;
  }
}
