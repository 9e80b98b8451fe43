import { assets } from '../../engine/assets/assets';
import type { RawAsset } from '../../engine/assets/kinds';
import type { Sprite } from '../../engine/draw/Sprite';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../AppMain';
import { errorText } from '../errorLog';
import { AppConst } from '../settings/AppConst';
import { logger } from '../tools/logger';
import { StorageEx } from '../tools/StorageEx';
import { CodeLanguageCfg, EnumLanguage, type Language, type LanguageTable } from './LanguageTable';

export { EnumLanguage, type Language };

/** What the live labels and pictures do when the language changes. */
export interface Localised {
  _resetValue(): void;
}

const storageKey = 'cur_language';
const labelFolder = 'i18n/label';
/** The row of a table that names itself would never end. */
const deepestNesting = 8;

/** A colour code, whose "#" is no marker; "#0" to "#9"; "{0}", "{1}" ...; "{n}" for all parameters. */
const markers = /color\s*=\s*#|#(\d)|\{(\d+)\}|\{n\}/g;
const nestedKeys = /<LAN>([^<>]*)<\/LAN>/g;
const prefix = 'LAN.';

/** What may be a key or any other text is written `LAN.key` where it is one. */
export const isKey = (text: string): boolean => text.startsWith(prefix);
export const keyOf = (text: string): string => (isKey(text) ? text.slice(prefix.length) : text);
const nestKey = (param: string | number): string | number =>
  typeof param === 'string' && isKey(param) ? `<LAN>${param}</LAN>` : param;

/** Texts by language key, in the player's language. */
export class i18nMgr {
  private static language: Language | '' = '';
  private static readonly texts = new Map<Language, Map<string, string>>();
  private static readonly labels = new Set<Localised>();
  private static readonly sprites = new Set<Localised>();
  /** The running game has the texts of one language; the config brings those of another. */
  static bringTexts: ((language: Language) => Promise<void>) | undefined;

  /** The player's language; the first lookup fixes it for good. */
  static checkInit(): Language {
    if (!i18nMgr.language) {
      const stored = StorageEx.getString(storageKey);
      i18nMgr.language = isLanguage(stored) ? stored : AppConst.DEFAULT_LANGUAGE;
      StorageEx.set(storageKey, i18nMgr.language);
    }
    return i18nMgr.language as Language;
  }

  /** Empty before the first lookup. */
  static getLanguage(): Language | '' {
    return i18nMgr.language;
  }

  /** Labels show keys until the texts are there. */
  static setLanguage(language: Language): void {
    if (language === i18nMgr.language) return;
    i18nMgr.language = language;
    StorageEx.set(storageKey, language);
    i18nMgr.reloadLabel();
    i18nMgr.reloadSprite();
    i18nMgr.bringTexts?.(language).catch((error) => logger.error(`no texts for ${language}: ${errorText(error)}`));
  }

  /** Merges the tables that are compiled into the client. */
  static addCodeLanguageCfg(): void {
    for (const table of Object.values(CodeLanguageCfg)) i18nMgr.addLanguageJson(table);
  }

  /** Merges the tables that a package carries as files of its own, beside the compiled ones and those of the config. */
  static async loadLanguageCfg(
    onProgress: (finished: number, total: number) => void,
    onDone: (error: unknown, files: RawAsset[]) => void,
  ): Promise<void> {
    const { Loader } = AppMain.Invoke;
    const files: RawAsset[] = [];
    try {
      const paths = await (await assets.loadBundle('resources')).list(labelFolder);
      for (const path of paths) {
        const file = await Loader.load('raw', `${path}.json`);
        const table = JSON.parse(new TextDecoder().decode(file.bytes)) as Partial<LanguageTable>;
        if (table.head && table.data) i18nMgr.addLanguageJson(table as LanguageTable);
        Loader.letGo(file);
        onProgress(files.push(file), paths.length);
      }
    } catch (error) {
      logger.error(`err = ${errorText(error)}`);
      onDone(error, []);
      return;
    }
    onDone(null, files);
  }

  /** True after a merge, false for a malformed table (its rows up to the fault stay), nothing for another language. */
  static addLanguageJson(table: LanguageTable): boolean | undefined {
    try {
      const language = EnumLanguage[table.head[1]];
      if (!language) return undefined;
      const texts = i18nMgr.textsOf(language);
      for (const [key, text] of table.data) {
        texts.set(key, (text ?? '').replaceAll('\\n', '\n').replaceAll('\\r', '\r'));
      }
      return true;
    } catch {
      return false;
    }
  }

  /**
   * The text of a key with its parameters put in; a parameter may itself be a key, as `LAN.key`, or hold some, each as
   * `<LAN>key</LAN>`. A key without a row comes back as it is. Texts written by players go through `escapeText` first.
   */
  static _getLabel(key: string, params: readonly (string | number)[] = []): string {
    i18nMgr.checkInit();
    const text = i18nMgr.resolve(key, params.map(nestKey), 0);
    return AppConst.PAY_USE_USD && text !== key ? text.replace(/[￥¥]/g, '$$') : text;
  }

  /** Every key that has a text in the player's language. */
  static getKeys(): string[] {
    i18nMgr.checkInit();
    return [...(i18nMgr.texts.get(i18nMgr.language as Language)?.keys() ?? [])];
  }

  static _getSprite(name: string, sprite: Sprite, onDone?: () => void): void {
    AppMain.Invoke.Loader.loadSpriteFrame(i18nMgr.pathOfPicture(name), sprite, onDone);
  }

  /** Where the picture lies that the player's language has under this name. */
  static pathOfPicture(name: string): string {
    return `i18n/sprite/${i18nMgr.checkInit()}/${name}`;
  }

  static _addOrDelLabel(label: Localised, add: boolean): void {
    if (add) i18nMgr.labels.add(label);
    else i18nMgr.labels.delete(label);
  }

  static _addOrDelSprite(sprite: Localised, add: boolean): void {
    if (add) i18nMgr.sprites.add(sprite);
    else i18nMgr.sprites.delete(sprite);
  }

  static reloadLabel(): void {
    for (const label of i18nMgr.labels) label._resetValue();
  }

  static reloadSprite(): void {
    for (const sprite of i18nMgr.sprites) sprite._resetValue();
  }

  private static textsOf(language: Language): Map<string, string> {
    let texts = i18nMgr.texts.get(language);
    if (!texts) {
      texts = new Map();
      i18nMgr.texts.set(language, texts);
    }
    return texts;
  }

  private static resolve(key: string, params: readonly (string | number)[], depth: number): string {
    const text = i18nMgr.texts.get(i18nMgr.language as Language)?.get(key);
    if (text === undefined || depth > deepestNesting) return key;
    return putIn(text, params).replace(nestedKeys, (_, nested: string) =>
      i18nMgr.resolve(keyOf(nested), [], depth + 1),
    );
  }
}

/** Each parameter goes in once: what it holds is not searched for markers. */
function putIn(text: string, params: readonly (string | number)[]): string {
  let joined = false;
  return text.replace(markers, (marker: string, short?: string, long?: string) => {
    if (marker === '{n}') {
      if (joined) return marker;
      joined = true;
      return params.join('');
    }
    const index = short ?? long;
    const param = index === undefined ? marker : (params[Number(index)] ?? marker);
    return typeof param === 'number' ? inThousands(param) : param;
  });
}

function isLanguage(code: string): code is Language {
  return Object.values<string>(EnumLanguage).includes(code);
}
