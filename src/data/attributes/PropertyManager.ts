import { once } from 'es-toolkit';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { ownNames } from '../../foundation/tools/ownNames';
import { equipAttributes, toCamelCase, toSnakeCase, unitAttributes } from './attrKeys';

/** The attributes that are whole numbers; every other one is a fraction, shown in per cent. */
export const ItemAttrConst = ownNames('hp_max', 'speed', 'atk', 'def');

export const ItemAttrConstPer = ownNames(
  'hp_max_per',
  'hit_rate',
  'atk_per',
  'def_break_per',
  'skill_dam_per',
  'crit_rate',
  'crit_ratio',
  'holy_dam_per',
  'block_per',
  'def_per',
  'speed_per',
  'res',
  'dodge_magic',
  'dam_zs_per',
  'dam_fs_per',
  'dam_ms_per',
  'dam_ck_per',
  'dam_yx_per',
  'dam_pvp_per',
  'res_pvp_per',
  'crit_res',
  'hit_magic',
  'res_dot',
  'dam',
  'cure',
  'be_cure',
  'dam_s',
  'dam_p',
  'res_s',
  'res_p',
);

/** Display texts by attribute; the order of the keys is the order of display. */
export type AttrTexts = Record<string, string>;

/** Names, pictures and value texts of attributes. */
export class PropertyManager {
  static readonly getInstance = once(() => new PropertyManager());

  readonly IconStr = '$bundleRes/public/preload/property/';
  /** Filled by the attribute request of a unit. */
  readonly propertyShowData = emptyTexts(unitAttributes);
  readonly equipShowData = emptyTexts(equipAttributes);

  /** An attribute's key is the language key of its name. */
  getPropertyText(attr: string): string {
    return attr;
  }

  /** "atk" and "atk_per" share one picture. */
  getPropertyIcon(attr: string): string {
    return this.IconStr + attr.replace(/_per|Per/g, '');
  }

  /** A value as tables hold it: ten-thousandths, but for the whole numbers. */
  getDatasByAttrRate(attr: string, value: unknown): string {
    return valueText(attr, value, -2);
  }

  /** A value as the server's attribute reply holds it: 0.25 is a quarter. */
  getDatasByAttrRate_pro(attr: string, value: unknown): string {
    return valueText(attr, value, 2);
  }

  /** The texts of both scales as players read them: 87,714 or 12.5%. */
  shownValue(attr: string, value: unknown): string {
    return inThousandsIfWhole(this.getDatasByAttrRate(attr, value));
  }

  shownShare(attr: string, value: unknown): string {
    return inThousandsIfWhole(this.getDatasByAttrRate_pro(attr, value));
  }

  /** To the name that the server uses: "hp_max" is "hpMax". */
  toUpperCase(attr: string): string {
    return toCamelCase(attr);
  }

  toLowerCase(attr: string): string {
    return toSnakeCase(attr);
  }

  toUpperCase1(attr: string): string {
    return toSnakeCase(attr);
  }

  /** Asks the server for the attributes of the first id; kind 1 is a unit, 2 an equipment. */
  GetAllTypeProperty(ids: (string | number)[], kind: number, callback: (texts: AttrTexts) => void): void {
    AppMain.Invoke.Net.request('game.attrHandler.getAttr', { ids }, ({ code, result }) => {
      if (code !== 200 || !result.attrList.length) return;
      const [{ attr }] = result.attrList;
      if (kind === 1) callback(this.unitTexts(attr));
      if (kind === 2) callback(this.equipTexts(attr));
    });
  }

  private unitTexts(attr: Record<string, number>): AttrTexts {
    for (const key of Object.keys(this.propertyShowData)) {
      const value = Math.max(0, attr[toCamelCase(key)] ?? 0);
      this.propertyShowData[key] = this.getDatasByAttrRate_pro(key, value.toFixed(4));
    }
    return this.propertyShowData;
  }

  private equipTexts(attr: Record<string, number>): AttrTexts {
    const texts: AttrTexts = {};
    for (const [key, value] of Object.entries(attr)) {
      const name = toSnakeCase(key);
      if (value > 0) texts[name] = this.getDatasByAttrRate_pro(name, value.toFixed(4));
    }
    return texts;
  }
}

function emptyTexts(attrs: readonly string[]): AttrTexts {
  return Object.fromEntries(attrs.map((attr) => [attr, '']));
}

function valueText(attr: string, value: unknown, places: number): string {
  const number = Number(value);
  if (!number) return '0.0%';
  if (Object.hasOwn(ItemAttrConst, attr)) return String(Math.round(number));
  return `${movePoint(number, places).toFixed(1)}%`;
}

const inThousandsIfWhole = (text: string) => (text.endsWith('%') ? text : inThousands(Number(text)));

/** Times a power of ten as on paper: 0.07 * 100 would be a little more than 7. */
function movePoint(number: number, places: number): number {
  const [digits, exponent = 0] = String(number).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
