/*
 * Turns an event's table row into at most two labelled lines of gains and costs, each value with a
 * picture, a signed text and a colour. previewOf collects the candidates in a fixed order and
 * drops the empty ones; the small builders make the values for renown, items and waves. Colour
 * means good or bad for the player, not plus or minus: a rise in waves has the colour of a loss.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import type { CampaignState } from '../state/CampaignState';
import { EventKind, WON } from '../tables/storyEvents';
import type { EventSlotEntry } from './eventSlots';
import { renownAt } from './renownAt';

export const [gain, loss] = ['#b9df1b', '#ff6a5a'];
const pictures = '$bundleRes/public/img/mainLine/';
/**
 * mainLineEventItem gives the preview a fixed place, so more lines need a taller row.
 */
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

/**
 * Adds the plus that a number lacks: 0 gets no sign, and a negative one brings its own.
 */
export const signed = (value: number) => (value > 0 ? '+' : '') + inThousands(value);

/** As much as it is now. */
export function renown(changes: number[]): PreviewValue[] {
  // The result is read as two pairs, a camp at 0 and 2 with its change at 1 and 3. A pair whose
  // camp is 0 or missing is left out.
  const now = renownAt(AppMain.Invoke.mainLineData.getMainLineInfo().waveValue ?? 0, changes);
  return [0, 2]
    .filter((at) => now[at])
    .map((at) => ({
      picture: `${pictures}img_camp${now[at]}`,
      text: signed(now[at + 1]),
      color: now[at + 1] > 0 ? gain : loss,
    }));
}

/**
 * isGood is passed apart from the text, because a cost reads as negative and yet has the gain
 * colour when the bag covers it.
 */
export const thing = (entry: ItemEntry, text: string, isGood: boolean): PreviewValue => {
  return { picture: AppMain.Invoke.Bag.smallPicture(entry.id), text, color: isGood ? gain : loss };
};

/** What an event does to space-time. */
export const waves = (change: number): PreviewValue[] =>
  change ? [{ picture: `${pictures}img_camp_skbd`, text: signed(change), color: change > 0 ? loss : gain }] : [];

const rowOf = (event: number) => AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event);

/** What took the place of another event pays as that does. A replay brings its own reward, at its end. */
export function winReward({ oEventId }: EventSlotEntry, view: CampaignState): ItemEntry | undefined {
  // Looks up oEventId, the event the table has in the slot, and not eventId, which may be a random
  // one in its place.
  return view.getBackChapterState() ? undefined : rowOf(oEventId)?.win_reward[0];
}

/** What an event brings and costs, in the two lines that a row has room for. */
export function previewOf(entry: EventSlotEntry): PreviewLine[] {
  const { Bag, mainLineData } = AppMain.Invoke;
  const { eventId, oEventId, threadId, indexPos } = entry;
  const row = rowOf(eventId);
  if (!row) return [];
  const type = row.event_type;
  const [cost] = row.event_cost;
  const reward = winReward(entry, mainLineData);
  // Outcomes are recorded by thread and slot, such as "12-2" for slot 2 of thread 12. Once that is
  // a win, the first reward is no longer promised.
  const wasWon = mainLineData.getMainLineInfo().recodeMap?.[`${threadId}-${indexPos}`] === WON;
  const first = wasWon ? undefined : rowOf(oEventId)?.first_reward[0];

  const won =
    { [EventKind.interrogation]: '6_mainLine_10032', [EventKind.market]: '6_mainLine_10034' }[type] ??
    '6_mainLine_10035';
  const rewardLabel = reward && first ? '6_mainLine_10037' : reward ? '6_principalline_10002' : '6_mainLine_10036';
  const lines: PreviewLine[] = [
    { label: won, values: renown(row.renown_win_change) },
    { label: '6_mainLine_10033', values: renown(row.renown_fail_change) },
    {
      label: type === EventKind.market ? '6_mainLine_10034' : '6_mainLine_10031',
      values: cost ? [thing(cost, signed(-cost.num), Bag.covers(cost))] : [],
    },
    { label: '6_mainLine_10030', values: waves(row.wave_change) },
    {
      label: rewardLabel,
      values: [reward, first].flatMap((entry) => (entry ? [thing(entry, signed(entry.num), entry.num > 0)] : [])),
    },
  ];
  // The order above is the priority. An event with renown for a win, a cost and a reward shows the
  // first two, and the reward is cut.
  return lines.filter(({ values }) => values.length).slice(0, linesShown);
}
