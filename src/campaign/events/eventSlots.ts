import { AppMain } from '../../foundation/AppMain';
import type { CampaignState } from '../state/CampaignState';
import { placeholderEvent, slots, WON } from '../tables/storyEvents';
import type { ThreadTable } from '../tables/ThreadTable';

/** One event that a thread offers, as the event panel and the rows show it. */
export interface EventSlotEntry {
  /** What the table has there, and what is offered now: a random event may have taken its place. */
  oEventId: number;
  eventId: number;
  /** In a thread that was passed, the slot that was played. */
  eventPos: number;
  isTigger: boolean;
  /** Chosen from the start. */
  normalSel: boolean;
  indexPos: number;
  threadId: number;
  /** Only to look at; `selEventId` is the one that was played. */
  isNoClick?: boolean;
  selEventId?: number;
  /** There are others to choose from. */
  isChoice?: boolean;
}

/** Stands below all others. */
export const lastEvent = 1100034;
/** Unless told otherwise, things are as the map shows them. */
const onMap = (): CampaignState => AppMain.Invoke.mainLineData;

/** Each view has the queries that know the past as it shows it. */
const rulesOf = (view: CampaignState): ThreadTable => {
  const { MainLineManager, PrincipalLineMgr, principalLineData } = AppMain.Invoke;
  return view === principalLineData ? PrincipalLineMgr : MainLineManager;
};

/** The event that a slot offers now, 0 for none. */
export function chkChapterEventAllowAction(threadId: number, eventId: number, slot: number, view = onMap()): number {
  const rules = rulesOf(view);
  if (!rules.chkChapterIsAllowJoin(eventId)) return 0;
  if (rules.chkChapterIsTiggerEvent(eventId) && !rules.chkChapterTiggerEvent(eventId)) return 0;
  return (rules.chkRandomEventAllow(eventId) && view.getRandomEvents(threadId)[slot]) || eventId;
}

/** The slot by which the player got past a thread, 0 for none. */
export function playedSlot(threadId: number, view = onMap()): number {
  const { recodeMap } = view.getFocus();
  const outcomes = slots.map((slot) => recodeMap[`${threadId}-${slot}`]);
  return slots[outcomes.indexOf(WON)] ?? slots.find((slot) => outcomes[slot - 1]) ?? 0;
}

/** What a thread offers, in the order of the rows; never nothing. On the map a triggered event hides the others. */
export function offeredEvents(threadId: number, view = onMap()): EventSlotEntry[] {
  const rules = rulesOf(view);
  const eventPos = view.getFocus().threadId > threadId ? playedSlot(threadId, view) : 0;
  const entryOf = (oEventId: number, eventId: number, indexPos: number): EventSlotEntry => ({
    oEventId,
    eventId,
    eventPos,
    indexPos,
    threadId,
    normalSel: false,
    isTigger: rules.hidesOthers(oEventId),
  });
  const offered = slots
    .map((slot) => {
      const event = rules.GetEvent(threadId, slot);
      return entryOf(event, chkChapterEventAllowAction(threadId, event, slot, view), slot);
    })
    .filter(({ eventId }) => eventId)
    .sort((a, b) => Number(a.eventId === lastEvent) - Number(b.eventId === lastEvent));
  const triggered = view === onMap() ? offered.filter(({ isTigger }) => isTigger) : [];
  const shown = triggered.length ? triggered : offered;
  if (!shown.length) shown.push(entryOf(placeholderEvent, placeholderEvent, 1));
  if (!shown[0].eventPos) shown[0].normalSel = true;
  return shown;
}

/** Every event of a thread, to look at; the one that was played is marked. */
export function everyEvent(threadId: number): EventSlotEntry[] {
  const { MainLineManager } = AppMain.Invoke;
  const played = playedSlot(threadId);
  const selEventId = played ? MainLineManager.GetEvent(threadId, played) : 0;
  return slots.flatMap((indexPos) => {
    const eventId = MainLineManager.GetEvent(threadId, indexPos);
    const entry = { oEventId: eventId, eventId, eventPos: 0, isTigger: false, normalSel: false, indexPos, threadId };
    return eventId ? [{ ...entry, isNoClick: true, selEventId }] : [];
  });
}
