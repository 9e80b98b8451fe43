import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc.js';

dayjs.extend(utc);

export const hour = 3_600_000;
export const day = 24 * hour;

/** A number counts game days: spans of that length follow each other since the first Monday of 2024. */
export type Period = 'day' | 'week' | 'month' | 'year' | number;

const firstMonday = Date.UTC(2024, 0, 1);

/** Game days begin at the refresh hour of the server's clock, game weeks on Monday, game months on the 1st. */
export class Calendar {
  constructor(
    /** Minutes that the server's clock is ahead of UTC. */
    readonly utcOffset: number,
    private readonly refreshHour: number,
  ) {}

  startOf(period: Period, time: number): number {
    return startOf(period, dayjs.utc(time + this.lead)).valueOf() - this.lead;
  }

  /** When the next one begins. */
  endOf(period: Period, time: number): number {
    const start = startOf(period, dayjs.utc(time + this.lead));
    const end = typeof period === 'number' ? start.add(period, 'day') : start.add(1, period);
    return end.valueOf() - this.lead;
  }

  /** The next time at which the server's clock shows this hour and minute, on one of these weekdays (Monday is 1). */
  next(after: number, [hours, minutes]: readonly [number, number], weekdays = [1, 2, 3, 4, 5, 6, 7]): number {
    const ahead = this.utcOffset * 60_000;
    const today = dayjs.utc(after + ahead).startOf('day');
    const times = Array.from({ length: 8 }, (_, days) =>
      today.add(days, 'day').add(hours, 'hour').add(minutes, 'minute'),
    );
    const next = times.find((one) => one.valueOf() - ahead > after && weekdays.includes(one.day() || 7));
    if (!next) throw new Error(`no weekday ${weekdays}`);
    return next.valueOf() - ahead;
  }

  /**
   * Game days from one time to a later one, counted from the start of the first one's game day: rounded down the index
   * of the later day (0 on the first), rounded up its number or the days left.
   */
  daysBetween(earlier: number, later: number): number {
    return (later - this.startOf('day', earlier)) / day;
  }

  /** Year, month, day, hour and minute on the server's clock. */
  dateOf(time: number): number[] {
    const moment = dayjs.utc(time + this.utcOffset * 60_000);
    return [moment.year(), moment.month() + 1, moment.date(), moment.hour(), moment.minute()];
  }

  private get lead(): number {
    return this.utcOffset * 60_000 - this.refreshHour * hour;
  }
}

function startOf(period: Period, moment: Dayjs): Dayjs {
  if (period === 'day' || period === 'month' || period === 'year') return moment.startOf(period);
  const days = period === 'week' ? 7 : period;
  const today = moment.startOf('day');
  const passed = today.diff(firstMonday, 'day') % days;
  return today.subtract((passed + days) % days, 'day');
}
