/*
 * Describes a supply by its camp if the row has a race, otherwise by its role. An `atk_per` of
 * 1500 gives a gain of 15, and a missing row one of 0.
 */
import { AppMain } from '../../../foundation/AppMain';
import type { Offer } from './glassOffer';

/** A supply with the camp or role that it strengthens. */
export function supplyOffer(id: number): Offer {
  const row = AppMain.Invoke.Config.get('dimensionWar_supply')?.getRowFromColName('id', id);
  const [race, job] = [row?.race ?? 0, row?.job ?? 0];
  return {
    picture: race ? `ui/dimension/camp${race}` : `ui/dimension/role${job}`,
    name: [row?.name ?? ''],
    what: race ? ['plane_forCamp', [`LAN.camp_${race}`]] : ['plane_forRole', [`LAN.role_${job}`]],
    note: ['plane_gain', [(row?.value.atk_per ?? 0) / 100]],
  };
}
