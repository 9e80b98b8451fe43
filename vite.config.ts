import { defineConfig, type Plugin } from 'vite';
import { releaseMark } from './server/http/versions.ts';
import { codeFiles, minify } from './tools/codeFiles.ts';

/** Each of them is asked for when the one before runs: it shall be there by then. */
const onTheWay = ['rolldown-runtime', 'ahead', 'engine', 'client'];

const fetchScriptEarly: Plugin = {
  name: 'fetch-script-early',
  transformIndexHtml: {
    order: 'post',
    handler(_html, { bundle = {} }) {
      const files = Object.values(bundle);
      return onTheWay.flatMap((name) => {
        const file = files.find((one) => one.type === 'chunk' && one.name === name);
        const attrs = { rel: 'modulepreload', crossorigin: true, href: `/${file?.fileName}` };
        return file ? [{ tag: 'link', attrs, injectTo: 'head' as const }] : [];
      });
    },
  },
};

/** What the 2D library loads along with itself, and nothing here asks for: readers of picture sheets, videos and drawn files. */
const unused: Record<string, string> = {
  'spritesheet/init': '',
  'texture/sources/VideoSource':
    'export class VideoSource { static extension = "texture-source"; static test = () => false; }',
  'graphics/shared/svg/SVGParser': 'export const SVGParser = undefined;',
};

const leaveUnusedOut: Plugin = {
  name: 'leave-unused-out',
  load: {
    filter: { id: /pixi\.js\/lib\// },
    handler: (id) => unused[Object.keys(unused).find((part) => id.endsWith(`/${part}.mjs`)) ?? ''],
  },
};

const markBuild: Plugin = {
  name: 'mark-build',
  apply: 'build',
  // As it is now: after a change while this one is built, the next start builds again.
  buildStart: async () => void (await releaseMark()),
  transformIndexHtml: async () => [{ tag: 'meta', attrs: { name: 'build', content: await releaseMark() } }],
};

/** Two classes of one name in a file of script: one would be given another. */
const refuseTwins: Plugin = {
  name: 'refuse-twins',
  renderChunk(code) {
    const [, name] = /(\w+)\$\d+ = class\b/.exec(code) ?? [];
    if (name) this.error(`Two classes are called ${name}, and components are known by their names`);
  },
};

export default defineConfig({
  plugins: [markBuild, refuseTwins, fetchScriptEarly, leaveUnusedOut],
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
      output: { codeSplitting: { groups: codeFiles }, minify },
    },
  },
});
