import { Renderable } from '../draw/Renderable';
import type { Point } from '../node/matrix';
import { Touch, type TouchEvent } from '../touch/TouchEvent';
import type { Align } from './Label';
import { liveLabels } from './Label';
import { font, pieces, type Weight } from './measure';
import { parseRich, type RichPart, type RichStyle } from './richMarkup';

/** A stretch that is drawn in one go; x and y are its upper left corner from that of the node, y down. */
export interface RichRun {
  x: number;
  y: number;
  width: number;
  height: number;
  text?: string;
  image?: string;
  size: number;
  weight: Weight;
  color: string;
  style: RichStyle;
}

/** Text with markup (see parseRich), broken at `maxWidth`; the node takes the size of what is drawn. */
export class RichText extends Renderable {
  static override readonly className: string = 'RichText';
  readonly kind = 'richText';

  runs: RichRun[] = [];

  private markup = '';
  private limit = 0;
  private letter = 20;
  private thickness: Weight = 500;
  private side: Align = 'left';
  private listening = false;

  leading = 1.3;

  override onLoad(): void {
    liveLabels.add(this);
  }

  override onDestroy(): void {
    liveLabels.delete(this);
  }

  override copied(): void {
    this.listening = false;
    this.layOut();
  }

  get string(): string {
    return this.markup;
  }

  set string(value: string) {
    const markup = String(value);
    if (markup === this.markup) return;
    this.markup = markup;
    this.layOut();
  }

  /** 0: only written line breaks count. */
  get maxWidth(): number {
    return this.limit;
  }

  set maxWidth(width: number) {
    this.limit = width;
    this.layOut();
  }

  get fontSize(): number {
    return this.letter;
  }

  set fontSize(size: number) {
    this.letter = size;
    this.layOut();
  }

  get weight(): Weight {
    return this.thickness;
  }

  set weight(weight: Weight) {
    this.thickness = weight;
    this.layOut();
  }

  get horizontalAlign(): Align {
    return this.side;
  }

  set horizontalAlign(align: Align) {
    this.side = align;
    this.layOut();
  }

  override set color(value: string) {
    super.color = value;
    this.layOut();
  }

  override get color(): string {
    return super.color;
  }

  layOut(): void {
    const lines: RichRun[][] = [[]];
    for (const part of parseRich(this.markup)) this.place(part, lines);
    let y = 0;
    const widths = lines.map(widthOf);
    const width = Math.max(0, ...widths);
    const box = this.limit > 0 ? (this.side === 'left' ? width : this.limit) : width;
    lines.forEach((line, i) => {
      const height = Math.max(this.letter, ...line.map((run) => run.height)) * this.leading;
      const gap = { left: 0, center: (box - widths[i]) / 2, right: box - widths[i] }[this.side];
      for (const run of line) {
        run.x += gap;
        run.y = y + (height - run.height) / 2;
      }
      y += height;
    });
    this.runs = lines.flat();
    this.node.setSize(box, y);
    this.listen();
    this.redraw();
  }

  private place(part: RichPart, lines: RichRun[][]): void {
    const { style } = part;
    const size = style.size ?? this.letter;
    const weight = style.weight ?? this.thickness;
    const look = { y: 0, size, weight, color: style.color ?? super.color, style };
    const add = (width: number, height: number, more: Pick<RichRun, 'text' | 'image'>) => {
      const line = lines[lines.length - 1];
      const last = line[line.length - 1];
      if (more.text !== undefined && last?.text !== undefined && last.style === style) {
        last.text += more.text;
        last.width = font.measure(last.text, look);
        return;
      }
      line.push({ ...look, x: widthOf(line), width, height, ...more });
    };
    const fits = (width: number) => this.limit <= 0 || widthOf(lines[lines.length - 1]) + width <= this.limit;

    if (part.kind === 'image') {
      if (!fits(part.width)) lines.push([]);
      add(part.width, part.height, { image: part.source });
      return;
    }
    part.text.split('\n').forEach((paragraph, i) => {
      if (i > 0) lines.push([]);
      for (const piece of pieces(paragraph)) {
        if (!fits(font.measure(piece.trimEnd(), look)) && lines[lines.length - 1].length) lines.push([]);
        add(font.measure(piece, look), size, { text: piece });
      }
    });
  }

  private listen(): void {
    if (this.listening || !this.runs.some((run) => run.style.tap)) return;
    this.listening = true;
    this.node.on(Touch.end, this.onTap, this);
  }

  /** Calls the method that the touched span names, on whichever component of the node or its ancestors has it. */
  private onTap(event: TouchEvent): void {
    const run = this.runAt(this.node.fromWorld(event.point));
    const tap = run?.style.tap;
    if (!tap) return;
    for (let node = this.node.parent ? this.node : null; node; node = node.parent as typeof node) {
      for (const component of node.components) {
        const handler = (component as unknown as Record<string, unknown>)[tap.handler];
        if (typeof handler !== 'function') continue;
        handler.call(component, event, tap.param);
        return;
      }
    }
  }

  private runAt(point: Point): RichRun | undefined {
    const x = point.x + this.node.anchorX * this.node.width;
    const y = (1 - this.node.anchorY) * this.node.height - point.y;
    return this.runs.find((run) => x >= run.x && x < run.x + run.width && y >= run.y && y < run.y + run.height);
  }
}

function widthOf(line: RichRun[]): number {
  const last = line[line.length - 1];
  return last ? last.x + last.width : 0;
}

declare module '../node/Component' {
  interface ComponentNames {
    RichText: RichText;
  }
}
