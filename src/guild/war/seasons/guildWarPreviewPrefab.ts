/*
 * Fills a popup with the period that follows the current one, its time span and the first reward
 * row of the guild's tier, then leads on to the war itself. Everything shown is read once in
 * start, from the season and the guild's part in the war, so an open popup doesn't move on with
 * the clock. The go button reads the season again before it picks a screen.
 */
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { rewards } from '../../../home/items/rewards/rewardRow';
import { WarStatus } from '../season';
import { folder, spanOf } from '../warRows';
import { currentSeason, warMap, warPart } from '../warState';

/** What comes next in the war, once a day. */
export class guildWarPreviewPrefab extends Thor {
  override start(): void {
    // The periods run in ascending status, so the first greater one is the next: during garrison
    // (21) that is war (31). During results (41) nothing is greater, and the last period, results
    // itself, is shown.
    const { status, periods } = currentSeason();
    const period = periods.find((one) => one.status > status) ?? periods[periods.length - 1];
    this.$ui._labTime.$i18nLabel.init('7_guild162', spanOf(period));
    this.$ui._labText.$i18nLabel.init(`guild_warPeriod${period.status}`);
    // Without a part in the war, tier 1 stands in. The table needs at least one row for the tier,
    // as the first is used unchecked.
    const [first] = rowsOf(AppMain.Invoke.Config, 'guildWarReward', 'tier', warPart()?.tier ?? 1);
    this.$ui._rewards.$rewardRow.setData(first.reward);
  }

  _onBtnGoTouchEnd(): void {
    this.close();
    // The map opens only when there is one and sign-up is over: status 11 leads to guildWarPrefab
    // even with a map at hand.
    const { status } = currentSeason();
    const screen = warMap() && status >= WarStatus.garrison ? 'guildWarMapPrefab' : 'guildWarPrefab';
    AppMain.Invoke.Loader.loadPrefab(folder + screen, 'TopFullScreen');
  }
}

export default screen(guildWarPreviewPrefab, [
  popup('7_guild6', { width: 720, height: 480 }, [
    picture('wreck', 'ui/guild/wreck', { centerX: 90, top: -24, width: 560, height: 315 }),
    text('_labTime', { left: 0, right: 0, top: 236, size: 22, bold: true, align: 'center' }),
    text('_labText', { left: 0, right: 0, top: 268, size: 17, align: 'center', color: color.dim }),
    text('caption', { key: '7_guild161', left: 0, bottom: 76, width: 300, size: 17, color: color.dim }),
    rewards('_rewards', { left: 0, bottom: 0, width: 300, size: 68, justify: 'start' }),
    amberButton('_btnGo', '4_guild109', { right: 0, bottom: 0, width: 230, height: 66, size: 24 }),
  ]),
]);
