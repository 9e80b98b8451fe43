/*
 * Checks the layouts of screens against the code that uses them, without playing any. Each prefab
 * is built into a tree of nodes, and the source text of its classes, which JavaScript gives when a
 * class is turned into a string, is searched for names of nodes, components and rows. Helpers
 * return lists of plain sentences, where an empty list means no fault, so one run reports
 * everything together. Because the search goes by patterns, code written in another form than they
 * expect goes unchecked.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { tables } from '../../content/index';
import { texts } from '../../content/languages/index';
import { Reminder } from '../data/reminders/Reminder';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { Label } from '../engine/text/Label';
import { RichText } from '../engine/text/RichText';
import { Button } from '../engine/ui/Button';
import { AppMain } from '../foundation/AppMain';
import { i18nLabel } from '../foundation/i18n/i18nLabel';
import { CodeLanguageCfg } from '../foundation/i18n/LanguageTable';
import '../foundation/i18n/compiled';
import type { Piece } from '../foundation/layout/pieces';
import { neverOpened } from '../foundation/loader/LoaderManager';
import { Thor } from '../foundation/ui/Thor';
import { ScrollViewE } from '../foundation/widgets/lists/ScrollViewE';
import { devTexts } from './dev/devTexts';
import { prefabs } from './prefabs';
import { services } from './services';

/**
 * Keys from three sources: the game's texts, those of the dev screens and those built into the
 * code, which come as pairs of key and text.
 */
const knownTexts = new Set([texts, devTexts, Object.fromEntries(CodeLanguageCfg.cnInt.data)].flatMap(Object.keys));

/** Widgets whose cells were looked at already. */
const seen = new Set<Piece>();

test('in every screen, each name, component and row that code uses stands in its layout, once, each touch handler has its node, each key its text', async () => {
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables });
  const roots = await Promise.all(Object.values(prefabs).map(async (load) => (await load()).default()));
  // One widget can stand in many screens and would bring the same sentence each time; the set
  // keeps one.
  expect([...new Set(roots.flatMap(faultsIn))]).toEqual([]);
}, 120_000);

test('nothing that must be read is smaller than 16: on a phone that is 8 points', async () => {
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables });
  const small = await Promise.all(
    Object.entries(prefabs)
      .filter(([path]) => !path.startsWith('testScene/'))
      .map(async ([path, load]) => smallTexts((await load()).default()).map((text) => `${path}: ${text}`)),
  );
  expect(small.flat(), 'a small icon takes a width and a height, no scale').toEqual([]);
}, 120_000);

test('every path in code and tables leads to a screen', () => {
  const source = fileURLToPath(new URL('..', import.meta.url));
  // Tests are left out, so a path that stands in a test alone is not looked for.
  const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => readFileSync(`${source}/${file}`, 'utf8'));
  // Finds whole quoted paths such as 'shop/prefabs/main', with the quotes left off. A path put
  // together from parts at run time is not seen.
  const named = [...code, JSON.stringify(tables)].flatMap(
    (text) => text.match(/(?<=['"`])\w+\/prefabs\/[\w/]*\w(?=['"`])/g) ?? [],
  );
  // `neverOpened` counts as known though it need not be among the prefabs.
  const known = new Set([...Object.keys(prefabs), neverOpened]);
  const unknown = [...new Set(named)].filter((path) => !known.has(path) && !path.startsWith('testScene/'));
  expect(unknown, "add them to the index.ts of their screen's folder").toEqual([]);
});

/** The cells of lists included. */
function smallTexts(root: Node, scale = 1): string[] {
  // Multiplies the scales from the node up to the root, then by `scale`, which stands for what
  // lies above a cell. Size 20 on a node of 0.9 in a cell of 0.8 gives 14.4 and is reported.
  const scaleOf = (node: Node): number => node.scaleY * (node.parent ? scaleOf(node.parent) : scale);
  const texts = [...root.getComponentsInChildren(Label), ...root.getComponentsInChildren(RichText)]
    .map(({ node, fontSize }) => ({ node, size: fontSize * scaleOf(node) }))
    .filter(({ size }) => size < 15.5)
    .map(({ node, size }) => `${node.parent?.name} ${node.name} ${size.toFixed(1)}`);
  const cells = root.getComponentsInChildren(ScrollViewE);
  return [
    ...texts,
    ...cells.flatMap(({ itemPrefab, cellScale }) => (itemPrefab ? smallTexts(itemPrefab(), cellScale) : [])),
  ];
}

function faultsIn(root: Node): string[] {
  const cells = root.getComponentsInChildren(ScrollViewE).flatMap(({ itemPrefab }) => {
    if (!itemPrefab || seen.has(itemPrefab)) return [];
    // Marked before going down, so a cell whose own list uses the same cell again does not lead
    // round in circles.
    seen.add(itemPrefab);
    return faultsIn(itemPrefab());
  });
  return [
    ...cells,
    ...root.getComponentsInChildren(Thor).flatMap(faultsOf),
    ...missingTexts(root),
    ...missingDots(root),
  ];
}

function missingDots(root: Node): string[] {
  // The search covers what lies below the Reminder's node, so a badge beside it does not count.
  const badges = root.getComponentsInChildren(Reminder).filter(({ node }) => !node.find('ReminderBadge'));
  return badges.map(({ node }) => `${root.name}: ${node.name} has a Reminder, but no redDot() below it`);
}

function missingTexts(root: Node): string[] {
  // Before any language is applied the label's string is still the key itself. Empty ones are
  // skipped, since code fills them later.
  const keys = root.getComponentsInChildren(i18nLabel).map((label) => label.string);
  return keys.filter((key) => key && !knownTexts.has(key)).map((key) => `${root.name} shows ${key}, which has no text`);
}

/** The component that a list fills its cells by, where it names one. */
function missingRows(screen: Thor): string[] {
  // From `_list.$ScrollViewE.initScrollview(rows, 'unitRow')` it takes `_list` and `unitRow`. The
  // row must be given as a quoted name after a comma.
  const lists = /(_\w+)\.\$ScrollViewE\.initScrollview\([^;]*?, ["'](\w+)["']/g;
  return [...classesOf(screen).join('\n').matchAll(lists)].flatMap(([, name, row]) => {
    const list = screen.$ui[name]?.getComponent(ScrollViewE);
    const cell = list?.itemPrefab?.();
    // A list without a cell gives no fault here; a missing node is reported through `usesOf`.
    return !cell || cell.getComponentsInChildren(row).length
      ? []
      : [`the cells of ${name} in ${screen.className} hold no ${row}`];
  });
}

function faultsOf(screen: Thor): string[] {
  const type = screen.constructor as typeof Component;
  const names = namesBelow(screen.node);
  // A name is a repeat when its first place is not its own; with three of a kind the set still
  // names it once.
  const twice = new Set(names.filter((name, index) => names.indexOf(name) !== index));
  // "ClickAll" is the screen itself, whatever is touched on it.
  const handled = ['ClickAll', ...names.map((name) => name.charAt(1).toUpperCase() + name.slice(2))];
  const deaf = handlersOf(screen).filter((handler) => {
    // `_onTouchEnd` leaves an empty name, which passes: it belongs to the screen's own node.
    // Methods of another form give no name and pass too.
    const [, node] = /^_on(.*)Touch(Start|Move|End|Cancel|Long)$/.exec(handler) ?? [];
    return node && !handled.includes(node);
  });
  return [
    ...[...twice].map((name) => `${type.name} has two nodes ${name}`),
    ...deaf.map((handler) => `${type.name} has no node for ${handler}`),
    ...idleButtons(screen).map((name) => `nothing in ${type.name} hears ${name}`),
    ...usesOf(screen).flatMap(([name, component]) => missing(screen, name, component)),
    ...missingRows(screen),
  ];
}

/** Buttons without a handler for any touch. Those of a row, which have numbers, get theirs from the screen's code. */
function idleButtons(screen: Thor): string[] {
  // Handlers that Thor itself brings count as well, so a button served by the base is not called
  // idle.
  const methods = [...Object.getOwnPropertyNames(Thor.prototype), ...handlersOf(screen)];
  // `_btnGrow` is heard by any method that starts with `_onBtnGrowTouch`, whatever the kind of
  // touch.
  const hears = (name: string) => methods.some((method) => method.startsWith(`_onB${name.slice(2)}Touch`));
  return namesBelow(screen.node).filter(
    (name) => /^_btn\w*\D$/.test(name) && isButton(screen.$ui[name]) && !hears(name),
  );
}

/** The others have events of their own. */
const isButton = (node: Node) =>
  Boolean(node.getComponent(Button)) && !['Toggle', 'HeldButton', 'Thor'].some((name) => node.getComponent(name));

/** `$ui._labName.$Label` in the code of a screen and its bases, also where `_labName` was taken out of `$ui` before. */
function usesOf(screen: Thor): [name: string, component?: string][] {
  const code = classesOf(screen).join('\n');
  // Code that writes `_name?.` even once is taken to expect that the node can be missing, and the
  // name is then dropped from every check of uses.
  const mayLack = (name: string) => code.includes(`${name}?.`);
  // Gathers the names from `const { _a, _b } = this.$ui`, for the whole class and not method by
  // method.
  const taken = [...code.matchAll(/\{([^{}]*)\} = this\.\$ui\b/g)].flatMap(([, names]) => names.match(/\b_\w+/g) ?? []);
  // A component followed by `?.` or ` ??` may be absent: the pattern then keeps the node's name
  // and drops the component.
  const uses = [...code.matchAll(/(\$ui\.|(?<![\w.]))(_\w+)(?:\.\$(\w+)\b(?! \?\?|\?\.))?/g)]
    .filter(([, ui, name, component]) => ui || (component && taken.includes(name)))
    .map(([, , name, component]): [string, string?] => [name, component]);
  return [...taken.map((name): [string] => [name]), ...uses].filter(([name]) => !mayLack(name));
}

function missing(screen: Thor, name: string, component: string | undefined): string[] {
  const node = screen.$ui[name];
  const what = `${screen.className} uses ${name}${component ? `.$${component}` : ''}`;
  // A missing node is a fault with or without a component; a missing component is one where the
  // code names it.
  return !node || (component && !node.getComponent(component)) ? [what] : [];
}

/** What a nested component holds is its own. */
function namesBelow(parent: Node): string[] {
  // The node of a nested Thor gives its own name, but the search stops there, so the same name
  // inside two rows is no repeat.
  return parent.children.flatMap((node) => [
    ...(node.name.startsWith('_') ? [node.name] : []),
    ...(node.getComponent('Thor') ? [] : namesBelow(node)),
  ]);
}

/** Those that the screen brings itself, not the ones that every screen has. */
function handlersOf(screen: Thor): string[] {
  // Constructors, getters and plain methods come along; callers pick out handlers by their names.
  return classesOf(screen).flatMap((type) => Object.getOwnPropertyNames(type.prototype));
}

/** The screen's class and its bases up to the one that all share. */
function classesOf(screen: Thor): (typeof Component)[] {
  const classes: (typeof Component)[] = [];
  // Goes from the class itself up to Thor, which is left out. A plain Thor gives an empty list,
  // and a class not derived from Thor would never meet the end.
  for (let type = screen.constructor; type !== Thor; type = Object.getPrototypeOf(type)) {
    classes.push(type as typeof Component);
  }
  return classes;
}
