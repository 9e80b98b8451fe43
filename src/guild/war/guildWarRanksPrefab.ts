/*
 * Supplies two boards to the shared `GuildRanks` screen, one for members and one for guilds, both
 * fed from the adventure code.
 */
import { contributions } from '../adventure/adventureState';
import { guildAdventureHelper } from '../adventure/guildAdventureHelper';
import { openContributionRewards } from '../adventure/guildAdventurePrefab';
import { type GuildBoard, GuildRanks } from '../ranks/GuildRanks';

/** The leaderboards of the expedition. */
export class guildWarRanksPrefab extends GuildRanks {
  static override readonly className: string = 'guildWarRanksPrefab';

  protected override boards(): GuildBoard[] {
    return [
      {
        ...{ id: '700', key: 'guild_bossMembers', kind: 700 },
        // Calls `show` at once with what is at hand, whereas the guild board passes `show` on to a
        // request.
        load: (show) => show(contributions()),
        openRewards: openContributionRewards,
      },
      { id: '701', key: 'guild_ranksGuilds', kind: 701, load: (show) => guildAdventureHelper.getRankList(show) },
    ];
  }
}
