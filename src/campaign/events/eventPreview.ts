import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { EventKind } from '../tables/storyEvents';
import type { EventSlotEntry } from './eventSlots';

export const [gain, loss] = ['#b9df1b', '#ff6a5a'];
const pictures = '$bundleRes/public/img/mainLine/';
const linesShown = 2;

/** A sign and what happens to it. */
export interface PreviewValue {
  picture: string;
  text: string;
  color: string;
}
export interface PreviewLine {
  label: string;
  values: PreviewValue[];
}

export const signed = (value: number) => (value > 0 ? `+${value}` : `${value}`);

export const renown = (changes: number[]): PreviewValue[] =>
  [0, 2]
    .filter((at) => changes[at])
    .map((at) => ({
      picture: `${pictures}img_camp${changes[at]}`,
      text: signed(changes[at + 1]),
      color: changes[at + 1] > 0 ? gain : loss,
    }));

export const thing = (entry: ItemEntry, text: string, isGood: boolean): PreviewValue => {
  return { picture: AppMain.Invoke.Bag.smallPicture(entry.id), text, color: isGood ? gain : loss };
};

/** What an event does to space-time. */
export const waves = (change: number): PreviewValue[] =>
  change ? [{ picture: `${pictures}img_camp_skbd`, text: signed(change), color: change > 0 ? loss : gain }] : [];

/** What an event brings and costs, in the two lines that a row has room for. */
export function previewOf({ eventId, threadId, indexPos }: EventSlotEntry): PreviewLine[] {
  const { Bag, Config, mainLineData } = AppMain.Invoke;
  const row = Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
  if (!row) return [];
  const type = row.getValFromColName('event_type');
  const wave = row.getValFromColName('wave_change');
  const [cost] = row.getValFromColName('event_cost');
  // A replay brings its own reward, at its end.
  const [reward] = mainLineData.getBackChapterState() ? [] : row.getValFromColName('win_reward');
  const isPlayed = Boolean(mainLineData.getMainLineInfo().recodeMap?.[`${threadId}-${indexPos}`]);
  const first = isPlayed ? undefined : row.getValFromColName('first_reward')[0];

  const won =
    { [EventKind.interrogation]: '6_mainLine_10032', [EventKind.market]: '6_mainLine_10034' }[type] ??
    '6_mainLine_10035';
  const rewardLabel = reward && first ? '6_mainLine_10037' : reward ? '6_principalline_10002' : '6_mainLine_10036';
  const lines: PreviewLine[] = [
    { label: won, values: renown(row.getValFromColName('renown_win_change')) },
    { label: '6_mainLine_10033', values: renown(row.getValFromColName('renown_fail_change')) },
    {
      label: type === EventKind.market ? '6_mainLine_10034' : '6_mainLine_10031',
      values: cost ? [thing(cost, `-${cost.num}`, Bag.covers(cost))] : [],
    },
    { label: '6_mainLine_10030', values: waves(wave) },
    {
      label: rewardLabel,
      values: [reward, first].flatMap((entry) => (entry ? [thing(entry, signed(entry.num), entry.num > 0)] : [])),
    },
  ];
  return lines.filter(({ values }) => values.length).slice(0, linesShown);
}
