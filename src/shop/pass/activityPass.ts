/*
 * Fits the pass of an event to the general pass view. It turns the activity's data and the
 * player's state into one `Pass` object for the belts, and hands over callbacks that send the
 * player's deeds back through `act`. The view itself knows nothing of activities.
 */
import { ActivityPanel } from '../../activity/ActivityPanel';
import { activityHead } from '../../activity/activityHead';
import type { Deed } from '../../activity/deeds';
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { placed, screen, whole } from '../../foundation/layout/pieces';
import type { ActivityInfo } from '../../net/protocol';
import { activityPassHelper } from './activityPassHelper';
import { type EventPassState, PassDeed } from './eventPassRules';
import { ladderOf } from './ladder';
import passBelts from './passBelts';

/** The pass of an event, in the place of the event. */
export class activityPass extends ActivityPanel<EventPassState, Deed<'activityPass'>> {
  override start(): void {
    super.start();
    // Progress in a task changes the button and dot of the tasks, so the panel is drawn anew.
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
  }

  protected override show({ activityId, dataList: { pass }, endTime = [] }: ActivityInfo, state: EventPassState): void {
    // An activity without pass data leaves the belts as they are.
    if (!pass) return;
    // A copy, so that `state` stays untouched. The free track is open to everybody here, hence
    // `unLock: true`; whether the paid one is open still comes from the state.
    const record = { ...state, exp: state.exp ?? 0, unLock: true };
    this.$ui._belts.$passBelts.setData({
      id: `${activityId}`,
      record,
      levels: pass.levels,
      ladder: ladderOf(pass.levels, record),
      tips: ['4_WARORDER16', '4_WARORDER17'],
      payId: pass.payId,
      unlockLevels: pass.unlockLevels,
      offer: '7_activity40',
      tasks: pass.tasks,
      levelPrice: { id: Currency.diamond, num: pass.levelPrice },
      expPack: {
        title: '7_activity41',
        isTaken: activityPassHelper.isExpTaken(state),
        // The message waits for the callback of `act` and isn't shown at the tap itself.
        take: () => this.act({ mode: PassDeed.dailyExp }, () => TooltipText.i18nShow('shop_dailyExpTaken')),
      },
      endTime: endTime.length ? AppMain.Invoke.userData.getActivityTime(endTime) : 0,
      claim: (track, level) => this.act({ mode: PassDeed.claim, track, level }),
      buyLevels: (num, done) => this.act({ mode: PassDeed.levels, num }, done),
    });
  }
}

export default screen(activityPass, [placed('_belts', passBelts, whole), ...activityHead('8_dailySavings_5')]);
