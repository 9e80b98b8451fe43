import { range, settings } from '../rows';

/** Quality colour of a unit by its stars, in pairs; at first it is that of the unit's item and fragments. */
const starColours = range(1, 15).flatMap((star) => [star, star < 11 ? Math.min(star, 5) : 6]);

/** The table "public". */
export const publicSettings = settings('name', 'value', {
  /** The game day begins at this hour. */
  refreshTimeDelay: [5],
  activityEveryday: [7],
  build_red_maxlev: [40],
  heroPilotOpenLev: [10],
  jiti_color: starColours,
  offtime: [1800],
  reform_need_maxstar: [10],
});
