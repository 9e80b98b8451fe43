/*
 * Stores the order of the ship's battle skills, keeping the rest of `shipData` as it was.
 */
import type { ShipData } from '../battle/ownLineup';
import { feature } from '../feature';

/** The mother ship. */
export const fleet = feature({
  'game.shipHandler.setBattleLineup': ({ user }, { skillSort, keepsOrder }) => {
    user.shipData = { ...(user.shipData as ShipData), battleLineup: { skillSort, keepsOrder } };
    return {};
  },
});
