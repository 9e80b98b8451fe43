/*
 * Turns the ids of chosen supplies into their effects: repairOf sums what heals units between
 * waves, and supplied returns a lineup with talents, gifts and the ship's energy set for a battle.
 */
import { sumBy } from 'es-toolkit';
import { fb_fort_supply, type SupplyRow } from '../../content/tables/sorties';
import { addAttributes } from '../../src/units/power/attributes';
import { type Lineup, withUnits } from '../battle/Lineup';
import { fractions } from '../battle/skillBook';

const rows = new Map(fb_fort_supply.map((row) => [row.id, row]));
/**
 * An id without a row is skipped, so it has no effect and doesn't fail.
 */
const rowsOf = (ids: number[]): SupplyRow[] => ids.flatMap((id) => rows.get(id) ?? []);

/** The share of its hit points that a unit gets back after each wave. */
export const repairOf = (ids: number[]) => sumBy(rowsOf(ids), ({ repair }) => repair);

/** The teams with what is on board. */
export function supplied(lineup: Lineup, ids: number[]): Lineup {
  const supplies = rowsOf(ids);
  // This replaces the energy of the ship below and isn't added to it; without supplies it is 0.
  const energy = sumBy(supplies, (supply) => supply.energy);
  const talents = supplies.map(({ talent }) => fractions(talent));
  const team = withUnits(lineup, (unit) => ({
    ...unit,
    talent: talents.reduce((sum, one) => addAttributes(sum, one), { ...unit.talent }),
  }));
  return {
    ...team,
    teams: team.teams.map(({ gifts = [], ship, ...rest }) => ({
      ...rest,
      gifts: [...gifts, ...supplies.map(({ value }) => value)],
      ship: ship && { ...ship, energy },
    })),
  };
}
