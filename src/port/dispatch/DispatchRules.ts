import { numberOf, settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';

/** A mission under way, or back and waiting to be claimed. */
export interface StartedMission {
  eventId: number;
  /** Server time in ms. */
  endTime: number;
  /** The units that are out. */
  heroIds?: string[];
}

/** The dispatch part of the player record. */
export interface DispatchData {
  level?: number;
  /** Intelligence points at `recoverTime`; they may exceed the cap. */
  point?: number;
  /** When the points above the cap lapse; 0 while there are none. */
  pointTime?: number;
  /** Since when the next point recovers. */
  recoverTime?: number;
  /** The missions on offer. */
  eventList?: number[];
  /** In the order in which they were started. */
  processingList?: StartedMission[];
  /** Refreshes of the offer made today. */
  flushCount?: number;
  /** Completed missions by quality. */
  totalQualityClearMap?: Record<string, number>;
}

/** What dispatch allows and how its energy comes back, for the client and the server alike. */
export class DispatchRules {
  constructor(private readonly tables: Tables) {}

  level(level = 1): TableRow<'dispatch_lev'> | null {
    return this.tables.get('dispatch_lev')?.getRowFromColName('type', level) ?? null;
  }

  mission(id: number): TableRow<'dispatch_event'> | null {
    return this.tables.get('dispatch_event')?.getRowFromColName('id', id) ?? null;
  }

  /** The points up to which energy recovers. */
  capOf({ level = 1 }: DispatchData): number {
    return numberOf(this.tables, 'dispatch_lev', 'type', level, 'cap');
  }

  /** How many points more the player may hold for a while. */
  extraOf({ level = 1 }: DispatchData): number {
    return numberOf(this.tables, 'dispatch_lev', 'type', level, 'extra');
  }

  /** How many refreshes the day still has: when the free ones are used up, some can be paid for. */
  refreshesLeft({ flushCount = 0 }: DispatchData): { free: number; paid: number } {
    const free = this.setting('refresh_time_day') - flushCount;
    return { free: Math.max(0, free), paid: Math.max(0, this.setting('refresh_paid_day') + Math.min(0, free)) };
  }

  setting(name: 'refresh_time_day' | 'refresh_paid_day' | 'extra_seconds' | 'offers'): number {
    return settingsOf(this.tables, 'dispatch_config')[name][0];
  }

  /** For one point to recover, in ms. */
  private stepOf({ level = 1 }: DispatchData): number {
    return numberOf(this.tables, 'dispatch_lev', 'type', level, 'recover') * 1000;
  }

  /** When the player has so many points. */
  timeOf(points: number, data: DispatchData): number {
    const { point = 0, recoverTime = 0 } = data;
    return recoverTime + (points - point) * this.stepOf(data);
  }

  /** The state at a later time: points have recovered up to the cap, and those above it may have lapsed. */
  at<Data extends DispatchData>(data: Data, now: number): Data {
    const cap = this.capOf(data);
    const step = this.stepOf(data);
    let { point = 0, pointTime = 0 } = data;
    let recoverTime = Math.min(data.recoverTime ?? now, now);
    if (point > cap && now < pointTime) return { ...data, recoverTime: now };
    if (point > cap) {
      point = cap;
      recoverTime = pointTime;
    }
    const recovered = Math.max(0, Math.floor((now - recoverTime) / step));
    point = Math.min(cap, point + recovered);
    recoverTime = point === cap ? now : recoverTime + recovered * step;
    return { ...data, point, pointTime: 0, recoverTime };
  }
}
