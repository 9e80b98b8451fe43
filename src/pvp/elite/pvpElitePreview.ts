/*
 * Announces the day's tournament with its starting time and rewards, and leads to it. With no
 * start time the label is left as it is.
 */
import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { openElite } from './openElite';
import { pvpEliteHelper } from './pvpEliteHelper';

/** Today there is a tournament, and something to win. */
export class pvpElitePreview extends Thor {
  static override readonly className: string = 'pvpElitePreview';

  override start(): void {
    const { Config, userData } = AppMain.Invoke;
    const start = pvpEliteHelper.getAcitvityDayStartTime();
    if (start !== null) {
      const time = userData.getServerMomentBy(start);
      // Months count from zero here, so March comes as 2 and needs the 1 added.
      this.$ui._labTime.$i18nLabel.init('5_pvpEliteTip1', [time.month() + 1, time.date(), time.format('HH:mm')]);
    }
    this.$ui._rewards.$rewardRow.setData(
      Config.getRowAttr('pveEliteConfig', 'id', 'pveElite_tipsReward', 'value') ?? [],
    );
  }

  _onBtnGoTouchEnd(): void {
    openElite();
    this.close();
  }
}
