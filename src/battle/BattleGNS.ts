/** The battle scene of every mode; a map id begins with it. */
export const BATTLE_SCENE = {
  MAIN: 1,
  PVP_ING: 3,
  PVP_QUALIFYING: 4,
  PVE_FORT: 10,
  PVE_VIR: 11,
  PVE_ANNI: 12,
  PVE_PLANE: 13,
  PVE_RIFT: 14,
  PVE_FORTRESS: 15,
  PVE_BATTLE: 16,
  GUILD_BOSS: 17,
  GUILD_WAR: 18,
  PVP_ELITE: 19,
  GUILD_ADV: 20,
  ACTIVITY_BOSS: 500,
  STORY: 501,
  ACTIVITY_INFINITE: 513,
  TEST: 10000,
} as const;
export type BATTLE_SCENE = (typeof BATTLE_SCENE)[keyof typeof BATTLE_SCENE];

export const BATTLE_MODE = { ATTACK: 1, DEFENSE: 2 } as const;
export type BATTLE_MODE = (typeof BATTLE_MODE)[keyof typeof BATTLE_MODE];
