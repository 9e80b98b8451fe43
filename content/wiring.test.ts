/*
 * Checks that the lists which tie the game together agree with each other: files, routes, red
 * dots, features, events, sorties, pictures, screens and guides. Some tests compare imported lists
 * and tables; others search the source text in `code` with patterns, so they depend on how the
 * code is written. Each gathers the names that lack something and expects either none or exactly
 * the known exceptions, so an exception that no longer applies fails too. Soft expectations let a
 * test go on and report its later lists as well.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { memoize } from 'es-toolkit';
import { expect, test, vi } from 'vitest';
import { eventPlaces } from '../art/events/eventPieces';
import { picture } from '../art/index';
import { shopPlaces } from '../art/shop/shopPieces';
import { activityKinds as playedKinds } from '../server/activity/activityKinds';
import { features } from '../server/features';
import { unansweredRoutes } from '../server/unansweredRoutes';
import { ActivityType, typesWithoutTab, unlockOfTag } from '../src/activity/activities';
import { activityKinds } from '../src/activity/activityKinds';
import { Fixed_activityData } from '../src/activity/fixedActivities';
import { prefabs } from '../src/app/prefabs';
import { services } from '../src/app/services';
import { sessionFeatures } from '../src/app/sessionFeatures';
import { hubEntries } from '../src/battle/modes';
import * as jumpIds from '../src/data/jumps/jumpIds';
import { ReminderProfessionType } from '../src/data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../src/data/reminders/ReminderProxy';
import { Feature } from '../src/data/unlocks/Feature';
import { AppMain } from '../src/foundation/AppMain';
import { isRoute, routes } from '../src/net/protocol';
import { ENUM_PVE_TYPE } from '../src/pve/hub/modeTypes';
import { places } from '../src/pve/hub/places';
import { tables } from '.';

/**
 * The root of the project, one folder above this one; the paths in `code` are relative to it.
 */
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
/**
 * Goes by the beginning of a file's or folder's name below the top folder. A file of the game
 * whose name starts with `test` would be excused as well.
 */
const isForTests = (file: string) => /\/(test|start\w*Test|frail|recordFaults|unanswered)/.test(file);

test('the game loads every file: a screen, store or feature that no list names does nothing', () => {
  // The entry points, which count as loaded without an import.
  const loaded = new Set(['src/main.ts', 'server/main.ts', 'server/http/composer.ts']);
  // A Set that grows during its loop also hands out the new entries, so this walks on from import
  // to import. Each file enters once, which ends the walk even where files import each other.
  for (const file of loaded) {
    // Finds `from './a'`, `import './a'` and `import('./a')` in single quotes. Packages don't
    // begin with a dot and are passed over; imports of mere types count like others.
    for (const [, path] of code.get(file)?.matchAll(/(?:from|import\(|import)\s*'(\.[^']+)'/g) ?? []) {
      // The '..' takes the file's own name away: './b' seen from src/app/a.ts becomes src/app/b.
      const place = join(file, '..', path);
      // An import can mean a file or the index.ts of a folder.
      const found = [`${place}.ts`, join(place, 'index.ts')].find((one) => code.has(one));
      if (found) loaded.add(found);
    }
  }
  // All tools as one text, since it only matters whether some tool imports a file.
  const tools = readdirSync(join(project, 'tools'), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(project, 'tools', file), 'utf8'))
    .join();
  // Looks for the end of an import: src/a/b.ts is searched as `/src/a/b'`. The closing quote keeps
  // src/a/bc from counting for it.
  const isTool = (file: string) => tools.includes(`/${file.replace(/\.ts$/, "'")}`);
  // Keeps the order in which the folders were read; `notTaken` has to follow it, because arrays
  // are compared place by place.
  const lost = [...code.keys()].filter((file) => !loaded.has(file) && !isForTests(file) && !isTool(file));
  expect(lost, 'no file that the game loads imports them: name each in the list of its kind').toEqual(notTaken);
});

test('the server has every feature that is written, and answers every route that a screen asks', async () => {
  const answers = features(true);
  // A file has a feature if its text assigns the result of `feature(`.
  const written = [...code].filter(([file, text]) => file.startsWith('server/') && /= feature\(/.test(text));
  const unlisted = await Promise.all(
    written.map(async ([file]) => {
      // Exports are examined as values, so it doesn't matter what a feature is called.
      const parts = Object.values(await import(join(project, file)));
      // `Object(part)` turns an export that is null or undefined into an empty object, on which
      // `Object.entries` doesn't throw. Only names of routes are kept.
      const handlers = parts.flatMap((part) => Object.entries(Object(part)).filter(([name]) => isRoute(name)));
      // Compares the handlers themselves: a route that another feature answers instead is reported
      // too, not just one that is absent.
      return handlers
        .filter(([route, handler]) => answers[route as never] !== handler)
        .map(([route]) => `${file}: ${route}`);
    }),
  );
  expect.soft(unlisted.flat(), 'add these features to server/features.ts').toEqual([]);
  // These two routes are excused, as no feature has to answer them.
  const bySession = ['connector.entryHandler.login', 'game.currencyHandler.heartbeat'];
  const unanswered = Object.keys(routes).filter((route) => !(route in answers) && !bySession.includes(route));
  // The copy keeps the imported list in its order; sorting both sides makes their order
  // irrelevant.
  expect(unanswered.sort(), 'answer these routes in a feature of server/').toEqual([...unansweredRoutes].sort());
});

test('every red dot that the client names is counted, and shown', () => {
  // Registering runs the game's own code, so services and tables are put in place first.
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables: tables as never });
  // The spy still calls the real method and only takes notes. It has to stand before
  // `registerReminder`, or the calls would go unnoticed.
  const register = vi.spyOn(ReminderProxy, 'registerCommand');
  sessionFeatures.registerReminder!();
  // The first argument of each call is the number of the kind; names are translated to numbers
  // when compared below.
  const counted = new Set(register.mock.calls.map(([kind]) => kind));
  const text = [...code.values()].join('\n');
  const named = kindsIn(text);
  // Bonds come by themselves: nothing waits there.
  const uncounted = [...named].filter((kind) => !counted.has(ReminderProfessionType[kind]));
  expect
    .soft(uncounted, 'count them in a feature that stands in featuresWithDots of src/app/sessionFeatures.ts')
    .toEqual(['FETTEROREFAB']);
  // Takes away the mentions that merely count a dot: of `changeValue(Kind.TaskById, 1)` only `,
  // 1)` remains. A kind still named afterwards counts as shown.
  const shown = kindsIn(text.replace(/(?:registerCommand|changeValue)\(\s*\w+\.\w+/g, ''));
  // The button that claims a task has a dot for good, and which gifts are new the list itself tells.
  const unseen = [...named].filter((kind) => !shown.has(kind));
  expect(unseen, 'counted, but no Reminder shows them: call its refreshReminder(kind)').toEqual([
    'TaskById',
    'rechargeNew',
  ]);
});

/**
 * Collects the names behind `Kind.` or `ReminderProfessionType.`, and drops those that the enum
 * doesn't know, since other things may be called `Kind` too. The set keeps the order of first
 * appearance, which the lists of exceptions follow.
 */
function kindsIn(text: string) {
  const names = [...text.matchAll(/\b(?:Kind|ReminderProfessionType)\.(\w+)/g)].map(([, name]) => name);
  return new Set(names.filter((name): name is keyof typeof ReminderProfessionType => name in ReminderProfessionType));
}

test('every feature has a number and a time to open, and every jump a way', () => {
  // Compares each entry with the first that has its number. If two share one, only the later is
  // reported, and the earlier keeps its claim.
  const twice = Object.entries(Feature).filter(
    ([name, id]) => Object.entries(Feature).find((one) => one[1] === id)![0] !== name,
  );
  expect.soft(twice, 'others have these numbers already').toEqual([]);
  const always = Object.entries(Feature).filter(([, id]) => tables.unlock.every((row) => row.id !== id));
  expect.soft(always, 'open to everybody: give them a row of `unlock` in content/tables/jumps.ts').toEqual([]);
  // Takes each export of jumpIds.ts for a jump, so nothing else may be exported there.
  const nowhere = Object.entries(jumpIds).filter(([, id]) => tables.jump.every((row) => row.id !== id));
  expect(nowhere, 'they lead nowhere: give them a row of `jump` in content/tables/jumps.ts').toEqual([]);
});

test('every event has its time, its panel and its poster', () => {
  // Events that should have a tab: their tag has an unlock, and their type isn't among those
  // without one.
  const onRails = tables.activity1.filter(({ type, tag }) => tag in unlockOfTag && !typesWithoutTab.includes(type));
  const hidden = onRails.filter(({ type }) => !activityKinds[type]).map(({ name }) => name);
  expect.soft(hidden, 'no player sees them: add their types to src/activity/activityKinds.ts').toEqual([]);
  const panels = Object.values(activityKinds).map((kind) => `mainScene/prefabs/ActivityPrefab/${kind!.panel}`);
  const lost = panels.filter((path) => !(path in prefabs));
  expect.soft(lost, 'no screens have these paths: name their files in src/activity/index.ts').toEqual([]);
  const dots = Object.values(activityKinds).flatMap((kind) => kind?.dot ?? []);
  // Reports the second and later holders of a dot, as `indexOf` finds the first. The enum turns
  // the number back into a name for the message.
  const shared = dots.filter((dot, at) => dots.indexOf(dot) < at).map((dot) => ReminderProfessionType[dot]);
  expect.soft(shared, 'another event has this red dot: give each one of its own').toEqual([]);
  const running = [...tables.activity1, ...Object.values(Fixed_activityData)].map(({ type }) => type);
  // Types that the client or the server can play but that no row and no fixed event starts. A type
  // that neither of them knows is left out.
  const idle = Object.entries(ActivityType).filter(
    ([, type]) => (activityKinds[type] ?? playedKinds[type]) && !running.includes(type),
  );
  expect.soft(idle, 'they never run: give them a row of `activity1` in content/tables/events.ts').toEqual([]);
  // Events of the table have posters under their own name, fixed ones name theirs in `poster`.
  const posters = [
    ...onRails.map(({ name }) => name),
    ...Object.values(Fixed_activityData).map(({ poster }) => poster),
  ];
  const bare = posters.filter((name) => !isDrawn(`ui/poster/${name}`));
  expect.soft(bare, 'draw them in art/events/posters.ts').toEqual([]);
  // A background may come from the pieces of events or from those of the shop; kinds without one
  // are skipped.
  const grounds = Object.values(activityKinds).flatMap((kind) => kind?.background ?? []);
  const undrawn = grounds.filter((name) => !(name in eventPlaces || name in shopPlaces));
  expect(undrawn, 'draw the places behind them: `eventPlaces` of art/events/eventPieces.ts').toEqual([]);
});

test('every sortie has its battles, its place in the hub and its row', () => {
  const sorties = Object.entries(ENUM_PVE_TYPE);
  // The sorties whose type appears nowhere in the given list, as pairs of name and number.
  const without = (found: { type: number }[]) => sorties.filter(([, type]) => !found.some((one) => one.type === type));
  const modes = hubEntries.map(({ entry }) => entry);
  expect.soft(without(modes), 'no mode of src/battle/modes/ is their `hub`').toEqual([]);
  expect.soft(without(Object.values(places)), 'give them a place in src/pve/hub/places.ts').toEqual([]);
  expect.soft(without(tables.fb_config), 'give them a row of `fb_config` in content/tables/sorties.ts').toEqual([]);
  // The drill is the one place that needs no picture in this folder.
  const bare = Object.keys(places).filter((name) => name !== 'drill' && !isDrawn(`ui/sorties/${name}`));
  expect(bare, 'draw them in art/sorties/sortiesPieces.ts').toEqual([]);
  const areas = tables.fb_cracks_chapter.map((row) => row.chapter_id);
  const unseen = areas.filter((area) => !isDrawn(`ui/rift/card${area}`));
  expect(unseen, 'give these areas of the rifts a landmark in art/rifts/landmarks.ts').toEqual([]);
});

/** What nobody has drawn gets the same picture as any other unknown name of its folder. */
const isDrawn = (path: string) => picture(path) !== unknownIn(path.slice(0, path.lastIndexOf('/')));
/**
 * Asks for a name that doesn't exist and remembers the answer for each folder. `isDrawn` compares
 * with `!==`, so this works only as long as unknown names of a folder get an identical picture.
 */
const unknownIn = memoize((folder: string) => picture(`${folder}/nobodyDrewThis`));

test('every picture that the client names is drawn', () => {
  // Only whole strings in single quotes count. Paths put together in templates aren't seen, nor
  // are beginnings that end in a slash.
  const asked = new Set([...code.values()].flatMap((text) => text.match(/(?<=')ui\/[\w/]+\w(?=')/g) ?? []));
  // Icons are often given by name alone: `icon: 'star'` asks for ui/icon/star.
  const icons = [...code.values()].flatMap((text) => text.match(/(?<=\bicon: ')\w+(?=')/g) ?? []);
  for (const name of icons) asked.add(`ui/icon/${name}`);
  const missing = [...asked].filter((path) => !isDrawn(path));
  // One is what unknown places look like, the other a beginning of names.
  expect(missing, 'art/pictures.ts tells which list of art/ they belong to').toEqual(['ui/bg/space', 'ui/shop/crate']);
});

test('every screen is opened, or part of another one', () => {
  // Files that map paths to imports. They name each screen just to make it loadable, which doesn't
  // open it, so their text is left out below.
  const lists = [...code].filter(([, text]) => /: \(\) => import\(/.test(text)).map(([file]) => file);
  const names = new Set<string>();
  // `but` is the file's own name: a screen that mentions itself isn't opened by that.
  const note = (text: string, but = '') => {
    // Takes the last part of a quoted path, with or without `.layout`: 'a/b/Shop.layout' notes
    // Shop. The brace in front allows for names that follow an inserted value in a template.
    for (const [, name] of text.matchAll(/(?<=['"`/}])(\w+)(?=(?:\.layout)?['"`])/g)) if (name !== but) names.add(name);
  };
  for (const [file, text] of code) if (!lists.includes(file)) note(text, basename(file).split('.')[0]);
  // Tables can name screens as well; as JSON their strings stand in quotes that the same pattern
  // finds.
  note(JSON.stringify(tables));
  // Only the last part of the path is compared, so screens of the same name in different folders
  // count as opened together.
  const closed = Object.keys(prefabs).filter((path) => !names.has(basename(path)));
  expect(closed, 'nothing opens them: no code or table names them').toEqual([]);
});

test('the guides name files and screens that are there', () => {
  const guides = ['README.md', ...readdirSync(join(project, 'docs')).map((file) => `docs/${file}`)];
  const gone = guides.flatMap((guide) => {
    const text = readFileSync(join(project, guide), 'utf8');
    // A path is checked only if it fills its backticks completely and begins with one of these
    // folders; folders pass like files.
    const files = text.match(/(?<=`)(?:art|content|docs|server|src|test|tools)\/[\w./-]+(?=`)/g) ?? [];
    // Paths of screens are found anywhere in the text and must be keys of `prefabs`, not files.
    const screens = text.match(/(?:mainScene|public)\/prefabs\/[\w/]+/g) ?? [];
    const missing = [
      ...files.filter((file) => !existsSync(join(project, file))),
      ...screens.filter((path) => !(path in prefabs)),
    ];
    return missing.map((name) => `${guide}: ${name}`);
  });
  expect(gone, 'say what they are called now').toEqual([]);
});
