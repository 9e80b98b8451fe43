import { sumBy } from 'es-toolkit';
import { equipAttributes, toCamelCase, toSnakeCase } from '../data/attributes/attrKeys';
import type { ConfigRow } from '../foundation/config/ConfigTable';
import { numberIn, numberOf, type Tables } from '../foundation/config/Tables';
import type { Column } from '../foundation/config/tableTypes';
import type { AttrEntry, ChipData, EquipData } from '../net/protocol';

/** An equipment's main attributes at its strengthening level, not rounded. */
export function equipMainAttributes(tables: Tables, { id, strong }: Pick<EquipData, 'id' | 'strong'>): AttrEntry[] {
  const row = tables.get('itemEquip')?.getRowFromColName('id', id);
  if (!row) return [];
  const growth = 10_000 + (strong ? numberOf(tables, 'equip_upgrade_attr', 'lev', strong, 'attr_add_per') : 0);
  const attributes: AttrEntry[] = [];
  for (const column of equipAttributes) {
    const value = numberIn(row, column);
    if (value > 0) attributes.push({ id: toCamelCase(column), value: (value * growth) / 10_000 });
  }
  return attributes;
}

/** Weighed for a unit type, or for none in particular. */
export function equipPower(tables: Tables, equip: EquipData, main: AttrEntry[], heroId?: number): number {
  const weight = attributeWeight(tables, heroId);
  const ofAttributes = sumBy([...main, ...(equip.randomAttr ?? [])], ({ id, value }) => value * weight(id));
  const ofSkills = sumBy(equip.skill ?? [], (skill) => numberOf(tables, 'equip_skill_score', 'id', skill, 'val'));
  return Math.floor(steady(numberOf(tables, 'itemEquip', 'id', equip.id, 'score') + ofAttributes + ofSkills));
}

/** What an equipment's skills add to the power of its wearer. */
export function equipPowerForWearer(tables: Tables, equip: EquipData): number {
  return wearerScore(equip.skill, (skill) =>
    scoreForUnit(tables.get('equip_skill_score')?.getRowFromColName('id', skill), 'val'),
  );
}

export function chipPower(tables: Tables, chip: ChipData, heroId?: number): number {
  const weight = attributeWeight(tables, heroId);
  const ofAttributes = sumBy(chip.attr ?? [], ({ id, value }) => value * weight(id));
  const ofSkills = sumBy(chip.skill ?? [], (skill) => numberOf(tables, 'tactics_chip_skill', 'skill', skill, 'score'));
  return Math.floor(steady(ofAttributes)) + Math.floor(steady(ofSkills));
}

export function chipPowerForWearer(tables: Tables, chip: ChipData): number {
  return wearerScore(chip.skill, (skill) =>
    scoreForUnit(tables.get('tactics_chip_skill')?.getRowFromColName('skill', skill), 'score'),
  );
}

/** The weight set of a unit type. */
export function scoreTypeOf(tables: Tables, heroId: number): number {
  return numberOf(tables, 'attrScoreType', 'id', heroId, 'scoreType') || 1;
}

export function attributeWeight(tables: Tables, heroId?: number): (attr: string) => number {
  if (!heroId) return (attr) => numberOf(tables, 'attrConfigBase', 'name', toSnakeCase(attr), 'scoreEquip');
  const weights = tables.get('attrConfig');
  const scoreType = scoreTypeOf(tables, heroId);
  return (attr) =>
    numberIn(weights?.getRowFrom2ColName('scoreType', scoreType, 'name', toSnakeCase(attr)), 'scoreEquip');
}

function wearerScore(skills: number[] | undefined, score: (skill: number) => number): number {
  return Math.floor(steady(sumBy(skills ?? [], score)));
}

const COUNTS_FOR_UNIT = 2;

/** What an ability adds to the combat power of its unit beside the attributes; most kinds add nothing. */
export function scoreForUnit<Row extends { ability_type: number }>(
  row: ConfigRow<Row> | null | undefined,
  column: Column<Row>,
): number {
  return numberIn(row, 'ability_type' as Column<Row>) === COUNTS_FOR_UNIT ? numberIn(row, column) : 0;
}

/** Without the dust that sums of binary fractions gather, which would tip a sum over to the next whole number. */
export function steady(sum: number): number {
  return Math.round(sum * 1e6) / 1e6;
}
