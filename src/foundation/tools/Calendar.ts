export const minute = 60_000;
export const hour = 60 * minute;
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
    return this.begin(period, time, 0);
  }

  /** When the next one begins. */
  endOf(period: Period, time: number): number {
    return this.begin(period, time, 1);
  }

  /** The next time at which the server's clock shows this hour and minute, on one of these weekdays (Monday is 1). */
  next(after: number, [hours, minutes]: readonly [number, number], weekdays = [1, 2, 3, 4, 5, 6, 7]): number {
    const ahead = this.utcOffset * minute;
    const today = Math.floor((after + ahead) / day) * day;
    const times = Array.from({ length: 8 }, (_, days) => today + days * day + hours * hour + minutes * minute);
    const next = times.find((time) => time - ahead > after && weekdays.includes(new Date(time).getUTCDay() || 7));
    if (!next) throw new Error(`no weekday ${weekdays}`);
    return next - ahead;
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
    const date = new Date(time + this.utcOffset * minute);
    return [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate(), date.getUTCHours(), date.getUTCMinutes()];
  }

  /** When the period of that time began, or the one that is `later`. */
  private begin(period: Period, time: number, later: 0 | 1): number {
    const lead = this.utcOffset * minute - this.refreshHour * hour;
    const date = new Date(time + lead);
    if (period === 'year') return Date.UTC(date.getUTCFullYear() + later, 0) - lead;
    if (period === 'month') return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + later) - lead;
    const length = day * (period === 'day' ? 1 : period === 'week' ? 7 : period);
    const index = Math.floor((time + lead - firstMonday) / length);
    return firstMonday + (index + later) * length - lead;
  }
}
