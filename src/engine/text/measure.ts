export type Weight = 500 | 600 | 700;

export interface FontStyle {
  size: number;
  weight: Weight;
  /** Extra space after each letter. */
  spacing?: number;
}

/** Tells how wide a text is drawn. */
export type Measure = (text: string, style: FontStyle) => number;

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

/** Cuts a text into the pieces between which a line may break: words, and every wide letter by itself. */
export function pieces(text: string): string[] {
  return text.match(/[\u2e80-\uffff][，。！？、；：”’）》】…]*|[^\u2e80-\uffff\s]+\s*|\s+/g) ?? [];
}

export interface Line {
  text: string;
  width: number;
}

/** The lines of a text within `width`; a word that is wider than that is broken where it must. */
export function wrap(text: string, style: FontStyle, width: number): Line[] {
  const lines: Line[] = [];
  const measure = (part: string) => font.measure(part.trimEnd(), style);
  const push = (line: string) => lines.push({ text: line.trimEnd(), width: measure(line) });
  for (const paragraph of text.split('\n')) {
    let line = '';
    for (const piece of pieces(paragraph)) {
      if (measure(line + piece) <= width) {
        line += piece;
        continue;
      }
      if (line) push(line);
      line = piece;
      while (measure(line) > width && line.length > 1) {
        let fitting = 1;
        while (measure(line.slice(0, fitting + 1)) <= width) fitting++;
        push(line.slice(0, fitting));
        line = line.slice(fitting);
      }
    }
    push(line);
  }
  return lines;
}
