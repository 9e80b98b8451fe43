import { liveLabels } from '../../text/Label';
import { type FontStyle, font, type Weight } from '../../text/measure';
import { type FaceLetters, LaterFace, lettersIn, loadFace, patiently } from './LaterFace';

let families = 'sans-serif';

export function fontFamily(): string {
  return families;
}

let context: CanvasRenderingContext2D | undefined;

/** Letters keep the distances of their face; on whole pixels, small words would fall apart or run together. */
export function precise<Context extends Pick<CanvasRenderingContext2D, 'textRendering'>>(context: Context): Context {
  context.textRendering = 'geometricPrecision';
  return context;
}

export function cssFont(size: number, weight: Weight): string {
  return `${weight} ${size}px ${fontFamily()}`;
}

/** Widths that were measured already, by font and text. */
const widths = new Map<string, number>();
const mostWidths = 10_000;

function measure(text: string, { size, weight, spacing = 0 }: FontStyle): number {
  if (!text) return 0;
  const key = `${weight} ${size} ${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (widths.size >= mostWidths) widths.clear();
    width = measureAnew(text, size, weight);
    widths.set(key, width);
  }
  return width + spacing * text.length;
}

function measureAnew(text: string, size: number, weight: Weight): number {
  context ??= precise(document.createElement('canvas').getContext('2d')!);
  context.font = cssFont(size, weight);
  wantLetters(text, weight);
  return context.measureText(text).width;
}

/** Counts the faces that have arrived: texts drawn before the last one are drawn again. */
export const arrived = { faces: 0 };

function measureAgain(): void {
  arrived.faces++;
  widths.clear();
  for (const label of [...liveLabels]) label.layOut();
}

let laterFaces: { letters: RegExp; faces: Map<Weight, LaterFace> }[] = [];
const seen: Record<Weight, Set<string>> = { 500: new Set(), 600: new Set(), 700: new Set() };

/** The letters of a text come before it is shown. */
export function wantLetters(text: string, weight: Weight): void {
  const known = seen[weight];
  for (const letter of text) {
    if (letter < '\u007f' || known.has(letter)) continue;
    known.add(letter);
    laterFaces
      .find(({ letters }) => letters.test(letter))
      ?.faces.get(weight)
      ?.want(letter);
  }
}

/** Settles when every letter that was wanted so far is there. */
export async function lettersArrived(): Promise<void> {
  const coming = laterFaces.flatMap(({ faces }) => [...faces.values()].flatMap((face) => face.coming ?? []));
  if (coming.length) await Promise.all(coming).then(lettersArrived);
}

/**
 * The letters that everybody needs are fetched at once; later ones may be of the same family or stand in for it. Whoever waits
 * is told when the network fails, and they come when it is back.
 */
export async function useFonts(first: FaceLetters, later: FaceLetters[]): Promise<void> {
  const { family, range, weights } = first;
  font.measure = measure;
  laterFaces = later.map((letters) => ({ letters: lettersIn(letters.range), faces: facesOf(letters) }));
  // They are on their way already.
  laterFaces.unshift({ letters: lettersIn(range), faces: new Map() });
  const others = new Set(later.flatMap((one) => (one.family === family ? [] : `"${one.family}"`)));
  const standIns = [...others, 'sans-serif'].join(', ');
  families = standIns;
  const bring = async () => {
    await Promise.all(weights.map((weight) => loadFace(first, weight)));
    families = `"${family}", ${standIns}`;
    measureAgain();
  };
  await bring().catch((error: unknown) => {
    void patiently(bring);
    throw error;
  });
}

/** A weight that the face lacks is drawn with the next heavier one. */
function facesOf(letters: FaceLetters): Map<Weight, LaterFace> {
  const faces = letters.weights.map((weight) => [weight, new LaterFace(letters, weight, measureAgain)] as const);
  const weights = [500, 600, 700] as const;
  return new Map(weights.map((weight) => [weight, (faces.find(([has]) => has >= weight) ?? faces.at(-1)!)[1]]));
}
