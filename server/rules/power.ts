import { sumBy } from 'es-toolkit';
import type { AttrMap } from '../../src/units/attributes';
import type { HeroCalculator } from '../../src/units/HeroCalculator';
import { strongest } from '../../src/units/strongest';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { calculatorFor } from './calculator';

/** Sets what the player's strongest units are worth as they are now, and answers it. */
export function updatePower(player: Player): number {
  const results = resultsFor(player);
  results.combat ??= sumBy(
    strongest(Object.values(player.original.bag.heroMap).map((unit) => results.calculator.update({ ...unit }))),
    ({ combat = 0 }) => combat,
  );
  player.user.combat = results.combat;
  return results.combat;
}

interface Results {
  user: object;
  guildLevel: number | undefined;
  calculator: HeroCalculator;
  units: Map<string, AttrMap>;
  combat?: number;
  /** Titles end by themselves. */
  until: number;
}

const lasts = 60_000;
/** What was worked out stays until the record changes: whoever asks again and again holds nobody up. */
const remembered = new WeakMap<PlayerRecord['bag'], Results>();

export function resultsFor({ original: { user, bag, own }, now }: Player): Results {
  const known = remembered.get(bag);
  const { guildLevel } = own;
  if (known?.user === user && known.guildLevel === guildLevel && now < known.until) return known;
  const calculator = calculatorFor({ user, bag, own, now });
  const results = { user, guildLevel, calculator, units: new Map(), until: now + lasts };
  remembered.set(bag, results);
  return results;
}
