import { AppMain } from '../AppMain';
import { Calendar, day } from './Calendar';
import { CharTool } from './CharTool';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

/** The game's calendar (days, weeks and months that begin at the refresh hour) at the server's time, and texts of times. */
export class TimeTool {
  /** For rules that the server shares. */
  static get calendar(): Calendar {
    const { userData, refreshTimeDelay } = AppMain.Invoke;
    return new Calendar(userData.getServerUtcOffset(), refreshTimeDelay);
  }

  static getLastDayServerRefreshTime(): number {
    return TimeTool.calendar.startOf('day', now());
  }

  static getNextDayServerRefreshTime(): number {
    return TimeTool.getLastDayServerRefreshTime() + day;
  }

  static getLastWeekServerRefreshTime(): number {
    return TimeTool.calendar.startOf('week', now());
  }

  static getNextWeekServerRefreshTime(): number {
    return TimeTool.getLastWeekServerRefreshTime() + 7 * day;
  }

  static getLastMonthServerRefreshTime(): number {
    return TimeTool.calendar.startOf('month', now());
  }

  static getNextMonthServerRefreshTime(): number {
    // 31 days after the 1st it is the next month, whichever this one is.
    return TimeTool.calendar.startOf('month', TimeTool.getLastMonthServerRefreshTime() + 31 * day);
  }

  /** A fraction: callers round it down to the index of the later day, or up to the days left. */
  static getDayDifferenceByRefresh(earlier: number, later: number): number {
    return TimeTool.calendar.daysBetween(earlier, later);
  }

  /** Whether a time falls in the current game day. */
  static isSameDayByRefresh(time: number): boolean {
    return TimeTool.calendar.startOf('day', time) === TimeTool.getLastDayServerRefreshTime();
  }

  static parseRemainingTime(ms: number): { day: number; hour: number; minute: number; second: number } {
    const left = Math.max(0, ms);
    return {
      day: Math.floor(left / day),
      hour: Math.floor((left % day) / hour),
      minute: Math.floor((left % hour) / minute),
      second: Math.floor((left % minute) / second),
    };
  }

  /** "01:01:01"; days count as hours. */
  static getStrHHmmss(ms: number): string {
    const left = TimeTool.parseRemainingTime(ms);
    return [left.day * 24 + left.hour, left.minute, left.second].map((part) => CharTool.pad(part, 2)).join(':');
  }

  /** Days left, the last one begun counting as a whole one. */
  static second2Day(seconds: number): number {
    return Math.max(0, Math.ceil((seconds * second) / day));
  }

  /** How long ago a time was (seconds since the epoch), as a language key and its parameter. */
  static passTime(seconds: number): [key: string, param: string] {
    const passed = now() - seconds * second;
    if (passed >= day) return ['ui_daysAgo', String(Math.floor(passed / day))];
    if (passed >= hour) return ['ui_hoursAgo', String(Math.floor(passed / hour))];
    return ['ui_minutesAgo', String(Math.max(1, Math.floor(passed / minute)))];
  }
}

const now = (): number => AppMain.Invoke.userData.getServerTime();
