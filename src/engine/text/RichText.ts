/*
 * Shows a text with tags as positioned runs and passes taps on marked spans to a named method. A
 * new markup, width limit, letter style, alignment or colour goes to layOut, which parses, breaks
 * and places the runs, sizes the node and binds the tap listener anew. `leading` and `stretched`
 * are plain fields and take effect with the next layOut.
 */
import { Renderable } from '../draw/Renderable';
import type { Point } from '../node/matrix';
import { type Node, NodeEvent } from '../node/Node';
import { Touch, type TouchEvent } from '../touch/TouchEvent';
import { type Align, liveLabels } from './Label';
import type { Weight } from './measure';
import { fillLines, type RichRun, widthOf } from './richLines';
import { parseRich } from './richMarkup';

/**
 * Text with markup (see parseRich), broken at `maxWidth`; the node takes the size of what is drawn. A stretched one is
 * broken at the width that the node has, and takes the height alone.
 */
export class RichText extends Renderable {
  readonly kind = 'richText';

  runs: RichRun[] = [];

  private markup = '';
  private limit = 0;
  private letter = 20;
  private thickness: Weight = 500;
  private side: Align = 'left';
  /**
   * The limit of the last layout. layOut writes it before it sizes the node, so when a stretched
   * text merely changes its height, onSize finds the same width and stops there.
   */
  private brokenAt = 0;

  leading = 1.3;
  stretched = false;

  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.onSize, this);
    liveLabels.add(this);
    this.onSize();
  }

  override onDestroy(): void {
    liveLabels.delete(this);
  }

  override copied(): void {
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

  /**
   * Runs carry their colour from the layout, hence the layOut. The getter has to be overridden
   * too, since a setter alone would hide the inherited one.
   */
  override set color(value: string) {
    super.color = value;
    this.layOut();
  }

  override get color(): string {
    return super.color;
  }

  layOut(): void {
    const plain = { size: this.letter, weight: this.thickness, color: super.color };
    const limit = this.stretched ? this.node.width : this.limit;
    const lines = fillLines(parseRich(this.markup), plain, limit);
    let y = 0;
    // Taken before the runs are shifted: widthOf reads the x of the last run, which would then
    // contain the gap.
    const widths = lines.map(widthOf);
    const width = Math.max(0, ...widths);
    // A left-aligned text shrinks to its widest line; the other sides keep the limit as room to
    // shift in. With a limit of 200, `right` moves a line of 120 by 80.
    const keepsWidth = this.stretched || (limit > 0 && this.side !== 'left');
    const box = keepsWidth ? limit : width;
    this.brokenAt = limit;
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

  private onSize(): void {
    if (this.stretched && this.node.width !== this.brokenAt) this.layOut();
  }

  /** A text without anything to tap lets touches through. */
  private listen(): void {
    this.node.off(Touch.end, this.onTap, this);
    if (this.runs.some((run) => run.style.tap)) this.node.on(Touch.end, this.onTap, this);
  }

  /** Calls the method that the touched span names, on whichever component of the node or its ancestors has it. */
  private onTap(event: TouchEvent): void {
    const tap = this.runAt(this.node.fromWorld(event.begin))?.style.tap;
    if (!tap) return;
    // Stands before the search, so a tap on a marked span stops here even if no component has the
    // method.
    event.stopPropagation();
    for (let node: Node | null = this.node; node; node = node.parent) {
      for (const component of node.components) {
        const handler = (component as unknown as Record<string, unknown>)[tap.handler];
        if (typeof handler !== 'function') continue;
        handler.call(component, event, tap.param);
        return;
      }
    }
  }

  /**
   * Turns a point from the anchor, y up, into one from the upper left corner, y down, as the runs
   * have it: in a node of 100 by 26 anchored in its middle, (0, 0) becomes (50, 13).
   */
  private runAt(point: Point): RichRun | undefined {
    const x = point.x + this.node.anchorX * this.node.width;
    const y = (1 - this.node.anchorY) * this.node.height - point.y;
    return this.runs.find((run) => x >= run.x && x < run.x + run.width && y >= run.y && y < run.y + run.height);
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    RichText: RichText;
  }
}
