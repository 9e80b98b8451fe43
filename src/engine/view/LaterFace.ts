import type { Weight } from '../text/measure';

/** Letters that not every player needs: they are fetched when the first text shows them. */
export interface LaterLetters {
  family: string;
  /** Which letters, as style sheets list them: "U+0100-02BA,U+20AB". */
  range: string;
  /** The weights that the face has, the lightest first. */
  weights: readonly Weight[];
  /** Where the file of a weight lies. */
  address(weight: Weight, letters?: string): string;
  /** The face is big: only those of its letters come that are shown. */
  inPieces?: boolean;
}

/** Letters of one piece; more would make its address too long. */
const mostLetters = 500;
/** Until a file that didn't come is asked for again (ms): the network may be away when its first letter shows. */
const nextTry = 5000;

const whole = 'whole';

/** One weight of such a face. */
export class LaterFace {
  /** Settles when nothing more is on its way. */
  coming: Promise<void> | undefined;

  private readonly asked = new Set<string>();
  private waiting: string[] = [];

  constructor(
    private readonly letters: LaterLetters,
    private readonly weight: Weight,
    private readonly onArrival: () => void,
  ) {}

  want(letter: string): void {
    const part = this.letters.inPieces ? letter : whole;
    if (this.asked.has(part)) return;
    this.asked.add(part);
    this.waiting.push(part);
    this.coming ??= this.fetch().finally(() => {
      this.coming = undefined;
    });
  }

  /** What is wanted in one turn, or while a piece is under way, comes together. */
  private async fetch(): Promise<void> {
    await pause(0);
    while (this.waiting.length) {
      const parts = this.waiting.splice(0, mostLetters);
      try {
        await this.load(parts);
        this.onArrival();
      } catch {
        this.waiting.unshift(...parts);
        await pause(nextTry);
      }
    }
  }

  private load(parts: string[]): Promise<void> {
    const { family, range, inPieces, address } = this.letters;
    if (!inPieces) return loadFace(family, address(this.weight), this.weight, range);
    const codes = parts.map((letter) => letter.codePointAt(0)!.toString(16)).sort();
    return loadFace(family, address(this.weight, codes.join()), this.weight, codes.map((code) => `U+${code}`).join());
  }
}

/** The letters of a range, to look for in a text. */
export function lettersIn(range: string): RegExp {
  const parts = range.split(',').map((part) => part.slice(2).split('-'));
  return new RegExp(`[${parts.map(([from, to = from]) => `\\u{${from}}-\\u{${to}}`).join('')}]`, 'u');
}

export async function loadFace(family: string, url: string, weight: Weight, unicodeRange: string): Promise<void> {
  const face = new FontFace(family, `url("${url}")`, { weight: String(weight), unicodeRange });
  document.fonts.add(await face.load());
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
