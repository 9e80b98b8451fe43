/*
 * Shows the savings round: a claim row for each configured day and a jar whose coins rise with the
 * days saved. show reads the player's savings data, gives each row its state and claim action,
 * hands the rows to the scroll list and then sets day count, countdown and coin level. Claims go
 * out through dailySavingsHelper, and nothing here changes the data itself.
 */
import { RECHARGE } from '../../data/jumps/jumpIds';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, row, screen, text } from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { countdown } from '../../foundation/widgets/Countdown';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { dailySavingsHelper } from './dailySavingsHelper';
import { jar } from './jar';

const firstGroup = 1;

/** A jar: each day with a top-up puts something in, and a reward beside it. */
export class dailySavingsPrefab extends ActivityPanel {
  protected override show(): void {
    const { Config, userData } = AppMain.Invoke;
    const { dailySavingsData = {}, payEveryDayAmount = 0 } = userData.getUserInfo();
    // exchangeMap has a key for each saved day: its value is 0 while the reward waits and
    // something else once it is taken.
    const { startTime = 0, startId = firstGroup, exchangeMap = {} } = dailySavingsData;
    const rows = rowsOf(Config, 'activityEveryday', 'id', startId);
    // Counts keys, so taken and waiting days both count. The states below compare day numbers with
    // this count, which relies on the keys running 1, 2, 3 without gaps.
    const saved = Object.keys(exchangeMap).length;
    // Today's top-up counts once: the next day's row waits for its day.
    const next = payEveryDayAmount ? saved : saved + 1;
    const goals = rows.map((row): Claim => {
      const number = row.days;
      // With 3 saved days and no top-up today, next is 4: day 4 is open and 5 locked. With a
      // top-up next is 3, so day 4 is locked as well. Days 1 to 3 are taken or ready by their
      // value in exchangeMap.
      const state = number > next ? 'locked' : number > saved ? 'open' : exchangeMap[number] ? 'taken' : 'ready';
      return {
        title: ['8_dailySavings_1', [number]],
        rewards: row.drop,
        state,
        progress: [saved, number],
        words: {
          claim: '3_pveVirtualDrill10',
          go: '8_dailySavings_3',
          taken: '8_firstRecharge_1',
          locked: '8_dailySavings_2',
        },
        jump: RECHARGE,
        // Passes the day and no callback, so this panel takes no step of its own on the reply.
        claim: () => dailySavingsHelper.claim(number),
      };
    });
    const { _list, _labDays, _timeRound, _coins } = this.$ui;
    _list.$ScrollViewE.initScrollview(goals, 'claimRow');
    _labDays.$i18nLabel.init('8_dailySavings_4', [`${saved}/${rows.length}`]);
    // The setting's first entry is the round's length in days, counted from the player's own start
    // time.
    const [length] = settingsOf(Config, 'public').activityEveryday;
    _timeRound.$Countdown.until(startTime + length * day);
    // The level is the saved share of the jar's full height: 3 of 7 days give 296 × 3 / 7, about
    // 127. Only the clipping box grows; the heap in it keeps its height, so coins are uncovered,
    // not stretched.
    tween(_coins)
      .to(0.5, { height: (jar.full * saved) / rows.length }, 'bounceOut')
      .start();
  }
}

const listWidth = 690;
const { width, height } = jar;

/**
 * anchorY 0 holds the coins' box by its lower edge at the jar's floor, so a growing height moves
 * only the upper edge.
 */
export default screen(dailySavingsPrefab, [
  box('jarSide', { left: 0, right: listWidth + 16, top: 0, bottom: 0 }, [
    box('jar', { centerY: -22, width, height }, [
      picture('back', 'ui/event/jarBack', { width, height }),
      clipped('_coins', { bottom: jar.floor, width, height: 0, anchorY: 0 }, [
        picture('heap', 'ui/event/jarCoins', { bottom: 0, width, height: jar.full }),
      ]),
      picture('glass', 'ui/event/jarGlass', { width, height }),
    ]),
    text('label', {
      key: '8_royalSupply_4',
      left: 28,
      right: 20,
      bottom: 78,
      size: 17,
      align: 'center',
      color: '#c9dde8',
    }),
    text('_labDays', { left: 28, right: 20, bottom: 46, size: 24, bold: true, align: 'center' }),
    row('round', { left: 28, right: 20, bottom: 16, height: 24, justify: 'center' }, [
      text('label', { key: '8_dailySavings_5', size: 17, color: '#c9dde8' }),
      countdown('_timeRound', { size: 17, weight: 600, color: color.cyan }),
    ]),
  ]),
  list('_list', { right: 16, top: 20, bottom: 12, width: listWidth, cell: claimRow, stretch: true, gap: 10 }),
  ...activityHead(),
]);
