import { liveLabels } from '../text/Label';
import { type FontStyle, font, type Weight } from '../text/measure';

/** One file of a face: which weights it serves and for which letters it is fetched. */
export interface FontFile {
  family: string;
  url: string;
  weight: string;
  letters?: string;
}

export const family = { latin: 'sans-serif', wide: 'sans-serif' };

export function fontFamily(): string {
  return `"${family.latin}", "${family.wide}", sans-serif`;
}

const measuring = () => document.createElement('canvas').getContext('2d')!;
let context: CanvasRenderingContext2D | undefined;

export function cssFont(size: number, weight: Weight): string {
  return `${weight} ${size}px ${fontFamily()}`;
}

function measure(text: string, { size, weight, spacing = 0 }: FontStyle): number {
  context ??= measuring();
  const wanted = cssFont(size, weight);
  if (context.font !== wanted) context.font = wanted;
  if (hasWideLetters(text)) wantWideFont(weight);
  return context.measureText(text).width + spacing * text.length;
}

export const hasWideLetters = (text: string) => /[\u2e80-\uffef]/.test(text);

const wide = { files: [] as FontFile[], asked: new Set<string>() };

/** A big face is fetched when its first letter is shown. */
function wantWideFont(weight: Weight): void {
  const file = wide.files.find((one) => Number(one.weight) >= weight) ?? wide.files[wide.files.length - 1];
  if (!file || wide.asked.has(file.url)) return;
  wide.asked.add(file.url);
  void loadFont(file).then(measureAgain);
}

export async function loadFont({ family: name, url, weight, letters }: FontFile): Promise<void> {
  const face = new FontFace(name, `url(${url})`, { weight, ...(letters && { unicodeRange: letters }) });
  document.fonts.add(await face.load());
}

/** Counts the faces that have arrived: texts drawn before the last one are drawn again. */
export const arrived = { faces: 0 };

export function measureAgain(): void {
  arrived.faces++;
  for (const label of [...liveLabels]) label.layOut();
}

/** `now` is fetched at once, `later` when a letter of it first shows. */
export async function useFonts(latin: string, now: FontFile[], wideName: string, later: FontFile[]): Promise<void> {
  font.measure = measure;
  wide.files = later;
  family.wide = wideName;
  await Promise.all(now.map(loadFont));
  family.latin = latin;
  measureAgain();
}
