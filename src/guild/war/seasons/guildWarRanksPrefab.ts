/*
 * Supplies the tabs for a shared leaderboard popup, either two of the war or two of the
 * expedition. The id given to setData decides which pair boards returns; the base class takes the
 * pair from there. Each board brings a loader that hands its ranks to a callback and a function
 * that opens its rewards.
 */
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { openPopup } from '../../../foundation/loader/openPopup';
import { contributions } from '../../adventure/adventureState';
import { guildAdventureHelper } from '../../adventure/guildAdventureHelper';
import { openContributionRewards } from '../../adventure/guildAdventurePrefab';
import { type GuildBoard, GuildRanks, guildRanks } from '../../pieces/GuildRanks';
import { guildWarHelper } from '../guildWarHelper';
import { warPart, warRanks } from '../warState';

const bands = 'mainScene/prefabs/rankSinglePrefab/rankSingleReward';

/** The leaderboards of the expedition, or of the war once it was asked for. */
export class guildWarRanksPrefab extends GuildRanks {
  /**
   * Keeps its former value, false at first, until setData has gone through the base class.
   */
  private isOfWar = false;

  override setData(id: string): void {
    super.setData(id);
    // A prefix test, so both 'guildWar' and 'guildWar1' select the war, while '700' and '701'
    // select the expedition.
    this.isOfWar = id.startsWith('guildWar');
  }

  protected override boards(): GuildBoard[] {
    if (this.isOfWar) {
      const { Config } = AppMain.Invoke;
      return [
        {
          id: 'guildWar',
          key: 'guild_warFighters',
          kind: 'guildWar',
          load: guildWarHelper.getRankList,
          openRewards: () => openPopup(bands, rowsOf(Config, 'guildWarPersonal')),
        },
        {
          id: 'guildWar1',
          key: 'guild_ranksGuilds',
          kind: 'guildWar1',
          // These ranks are already held in the war's state, so they are shown at once, without a
          // request.
          load: (show) => show(warRanks()),
          // The tier is looked up when the rewards are opened, not when the boards are built.
          openRewards: () => openPopup(bands, rowsOf(Config, 'guildWarReward', 'tier', warPart()?.tier ?? 1)),
        },
      ];
    }
    return [
      {
        id: '700',
        key: 'guild_bossMembers',
        kind: 700,
        load: (show) => show(contributions()),
        openRewards: openContributionRewards,
      },
      { id: '701', key: 'guild_ranksGuilds', kind: 701, load: (show) => guildAdventureHelper.getRankList(show) },
    ];
  }
}

export default guildRanks(guildWarRanksPrefab, '4_guild120');
