/*
 * Sets two reward tables side by side: guild places on the left, members' places on the right.
 * Config rows are turned into the rank range and reward that the shared row of the rank rewards
 * takes. The tier must be set through setData before start, because start reads it once and
 * nothing redraws the lists later.
 */
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { bandRow } from '../../../rank/rewards/BandRow';
import { pvpPointsRaceRewardItem } from '../../../rank/rewards/pvpPointsRaceRewardItem';

/** What a season in a tier brings: by the place of the guild, and by the own one. */
export class guildWarStageRewardPrefab extends Thor {
  /**
   * Tier 1 is shown if setData isn't called.
   */
  private tier = 1;

  setData(tier: number): void {
    this.tier = tier;
  }

  override start(): void {
    const { Config } = AppMain.Invoke;
    // Guild rewards are narrowed to the chosen tier.
    const guilds = rowsOf(Config, 'guildWarReward', 'tier', this.tier).map((row) => ({
      minRank: row.min_rank,
      maxRank: row.max_rank,
      reward: row.reward,
    }));
    // Personal rewards are not filtered by tier, so this list is the same whichever tier was
    // opened.
    const members = rowsOf(Config, 'guildWarPersonal').map((row) => ({
      minRank: row.min_rank,
      maxRank: row.max_rank,
      reward: row.reward,
    }));
    this.$ui._guilds.$ScrollViewE.initScrollview(guilds, 'pvpPointsRaceRewardItem');
    this.$ui._members.$ScrollViewE.initScrollview(members, 'pvpPointsRaceRewardItem');
  }
}

/**
 * The width of 468 matches both lists below and has to change with them.
 */
const band = bandRow(pvpPointsRaceRewardItem, 468);

export default screen(guildWarStageRewardPrefab, [
  popup('7_guild74', { width: 1000, height: 540 }, [
    text('guilds', { key: '7_guild75', left: 0, top: 0, width: 460, size: 19, bold: true }),
    list('_guilds', { left: 0, width: 468, top: 32, bottom: 30, cell: band, gap: 6 }),
    text('members', { key: '7_guild76', left: 484, top: 0, width: 460, size: 19, bold: true }),
    list('_members', { left: 484, width: 468, top: 32, bottom: 30, cell: band, gap: 6 }),
    text('note', { key: '7_guild77', left: 0, bottom: -8, width: 900, size: 17, color: color.dim }),
  ]),
]);
