import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { inflateSync } from 'node:zlib';
import { short } from './svg';

/**
 * Words as shapes. A picture shown through an image element can't reach the page's fonts, so the outlines are read
 * from the font files that the client ships.
 */
interface Font {
  em: number;
  glyphOf(code: number): number;
  advance(glyph: number): number;
  outline(glyph: number): Contour[];
}

interface OutlinePoint {
  x: number;
  y: number;
  on: boolean;
}
type Contour = OutlinePoint[];

const find = createRequire(import.meta.url).resolve;
const files = {
  latin: '@fontsource/barlow-semi-condensed/files/barlow-semi-condensed-latin-700-normal.woff',
  latinExt: '@fontsource/barlow-semi-condensed/files/barlow-semi-condensed-latin-ext-700-normal.woff',
  vietnamese: '@fontsource/barlow-semi-condensed/files/barlow-semi-condensed-vietnamese-700-normal.woff',
  chinese: '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff',
};

function readTables(file: string): Record<string, DataView> {
  const woff = readFileSync(find(file));
  const tables: Record<string, DataView> = {};
  for (let i = 0; i < woff.readUInt16BE(12); i++) {
    const entry = 44 + i * 20;
    const [start, packed, length] = [4, 8, 12].map((at) => woff.readUInt32BE(entry + at)) as [number, number, number];
    const stored = woff.subarray(start, start + packed);
    const bytes = packed < length ? inflateSync(stored) : stored;
    tables[woff.toString('latin1', entry, entry + 4)] = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }
  return tables;
}

/** Character code -> glyph, from the segments of the table's Unicode part. */
function readCodes(cmap: DataView): Map<number, number> {
  const codes = new Map<number, number>();
  for (let i = 0; i < cmap.getUint16(2); i++) {
    const start = cmap.getUint32(4 + i * 8 + 4);
    if (cmap.getUint16(start) !== 4) continue;
    const segments = cmap.getUint16(start + 6) / 2;
    for (let segment = 0; segment < segments; segment++) {
      const at = start + 14 + segment * 2;
      const last = cmap.getUint16(at);
      const first = cmap.getUint16(at + segments * 2 + 2);
      const delta = cmap.getUint16(at + segments * 4 + 2);
      const rangeAt = at + segments * 6 + 2;
      const range = cmap.getUint16(rangeAt);
      for (let code = first; code <= last && code < 0xffff; code++) {
        const listed = range === 0 ? code : cmap.getUint16(rangeAt + range + (code - first) * 2);
        if (listed !== 0) codes.set(code, (listed + delta) & 0xffff);
      }
    }
    break;
  }
  return codes;
}

function openFont(file: string): Font {
  const { cmap, head, hhea, hmtx, loca, glyf } = readTables(file) as Record<
    'cmap' | 'head' | 'hhea' | 'hmtx' | 'loca' | 'glyf',
    DataView
  >;
  const codes = readCodes(cmap);
  const wide = head.getInt16(50) === 1;
  const place = (glyph: number) => (wide ? loca.getUint32(glyph * 4) : loca.getUint16(glyph * 2) * 2);
  const metrics = hhea.getUint16(34);

  const outline = (glyph: number): Contour[] => {
    const start = place(glyph);
    if (place(glyph + 1) === start) return [];
    const contours = glyf.getInt16(start);
    return contours < 0 ? composed(start + 10) : simple(start + 10, contours);
  };

  const simple = (start: number, contours: number): Contour[] => {
    const ends = Array.from({ length: contours }, (_, i) => glyf.getUint16(start + i * 2));
    const count = ends.at(-1)! + 1;
    let at = start + contours * 2;
    at += 2 + glyf.getUint16(at);
    const flags: number[] = [];
    while (flags.length < count) {
      const flag = glyf.getUint8(at++);
      const times = flag & 8 ? glyf.getUint8(at++) + 1 : 1;
      for (let i = 0; i < times; i++) flags.push(flag);
    }
    const axis = (shortBit: number, sameBit: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & shortBit) value += (flag & sameBit ? 1 : -1) * glyf.getUint8(at++);
        else if (!(flag & sameBit)) {
          value += glyf.getInt16(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = axis(2, 16);
    const ys = axis(4, 32);
    const points = flags.map((flag, i): OutlinePoint => ({ x: xs[i]!, y: ys[i]!, on: (flag & 1) === 1 }));
    return ends.map((end, i) => points.slice(i === 0 ? 0 : ends[i - 1]! + 1, end + 1));
  };

  const composed = (start: number): Contour[] => {
    const contours: Contour[] = [];
    let at = start;
    for (let flags = 32; flags & 32; ) {
      flags = glyf.getUint16(at);
      const part = glyf.getUint16(at + 2);
      const words = flags & 1;
      const [dx, dy] = words
        ? [glyf.getInt16(at + 4), glyf.getInt16(at + 6)]
        : [glyf.getInt8(at + 4), glyf.getInt8(at + 5)];
      at += words ? 8 : 6;
      at += flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
      contours.push(...outline(part).map((contour) => contour.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on }))));
    }
    return contours;
  };

  return {
    em: head.getUint16(18),
    glyphOf: (code) => codes.get(code) ?? 0,
    advance: (glyph) => hmtx.getUint16(Math.min(glyph, metrics - 1) * 4),
    outline,
  };
}

const fonts = new Map<string, Font>();

function fontFor(code: number): Font {
  for (const file of [files.latin, files.latinExt, files.vietnamese, files.chinese]) {
    let font = fonts.get(file);
    if (!font) {
      font = openFont(file);
      fonts.set(file, font);
    }
    if (font.glyphOf(code) !== 0) return font;
  }
  return fonts.get(files.latin)!;
}

function contourPath(contour: Contour, scale: number, x0: number, y0: number): string {
  const at = (p: { x: number; y: number }) => `${short(x0 + p.x * scale)} ${short(y0 - p.y * scale)}`;
  const middle = (a: OutlinePoint, b: OutlinePoint) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  const first = contour.findIndex((point) => point.on);
  const points = first < 0 ? contour : [...contour.slice(first), ...contour.slice(0, first)];
  let d = `M${at(first < 0 ? middle(points[0]!, points.at(-1)!) : points[0]!)}`;
  for (let i = first < 0 ? 0 : 1; i < points.length; i++) {
    const point = points[i]!;
    const next = points[(i + 1) % points.length]!;
    d += point.on ? `L${at(point)}` : `Q${at(point)} ${at(next.on ? next : middle(point, next))}`;
  }
  return `${d}Z`;
}

export interface Lettering {
  size: number;
  x?: number;
  /** The line that the letters stand on. */
  y?: number;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

/** The outlines of a word as path data, and its width. */
export function letters(text: string, { size, x = 0, y = 0, anchor = 'start', spacing = 0 }: Lettering) {
  const glyphs = [...text].map((sign) => {
    const font = fontFor(sign.codePointAt(0)!);
    const glyph = font.glyphOf(sign.codePointAt(0)!);
    return { font, glyph, width: (font.advance(glyph) / font.em) * size + spacing };
  });
  const width = glyphs.reduce((sum, glyph) => sum + glyph.width, -spacing);
  let at = x - (anchor === 'middle' ? width / 2 : anchor === 'end' ? width : 0);
  let d = '';
  for (const { font, glyph, width: step } of glyphs) {
    d += font
      .outline(glyph)
      .map((contour) => contourPath(contour, size / font.em, at, y))
      .join('');
    at += step;
  }
  return { d, width };
}
