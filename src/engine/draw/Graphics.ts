/*
 * Records drawing calls as a list of plain commands and paints nothing itself. Every call goes
 * through `add`, which appends one command and marks the node's picture as changed, so the list
 * keeps the order of the calls. The methods return the object itself and can be chained.
 */
import type { Point } from '../node/matrix';
import { Renderable } from './Renderable';

export type DrawCommand =
  | { do: 'move' | 'line'; x: number; y: number }
  | { do: 'rect'; x: number; y: number; width: number; height: number }
  | { do: 'circle'; x: number; y: number; radius: number }
  | { do: 'polygon'; points: Point[] }
  | { do: 'close' }
  | { do: 'fill'; color: string; alpha: number }
  | { do: 'stroke'; color: string; alpha: number; width: number };

/** Vector drawing in the node's own space, y up. */
export class Graphics extends Renderable {
  readonly kind = 'graphics';

  commands: DrawCommand[] = [];
  lineWidth = 1;

  moveTo(x: number, y: number): this {
    return this.add({ do: 'move', x, y });
  }

  lineTo(x: number, y: number): this {
    return this.add({ do: 'line', x, y });
  }

  rect(x: number, y: number, width: number, height: number): this {
    return this.add({ do: 'rect', x, y, width, height });
  }

  circle(x: number, y: number, radius: number): this {
    return this.add({ do: 'circle', x, y, radius });
  }

  /**
   * Keeps the caller's array, not a copy: points changed later change the recorded command too,
   * but without a redraw.
   */
  polygon(points: Point[]): this {
    return this.add({ do: 'polygon', points });
  }

  close(): this {
    return this.add({ do: 'close' });
  }

  fill(color: string, alpha = 1): this {
    return this.add({ do: 'fill', color, alpha });
  }

  /**
   * The default width is read at the moment of the call, so setting `lineWidth` afterwards leaves
   * strokes already recorded as they are.
   */
  stroke(color: string, alpha = 1, width = this.lineWidth): this {
    return this.add({ do: 'stroke', color, alpha, width });
  }

  clear(): this {
    this.commands = [];
    this.redraw();
    return this;
  }

  private add(command: DrawCommand): this {
    this.commands.push(command);
    this.redraw();
    return this;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Graphics: Graphics;
  }
}
