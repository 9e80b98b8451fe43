import { setImmediate, setTimeout } from 'node:timers/promises';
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

type MakeFile = (body: string | Uint8Array) => Content;

/** The asset bundles: "<bundle>/<path>" with an ending that tells the kind. Made when first asked for, then kept. */
export class Bundles {
  private readonly cache = new Map<string, Content>();
  private readonly making = new Map<string, Promise<Content>>();
  private readonly drawing = new OneByOne();
  private lastTook = 0;
  private cachedBytes = 0;

  /** `isBusy` tells whether several people play. */
  constructor(private readonly isBusy: () => boolean) {}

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
    const [, bundle] = /^([\w-]+)\/pictures\.json$/.exec(path) ?? [];
    const file = (body: string | Uint8Array) => new Content(path, body, checkAgain, name === path);
    const made = (bundle ? this.pictures(bundle, of, file) : this.single(path, of, file))
      .then((content) => this.keep(name, content))
      .finally(() => this.making.delete(name));
    this.making.set(name, made);
    return made;
  }

  private async single(path: string, of: string[], file: MakeFile): Promise<Content> {
    // Songs are written elsewhere.
    if (path.endsWith('.mp3')) return file(await make(path, of));
    return this.inTurn(async () => file(await make(path, of)));
  }

  /** One that can't be had is left out: the others come all the same. */
  private async pictures(bundle: string, paths: string[], file: MakeFile): Promise<Content> {
    const found = await Promise.allSettled(paths.map((path) => this.find(`${bundle}/${path}.svg`)));
    return this.inTurn(async () => {
      const svgs = found.flatMap((one, i) => (one.status === 'fulfilled' ? [[paths[i], `${one.value.body}`]] : []));
      return file(JSON.stringify(Object.fromEntries(svgs)));
    });
  }

  /** Between two things whoever plays is served; where several do, they have most of the time. */
  private inTurn(work: () => Promise<Content>): Promise<Content> {
    return this.drawing.do(async () => {
      await (this.isBusy() ? setTimeout(this.lastTook * 3) : setImmediate());
      const begin = performance.now();
      return work().finally(() => {
        this.lastTook = performance.now() - begin;
      });
    });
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
