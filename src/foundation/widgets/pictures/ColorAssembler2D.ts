/*
 * Hands four corner colours to the node's sprite as one `finish` string, and empties that string
 * when disabled. Colours set meanwhile are kept and applied by `onEnable`.
 */
import { Sprite } from '../../../engine/draw/Sprite';
import { Component } from '../../../engine/node/Component';

type Corners = [lowerLeft: string, lowerRight: string, upperLeft: string, upperRight: string];

/** Colours the node's sprite with a colour from each corner. */
export class ColorAssembler2D extends Component {
  private corners: Corners = ['#ffffff', '#ffffff', '#ffffff', '#ffffff'];

  get colors(): Corners {
    return this.corners;
  }

  /**
   * Takes the array itself, not a copy: changing an entry in place shows nothing until `colors` is
   * set again.
   */
  set colors(colors: Corners) {
    this.corners = colors;
    this.apply();
  }

  override onEnable(): void {
    this.apply();
  }

  override onDisable(): void {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.finish = '';
  }

  private apply(): void {
    const sprite = this.getComponent(Sprite);
    const [a, b, c, d] = this.corners;
    // The order is that of `Corners`: lower left, lower right, upper left, upper right.
    if (sprite && this.enabled) sprite.finish = `corners:${a}:${b}:${c}:${d}`;
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    ColorAssembler2D: ColorAssembler2D;
  }
}
