import { fileURLToPath } from 'node:url';
import type { Plugin, Rolldown } from 'vite';
import { defineConfig } from 'vitest/config';
import { TestOrder, testFiles } from './tools/testRun.ts';

/** What the page itself starts with: it sets the device up, which the client's code reads while it loads. */
const engine = ['src/main.ts'];

/** What stands before a player can log in. */
const client = [
  'src/app/startClient.ts',
  'src/app/scene/mainScene.layout.ts',
  'src/battle/stage/load/battle3dLoad.layout.ts',
  'src/foundation/dialogs/Confirm.layout.ts',
  'src/foundation/guide/guidePrefab.layout.ts',
  'src/home/base/basePrefab.layout.ts',
  'src/net/login/createRolePrefab.layout.ts',
  'src/net/login/loginPrefab.layout.ts',
  'src/units/show/hero3d_002.layout.ts',
];

/** One file of script with everything that these modules import; a lazy import's module stays a file of its own. */
function together(name: string, priority: number, modules: string[]): Rolldown.CodeSplittingGroup {
  const needed = new Set<string>();
  return {
    debugName: name,
    priority,
    name(id, context) {
      const add = (one: string) => {
        if (needed.has(one)) return;
        needed.add(one);
        context.getModuleInfo(one)?.importedIds.forEach(add);
      };
      if (!needed.size) for (const module of modules) add(fileURLToPath(new URL(module, import.meta.url)));
      return needed.has(id) ? name : null;
    },
  };
}

/** All other screens: one file that comes while the player logs in, instead of some twenty for each of them. */
const screens: Rolldown.CodeSplittingGroup = { name: 'screens', test: /\/src\/(?!app\/dev\/|engine\/)/ };

/** The client is asked for when the page runs: its script shall be there by then. */
const fetchClientEarly: Plugin = {
  name: 'fetch-client-early',
  transformIndexHtml: {
    order: 'post',
    handler(_html, { bundle = {} }) {
      const chunk = Object.values(bundle).find((file) => file.type === 'chunk' && file.name === 'client');
      const href = `/${chunk?.fileName}`;
      return chunk && [{ tag: 'link', attrs: { rel: 'modulepreload', crossorigin: true, href }, injectTo: 'head' }];
    },
  },
};

/** By this an open page learns that the server has a newer one. */
const markBuild: Plugin = {
  name: 'mark-build',
  apply: 'build',
  transformIndexHtml: () => [{ tag: 'meta', attrs: { name: 'build', content: Date.now().toString(36) } }],
};

export default defineConfig({
  plugins: [markBuild, fetchClientEarly],
  build: {
    target: 'es2022',
    // Once the preload of a module has failed, the browser never asks for it again: the screen would stay shut.
    modulePreload: { resolveDependencies: (_file, needed, { hostType }) => (hostType === 'html' ? needed : []) },
    chunkSizeWarningLimit: 1200,
    rolldownOptions: {
      // Parts of the 2D library that the view tells it not to load.
      external: /(browser|webworker)All\.mjs$/,
      // A list of screens may name one that another screen is built of.
      checks: { ineffectiveDynamicImport: false },
      output: { codeSplitting: { groups: [together('engine', 2, engine), together('client', 1, client), screens] } },
    },
  },
  test: {
    // Lighter than processes, of which most tests need none.
    pool: 'threads',
    // What a passing test logs is nobody's concern.
    silent: 'passed-only',
    // A busy machine is no fault.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    sequence: { sequencer: TestOrder },
    projects: [
      { extends: true, test: { name: 'alone', include: testFiles(true), globalSetup: 'tools/chromium.ts' } },
      { extends: true, test: { name: 'together', include: testFiles(false), isolate: false } },
    ],
  },
});
