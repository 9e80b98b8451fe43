/*
 * Draws labels and rich texts with Pixi's `Text`. Both painters go through `write`, which takes a
 * shared style from `styleOf` and touches the text only where something differs. A label is one
 * text, placed in its box by its anchor alone; a rich text is a container with one child for each
 * run, in the same order, either a text or a picture that loads later. On loading, the module also
 * wraps Pixi's canvas pool, so that contexts taken there pass through `precise`.
 */
import { CanvasPool, CanvasTextMetrics, Container, Sprite as PixiSprite, Text, TextStyle } from 'pixi.js';
import type { Node } from '../../node/Node';
import { inlinePictures } from '../../text/inlinePictures';
import type { Align, Label } from '../../text/Label';
import type { Weight } from '../../text/measure';
import type { RichText } from '../../text/RichText';
import type { RichRun } from '../../text/richLines';
import { arrived, fontFamily, precise } from '../letters/fonts';
import { sharpness, textureOf } from '../textures';
import type { Fit, Painter } from './painters';

// Texts are measured in one place and drawn on canvases of a pool.
precise(CanvasTextMetrics._context);
/**
 * Bound, because the method needs its pool as `this` and is replaced on the pool in the next
 * statement.
 */
const takeCanvas = CanvasPool.getOptimalCanvasAndContext.bind(CanvasPool);
CanvasPool.getOptimalCanvasAndContext = (...size) => {
  const taken = takeCanvas(...size);
  precise(taken.context);
  return taken;
};

/**
 * What tells one style from another. It is turned into JSON for the key, so it must hold plain
 * data only.
 */
interface Look {
  size: number;
  weight: Weight;
  color: string;
  outline?: { color: string; width: number };
  shadow?: { color: string; x: number; y: number };
  spacing?: number;
  align?: Align;
  lineHeight?: number;
}

/** Letters may reach a little beyond their own widths. */
const padding = 2;

/**
 * Stands in until `write` sets the real style. New texts share it, so it must not be changed.
 */
const blank = new TextStyle();
/** On whole pixels letters are sharp. */
const newText = () => new Text({ roundPixels: true, style: blank });

/** How long a side of a text becomes when it is drawn in whole pixels. */
function drawnSize(measured: number, pixels: number): number {
  const margin = 2 * padding;
  // A measured 100.3 at 1.5 pixels for each unit: with the margin 105 whole units, 157.5 and so
  // 158 pixels, which is 105.33 units, or 101.33 without the margin. An empty text counts as 1.
  return Math.ceil(Math.ceil(Math.max(1, measured) + margin) * pixels) / pixels - margin;
}

/** Texts that look alike have one style: what was measured and drawn for one of them serves the others. */
const styles = new Map<string, TextStyle>();
const mostStyles = 1000;

function styleOf(look: Look): TextStyle {
  // With another face the same text is another picture.
  const key = JSON.stringify([look, arrived.faces]);
  let style = styles.get(key);
  if (!style) {
    // Texts on show keep the style objects they hold; their next `write` gives them new ones.
    if (styles.size >= mostStyles) styles.clear();
    style = newStyle(look);
    styles.set(key, style);
  }
  return style;
}

function newStyle(look: Look): TextStyle {
  const { size, weight, color, outline, shadow, spacing = 0, align = 'left', lineHeight = 0 } = look;
  const style = new TextStyle({ padding, align, lineHeight, letterSpacing: spacing, fill: color });
  Object.assign(style, { fontFamily: fontFamily(), fontSize: size, fontWeight: String(weight) });
  // A stroke runs along the middle of the letter's edge and its inner half is covered by the fill,
  // so twice the width leaves the wanted width outside.
  if (outline?.width) style.stroke = { color: outline.color, width: outline.width * 2, join: 'round' };
  if (shadow?.color) {
    const { x, y, color: tone } = shadow;
    // Pixi takes a distance and an angle that turns downwards, while `y` here counts upwards: x 3
    // and y -4 become distance 5, drawn 3 to the right and 4 down.
    style.dropShadow = { color: tone, distance: Math.hypot(x, y), angle: Math.atan2(-y, x), alpha: 1, blur: 0 };
  }
  return style;
}

function write(text: Text, written: string, look: Look): void {
  const style = styleOf(look);
  // Setting a style or a resolution counts as a change even when the value is the same, and the
  // text would be drawn again.
  if (text.style !== style) text.style = style;
  if (text.text !== written) text.text = written;
  if (text.resolution !== sharpness.letters) text.resolution = sharpness.letters;
}

function grayOf(color: string): string {
  // Expects `#rrggbb`; short forms and colour names would give no numbers.
  const [r, g, b] = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
  // The weights add up to 1, so white stays white; `#ff0000` gives 54 and so `#363636`.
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
    const { weight, outline, shadow, spacing, align } = label;
    // The layout has broken the lines already, and the style has no word wrap that could break
    // them again.
    const written = lines.map((line) => line.text).join('\n');
    write(text, written, { size, weight, color, outline, shadow, spacing, align, lineHeight: size * label.leading });
    // The text stands by its side of the box; its anchor moves the box's origin there.
    const across = parts[label.align];
    const down = parts[label.verticalAlign];
    // As the text itself is drawn: in a wide box every difference would count many times.
    const { width, height } = CanvasTextMetrics.measureText(text.text, text.style);
    // Anchors count in sizes of the text and may pass 1. For a left-aligned text 50 wide in a box
    // 200 wide with its origin in the middle, 0.5 * 200 / 50 gives 2: the text begins 100 to the
    // left of the origin, at the box's edge.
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
      // A picture is known by its label, so a run with another image gets a new child.
      const fits = run.image === undefined ? child instanceof Text : child?.label === run.image;
      if (!fits) {
        // Destroying takes the child out of the box and the later ones move up; `addChildAt` then
        // restores the order that ties child `i` to run `i`.
        child?.destroy();
        child = run.image !== undefined ? inlinePicture(node, run) : newText();
        box.addChildAt(child, i);
      }
      if (child instanceof Text) {
        const { size, weight, color, style } = run;
        write(child, run.text!, { size, weight, color: rich.gray ? grayOf(color) : color, outline: style.outline });
        child.anchor.set(0, 0.5);
        child.position.set(left + run.x, top + run.y + run.height / 2);
      } else child.position.set(left + run.x, top + run.y);
    });
    // `slice` makes a copy, as the list of children shrinks with each one destroyed.
    for (const extra of box.children.slice(rich.runs.length)) extra.destroy();
    return true;
  },
};

function inlinePicture(node: Node, run: RichRun): PixiSprite {
  const sprite = new PixiSprite({ label: run.image });
  void inlinePictures.load(run.image!, node).then((frame) => {
    // The run may have been replaced while its picture was loading.
    if (!frame || sprite.destroyed) return;
    sprite.texture = textureOf(frame);
    // After the texture, because Pixi keeps a size as a scale of the texture at hand.
    sprite.setSize(run.width, run.height);
  });
  return sprite;
}
