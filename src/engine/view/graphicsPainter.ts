/*
 * Replays a drawing's commands in their order on a Pixi Graphics, which is emptied and filled
 * again at each update. The commands count y upwards and Pixi counts it downwards, so y changes
 * its sign on the way.
 */
import { type Container, Graphics as PixiGraphics } from 'pixi.js';
import type { Graphics } from '../draw/Graphics';
import type { Node } from '../node/Node';
import type { Painter } from './painters';

/**
 * Pixi takes the corners as one row of numbers: (1, 2) and (3, 4) become 1, -2, 3, -4.
 */
const flat = (points: { x: number; y: number }[]) => points.flatMap(({ x, y }) => [x, -y]);

export const graphicsPainter: Painter = {
  create(): Container {
    return new PixiGraphics();
  },

  update(_node: Node, drawing: Graphics, pen: PixiGraphics): boolean {
    pen.clear();
    for (const command of drawing.commands) {
      switch (command.do) {
        case 'move':
          pen.moveTo(command.x, -command.y);
          break;
        case 'line':
          pen.lineTo(command.x, -command.y);
          break;
        case 'rect':
          // The command names the lower edge, Pixi wants the upper one: y 10 with height 30
          // reaches up to 40, so it begins at -40.
          pen.rect(command.x, -command.y - command.height, command.width, command.height);
          break;
        case 'circle':
          pen.circle(command.x, -command.y, command.radius);
          break;
        case 'polygon':
          pen.poly(flat(command.points));
          break;
        case 'close':
          pen.closePath();
          break;
        case 'fill':
          pen.fill({ color: command.color, alpha: command.alpha });
          break;
        case 'stroke':
          pen.stroke({ color: command.color, alpha: command.alpha, width: command.width });
          break;
      }
    }
    return true;
  },
};
