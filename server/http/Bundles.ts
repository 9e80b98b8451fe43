import { strToU8, zipSync } from 'fflate';
import { blockedWords } from './blockedWords';
import { Content } from './Content';
import { folders } from './folders';
import { letterPiece, smallFont } from './fonts';
import { HttpError } from './HttpError';
import { song } from './songs';
import { bundleVersion } from './versions';

const cacheBytes = 96 * 1024 * 1024;
const longestPath = 200;

/** The asset bundles: "<bundle>/<path>" with an ending that tells the kind. Made when first asked for, then kept. */
export class Bundles {
  private readonly cache = new Map<string, Content>();
  private readonly making = new Map<string, Promise<Content>>();
  private cachedBytes = 0;

  /** `of` lists what a file shall have in it: letters of a font, or pictures. */
  async find(path: string, of = ''): Promise<Content> {
    const name = of ? `${path}?${of}` : path;
    const known = this.cache.get(name);
    if (!known) return this.making.get(name) ?? this.make(name, path, of.split(','));
    // Last in the map is last to go.
    this.cache.delete(name);
    this.cache.set(name, known);
    return known;
  }

  private make(name: string, path: string, of: string[]): Promise<Content> {
    const pictures = /^([\w-]+)\/pictures\.json$/.exec(path);
    const made = (pictures ? this.pictures(pictures[1], of) : make(path, of))
      .then((body) => this.keep(name, new Content(path, body)))
      .finally(() => this.making.delete(name));
    this.making.set(name, made);
    return made;
  }

  /** One that can't be had is left out: the others come all the same. */
  private async pictures(bundle: string, paths: string[]): Promise<string> {
    const found = await Promise.allSettled(paths.map((path) => this.find(`${bundle}/${path}.svg`)));
    const svgs = found.flatMap((one, i) => (one.status === 'fulfilled' ? [[paths[i], `${one.value.body}`]] : []));
    return JSON.stringify(Object.fromEntries(svgs));
  }

  private keep(name: string, content: Content): Content {
    this.cache.set(name, content);
    this.cachedBytes += content.body.length;
    for (const [oldest, { body }] of this.cache) {
      if (this.cachedBytes <= cacheBytes) break;
      this.cache.delete(oldest);
      this.cachedBytes -= body.length;
    }
    return content;
  }
}

/** Loaded with the first drawing: a server that only plays needs none. */
const drawings = () => import('../../art/index');

async function make(name: string, of: string[]): Promise<string | Uint8Array> {
  const [, bundle, path, ending] = /^([\w-]+)\/(.+?)(\.model\.json|\.\w+)$/.exec(name) ?? [];
  if (!bundle || !path || !ending || name.length > longestPath) throw new HttpError(404, 'no such asset');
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
      return smallFont(path, of);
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
