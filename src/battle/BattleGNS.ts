/** The battle scene of every mode; a map id begins with it. */
export const BATTLE_SCENE = {
  /** Story campaign. */
  MAIN: 1,
  /** Points race. */
  PVP_ING: 3,
  PVP_QUALIFYING: 4,
  /** Fortress assault: several waves. */
  PVE_FORT: 10,
  /** Virtual drill. */
  PVE_VIR: 11,
  /** Annihilation. */
  PVE_ANNI: 12,
  /** The space-time rifts: they and the next have each other's names. `ENUM_PVE_TYPE` tells more. */
  PVE_PLANE: 13,
  /** Dimension war. */
  PVE_RIFT: 14,
  /** Mobile fortress. */
  PVE_FORTRESS: 15,
  /** Everyday battle. */
  PVE_BATTLE: 16,
  GUILD_BOSS: 17,
  GUILD_WAR: 18,
  PVP_ELITE: 19,
  /** Guild adventure. */
  GUILD_ADV: 20,
  ACTIVITY_BOSS: 500,
  STORY: 501,
  ACTIVITY_INFINITE: 513,
  /** Started by the server alone. */
  TEST: 10000,
} as const;
export type BATTLE_SCENE = (typeof BATTLE_SCENE)[keyof typeof BATTLE_SCENE];

/** What a lineup is for: the fight now, or those of others against it. */
export const BATTLE_MODE = { ATTACK: 1, DEFENSE: 2 } as const;
export type BATTLE_MODE = (typeof BATTLE_MODE)[keyof typeof BATTLE_MODE];

/** How the stage plays its battle. */
export const BATTLE_PROCESS = {
  /** From the start, after the player's own formation. */
  embattle_battle: 1,
  /** Resumed where it has come to by itself. */
  backBattleing: 2,
  battleVideo: 3,
} as const;
export type BATTLE_PROCESS = (typeof BATTLE_PROCESS)[keyof typeof BATTLE_PROCESS];

/** The kinds of figures over a unit. */
export const HP_CHANGE_TYPE = { add: 1, sub: 2, subBaoji: 3, subBuff: 4, shield: 5 } as const;
export type HP_CHANGE_TYPE = (typeof HP_CHANGE_TYPE)[keyof typeof HP_CHANGE_TYPE];
