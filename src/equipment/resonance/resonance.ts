import { numberOf, type Tables } from '../../foundation/config/Tables';
import type { EquipData } from '../../net/protocol';

/** Six pieces resonate by their stars and by their strengthening: the lowest of them counts. */
export const resonanceKinds = ['star', 'strong'] as const;
export type ResonanceKind = (typeof resonanceKinds)[number];
export const PIECES = 6;

type Piece = Pick<EquipData, 'id' | 'strong'>;

export interface ResonanceStep {
  level: number;
  attributes: Record<string, number>;
}

/** The steps for a role, from the lowest on. */
export function resonanceSteps(tables: Tables, kind: ResonanceKind, role: number): ResonanceStep[] {
  const steps =
    kind === 'star'
      ? tables
          .get('equip_star_res')
          ?.getRowsFromColName('type', role)
          .map((row) => ({
            level: row.star,
            attributes: row.atr[0],
          }))
      : tables
          .get('equip_upgrade_res')
          ?.getRowsFromColName('type', role)
          .map((row) => ({
            level: row.lev,
            attributes: row.atr[0],
          }));
  return steps ?? [];
}

export function resonanceLevelOf(tables: Tables, kind: ResonanceKind, { id, strong }: Piece): number {
  return kind === 'star' ? numberOf(tables, 'itemEquip', 'id', id, 'star') : strong;
}

/** The step that the worn pieces have reached, if any. */
export function reachedStep(
  tables: Tables,
  kind: ResonanceKind,
  role: number,
  pieces: Piece[],
): ResonanceStep | undefined {
  if (pieces.length < PIECES) return undefined;
  const lowest = Math.min(...pieces.map((piece) => resonanceLevelOf(tables, kind, piece)));
  return resonanceSteps(tables, kind, role).findLast(({ level }) => level <= lowest);
}
