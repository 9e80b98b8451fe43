/**
 * The modes of the sorties by the numbers of the table "fb_config". Two have each other's names: PLANE, with battles of the
 * scene `PVE_PLANE` and the data "pveRiftData", are the space-time rifts; RIFT, `PVE_RIFT` and "planeData" are the dimension
 * war. Servers and saved battles know them so.
 */
export const ENUM_PVE_TYPE = {
  /** Virtual drill. */
  VIR: 1,
  /** Space-time rifts. */
  PLANE: 2,
  /** Fortress assault. */
  FORT: 3,
  /** Annihilation. */
  ANNI: 4,
  /** The mobile fortress, a boss for everybody. */
  FORTRESS: 5,
  /** Everyday battle. */
  BATTLE: 6,
  /** Dimension war. */
  RIFT: 7,
} as const;
export type PveType = (typeof ENUM_PVE_TYPE)[keyof typeof ENUM_PVE_TYPE];
