import { sumBy } from 'es-toolkit';
import { strongest } from '../../src/data/strongest';
import type { HeroData } from '../../src/net/protocol';
import type { AttrMap } from '../../src/units/power/attributes';
import type { HeroCalculator } from '../../src/units/power/HeroCalculator';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { accountOf, calculatorFor } from './calculator';

/** A season of the arena, and a run through the dimension war. */
const seasonDays = 14;

/** The best combat power that a player had in a season, and in the one before it. */
export interface BestPower {
  season: number;
  power: number;
  before: number;
}

/**
 * After every change of a player: what the strongest units are worth now, and the best that they were in this season. The
 * client is never asked.
 */
export function followPower(
  { original, calendar, now }: Pick<Player, 'original' | 'calendar' | 'now'>,
  record: PlayerRecord,
): void {
  const combat = combatOf(resultsFor(record, now, original), record);
  if (record.user.combat !== combat) record.user = { ...record.user, combat };
  const season = calendar.startOf(seasonDays, now);
  const known = record.own.bestPower;
  const best = known.season === season ? known : { season, power: 0, before: known.power };
  if (best !== known || combat > best.power) {
    record.own = { ...record.own, bestPower: { ...best, power: Math.max(best.power, combat) } };
  }
}

/**
 * What rivals, invaders and odds are measured by, so that nobody gains by being weak for a moment: the best power of this
 * season and of the one before.
 */
export const bestPowerOf = ({ user, own }: Pick<PlayerRecord, 'user' | 'own'>): number =>
  Math.max(user.combat ?? 0, own.bestPower.power, own.bestPower.before);

function combatOf(results: Results, { bag: { heroMap } }: PlayerRecord): number {
  const units = Object.values(heroMap).map((unit) => ({ combat: unitResult(results, unit).combat }));
  return sumBy(strongest(units), ({ combat }) => combat);
}

// ---- what was worked out stays until something changes: whoever asks again and again holds nobody up

interface Results {
  /** What the calculator has read beside the units. */
  account: unknown[];
  calculator: HeroCalculator;
  units: WeakMap<HeroData, UnitResult>;
}

interface UnitResult {
  attr: AttrMap;
  combat: number;
}

const remembered = new WeakMap<PlayerRecord['bag'], Results>();

/** `last` is the record that this one was made from: most of it is the same. */
function resultsFor(record: PlayerRecord, now: number, last = record): Results {
  const known = remembered.get(record.bag) ?? remembered.get(last.bag);
  const account = accountOf({ ...record, now });
  const isSame = known?.account.every((part, index) => part === account[index]);
  const results = isSame ? known! : { account, calculator: calculatorFor({ ...record, now }), units: new WeakMap() };
  remembered.set(record.bag, results);
  return results;
}

function unitResult({ units, calculator }: Results, unit: HeroData): UnitResult {
  const known = units.get(unit);
  if (known) return known;
  const { attr = {}, combat = 0 } = calculator.update({ ...unit });
  units.set(unit, { attr, combat });
  return { attr, combat };
}

/** The attributes of a unit, as the client shows them. */
export const attributesOfUnit = (record: PlayerRecord, unit: HeroData, now: number): AttrMap =>
  unitResult(resultsFor(record, now), unit).attr;
