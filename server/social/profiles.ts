/*
 * Answers a tap on a player with a profile put together from two sources: the brief gives the
 * public part, likes and guild id, the full record gives step and ship. The guild is looked up
 * separately and cut down to that one member.
 */
import type { ShipData } from '../../src/fleet/carrier/FleetRules';
import { RankListType } from '../../src/rank/RankListType';
import { Code, feature, refuse } from '../feature';
import { positionIn } from '../guild/Guild';
import { lookGuild } from '../guild/guilds';
import { type Brief, publicPart } from '../players/brief';
import type { Player } from '../players/Player';

/** Who somebody is, for whoever taps on their head. */
export const profiles = feature({
  'game.currencyHandler.getUserInfo': async (player, { userId }) => {
    const brief = player.game.briefs.get(Number(userId));
    const record = await player.game.recordOf(Number(userId));
    // Either source alone isn't enough, so an id missing from one of them is refused.
    if (!brief || !record) throw refuse(Code.noSuchThing);
    const { userStep = 1, shipData } = record.user;
    return {
      ...publicPart(brief),
      userStep,
      clickNum: brief.likes(RankListType.profile),
      shipLevel: (shipData as ShipData | undefined)?.level ?? 1,
      guildInfo: guildSeenOf(player, brief),
    };
  },
});

/** What others see of somebody's guild, with that member alone in its `userMap`. */
function guildSeenOf(player: Player, { userId, guildId }: Brief) {
  // Without a guild id, or when the lookup finds nothing, `guildInfo` is undefined and the rest of
  // the profile still goes out.
  const guild = guildId ? lookGuild(player, guildId) : undefined;
  if (!guild) return undefined;
  const { name, flag } = guild;
  return { guildId, name, flag, userMap: { [userId]: { userId, position: positionIn(guild, userId) } } };
}
