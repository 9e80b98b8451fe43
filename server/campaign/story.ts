/*
 * Indexes the campaign tables by id once at load and answers lookups for the rest of the campaign
 * code; an unknown id gives undefined.
 */
import { prcipal_event, principal_chapter, principal_renown_chapter } from '../../content/tables/campaign';
import { settingsOf } from '../../src/foundation/config/Tables';
import { configTables } from '../rules/tables';

const threads = new Map(principal_chapter.map((row) => [row.id, row]));
const events = new Map(prcipal_event.map((row) => [row.event_id, row]));
const chapters = new Map(principal_renown_chapter.map((row) => [row.chapter, row]));

export const firstThread = principal_chapter[0].id;

export const threadRow = (id: number) => threads.get(id);
export const threadAt = (chapter: number, lev: number) =>
  principal_chapter.find((row) => row.chapter === chapter && row.lev === lev)?.id;
export const eventRow = (id: number) => events.get(id);
export const chapterRow = (chapter: number) => chapters.get(chapter);
/**
 * The first match in table order counts, so the order of the rows matters.
 */
export const firstThreadOf = (chapter: number) => principal_chapter.find((row) => row.chapter === chapter);

/** Its chapter and its place there. */
export function chapterLev(threadId: number): [chapter: number, lev: number] {
  // An unknown thread gives [0, 0]; callers use this by passing 0 when no replay runs.
  const { chapter = 0, lev = 0 } = threads.get(threadId) ?? {};
  return [chapter, lev];
}

export const settings = settingsOf(configTables, 'principal_config');
