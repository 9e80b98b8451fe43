import { AppMain } from '../../foundation/AppMain';
import type { ThreadTable } from '../tables/ThreadTable';

/** A language key with its parameters. */
export type Words = [key: string, params?: (string | number)[]];

/** What an event asks for before it can be joined. */
export interface EventCondition {
  words: Words;
  isMet: boolean;
}

/** The condition that names a camp; all others name an earlier event. */
const renown = 1;

/** `rules` knows the player's past as the view shows it. */
export function conditionsOf(eventId: number, rules: ThreadTable): EventCondition[] {
  const event = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
  if (!event) return [];
  const asked = [
    [event.join_condition1, event.join_value1] as const,
    [event.join_condition2, event.join_value2] as const,
  ];
  return asked.flatMap(([kind, value]) =>
    kind ? [{ words: wordsFor(kind, value, rules), isMet: rules.holds(kind, value) }] : [],
  );
}

function wordsFor(kind: number, value: number[], rules: ThreadTable): Words {
  if (kind === renown) return ['1_reversi_10008', [`LAN.${rules.GetChapterCampName(value[0])}`, value[1]]];
  const [chapter, lev, slot] = value;
  const earlier = rules.GetEvent(rules.threadAt(chapter, lev) ?? 0, slot);
  const name = AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', earlier, 'event_desc', true);
  return ['1_reversi_10009', [`LAN.${name}`]];
}
