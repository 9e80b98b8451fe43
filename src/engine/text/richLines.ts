import { beginning, font, pieces, type Weight } from './measure';
import type { RichPart, RichStyle } from './richMarkup';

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

/** How what no tag covers looks. */
type PlainLook = Pick<RichRun, 'size' | 'weight' | 'color'>;

type Look = PlainLook & Pick<RichRun, 'style'>;

/** Puts the parts of a rich text into lines no wider than `limit` (0: only written line breaks count). */
export function fillLines(parts: RichPart[], plain: PlainLook, limit: number): RichRun[][] {
  const lines: RichRun[][] = [[]];
  const widest = limit > 0 ? limit : Number.POSITIVE_INFINITY;
  for (const part of parts) {
    const { style } = part;
    const look = {
      size: style.size ?? plain.size,
      weight: style.weight ?? plain.weight,
      color: style.color ?? plain.color,
      style,
    };
    if (part.kind === 'image') {
      const { source, width, height } = part;
      if (widthOf(last(lines)) + width > widest) lines.push([]);
      last(lines).push({ ...look, x: widthOf(last(lines)), y: 0, width, height, image: source });
      continue;
    }
    part.text.split('\n').forEach((paragraph, i) => {
      if (i > 0) lines.push([]);
      for (const piece of pieces(paragraph)) fillPiece(lines, piece, look, widest);
    });
  }
  for (const line of lines) {
    const end = last(line);
    // The space before a break takes no room.
    if (end?.text !== undefined) end.width = font.measure(end.text.trimEnd(), end);
  }
  return lines;
}

/** Onto the last line, or a new one; what is too wide for any is broken where it must. */
function fillPiece(lines: RichRun[][], piece: string, look: Look, widest: number): void {
  let text = piece;
  while (widthOf(last(lines)) + font.measure(text.trimEnd(), look) > widest) {
    if (last(lines).length > 0) {
      lines.push([]);
      continue;
    }
    const fitting = beginning(text, look, widest);
    if (fitting === text) break;
    addText(last(lines), fitting, look);
    text = text.slice(fitting.length);
  }
  addText(last(lines), text, look);
}

export function widthOf(line: RichRun[]): number {
  const end = last(line);
  return end ? end.x + end.width : 0;
}

/** Text that looks like what stands before it joins it. */
function addText(line: RichRun[], text: string, look: Look): void {
  const before = last(line);
  if (before?.text !== undefined && before.style === look.style) {
    before.text += text;
    before.width = font.measure(before.text, look);
    return;
  }
  line.push({ ...look, x: widthOf(line), y: 0, width: font.measure(text, look), height: look.size, text });
}

function last<T>(list: T[]): T {
  return list[list.length - 1];
}
