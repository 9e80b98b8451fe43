import { ReminderProfessionType as Kind } from '../../../data/ReminderProfessionType';
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { Thor } from '../../../foundation/ui/Thor';
import { netSyncDataHelper } from '../netSyncDataHelper';

/** The crystal's middle, above its socket. */
const crystal = { x: 0, y: 98 };
const flight = 1.5;

/** The strongest units in their capsules: the weakest of them sets the sync level, until all together breach the limit. */
export class syncBreachLevel extends Thor {
  static override readonly className: string = 'syncBreachLevel';

  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    this.$ui._btnBreach.$Reminder.refreshReminder(Kind.SyncDataBreachEnable);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui } = this;
    const { syncData } = AppMain.Invoke;
    syncData.getBreachEntries().forEach((entry, index) => {
      $ui[`_hero${index}`]?.$syncHero.setData(entry);
      this.send($ui[`_spark${index}`], index, Boolean(entry.idAlias));
    });
    const isReady = syncData.canBreach();
    $ui._txtNeed.active = !isReady;
    $ui._txtNeed.$i18nLabel.init(...this.need);
    lightAmber($ui._btnBreach, isReady);
  }

  private get need(): [key: string, params: number[]] {
    const { rules } = AppMain.Invoke.syncData;
    return ['ui_syncBreachNeed', [rules.breachCount, rules.breachLevel]];
  }

  /** Light runs from each capsule to the crystal. */
  private send(spark: Node | undefined, index: number, isOn: boolean): void {
    if (!spark || tweens.of(spark).length > 0 === isOn) return;
    tweens.stop(spark);
    spark.opacity = 0;
    const { x, y } = spark;
    if (!isOn) return;
    tween(spark)
      .delay(index * 0.3)
      .set({ x, y, opacity: 255 })
      .to(flight, { ...crystal, opacity: 90 }, 'sineIn')
      .set({ opacity: 0 })
      .delay(flight - index * 0.3)
      .forever()
      .start();
  }

  _onBtnBreachTouchEnd(): void {
    if (!AppMain.Invoke.syncData.canBreach()) return TooltipText.i18nShow(...this.need);
    netSyncDataHelper.syncBreach(() => {
      AppMain.Invoke.AudioMgr.playSound('evolve_success');
      TooltipText.i18nShow('ui_syncBreached');
      Event.emit(EventKeyEnum.sync_breach_level);
    });
  }
}
