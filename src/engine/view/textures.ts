import { ImageSource, Texture } from 'pixi.js';
import { pictures } from '../assets/kinds';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Finish } from '../draw/Sprite';
import { drawVector, empty } from './vectorSheet';

/** The picture as it is, or one of the changed copies that are kept beside it. */
type Variant = Finish | `gray+${Finish}`;

interface Drawn {
  canvas: HTMLCanvasElement;
  textures: Map<Variant, Texture>;
}

/** Pixels drawn for each design unit: of pictures, which are many and big, and of letters, where every blur shows. */
export const sharpness = { pictures: 1, letters: 1 };

/** The longest side that the graphics chip takes, in pixels. */
let longestSide = Number.POSITIVE_INFINITY;

export function setLongestSide(pixels: number): void {
  longestSide = pixels;
}

/** As sharp as asked for, or as the chip takes a picture of that size. */
export const sharpnessFor = (width: number, height: number, asked = sharpness.pictures) =>
  Math.min(asked, longestSide / Math.max(width, height));

export function setSharpness(pixels: number): void {
  sharpness.pictures = Math.min(2, Math.max(1, pixels));
  sharpness.letters = Math.min(3, Math.max(1, pixels));
}

/** What was drawn on a canvas, to draw it again when the window has grown. */
const vectors = new WeakMap<HTMLCanvasElement, { svg: string; width: number; height: number }>();
const shown = new Set<SpriteFrame>();
/** Textures of pictures that nobody uses any more. Until the view has followed the tree it may still draw them. */
const freed: Texture[] = [];
/** What those were made of: until it is collected a canvas keeps its pixels, and phones end pages that take too much. */
const freedCanvases: HTMLCanvasElement[] = [];

/** Vector pictures are drawn once, as sharp as the screen shows them. */
export function readPictures(): void {
  const readSize = pictures.decode;
  pictures.decode = async (svg) => {
    const canvas = document.createElement('canvas');
    const { width, height } = await readSize(svg);
    vectors.set(canvas, { svg, width, height });
    await drawAnew(canvas);
    return { width, height, image: canvas };
  };
}

function drawAnew(canvas: HTMLCanvasElement): Promise<void> {
  const { svg, width, height } = vectors.get(canvas)!;
  const scale = sharpnessFor(width, height);
  canvas.width = Math.min(longestSide, Math.ceil(width * scale));
  canvas.height = Math.min(longestSide, Math.ceil(height * scale));
  return drawVector(svg, canvas);
}

/** Draws those pictures again that have become too coarse for the window. */
export async function sharpenPictures(): Promise<void> {
  for (const frame of shown) {
    const { canvas, textures } = frame.view as Drawn;
    if (!vectors.has(canvas) || canvas.width > frame.width * sharpnessFor(frame.width, frame.height) * 0.8) continue;
    await drawAnew(canvas);
    for (const [variant, { source }] of textures) {
      source.resource = variant ? change(canvas, variant) : canvas;
      const resolution = canvas.width / frame.width;
      source.resize(canvas.width / resolution, canvas.height / resolution, resolution);
      source.update();
    }
  }
}

export function textureOf(frame: SpriteFrame, variant: Variant = ''): Texture {
  let drawn = frame.view as Drawn | undefined;
  if (!drawn) {
    drawn = { canvas: frame.image as HTMLCanvasElement, textures: new Map() };
    frame.view = drawn;
    shown.add(frame);
    frame.onFree.push(() => {
      shown.delete(frame);
      freed.push(...drawn!.textures.values());
      drawn!.textures.clear();
      freedCanvases.push(drawn!.canvas);
    });
  }
  let texture = drawn.textures.get(variant);
  if (!texture) {
    const resource = variant ? change(drawn.canvas, variant) : drawn.canvas;
    // Not a CanvasSource: that one sets the size of the canvas anew, which wipes it whenever the size is a broken number.
    const options: { resource?: HTMLCanvasElement; resolution: number } = {
      resource,
      resolution: drawn.canvas.width / frame.width || 1,
    };
    texture = new Texture({ source: new ImageSource(options) });
    drawn.textures.set(variant, texture);
    textureCount.live++;
    texture.once('destroy', () => {
      textureCount.live--;
      if (variant) empty(resource);
      // Batches that wait to be used again remember their last textures, and those what they were made of.
      options.resource = undefined;
    });
  }
  return texture;
}

/** Once the view shows the tree as it is. */
export function dropFreedTextures(): void {
  for (const texture of freed.splice(0)) texture.destroy(true);
  for (const canvas of freedCanvases.splice(0)) empty(canvas);
}

/** For the leak test. */
export const textureCount = { live: 0 };

function change(picture: HTMLCanvasElement, variant: Variant): HTMLCanvasElement {
  if (variant.startsWith('blur:')) return blurred(picture, Number(variant.slice(5)) * sharpness.pictures);
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const context = canvas.getContext('2d')!;
  const [, finish] = variant.split('+') as [string, Finish?];
  if (finish !== undefined) {
    const source = finish ? change(picture, finish) : picture;
    context.drawImage(source, 0, 0);
    turnGray(context, source);
    if (finish) empty(source);
    return canvas;
  }
  const [kind, ...values] = variant.split(':');
  context.drawImage(picture, 0, 0);
  if (kind === 'feather') fadeOut(context, Number(values[0]), Number(values[1]));
  if (kind === 'corners') tintCorners(context, picture, values);
  return canvas;
}

/** Halved some times and doubled as often: not all browsers have filters. */
function blurred(picture: HTMLCanvasElement, radius: number): HTMLCanvasElement {
  const halvings = Math.max(1, Math.round(Math.log2(radius * 2)));
  let soft = picture;
  for (let step = 1; step <= 2 * halvings; step++) {
    const part = 2 ** -Math.min(step, 2 * halvings - step);
    const next = document.createElement('canvas');
    next.width = Math.ceil(picture.width * part);
    next.height = Math.ceil(picture.height * part);
    next.getContext('2d')!.drawImage(soft, 0, 0, next.width, next.height);
    soft = next;
  }
  return soft;
}

/** In steps that all browsers know. */
function turnGray(context: CanvasRenderingContext2D, picture: HTMLCanvasElement): void {
  const { width, height } = context.canvas;
  for (const [operation, color] of [
    ['saturation', '#000'],
    ['multiply', '#bbb'],
  ] as const) {
    context.globalCompositeOperation = operation;
    context.fillStyle = color;
    context.fillRect(0, 0, width, height);
  }
  context.globalCompositeOperation = 'destination-in';
  context.drawImage(picture, 0, 0);
}

function fadeOut(context: CanvasRenderingContext2D, radius: number, feather: number): void {
  const { width, height } = context.canvas;
  const fade = context.createRadialGradient(0, 0, Math.max(0, radius - feather), 0, 0, radius);
  fade.addColorStop(0, 'rgba(0,0,0,1)');
  fade.addColorStop(1, 'rgba(0,0,0,0)');
  context.globalCompositeOperation = 'destination-in';
  context.fillStyle = fade;
  context.setTransform(width / 2, 0, 0, height / 2, width / 2, height / 2);
  context.fillRect(-1, -1, 2, 2);
}

function tintCorners(context: CanvasRenderingContext2D, picture: HTMLCanvasElement, colors: string[]): void {
  const { width, height } = context.canvas;
  const four = document.createElement('canvas');
  four.width = 2;
  four.height = 2;
  const dots = four.getContext('2d')!;
  for (const [i, color] of colors.entries()) {
    dots.fillStyle = color;
    dots.fillRect(i % 2, i < 2 ? 1 : 0, 1, 1);
  }
  context.globalCompositeOperation = 'multiply';
  // From the middle of each dot to that of the next one the colours run evenly.
  context.drawImage(four, 0.5, 0.5, 1, 1, 0, 0, width, height);
  context.globalCompositeOperation = 'destination-in';
  context.drawImage(picture, 0, 0);
}
