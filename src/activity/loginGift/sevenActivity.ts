import { AppMain } from '../../foundation/AppMain';
import { day } from '../../foundation/tools/Calendar';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import type { Claims } from '../Claims';
import { openDayOf } from './loginGiftRules';
import { sevenActivityHelper } from './sevenActivityHelper';
import type { GiftDoor } from './sevenActivityItem';
import cabin, { suite } from './sevenActivityItem.layout';

/** Behind the doors of the crew's deck a gift waits for each day of the event. */
export class sevenActivity extends ActivityPanel {
  static override readonly className: string = 'sevenActivity';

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
      const openDay = openDayOf(index, gifts.length);
      const isOpen = this.today >= openDay;
      return {
        day: openDay,
        gift: reward[0],
        state: exchangeArr.includes(id) ? 'claimed' : isOpen ? 'ready' : 'shut',
        opensAt: this.today + 1 === openDay ? start + this.today * day : 0,
        claim: () => this.act({ id }),
      };
    });
    fillRows(this.$ui._cabins, cabin, doors.slice(0, -1));
    fillRows(this.$ui._suite, suite, doors.slice(-1));
  }
}
