import { Renderable } from '../draw/Renderable';
import { NodeEvent } from '../node/Node';
import { inThousands } from './inThousands';
import { type FontStyle, font, type Line, pieces, shorten, type Weight, wrap } from './measure';

export type Overflow =
  /** The node takes the text's size. */
  | 'none'
  /** One line, drawn smaller when it doesn't fit into the node. */
  | 'shrink'
  /** One line, whose end gives way to "…" when it doesn't fit into the node. */
  | 'cut'
  /** Breaks at the node's width; the node takes the height of its lines. */
  | 'wrap'
  /** Breaks at the node's width and is drawn smaller until it fits the node's height too. */
  | 'fit';

export type Align = 'left' | 'center' | 'right';

export class Label extends Renderable {
  readonly kind = 'label';

  private text = '';
  private style: FontStyle = { size: 20, weight: 500, spacing: 0 };
  private flow: Overflow = 'none';
  private side: Align = 'center';
  private rows: { lines: Line[]; size: number } | null = null;
  private outlined = { color: '', width: 0 };
  private fallen = { color: '', x: 0, y: 0 };

  /** Space between lines, in letter heights. */
  leading = 1.25;
  verticalAlign: 'top' | 'center' | 'bottom' = 'center';

  override onLoad(): void {
    this.node.on(NodeEvent.sizeChanged, this.onSize, this);
    liveLabels.add(this);
    if (this.flow !== 'none') this.onSize();
  }

  override onDestroy(): void {
    liveLabels.delete(this);
  }

  get string(): string {
    return this.text;
  }

  /** A number is written as players read it; years and ids come as texts. */
  set string(value: string | number) {
    const text = typeof value === 'number' ? inThousands(value) : String(value);
    if (this.text === text) return;
    this.text = text;
    this.layOut();
  }

  get fontSize(): number {
    return this.style.size;
  }

  set fontSize(size: number) {
    this.restyle({ size });
  }

  get weight(): Weight {
    return this.style.weight;
  }

  set weight(weight: Weight) {
    this.restyle({ weight });
  }

  get spacing(): number {
    return this.style.spacing ?? 0;
  }

  set spacing(spacing: number) {
    this.restyle({ spacing });
  }

  get overflow(): Overflow {
    return this.flow;
  }

  set overflow(overflow: Overflow) {
    this.flow = overflow;
    this.layOut();
  }

  get align(): Align {
    return this.side;
  }

  set align(align: Align) {
    this.side = align;
    this.redraw();
  }

  get outline(): { color: string; width: number } {
    return this.outlined;
  }

  set outline(outline: { color: string; width: number }) {
    this.outlined = outline;
    this.redraw();
  }

  /** A second, darker text beneath, so far to the right and up; without a colour there is none. */
  get shadow(): { color: string; x: number; y: number } {
    return this.fallen;
  }

  set shadow(shadow: { color: string; x: number; y: number }) {
    this.fallen = shadow;
    this.redraw();
  }

  /** The lines as they are drawn, and the letter size that they fit with. */
  get layout(): { lines: Line[]; size: number } {
    this.rows ??= this.fitLines();
    return this.rows;
  }

  /** Measures anew; the view calls it when a font has arrived. */
  layOut(): void {
    this.rows = null;
    const { lines, size } = this.layout;
    const height = lines.length * size * this.leading;
    if (this.flow === 'none') this.node.setSize(Math.max(0, ...lines.map((line) => line.width)), height);
    else if (this.flow === 'wrap') this.node.height = height;
    this.redraw();
  }

  private restyle(change: Partial<FontStyle>): void {
    this.style = { ...this.style, ...change };
    this.layOut();
  }

  private onSize(): void {
    if (this.flow === 'none') return;
    this.rows = null;
    if (this.flow === 'wrap') this.node.height = this.layout.lines.length * this.layout.size * this.leading;
    this.redraw();
  }

  private fitLines(): { lines: Line[]; size: number } {
    const { width, height } = this.node;
    if (this.flow === 'none') return { lines: this.linesAsWritten(this.style), size: this.style.size };
    if (this.flow === 'cut') return { lines: [shorten(this.text, this.style, width)], size: this.style.size };
    if (this.flow === 'shrink') {
      const lines = this.linesAsWritten(this.style);
      const widest = Math.max(1, ...lines.map((line) => line.width));
      const part = Math.min(1, width / widest);
      return {
        lines: lines.map((line) => ({ text: line.text, width: line.width * part })),
        size: this.style.size * part,
      };
    }
    let size = this.style.size;
    let lines = wrap(this.text, this.style, width);
    // Smaller letters are better than a word in two parts.
    const words = this.flow === 'fit' && width > 0 ? pieces(this.text.replaceAll('\n', ' ')) : [];
    const isCut = () => words.some((word) => font.measure(word.trimEnd(), { ...this.style, size }) > width);
    while (this.flow === 'fit' && size > 8 && (lines.length * size * this.leading > height + 1 || isCut())) {
      size -= 1;
      lines = wrap(this.text, { ...this.style, size }, width);
    }
    return { lines, size };
  }

  private linesAsWritten(style: FontStyle): Line[] {
    return this.text.split('\n').map((text) => ({ text, width: font.measure(text, style) }));
  }
}

/** The labels of the running tree, to be measured again when a font arrives. */
export const liveLabels = new Set<{ layOut(): void }>();

declare module '../node/Component' {
  interface ComponentNames {
    Label: Label;
  }
}
