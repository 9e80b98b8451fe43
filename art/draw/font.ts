/*
 * Reads a WOFF font and answers questions about its glyphs. Opening a font resolves its name as a
 * module path, unpacks the tables and builds the whole character map at once, while outlines are
 * decoded anew at each call. A caller goes from character code to glyph number, and with that to
 * advance and outline, both in font units, of which `em` make up the letter size. All numbers in
 * the file are big-endian, which is also what DataView reads by default.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { inflateSync } from 'node:zlib';

/** A face as its file describes it. Glyph 0 stands for letters that it lacks. */
export interface Font {
  em: number;
  glyphOf(code: number): number;
  advance(glyph: number): number;
  outline(glyph: number): Contour[];
}

export interface OutlinePoint {
  x: number;
  y: number;
  /** The outline goes through it; otherwise it bends the curve between its neighbours. */
  on: boolean;
}
export type Contour = OutlinePoint[];

const find = createRequire(import.meta.url).resolve;

export function openFont(file: string): Font {
  const { cmap, head, hhea, hmtx, loca, glyf } = readTables(file);
  const codes = readCodes(cmap);
  // Wide tables hold byte offsets in 32 bits, the others half the offset in 16, so a stored 300
  // means byte 600.
  const wide = head.getInt16(50) === 1;
  const place = (glyph: number) => (wide ? loca.getUint32(glyph * 4) : loca.getUint16(glyph * 2) * 2);
  const metrics = hhea.getUint16(34);
  const outline = (glyph: number): Contour[] => {
    const start = place(glyph);
    // Equal neighbours mean a glyph without a shape, such as a space; reading on would decode the
    // next glyph's data.
    if (place(glyph + 1) === start) return [];
    const contours = glyf.getInt16(start);
    if (contours >= 0) return readContours(glyf, start + 10, contours);
    // A negative count marks a composed glyph. Its parts may be composed too, hence the recursion.
    return readParts(glyf, start + 10).flatMap(({ part, dx, dy }) =>
      outline(part).map((contour) => contour.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on }))),
    );
  };
  return {
    em: head.getUint16(18),
    glyphOf: (code) => codes.get(code) ?? 0,
    // Only the first `metrics` glyphs have a record of their own; the later ones share the last
    // advance.
    advance: (glyph) => hmtx.getUint16(Math.min(glyph, metrics - 1) * 4),
    outline,
  };
}

function readTables(file: string): Record<string, DataView> {
  const woff = readFileSync(find(file));
  const tables: Record<string, DataView> = {};
  for (let i = 0; i < woff.readUInt16BE(12); i++) {
    const entry = 44 + i * 20;
    const [start, packed, length] = [4, 8, 12].map((at) => woff.readUInt32BE(entry + at)) as [number, number, number];
    const stored = woff.subarray(start, start + packed);
    // WOFF keeps a table uncompressed when packing would not shrink it, so equal lengths mean
    // plain bytes.
    const bytes = packed < length ? inflateSync(stored) : stored;
    // The bytes may be a window into a larger buffer, so the offset must go along.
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
      // The extra 2 skips a padding word between the last codes and the first codes.
      const first = cmap.getUint16(at + segments * 2 + 2);
      const delta = cmap.getUint16(at + segments * 4 + 2);
      const rangeAt = at + segments * 6 + 2;
      const range = cmap.getUint16(rangeAt);
      for (let code = first; code <= last && code < 0xffff; code++) {
        const listed = range === 0 ? code : cmap.getUint16(rangeAt + range + (code - first) * 2);
        // The sum wraps at 65536: code 65 with delta 65500 gives glyph 29.
        if (listed !== 0) codes.set(code, (listed + delta) & 0xffff);
      }
    }
    break;
  }
  return codes;
}

/** The points of a glyph are stored axis by axis, each as its distance from the one before. */
function readContours(glyf: DataView, start: number, contours: number): Contour[] {
  const ends = Array.from({ length: contours }, (_, i) => glyf.getUint16(start + i * 2));
  const count = ends.at(-1)! + 1;
  let at = start + contours * 2;
  // Steps over the hinting instructions and their length.
  at += 2 + glyf.getUint16(at);
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = glyf.getUint8(at++);
    // Bit 8 announces a repeat count: a 3 after the flag makes four equal flags.
    const times = flag & 8 ? glyf.getUint8(at++) + 1 : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const axis = (shortBit: number, sameBit: number) => {
    let value = 0;
    return flags.map((flag) => {
      // With the short bit, one byte holds the distance and the other bit its sign; without it,
      // the other bit means no change and no bytes.
      if (flag & shortBit) value += (flag & sameBit ? 1 : -1) * glyf.getUint8(at++);
      else if (!(flag & sameBit)) {
        value += glyf.getInt16(at);
        at += 2;
      }
      return value;
    });
  };
  // Both calls move `at`, so x must be read before y.
  const xs = axis(2, 16);
  const ys = axis(4, 32);
  const points = flags.map((flag, i): OutlinePoint => ({ x: xs[i], y: ys[i], on: (flag & 1) === 1 }));
  return ends.map((end, i) => points.slice(i === 0 ? 0 : ends[i - 1] + 1, end + 1));
}

/** The glyphs that a composed one, such as a letter with its accent, is put together from. */
function readParts(glyf: DataView, start: number): { part: number; dx: number; dy: number }[] {
  const parts: { part: number; dx: number; dy: number }[] = [];
  let at = start;
  // Starts at 32 to enter the loop; afterwards that bit tells whether another part follows.
  for (let flags = 32; flags & 32; ) {
    flags = glyf.getUint16(at);
    const part = glyf.getUint16(at + 2);
    const words = flags & 1;
    const [dx, dy] = words
      ? [glyf.getInt16(at + 4), glyf.getInt16(at + 6)]
      : [glyf.getInt8(at + 4), glyf.getInt8(at + 5)];
    at += words ? 8 : 6;
    at += flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
    parts.push({ part, dx, dy });
  }
  return parts;
}
