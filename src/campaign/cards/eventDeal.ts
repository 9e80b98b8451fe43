import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { type PreviewLine, renown, signed, thing, waves } from '../events/eventPreview';

const trial = 8;
const paid = 12;
/** Kinds that no camp has an opinion on. */
const nobodysConcern = [6, 7];
const calm = [1, 9, 10, 11, 13];

/** What the button says that begins an event, by its kind. */
export const startLabels: Record<number, string> = {
  1: '1_reversi_10013',
  2: '1_reversi_10013',
  3: '1_reversi_10016',
  4: '1_reversi_10017',
  5: '1_reversi_10017',
  6: '1_reversi_10019',
  7: '1_reversi_10016',
  8: '1_reversi_10023',
  9: '1_reversi_10025',
  10: '1_reversi_event_100010',
  11: '1_reversi_10025',
  12: '1_reversi_10027',
  13: '1_reversi_event_100013',
};

/** What an event costs and brings, each under its own heading. */
export function dealOf(event: TableRow<'prcipal_event'>): PreviewLine[] {
  const kind = event.getValFromColName('event_type');
  const [cost] = event.getValFromColName('event_cost');
  const [reward] = event.getValFromColName('win_reward');
  const won = nobodysConcern.includes(kind) ? [] : renown(event.getValFromColName('renown_win_change'));
  const lost = kind === trial ? renown(event.getValFromColName('renown_fail_change')) : [];
  const change = calm.includes(kind) ? 0 : event.getValFromColName('wave_change');
  const owned = cost ? AppMain.Invoke.Bag.getPropertyCount(cost.id) : 0;
  const lines: PreviewLine[] = [
    { label: kind === trial ? '1_reversi_10021' : '1_reversi_10014', values: won },
    { label: '1_reversi_10022', values: lost },
    { label: '1_reversi_10028', values: kind === paid && cost ? [thing(cost, `-${cost.num}`, owned >= cost.num)] : [] },
    { label: '1_reversi_10015', values: waves(change) },
    { label: '6_principalline_10002', values: reward ? [thing(reward, signed(reward.num), true)] : [] },
  ];
  return lines.filter(({ values }) => values.length);
}

/** The lines that tell what the event is about. */
export function storyOf(event: TableRow<'prcipal_event'>): string[] {
  const kind = event.getValFromColName('event_type');
  const own = event.getValFromColName('event_tips_desc');
  if (kind === 2) return ['prcipal_zxrw_tips', own];
  return kind === 9 || kind === 10 ? [own, '1_reversi_10026'] : [own];
}
