/*
 * Turns the table row of an event into what its screen says: the label of the start button, the
 * costs and changes, and the lines of its story. The kind of the event decides which columns of
 * the row are used, so a filled column may go unshown. A new kind has to be considered in the
 * lists and conditions here as well as in `startLabels`.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { type PreviewLine, renown, signed, thing, waves } from '../events/eventPreview';
import { EventKind } from '../tables/storyEvents';

/** Kinds that no camp has an opinion on. */
const nobodysConcern = [EventKind.hub, EventKind.mirror];
/**
 * For these kinds `dealOf` passes 0 to `waves`, whatever `wave_change` holds.
 */
const calm = [EventKind.talk, EventKind.infiltration, EventKind.decipher, EventKind.unknown, EventKind.moveOn];

/** What the button says that begins an event, by its kind. */
export const startLabels: Record<number, string> = {
  [EventKind.talk]: '1_reversi_10013',
  [EventKind.standoff]: '1_reversi_10013',
  [EventKind.battle]: '1_reversi_10016',
  [EventKind.supplies]: '1_reversi_10017',
  [EventKind.camp]: '1_reversi_10017',
  [EventKind.hub]: '1_reversi_10019',
  [EventKind.mirror]: '1_reversi_10016',
  [EventKind.interrogation]: '1_reversi_10023',
  [EventKind.infiltration]: '1_reversi_10025',
  [EventKind.decipher]: '1_reversi_event_100010',
  [EventKind.unknown]: '1_reversi_10025',
  [EventKind.market]: '1_reversi_10027',
  [EventKind.moveOn]: '1_reversi_event_100013',
};

/** What an event costs and changes, each under its own heading. */
export function dealOf(event: TableRow<'prcipal_event'>): PreviewLine[] {
  const kind = event.event_type;
  // Only the first cost counts, and it is undefined when the list is empty.
  const [cost] = event.event_cost;
  const won = nobodysConcern.includes(kind) ? [] : renown(event.renown_win_change);
  const lost = kind === EventKind.interrogation ? renown(event.renown_fail_change) : [];
  const change = calm.includes(kind) ? 0 : event.wave_change;
  // The order here is the order of display. A market whose first cost is 50 gets a line with -50,
  // while other kinds leave that heading without values even if they have a cost.
  const lines: PreviewLine[] = [
    { label: kind === EventKind.interrogation ? '1_reversi_10021' : '1_reversi_10014', values: won },
    { label: '1_reversi_10022', values: lost },
    {
      label: '1_reversi_10028',
      values:
        kind === EventKind.market && cost ? [thing(cost, signed(-cost.num), AppMain.Invoke.Bag.covers(cost))] : [],
    },
    { label: '1_reversi_10015', values: waves(change) },
  ];
  // A heading without values is dropped, so the list may come out empty.
  return lines.filter(({ values }) => values.length);
}

/** The lines that tell what the event is about. */
export function storyOf(event: TableRow<'prcipal_event'>): string[] {
  const kind = event.event_type;
  const own = event.event_tips_desc;
  // A standoff has its general line before its own text; infiltration and decipher have theirs
  // after it.
  if (kind === EventKind.standoff) return ['prcipal_zxrw_tips', own];
  return kind === EventKind.infiltration || kind === EventKind.decipher ? [own, '1_reversi_10026'] : [own];
}
