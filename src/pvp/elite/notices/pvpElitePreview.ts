/*
 * Announces today's tournament with its starting time and its rewards, and leads to the tournament
 * screen. On start it reads the time from pvpEliteHelper and the rewards from the table
 * pveEliteConfig; the button opens the screen and closes this popup.
 */
import { AppMain } from '../../../foundation/AppMain';
import { settingsOf } from '../../../foundation/config/Tables';
import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { rewards } from '../../../home/items/rewards/rewardRow';
import { openElite } from '../openElite';
import { pvpEliteHelper } from '../pvpEliteHelper';

/** Today there is a tournament, and something to win. */
export class pvpElitePreview extends Thor {
  override start(): void {
    const { Config, userData } = AppMain.Invoke;
    const start = pvpEliteHelper.getAcitvityDayStartTime();
    // Null means that no start is known for today: the time label is then left alone, while the
    // rewards are filled all the same.
    if (start !== null) {
      const time = userData.getServerMomentBy(start);
      // month() counts from zero, so January needs 0 + 1, whereas date() already counts from one.
      this.$ui._labTime.$i18nLabel.init('5_pvpEliteTip1', [time.month() + 1, time.date(), time.format('HH:mm')]);
    }
    this.$ui._rewards.$rewardRow.setData(settingsOf(Config, 'pveEliteConfig').pveElite_tipsReward);
  }

  _onBtnGoTouchEnd(): void {
    openElite();
    this.close();
  }
}

export default screen(pvpElitePreview, [
  popup('5_pvpElite7', { width: 600, height: 360 }, [
    text('_labTime', { left: 0, right: 0, top: 4, size: 24, bold: true, align: 'center', color: color.amber }),
    text('words', { key: '5_pvpEliteTip2', left: 0, right: 0, top: 50, size: 19, align: 'center' }),
    rewards('_rewards', { left: 0, right: 0, top: 88, size: 84, justify: 'center' }),
    amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
  ]),
]);
