/*
 * Makes glows and drifting dust for the pictures behind the login screens. The piece air builds
 * two boxes of unseen pictures, and its component sets their opacity and places in every update
 * from one running time and each child's index, so no child needs a state of its own.
 */
import { Component } from '../../engine/node/Component';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture } from '../../foundation/layout/pieces';

interface Light {
  /** From the middle of the picture behind. */
  x: number;
  y: number;
  width: number;
  /**
   * Equal to the width when left out.
   */
  height?: number;
  color?: string;
}

const motes = 18;
const reach = { width: 1240, height: 520 };
const brightest = 150;

/** Life in a still picture: its lights breathe, and dust rises through them. */
class hangarAir extends Component {
  private time = 0;

  override update(dt: number): void {
    this.time += dt;
    // Taken by position: air has to build the lights first and the dust second.
    const [lights, dust] = this.node.children;
    lights.children.forEach((light, i) => {
      // Swings between 36 and 150, as 0.62 - 0.38 is 0.24 and 0.62 + 0.38 is 1.
      light.opacity = brightest * (0.62 + 0.38 * Math.sin(this.time * 1.7 + i * 2.1));
    });
    dust.children.forEach((mote, i) => {
      // Each has a column, a speed and a moment of its own.
      const way = (this.time * (0.05 + (i % 5) * 0.012) + i * 0.382) % 1;
      // From -0.5 to 0.5: mote 1 gets 0.118, about 146 to the right of the middle.
      const column = ((i * 0.618) % 1) - 0.5;
      mote.setPosition(column * reach.width + 24 * Math.sin(this.time * 0.6 + i), (way - 0.62) * reach.height);
      // Zero at both ends of the way, so the jump from top to bottom isn't seen.
      mote.opacity = 130 * Math.sin(way * Math.PI);
    });
  }
}

export const air = (lights: Light[]): Piece =>
  box('air', { with: has(hangarAir) }, [
    box(
      'lights',
      {},
      lights.map(({ x, y, width, height = width, color: tint = color.cyan }) =>
        picture('light', 'ui/glow', { centerX: x, centerY: y, width, height, color: tint, opacity: 0 }),
      ),
    ),
    box(
      'dust',
      {},
      Array.from({ length: motes }, (_, i) =>
        picture('mote', 'ui/white', {
          width: 3 + (i % 3),
          height: 3 + (i % 3),
          angle: 45,
          color: i % 3 ? color.cyan : color.amber,
          opacity: 0,
        }),
      ),
    ),
  ]);
