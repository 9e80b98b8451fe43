import { ASSAULT, CONTROL, cast, DEFENCE, MOBILITY, SUPPORT } from '../cast';
import { type Family, familyOf, foe } from '../enemies';
import { halos, JOINERS_NOTE } from '../halos';
import { type AttrMap, range } from '../rows';
import { skillGroup } from '../skillIds';

export interface MonsterRow {
  bid: number;
  name: string;
  head: string;
  spine: string;
  /** Tells what flies off where it strikes. */
  family: Family;
  race: number;
  job: number;
  star: number;
  isboss: boolean;
  /** Health bars of the boss gauge, 0 for none. */
  hp_pow: number;
  model_scale: number;
  /** Fights with the skills of this unit type. */
  skill_show: number[];
  /** It grows like this unit type: `strength` percent of it, its HP times `toughness` percent. */
  kin: number;
  strength: number;
  toughness: number;
  /** Attributes and talents on top. */
  value: AttrMap;
  talent: AttrMap;
}

/** Of each role one whose growth is plain. */
const kins: Record<number, number> = {
  [CONTROL]: 25401,
  [MOBILITY]: 22401,
  [ASSAULT]: 23401,
  [DEFENCE]: 26401,
  [SUPPORT]: 24502,
};

const monsterRow = (
  bid: number,
  race: number,
  job: number,
  teacher: number,
  more: Partial<MonsterRow> = {},
): MonsterRow => ({
  bid,
  name: `monster_${bid}`,
  head: `${bid}`,
  spine: `${bid}`,
  family: familyOf(bid),
  race,
  job,
  star: Math.floor(bid / 100) % 10,
  isboss: false,
  hp_pow: 0,
  model_scale: 1,
  skill_show: [1, 2, 3].map((position) => skillGroup(teacher, position)),
  kin: kins[job],
  strength: 70,
  toughness: 100,
  value: {},
  talent: {},
  ...more,
});

const bossRow = (bid: number, race: number, job: number, hp_pow: number) =>
  monsterRow(bid, race, job, bid, {
    isboss: true,
    hp_pow,
    model_scale: 1.5,
    strength: 125,
    toughness: job === DEFENCE ? 170 : 240,
    value: { dodge_magic: 3000 },
  });

/** Camp, role and whose skills it fights with; those of the same role strike as it moves. */
export const monster: MonsterRow[] = [
  monsterRow(foe.rustMite, 6, MOBILITY, 23201, { strength: 70 }),
  monsterRow(foe.scrapHound, 6, ASSAULT, 22201, { strength: 80 }),
  monsterRow(foe.rivetWasp, 1, MOBILITY, 26301, { strength: 88 }),
  monsterRow(foe.salvageCrab, 3, DEFENCE, 22301, { strength: 116, talent: { plating: 1500 } }),

  monsterRow(foe.rubberStamp, 1, MOBILITY, 23201, { strength: 68 }),
  monsterRow(foe.tollGate, 5, DEFENCE, 24201, { strength: 76, talent: { cover: 2500 } }),
  monsterRow(foe.shredder, 4, ASSAULT, 24401, { strength: 72 }),
  monsterRow(foe.addingMachine, 6, CONTROL, 21301, { strength: 102 }),

  monsterRow(foe.chimneyBrush, 5, MOBILITY, 26301, { strength: 66 }),
  monsterRow(foe.coalScuttle, 2, ASSAULT, 22201, { strength: 76 }),
  monsterRow(foe.streetSweeper, 3, DEFENCE, 22301, { strength: 84, talent: { plating: 1500 } }),
  monsterRow(foe.dockCrane, 1, CONTROL, 25401, { strength: 116 }),

  monsterRow(foe.whisk, 1, MOBILITY, 23201, { strength: 68 }),
  monsterRow(foe.pressureCooker, 2, DEFENCE, 24201, { strength: 74, talent: { cover: 2500 } }),
  monsterRow(foe.pepperMill, 3, ASSAULT, 24401, { strength: 80 }),
  monsterRow(foe.sousChef, 6, SUPPORT, 25301, { strength: 116 }),

  monsterRow(foe.weeder, 4, MOBILITY, 26301, { strength: 66 }),
  monsterRow(foe.scarecrow, 5, CONTROL, 21301, { strength: 74 }),
  monsterRow(foe.seedDrill, 3, ASSAULT, 24401, { strength: 72 }),
  monsterRow(foe.baleRoller, 2, DEFENCE, 22301, { strength: 106, talent: { plating: 1500 } }),

  monsterRow(foe.tinDrummer, 6, SUPPORT, 25301, { strength: 78 }),
  monsterRow(foe.jackInTheBox, 3, ASSAULT, 22201, { strength: 80 }),
  monsterRow(foe.rockingHorse, 4, MOBILITY, 23201, { strength: 84 }),
  monsterRow(foe.bumperCar, 1, DEFENCE, 24201, { strength: 112, talent: { cover: 2500 } }),
  monsterRow(foe.marionette, 5, MOBILITY, 25201),

  monsterRow(foe.deskBell, 5, SUPPORT, 25301, { strength: 76 }),
  monsterRow(foe.letterBox, 2, ASSAULT, 22201, { strength: 78 }),
  monsterRow(foe.coatStand, 6, MOBILITY, 26301, { strength: 80 }),
  monsterRow(foe.padlock, 3, DEFENCE, 24201, { strength: 108, talent: { cover: 2500 } }),

  monsterRow(foe.tinShield, 2, DEFENCE, 24201, { strength: 84, talent: { cover: 2500 } }),
  monsterRow(foe.rivetGunner, 4, ASSAULT, 24401, { strength: 84 }),
  monsterRow(foe.welder, 5, SUPPORT, 25301, { strength: 92 }),
  monsterRow(foe.grinder, 1, CONTROL, 21301, { strength: 90 }),

  bossRow(foe.auditor, 6, CONTROL, 3),
  bossRow(foe.magnetWhale, 1, DEFENCE, 5),
  bossRow(foe.forgeWorm, 2, ASSAULT, 5),
  bossRow(foe.oldIron, 4, DEFENCE, 8),
  bossRow(foe.landlord, 5, CONTROL, 10),
  bossRow(foe.grandRange, 2, ASSAULT, 5),
  bossRow(foe.harvestQueen, 4, DEFENCE, 6),
  bossRow(foe.carousel, 6, CONTROL, 8),
];

/** Computer opponents of the arena, weakest first. */
export interface RobotTeamRow {
  id: number;
  lev: number;
  star: number;
  formation: number;
  monster1: number;
  monster2: number;
  monster3: number;
  monster4: number;
  monster5: number;
  monster6: number;
}

export const robot_lev: RobotTeamRow[] = range(1, 30).map((id) => {
  const team = range(0, 5).map((index) => cast[(id * 7 + index * 5) % cast.length].id);
  const size = Math.min(6, 2 + Math.ceil(id / 4));
  const member = (index: number) => (index < size ? team[index] : 0);
  return {
    id,
    lev: id * 3,
    star: Math.min(10, 2 + Math.ceil(id / 4)),
    formation: (id % 6) + 1,
    monster1: member(0),
    monster2: member(1),
    monster3: member(2),
    monster4: member(3),
    monster5: member(4),
    monster6: member(5),
  };
});

/** Halos of a lineup: exact counts of its camps (0 = any camp), tried in table order. */
export const combat_halo: { combat_halo_show_id: number; pos_info: [race: number, count: number][] }[] = halos.flatMap(
  ({ id, ways }) => ways.map((pos_info) => ({ combat_halo_show_id: id, pos_info })),
);

/** `value` goes to every unit of the lineup. */
export const combat_halo_show: { id: number; attr_text: string; desc: string; value: AttrMap }[] = [
  ...halos,
  { id: JOINERS_NOTE, value: {} },
].map(({ id, value }) => ({ id, attr_text: `halo_${id}`, desc: `halo_${id}_text`, value }));

/** Teams that work: each wins four of five fights against random ones of its strength, and brings its own halo. */
export const strategyLineup: {
  id: number;
  name: string;
  desc: string;
  formation: number;
  hero: number[];
  hero_main: number[];
  mothership: number;
  reinforce: number[];
}[] = [
  {
    id: 1,
    name: 'lineup_1',
    desc: 'lineup_1_text',
    formation: 5,
    hero: [23502, 24501, 23501, 25502, 24502, 23401],
    hero_main: [23502, 23501],
    mothership: 1,
    reinforce: [6001, 6002],
  },
  {
    id: 2,
    name: 'lineup_2',
    desc: 'lineup_2_text',
    formation: 1,
    hero: [24501, 22502, 25502, 22401, 25501, 22501],
    hero_main: [22502, 22501],
    mothership: 2,
    reinforce: [6003, 6004],
  },
  {
    id: 3,
    name: 'lineup_3',
    desc: 'lineup_3_text',
    formation: 5,
    hero: [21502, 25501, 26502, 25502, 21501, 24502],
    hero_main: [25501, 26502],
    mothership: 3,
    reinforce: [6005, 6006],
  },
];
