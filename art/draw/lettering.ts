import { once } from 'es-toolkit';
import { type Contour, type Font, type OutlinePoint, openFont } from './font';
import { short } from './svg';

/**
 * Words as shapes. A picture shown through an image element can't reach the page's fonts, so the outlines are read
 * from the font files that the client ships, in this order.
 */
const fonts = [
  'barlow-semi-condensed/files/barlow-semi-condensed-latin-700-normal.woff',
  'barlow-semi-condensed/files/barlow-semi-condensed-latin-ext-700-normal.woff',
  'barlow-semi-condensed/files/barlow-semi-condensed-vietnamese-700-normal.woff',
  'noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff',
].map((file) => once(() => openFont(`@fontsource/${file}`)));

function fontFor(code: number): Font {
  const font = fonts.find((one) => one().glyphOf(code) !== 0) ?? fonts[0];
  return font();
}

function contourPath(contour: Contour, scale: number, x0: number, y0: number): string {
  const at = (p: { x: number; y: number }) => `${short(x0 + p.x * scale)} ${short(y0 - p.y * scale)}`;
  const middle = (a: OutlinePoint, b: OutlinePoint) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  const first = contour.findIndex((point) => point.on);
  const points = first < 0 ? contour : [...contour.slice(first), ...contour.slice(0, first)];
  let d = `M${at(first < 0 ? middle(points[0], points.at(-1)!) : points[0])}`;
  for (let i = first < 0 ? 0 : 1; i < points.length; i++) {
    const point = points[i];
    const next = points[(i + 1) % points.length];
    d += point.on ? `L${at(point)}` : `Q${at(point)} ${at(next.on ? next : middle(point, next))}`;
  }
  return `${d}Z`;
}

interface Lettering {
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
