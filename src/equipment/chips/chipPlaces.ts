import type { Tables } from '../../foundation/config/Tables';

/** A unit has two places for chips, the first (0) and the second (1): each opens at a level and a star. */
export function chipPlaceNeeds(tables: Tables, pos: number): [level: number, star: number] {
  const settings = tables.get('tactics_chip_config')?.getRowFromColName('id', '1');
  return settings?.[pos === 0 ? 'open_lev' : 'open_lev2'] ?? [0, 0];
}

export function isChipPlaceOpen(tables: Tables, pos: number, unit: { level: number; star: number }): boolean {
  const [level, star] = chipPlaceNeeds(tables, pos);
  return unit.level >= level && unit.star >= star;
}
