/*
 * Keeps the running state of one fight: hit points, shields, armour, buffs, summons, ship energy
 * and cool-downs. The constructor copies the opening data and builds one state per unit, keyed by
 * instance id; `PlayBattleData` extends the class and calls the protected methods as it reads
 * steps. Getters then answer from that state, so their answers hold for the last step read.
 * Setters look a unit up through `known`, which logs an unknown id and lets the caller go on.
 */
import { cloneDeep, compact, memoize } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { logger } from '../../foundation/tools/logger';
import type {
  BattleBuff,
  BattleResult,
  BattleRobotEntry,
  BattleShipEntry,
  BattleSide,
  BattleSteps,
  BattleSummon,
  BattleUnitEntry,
} from '../../net/protocol';
import { isAreaBuff } from '../buffs';
import type { PlayedBuffAdd } from './steps';

/** What a fight tells before its first step, without empty places and without units that were lost before. */
export interface FightSides
  extends Omit<
    BattleResult,
    'heroDataArr1' | 'heroDataArr2' | 'reinforceDataArr1' | 'reinforceDataArr2' | 'recordArr'
  > {
  heroDataArr1: BattleUnitEntry[];
  heroDataArr2: BattleUnitEntry[];
  reinforceDataArr1: BattleRobotEntry[];
  reinforceDataArr2: BattleRobotEntry[];
}

export interface FightUnit extends BattleUnitEntry {
  /** Whose summon this is. */
  c_summonerId?: number;
  /** It stands by its summoner and moves along. */
  c_followSummoner?: boolean;
}

/**
 * Both fields together identify a held buff when it is removed.
 */
export type HeldBuff = Pick<BattleBuff, 'buffId' | 'uniqueId'>;

interface MechaState {
  heroData: FightUnit;
  curHP: number;
  curHPShield: number;
  curHPArmor: number;
  /** In the order in which they came. */
  buffIdList: HeldBuff[];
  /** `uniqueId` -> the round in which that buff came. */
  buffIdStartRoundMap: Record<number, number>;
}

/** A summon that follows its summoner stands at the summoner's place and this. */
const followPlaces = 100;
/**
 * Zeros for robots, whose entries may come without these figures.
 */
const noStatistics = { atkHurt: 0, defHurt: 0, atkAddHp: 0, defAddHp: 0 };

/**
 * Everything is cloned because playing changes units in place, for example their `pos`. The steps
 * are replaced by an empty list before cloning, so a long record is not copied here. An empty
 * object counts as lost too, since a missing `hp` is not above 0.
 */
function sidesOf(fight: BattleResult): FightSides {
  const alive = (units: BattleResult['heroDataArr1']) => cloneDeep(compact(units).filter(({ hp }) => hp > 0));
  return {
    ...cloneDeep({ ...fight, heroDataArr1: [], heroDataArr2: [], recordArr: [] }),
    heroDataArr1: alive(fight.heroDataArr1),
    heroDataArr2: alive(fight.heroDataArr2),
    reinforceDataArr1: cloneDeep(compact(fight.reinforceDataArr1 ?? [])),
    reinforceDataArr2: cloneDeep(compact(fight.reinforceDataArr2 ?? [])),
  };
}

/**
 * The robot's own fields are spread last and win over the defaults. A robot that brings no `hp`
 * therefore starts at 0 and counts as dead.
 */
const robotUnit = (robot: BattleRobotEntry): FightUnit => ({
  pilotId: 0,
  pos: 0,
  hp: 0,
  hpMax: 0,
  type: 0,
  level: 0,
  syncLevel: 0,
  star: 0,
  steps: 0,
  ...noStatistics,
  ...robot,
});

/**
 * `heroData` is kept by reference, so for the units of `heroDataArr1` and `heroDataArr2` a later
 * move also shows in `sides`.
 */
const stateOf = (heroData: FightUnit): MechaState => ({
  heroData,
  curHP: heroData.hp,
  curHPShield: 0,
  curHPArmor: 0,
  buffIdList: [],
  buffIdStartRoundMap: {},
});

const strengthOf = ({ curHP, curHPShield, curHPArmor }: MechaState) => curHP + curHPShield + curHPArmor;

const isSame = (one: HeldBuff, other: HeldBuff) => one.buffId === other.buffId && one.uniqueId === other.uniqueId;

/** How the units, the ships and the sides of one fight stand at a moment. An unknown unit changes nothing. */
export class FightState {
  protected readonly sides: FightSides;
  protected curRound = 1;
  /** Units, robots and summons by instance id. */
  private readonly mechaMap: Record<number, MechaState> = {};
  /**
   * Area buffs belong to a side and not to a unit, so they outlast the unit named in the step.
   */
  private readonly areaBuffIdList: Record<BattleSide, HeldBuff[]> = { 1: [], 2: [] };
  private readonly shipEnergy: Record<BattleSide, number>;
  private readonly taken: Record<BattleSide, number> = { 1: 0, 2: 0 };
  /**
   * Robot id -> rounds left. Entries stay after they run out and go on falling below 0, so compare
   * with `<= 0` and not with `=== 0`. The same holds for `shipSkillCDMap`.
   */
  private readonly reinforceCDMap = new Map<number, number>();
  private readonly shipSkillCDMap = new Map<string, number>();
  private readonly reported = new Set<string>();
  // Each kind of buff comes many times in a fight.
  private readonly isArea = memoize(isAreaBuff);
  /**
   * Buffs with the same `fold` value count as stacked on each other, even if their ids differ. The
   * cache lives as long as this fight's state.
   */
  private readonly foldOf = memoize((buffId: number) =>
    AppMain.Invoke.Config.getRowAttr('skillBuff', 'id', buffId, 'fold', true),
  );

  constructor(fight: BattleResult) {
    const sides = sidesOf(fight);
    this.sides = sides;
    const units: FightUnit[] = [
      ...sides.heroDataArr1,
      ...sides.reinforceDataArr1.map(robotUnit),
      ...sides.heroDataArr2,
      ...sides.reinforceDataArr2.map(robotUnit),
    ];
    // Ids must be unique across both sides and their robots: a later entry with the same id
    // replaces the earlier one.
    for (const unit of units) this.mechaMap[unit.id] = stateOf(unit);
    this.shipEnergy = { 1: sides.shipData1?.energy ?? 0, 2: sides.shipData2?.energy ?? 0 };
  }

  // --- sides

  getHeroDataArrByTeamId(side: BattleSide): BattleUnitEntry[] {
    return side === 1 ? this.sides.heroDataArr1 : this.sides.heroDataArr2;
  }

  getFormationId(side: BattleSide): number {
    return side === 1 ? this.sides.formationId1 : this.sides.formationId2;
  }

  getShilpIdByTeamId(side: BattleSide): number | undefined {
    return this.shipOf(side)?.id;
  }

  getTechIdByTeamId(side: BattleSide): number | undefined {
    return this.shipOf(side)?.techId;
  }

  getShipEnergy(side: BattleSide): number {
    return this.shipEnergy[side] ?? 0;
  }

  getAreaBuffIdListByTeamId(side: BattleSide): HeldBuff[] {
    // This is the live list, not a copy; it changes as further steps are read.
    return this.areaBuffIdList[side] ?? [];
  }

  // --- cool-downs, in rounds

  getReinforceCDById(robotId: number): number {
    return this.reinforceCDMap.get(robotId) ?? 0;
  }

  /** `key` is the ship's id and the skill's, joined by "_". */
  getShipSkillCDById(key: string): number {
    return this.shipSkillCDMap.get(key) ?? 0;
  }

  // --- units

  getMechaMap(): Record<number, MechaState> {
    // A deep copy, so callers may keep or alter it without touching the fight.
    return cloneDeep(this.mechaMap);
  }

  getMechaListByTeamId(side: BattleSide): MechaState[] {
    // Unlike `getMechaMap`, this hands out the live states. Robots, summons and dead units are
    // included.
    return Object.values(this.mechaMap).filter(({ heroData }) => heroData.teamId === side);
  }

  /** What blows and effects have taken from a side so far, shields and armour included. */
  getTaken(side: BattleSide): number {
    return this.taken[side];
  }

  isExsitMecha(id: number): boolean {
    // A dead unit still exists here; only `delSummonMecha` takes an entry out.
    return id in this.mechaMap;
  }

  isDieMecha(id: number): boolean {
    // An unknown id has 0 hit points and so counts as dead as well.
    return this.getHeroSurplusHp(id) <= 0;
  }

  getHeroData(id: number): FightUnit | undefined {
    return this.mechaMap[id]?.heroData;
  }

  getHeroIdById(id: number): number | null {
    return this.getHeroData(id)?.heroId ?? null;
  }

  getHeroPosById(id: number): number | undefined {
    return this.getHeroData(id)?.pos;
  }

  getHeroTeamIdById(id: number): BattleSide {
    // An unknown unit is reported as side 1, so check `isExsitMecha` first where the side matters,
    // as `isAtkEnemy` does.
    return this.getHeroData(id)?.teamId ?? 1;
  }

  getHeroSurplusHp(id: number): number {
    return this.mechaMap[id]?.curHP ?? 0;
  }

  getHeroSurplusHpShield(id: number): number {
    return this.mechaMap[id]?.curHPShield ?? 0;
  }

  getHeroSurplusHpArmor(id: number): number {
    return this.mechaMap[id]?.curHPArmor ?? 0;
  }

  setHeroHP(id: number, hp = 0): void {
    const mecha = this.known(id);
    // Keeps hit points within 0 and `hpMax`: with `hpMax` 1000, 5000 becomes 1000 and -10 becomes
    // 0. An omitted value means 0, which kills the unit.
    if (mecha) mecha.curHP = Math.max(0, Math.min(hp, mecha.heroData.hpMax));
  }

  addHeroHP(id: number, change: number): void {
    this.setHeroHP(id, this.getHeroSurplusHp(id) + change);
  }

  setHeroHPShield(id: number, shield = 0): void {
    const mecha = this.known(id);
    // Shields have no upper bound, unlike hit points; armour follows the same rule.
    if (mecha) mecha.curHPShield = Math.max(0, shield);
  }

  setHeroHPArmor(id: number, armor = 0): void {
    const mecha = this.known(id);
    if (mecha) mecha.curHPArmor = Math.max(0, armor);
  }

  // --- buffs

  getBuffIdListById(id: number): HeldBuff[] {
    // The live list of a known unit. A revival puts a new array in its place, so fetch it again
    // instead of keeping it across steps.
    return this.mechaMap[id]?.buffIdList ?? [];
  }

  getBuffIdStartRoundMapById(id: number): Record<number, number> {
    return this.mechaMap[id]?.buffIdStartRoundMap ?? {};
  }

  isExistBuffType(id: number, type: number | string): boolean {
    const typeOf = (buffId: number) => AppMain.Invoke.Config.getRowAttr('skillBuff', 'id', buffId, 'type', true);
    // Compared as strings, because `type` may arrive as a number or as text.
    return this.getBuffIdListById(id).some(({ buffId }) => String(typeOf(buffId)) === String(type));
  }

  /**
   * Besides storing the buff, this marks the step itself with `c_isSuperposeBuff`, which the
   * reader of the step then sees.
   */
  addBuff(buff: PlayedBuffAdd): void {
    const mecha = this.mechaMap[buff.id];
    const isArea = this.isArea(buff.buffId);
    const held = isArea ? this.areaBuffIdList[buff.teamId] : mecha?.buffIdList;
    if (!held) return;
    const fold = this.foldOf(buff.buffId);
    // Must run before the push, or each new buff would find itself and count as stacked.
    if (held.some(({ buffId }) => this.foldOf(buffId) === fold)) buff.c_isSuperposeBuff = true;
    held.push({ buffId: buff.buffId, uniqueId: buff.uniqueId });
    // Area buffs get no start round; for them `mecha` may also be undefined.
    if (!isArea) mecha.buffIdStartRoundMap[buff.uniqueId] = this.curRound;
  }

  protected removeBuff(buff: BattleBuff): void {
    const { id, teamId, buffId, uniqueId } = buff;
    const mecha = this.mechaMap[id];
    const isArea = this.isArea(buffId);
    const held = isArea ? this.areaBuffIdList[teamId] : mecha?.buffIdList;
    // Finds the oldest matching entry. Without a list or a match the index is -1 and nothing is
    // removed.
    const index = held?.findIndex((one) => isSame(one, buff)) ?? -1;
    if (index < 0) return;
    held.splice(index, 1);
    // Equal buffs can be held twice, and one removal takes one of them. The start round stays
    // until the last equal entry is gone.
    if (!isArea && !held.some((one) => isSame(one, buff))) delete mecha.buffIdStartRoundMap[uniqueId];
  }

  // --- summons

  getAllSummonHeroData(): FightUnit[] {
    // Summons are told from other units by a `c_summonerId` other than 0.
    return Object.values(this.mechaMap).flatMap(({ heroData }) => (heroData.c_summonerId ? heroData : []));
  }

  getSummonHeroDataBySummonerId(id: number): FightUnit | null {
    // With several summons of one summoner, the one with the lowest id is returned, since numeric
    // object keys are listed in rising order.
    return this.getAllSummonHeroData().find(({ c_summonerId }) => c_summonerId === id) ?? null;
  }

  getSummonIdBySummonerId(id: number): number | null {
    return this.getSummonHeroDataBySummonerId(id)?.id ?? null;
  }

  isExistSummonBySummonerId(id: number): boolean {
    return this.getSummonHeroDataBySummonerId(id) !== null;
  }

  addSummonMechas({ id, heroInfoArr }: BattleSteps['summonSkill']): void {
    const summoner = this.known(id)?.heroData;
    if (summoner) for (const summon of heroInfoArr) this.addSummon(summoner, summon);
  }

  delSummonMecha({ id }: BattleSteps['summonRemove']): void {
    // From now on the id is unknown: its values read as 0, and later steps that name it are
    // logged.
    delete this.mechaMap[id];
  }

  private addSummon(summoner: FightUnit, { id, heroId, teamId, pos, hp, hpMax }: BattleSummon): void {
    // The summon starts as a copy of its summoner's data, level included, and its own values are
    // laid over that. A `pos` of 0 means that it follows: with the summoner at 4 it stands at 104.
    this.mechaMap[id] = stateOf({
      ...summoner,
      id,
      heroId,
      teamId,
      hp,
      hpMax,
      pilotId: 0,
      type: 3,
      pos: pos || summoner.pos + followPlaces,
      c_summonerId: summoner.id,
      c_followSummoner: !pos,
    });
  }

  protected moveUnit(id: number, pos: number): void {
    const unit = this.known(id)?.heroData;
    if (!unit) return;
    unit.pos = pos;
    // Only followers move along: if the summoner goes to 6, they go to 106. A summon that came
    // with a place of its own stays there.
    for (const summon of this.getAllSummonHeroData()) {
      if (summon.c_summonerId === id && summon.c_followSummoner) summon.pos = pos + followPlaces;
    }
  }

  // --- what steps change

  /** Sets all three values. True: a dead unit came back, and begins anew without shield, armour and buffs. */
  protected setValues(values: {
    id: number;
    surplusHp?: number;
    surplusHpShield?: number;
    surplusHpArmor?: number;
  }): boolean {
    const { id } = values;
    const mecha = this.known(id);
    if (!mecha) return false;
    // This and `before` have to be read before the setters below overwrite the state.
    const wasDead = mecha.curHP <= 0;
    const before = strengthOf(mecha);
    this.setHeroHP(id, values.surplusHp);
    const isRevived = wasDead && mecha.curHP > 0;
    // A value missing from the step becomes 0, so a step must carry all three values to keep a
    // shield or armour.
    this.setHeroHPShield(id, isRevived ? 0 : values.surplusHpShield);
    this.setHeroHPArmor(id, isRevived ? 0 : values.surplusHpArmor);
    // Only losses add up: 700 hit points and 100 shield falling to 650 and 0 add 150, while
    // healing adds nothing. The loss is booked to the side that suffered it.
    this.taken[mecha.heroData.teamId] += Math.max(0, before - strengthOf(mecha));
    if (isRevived) Object.assign(mecha, { buffIdList: [], buffIdStartRoundMap: {} });
    return isRevived;
  }

  protected setEnergy({ teamId, energy }: BattleSteps['changeEnergy']): void {
    // `energy` is the new total, not a change. A side other than 1 or 2 is ignored.
    if (teamId in this.shipEnergy) this.shipEnergy[teamId] = energy;
  }

  protected beginRound(round: number): void {
    this.curRound = round;
    // A cool-down of 2 set in round 1 reads 1 once round 2 begins. Setting an existing key while
    // looping over a Map is fine, as it adds no entry.
    for (const [id, rounds] of this.reinforceCDMap) this.reinforceCDMap.set(id, rounds - 1);
    for (const [key, rounds] of this.shipSkillCDMap) this.shipSkillCDMap.set(key, rounds - 1);
  }

  protected restRobot(id: number, skillId: number): void {
    this.reinforceCDMap.set(id, coolDown(skillId));
  }

  protected restShipSkill(id: number, skillId: number): void {
    // The key must keep the form that `getShipSkillCDById` expects: ship 4 with skill 3001 gives
    // "4_3001".
    this.shipSkillCDMap.set(`${id}_${skillId}`, coolDown(skillId));
  }

  /** The log names each fault of a fight once. */
  protected report(fault: string): void {
    if (this.reported.has(fault)) return;
    this.reported.add(fault);
    logger.error(`fight ${this.sides.uuid}: ${fault}`);
  }

  /** Whether there is such a unit; the log hears when not. */
  protected knows(id: number): boolean {
    // `PlayBattleData` uses the false result to pass over a step whose unit is unknown.
    return this.known(id) !== undefined;
  }

  private known(id: number): MechaState | undefined {
    const mecha = this.mechaMap[id];
    if (!mecha) this.report(`no unit ${id}`);
    return mecha;
  }

  private shipOf(side: BattleSide): BattleShipEntry | undefined {
    return side === 1 ? this.sides.shipData1 : this.sides.shipData2;
  }
}

/**
 * A skill without a configured `cd` needs no rest and gets 0.
 */
const coolDown = (skillId: number): number => AppMain.Invoke.Config.getRowAttr('skillActive', 'id', skillId, 'cd') ?? 0;
