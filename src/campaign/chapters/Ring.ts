/*
 * Draws a gauge: setting the share wipes the drawing, strokes a full circle in ink, and lays the
 * coloured arc over it.
 */
import { Graphics } from '../../engine/draw/Graphics';
import { Component } from '../../engine/node/Component';
import { color } from '../../foundation/layout/look';

const steps = 72;

/** A round gauge that fills clockwise from above. */
export class Ring extends Component {
  thickness = 14;

  set share(share: number) {
    const graphics = this.getComponent(Graphics) ?? this.addComponent(Graphics);
    graphics.clear();
    this.arc(graphics, 1);
    graphics.stroke(color.ink, 1, this.thickness + 4);
    if (share <= 0) return;
    this.arc(graphics, share);
    graphics.stroke(share < 1 ? color.cyan : color.green, 1, this.thickness);
  }

  private arc(graphics: Graphics, share: number): void {
    // The stroke runs along the middle of the line: at width 156 the radius is 64, and the 18 wide
    // circle reaches 73 of 78.
    const radius = this.node.width / 2 - this.thickness;
    // A share of 0.33 takes 24 steps; at least one keeps the division below from being by zero.
    const last = Math.max(1, Math.round(steps * share));
    for (let step = 0; step <= last; step++) {
      const angle = Math.PI / 2 - (step / last) * share * 2 * Math.PI;
      const [x, y] = [Math.cos(angle) * radius, Math.sin(angle) * radius];
      if (step) graphics.lineTo(x, y);
      else graphics.moveTo(x, y);
    }
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    Ring: Ring;
  }
}
