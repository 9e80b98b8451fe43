import { download } from '../../assets/download';
import type { Weight } from '../../text/measure';

/** Letters of a face. */
export interface FaceLetters {
  family: string;
  /** Which letters, as style sheets list them: "U+0100-02BA,U+20AB". */
  range: string;
  /** The weights that the face has, the lightest first. */
  weights: readonly Weight[];
  /** Where the file of a weight lies that has these letters: "100-2ba,20ab". */
  address(weight: Weight, letters: string): string;
}

/** Letters of one piece; more would make its address too long. */
const mostLetters = 500;
/** Until a file that didn't come is asked for again (ms): the network may be away when its first letter shows. */
const nextTry = 5000;

/** One weight of letters that not every player needs: each is fetched when the first text shows it. */
export class LaterFace {
  /** Settles when nothing more is on its way. */
  coming: Promise<void> | undefined;

  private readonly asked = new Set<string>();
  private waiting: string[] = [];

  constructor(
    private readonly letters: FaceLetters,
    private readonly weight: Weight,
    private readonly onArrival: () => void,
  ) {}

  want(letter: string): void {
    if (this.asked.has(letter)) return;
    this.asked.add(letter);
    this.waiting.push(letter);
    this.coming ??= this.fetch().finally(() => {
      this.coming = undefined;
    });
  }

  /** What is wanted in one turn, or while a piece is under way, comes together. */
  private async fetch(): Promise<void> {
    await pause(0);
    while (this.waiting.length) {
      const piece = this.waiting.splice(0, mostLetters);
      try {
        const codes = piece.map((letter) => `U+${letter.codePointAt(0)!.toString(16)}`);
        await loadFace({ ...this.letters, range: codes.sort().join() }, this.weight);
        this.onArrival();
      } catch {
        this.waiting.unshift(...piece);
        await pause(nextTry);
      }
    }
  }
}

/** The letters of a range, to look for in a text. */
export function lettersIn(range: string): RegExp {
  const parts = range.split(',').map((part) => part.slice(2).split('-'));
  return new RegExp(`[${parts.map(([from, to = from]) => `\\u{${from}}-\\u{${to}}`).join('')}]`, 'u');
}

/**
 * The page fetches the file itself: some browsers block whatever they would fetch as a font. One that refuses the letters even
 * so draws them in its own.
 */
export async function loadFace({ family, range, address }: FaceLetters, weight: Weight): Promise<void> {
  const url = address(weight, range.replaceAll('U+', '').toLowerCase());
  const file = await download(url, (answer) => answer.arrayBuffer());
  const face = new FontFace(family, file, { weight: String(weight), unicodeRange: range });
  await face.load().then(
    () => document.fonts.add(face),
    () => {},
  );
}

/** Tries what has failed again, until it succeeds. */
export async function patiently(load: () => Promise<void>): Promise<void> {
  await pause(nextTry);
  await load().catch(() => patiently(load));
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
