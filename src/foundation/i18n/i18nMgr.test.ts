/*
 * Checks how i18nMgr turns a key and its parameters into a text, and how tables, a change of
 * language and live labels act on that. The manager is shared by all the tests, so each one begins
 * with a new device, the English table merged in again and English chosen. Most tests hand their
 * tables over directly; the last one fetches them through LoaderManager from a faked device.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { device, NodeDevice, setDevice } from '../../engine/device';
import { game } from '../../engine/Game';
import { parseRich } from '../../engine/text/richMarkup';
import { AppMain } from '../AppMain';
import { text } from '../layout/pieces';
import { LoaderManager } from '../loader/LoaderManager';
import { AppConst } from '../settings/AppConst';
import { escapeText } from './escapeText';
import { i18nMgr } from './i18nMgr';
import type { LanguageTable } from './LanguageTable';

/**
 * The cast lets a test name a language that the type doesn't know, such as FR.
 */
const table = (language: string, texts: Record<string, string>) =>
  ({ topName: '', twoName: '', head: ['id', language], data: Object.entries(texts) }) as LanguageTable;

// Later tests overwrite `friend` with 'pal' and 'mate'; merging the table again brings the text
// back.
beforeEach(() => {
  setDevice(new NodeDevice());
  i18nMgr.addLanguageJson(
    table('EN', {
      friend: 'friend',
      hello: 'Hello {0}, #0 and {1}!',
      all: '{n}|{n}',
      colour: '<color=#0a0b0c>#0</color> <color = #1>{1}</color>',
      nested: 'My <LAN>friend</LAN>, <LAN>nobody</LAN>',
      price: '￥{0}',
      lines: 'a\\nb',
      endless: 'x<LAN>endless</LAN>',
      blank: '',
    }),
  );
  i18nMgr.setLanguage('en');
});
// AppConst outlives a test, so the price test would otherwise change the currency for those after
// it.
afterEach(() => {
  AppConst.PAY_USE_USD = false;
});

// A key without a text shows itself. Inserted values aren't searched for placeholders again, so
// '{1}' stays as it is, and the first {n} takes all the parameters while the second is left. In
// `colour`, #0a0b0c isn't taken for #0 followed by letters.
test.each([
  ['nothing', ['a'], 'nothing'],
  ['hello', ['Bo', 2], 'Hello Bo, Bo and 2!'],
  ['hello', ['{1}', '#0 $&'], 'Hello {1}, {1} and #0 $&!'],
  ['hello', ['<LAN>friend</LAN>', ''], 'Hello friend, friend and !'],
  ['all', ['a', 'b', 'c'], 'abc|{n}'],
  ['colour', ['A', 'B'], '<color=#0a0b0c>A</color> <color = #1>B</color>'],
  ['nested', [], 'My friend, nobody'],
  ['lines', [], 'a\nb'],
  ['blank', [], ''],
])('%s with %j', (key, params, text) => {
  expect(i18nMgr._getLabel(key, params)).toBe(text);
});

// Only the sign changes; the number 6 isn't converted.
test('prices show in the currency of the build', () => {
  AppConst.PAY_USE_USD = true;
  expect(i18nMgr._getLabel('price', [6])).toBe('$6');
});

// The pattern leaves open how many rounds are resolved before the key itself is shown.
test('a text that names itself ends', () => {
  expect(i18nMgr._getLabel('endless')).toMatch(/^x+endless$/);
});

test('what a player typed shows as typed, in a parameter and in rich text', () => {
  for (const typed of ['<b>#0{0}{n}', '<LAN>friend</LAN>', 'LAN.friend', '&lt;', '<color=#ff0000>red</color>']) {
    const label = i18nMgr._getLabel('hello', [escapeText(typed), 'you']);
    const parts = parseRich(label);
    // A single part means that the parser found no tag in what was typed.
    expect(parts).toHaveLength(1);
    expect((parts[0] as { text: string }).text.replaceAll('\u2060', '')).toBe(`Hello ${typed}, ${typed} and you!`);
    // Escaping twice adds nothing, because a sign that already has the joiner behind it is passed
    // over.
    expect(escapeText(escapeText(typed))).toBe(escapeText(typed));
  }
  expect(escapeText('LAN.friend').startsWith('LAN.')).toBe(false);
});

test('a change of language is kept and redraws what is live', () => {
  const drawn: string[] = [];
  const label = { _resetValue: () => drawn.push(i18nMgr._getLabel('friend')) };
  i18nMgr._addOrDelLabel(label, true);
  i18nMgr.setLanguage('vi');
  i18nMgr.addLanguageJson(table('VI', { friend: 'bạn' }));
  i18nMgr.setLanguage('vi');
  i18nMgr.reloadLabel();
  i18nMgr._addOrDelLabel(label, false);
  i18nMgr.setLanguage('en');
  // The first entry precedes the Vietnamese text, the second follows it. A third would mean that
  // the removed label was still redrawn by the return to English.
  expect(drawn).toEqual(['friend', 'bạn']);
  expect(device.storage.getItem('cur_language')).toBe('en');
});

test('a label without a key shows what its layout wrote', () => {
  const node = text('price', { text: '0' })();
  // i18nLabel writes the text of a key only once it is loaded, so the node joins the scene first.
  game.root.addChild(node);
  // The first key saves '0' before writing over it, the empty one puts it back, and the third
  // saves it anew.
  const shown = ['friend', '', 'friend'].map((key) => {
    node.$i18nLabel.init(key);
    return node.$Label.string;
  });
  node.destroy();
  expect(shown).toEqual(['friend', '0', 'friend']);
});

test('tables of other languages and malformed ones change nothing that was there', () => {
  expect(i18nMgr.addLanguageJson(table('FR', { friend: 'ami' }))).toBeUndefined();
  // The null entry makes the result false, yet the pair ahead of it is merged.
  expect(i18nMgr.addLanguageJson({ ...table('EN', {}), data: [['friend', 'pal'], null] } as never)).toBe(false);
  expect(i18nMgr._getLabel('friend')).toBe('pal');
});

test('tables that lie beside the client as files are merged; one that fails to come is told', async () => {
  const files: Record<string, unknown> = {
    'bundle.json': {},
    'i18n/label/index.json': ['i18n/label/more', 'i18n/label/notes'],
    'i18n/label/more.json': table('EN', { friend: 'mate' }),
    'i18n/label/notes.json': { author: 'somebody' },
  };
  const machine = new NodeDevice();
  machine.fetch = async (url) => {
    // Looked up at each request, so deleting an entry later turns its answer into a 404.
    const file = files[url.replace('/bundles/resources/', '')];
    return new Response(JSON.stringify(file), { status: file ? 200 : 404 });
  };
  setDevice(machine);
  AppMain.use({ Loader: () => LoaderManager.getInstance() });
  const progress = vi.fn();
  const done = vi.fn();
  await i18nMgr.loadLanguageCfg(progress, done);
  // The notes hold no table but still count as a loaded file, hence 2 of 2.
  expect([i18nMgr._getLabel('friend'), progress.mock.lastCall]).toEqual(['mate', [2, 2]]);
  expect(done).toHaveBeenCalledWith(null, [expect.anything(), expect.anything()]);

  delete files['i18n/label/index.json'];
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  await i18nMgr.loadLanguageCfg(progress, done);
  // Without the index there is no list of files, so `done` gets the error and an empty result.
  expect(done).toHaveBeenLastCalledWith(expect.any(Error), []);
  expect(error.mock.lastCall![0]).toContain('err = ');
});
