import { range, settings } from '../rows';

/** Quality colour of a unit by its stars, in pairs. */
const starColours = range(1, 15).flatMap((star) => [
  star,
  star < 3 ? 1 : star === 3 ? 2 : star === 4 ? 3 : star === 5 ? 4 : star < 11 ? 5 : 6,
]);

/** The table "public". */
export const publicSettings = settings('name', 'value', {
  /** The game day begins at this hour. */
  refreshTimeDelay: [5],
  activityEveryday: [7],
  build_red_maxlev: [40],
  heroPilotOpenLev: [30],
  jiti_color: starColours,
  offtime: [1800],
  reform_need_maxstar: [10],
});
