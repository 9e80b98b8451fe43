import { setImmediate } from 'node:timers/promises';
import { strToU8, zipSync } from 'fflate';
import { blockedWords } from './blockedWords';
import { Content, checkAgain } from './Content';
import { folders } from './folders';
import { firstPiece, letterPiece } from './fonts';
import { HttpError } from './HttpError';
import { OneByOne } from './OneByOne';
import { song } from './songs';
import { bundleVersion } from './versions';

const cacheBytes = 96 * 1024 * 1024;
const longestPath = 200;
/** Letters of a list; clients ask for 3000 at most. */
const longestList = 4000;
/** Whoever comes later tries again. */
const mostWaiting = 5000;
const takesList = /\/pictures\.json$|\.ttf$/;

/** The asset bundles: "<bundle>/<path>" with an ending that tells the kind. Made when first asked for, then kept. */
export class Bundles {
  private readonly cache = new Map<string, Content>();
  private readonly making = new Map<string, Promise<Content>>();
  private cachedBytes = 0;
  private readonly drawing = new OneByOne();

  /** `list` names what a file shall have in it: letters of a font, or pictures. */
  async find(path: string, list = ''): Promise<Content> {
    const of = takesList.test(path) ? list : '';
    if (path.length > longestPath || of.length > longestList) throw new HttpError(404, 'no such asset');
    const name = of ? `${path}?${of}` : path;
    const known = this.cache.get(name);
    if (!known) return this.making.get(name) ?? this.make(name, path, of.split(','));
    // Last in the map is last to go.
    this.cache.delete(name);
    this.cache.set(name, known);
    return known;
  }

  private make(name: string, path: string, of: string[]): Promise<Content> {
    if (this.making.size >= mostWaiting) throw new HttpError(503, 'too much is asked for at once');
    const pictures = /^([\w-]+)\/pictures\.json$/.exec(path);
    const made = (pictures ? this.pictures(pictures[1], of) : this.makeInTurn(path, of))
      .then((body) => this.keep(name, new Content(path, body, checkAgain, name === path)))
      .finally(() => this.making.delete(name));
    this.making.set(name, made);
    return made;
  }

  /** Between two things whoever plays is served. Songs are written elsewhere. */
  private makeInTurn(path: string, of: string[]): Promise<string | Uint8Array> {
    if (path.endsWith('.mp3')) return make(path, of);
    return this.drawing.do(() => setImmediate().then(() => make(path, of)));
  }

  /** One that can't be had is left out: the others come all the same. */
  private async pictures(bundle: string, paths: string[]): Promise<string> {
    const found = await Promise.allSettled(paths.map((path) => this.find(`${bundle}/${path}.svg`)));
    const svgs = found.flatMap((one, i) => (one.status === 'fulfilled' ? [[paths[i], `${one.value.body}`]] : []));
    return JSON.stringify(Object.fromEntries(svgs));
  }

  private keep(name: string, content: Content): Content {
    this.cache.set(name, content);
    this.cachedBytes += sizeOf(name, content);
    for (const [oldest, one] of this.cache) {
      if (this.cachedBytes <= cacheBytes) break;
      this.cache.delete(oldest);
      this.cachedBytes -= sizeOf(oldest, one);
    }
    return content;
  }
}

/** With what the entry itself takes. */
const sizeOf = (name: string, { body }: Content) => name.length + body.length + 1000;

/** Loaded with the first drawing: a server that only plays needs none. */
const drawings = () => import('../../art/index');

async function make(name: string, of: string[]): Promise<string | Uint8Array> {
  const [, bundle, path, ending] = /^([\w-]+)\/(.+?)(\.model\.json|\.\w+)$/.exec(name) ?? [];
  if (!bundle || !path || !ending) throw new HttpError(404, 'no such asset');
  switch (ending) {
    case '.svg':
      return (await drawings()).picture(path);
    case '.json':
      return JSON.stringify(await data(bundle, path));
    case '.model.json':
      return JSON.stringify((await drawings()).model(path));
    case '.wav':
      return (await drawings()).sound(path);
    case '.mp3':
      return song(path);
    case '.woff2':
      return firstPiece(path);
    case '.ttf':
      return letterPiece(path, of);
    case '.zip':
      if (path === 'sfl/SFL') return wordList();
  }
  throw new HttpError(404, 'no such asset');
}

async function data(bundle: string, path: string): Promise<unknown> {
  if (path === 'bundle') return { version: await bundleVersion() };
  const folder = /^(.+)\/index$/.exec(path)?.[1];
  if (folder) return folders[`${bundle}/${folder}`] ?? [];
  return (await drawings()).skeleton(path);
}

function wordList(): Uint8Array {
  const rows = blockedWords.map((word) => [word]);
  return zipSync({ 'SFL.json': strToU8(JSON.stringify({ data: rows })) });
}
