/*
 * Works out how far a pilot's special bonus has come. `getPilotSpecAdd` finds the pilot's star
 * row, lets its "effect_type" choose a counter from `deeds`, and turns the count into whole steps.
 * The counters read the user's record or the PvE helpers, and missing records count as nothing.
 */
import { sum } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import type { PilotData } from '../net/protocol';
import { pveFortHelper } from '../pve/pveFortHelper';
import { pveSpaceTimeHelper } from '../pve/pveSpaceTimeHelper';
import { pveVirtualDrillHelper } from '../pve/pveVirtualDrillHelper';
import { mergeMaps, type PilotSpecialBonus } from './pilotAttributes';

type Counts = Record<string, number> | undefined;

/** What a pilot's special bonus counts, by "effect_type" of its star row. */
const deeds: Record<number, ((param: number) => number) | undefined> = {
  1: (subMode) => pveVirtualDrillHelper.getPveProgress(subMode),
  2: () => sum(Object.values((pveSpaceTimeHelper.getSerData().dunStarMap as Counts) ?? {})),
  3: () => Number(record('commonCountData').planeBossKillCount) || 0,
  4: () => AppMain.Invoke.userData.getUserInfo().loginDayCount ?? 0,
  5: (corridor) => pveFortHelper.getClearedFloors(corridor),
  6: () => Number(record('pvpIngData').totalWinCount) || 0,
  7: (lowest) => sumFrom(record('dispatchData').totalQualityClearMap as Counts, lowest),
  8: (lowest) => sumFrom(record('experimentData').typeCountMap as Counts, lowest),
};

/** Rules of the pilots. */
export class pilotHelper {
  static getPilotSpecAdd({ id, star }: PilotData): PilotSpecialBonus {
    // A star of 0 or none is looked up as star 1.
    const row = AppMain.Invoke.Config.get('pilot_star')?.getRowFrom2ColName('id', id, 'star', star || 1);
    const deed = deeds[row?.getValFromColName('effect_type') ?? 0];
    // An effect type without a counter ends here as well, with a bonus of zero.
    if (!row || !deed) return { haveNum: 0, maxNum: 0, attrMap: {} };
    // Only full steps count: 25 deeds at a "param2" of 10 make 2. The maximum is handed on beside
    // the number and isn't applied to it here.
    return {
      haveNum: Math.floor(deed(row.getValFromColName('param1')) / row.getValFromColName('param2')),
      maxNum: row.getValFromColName('max_num'),
      attrMap: mergeMaps(row.getValFromColName('attr')),
    };
  }
}

function record(key: 'commonCountData' | 'pvpIngData' | 'dispatchData' | 'experimentData'): Record<string, unknown> {
  return (AppMain.Invoke.userData.getUserInfo()[key] as Record<string, unknown> | undefined) ?? {};
}

/** The counts of the qualities (or types) that are good enough. */
function sumFrom(counts: Counts, lowest: number): number {
  // Keys are strings and are compared as numbers: from 3 up, the counts 2: 5, 3: 4 and 4: 1 add up
  // to 5.
  return sum(Object.entries(counts ?? {}).map(([quality, count]) => (Number(quality) >= lowest ? count : 0)));
}
