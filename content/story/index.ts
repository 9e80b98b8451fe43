import type { Text } from '../languages/texts';
import { type Chapter, Kind, type Stop, type StoryEvent } from './Chapter';
import { chapter1 } from './chapter1';
import { chapter2 } from './chapter2';
import { chapter3 } from './chapter3';
import { chapter4 } from './chapter4';
import { prologue } from './prologue';
import { surprises, timeHole } from './surprises';
import type { Talk } from './talk';

/** The acts that chapters are grouped in. */
export const acts: Text[] = [
  ['旧账', 'Old Accounts', 'Món nợ cũ'],
  ['谁是房东', 'Whose Station', 'Trạm của ai'],
];

/** From the prologue, which is chapter 0. */
export const chapters: Chapter[] = [prologue, chapter1, chapter2, chapter3, chapter4];

export interface Thread extends Stop {
  id: number;
  chapter: number;
  /** Its position in the chapter, from 1. */
  lev: number;
  /** From 1, over the whole story. */
  position: number;
}

export const threads: Thread[] = chapters
  .flatMap(({ stops }, chapter) => stops.map((stop, index) => ({ ...stop, chapter, lev: index + 1 })))
  .map((stop, index) => ({ ...stop, id: 10_001 + index, position: index + 1 }));

/** An event with the number that tables, texts and players' files know it by. */
export interface NumberedEvent extends StoryEvent {
  id: number;
  /** Where it stands; those that only take the place of others stand nowhere. */
  thread?: Thread;
  slot: number;
}

/** Stands below all others where a stop has it. */
const WAY_ON = 1_100_034;
const eventId = (thread: Thread, slot: number) =>
  thread.events[slot - 1].kind === Kind.moveOn ? WAY_ON : 1_000_000 + (thread.id - 10_000) * 10 + slot;
export const surpriseId = (event: StoryEvent) => 1_100_101 + surprises.indexOf(event);
export const TIME_HOLE = surpriseId(timeHole);

export const events: NumberedEvent[] = [
  ...threads.flatMap((thread) =>
    thread.events.map((event, index) => ({ ...event, thread, slot: index + 1, id: eventId(thread, index + 1) })),
  ),
  ...surprises.map((event) => ({ ...event, slot: 1, id: surpriseId(event) })),
];

/** What is said when an event is over has the event's number with a 2 in front. */
export const afterTalkId = (event: NumberedEvent) => (event.after ? event.id + 1_000_000 : 0);

export const talks: { id: number; talk: Talk }[] = events.flatMap((event) => [
  ...(event.talk ? [{ id: event.id, talk: event.talk }] : []),
  ...(event.after ? [{ id: afterTalkId(event), talk: event.after }] : []),
]);
