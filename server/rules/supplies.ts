/*
 * Turns the ids of supplies into rows and works their effects into a lineup before it fights. An
 * id without a row is skipped, and one that is listed twice counts twice.
 */
import { sumBy } from 'es-toolkit';
import { fb_fort_supply, type SupplyRow } from '../../content/tables/sorties';
import { addAttributes } from '../../src/units/attributes';
import type { Lineup } from '../battle/Lineup';
import { fractions } from '../battle/skillBook';

const rows = new Map(fb_fort_supply.map((row) => [row.id, row]));
const rowsOf = (ids: number[]): SupplyRow[] => ids.flatMap((id) => rows.get(id) ?? []);

/** The share of its hit points that a unit gets back after each wave. */
export const repairOf = (ids: number[]) => sumBy(rowsOf(ids), ({ repair }) => repair);

/** The teams with what is on board. */
export function supplied(lineup: Lineup, ids: number[]): Lineup {
  const supplies = rowsOf(ids);
  const energy = sumBy(supplies, (supply) => supply.energy);
  // Worked out once here, as every unit of every team gets the same talents.
  const talents = supplies.map(({ talent }) => fractions(talent));
  // Teams, ships and units are copied, so the lineup passed in keeps its own values. The ship's
  // energy is replaced by the sum, while gifts and talents are added to what is there.
  return {
    ...lineup,
    teams: lineup.teams.map((team) => ({
      ...team,
      gifts: [...(team.gifts ?? []), ...supplies.map(({ value }) => value)],
      ship: team.ship && { ...team.ship, energy },
      units: team.units.map(
        (unit) =>
          unit && { ...unit, talent: talents.reduce((sum, one) => addAttributes(sum, one), { ...unit.talent }) },
      ),
    })),
  };
}
