import type { Tables } from '../foundation/config/Tables';

/** Camps whose units join the others. */
const JOINER_A = 5;
const JOINER_B = 4;
/** Stands for any camp. */
const ANY = 0;
const TEAM = 6;

/** Camp to how many of it count; one camp that doesn't fill the team counts as any. */
export type HaloConditions = Record<number, number>;

/** What a lineup of these camps fulfils. */
export function activateRaceConditions(races: number[]): HaloConditions {
  const conditions = byCamp(races);
  const [only, ...others] = Object.keys(conditions).map(Number);
  if (only === undefined || others.length || conditions[only] >= TEAM) return conditions;
  return { [ANY]: conditions[only] };
}

/** The first halo whose conditions are exactly those of the lineup; 0 for none. */
export function getHaloByRaceArr(tables: Tables, races: number[]): number {
  const table = tables.get('combat_halo');
  const conditions = activateRaceConditions(races);
  const size = Object.keys(conditions).length;
  for (let index = 0; index < (table?.size() ?? 0); index++) {
    const row = table!.getRow(index);
    const pairs = row.pos_info;
    const fits = pairs.length === size && pairs.every(([race, count]) => conditions[race] === count);
    if (fits) return row.combat_halo_show_id;
  }
  return 0;
}

function byCamp(races: number[]): HaloConditions {
  const counts = new Map<number, number>();
  for (const race of races) counts.set(race, (counts.get(race) ?? 0) + 1);
  const a = counts.get(JOINER_A) ?? 0;
  const b = counts.get(JOINER_B) ?? 0;
  counts.delete(JOINER_A);
  counts.delete(JOINER_B);
  const joiners = a + b;

  if (!counts.size) return joinersAlone(a, b);
  if (counts.size === 1 || counts.size === 4) {
    const race = extreme(counts, 1);
    const count = counts.get(race)! + joiners;
    return count >= 3 ? { [race]: count } : {};
  }
  const threePairs = counts.size === 3 && !joiners && [...counts.values()].every((count) => count === 2);
  for (let joined = 0; joined < joiners; joined++) {
    const isEven = races.length === TEAM && counts.size === 2 && Math.max(...counts.values()) <= 3;
    const race = extreme(counts, isEven ? -1 : 1);
    counts.set(race, counts.get(race)! + 1);
  }
  return Object.fromEntries([...counts].filter(([, count]) => count >= (threePairs ? 2 : 3)));
}

function joinersAlone(a: number, b: number): HaloConditions {
  if (a === b && a + b === TEAM) return { [JOINER_A]: a, [JOINER_B]: b };
  if (a >= 3 && a > b) return { [JOINER_A]: a };
  return b >= 3 && b > a ? { [JOINER_B]: b } : {};
}

/** The camp with the highest count (`sign` 1) or the lowest (-1); of equal ones the lowest number. */
function extreme(counts: Map<number, number>, sign: 1 | -1): number {
  return [...counts].sort(([race1, count1], [race2, count2]) => sign * (count2 - count1) || race1 - race2)[0][0];
}
