import { existsSync, readdirSync, readFileSync, statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { fileURLToPath } from 'node:url';
import { sortBy } from 'es-toolkit';
import { normalizePath } from 'vite';
import type { TestSequencer, TestSpecification } from 'vitest/node';

const project = normalizePath(fileURLToPath(new URL('..', import.meta.url)));
const folders = ['art', 'content', 'server', 'src', 'test'];

/** What puts something of its own in the place of methods, modules, stores or the device. */
const replaces = /\bvi\.|\bAppMain\.use\((?!services\))|\b(useStores|setDevice)\(|\bPlayedGame\b/;

const isAlone = (file: string) => replaces.test(readFileSync(project + file, 'utf8'));

/**
 * Loading the client's modules costs more than most tests do. So test files share them, one after the other; only those
 * that replace something have modules of their own.
 */
export function testFiles(areAlone: boolean): string[] {
  const files = folders.flatMap((folder) =>
    readdirSync(project + folder, { recursive: true, encoding: 'utf8' }).map((file) =>
      normalizePath(`${folder}/${file}`),
    ),
  );
  return files.filter((file) => file.endsWith('.test.ts') && isAlone(file) === areAlone);
}

/** Where test servers keep their players: in memory, if there is enough. Nobody needs them after a power cut. */
export function quickFolder(): string {
  const memory = '/dev/shm';
  if (!existsSync(memory)) return tmpdir();
  const { bavail, bsize } = statfsSync(memory);
  return bavail * bsize > 2 ** 30 ? memory : tmpdir();
}

/** Browsers take longest and begin first. Only files that follow each other can share modules. */
export class TestOrder implements TestSequencer {
  async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const inBrowser = ({ moduleId }: TestSpecification) => moduleId.startsWith(`${project}test/`);
    return sortBy(files, [(file) => !inBrowser(file), (file) => file.project.name]);
  }

  async shard(files: TestSpecification[]): Promise<TestSpecification[]> {
    return files;
  }
}
