/*
 * Checks the translated texts against one another and against the source code that uses them.
 * Texts from the content tables, the dev texts and the loading screen's compiled tables are merged
 * into one map, which most of the tests share. The first group looks for missing translations,
 * differing placeholders, broken tags and repeated keys. The last two tests read source files as
 * plain text and find keys by regular expression, without running that code.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { devTexts } from '../../src/app/dev/devTexts';
import '../../src/foundation/i18n/compiled';
import { login } from '../../src/foundation/i18n/compiled/login';
import { CodeLanguageCfg } from '../../src/foundation/i18n/LanguageTable';
import { firstLetters } from '../../src/foundation/page/firstLetters';
import { tables } from '../index';
import { texts, textTables } from './index';
import type { Text } from './texts';

const here = import.meta.dirname;
const source = `${here}/../../src`;

/** The loading screen's texts come before the tables and stand in the client alone. */
const compiled = ['cnInt', 'enInt', 'viInt'].map((name) => new Map(CodeLanguageCfg[name].data));
/**
 * On a shared key the later source wins: dev texts replace table texts, and the compiled ones on
 * the next line replace both.
 */
const all: Record<string, Text> = { ...texts, ...devTexts };
// A key absent from the second or third table becomes an empty string, so the all-or-none test
// reports it.
for (const key of compiled[0].keys()) all[key] = compiled.map((table) => table.get(key) ?? '') as Text;

const rowsThat = (isBroken: (text: Text) => boolean) => Object.keys(all).filter((key) => isBroken(all[key]));
/** Parameters, colours, and the sign that builds turn into their own currency's. */
const markers = (text: string) => [...new Set(text.match(/\{\w+\}|<LAN>|<color=\w*#?\w+>|[￥¥]/g))].sort().join();

/** Tags that are left open, or closed without having been opened; "</c>" closes a colour, too. */
const isUnbalanced = (text: string) => {
  // A stack of open tags: "<color=#fff>a</c>" pushes and pops "color" and passes, while
  // "<b><i></b>" pops "i" where "b" is due and fails. A closing tag on an empty stack fails too.
  const open: string[] = [];
  for (const [markup, slash, name] of text.matchAll(/<(\/?)(\w+)[^<>]*>/g)) {
    if (markup.endsWith('/>')) continue;
    const tag = name === 'c' ? 'color' : name;
    if (!slash) open.push(tag);
    else if (open.pop() !== tag) return true;
  }
  return open.length > 0;
};

describe('texts', () => {
  it('answer every key that the client asks for', () => {
    const asked = readFileSync(`${here}/clientKeys.txt`, 'utf8').trim().split('\n');
    expect(asked.filter((key) => !all[key])).toEqual([]);
  });

  it('in English need few letters that don’t come with the page, and those have a font of their own', () => {
    const ranges = firstLetters.replace(/(U\+)?(\w{4})/g, '\\u$2').replaceAll(',', '');
    const others = new RegExp(`[^\\n${ranges}]`, 'g');
    const asked = Object.values(texts).flatMap(([, english]) => english.match(others) ?? []);
    expect([...new Set(asked)].sort()).toEqual(['›', '◆', '￥']);
  });

  it('are there in all languages or in none', () => {
    const publicationLines = /^cnInt_gameInfo([6-9]|10)$/;
    const missing = rowsThat((text) => text.some((one) => !one) && text.some((one) => one));
    expect(missing.filter((key) => !publicationLines.test(key))).toEqual([]);
  });

  it('take the same parameters, colours and currency in all languages', () => {
    // Markers are deduplicated and sorted, so word order may differ: "{2} {0} {1}" and "{2} {1}
    // {0}" count as equal.
    expect(rowsThat((text) => new Set(text.map(markers)).size > 1)).toEqual([]);
  });

  it('close their rich-text tags', () => {
    expect(rowsThat((text) => text.some(isUnbalanced))).toEqual([]);
  });

  it('stand in one table only', () => {
    // Read from the separate tables, because one merged object can't hold a key twice.
    const keys = Object.values(textTables).flatMap((table) => Object.keys(table));
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });
});

it('every language key in the code has its text', () => {
  // 'key', "LAN.key", <LAN>key</LAN>, or the beginning of a key that goes on: 'key' + n, `key${n}`
  const byName = /['"`>.]((?:\d_(?:[A-Za-z]\w*|\d{4,6})|(?:cnInt|ui|dev)_\w+))(?:['"`<](\s*\+)?|(\$\{))/g;
  // Captures in the same order as the pattern above, so one loop can take the matches of both.
  const byUse =
    /(?:i18nShow|i18nLabel\.init|_getLabel|asToastPrefab\.show)\(\s*['"`]([^'"`$]+)(?:['"`](\s*\+)?|(\$\{))/g;
  const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => [file, readFileSync(`${source}/${file}`, 'utf8')] as const);
  const known = Object.keys(all);
  const unknown: string[] = [];
  for (const [file, text] of code) {
    for (const [, key, plus, brace] of [...text.matchAll(byName), ...text.matchAll(byUse)]) {
      // A key that goes on needs only some known key with that beginning; a complete one must
      // exist exactly.
      const isThere = plus || brace ? known.some((one) => one.startsWith(key)) : key in all;
      if (!isThere) unknown.push(`${key} in ${file}`);
    }
  }
  // 'port_noDice': begins like other keys, and is no name that tables or the code itself know.
  const beginnings = new Set(known.map((key) => key.split('_')[0]));
  const names = new Set([...Object.keys(tables), ...(JSON.stringify(tables).match(/\w+/g) ?? [])]);
  for (const [, text] of code) for (const [name] of text.matchAll(/(?<!['"`\w])[a-z]\w*_\w+/gi)) names.add(name);
  const withOwnNames = /^(sdk|engine|battle\/stage)\/|^foundation\/Constants/;
  for (const [file, text] of code.filter(([name]) => !withOwnNames.test(name))) {
    // The lazy inner group stops at the first underscore, so 'port_noDice' yields "port",
    // comparable with the beginnings collected above.
    for (const [, key, beginning] of text.matchAll(/'(([a-z]\w*?)_\w+)'/gi)) {
      if (beginnings.has(beginning) && !(key in all) && !names.has(key)) unknown.push(`${key} in ${file}`);
    }
  }
  expect([...new Set(unknown)], 'write them in a file of content/languages/').toEqual([]);
});

it('what the login screens say is compiled into the client', () => {
  const screens = readdirSync(`${source}/net/login`).filter((file) => !file.startsWith('createRole'));
  const code = screens.map((file) => readFileSync(`${source}/net/login/${file}`, 'utf8')).join('');
  const keys = code.match(/(?<=')(?:ui|\d)_\w+(?=')/g) ?? [];
  // Without this, a pattern that found nothing would let the next check pass on an empty list.
  expect(keys.length).toBeGreaterThan(20);
  expect(keys.filter((key) => !(key in login))).toEqual([]);
});
