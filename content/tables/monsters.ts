import { ASSAULT, CONTROL, cast, DEFENCE, MARIONETTE, MOBILITY, SCRAP_HOUND, SUPPORT } from '../cast';
import { BOSSES, bossGroup, bossLevels, enemyGroup } from '../enemies';
import { halos, JOINERS_NOTE } from '../halos';
import { type AttrMap, range } from '../rows';
import { skillGroup } from '../skillIds';

export interface MonsterRow {
  bid: number;
  name: string;
  head: string;
  spine: string;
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
    model_scale: 1.6,
    strength: 125,
    toughness: job === DEFENCE ? 170 : 240,
    value: { dodge_magic: 3000 },
  });

export const monster: MonsterRow[] = [
  monsterRow(20101, 6, MOBILITY, 23201, { model_scale: 0.8, strength: 70 }),
  monsterRow(SCRAP_HOUND, 6, ASSAULT, 22201, { model_scale: 0.85, strength: 75 }),
  monsterRow(20203, 1, MOBILITY, 26301, { strength: 85 }),
  monsterRow(20204, 2, DEFENCE, 24201, { strength: 85, talent: { cover: 2500 } }),
  monsterRow(20305, 3, DEFENCE, 22301, { strength: 95, talent: { plating: 1500 } }),
  monsterRow(20306, 4, ASSAULT, 24401, { strength: 90 }),
  monsterRow(MARIONETTE, 5, MOBILITY, 25201, { model_scale: 0.8 }),
  monsterRow(20407, 5, SUPPORT, 25301, { strength: 100 }),
  monsterRow(20408, 2, CONTROL, 21301, { strength: 100 }),
  bossRow(20508, 6, CONTROL, 3),
  bossRow(20509, 1, DEFENCE, 5),
  bossRow(20510, 2, ASSAULT, 5),
  bossRow(20511, 4, DEFENCE, 8),
  bossRow(20512, 5, CONTROL, 10),
];

/** A monster and its level, or nothing: one place of the layout. */
export type NpcPlace = [monsterId: number, level: number] | [];

export interface NpcRow {
  group: number;
  formation: number;
  monster1: NpcPlace;
  monster2: NpcPlace;
  monster3: NpcPlace;
  monster4: NpcPlace;
  monster5: NpcPlace;
  monster6: NpcPlace;
}

const npcRow = (group: number, formation: number, level: number, bids: number[]): NpcRow => {
  const place = (index: number): NpcPlace => (bids[index] ? [bids[index], level] : []);
  return {
    group,
    formation,
    monster1: place(0),
    monster2: place(1),
    monster3: place(2),
    monster4: place(3),
    monster5: place(4),
    monster6: place(5),
  };
};

const grunts = monster.filter(({ bid, isboss }) => !isboss && bid !== MARIONETTE).map(({ bid }) => bid);

/** Who stands in front, from the first place of a layout to the last. */
const order = [DEFENCE, ASSAULT, MOBILITY, CONTROL, SUPPORT];
const jobs = new Map(monster.map(({ bid, job }) => [bid, job]));
const inOrder = (bids: number[]) => bids.sort((a, b) => order.indexOf(jobs.get(a)!) - order.indexOf(jobs.get(b)!));

/** The stronger the group, the more there are of them and the better they are equipped. */
const crowd = (level: number) => {
  const size = Math.min(6, 2 + Math.floor(Math.sqrt(level - 1)));
  const best = Math.min(grunts.length, 2 + Math.ceil(level / 8));
  return inOrder(range(0, size - 1).map((index) => grunts[(level * 2 + index) % best]));
};

/** A few stand apart from each other; only a full team tries the other layouts. */
const layoutOf = (level: number) => (crowd(level).length < 5 ? 1 : (level % 6) + 1);

/** In layout 3 the boss stands alone in front, its escort in the corners behind, and later also at its heels. */
const COURT = 3;
const court = (boss: number, level: number) => {
  const [first, second, third, fourth] = crowd(level);
  return level < 30 ? [boss, 0, 0, first, 0, second] : [boss, first, second, third, 0, fourth];
};

export const npc: NpcRow[] = [
  ...range(1, 100).map((level) => npcRow(enemyGroup(level), layoutOf(level), level, crowd(level))),
  ...BOSSES.flatMap((boss) =>
    bossLevels.map((level) => npcRow(bossGroup(boss, level), COURT, level, court(boss, level))),
  ),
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
