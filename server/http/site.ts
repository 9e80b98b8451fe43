import { readdir, readFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { Content, checkAgain, keep } from './Content';

/** The built page. Its files are listed once, so that no address can reach another one. */
export async function readSite(folder: string): Promise<Map<string, Content>> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  const site = new Map<string, Content>();
  for (const entry of entries) {
    if (!entry.isFile()) continue;
    const path = join(entry.parentPath, entry.name);
    const name = `/${relative(folder, path).split(sep).join('/')}`;
    // The build puts a digest into the names of everything in "assets".
    site.set(name, new Content(name, await readFile(path), name.startsWith('/assets/') ? keep : checkAgain));
  }
  const start = site.get('/index.html');
  if (start) site.set('/', start);
  return site;
}
