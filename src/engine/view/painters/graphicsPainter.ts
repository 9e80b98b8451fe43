/*
 * Draws a drawing's commands on a canvas that a sprite shows as its texture. Each update measures
 * the commands, chooses a resolution, takes a blank canvas, paints, and then sets the anchor so
 * that the drawing's origin lies at the sprite's own. A picture owns its texture and canvas: they
 * go when the drawing is empty, when the canvas no longer suits, or when the painter frees the
 * picture.
 */
import { ImageSource, Sprite as PixiSprite, Texture } from 'pixi.js';
import type { DrawCommand, Graphics } from '../../draw/Graphics';
import type { Node } from '../../node/Node';
import { sharpness } from '../textures';
import type { Fit, Painter } from './painters';

/** Pixels of the longest side; a bigger drawing loses sharpness rather than memory. */
const longest = 2048;
/** A canvas is kept for drawings down to this part of its size. */
const mostRoom = 1.5;

interface Bounds {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** Drawn on a canvas, where edges are smooth; the screen's own are not. */
export const graphicsPainter: Painter = {
  create(): PixiSprite {
    return new PixiSprite();
  },

  update(_node: Node, { commands }: Graphics, picture: PixiSprite, fit: Fit): boolean {
    const { left, bottom, right, top } = boundsOf(commands);
    // Without a point the bounds stay at their infinite start values, left above right. This has
    // to be settled before a canvas gets its size from them.
    fit.hidden = left >= right;
    if (fit.hidden) {
      dropTexture(picture);
      return true;
    }
    // A drawing 4096 units wide gets a resolution of 0.5 at most, for 2048 / 4096 = 0.5.
    const resolution = Math.min(sharpness.pictures, longest / Math.max(right - left, top - bottom));
    const size = { width: Math.ceil((right - left) * resolution), height: Math.ceil((top - bottom) * resolution) };
    const pen = penFor(picture, size, resolution);
    // Moves the upper left corner of the bounds to pixel 0, 0 and turns y around. With left -10,
    // top 20 and resolution 2, the origin comes to pixel 20, 40.
    pen.setTransform(resolution, 0, 0, -resolution, -left * resolution, top * resolution);
    draw(commands, pen);
    // The canvas may be the same object as before, so Pixi has to be told that its pixels are new.
    picture.texture.source.update();
    // Divided by the size of the texture, not of the drawing, for a kept canvas may be larger.
    // With left -10 and a texture 40 units wide, the anchor is 0.25.
    picture.anchor.set(-left / picture.texture.width, top / picture.texture.height);
    return true;
  },

  free(picture: PixiSprite): void {
    dropTexture(picture);
  },
};

/** An empty canvas under the picture. What moves is drawn again and again: the canvas stays while the drawing fits. */
function penFor(
  picture: PixiSprite,
  { width, height }: { width: number; height: number },
  resolution: number,
): CanvasRenderingContext2D {
  const { source } = picture.texture;
  // The empty texture is shared by all sprites, so its source must not be painted on.
  const known = picture.texture === Texture.EMPTY ? null : source.resource;
  const fits = known && source.resolution === resolution && known.width >= width && known.height >= height;
  // A canvas of 300 x 100 stays for a drawing of 200 x 100 (1.5 * 20,000 = 30,000), but not for
  // one of 190 x 100.
  if (fits && known.width * known.height <= mostRoom * width * height) {
    const pen = known.getContext('2d')!;
    // The pen still has the transform of the last drawing; `clearRect` would miss part of the
    // canvas under it.
    pen.resetTransform();
    pen.clearRect(0, 0, known.width, known.height);
    return pen;
  }
  dropTexture(picture);
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  picture.texture = new Texture({ source: new ImageSource({ resource: canvas, resolution }) });
  return canvas.getContext('2d', { willReadFrequently: true })!;
}

function dropTexture(picture: PixiSprite): void {
  const { texture } = picture;
  // The sprite lets go first, so that it never holds a destroyed texture. The shared empty one
  // must survive; `true` takes the source along.
  picture.texture = Texture.EMPTY;
  if (texture !== Texture.EMPTY) texture.destroy(true);
}

/** With a margin for the widest line and the soft edge. */
function boundsOf(commands: readonly DrawCommand[]): Bounds {
  const bounds = { left: Infinity, bottom: Infinity, right: -Infinity, top: -Infinity };
  let line = 0;
  const add = (x: number, y: number, around = 0) => {
    bounds.left = Math.min(bounds.left, x - around);
    bounds.bottom = Math.min(bounds.bottom, y - around);
    bounds.right = Math.max(bounds.right, x + around);
    bounds.top = Math.max(bounds.top, y + around);
  };
  for (const command of commands) {
    if (command.do === 'polygon') for (const { x, y } of command.points) add(x, y);
    else if (command.do === 'circle') add(command.x, command.y, command.radius);
    else if (command.do === 'stroke') line = Math.max(line, command.width);
    else if ('x' in command) add(command.x, command.y);
    // The lower left corner was added above, as for any command with an x; this is the opposite
    // one.
    if (command.do === 'rect') add(command.x + command.width, command.y + command.height);
  }
  // A rectangle from 0 to 10 with a line of width 2 gets a margin of 3, so its bounds run from -3
  // to 13.
  const margin = line + 1;
  return {
    left: Math.floor(bounds.left - margin),
    bottom: Math.floor(bounds.bottom - margin),
    right: Math.ceil(bounds.right + margin),
    top: Math.ceil(bounds.top + margin),
  };
}

/** What follows a fill or a stroke begins a new shape; a fill and a stroke in a row paint the same one. */
function draw(commands: readonly DrawCommand[], pen: CanvasRenderingContext2D): void {
  // True at the start, for the pen of a kept canvas still holds the last path, which would be
  // painted once more.
  let painted = true;
  for (const command of commands) {
    const paints = command.do === 'fill' || command.do === 'stroke';
    if (painted && !paints) pen.beginPath();
    painted = paints;
    switch (command.do) {
      case 'move':
        pen.moveTo(command.x, command.y);
        break;
      case 'line':
        pen.lineTo(command.x, command.y);
        break;
      case 'rect':
        pen.rect(command.x, command.y, command.width, command.height);
        break;
      case 'circle':
        // Without this, `arc` would draw a line from the last point of the path to the circle.
        pen.moveTo(command.x + command.radius, command.y);
        pen.arc(command.x, command.y, command.radius, 0, 2 * Math.PI);
        break;
      case 'polygon':
        command.points.forEach(({ x, y }, i) => {
          if (i === 0) pen.moveTo(x, y);
          else pen.lineTo(x, y);
        });
        pen.closePath();
        break;
      case 'close':
        pen.closePath();
        break;
      case 'fill':
        pen.globalAlpha = command.alpha;
        pen.fillStyle = command.color;
        pen.fill();
        break;
      case 'stroke':
        pen.globalAlpha = command.alpha;
        pen.strokeStyle = command.color;
        // In units of the drawing: the transform makes 4 pixels of a width of 2 at resolution 2.
        pen.lineWidth = command.width;
        pen.stroke();
        break;
    }
  }
}
