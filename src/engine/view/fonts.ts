import { liveLabels } from '../text/Label';
import { type FontStyle, font, type Weight } from '../text/measure';

/** One file of a face: which weights it serves and for which letters it is fetched. */
export interface FontFile {
  family: string;
  url: string;
  weight: string;
  letters?: string;
}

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

function measure(text: string, { size, weight, spacing = 0 }: FontStyle): number {
  context ??= precise(document.createElement('canvas').getContext('2d')!);
  const wanted = cssFont(size, weight);
  if (context.font !== wanted) context.font = wanted;
  wantFaces(text, weight);
  return context.measureText(text).width + spacing * text.length;
}

/** A face that is fetched when the first of its letters is shown. */
export interface LaterFace {
  name: string;
  shows: RegExp;
  /** By weight, the lightest first. */
  files: FontFile[];
}

const later = { faces: [] as LaterFace[], asked: new Set<string>() };

function wantFaces(text: string, weight: Weight): void {
  for (const { shows, files } of later.faces) {
    if (!shows.test(text)) continue;
    const file = files.find((one) => Number(one.weight) >= weight) ?? files[files.length - 1];
    if (!file || later.asked.has(file.url)) continue;
    later.asked.add(file.url);
    void loadLater(file);
  }
}

/** Until it has come: the network may be away when its first letter shows. */
async function loadLater(file: FontFile): Promise<void> {
  try {
    await loadFont(file);
    measureAgain();
  } catch {
    setTimeout(loadLater, 5000, file);
  }
}

async function loadFont({ family: name, url, weight, letters }: FontFile): Promise<void> {
  const face = new FontFace(name, `url(${url})`, { weight, ...(letters && { unicodeRange: letters }) });
  document.fonts.add(await face.load());
}

/** Counts the faces that have arrived: texts drawn before the last one are drawn again. */
export const arrived = { faces: 0 };

function measureAgain(): void {
  arrived.faces++;
  for (const label of [...liveLabels]) label.layOut();
}

/** The files of the first face are fetched at once; the other faces stand in for the letters that it lacks. */
export async function useFonts(name: string, files: FontFile[], others: LaterFace[]): Promise<void> {
  font.measure = measure;
  later.faces = others;
  const standIns = [...others.map((face) => `"${face.name}"`), 'sans-serif'].join(', ');
  families = standIns;
  await Promise.all(files.map(loadFont));
  families = `"${name}", ${standIns}`;
  measureAgain();
}
