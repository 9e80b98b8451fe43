import { readdirSync, readFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { features } from '../server/features/index';
import { unansweredRoutes } from '../server/features/unansweredRoutes';
import { typesWithoutTab, unlockOfTag } from '../src/activity/activities';
import { activityKinds } from '../src/activity/activityKinds';
import { prefabs } from '../src/app/prefabs';
import { services } from '../src/app/services';
import { sessionFeatures } from '../src/app/sessionFeatures';
import { Feature } from '../src/data/Feature';
import { ReminderProfessionType } from '../src/data/ReminderProfessionType';
import { ReminderProxy } from '../src/data/ReminderProxy';
import { AppMain } from '../src/foundation/AppMain';
import { isRoute, routes } from '../src/net/protocol';
import { tables } from '.';

const project = resolve(import.meta.dirname, '..');

/** The code of every file of the game by its place in the project. */
const code = new Map(
  ['src', 'server', 'content', 'art'].flatMap((folder) =>
    readdirSync(join(project, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test|\.d)\.ts$/.test(file))
      .map((file): [string, string] => [join(folder, file), readFileSync(join(project, folder, file), 'utf8')]),
  ),
);

/** Pieces that the engine and the foundation offer and no screen takes, and what only tests use. */
const notTaken = [
  'src/engine/time/Animation.ts',
  'src/foundation/guide/GuideNodeAdd.ts',
  'src/foundation/tools/MathTool.ts',
  'src/foundation/tools/NodeTool.ts',
  'src/home/items/itemIconMin.ts',
];
const isForTests = (file: string) => /\/(test|start(Test|Guild)|frail|recordFaults|unanswered)/.test(file);

test('the game loads every file: a screen, store or feature that no list names does nothing', () => {
  const loaded = new Set(['src/main.ts', 'server/main.ts', 'server/http/composer.ts']);
  for (const file of loaded) {
    for (const [, path] of code.get(file)?.matchAll(/(?:from|import\(|import)\s*'(\.[^']+)'/g) ?? []) {
      const place = join(file, '..', path);
      const found = [`${place}.ts`, join(place, 'index.ts')].find((one) => code.has(one));
      if (found) loaded.add(found);
    }
  }
  const tools = readdirSync(join(project, 'tools'), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(project, 'tools', file), 'utf8'))
    .join();
  const isTool = (file: string) => tools.includes(`/${file.replace(/\.ts$/, "'")}`);
  const lost = [...code.keys()].filter((file) => !loaded.has(file) && !isForTests(file) && !isTool(file));
  expect(lost, 'no file that the game loads imports them').toEqual(notTaken);
});

test('the server has every feature that is written, and answers every route that a screen asks', async () => {
  const answers = features(true);
  const written = [...code].filter(([file, text]) => file.startsWith('server/') && /= feature\(/.test(text));
  const unlisted = await Promise.all(
    written.map(async ([file]) => {
      const parts = Object.values(await import(join(project, file)));
      const handlers = parts.flatMap((part) => Object.entries(Object(part)).filter(([name]) => isRoute(name)));
      return handlers
        .filter(([route, handler]) => answers[route as never] !== handler)
        .map(([route]) => `${file}: ${route}`);
    }),
  );
  expect(unlisted.flat(), 'written, but missing in server/features/index.ts').toEqual([]);
  const bySession = ['connector.entryHandler.login', 'game.currencyHandler.heartbeat'];
  const unanswered = Object.keys(routes).filter((route) => !(route in answers) && !bySession.includes(route));
  expect(unanswered.sort(), 'no feature of server/ answers them').toEqual([...unansweredRoutes].sort());
});

test('every red dot that the client names is counted', () => {
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables: tables as never });
  const counted = new Set<ReminderProfessionType>();
  const register = ReminderProxy.registerCommand;
  ReminderProxy.registerCommand = (kind, command) => {
    counted.add(kind);
    register(kind, command);
  };
  sessionFeatures.registerReminder!();
  ReminderProxy.registerCommand = register;
  const named = [...code.values()].flatMap((text) =>
    [...text.matchAll(/\b(?:Kind|ReminderProfessionType)\.(\w+)/g)].map(([, kind]) => kind),
  );
  const kinds = [...new Set(named)].filter(
    (kind): kind is keyof typeof ReminderProfessionType => kind in ReminderProfessionType,
  );
  // Bonds come by themselves: nothing waits there.
  const uncounted = kinds.filter((kind) => !counted.has(ReminderProfessionType[kind]));
  expect(uncounted, 'nothing in featuresWithDots of src/app/sessionFeatures.ts registers them').toEqual([
    'FETTEROREFAB',
  ]);
});

test('every feature has a time to open, and every event a panel', () => {
  const always = Object.entries(Feature).filter(([, id]) => tables.unlock.every((row) => row.id !== id));
  expect(always, 'open to everybody: they have no row in `unlock`').toEqual([]);
  const hidden = tables.activity1.filter(
    ({ type, tag }) => tag in unlockOfTag && !typesWithoutTab.includes(type) && !activityKinds[type],
  );
  expect(hidden, 'no player sees them: src/activity/activityKinds.ts lacks their types').toEqual([]);
});

test('every screen is opened, or part of another one', () => {
  const lists = [...code].filter(([, text]) => /: \(\) => import\(/.test(text)).map(([file]) => file);
  const names = new Set<string>();
  const note = (text: string, but = '') => {
    for (const [, name] of text.matchAll(/(?<=['"`/}])(\w+)(?=(?:\.layout)?['"`])/g)) if (name !== but) names.add(name);
  };
  for (const [file, text] of code) if (!lists.includes(file)) note(text, basename(file).split('.')[0]);
  note(JSON.stringify(tables));
  const closed = Object.keys(prefabs).filter((path) => !names.has(basename(path)));
  expect(closed, 'listed, but no code or table names them').toEqual([]);
});
