import { range, tidy } from './rows';

/** Every kind of enemy by its monster's number; the third digit is its star. */
export const foe = {
  rustMite: 20101,
  scrapHound: 20102,
  rivetWasp: 20203,
  salvageCrab: 20305,

  rubberStamp: 20121,
  tollGate: 20222,
  shredder: 20223,
  addingMachine: 20324,

  chimneyBrush: 20141,
  coalScuttle: 20142,
  streetSweeper: 20243,
  dockCrane: 20344,

  whisk: 20131,
  pressureCooker: 20232,
  pepperMill: 20233,
  sousChef: 20334,

  weeder: 20151,
  scarecrow: 20252,
  seedDrill: 20253,
  baleRoller: 20354,

  tinDrummer: 20161,
  jackInTheBox: 20262,
  rockingHorse: 20263,
  bumperCar: 20364,
  marionette: 20309,

  deskBell: 20171,
  letterBox: 20272,
  coatStand: 20273,
  padlock: 20374,

  tinShield: 20204,
  rivetGunner: 20306,
  welder: 20407,
  grinder: 20408,

  auditor: 20508,
  magnetWhale: 20509,
  forgeWorm: 20510,
  oldIron: 20511,
  landlord: 20512,
  grandRange: 20513,
  harvestQueen: 20514,
  carousel: 20515,
} as const;

/** Who comes together, the weakest first. */
export const families = {
  vermin: [foe.rustMite, foe.scrapHound, foe.rivetWasp, foe.salvageCrab],
  customs: [foe.rubberStamp, foe.tollGate, foe.shredder, foe.addingMachine],
  yard: [foe.chimneyBrush, foe.coalScuttle, foe.streetSweeper, foe.dockCrane],
  kitchen: [foe.whisk, foe.pressureCooker, foe.pepperMill, foe.sousChef],
  farm: [foe.weeder, foe.scarecrow, foe.seedDrill, foe.baleRoller],
  fair: [foe.tinDrummer, foe.jackInTheBox, foe.rockingHorse, foe.bumperCar],
  house: [foe.deskBell, foe.letterBox, foe.coatStand, foe.padlock],
  salvage: [foe.tinShield, foe.rivetGunner, foe.welder, foe.grinder],
} as const;
export type Family = keyof typeof families;

/** Enemy groups are numbered by their strength, so that every mode can ask for one. */
export const enemyGroup = (level: number) => 1000 + Math.max(1, Math.min(100, Math.round(level)));

/** Groups are numbered by this order: add new ones at the end. */
export const BOSSES = [
  foe.auditor,
  foe.magnetWhale,
  foe.forgeWorm,
  foe.oldIron,
  foe.landlord,
  foe.grandRange,
  foe.harvestQueen,
  foe.carousel,
] as const;
/** Whom each of them leads. */
export const courts: Record<(typeof BOSSES)[number], Family> = {
  [foe.auditor]: 'customs',
  [foe.magnetWhale]: 'salvage',
  [foe.forgeWorm]: 'yard',
  [foe.oldIron]: 'vermin',
  [foe.landlord]: 'house',
  [foe.grandRange]: 'kitchen',
  [foe.harvestQueen]: 'farm',
  [foe.carousel]: 'fair',
};

/** The marionette belongs to the fair, though it only comes when it is called. */
export const familyOf = (enemy: number): Family =>
  (courts as Record<number, Family>)[enemy] ??
  (Object.keys(families) as Family[]).find((name) => (families[name] as readonly number[]).includes(enemy)) ??
  'fair';

const BOSS_STEP = 5;
export const bossLevels = range(1, 100 / BOSS_STEP).map((step) => step * BOSS_STEP);
/** A boss with its escort, at about that level. */
export const bossGroup = (boss: number, level: number) =>
  2000 +
  (BOSSES.indexOf(boss as (typeof BOSSES)[number]) + 1) * 100 +
  Math.max(1, Math.min(bossLevels.length, Math.round(level / BOSS_STEP)));

/** The same as a target: nobody has to beat it, what counts is the damage. */
export const targetGroup = (boss: number, level: number) => 2000 + bossGroup(boss, level);

/** The enemies of one fight of the story, by its event. */
export const storyGroup = (event: number) => 3000 + (event % 1000);

/** How far units of a level have usually come, theirs and the player's: breakthrough step and star. */
export const growthAt = (level: number) => ({
  steps: Math.max(0, Math.min(8, Math.ceil(level / 10) - 2)),
  star: Math.min(10, 3 + Math.floor(level / 14)),
});

/**
 * In percent, how much stronger enemies of the sorties are than those of the story: a match for players whose units have
 * their level, and stars, equipment and pilots besides. Above level 50 they get ahead, so that there is always a next floor.
 */
export const drilled = (level: number) => {
  const beginning = Math.min(1, (level - 1) / 15);
  const end = Math.max(0, (level - 50) / 50);
  // Breakthroughs make units leap after every tenth level; enemies rise evenly.
  const evened = 0.96 + (0.08 * ((level - 1) % 10)) / 9;
  return Math.round((100 + 200 * beginning + 150 * end) * evened);
};

/** With a team of this power two of three fights against a group of that level are won. `npm run fights` tells. */
export const recommendedPower = (level: number) => tidy(6100 + 900 * level + 0.245 * level ** 3, 3);
