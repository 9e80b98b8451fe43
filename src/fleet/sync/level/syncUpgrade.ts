/*
 * Shows the present sync level, the next one with its price, and the highest that can be reached,
 * and buys one level per tap. Level and price come from syncData, and the price also decides the
 * state of the view: an empty one means the top. The tap checks the price again and sends the
 * request through netSyncDataHelper. Its callback gives only sound and message; the new figures
 * appear when one of the two events runs updateUI.
 */
import { Reminder } from '../../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, lightAmber, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, row, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { checkCosts } from '../../../home/prices/costs';
import ownedOf from '../../../home/prices/ownedOf';
import { netSyncDataHelper } from '../netSyncDataHelper';

/** Behind the breached limit the sync level is bought, level by level. */
export class syncUpgrade extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    // The goods in the bag decide whether the button is lit, so a change there matters even while
    // the level stays the same.
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    this.$ui._btnUpgrade.$Reminder.refreshReminder(Kind.SyncDataBreachUpgrade);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui } = this;
    const { Bag, syncData } = AppMain.Invoke;
    const level = syncData.getSyncMinLevel();
    const cost = syncData.getUpgradeCost();
    // At the top there is no price, as SyncRules returns an empty list for a level without a row.
    // A missing price is therefore read as the top, too.
    const isTop = !cost.length;
    $ui._txtNow.$Label.string = `Lv.${level}`;
    // Also written at the top, where this level does not exist; the loop below hides the label
    // then.
    $ui._txtNext.$Label.string = `Lv.${level + 1}`;
    $ui._txtGoal.$i18nLabel.init('ui_syncGoal', [syncData.rules.topLevel]);
    // Everything that speaks of a further level goes together, and the text for the top takes its
    // place. With a price all five show and that text is hidden.
    for (const node of [$ui._arrow, $ui._txtNext, $ui._txtGoal, $ui._txtCost, $ui._btnUpgrade]) node.active = !isTop;
    $ui._top.active = isTop;
    // Filled at the top as well: the empty list clears away the price of the last purchase.
    fillRows($ui._cost, ownedOf, cost);
    // Lit only if the bag covers all the costs together. This changes the look, while the tap
    // makes its own check.
    lightAmber($ui._btnUpgrade, Bag.covers(...cost));
  }

  _onBtnUpgradeTouchEnd(): void {
    // The price is fetched anew at the tap, so the check uses the present level and not the one
    // last drawn. If it fails, no request is sent.
    if (!checkCosts(AppMain.Invoke.syncData.getUpgradeCost())) return;
    netSyncDataHelper.syncUpgrade(() => {
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      TooltipText.i18nShow('5_syncLink_2');
    });
  }
}

/** Counts from the socket in the middle of the hall. */
export default widget(syncUpgrade, 0, 0, [
  framed('plate', 'ui/panel', { width: 300, height: 56, centerY: 404 }, [
    row('levels', { left: 10, right: 10, height: 50, gap: 18, justify: 'center' }, [
      text('_txtNow', { size: 30, weight: 600 }),
      picture('_arrow', 'ui/next', { width: 14, height: 22 }),
      text('_txtNext', { size: 34, bold: true, color: color.amber }),
    ]),
  ]),
  text('_txtGoal', {
    size: 17,
    weight: 600,
    color: color.text,
    width: 300,
    centerY: 358,
    align: 'center',
    outline: 3,
  }),
  text('_txtCost', {
    key: '3_syncDataPrefab7',
    size: 17,
    weight: 600,
    color: color.dim,
    width: 90,
    centerX: -292,
    centerY: -76,
    align: 'right',
  }),
  row('_cost', { width: 490, height: 40, centerX: 0, centerY: -76, gap: 12, justify: 'center' }),
  amberButton(
    '_btnUpgrade',
    '3_syncDataPrefab5',
    { width: 270, height: 58, centerY: -130, size: 24, with: has(Reminder) },
    [redDot({ right: -4, top: -5 })],
  ),
  text('_top', { key: '5_syncLink_4', size: 24, bold: true, color: color.amber, centerY: -118, active: false }),
]);
