/*
 * Shows the packs of one activity as a row of presents, under a clock that runs to the end of
 * another. setActivity() brings in both, and all drawing is done by updateUI(), which the start,
 * each enabling and each change of the user's data call as well. Until the packs are known, it
 * does nothing.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { row, screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { netPayHelper } from '../../net/pay/netPayHelper';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import { eventClock } from '../activityHead';
import { eventPacks } from '../packs/eventPacks';
import present from './christmasGiftItemPrefab';

/** Presents under the crane. */
export class christmasGiftPrefab extends Thor {
  /**
   * Stays undefined until setActivity() finds an activity of the right type in its list.
   */
  private packs: ActivityInfo | undefined;

  /** `activity` tells until when; the packs belong to another one of the list. */
  setActivity(activity: ActivityInfo | undefined, all: ActivityInfo[]): void {
    // The first of that type is taken. If there is none, updateUI() returns early and leaves the
    // row as it is.
    this.packs = all.find(({ type }) => type === ActivityType.limitTimeGift);
    if (activity) this.$ui._timeLeft.$Countdown.until(AppMain.Invoke.userData.getActivityTime(activity.endTime ?? []));
    this.updateUI();
  }

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  /** They count as seen once they stand there. */
  override onEnable(): void {
    // An update while the node was hidden marked nothing as seen, so it is done again when the
    // node is shown.
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { packs } = this;
    if (!packs) return;
    // Changes of the user's data can arrive while the node is hidden, and those must not mark the
    // packs as seen.
    if (this.node.activeInHierarchy) ActivityHelper.markSeen(packs);
    // Read afresh at each update, so the row follows the latest state; where nothing is kept yet,
    // an empty one stands in.
    const state = ActivityHelper.getActivityData(packs.type, packs.activityId) ?? {};
    // All that is in them lies open already.
    const buy = (payId: number) => netPayHelper.pay(payId);
    fillRows(this.$ui._presents, present, eventPacks(packs, state, buy));
  }
}

/**
 * The presents are aligned to the end and centred, so fewer of them stay in the middle of the row.
 */
export default screen(christmasGiftPrefab, [
  eventClock('4_activity11'),
  row('_presents', { left: 20, right: 16, bottom: 20, height: 500, gap: 12, align: 'end', justify: 'center' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    christmasGiftPrefab: christmasGiftPrefab;
  }
}
