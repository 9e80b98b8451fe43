import { once } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { ThreadTable } from './ThreadTable';

/** What the campaign's map screens ask of its tables. */
export class MainLineManager extends ThreadTable {
  static readonly getInstance = once(() => new MainLineManager());

  /** Such an event is there only while its trigger holds, and then hides the others. */
  chkChapterIsTiggerEvent(eventId: number): boolean {
    return Boolean(this.eventRow(eventId)?.getValFromColName('trigger_condition'));
  }

  chkChapterTiggerEvent(eventId: number): boolean {
    const row = this.eventRow(eventId);
    return Boolean(
      row && this.holds(row.getValFromColName('trigger_condition'), row.getValFromColName('trigger_value')),
    );
  }

  /** Whether the server's random event may take the place of this one. */
  chkRandomEventAllow(eventId: number): boolean {
    const kind = this.eventRow(eventId)?.getValFromColName('event_type') ?? 0;
    return this.settings('wave_replace_event').includes(kind);
  }

  /** Every thread has been played. */
  isStoryOver(): boolean {
    const { threadId = 0, recodeMap = {} } = AppMain.Invoke.mainLineData.getMainLineInfo();
    const won = [1, 2, 3].some((slot) => recodeMap[`${threadId}-${slot}`] === 1);
    return won && !this.GetChapterLev(threadId + 1);
  }
}
