/*
 * Shows the strongest units around the crystal and lets the player breach the limit once they are
 * ready. Both the entries and the readiness come from syncData; updateUI passes each entry to its
 * syncHero capsule and switches the spark that belongs to it. The button sends the request through
 * netSyncDataHelper, whose callback opens the success popup and announces the breach. Changes of
 * the slots or of the hero list run updateUI again, so it has to bear being repeated.
 */
import { Reminder } from '../../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, lightAmber, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, type Piece, picture, placed, text, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import { netSyncDataHelper } from '../netSyncDataHelper';
import { folder } from '../paths';
import syncHero from './syncHero';

/** The crystal's middle, above its socket. */
const crystal = { x: 0, y: 98 };
/**
 * Seconds that a spark is under way; the pause in send is reckoned from it, too.
 */
const flight = 1.5;

/** The strongest units in their capsules: the weakest of them sets the sync level, until all together breach the limit. */
export class syncBreachLevel extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    this.$ui._btnBreach.$Reminder.refreshReminder(Kind.SyncDataBreachEnable);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui } = this;
    const { syncData } = AppMain.Invoke;
    // The entries follow the configured count while the layout has five capsules, so an entry
    // without a capsule is passed over. An empty key leaves its capsule empty and its spark off.
    syncData.getBreachEntries().forEach((entry, index) => {
      $ui[`_hero${index}`]?.$syncHero.setData(entry);
      this.send($ui[`_spark${index}`], index, Boolean(entry.idAlias));
    });
    const isReady = syncData.canBreach();
    $ui._txtNeed.active = !isReady;
    $ui._txtNeed.$i18nLabel.init(...this.need);
    lightAmber($ui._btnBreach, isReady);
  }

  /**
   * Text key and numbers in one tuple, spread both into the label and into the tooltip, so the two
   * name the same condition.
   */
  private get need(): [key: string, params: number[]] {
    const { rules } = AppMain.Invoke.syncData;
    return ['ui_syncBreachNeed', [rules.breachCount, rules.breachLevel]];
  }

  /** Light runs from each capsule to the crystal. */
  private send(spark: Node | undefined, index: number, isOn: boolean): void {
    // The comparison asks whether the spark already is as wanted: running and on, or still and
    // off. Without this return each updateUI would start the flight over from the beginning.
    if (!spark || tweens.of(spark).length > 0 === isOn) return;
    tweens.stop(spark);
    spark.opacity = 0;
    const { x, y } = spark;
    if (!isOn) return;
    // Every round lasts 3 seconds whatever the index, so the sparks keep their stagger: the third
    // waits 0.6, flies 1.5 and rests 0.9. The closing pause would fall below zero from index 6 on.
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
    // The button can be tapped while it is unlit, so the condition is checked here again and the
    // tap answered with what is lacking.
    if (!AppMain.Invoke.syncData.canBreach()) return TooltipText.i18nShow(...this.need);
    // Asked for before the request goes out, because the units may rank differently by the time
    // the callback runs.
    const heroes = AppMain.Invoke.syncData.getBreachEntries();
    netSyncDataHelper.syncBreach(() => {
      openPopup(`${folder}syncBreachSucc`, heroes);
      Event.emit(EventKeyEnum.sync_breach_level);
    });
  }
}

/** The capsules stand in a half circle around the crystal, the outer ones nearer: place and size of each. */
const places = [
  [0, 196, 0.86],
  [-168, 172, 0.94],
  [168, 172, 0.94],
  [-322, 84, 1.1],
  [322, 84, 1.1],
] as const;

const spark = (index: number): Piece =>
  picture(`_spark${index}`, 'ui/sync/spark', {
    centerX: places[index][0],
    centerY: places[index][1],
    width: 26,
    height: 26,
    opacity: 0,
  });

/** Counts from the socket in the middle of the hall. */
export default widget(syncBreachLevel, 0, 0, [
  box(
    'sparks',
    {},
    places.map((_, index) => spark(index)),
  ),
  ...places.map(([centerX, y, scale], index) =>
    placed(`_hero${index}`, syncHero, { centerX, centerY: y + 118 * scale - 24, scale }),
  ),
  text('_txtNeed', {
    size: 18,
    weight: 600,
    color: color.text,
    width: 420,
    centerY: -78,
    outline: 4,
  }),
  amberButton(
    '_btnBreach',
    '3_syncDataPrefab4',
    { width: 270, height: 58, centerY: -130, size: 24, with: has(Reminder) },
    [redDot({ right: -4, top: -5 })],
  ),
]);
