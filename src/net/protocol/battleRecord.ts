import { isPlainObject } from 'es-toolkit';
import * as v from 'valibot';
import { either, id, int, list, maybe, nullable, num, shape, text } from './shapes';

/** Side 1 is the player who attacked. */
const side = either([v.literal(1), v.literal(2)]);
export type BattleSide = v.InferOutput<typeof side>;

/** Left out where it is none. */
const amount = maybe(num, 0);

/** What one did in the whole fight; none of it is negative. */
const statistics = {
  /** Damage dealt and taken, shield and armour included. */
  atkHurt: amount,
  defHurt: amount,
  /** Healing done and received. */
  atkAddHp: amount,
  defAddHp: amount,
};

const unitEntry = shape({
  /** Unique over both sides, robots and summons of the fight. */
  id: int,
  /** A row of "hero" for type 0, a `bid` of "monster" for type 3. */
  heroId: int,
  /** 0 for none. */
  pilotId: int,
  teamId: side,
  /** Grid place: 1 to 3 front, 4 to 7 middle, 8 to 10 back. */
  pos: int,
  hp: num,
  hpMax: num,
  /** When the fight was over. */
  hpLeft: maybe(num),
  type: either([v.literal(0), v.literal(3)]),
  level: int,
  syncLevel: int,
  star: maybe(int, 0),
  steps: int,
  ...statistics,
});
export type BattleUnitEntry = v.InferOutput<typeof unitEntry>;

const robotEntry = shape({ id: int, heroId: int, teamId: side });
export type BattleRobotEntry = v.InferOutput<typeof robotEntry>;

const shipEntry = shape({
  id: int,
  /** Decides the ship's skills and looks; 0 for none. */
  techId: maybe(int, 0),
  energy: num,
  level: int,
  atkHurt: statistics.atkHurt,
  defHurt: statistics.defHurt,
  atkAddHp: statistics.atkAddHp,
});
export type BattleShipEntry = v.InferOutput<typeof shipEntry>;

const playerEntry = shape({
  userId: int,
  /** Without one, the battle's title stands in its place. */
  nickname: maybe(text, ''),
  /** Only on a side that no player leads. */
  npcId: maybe(int),
  flag: id,
  gender: id,
  headFrame: id,
});
export type BattlePlayerEntry = v.InferOutput<typeof playerEntry>;

/** Peers write an empty grid place as null or {}. */
const place = v.custom<BattleUnitEntry | null>(
  (entry) => entry === null || (isPlainObject(entry) && !Object.keys(entry).length) || v.is(unitEntry, entry),
  'neither a unit nor an empty place',
);

const tactics = shape({ tacticsType: int, tacticsLevel: maybe(int) });

/** One fight of a battle. */
const battleResult = shape({
  uuid: text,
  maxRound: int,
  round: int,
  /** The steps of kind `skill` and `shipSkill`: a battle in the background plays one each half second. */
  skillCount: int,
  winTeamId: side,
  /** The sides' layouts, 1 to 6. */
  formationId1: int,
  formationId2: int,
  heroDataArr1: list(place),
  heroDataArr2: list(place),
  /** At most two robots a side. */
  reinforceDataArr1: maybe(list(nullable(robotEntry)), []),
  reinforceDataArr2: maybe(list(nullable(robotEntry)), []),
  shipData1: maybe(shipEntry),
  shipData2: maybe(shipEntry),
  userData1: playerEntry,
  userData2: playerEntry,
  tacticsMap1: maybe(tactics),
  tacticsMap2: maybe(tactics),
  /** Thousands of values: each step is looked at by its reader, which passes over a broken one. */
  recordArr: v.custom<BattleStepRecord[]>(Array.isArray, 'no list'),
});
export type BattleResult = v.InferOutput<typeof battleResult>;

/** A whole battle as the server has computed it; the client only plays it. */
export const battleInfo = shape({
  /** The battle's scene and its mode's parameters, joined by "_". */
  mapId: text,
  /** Server time in ms. */
  beginTimestamp: num,
  winTeamId: side,
  /** In the order of play, one for each team of the attacker's lineup. */
  result: list(battleResult),
});
export type BattleInfo = v.InferOutput<typeof battleInfo>;

/** What is left of a unit's hit points, shield and armour. One that is absent counts as 0. */
interface Surplus {
  surplusHp: number;
  surplusHpShield: number;
  surplusHpArmor: number;
}

/** A change by one hit: damage is negative, healing positive. */
interface HpChange {
  hp: number;
  hpShield: number;
  hpArmor: number;
}

/** A unit that took a part of another one's hit. */
export interface BattleShare extends HpChange, Surplus {
  id: number;
  bCritHit?: boolean;
}

/** What one hit did to one unit. */
export interface BattleTarget extends HpChange, Surplus {
  id: number;
  teamId: BattleSide;
  bMiss?: boolean;
  bCritHit?: boolean;
  /** The number shows, the bar stays. */
  bHpCache?: boolean;
  bForbidCure?: boolean;
  /** 1: the attacker's type has the advantage. */
  restrain?: number;
  shareDefHeroInfoArr?: BattleShare[];
  /** Further losses (negative) and healing of the target, shown one by one after the hit. */
  defSubHpArr?: number[];
  defSubHpShieldArr?: number[];
  defSubHpArmorArr?: number[];
  defAddHpArr?: number[];
  /** The same for the actor, caused by this target. */
  atkSubHpArr?: number[];
  atkSubHpShieldArr?: number[];
  atkSubHpArmorArr?: number[];
  atkAddHpArr?: number[];
}

/** A unit, a mother ship or a robot acts. */
export interface BattleSkill extends Partial<Surplus> {
  id: number;
  teamId: BattleSide;
  /** `skill_id` of "skill_lev". */
  skillId: number;
  /** Hits on each target. */
  hitNum: number;
  /** Follows the skill before it as its double hit or as a chase. */
  doubleHit?: boolean;
  chaseHit?: boolean;
  /** One for each hit and target, the hits of a target in order. */
  defHeroInfoArr: BattleTarget[];
  /** Whom the effects show on when nobody's values change. */
  defIdArr?: number[];
}

export interface BattleBuff {
  id: number;
  teamId: BattleSide;
  buffId: number;
  /** Tells the instances of a buff apart. */
  uniqueId: number;
}

export interface BattleBuffAdd extends BattleBuff {
  /** In a combo: which of its hits brings the buff. */
  hitNum?: number;
  hitCount?: number;
}

export interface BattleSummon {
  id: number;
  /** `bid` of "monster". */
  heroId: number;
  teamId: BattleSide;
  /** 0: it follows its summoner. */
  pos: number;
  hp: number;
  hpMax: number;
}

/** The kinds of steps and what each one tells. */
export interface BattleSteps {
  round: number;
  /** Between the two stands a combo: a skill whose single hits bring buffs. */
  begin: 1;
  end: 1;
  /** `surplus...` are the actor's own values afterwards. */
  skill: BattleSkill & Surplus;
  shipSkill: BattleSkill;
  reinforceSkill: BattleSkill;
  buffAdd: BattleBuffAdd;
  buffRemove: BattleBuff;
  addShield: { id: number; surplusHpShield: number };
  addArmor: { id: number; surplusHpArmor: number };
  curShieldAndArmor: { id: number; surplusHpShield: number; surplusHpArmor: number };
  modifyHp: { id: number } & Surplus;
  modifyPos: { id: number; pos: number };
  changeEnergy: { teamId: BattleSide; energy: number };
  /** `id` is the summoner. */
  summonSkill: { id: number; heroInfoArr: BattleSummon[] };
  summonRemove: { id: number };
}
export type BattleStepKind = keyof BattleSteps;

/** One step of a fight: an object whose only key is its kind. */
export type BattleStepRecord = { [Kind in BattleStepKind]: Pick<BattleSteps, Kind> }[BattleStepKind];
