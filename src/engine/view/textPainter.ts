/*
 * Draws labels and rich texts with Pixi: a label becomes one Text, a rich text a Container with
 * one child for each run, letters or an inline picture. Both painters let `dress` bring the style
 * of a Text up to date, then place it so that the node's anchor lies on the origin. Nodes count
 * their height upward and Pixi downward, hence `1 - anchorY`. Loading the module also replaces a
 * method of Pixi's shared CanvasPool, so canvases taken for other purposes pass through `precise`
 * too.
 */
import { CanvasPool, CanvasTextMetrics, Container, Sprite as PixiSprite, Text } from 'pixi.js';
import type { Node } from '../node/Node';
import { inlinePictures } from '../text/inlinePictures';
import type { Label } from '../text/Label';
import type { Weight } from '../text/measure';
import type { RichText } from '../text/RichText';
import type { RichRun } from '../text/richLines';
import { arrived, fontFamily, precise } from './fonts';
import type { Fit, Painter } from './painters';
import { sharpness, textureOf } from './textures';

// Texts are measured in one place and drawn on canvases of a pool.
precise(CanvasTextMetrics._context);
/**
 * Bound, as the method is called apart from its pool below and would lose `this`.
 */
const takeCanvas = CanvasPool.getOptimalCanvasAndContext.bind(CanvasPool);
CanvasPool.getOptimalCanvasAndContext = (...size) => {
  const taken = takeCanvas(...size);
  precise(taken.context);
  return taken;
};

interface Look {
  size: number;
  weight: Weight;
  color: string;
  outline?: { color: string; width: number };
  shadow?: { color: string; x: number; y: number };
  spacing?: number;
}

/** Letters may reach a little beyond their own widths. */
const padding = 2;

/** On whole pixels letters are sharp. */
const newText = () => new Text({ text: '', roundPixels: true, style: { padding } });

/** How long a side of a text becomes when it is drawn in whole pixels. */
function drawnSize(measured: number, pixels: number): number {
  // The padding of both sides counts while rounding and is taken off again. A width of 100.3 at
  // 1.5 pixels: 105 units, 157.5 and so 158 pixels, 105.33 units, less 4 is 101.33. The result
  // stays at 1 or more, so it can be divided by.
  const margin = 2 * padding;
  return Math.ceil(Math.ceil(Math.max(1, measured) + margin) * pixels) / pixels - margin;
}

/** With which faces a text was drawn last. */
const drawnWith = new WeakMap<Text, number>();

/**
 * A changed style makes Pixi draw the letters anew, so plain values are compared before they are
 * set.
 */
function dress(text: Text, { size, weight, color, outline, shadow, spacing = 0 }: Look): void {
  const { style } = text;
  const family = fontFamily();
  if (style.fontFamily !== family) style.fontFamily = family;
  if (style.fontSize !== size) style.fontSize = size;
  if (style.fontWeight !== String(weight)) style.fontWeight = String(weight) as '500';
  if (style.letterSpacing !== spacing) style.letterSpacing = spacing;
  if (style.fill !== color) style.fill = color;
  // A stroke runs along the middle of the letter's edge: for 3 units outside it has to be 6 wide.
  if (outline?.width) style.stroke = { color: outline.color, width: outline.width * 2, join: 'round' };
  else if (style.stroke) style.stroke = null as unknown as string;
  if (shadow?.color) {
    const { x, y, color: tone } = shadow;
    // Pixi wants a direction with y downward: x 3 and y -4 become a distance of 5 and an angle of
    // atan2(4, 3).
    style.dropShadow = { color: tone, distance: Math.hypot(x, y), angle: Math.atan2(-y, x), alpha: 1, blur: 0 };
  } else if (style.dropShadow) style.dropShadow = false;
  // A face that arrives late changes no value of the style, so the text has to be told to draw
  // itself again.
  if (drawnWith.get(text) !== arrived.faces) {
    drawnWith.set(text, arrived.faces);
    style.update();
  }
  if (text.resolution !== sharpness.letters) text.resolution = sharpness.letters;
}

/**
 * Takes `#rrggbb` and weighs the channels by how bright they look: `#ff0000` gives 54, hex 36, so
 * `#363636`.
 */
function grayOf(color: string): string {
  const [r, g, b] = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
  const level = Math.round(0.2126 * r + 0.7152 * g + 0.0722 * b)
    .toString(16)
    .padStart(2, '0');
  return `#${level}${level}${level}`;
}

const parts = { left: 0, center: 0.5, right: 1, top: 0, bottom: 1 };

export const labelPainter: Painter = {
  create(): Container {
    return newText();
  },

  update(node: Node, label: Label, text: Text, _fit: Fit): boolean {
    const { lines, size } = label.layout;
    const color = label.gray ? grayOf(label.color) : label.color;
    const { weight, outline, shadow, spacing } = label;
    dress(text, { size, weight, color, outline, shadow, spacing });
    const lineHeight = size * label.leading;
    if (text.style.lineHeight !== lineHeight) text.style.lineHeight = lineHeight;
    if (text.style.align !== label.align) text.style.align = label.align;
    const written = lines.map((line) => line.text).join('\n');
    if (text.text !== written) text.text = written;
    // The text stands by its side of the box; its anchor moves the box's origin there.
    const across = parts[label.align];
    const down = parts[label.verticalAlign];
    // As the text itself is drawn: in a wide box every difference would count many times.
    const { width, height } = CanvasTextMetrics.measureText(text.text, text.style);
    // A box of 200 with its anchor at 0.5 and a left-aligned text drawn 100 wide: 0 + 0.5 * 200 /
    // 100 = 1, so the text begins 100 left of the origin, at the box's edge.
    text.anchor.set(
      across + ((node.anchorX - across) * node.width) / drawnSize(width, text.resolution),
      down + ((1 - node.anchorY - down) * node.height) / drawnSize(height, text.resolution),
    );
    return true;
  },
};

export const richTextPainter: Painter = {
  create(): Container {
    return new Container();
  },

  update(node: Node, rich: RichText, box: Container): boolean {
    const left = -node.anchorX * node.width;
    const top = -(1 - node.anchorY) * node.height;
    rich.runs.forEach((run, i) => {
      let child = box.children[i];
      const fits = run.image !== undefined ? child instanceof PixiSprite : child instanceof Text;
      if (!fits) {
        // Child i belongs to run i. One of the wrong kind goes first, so that the new one takes
        // its index.
        child?.destroy();
        child = run.image !== undefined ? inlinePicture(node, run) : newText();
        box.addChildAt(child, i);
      }
      if (child instanceof Text) {
        dress(child, { ...run, outline: run.style.outline, color: rich.gray ? grayOf(run.color) : run.color });
        if (child.text !== run.text) child.text = run.text!;
        child.anchor.set(0, 0.5);
        child.position.set(left + run.x, top + run.y + run.height / 2);
      } else child.position.set(left + run.x, top + run.y);
    });
    // `slice` makes a copy, since destroying a child takes it out of `box.children` during the
    // loop.
    for (const extra of box.children.slice(rich.runs.length)) extra.destroy();
    return true;
  },
};

function inlinePicture(node: Node, run: RichRun): PixiSprite {
  const sprite = new PixiSprite();
  void inlinePictures.load(run.image!, node).then((frame) => {
    // The run may be gone by the time its picture is loaded.
    if (!frame || sprite.destroyed) return;
    sprite.texture = textureOf(frame);
    sprite.setSize(run.width, run.height);
  });
  return sprite;
}
