/*
 * Lists the activities that are running for a player at the present time, all or of one type.
 * `running` turns a table row into the client's entry, or into undefined once it has ended, and
 * the list leaves those out.
 */
import { texts } from '../../content/languages/index';
import { type ActivityRow, activity1 } from '../../content/tables/events';
import { day } from '../../src/foundation/tools/Calendar';
import type { ActivityInfo } from '../../src/net/protocol';
import { feature } from '../feature';
import type { Player } from '../players/Player';

export const activities = feature({
  'game.activityHandler.getActivityList': (player, { type }) => ({
    activityList: activity1
      .filter((row) => type === undefined || row.type === type)
      .flatMap((row) => running(player, row) ?? []),
  }),
});

function running({ user, calendar, now }: Player, row: ActivityRow): ActivityInfo | undefined {
  const { type, tag, name, from, lasts, btnSort, sum, sevenDay } = row;
  const start = from === 'arrival' ? calendar.startOf('day', user.createTime ?? now) : calendar.startOf(from, now);
  const end = start + lasts * day;
  // The end itself is already outside: with `lasts` 7, the row goes exactly seven days after its
  // start. With `lasts` 0 it has no end.
  if (lasts && now >= end) return undefined;
  return {
    // One that comes back is a new one: what was taken from the last doesn't count.
    activityId: from === 'arrival' ? type : type * 100_000 + Math.floor(start / day),
    type,
    tag,
    name: texts[name][1],
    i18nTab: name,
    startTime: calendar.dateOf(start),
    endTime: lasts ? calendar.dateOf(end) : undefined,
    limitTime: 0,
    btnSort,
    createTime: start,
    dataList: { ...(sum && { sum }), ...(sevenDay.length && { sevenDay }) },
  };
}
