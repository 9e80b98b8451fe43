import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { strToU8, zipSync } from 'fflate';
import { blockedWords } from './blockedWords';
import { Content } from './Content';
import { folders } from './folders';
import { HttpError } from './HttpError';
import { bundleVersion } from './versions';

const cacheBytes = 96 * 1024 * 1024;
const longestPath = 200;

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
const fonts = new Map([...barlow, ...noto, signs] as [string, string][]);

/** The asset bundles: "<bundle>/<path>" with an ending that tells the kind. Made when first asked for, then kept. */
export class Bundles {
  private readonly cache = new Map<string, Content>();
  private readonly making = new Map<string, Promise<Content>>();
  private cachedBytes = 0;

  async find(name: string): Promise<Content> {
    const known = this.cache.get(name);
    if (!known) return this.making.get(name) ?? this.make(name);
    // Last in the map is last to go.
    this.cache.delete(name);
    this.cache.set(name, known);
    return known;
  }

  /** Several pictures of a bundle as one file. One that can't be had is left out: the others come all the same. */
  async pictures(bundle: string, paths: string[]): Promise<Content> {
    const name = `${bundle}/pictures.json?${paths}`;
    const known = this.cache.get(name);
    if (known) return known;
    const found = await Promise.allSettled(paths.map((path) => this.find(`${bundle}/${path}.svg`)));
    const svgs = found.flatMap((one, i) => (one.status === 'fulfilled' ? [[paths[i], `${one.value.body}`]] : []));
    const content = new Content('pictures.json', JSON.stringify(Object.fromEntries(svgs)));
    // Asked for at once by many, it may have been made twice; only a whole one is worth keeping.
    return svgs.length < paths.length || this.cache.has(name) ? content : this.keep(name, content);
  }

  private make(name: string): Promise<Content> {
    const made = make(name)
      .then((body) => this.keep(name, new Content(name, body)))
      .finally(() => this.making.delete(name));
    this.making.set(name, made);
    return made;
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

async function make(name: string): Promise<string | Uint8Array> {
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
    case '.woff2':
      return font(path);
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

function font(path: string): Promise<Uint8Array> {
  const file = fonts.get(path);
  if (!file) throw new HttpError(404, 'no such font');
  return readFile(require.resolve(file));
}

function wordList(): Uint8Array {
  const rows = blockedWords.map((word) => [word]);
  return zipSync({ 'SFL.json': strToU8(JSON.stringify({ data: rows })) });
}
