import { compact } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { type EventSlotEntry, lastEvent } from './eventSlots';

/** Texts that join the lines of two or three events. */
const joined: Record<number, string> = { 2: '6_mainLine_10049', 3: '6_mainLine_10048' };

/** What is told of a thread, as a language key with its parameters; events that were triggered tell why they are there. */
export function threadStory(threadId: number, offered: EventSlotEntry[]): [key: string, params?: string[]] {
  const { Config, PrincipalLineMgr } = AppMain.Invoke;
  const row = Config.get('principal_chapter')!.getRowFromColName('id', threadId)!;
  const isTriggered = offered.some(({ isTigger }) => isTigger);
  const texts = offered.flatMap(({ indexPos, eventId }) =>
    compact([
      isTriggered && row[indexPos === 1 ? 'text_1' : indexPos === 2 ? 'text_2' : 'text_3'],
      eventId === lastEvent && `text_default${lastEvent}`,
    ]),
  );
  if (joined[texts.length]) return [joined[texts.length], texts.map((key) => `LAN.${key}`)];
  return [texts[0] ?? PrincipalLineMgr.GetChapterText(row.chapter, row.lev)];
}
