import { orderBy, partition, sortBy } from 'es-toolkit';
import { rowsOf, settingsOf, type Tables } from '../../foundation/config/Tables';
import { type Held, heldBy, type OwnedUnit } from './heldUnits';

/** A unit that rises to five stars, and the five four-star units that it takes. */
export interface OneKeyStarUpSet {
  /** Unit type. */
  id: number;
  race: number;
  star: number;
  fixedStar: number;
  select: boolean;
  /** Who rises. */
  material1: OwnedUnit;
  /** Others of its type. */
  material2: OwnedUnit[];
  /** Units of the same camp. */
  material3: OwnedUnit[];
}

const fromStar = 4;
const copies = 2;
const others = 3;

/**
 * As many sets as the four-star units make. A unit that is held can rise, but is never used up; `reason` tells what held
 * the last one that was passed over, for when there is no set at all.
 */
export function oneKeySets(tables: Tables, units: OwnedUnit[]): { sets: OneKeyStarUpSet[]; reason: Held | 0 } {
  const prior: number[] = settingsOf(tables, 'massProduceConfig').prior_hero;
  const isPrior = ({ id }: { id: number }) => prior.includes(id);
  const [dear, plain] = partition(sortBy(units, ['level']), isPrior);
  let left = [...plain, ...dear.reverse()].filter(({ star }) => star === fromStar);
  const [first, rest] = partition(risingTypes(tables), isPrior);

  const sets: OneKeyStarUpSet[] = [];
  let reason: Held | 0 = 0;
  for (const { id, race } of [...first.reverse(), ...rest]) {
    for (;;) {
      const found = findSet(
        id,
        left.filter((unit) => unit.race === race),
      );
      reason = found.reason;
      const { material1, material2, material3 } = found;
      if (!material1 || material2.length < copies || material3.length < others) break;
      sets.push({ id, race, star: 5, fixedStar: 5, select: true, material1, material2, material3 });
      left = left.filter((unit) => ![material1, ...material2, ...material3].includes(unit));
    }
  }
  return { sets, reason };
}

function risingTypes(tables: Tables): { id: number; race: number }[] {
  const rows = rowsOf(tables, 'hero_star', 'star', fromStar);
  const takesAnything = (row: (typeof rows)[number]) =>
    (['need1', 'need2', 'need3'] as const).some((need) => row[need].length > 0);
  return rows.filter(takesAnything).map((row) => {
    const id = row.bid;
    return { id, race: tables.get('hero')?.getRowFromColName('id', id)?.race ?? 0 };
  });
}

/** One try for a type, with what is left of its camp. */
function findSet(type: number, camp: OwnedUnit[]) {
  const units = orderBy(
    camp,
    [({ team }) => (team ? 1 : 0), 'lock', 'syncLevel', 'level'],
    ['asc', 'asc', 'asc', 'desc'],
  );
  const material1 = whoRises(units.filter(({ id }) => id === type));
  const material2: OwnedUnit[] = [];
  const material3: OwnedUnit[] = [];
  let reason: Held | 0 = 0;
  for (const unit of units) {
    if (unit === material1) continue;
    const held = heldBy(unit);
    if (held) reason = held;
    else if (unit.id === type && material2.length < copies) material2.push(unit);
    else if (material3.length < others) material3.push(unit);
  }
  return { material1, material2, material3, reason };
}

/** The highest unit; one that the player has locked, synced or placed goes before a free one. */
function whoRises(units: OwnedUnit[]): OwnedUnit | undefined {
  const measures = [
    ({ level }: OwnedUnit) => level,
    ({ lock, level }: OwnedUnit) => (lock ? level : 0),
    ({ syncLevel, level }: OwnedUnit) => (syncLevel ? level : 0),
    ({ team, level }: OwnedUnit) => (team ? level : 0),
  ];
  const highest = measures.map(() => 0);
  let main: OwnedUnit | undefined;
  for (const unit of units) {
    measures.forEach((measure, index) => {
      if (measure(unit) <= highest[index]) return;
      highest[index] = measure(unit);
      main = unit;
    });
  }
  return main;
}
