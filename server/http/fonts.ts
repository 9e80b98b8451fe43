import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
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

const allLetters = Array.from({ length: 0x10000 }, (_, code) => String.fromCharCode(code)).join('');

/**
 * A font without its hints for coarse screens, which are nearly half of it: the game's letters stand between pixels.
 * Other forms of its letters, like small capitals, are never shown.
 */
export async function wholeFont(path: string): Promise<Uint8Array> {
  const font = await read(path);
  return orWhole(font, async () =>
    (await cutter())(font, allLetters, { noLayoutClosure: true, noHinting: true, targetFormat: 'woff2' }),
  );
}

/** The letters with these codes, as far as the font has them. */
export async function letterPiece(path: string, codes: string[]): Promise<Uint8Array> {
  if (!codes.every((code) => /^[\da-f]{2,5}$/.test(code))) throw new HttpError(404, 'no such letters');
  const letters = String.fromCodePoint(...codes.map((code) => Number.parseInt(code, 16)));
  return orWhole(await read(path), async () =>
    (await cutter())(await unpack(path), letters, { noHinting: true, targetFormat: 'truetype' }),
  );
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
