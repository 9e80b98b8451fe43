export type Weight = 500 | 600 | 700;

export interface FontStyle {
  size: number;
  weight: Weight;
  /** Extra space after each letter. */
  spacing?: number;
}

/** Tells how wide a text is drawn. */
type Measure = (text: string, style: FontStyle) => number;

const isWide = (code: number) => code >= 0x2e80;

/** Close enough for trees that nobody looks at: the widths of a semi-condensed face. */
const estimate: Measure = (text, { size, spacing = 0 }) => {
  let width = 0;
  for (const letter of text) {
    const code = letter.codePointAt(0)!;
    width +=
      (isWide(code) ? 1 : code === 32 ? 0.24 : /[iljtfr.,:;!|'()[\]]/.test(letter) ? 0.28 : 0.5) * size + spacing;
  }
  return width;
};

/** The view puts the real one here. */
export const font = { measure: estimate as Measure };

/** A wide letter or an emoji with all its parts, and the marks that must not begin or end a line. */
const wide = /[（“‘《【]*[\u2e80-\u{10ffff}](?:\ufe0f|[\u{1f3fb}-\u{1f3ff}]|\u200d\S)*[，。！？、；：”’）》】…]*/u;
/** Up to a space, a wide letter, or a hyphen between letters. */
const word = /[^\u2e80-\u{10ffff}\s]+?(?:\s+|(?=[\u2e80-\u{10ffff}]|$)|(?<=\p{L}-)(?=\p{L}))|\s+/u;
const piece = new RegExp(`${wide.source}|${word.source}`, 'gu');
const chinese = /[\u4e00-\u9fff]/;

/** Cuts a text into the pieces between which a line may break: words, or their parts, and every wide letter by itself. */
export function pieces(text: string): string[] {
  const found: string[] = text.match(piece) ?? [];
  // The last letter of a Chinese text never stands alone in its line.
  const [before, last] = found.slice(-2);
  return last && chinese.test(before) && chinese.test(last) ? [...found.slice(0, -2), before + last] : found;
}

/** Not every browser can tell where an emoji of several parts ends. */
const segmenter = 'Segmenter' in Intl ? new Intl.Segmenter() : null;

/** One by one: a long text that somebody pastes would take seconds as a whole. */
export function* lettersOf(text: string): Iterable<string> {
  if (!segmenter) return yield* text;
  for (const { segment } of segmenter.segment(text)) yield segment;
}

/** As much of a word as fits into `width`, one letter at least. */
export function beginning(text: string, style: FontStyle, width: number): string {
  let fitting = '';
  for (const letter of lettersOf(text)) {
    if (fitting && font.measure(fitting + letter, style) > width) break;
    fitting += letter;
  }
  return fitting;
}

export interface Line {
  text: string;
  width: number;
}

/** One line within `width`: "…" stands for what doesn't fit. */
export function shorten(text: string, style: FontStyle, width: number): Line {
  const measured = (part: string) => ({ text: part, width: font.measure(part, style) });
  const whole = measured(text);
  if (whole.width <= width) return whole;
  return measured(`${beginning(text, style, width - font.measure('…', style)).trimEnd()}…`);
}

/** The lines of a text within `width` (0: not known yet); a word that is wider than that is broken where it must. */
export function wrap(text: string, style: FontStyle, width: number): Line[] {
  const lines: Line[] = [];
  const measure = (part: string) => font.measure(part.trimEnd(), style);
  const isTooWide = (part: string) => width > 0 && measure(part) > width;
  const push = (line: string) => lines.push({ text: line.trimEnd(), width: measure(line) });
  for (const paragraph of text.split('\n')) {
    let line = '';
    for (const piece of pieces(paragraph)) {
      if (!isTooWide(line + piece)) {
        line += piece;
        continue;
      }
      if (line) push(line);
      line = piece;
      while (isTooWide(line)) {
        const fitting = beginning(line, style, width);
        if (fitting === line) break;
        push(fitting);
        line = line.slice(fitting.length);
      }
    }
    push(line);
  }
  return lines;
}
