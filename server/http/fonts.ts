import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { firstLetters } from '../../src/foundation/page/firstLetters';
import { HttpError } from './HttpError';

const require = createRequire(import.meta.url);
const barlow = ['latin', 'latin-ext', 'vietnamese'].flatMap((subset) =>
  [500, 600, 700].map((weight) => [
    `ttf/${subset}-${weight}`,
    `@fontsource/barlow-semi-condensed/files/barlow-semi-condensed-${subset}-${weight}-normal.woff2`,
  ]),
);
const noto = [500, 700].map((weight) => [
  `ttf/cn-${weight}`,
  `@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff2`,
]);
/** The part of the face that has the ◆. */
const signs = ['ttf/signs-500', '@fontsource/noto-sans-sc/files/noto-sans-sc-106-500-normal.woff2'];
const files = new Map([...barlow, ...noto, signs] as [string, string][]);

/** Loaded with the first font: a server that only plays needs none. */
const cutter = async () => (await import('subset-font')).default;

/** Unpacked, so that a piece is cut out in a few milliseconds. */
const unpacked = new Map<string, Promise<Buffer>>();

/**
 * The letters that everybody needs first, as small as can be. That takes a tenth of a second, so nobody may choose others.
 * Hints for coarse screens, nearly half of a font, go: the game's letters stand between pixels. Other forms of its letters,
 * like small capitals, are never shown.
 */
export async function firstPiece(path: string): Promise<Uint8Array> {
  if (!path.startsWith('ttf/latin-')) throw new HttpError(404, 'no such font');
  const font = await read(path);
  const letters = lettersOf(firstLetters.replaceAll('U+', '').toLowerCase().split(','));
  return orWhole(font, async () =>
    (await cutter())(font, letters, { noLayoutClosure: true, noHinting: true, targetFormat: 'woff2' }),
  );
}

/** Letters of a font for a text of the moment: made in a few milliseconds, but not as small as can be. */
export async function letterPiece(path: string, codes: string[]): Promise<Uint8Array> {
  const letters = lettersOf(codes);
  return orWhole(await read(path), async () =>
    (await cutter())(await unpack(path), letters, { noHinting: true, targetFormat: 'truetype' }),
  );
}

/** Clients ask for at most half as many at once. */
const mostLetters = 1000;
const longestRow = 256;

/** Codes like "4f60", or "20-7e" for a row of them. A font gives what it has of them. */
function lettersOf(codes: string[]): string {
  const letters = codes.flatMap((code) => {
    const [, first, last = first] = /^([\da-f]{2,5})(?:-([\da-f]{2,5}))?$/.exec(code) ?? [];
    const [from, to] = [Number.parseInt(first, 16), Number.parseInt(last, 16)];
    if (!(from <= to && to < from + longestRow)) throw new HttpError(404, 'no such letters');
    return Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i));
  });
  if (letters.length > mostLetters) throw new HttpError(404, 'too many letters');
  return letters.join('');
}

function unpack(path: string): Promise<Buffer> {
  let font = unpacked.get(path);
  if (!font) {
    const all = { keepAllGlyphs: true, targetFormat: 'truetype' } as const;
    font = Promise.all([cutter(), read(path)]).then(([cut, packed]) => cut(packed, undefined, all));
    unpacked.set(path, font);
    font.catch(() => unpacked.delete(path));
  }
  return font;
}

/** Texts without letters would be worse than a big file. */
async function orWhole(font: Buffer, cut: () => Promise<Buffer>): Promise<Buffer> {
  return cut().catch((error: unknown) => {
    console.error('a font could not be cut and is sent whole:', error);
    return font;
  });
}

async function read(path: string): Promise<Buffer> {
  const file = files.get(path);
  if (!file) throw new HttpError(404, 'no such font');
  return readFile(require.resolve(file));
}
