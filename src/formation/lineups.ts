import { numberOf, type Tables } from '../foundation/config/Tables';
import type { EmbattleQueueData } from '../net/protocol';

/** Lineups by "<scene>-<mode>", as the player record keeps them. */
export type SavedLineups = Record<string, (EmbattleQueueData | null)[]>;

/** One team while it is being edited: nothing of it is missing. */
export interface Team {
  /** In the order of the layout's places; empty for a team that was never saved. */
  heroIdAliasList: (string | null)[];
  formationId: number;
  techId: number | null;
  tacticsType: number | null;
  /** Two places. */
  reinforceIdList: (number | null)[];
}

/** Where a unit stands that can't be used up before it has left its team. */
export interface LockedUnit {
  scene: number;
  mode: number;
  /** From 1 on. */
  queueId: number;
  idAlias: string;
}

export const teamSize = 6;
export const layoutCount = 6;
export const robotPlaces = 2;

/** What was never saved is empty. Older servers kept less, or more, than a team has now. */
export function teamOf(saved: EmbattleQueueData | null | undefined): Team {
  const { heroIdAliasList = [], formationId = 1, techId, tacticsType, reinforceIdList = [] } = saved ?? {};
  return {
    heroIdAliasList: heroIdAliasList.slice(0, teamSize),
    formationId: formationId >= 1 && formationId <= layoutCount ? formationId : 1,
    techId: techId || null,
    tacticsType: tacticsType || null,
    reinforceIdList: Array.from({ length: robotPlaces }, (_, place) => Number(reinforceIdList[place]) || null),
  };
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
export function unitsOf(queue: EmbattleQueueData | null | undefined): string[] {
  return (queue?.heroIdAliasList ?? []).filter((idAlias): idAlias is string => Boolean(idAlias));
}

/**
 * What a save of the first teams sends: the stored teams behind them stay, without whatever the first ones have taken
 * over from them and without units that are gone.
 */
export function withStoredTeams(
  sent: (EmbattleQueueData | null)[],
  stored: (EmbattleQueueData | null)[],
  isAvailable: (idAlias: string) => boolean,
): (EmbattleQueueData | null)[] {
  const units = new Set(sent.flatMap(unitsOf));
  const robots = new Set(sent.flatMap((queue) => (queue?.reinforceIdList ?? []).map(Number)));
  const unlessSent = (value: number | null | undefined, field: 'techId' | 'tacticsType') =>
    sent.some((queue) => queue?.[field] === value) ? null : (value ?? null);
  const kept = stored.slice(sent.length).map((queue) => ({
    ...queue,
    heroIdAliasList: (queue?.heroIdAliasList ?? []).map((idAlias) =>
      idAlias && isAvailable(idAlias) && !units.has(idAlias) ? idAlias : null,
    ),
    reinforceIdList: (queue?.reinforceIdList ?? []).map((robot) =>
      robot && !robots.has(Number(robot)) ? robot : null,
    ),
    tacticsType: unlessSent(queue?.tacticsType, 'tacticsType'),
    techId: unlessSent(queue?.techId, 'techId'),
  }));
  return [...sent, ...kept];
}
