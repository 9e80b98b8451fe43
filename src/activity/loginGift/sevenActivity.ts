/*
 * Draws one door per gift of the event and lets a touch claim it. `show` joins the gift list with
 * the ids already claimed, works out each door's day and state, and notes for which day it drew; a
 * check every second, begun in `start`, redraws once the present day differs from that. A claim
 * travels back from the door to `act` with the gift's id.
 */
import { AppMain } from '../../foundation/AppMain';
import { box, picture, row, screen, whole } from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Claims } from '../Claims';
import type { Deed } from '../deeds';
import { openDayOf } from './loginGiftRules';
import { sevenActivityHelper } from './sevenActivityHelper';
import cabin, { type GiftDoor, suite } from './sevenActivityItem';

/** Behind the doors of the crew's deck a gift waits for each day of the event. */
export class sevenActivity extends ActivityPanel<Claims, Deed<'sevenActivity'>> {
  private today = 0;

  override start(): void {
    super.start();
    // A day may begin while the player looks at the doors.
    this.schedule(() => this.activity && sevenActivityHelper.today(this.activity) !== this.today && this.updateUI(), 1);
  }

  protected override show(activity: ActivityInfo, { exchangeArr = [] }: Claims): void {
    const gifts = activity.dataList.sevenDay ?? [];
    const start = AppMain.Invoke.userData.getActivityTime(activity.startTime ?? []);
    this.today = sevenActivityHelper.today(activity);
    const doors = gifts.map(({ id, reward }, index): GiftDoor => {
      // With five gifts the days are 1, 2, 3, 4 and 7, so on days 5 and 6 nothing new opens.
      const openDay = openDayOf(index, gifts.length);
      const isOpen = this.today >= openDay;
      // Day 1 begins at `start`, so on day 3 the door of day 4 opens at `start + 3 * day`; doors
      // further off get 0.
      return {
        day: openDay,
        gift: reward[0],
        state: exchangeArr.includes(id) ? 'claimed' : isOpen ? 'ready' : 'shut',
        opensAt: this.today + 1 === openDay ? start + this.today * day : 0,
        claim: () => this.act({ id }),
      };
    });
    // A lone gift goes to the suite and leaves the cabins empty.
    fillRows(this.$ui._cabins, cabin, doors.slice(0, -1));
    fillRows(this.$ui._suite, suite, doors.slice(-1));
  }
}

/** The doors stand on the floor of the deck behind them: 242 below the middle of the screen. */
const floor = -210;

/**
 * Six cabins of 124 with gaps of 8 fill the 784 of their row; 218 is half the height of `doors`
 * and must follow it.
 */
export default screen(sevenActivity, [
  box('deck', whole, [
    row('doors', { left: 24, right: 16, centerY: floor + 218, height: 436, gap: 12, align: 'end', justify: 'center' }, [
      row('_cabins', { width: 784, height: 372, gap: 8 }),
      row('_suite', { width: 256, height: 436 }),
    ]),
    picture('boots', 'ui/event/boots', { centerX: 216, centerY: floor - 4, width: 84, height: 50 }),
  ]),
  ...activityHead('4_activity11'),
]);
