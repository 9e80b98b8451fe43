/** What the fleet grows with. */
export const HULL_PLATE = 1081;
export const STAR_CHART = 1082;
export const TACTICS_MANUAL = 1083;
export const COMMAND_MANUAL = 1084;
