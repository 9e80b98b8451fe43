import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { once } from 'es-toolkit';

const project = fileURLToPath(new URL('../..', import.meta.url));
/** What draws, packs and serves the bundles' assets; the fonts are packages. */
const makers = ['art', 'server/http'];
const packages = 'package-lock.json';

/** Changes with everything that the bundles are made of. */
export const bundleVersion = once(async () => {
  const digest = createHash('sha1');
  const folders = await Promise.all(
    makers.map((folder) => readdir(join(project, folder), { recursive: true, withFileTypes: true })),
  );
  const files = folders.flat().filter((file) => file.isFile());
  const paths = files.map((file) => join(file.parentPath, file.name));
  for (const path of [...paths.sort(), join(project, packages)]) digest.update(await readFile(path));
  return digest.digest('hex').slice(0, 12);
});

/** The bundle version file, which native builds ask for when they start. */
export async function bundleVersions(): Promise<Record<string, string>> {
  const version = await bundleVersion();
  const bundles = ['bundleAudio', 'bundleRes', 'bundleHero3d', 'bundleBattle'];
  return Object.fromEntries(bundles.map((bundle) => [bundle, version]));
}
