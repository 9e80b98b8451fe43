import { texts } from '../../content/languages/index';
import { type ActivityRow, activity1 } from '../../content/tables/events';
import { Fixed_activityData } from '../../src/activity/fixedActivities';
import { day } from '../../src/foundation/tools/Calendar';
import type { ActivityInfo } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import type { PlayedActivity } from './ActivityKind';

/** An activity as long as it runs. */
export interface RunningActivity {
  info: ActivityInfo;
  start: number;
  /** Infinite for one without an end; that moment itself is over. */
  end: number;
}

type Whose = Pick<Player, 'user' | 'calendar'>;

/** An activity with what is kept of the player in it. */
export function played<State extends object>({ user }: Player, activity: RunningActivity): PlayedActivity<State> {
  const { type, activityId } = activity.info;
  const key = `${type}-${activityId}`;
  user.activityData ??= {};
  user.activityData[key] ??= {};
  return { ...activity, state: user.activityData[key] as State };
}

/** The one of a type that runs now, and fits: for what is bought or earned in it elsewhere. */
export function playedNow<State extends object>(
  player: Player,
  type: number,
  fits: (info: ActivityInfo) => boolean = () => true,
): PlayedActivity<State> | undefined {
  const running = playedAt(player, player.now).find(({ info }) => info.type === type && fits(info));
  return running && played<State>(player, running);
}

/** What runs for a player at some time. */
export function activitiesAt(player: Whose, time: number): RunningActivity[] {
  return activity1.flatMap((row) => {
    const start = starts(player, row, time).findLast((one) => one <= time);
    const end = row.lasts ? (start ?? 0) + row.lasts * day : Number.POSITIVE_INFINITY;
    return start === undefined || time >= end ? [] : { info: infoOf(player, row, start, end), start, end };
  });
}

/** The same with those that always run, which clients list by themselves. */
export const playedAt = (player: Whose, time: number): RunningActivity[] => [
  ...activitiesAt(player, time),
  ...Object.values(Fixed_activityData).map((info) => ({ info, start: 0, end: Number.POSITIVE_INFINITY })),
];

/** The days on which it may have begun: a span may reach over the end of its year. */
function starts({ user, calendar }: Whose, { every, after }: ActivityRow, time: number): number[] {
  if (every === 'arrival') return [calendar.startOf('day', user.createTime ?? time) + after * day];
  return [calendar.startOf(every, time), calendar.endOf(every, time)].map((one) => one + after * day);
}

function infoOf({ calendar }: Whose, row: ActivityRow, start: number, end: number): ActivityInfo {
  const { type, tag, name, text, every, btnSort, data } = row;
  return {
    // One that comes back is a new one: what was taken from the last doesn't count.
    activityId: every === 'arrival' ? type : type * 1_000_000 + Math.floor(start / day) * 10 + tag,
    type,
    tag,
    name: texts[name][1],
    i18nTab: name,
    i18nText: text,
    poster: name,
    startTime: calendar.dateOf(start),
    endTime: Number.isFinite(end) ? calendar.dateOf(end) : undefined,
    limitTime: 0,
    btnSort,
    createTime: start,
    dataList: data,
  };
}
