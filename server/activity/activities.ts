/*
 * Answers the requests about calendar events and closes those that ended since the player's last
 * visit. A message is checked in steps: its type must have a kind, its arguments must fit the form
 * of that type, and an activity of that type must be running; then the kind acts on the player's
 * state. States lie in `user.activityData` under keys of type and activity id.
 */
import { groupBy } from 'es-toolkit';
import * as v from 'valibot';
import { type Deeds, deeds } from '../../src/activity/deeds';
import { Code, feature, refuse } from '../feature';
import { boards } from '../rank/Board';
import { rankListOf } from '../rank/ranks';
import { atNewDay } from '../rules/gameDay';
import { lateAnswers } from './ActivityKind';
import { activityKinds } from './activityKinds';
import { activitiesAt, played, playedAt } from './schedule';

/** Of an activity that comes back, what the player did in the last ones: the clock may have been wrong. */
const keptStates = 3;

/** The activities of the server's calendar, each played by its kind. */
export const activities = feature({
  'game.activityHandler.getActivityList': (player, { type }) => ({
    activityList: activitiesAt(player, player.now)
      .map(({ info }) => info)
      .filter((info) => type === undefined || info.type === type),
  }),

  'game.activityHandler.getActivityData': ({ user: { activityData = {} } }, { key }) => ({
    activityData: Object.hasOwn(activityData, key) ? activityData[key] : {},
  }),

  'game.activityHandler.getActivityRank': (player, { rankType: type }) => {
    const { rankList, integral1: integral } = rankListOf(player, { type });
    return { rankList, myRank: { rank: boards.get(type)!.placeOf(player), integral } };
  },

  'game.activityHandler.activitySendMsg': (player, { type, args = {} }) => {
    const kind = activityKinds[type];
    if (!kind) throw refuse(Code.noSuchThing);
    const message = v.safeParse(deeds[type as keyof Deeds], args);
    if (!message.success) throw refuse(Code.noSuchThing);
    // Without an `activityId` in the message the first activity of that type will do; with one, it
    // must match.
    const find = (time: number) =>
      playedAt(player, time).find(
        ({ info }) => info.type === type && (args.activityId ?? info.activityId) === info.activityId,
      );
    // An answer to something begun in time may arrive after the end. If the kind accepts the
    // message as such, the search is repeated `lateAnswers` earlier, where the ended activity is
    // still found.
    const activity = find(player.now) ?? (kind.isLateAnswer?.(message.output) && find(player.now - lateAnswers));
    if (!activity) throw refuse(Code.eventOver);
    return kind.act(player, played(player, activity), message.output);
  },
});

atNewDay((player, lastVisit) => {
  const running = new Set(activitiesAt(player, player.now).map(({ info }) => info.activityId));
  // Whatever ran at the last visit and runs no more is ended here, once the player is back.
  for (const activity of activitiesAt(player, lastVisit)) {
    const { type, activityId } = activity.info;
    if (!running.has(activityId)) activityKinds[type]?.end(player, played(player, activity));
  }
  // Only after the ends, which still work on these states.
  forgetOldStates(player.user.activityData, running);
});

function forgetOldStates(states: Record<string, unknown> = {}, running: Set<number>): void {
  const typeOf = (key: string) => key.split('-')[0];
  const idOf = (key: string) => Number(key.split('-')[1]);
  const ended = Object.keys(states).filter((key) => !running.has(idOf(key)));
  for (const same of Object.values(groupBy(ended, typeOf))) {
    // Sorted by falling id, the first three ended states of a type stay: of 4, 5, 6 and 7, only 4
    // goes. Running ones were left out before and don't count.
    for (const old of same.sort((a, b) => idOf(b) - idOf(a)).slice(keptStates)) delete states[old];
  }
}
