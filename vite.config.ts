import { defineConfig, type Plugin } from 'vite';
import { codeFiles } from './tools/codeFiles.ts';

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
      preserveEntrySignatures: 'allow-extension',
      // Parts of the 2D library that the view tells it not to load.
      external: /(browser|webworker)All\.mjs$/,
      // A list of screens may name one that another screen is built of.
      checks: { ineffectiveDynamicImport: false },
      output: { codeSplitting: { groups: codeFiles } },
    },
  },
});
