/*
 * Runs the monthly sign-in screen. Enabling it asks the server for the card; show draws from the
 * copy in monthSignHelper and does nothing while there is none. It builds the day cells from the
 * config and then, in showSum, the bar with the rewards for totals. Button and day cell both lead
 * to sign, whose answer sets off punch; the redraw happens inside that movement, and the rewards
 * open after it. The clock runs apart from this on a timer of one second.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { amberButton, lightAmber, progressBar, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, framed, grid, picture, row, screen, text } from '../../foundation/layout/pieces';
import { hour, minute } from '../../foundation/tools/Calendar';
import { countdown } from '../../foundation/widgets/Countdown';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { monthSignHelper } from './monthSignHelper';
import dayCell, { type SignDay } from './monthSignItem';
import sumCell, { type SignSum } from './monthSignItem1';
import { isFebruary, signRewardOf } from './signInRules';

/** In ms: until the player has seen the hole in the card. */
const punchTime = 450;

/** The month is a time card: a day that was worked is punched out, today waits under the clock. */
export class monthSignPrefab extends ActivityPanel {
  override start(): void {
    super.start();
    this.schedule(this.turnHands, 1);
    // The timer's first run comes a second later, so the hands are set once by hand.
    this.turnHands();
  }

  /** Another month may have begun meanwhile. */
  override onEnable(): void {
    super.onEnable();
    monthSignHelper.getSignData();
  }

  /** It shows what it is on the server. */
  private turnHands(): void {
    const { userData } = AppMain.Invoke;
    // The offset, in minutes, moves the time to the server's wall clock, so that the remainders
    // below count from local midnight.
    const now = userData.getServerTime() + userData.getServerUtcOffset() * minute;
    // The time in which a hand goes round once. At 15:00 the hour hand has 15 % 12 = 3 hours
    // behind it, which gives -360 * 3 / 12 = -90, a quarter turn.
    const turns = { _hours: 12 * hour, _minutes: hour, _seconds: hour / 60 };
    for (const [hand, once] of Object.entries(turns)) this.$ui[hand].angle = (-360 * (now % once)) / once;
  }

  /**
   * The order and the month from 1 on are what signInRules takes apart.
   */
  private get date(): number[] {
    return [monthSignHelper.getY(), monthSignHelper.getMonth()];
  }

  protected override show(): void {
    const data = monthSignHelper.getActivityData();
    if (!data) return;
    const { signCount, status } = data;
    const { date } = this;
    const { _days, _btnSign, _labMonth, _labCount, _timeNext } = this.$ui;
    const daysOfMonth = AppMain.Invoke.userData.getServerMoment().daysInMonth();
    // The empty array makes flatMap drop a row: a day the month doesn't have, or one without a
    // reward.
    const days = rowsOf(AppMain.Invoke.Config, 'signup').flatMap((row): SignDay | [] => {
      const day = row.id;
      const [reward] = signRewardOf(row, date);
      // Days are signed in a row and not by date. With signCount 4 and status 0, days 1 to 4 are
      // signed, 5 is today and 6 is ahead. After signing, signCount 5 and status 1 leave no cell
      // as today.
      const state = day <= signCount ? 'signed' : day === signCount + 1 && !status ? 'today' : 'ahead';
      return reward && day <= daysOfMonth ? { day, reward, state, sign: () => this.sign() } : [];
    });
    fillRows(_days, dayCell, days);
    // The number of cells that were kept, not the rows of the table, is the full length of the
    // bar.
    this.showSum(days.length);
    _labMonth.$i18nLabel.init('8_sevenActivity_4', [date[1]]);
    _labCount.$i18nLabel.init('8_monthSign_1', [signCount]);
    const [year, month] = date;
    const nextMonth = AppMain.Invoke.userData.getActivityTime([year, month + 1, 1, 0, 0]);
    // Then another card hangs there.
    _timeNext.$Countdown.until(nextMonth, { done: monthSignHelper.getSignData });
    lightAmber(_btnSign, !status);
    relabel(_btnSign, status ? 'sign_done' : 'sign_now');
  }

  /**
   * Called from show after its check for data, which is why the data is taken as present here.
   */
  private showSum(days: number): void {
    const { signCount, exchangeList } = monthSignHelper.getActivityData()!;
    const { _bar, _sums } = this.$ui;
    tween(_bar.$ProgressBar)
      .bind(_bar)
      .to(0.3, { progress: signCount / days }, 'sineOut')
      .start();
    const sums = rowsOf(AppMain.Invoke.Config, 'SignupCumulative').flatMap((row): SignSum | [] => {
      // Rows of type 2 are for February, the others for the rest of the year; a row of the wrong
      // kind is dropped.
      if ((row.type === 2) !== isFebruary(this.date)) return [];
      const [id, day] = [row.id, row.day];
      // Taken is asked first, since a claimed total also has enough days to look ready.
      const state = exchangeList.includes(id) ? 'taken' : signCount >= day ? 'ready' : 'open';
      const claim = () => monthSignHelper.signCumulative(id, (getItemList) => getItems.show({ getItemList }));
      // The cell shows the first item of the drop; after the claim, getItems shows what the server
      // sent.
      return { day, reward: row.drop[0], state, claim };
    });
    fillRows(_sums, sumCell, sums);
    // Needs the cells that fillRows has just made, in the same order as sums. x counts from the
    // middle: in a month of 28 days, day 7 lands at -0.25 of the width and day 28 at 0.5, the end
    // of the bar.
    sums.forEach(({ day }, index) => {
      _sums.children[index].x = (day / days - 0.5) * _sums.width;
    });
  }

  private sign(): void {
    // Stops a second signing on the same day, and also a tap before the data has come, when the
    // status is undefined.
    if (monthSignHelper.getActivityData()?.status !== 0) return;
    monthSignHelper.sign((getItemList) => {
      const show = () => getItems.show({ getItemList });
      // The answer may come after the panel is gone. Then there is no card to move, and the
      // rewards are shown at once.
      if (!this.isValid) return show();
      this.punch();
      // A plain timeout isn't tied to the panel, so the rewards still come up if it closes during
      // the wait.
      setTimeout(show, punchTime);
    });
  }

  /** The card jerks to the clock, and a hole is in it. */
  private punch(): void {
    const { _card } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('hit');
    // A jerk still running has moved the card. It is stopped and the card aligned before x is
    // read, or the displaced x would be taken for the place to return to.
    tweens.stop(_card);
    _card.$Widget.align();
    const { x } = _card;
    // The redraw sits at the far end of the jerk, so the hole appears with the blow. Both moves
    // take 0.24 s, which leaves about 0.2 s of punchTime to look at it.
    tween(_card)
      .to(0.06, { x: x - 10 }, 'cubicOut')
      .call(() => this.updateUI())
      .to(0.18, { x }, 'cubicOut')
      .start();
  }

  _onBtnSignTouchEnd(): void {
    this.sign();
  }
}

const cardWidth = 776;
/** The clock has what the card leaves. */
const clockSide: Box = { left: 0, right: cardWidth + 16, top: 0, bottom: 0 };
const face = { centerY: 26, width: 168, height: 168 };

/**
 * The grid fits cells of 108 by 89 without a gap: seven take 756 of its 757, and five rows take
 * 445 of its 446. That makes 35 places, enough for 31 days, so a change to the cell's size has to
 * be matched here.
 */
export default screen(monthSignPrefab, [
  box('clockSide', clockSide, [
    picture('clock', 'ui/event/timeClock', { centerY: -20, width: 300, height: 360 }),
    box('face', face, [
      picture('_hours', 'ui/event/handHours', { width: 168, height: 168 }),
      picture('_minutes', 'ui/event/handMinutes', { width: 168, height: 168 }),
      picture('_seconds', 'ui/event/handSeconds', { width: 168, height: 168 }),
    ]),
    row('time', { left: 29, top: 96, width: 280, height: 24, gap: 8 }, [
      text('label', { key: '4_activity11', size: 17, color: '#c9dde8' }),
      countdown('_timeNext', { size: 17, weight: 600, color: color.cyan }),
    ]),
    amberButton('_btnSign', 'sign_now', { left: 28, right: 18, bottom: 30, height: 64, size: 26 }),
  ]),
  picture('_card', 'ui/event/timeCard', { right: 16, top: 20, width: cardWidth, height: 490 }, [
    text('_labMonth', { left: 34, top: 6, width: 200, size: 22, bold: true, color: '#33424f' }),
    grid('_days', { left: 10, top: 40, width: 757, height: 446, gap: 0 }),
    text('note', {
      key: 'sign_note',
      right: 24,
      bottom: 26,
      width: 380,
      height: 56,
      size: 18,
      weight: 600,
      flow: 'wrap',
      color: '#8a7f64',
    }),
  ]),
  framed('sum', 'ui/panel', { right: 16, bottom: 16, width: cardWidth + 2, height: 112 }, [
    text('label', { key: '8_sevenActivity_5', left: 20, top: 14, width: 150, size: 17, color: color.dim }),
    text('_labCount', { left: 20, top: 42, width: 130, size: 30, bold: true }),
    progressBar('_bar', { left: 180, right: 44, top: 42, height: 8 }),
    box('_sums', { left: 180, right: 44, top: 8, height: 96 }),
  ]),
  ...activityHead(),
]);
