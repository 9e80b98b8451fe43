import { sumBy } from 'es-toolkit';
import { equipAttributes, toCamelCase, toSnakeCase } from '../data/attrKeys';
import type { ConfigManager } from '../foundation/config/ConfigManager';
import type { AttrEntry, ChipData, EquipData } from '../net/protocol';

/** Where the rules read their tables: the client's ConfigManager, or the server's own. */
export type Tables = Pick<ConfigManager, 'get'>;

/** Skills of this kind count in the power of the unit that wears the thing. */
const COUNTS_FOR_WEARER = 2;

/** An equipment's main attributes at its strengthening level, not rounded. */
export function equipMainAttributes(tables: Tables, { id, strong }: Pick<EquipData, 'id' | 'strong'>): AttrEntry[] {
  const row = tables.get('itemEquip')?.getRowFromColName('id', id);
  if (!row) return [];
  const growth = 10_000 + (strong ? cell(tables, 'equip_upgrade_attr', 'lev', strong, 'attr_add_per') : 0);
  const attributes: AttrEntry[] = [];
  for (const column of equipAttributes) {
    const value = row.getValFromColName<number | null>(column) ?? 0;
    if (value > 0) attributes.push({ id: toCamelCase(column), value: (value * growth) / 10_000 });
  }
  return attributes;
}

/** Weighed for a unit type, or for none in particular. */
export function equipPower(tables: Tables, equip: EquipData, main: AttrEntry[], heroId?: number): number {
  const weight = attributeWeight(tables, heroId);
  const ofAttributes = sumBy([...main, ...(equip.randomAttr ?? [])], ({ id, value }) => value * weight(id));
  const ofSkills = sumBy(equip.skill ?? [], (skill) => cell(tables, 'equip_skill_score', 'id', skill, 'val'));
  return Math.floor(steady(cell(tables, 'itemEquip', 'id', equip.id, 'score') + ofAttributes + ofSkills));
}

/** What an equipment's skills add to the power of its wearer. */
export function equipPowerForWearer(tables: Tables, equip: EquipData): number {
  return wearerScore(tables, equip.skill, 'equip_skill_score', 'id', 'val');
}

export function chipPower(tables: Tables, chip: ChipData, heroId?: number): number {
  const weight = attributeWeight(tables, heroId);
  const ofAttributes = sumBy(chip.attr ?? [], ({ id, value }) => value * weight(id));
  const ofSkills = sumBy(chip.skill ?? [], (skill) => cell(tables, 'tactics_chip_skill', 'skill', skill, 'score'));
  return Math.floor(steady(ofAttributes)) + Math.floor(steady(ofSkills));
}

export function chipPowerForWearer(tables: Tables, chip: ChipData): number {
  return wearerScore(tables, chip.skill, 'tactics_chip_skill', 'skill', 'score');
}

/** The weight set of a unit type. */
export function scoreTypeOf(tables: Tables, heroId: number): number {
  return cell(tables, 'attrScoreType', 'id', heroId, 'scoreType') || 1;
}

function attributeWeight(tables: Tables, heroId?: number): (attr: string) => number {
  if (!heroId) return (attr) => cell(tables, 'attrConfigBase', 'name', toSnakeCase(attr), 'scoreEquip');
  const weights = tables.get('attrConfig');
  const scoreType = scoreTypeOf(tables, heroId);
  return (attr) =>
    weights
      ?.getRowFrom2ColName('scoreType', scoreType, 'name', toSnakeCase(attr))
      ?.getValFromColName<number | null>('scoreEquip') ?? 0;
}

function wearerScore(tables: Tables, skills: number[], table: string, key: string, column: string): number {
  const score = sumBy(skills ?? [], (skill) => {
    const row = tables.get(table)?.getRowFromColName(key, skill);
    const counts = row?.getValFromColName('ability_type') === COUNTS_FOR_WEARER;
    return counts ? (row.getValFromColName<number | null>(column) ?? 0) : 0;
  });
  return Math.floor(steady(score));
}

/** Without the dust that sums of binary fractions gather, which would tip a sum over to the next whole number. */
export function steady(sum: number): number {
  return Math.round(sum * 1e6) / 1e6;
}

/** A number of a table; a missing row or column counts as 0. */
export function cell(tables: Tables, table: string, key: string, value: string | number, column: string): number {
  return tables.get(table)?.getRowFromColName(key, value)?.getValFromColName<number | null>(column) ?? 0;
}
