import { fileURLToPath } from 'node:url';
import { normalizePath, type Rolldown } from 'vite';

type Group = Rolldown.CodeSplittingGroup;
type Modules = { getModuleInfo: (id: string) => Rolldown.ModuleInfo | null };

const source = normalizePath(fileURLToPath(new URL('../src/', import.meta.url)));

/** What the page itself starts with: it sets the device up, which all other code reads while it loads. */
const main = ['main.ts'];

/** What orders all downloads, so that they come beside the script. */
const ahead = ['app/fetchAhead.ts'];

/** What shows the game. */
const engine = ['engine/view/openView.ts'];

/** What stands before a player can log in. */
const client = [
  'app/startClient.ts',
  'app/scene/mainScene.ts',
  'battle/stage/battle3dLoad.ts',
  'foundation/dialogs/Confirm.ts',
  'foundation/guide/guidePrefab.ts',
  'home/base/basePrefab.layout.ts',
  'net/login/createRolePrefab.ts',
  'net/login/loginPrefab.layout.ts',
  'units/show/hero3d_002.ts',
];

/** The given modules with everything that they import; a lazy import's module stays apart. */
function closure(modules: Modules, roots: string[]): Set<string> {
  const needed = new Set(roots);
  for (const module of needed) for (const id of modules.getModuleInfo(module)?.importedIds ?? []) needed.add(id);
  return needed;
}

function together(name: string, priority: number, roots: string[]): Group {
  let needed: Set<string> | undefined;
  return {
    debugName: name,
    priority,
    name(id, modules) {
      needed ??= closure(
        modules,
        roots.map((root) => source + root),
      );
      return needed.has(id) ? name : null;
    },
  };
}

/**
 * The screens of each feature. What several of them are made of comes with what the session needs, red dots above all: so a
 * screen needs no other file that could be lost.
 */
function byFeature(): Group {
  let files: Map<string, string> | undefined;
  return {
    debugName: 'screens',
    // A piece that several features use would go with the first of them.
    includeDependenciesRecursively: false,
    name(id, modules) {
      files ??= filesOfScreens(modules);
      return files.get(id) ?? null;
    },
  };
}

function filesOfScreens(modules: Modules): Map<string, string> {
  const screens = new Map<string, string[]>();
  for (const list of closure(modules, [`${source}app/prefabs.ts`])) {
    for (const screen of modules.getModuleInfo(list)?.dynamicallyImportedIds ?? []) {
      const [feature] = screen.slice(source.length).split('/');
      screens.set(feature, [...(screens.get(feature) ?? []), screen]);
    }
  }
  const files = new Map([...closure(modules, [`${source}app/sessionFeatures.ts`])].map((id) => [id, 'session']));
  for (const [feature, entries] of screens) {
    for (const id of closure(modules, entries)) files.set(id, files.has(id) ? 'session' : feature);
  }
  return files;
}

/** One file of script each, instead of some hundreds. */
export const codeFiles: Group[] = [
  together('main', 5, main),
  together('ahead', 4, ahead),
  together('engine', 3, engine),
  together('client', 2, client),
  byFeature(),
];

const classNames = { class: true, function: false };

/** Components are known by the names of their classes. */
export const minify: Rolldown.MinifyOptions = {
  compress: { keepNames: classNames },
  mangle: { keepNames: classNames },
};
