/**
 * What tasks count. Where the player's record doesn't tell it, whatever does it notes it on the server:
 * `did(player, ARENA)`.
 */
export const LOGIN = 1001;
export const LEVEL = 1002;
export const POWER = 1003;
export const BUILDS = 1004;
export const CAMPAIGN = 1005;
export const DRILLS = 1006;
export const ARENA = 1007;
export const LEVEL_UPS = 1008;
export const DAILY_BATTLES = 1009;
export const POINTS = 1010;
export const COLLECT = 1011;
export const GIVE = 1012;
export const STARS = 1013;
export const MISSIONS = 1014;
export const HUNTS = 1015;
export const PRODUCE = 1016;
export const GUILD_BATTLES = 1017;
export const DONATIONS = 1018;
/** Tasks whose rewards were claimed, out of those that the column "quest_unlock_num" names. */
export const PARTS = 1019;
export const RIFT_STARS = 1023;
/** Units of at least as many stars as the parameter says. */
export const STARRED_UNITS = 1024;
/** Attacks of a guild war, and bands that were swept away there. */
export const WAR_SORTIES = 1025;
export const WAR_SWEEPS = 1026;
/** In the stands of the elite tournament: backing somebody, and shouting. */
export const ELITE_BACKS = 1027;
export const ELITE_SHOUTS = 1028;
/** Won or lost: cleared floors never come back. */
export const DRILL_BATTLES = 1029;
