import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { Content, checkAgain, keep } from './Content';

const packed = '.br';

/** As small as can be, which takes too long while somebody waits: a tenth less than what the server packs by itself. */
export async function packScripts(folder: string): Promise<void> {
  const assets = join(folder, 'assets');
  const scripts = (await readdir(assets)).filter((name) => name.endsWith('.js'));
  const pack = async (script: string) =>
    writeFile(script + packed, await promisify(brotliCompress)(await readFile(script)));
  await Promise.all(scripts.map((name) => pack(join(assets, name))));
}

/**
 * The built page. Its files are listed once, so that no address can reach another one. It speaks the given language to whoever
 * hasn't chosen one.
 */
export async function readSite(folder: string, language?: string): Promise<Map<string, Content>> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  const files = new Set(entries.map((entry) => join(entry.parentPath, entry.name)));
  const site = new Map<string, Content>();
  for (const entry of entries) {
    if (!entry.isFile() || entry.name.endsWith(packed)) continue;
    const path = join(entry.parentPath, entry.name);
    const name = `/${relative(folder, path).split(sep).join('/')}`;
    // The build puts a digest into the names of everything in "assets".
    const content = new Content(name, await readFile(path), name.startsWith('/assets/') ? keep : checkAgain);
    if (files.has(path + packed)) content.packed.set('br', await readFile(path + packed));
    site.set(name, content);
  }
  const start = site.get('/index.html');
  if (!start) return site;
  const told = `<script>language = '${language}'</script></head>`;
  const page = language ? new Content('/index.html', `${start.body}`.replace('</head>', told)) : start;
  for (const name of ['/', '/index.html']) site.set(name, page);
  return site;
}
