import { sum } from 'es-toolkit';
import type { Tables } from '../../foundation/config/Tables';
import type { PilotData } from '../../net/protocol';
import type { AttrMap } from '../../units/power/attributes';
import { mergeMaps } from './pilotAttributes';

/** A pilot's special bonus: `attrMap` counts once for each step earned, up to `maxNum`. */
export interface PilotSpecialBonus {
  haveNum: number;
  maxNum: number;
  attrMap: AttrMap;
}

type Counts = Record<string, number> | undefined;

/** What the player has done, as far as pilots are impressed by it. */
export interface Feats {
  drillFloor(subMode: number): number;
  clearedFloors(corridor: number): number;
  riftStars: Counts;
  loginDays: number;
  bossKills: number;
  arenaWins: number;
  /** By quality. */
  missions: Counts;
  /** By type. */
  experiments: Counts;
}

/** By "effect_type" of the star row. */
const counted: Record<number, ((feats: Feats, param: number) => number) | undefined> = {
  1: (feats, subMode) => feats.drillFloor(subMode),
  2: ({ riftStars }) => sumFrom(riftStars),
  3: ({ bossKills }) => bossKills,
  4: ({ loginDays }) => loginDays,
  5: (feats, corridor) => feats.clearedFloors(corridor),
  6: ({ arenaWins }) => arenaWins,
  7: ({ missions }, lowest) => sumFrom(missions, lowest),
  8: ({ experiments }, lowest) => sumFrom(experiments, lowest),
};

export function specialBonus(tables: Tables, { id, star }: PilotData, feats: Feats): PilotSpecialBonus {
  const row = tables.get('pilot_star')?.getRowFrom2ColName('id', id, 'star', star || 1);
  const count = counted[row?.effect_type ?? 0];
  if (!row || !count) return { haveNum: 0, maxNum: 0, attrMap: {} };
  return {
    haveNum: Math.floor(count(feats, row.param1) / row.param2),
    maxNum: row.max_num,
    attrMap: mergeMaps(row.attr),
  };
}

type RecordPart = Record<string, unknown> | undefined;

/** The feats that both sides read from the player record alike. */
export function featsOf(user: object): Omit<Feats, 'drillFloor' | 'clearedFloors' | 'riftStars'> {
  const { loginDayCount, commonCountData, pvpIngData, dispatchData, experimentData } = user as Record<
    string,
    RecordPart
  > & { loginDayCount?: number };
  return {
    loginDays: loginDayCount ?? 0,
    bossKills: Number(commonCountData?.planeBossKillCount) || 0,
    arenaWins: Number(pvpIngData?.totalWinCount) || 0,
    missions: dispatchData?.totalQualityClearMap as Counts,
    experiments: experimentData?.typeCountMap as Counts,
  };
}

/** The counts of the qualities (or types) that are good enough. */
function sumFrom(counts: Counts, lowest = 0): number {
  return sum(Object.entries(counts ?? {}).map(([quality, count]) => (Number(quality) >= lowest ? count : 0)));
}
