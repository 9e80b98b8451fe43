import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { everyEvent } from '../events/eventSlots';
import { slots } from '../tables/storyEvents';

/** The thread that ends a chapter. */
export function lastThreadOf(chapter: number): number {
  return AppMain.Invoke.MainLineManager.rowsOfChapter(chapter).at(-1)?.id ?? 0;
}

export function isReplayed(chapter: number): boolean {
  const { backThreadId, backChapterId } = AppMain.Invoke.mainLineData.getMainLineInfo();
  return Boolean(backThreadId) && backChapterId === chapter;
}

export function replaysLeft(): number {
  const { MainLineManager, mainLineData } = AppMain.Invoke;
  return Math.max(0, MainLineManager.setting('repeat_num') - (mainLineData.getMainLineInfo().backCount ?? 0));
}

/** How many of a thread's events the player has seen, in percent. Where there is nothing to see, that is all. */
export function endingCompletion(threadId: number, outcomes = storyOutcomes()): number {
  const events = everyEvent(threadId).length;
  const played = slots.filter((slot) => outcomes[`${threadId}-${slot}`]).length;
  return events ? Math.round((played / events) * 100) : 100;
}

/** The outcomes of the story and of every replay. */
const storyOutcomes = () => AppMain.Invoke.mainLineData.getMainLineInfo().recodeMap ?? {};

/** Turns the campaign's map to a chapter: to its replay while that runs. */
export function visitChapter(chapter: number): void {
  Event.emit(EventKeyEnum.MAINLINEUPDATEMAP, 'updateMainLineMap', chapter);
}
