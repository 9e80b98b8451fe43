/*
 * Answers a tap on a player's head with the public part of their brief and a few values from their
 * stored record. Both must be found, or the request is refused. A record without a step, or
 * without a ship, reports 1 for it.
 */
import type { ShipData } from '../../src/fleet/carrier/FleetRules';
import { RankListType } from '../../src/rank/RankListType';
import { Code, feature, refuse } from '../feature';
import { publicPart } from '../players/brief';
import { guildOf } from '../rules/guildOf';

/** Who somebody is, for whoever taps on their head. */
export const profiles = feature({
  'game.currencyHandler.getUserInfo': async (player, { userId }) => {
    const brief = player.game.briefs.get(Number(userId));
    const record = await player.game.recordOf(Number(userId));
    if (!brief || !record) throw refuse(Code.noSuchThing);
    const { userStep = 1, shipData } = record.user;
    return {
      ...publicPart(brief),
      userStep,
      clickNum: brief.likes(RankListType.profile),
      shipLevel: (shipData as ShipData | undefined)?.level ?? 1,
      guildInfo: guildOf(player, brief),
    };
  },
});
