import type { Tables } from '../foundation/config/Tables';

/** A unit has two places for chips: the first opens early, the second later, each by level and star. */
export function isChipPlaceOpen(
  tables: Tables,
  pos: number,
  { level, star }: { level: number; star: number },
): boolean {
  const settings = tables.get('tactics_chip_config')?.getRowFromColName('id', '1');
  const needed = settings?.getValFromColName(pos === 0 ? 'open_lev' : 'open_lev2');
  return !needed || (level >= needed[0] && star >= needed[1]);
}
