import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { conditionsOf, type EventCondition, type Words } from '../events/eventConditions';
import { type EventSlotEntry, offeredEvents } from '../events/eventSlots';
import { mainLineHelper } from '../state/mainLineHelper';
import { placeholderEvent, slots, WON } from '../tables/storyEvents';

/** What a card of the stack tells of one slot of a thread. */
export interface CardFace {
  /** The event's kind; 0 when there is none. */
  kind: number;
  /** What waits there shows only when the player comes. */
  isSecret: boolean;
  event: TableRow<'prcipal_event'> | null;
  name: string;
  /** The event that can be played; only where the player stands. */
  open: EventSlotEntry | null;
  /** The player hasn't come there, or is too weak: what it is about stays untold. */
  isUntold: boolean;
  /** It has come up by what the player did before. */
  isTriggered: boolean;
  isVisited: boolean;
  /** Lies in the dark: done, ahead, or out of reach. */
  isDark: boolean;
  /** Waits for something that the player may still do. */
  isLocked: boolean;
  conditions: EventCondition[];
  /** Why it can't be opened, beside its conditions. */
  reason: Words | null;
}

const allQuiet = '1_reversi_event_100014';
const unknown = '1_reversi_event_100015';

/** The event's row, and how the card names its kind. */
const eventAt = (eventId: number) => {
  const event = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId) ?? null;
  const kind = event?.event_type ?? 0;
  return { event, kind, name: kind ? `1_reversi_event_1000${String(kind).padStart(2, '0')}` : allQuiet };
};

const blank = {
  open: null,
  isSecret: false,
  isUntold: false,
  isTriggered: false,
  isVisited: false,
  isDark: false,
  isLocked: false,
  conditions: [],
  reason: null,
};

const quiet: CardFace = { ...blank, kind: 0, event: null, name: allQuiet, reason: ['ui_allQuiet'] };

/** The three cards of a thread. */
export function facesOf(threadId: number): CardFace[] {
  const view = AppMain.Invoke.principalLineData;
  const { threadId: focus } = view.getFocus();
  if (threadId > focus) return slots.map((slot) => faceAhead(threadId, slot));
  const isOver = threadId < focus || (!view.getBackChapterState() && mainLineHelper.getMainLineChapterMaxInfos());
  return isOver ? slots.map((slot) => faceBehind(threadId, slot)) : facesHere(threadId);
}

/** What waits there is told by its kind and its picture, and not at all where it depends on what the player does. */
function faceAhead(threadId: number, slot: number): CardFace {
  const { PrincipalLineMgr } = AppMain.Invoke;
  const eventId = PrincipalLineMgr.GetEvent(threadId, slot);
  const [isSecret] = PrincipalLineMgr.isChkTiggerEvent(eventId);
  const { event, kind, name } = eventAt(isSecret ? 0 : eventId);
  const [chapter, lev] = PrincipalLineMgr.GetChapterLev(threadId)!;
  const [shownChapter, shownLev] = PrincipalLineMgr.numberInText(chapter, lev);
  const reason: Words = ['1_reversi_10011', [`${shownChapter}-${shownLev - 1}`]];
  const hidden = { isUntold: true, isDark: true, isLocked: true, reason };
  return { ...blank, ...hidden, kind, isSecret, event, name: isSecret ? unknown : name };
}

function faceBehind(threadId: number, slot: number): CardFace {
  const { PrincipalLineMgr, principalLineData } = AppMain.Invoke;
  const eventId = PrincipalLineMgr.GetEvent(threadId, slot);
  const [isTrigger, isThere] = PrincipalLineMgr.isChkTiggerEvent(eventId);
  const random = principalLineData.getRandomEvents(threadId)[slot];
  const isVisited = PrincipalLineMgr.isChkFinishLayer(...PrincipalLineMgr.GetChapterLev(threadId)!, slot) === WON;
  const shown = eventAt(isTrigger && !isThere ? 0 : (random ?? eventId));
  if (!shown.event) return { ...quiet, isDark: true };
  const conditions = conditionsOf(eventId, PrincipalLineMgr);
  return { ...blank, ...shown, isVisited, isDark: true, isTriggered: isTrigger, conditions };
}

function facesHere(threadId: number): CardFace[] {
  const { Config, PrincipalLineMgr, principalLineData, userData } = AppMain.Invoke;
  const offered = offeredEvents(threadId, principalLineData);
  const limit = Config.getRowAttr('principal_chapter', 'id', threadId, 'lev_limit') ?? 0;
  const isWeak = userData.getLevel() < limit;
  const configured = slots.map((slot) => PrincipalLineMgr.GetEvent(threadId, slot));
  // The way on lies where nothing else does.
  const wayOn = offered[0].eventId === placeholderEvent ? Math.max(0, configured.indexOf(0)) + 1 : 0;
  return slots.map((slot) => {
    const open = slot === wayOn ? offered[0] : offered.find((entry) => !wayOn && entry.indexPos === slot);
    const eventId = open?.eventId ?? configured[slot - 1];
    const [isTriggered, isThere] = PrincipalLineMgr.isChkTiggerEvent(configured[slot - 1]);
    const isAway = !open && isTriggered && !isThere;
    const shown = eventAt(isAway ? 0 : eventId);
    const isThereAny = shown.event !== null;
    const tooWeak: Words = ['1_reversi_10033', [limit]];
    if (isWeak) return { ...blank, ...shown, isUntold: true, isDark: isThereAny, isLocked: true, reason: tooWeak };
    if (!isThereAny) return quiet;
    const conditions = conditionsOf(eventId, PrincipalLineMgr);
    if (open) return { ...blank, ...shown, conditions, isTriggered, open };
    return { ...blank, ...shown, conditions, isDark: true, isLocked: true };
  });
}

/** What the card showed before space-time put another event into its place; null when nothing did. */
export function faceBeforeChange(face: CardFace): CardFace | null {
  const { open } = face;
  if (!open || open.eventId === open.oEventId) return null;
  return { ...face, ...eventAt(open.oEventId), open: null, isTriggered: false };
}
