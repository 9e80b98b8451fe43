import type { PlayerRecord } from '../../server/players/PlayerRecord';

/** How much there is of all that a player can spend. */
function sumsOf({ bag, user }: PlayerRecord): Record<string, number> {
  const things = { units: bag.heroMap, equipment: bag.equipMap, chips: bag.chipMap };
  return {
    ...Object.fromEntries(Object.values(bag.propMap).map(({ id, num }) => [`item ${id}`, num])),
    ...Object.fromEntries(Object.entries(things).map(([name, map]) => [name, Object.keys(map).length])),
    energy: user.dispatchData?.point ?? 0,
    'money of the trade': user.tradeData?.money ?? 0,
  };
}

/** What the player has more or less of than before. */
export function holdings(record: PlayerRecord, before: PlayerRecord): [what: string, num: number][] {
  const [now, then] = [sumsOf(record), sumsOf(before)];
  const names = new Set([...Object.keys(now), ...Object.keys(then)]);
  return [...names]
    .map((name): [string, number] => [name, (now[name] ?? 0) - (then[name] ?? 0)])
    .filter(([, num]) => num);
}

const counts = /((?<!dis)[cC]ount|[nN]um|[eE]xp)$/;

/** Numbers that no sound record holds, by their path. */
export function unsoundNumbers(value: unknown, path = 'record'): string[] {
  if (typeof value === 'number') {
    const isCount = counts.test(path);
    return !Number.isFinite(value) || (isCount && (value < 0 || !Number.isInteger(value)))
      ? [`${path} is ${value}`]
      : [];
  }
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, part]) => unsoundNumbers(part, `${path}.${key}`));
}
