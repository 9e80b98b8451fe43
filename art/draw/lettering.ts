import { once } from 'es-toolkit';
import { type Contour, type Font, type OutlinePoint, openFont } from './font';
import { short } from './svg';

interface Face {
  font: () => Font;
  /** How far the letters lean to the right for each unit of their height. */
  lean: number;
}

/**
 * Words as shapes. A picture shown through an image element can't reach the page's fonts, so the outlines are read
 * from the font files that the client ships, in this order.
 */
const faces = (latin: string, chinese: string, lean = 0): Face[] => [
  ...['latin', 'latin-ext', 'vietnamese'].map((letters) => face('barlow-semi-condensed', `${letters}-${latin}`)),
  face('noto-sans-sc', `chinese-simplified-${chinese}`, lean),
];
const face = (family: string, file: string, lean = 0): Face => ({
  font: once(() => openFont(`@fontsource/${family}/files/${family}-${file}.woff`)),
  lean,
});

const bold = faces('700-normal', '700-normal');
/** Heavy and slanted, for what is shouted: figures and words of a battle. */
const loud = faces('800-italic', '900-normal', 0.2);

const faceFor = (code: number, list: readonly Face[]) => list.find(({ font }) => font().glyphOf(code) !== 0) ?? list[0];

function contourPath(contour: Contour, scale: number, x0: number, y0: number, lean: number): string {
  const at = (p: { x: number; y: number }) => `${short(x0 + (p.x + p.y * lean) * scale)} ${short(y0 - p.y * scale)}`;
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
  loud?: boolean;
}

/** The outlines of a word as path data, and its width. */
export function letters(
  text: string,
  { size, x = 0, y = 0, anchor = 'start', spacing = 0, loud: shouted = false }: Lettering,
) {
  const glyphs = [...text].map((sign) => {
    const { font: open, lean } = faceFor(sign.codePointAt(0)!, shouted ? loud : bold);
    const font = open();
    const glyph = font.glyphOf(sign.codePointAt(0)!);
    return { font, glyph, lean, width: (font.advance(glyph) / font.em) * size + spacing };
  });
  const width = glyphs.reduce((sum, glyph) => sum + glyph.width, -spacing);
  let at = x - (anchor === 'middle' ? width / 2 : anchor === 'end' ? width : 0);
  let d = '';
  for (const { font, glyph, lean, width: step } of glyphs) {
    d += font
      .outline(glyph)
      .map((contour) => contourPath(contour, size / font.em, at, y, lean))
      .join('');
    at += step;
  }
  return { d, width };
}
