import { activityBuild } from '../../content/tables/events';
import { recruitsIn } from '../../src/activity/recruitment/recruits';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';

/** Whoever has had many units of five stars gets orders for more. */
export const recruitment = feature({
  'game.activityHandler.receiveActivityBuild': (player, { id }) => {
    const { user, bag } = player;
    const stage = activityBuild.find((row) => row.id === id);
    if (!stage) throw refuse(Code.noSuchThing);
    const claimed = user.activityBuildData?.exchangeArr ?? [];
    if (claimed.includes(id)) throw refuse(Code.alreadyTaken);
    if (recruitsIn(bag.heroCountMap, configTables) < stage.num) throw refuse(Code.notActive);
    user.activityBuildData = { exchangeArr: [...claimed, id] };
    return { rewards: give(player, stage.reward) };
  },
});
