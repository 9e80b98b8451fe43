import { numberIn, numberOf, type Tables } from '../../foundation/config/Tables';
import type { HeroData } from '../../net/protocol';
import { effectiveLevel } from '../power/HeroCalculator';

/** Every unit has three reform slots. */
export const reformTypes = [1, 2, 3];

/** What opens a slot: units of one type (kind 1), or of a camp (kind 2; camp 0 takes any). */
export interface SlotCost {
  kind: 1 | 2;
  key: number;
  star: number;
  count: number;
}

const BY_STAR = 1;

const slotRow = (tables: Tables, heroId: number, type: number) =>
  tables.get('reform_inlay')?.getRowFrom2ColName('id', heroId, 'type', type);

/** What the slot waits for: a star of the unit, or a level. */
export function slotCondition(tables: Tables, heroId: number, type: number): { byStar: boolean; value: number } | null {
  const unlock = slotRow(tables, heroId, type)?.unlock;
  return unlock ? { byStar: unlock[0] === BY_STAR, value: unlock[1] } : null;
}

export function isSlotUnlocked(tables: Tables, hero: HeroData, type: number): boolean {
  const condition = slotCondition(tables, hero.id, type);
  return condition !== null && (condition.byStar ? hero.star : effectiveLevel(hero)) >= condition.value;
}

export function slotCost(tables: Tables, heroId: number, type: number): SlotCost | null {
  const row = slotRow(tables, heroId, type);
  const entry = (column: 'expend1' | 'expend2') => row?.[column] ?? [];
  const kind = entry('expend1').length ? 1 : 2;
  const [key, star, count] = entry(kind === 1 ? 'expend1' : 'expend2');
  return count ? { kind, key, star, count } : null;
}

export function fitsSlotCost(tables: Tables, { kind, key, star }: SlotCost, hero: HeroData): boolean {
  if (hero.star !== star) return false;
  if (kind === 1) return hero.id === key;
  return key === 0 || numberOf(tables, 'hero', 'id', hero.id, 'race') === key;
}

/** The slot type that a reform group belongs to; 0 for an unknown group. */
export function typeOfGroup(tables: Tables, groupId: number): number {
  return numberIn(tables.get('reform')?.getRowFromColName('group', groupId), 'type');
}
