import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc.js';

dayjs.extend(utc);

const hour = 3_600_000;
export const day = 24 * hour;

export type Period = 'day' | 'week' | 'month';

/** Game days begin at the refresh hour of the server's clock, game weeks on Monday, game months on the 1st. */
export class Calendar {
  constructor(
    /** Minutes that the server's clock is ahead of UTC. */
    readonly utcOffset: number,
    private readonly refreshHour: number,
  ) {}

  startOf(period: Period, time: number): number {
    const moment = dayjs.utc(time + this.lead);
    const start = period === 'week' ? startOfWeek(moment) : moment.startOf(period);
    return start.valueOf() - this.lead;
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

function startOfWeek(moment: Dayjs): Dayjs {
  return moment.startOf('day').subtract((moment.day() + 6) % 7, 'day');
}
