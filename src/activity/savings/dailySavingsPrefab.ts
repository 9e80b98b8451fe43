import { RECHARGE } from '../../data/jumpIds';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { day } from '../../foundation/tools/Calendar';
import type { Claim } from '../../home/items/claimRow';
import { ActivityPanel } from '../ActivityPanel';
import { dailySavingsHelper } from './dailySavingsHelper';
import { jar } from './jar';

const firstGroup = 1;

/** A jar: each day with a top-up puts something in, and a reward beside it. */
export class dailySavingsPrefab extends ActivityPanel {
  static override readonly className: string = 'dailySavingsPrefab';

  protected override show(): void {
    const { Config, userData } = AppMain.Invoke;
    const { startTime = 0, startId = firstGroup, exchangeMap = {} } = userData.getUserInfo().dailySavingsData ?? {};
    const rows = rowsOf(Config, 'activityEveryday', 'id', startId);
    const saved = Object.keys(exchangeMap).length;
    const goals = rows.map((row): Claim => {
      const number = row.getValFromColName('days');
      const state = number > saved + 1 ? 'locked' : number > saved ? 'open' : exchangeMap[number] ? 'taken' : 'ready';
      return {
        title: ['8_dailySavings_1', [number]],
        rewards: row.getValFromColName('drop'),
        state,
        jump: RECHARGE,
        claim: () => dailySavingsHelper.claim(number),
      };
    });
    const { _list, _labDays, _timeRound, _coins } = this.$ui;
    _list.$ScrollViewE.initScrollview(goals, 'claimRow');
    _labDays.$i18nLabel.init('8_dailySavings_4', [`${saved}/${rows.length}`]);
    const [length = rows.length] = Config.getRowAttr('public', 'name', 'activityEveryday', 'value') ?? [];
    _timeRound.$Countdown.until(startTime + Number(length) * day);
    tween(_coins)
      .to(0.5, { height: (jar.full * saved) / rows.length }, 'bounceOut')
      .start();
  }
}
