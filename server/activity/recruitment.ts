/*
 * Pays the reward of a recruitment stage when the number that `recruitsIn` finds in the player's
 * unit counts is at least the stage's `num`.
 */
import { activityBuild } from '../../content/tables/events';
import { recruitsIn } from '../../src/activity/recruitment/recruits';
import { Code, feature, refuse } from '../feature';
import { configTables } from '../rules/tables';
import { claim } from './ActivityKind';

/** Whoever has had many units of five stars gets orders for more. */
export const recruitment = feature({
  'game.activityHandler.receiveActivityBuild': (player, { id }) => {
    const { user, bag } = player;
    const stage = activityBuild.find((row) => row.id === id);
    if (!stage) throw refuse(Code.noSuchThing);
    // `claim` gets this object as its state, so it must exist beforehand.
    user.activityBuildData ??= {};
    return claim(player, user.activityBuildData, stage, recruitsIn(bag.heroCountMap, configTables) >= stage.num);
  },
});
