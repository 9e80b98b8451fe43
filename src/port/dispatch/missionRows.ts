import { orderBy } from 'es-toolkit';
import type { DispatchData } from './DispatchRules';
import { dispatchHelper } from './dispatchHelper';

export const STARTED = 1;
export const OFFERED = 2;

/** A row of the list of missions. */
export interface DispatchRow {
  type: typeof STARTED | typeof OFFERED;
  eventID: number;
  /** Its place in `processingList`, once it was started. */
  index?: number;
}

/** What waits to be claimed comes first, then what is on offer, then who is still out; in each the rarest first. */
export function missionRows({ eventList = [], processingList = [] }: DispatchData): DispatchRow[] {
  const started = processingList.map((mission, index) => ({
    row: { type: STARTED, eventID: mission.eventId, index } as DispatchRow,
    group: dispatchHelper.isFinished(mission) ? 0 : 2,
  }));
  const offered = eventList.map((eventID) => ({ row: { type: OFFERED, eventID } as DispatchRow, group: 1 }));
  const qualityOf = ({ row }: { row: DispatchRow }) => dispatchHelper.rules.mission(row.eventID)?.quality ?? 0;
  const sorted = orderBy(
    [...started, ...offered],
    [({ group }) => group, qualityOf, ({ row }) => row.eventID],
    ['asc', 'desc', 'asc'],
  );
  return sorted.map(({ row }) => row);
}
