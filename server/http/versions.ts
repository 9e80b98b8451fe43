import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { once } from 'es-toolkit';

const art = fileURLToPath(new URL('../../art', import.meta.url));

/** Changes with everything that draws the bundles' assets. */
export const bundleVersion = once(async () => {
  const digest = createHash('sha1');
  const files = await readdir(art, { recursive: true, withFileTypes: true });
  const paths = files.filter((file) => file.isFile()).map((file) => join(file.parentPath, file.name));
  for (const path of paths.sort()) digest.update(await readFile(path));
  return digest.digest('hex').slice(0, 12);
});

/** The bundle version file, which native builds ask for when they start. */
export async function bundleVersions(): Promise<Record<string, string>> {
  const version = await bundleVersion();
  const bundles = ['bundleAudio', 'bundleRes', 'bundleHero3d', 'bundleBattle'];
  return Object.fromEntries(bundles.map((bundle) => [bundle, version]));
}
