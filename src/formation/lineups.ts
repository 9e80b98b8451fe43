import { numberOf, type Tables } from '../foundation/config/Tables';

/** One team of a saved lineup. */
export interface SavedQueue {
  heroIdAliasList?: (string | null)[];
  [field: string]: unknown;
}

/** Lineups by "<scene>-<mode>", as the player record keeps them. */
export type SavedLineups = Record<string, (SavedQueue | null)[]>;

/** Where a unit stands that can't be used up before it has left its team. */
export interface LockedUnit {
  scene: number;
  mode: number;
  /** From 1 on. */
  queueId: number;
  idAlias: string;
}

/** The units of all lineups that protect theirs; one that stands in two of them comes twice. */
export function lockedUnits(tables: Tables, lineups: SavedLineups = {}): LockedUnit[] {
  return Object.entries(lineups).flatMap(([key, queues]) => {
    if (!numberOf(tables, 'extractLimitConfig', 'id', key, 'extract_lock')) return [];
    const [scene, mode] = key.split('-').map(Number);
    return queues.flatMap((queue, index) =>
      unitsOf(queue).map((idAlias) => ({ scene, mode, queueId: index + 1, idAlias })),
    );
  });
}

/** The units of one team, without its empty places. */
export function unitsOf(queue: SavedQueue | null | undefined): string[] {
  return (queue?.heroIdAliasList ?? []).filter((idAlias): idAlias is string => Boolean(idAlias));
}
