import { setImmediate, setTimeout } from 'node:timers/promises';
import { strToU8, zipSync } from 'fflate';
import { blockedWords } from './blockedWords';
import { Content, checkAgain } from './Content';
import { FairLine, LineTooLong } from './FairLine';
import { folders } from './folders';
import { firstPiece, letterPiece } from './fonts';
import { HttpError } from './HttpError';
import { song } from './songs';
import { releaseMark } from './versions';

const cacheBytes = 96 * 1024 * 1024;
const longestPath = 200;
/** Letters of a list; clients ask for 3000 at most. */
const longestList = 4000;
const takesList = /\/pictures\.json$|\.ttf$/;

interface Order {
  /** The path with its list. */
  name: string;
  path: string;
  of: string[];
  visitor: string;
}

/** The asset bundles: "<bundle>/<path>" with an ending that tells the kind. Made when first asked for, then kept. */
export class Bundles {
  private readonly cache = new Map<string, Content>();
  /** By visitor: nobody waits in the line of another one. */
  private readonly making = new Map<string, Promise<Content>>();
  private readonly drawing = new FairLine();
  /** Songs are written elsewhere. */
  private readonly composing = new FairLine();
  private lastTook = 0;
  private cachedBytes = 0;

  /** `isBusy` tells whether several people play. */
  constructor(private readonly isBusy: () => boolean) {}

  /** `list` names what a file shall have in it: letters of a font, or pictures. */
  async find(path: string, visitor: string, list = ''): Promise<Content> {
    const of = takesList.test(path) ? list : '';
    if (path.length > longestPath || of.length > longestList) throw new HttpError(404, 'no such asset');
    const name = of ? `${path}?${of}` : path;
    const known = this.cache.get(name);
    if (!known) return this.making.get(`${visitor} ${name}`) ?? this.make({ name, path, of: of.split(','), visitor });
    // Last in the map is last to go.
    this.cache.delete(name);
    this.cache.set(name, known);
    return known;
  }

  private make(order: Order): Promise<Content> {
    const key = `${order.visitor} ${order.name}`;
    const [, bundle] = /^([\w-]+)\/pictures\.json$/.exec(order.path) ?? [];
    const made = bundle ? this.pictures(bundle, order) : this.inTurn(order, () => make(order.path, order.of));
    const making = made.finally(() => this.making.delete(key));
    this.making.set(key, making);
    return making;
  }

  /** One that can't be had is left out: the others come all the same. */
  private async pictures(bundle: string, order: Order): Promise<Content> {
    const found = await Promise.allSettled(order.of.map((path) => this.find(`${bundle}/${path}.svg`, order.visitor)));
    const lost = found.find((one) => one.status === 'rejected' && one.reason instanceof LineTooLong);
    if (lost) throw new LineTooLong();
    return this.inTurn(order, async () => {
      const svgs = found.flatMap((one, i) => (one.status === 'fulfilled' ? [[order.of[i], `${one.value.body}`]] : []));
      return JSON.stringify(Object.fromEntries(svgs));
    });
  }

  private inTurn({ name, path, visitor }: Order, work: () => Promise<string | Uint8Array>): Promise<Content> {
    const isSong = path.endsWith('.mp3');
    return (isSong ? this.composing : this.drawing).do(visitor, async () => {
      // Another visitor's turn may have brought it.
      const known = this.cache.get(name);
      if (known) return known;
      const body = await (isSong ? work() : this.amidPlay(work));
      return this.keep(name, new Content(path, body, checkAgain, name === path));
    });
  }

  /** Between two things whoever plays is served; where several do, they have most of the time. */
  private async amidPlay<Result>(work: () => Promise<Result>): Promise<Result> {
    await (this.isBusy() ? setTimeout(this.lastTook * 3) : setImmediate());
    const begin = performance.now();
    return work().finally(() => {
      this.lastTook = performance.now() - begin;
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
  if (path === 'bundle') return { version: await releaseMark() };
  const folder = /^(.+)\/index$/.exec(path)?.[1];
  if (folder) return folders[`${bundle}/${folder}`] ?? [];
  return (await drawings()).skeleton(path);
}

function wordList(): Uint8Array {
  const rows = blockedWords.map((word) => [word]);
  return zipSync({ 'SFL.json': strToU8(JSON.stringify({ data: rows })) });
}
