/*
 * Replays a battle record against its own model of both sides and notes where the two disagree.
 * Each fight gets a fresh `Inspection`: `lineUp` enters the starting units, `run` hands the steps
 * one by one to the check of their kind, and `closing` compares the outcome with the totals that
 * the fight states. The checks share the units, the open combo and the last skill, so they depend
 * on the recorded order. `expect` notes a broken rule without throwing, so one mistake can bring
 * further faults after it.
 */
import { compact, countBy, sumBy } from 'es-toolkit';
import { monster } from '../../content/tables/monsters';
import { C_skillActive } from '../../content/tables/skillShows';
import { skill_lev, skillActive, skillBuff, skillBuffType } from '../../content/tables/skills';
import { FormationCfg } from '../../src/formation/FormationCfg';
import type {
  BattleBuff,
  BattleInfo,
  BattleResult,
  BattleSide,
  BattleSkill,
  BattleStepKind,
  BattleSteps,
  BattleTarget,
} from '../../src/net/protocol/battleRecord';

/** What a battle's record has that the rules of records forbid. For tests: it plays every fight step by step. */
export function recordFaults({ winTeamId, result }: BattleInfo): string[] {
  const faults = result.flatMap((fight) => new Inspection(fight).run());
  if (result.at(-1)?.winTeamId !== winTeamId) faults.push('the last fight has another winner than the battle');
  // Side 1 moves on to the next fight only by winning, so a win of side 2 is allowed in the last
  // fight alone.
  if (result.slice(0, -1).some((fight) => fight.winTeamId === 2)) faults.push('it goes on after a lost fight');
  if (new Set(result.map(({ uuid }) => uuid)).size < result.length) faults.push('a uuid comes twice');
  return faults;
}

/**
 * What the replay believes about one unit at the current step. A wreck stays in the model with 0
 * HP, because its statistics are still needed and it may come back.
 */
interface Unit {
  id: number;
  side: BattleSide;
  pos: number;
  hp: number;
  hpMax: number;
  shield: number;
  armor: number;
  /** `uniqueId` -> buff id. */
  buffs: Map<number, number>;
  /**
   * Set for summons only. They hold no place of the formation and don't keep a side in the fight,
   * and their damage and repairs count for the summoner.
   */
  summoner?: Unit;
  /** The last round in which it acted on its own. */
  actedIn: number;
  /**
   * Kept positive, although the record tells losses as negative numbers; hence the many `taken -=`
   * below. It includes lost shield and armour.
   */
  taken: number;
  healed: number;
}

/**
 * Values that a step says are left afterwards. `set` takes an absent one as unchanged, while
 * `agrees` demands all three.
 */
interface Surplus {
  surplusHp?: number;
  surplusHpShield?: number;
  surplusHpArmor?: number;
}

/**
 * Buffs of these types belong to a side and not to a unit; see `holders`.
 */
const areaTypes = new Set(skillBuffType.filter(({ type }) => type === 5).map(({ id }) => id));
const buffRows = new Map(skillBuff.map((row) => [row.id, row]));
const groupOf = new Map(skill_lev.map(({ skill_id, skill_group_id }) => [skill_id, skill_group_id]));
const shows = new Map(C_skillActive.map((row) => [row.id, row]));
const coolDowns = new Map(skillActive.map(({ id, cd }) => [id, cd]));
const monsters = new Set(monster.map(({ bid }) => bid));

/**
 * The default makes an absent list count as 0.
 */
const total = (list: number[] = []) => sumBy(list, (one) => one);
const isWhole = (value: unknown) => Number.isSafeInteger(value);

class Inspection {
  private readonly faults: string[] = [];
  private readonly units = new Map<number, Unit>();
  private readonly robots = new Map<number, BattleSide>();
  private readonly ships = new Map<number, BattleSide>();
  private readonly areas: Record<BattleSide, Map<number, number>> = { 1: new Map(), 2: new Map() };
  /**
   * Unit and skill id together give the first round in which that ship or robot may use the skill
   * again.
   */
  private readonly readyIn = new Map<string, number>();
  /**
   * Ids stay in here after their buff has ended, so none may be used a second time in a fight.
   */
  private readonly uniqueIds = new Set<number>();
  private round = 0;
  private index = 0;
  private skillCount = 0;
  /**
   * Undefined outside a combo, empty once it has begun, and filled by `acts` with its one skill.
   */
  private combo?: { skill?: BattleSkill };
  /** Nothing but consequences has come since. */
  private lastSkill?: BattleSkill;
  private isMoving = false;

  constructor(private readonly fight: BattleResult) {}

  run(): string[] {
    this.lineUp();
    for (const [index, step] of this.fight.recordArr.entries()) {
      this.index = index;
      // A step is an object with a single key, which names its kind.
      const [kind, ...more] = Object.keys(step) as BattleStepKind[];
      this.expect(!more.length && kind in this.checks, 'unknown step #', Object.keys(step));
      this.expect(index > 0 || kind === 'round', 'the first step begins no round');
      // Places are compared only after a row of moves has ended. When two units swap, the first
      // stands on the other's place until the second has moved too, and that is no fault.
      if (this.isMoving && kind !== 'modifyPos') this.placesAreDistinct();
      this.isMoving = kind === 'modifyPos';
      this.checks[kind]((step as BattleSteps)[kind] as never);
    }
    this.closing();
    return this.faults;
  }

  /** `values` take the places of # in the fault, and cost nothing while there is none. */
  private expect(isTrue: unknown, fault: string, ...values: unknown[]): void {
    if (isTrue) return;
    // The values are used up from left to right, one for each #.
    const text = fault.replaceAll('#', () => String(values.shift()));
    this.faults.push(`${this.fight.uuid}, step ${this.index}, round ${this.round}: ${text}`);
  }

  // ---- before the first step

  private lineUp(): void {
    const { fight } = this;
    for (const side of [1, 2] as const) {
      const entries = compact(fight[`heroDataArr${side}`]);
      const places = FormationCfg.getFormationPosList(fight[`formationId${side}`]);
      this.expect(entries.length > 0 && entries.length <= 6, 'side # has # units', side, entries.length);
      for (const { id, teamId, pos, hp, hpMax } of entries) {
        this.expect(teamId === side && places.includes(pos), 'unit # stands wrong', id);
        this.expect(isWhole(hp) && isWhole(hpMax) && hp > 0 && hp <= hpMax, 'unit # starts with #/#', id, hp, hpMax);
        this.enter({ id, side, pos, hp, hpMax });
      }
      const robots = compact(fight[`reinforceDataArr${side}`]);
      this.expect(robots.length <= 2, 'too many robots');
      // Robots and ships have no hit points in the model; only their side is kept, to check who
      // acts.
      for (const { id } of robots) this.robots.set(id, side);
      const ship = fight[`shipData${side}`];
      if (ship) this.ships.set(ship.id, side);
    }
    const ids = [...this.units.keys(), ...this.robots.keys(), ...this.ships.keys()];
    // Adding up the three sizes shows an id shared between kinds: six units, one robot and one
    // ship need eight different ids.
    const count = this.units.size + this.robots.size + this.ships.size;
    this.expect(new Set(ids).size === count, 'an id comes twice');
    this.placesAreDistinct();
  }

  private enter(unit: Pick<Unit, 'id' | 'side' | 'pos' | 'hp' | 'hpMax' | 'summoner'>): void {
    this.expect(!this.units.has(unit.id), 'unit # comes twice', unit.id);
    // Shield and armour start at 0 for summons as well; a record has to add them by steps of their
    // own.
    this.units.set(unit.id, { ...unit, shield: 0, armor: 0, buffs: new Map(), actedIn: 0, taken: 0, healed: 0 });
  }

  private placesAreDistinct(): void {
    const places = [...this.units.values()]
      .filter(({ summoner }) => !summoner)
      .map(({ side, pos }) => side * 100 + pos);
    this.expect(new Set(places).size === places.length, 'two units on one place');
  }

  /**
   * Notes a fault for a wreck but still returns it, so callers go on with it; undefined means that
   * the id is unknown.
   */
  private standing(id: number): Unit | undefined {
    const unit = this.units.get(id);
    this.expect(unit && unit.hp > 0, 'no living unit #', id);
    return unit;
  }

  private isBeaten(side: BattleSide): boolean {
    return ![...this.units.values()].some((unit) => unit.side === side && unit.hp > 0 && !unit.summoner);
  }

  // ---- the steps

  private readonly checks: { [Kind in BattleStepKind]: (payload: BattleSteps[Kind]) => void } = {
    round: (round) => {
      this.expect(round === this.round + 1 && round <= this.fight.maxRound, 'round # begins', round);
      // This runs before the round is raised, so leftovers of the old round are reported under its
      // number.
      this.somethingNew();
      this.round = round;
    },
    begin: (mark) => {
      this.expect(mark === 1 && !this.combo, 'a combo begins within another');
      this.combo = {};
    },
    end: (mark) => {
      this.expect(mark === 1 && this.combo?.skill, 'a combo ends that had no skill');
      this.combo = undefined;
    },
    skill: (skill) => this.unitActs(skill),
    shipSkill: (skill) => {
      this.expect(this.ships.get(skill.id) === skill.teamId, 'no ship #', skill.id);
      this.rests(skill);
      this.acts(skill);
      // Skills of ships count towards `skillCount` like those of units; those of robots don't.
      this.skillCount++;
    },
    reinforceSkill: (skill) => {
      this.expect(this.robots.get(skill.id) === skill.teamId, 'no robot #', skill.id);
      this.rests(skill);
      this.acts(skill);
    },
    buffAdd: (buff) => {
      const { id, teamId, buffId, uniqueId, hitNum, hitCount } = buff;
      const unit = this.standing(id);
      this.expect(unit?.side === teamId && !this.uniqueIds.has(uniqueId), 'buff # comes wrong', uniqueId);
      this.uniqueIds.add(uniqueId);
      this.holders(buff)?.set(uniqueId, buffId);
      if (hitNum === undefined && hitCount === undefined) return;
      // A buff may be tied to one hit of a combo's skill. With three hits, `hitCount` must be 3
      // and `hitNum` 1 to 3; for a skill with a single hit both must be absent.
      const hits = this.combo?.skill?.hitNum ?? 0;
      this.expect(hitCount! > 1 && hitCount === hits && hitNum! >= 1 && hitNum! <= hits, 'a buff of no hit');
    },
    buffRemove: (buff) => {
      // The buffs of a unit are cleared when it falls, so a removal told after that is a fault.
      const held = this.holders(buff);
      this.expect(held?.get(buff.uniqueId) === buff.buffId, 'buff # ends that nobody has', buff.uniqueId);
      held?.delete(buff.uniqueId);
    },
    addShield: ({ id, surplusHpShield }) => this.set(id, { surplusHpShield }),
    addArmor: ({ id, surplusHpArmor }) => this.set(id, { surplusHpArmor }),
    curShieldAndArmor: ({ id, ...values }) => this.set(id, values),
    modifyHp: ({ id, ...values }) => {
      // `standing` would be wrong here, since this step may also bring a wreck back.
      const unit = this.units.get(id);
      if (!unit) return this.expect(false, 'no unit #', id);
      const before = unit.hp + unit.shield + unit.armor;
      const isBack = unit.hp <= 0;
      if (isBack) {
        this.expect(values.surplusHp > 0 && !values.surplusHpShield && !values.surplusHpArmor, 'a wreck changes');
        unit.buffs.clear();
      }
      Object.assign(unit, { hp: values.surplusHp, shield: values.surplusHpShield, armor: values.surplusHpArmor });
      this.inBounds(unit);
      // The step tells only what is left, so the change is worked out over all three values: from
      // 500 HP and 100 shield to 450 HP and none, it is -150, which adds 150 to `taken`.
      const change = unit.hp + unit.shield + unit.armor - before;
      this.expect(change !== 0, 'nothing changes');
      if (change > 0) unit.healed += change;
      else unit.taken -= change;
      this.mayFall(unit);
    },
    modifyPos: ({ id, pos }) => {
      const unit = this.standing(id);
      if (!unit) return;
      const places = FormationCfg.getFormationPosList(this.fight[`formationId${unit.side}`]);
      this.expect(places.includes(pos) && !unit.summoner, 'unit # moves to #', id, pos);
      unit.pos = pos;
    },
    changeEnergy: ({ teamId, energy }) => {
      this.expect([...this.ships.values()].includes(teamId) && energy >= 0, 'energy # of side #', energy, teamId);
      // Once a side is beaten, energy may change only as a consequence of a ship's skill.
      const isOver = this.isBeaten(1) || this.isBeaten(2);
      this.expect(
        !isOver || (this.lastSkill && this.ships.has(this.lastSkill.id)),
        'a ship gathers energy after the end',
      );
    },
    summonSkill: ({ id, heroInfoArr }) => {
      const summoner = this.standing(id);
      for (const { id: summonId, heroId, teamId, pos, hp, hpMax } of heroInfoArr) {
        // Place 0 lies outside the formation, which is why summons are left out when places are
        // compared.
        this.expect(monsters.has(heroId) && teamId === summoner?.side && pos === 0 && hp > 0, 'an odd summon');
        if (summoner) this.enter({ id: summonId, side: teamId, pos, hp, hpMax, summoner });
      }
    },
    summonRemove: ({ id }) => {
      const summon = this.units.get(id);
      this.expect(summon?.summoner, '# is no summon', id);
      if (!summon?.summoner) return;
      // The summoner takes over the totals before the summon is deleted; otherwise
      // `compareStatistics` would miss them.
      summon.summoner.taken += summon.taken;
      summon.summoner.healed += summon.healed;
      this.units.delete(id);
    },
  };

  /** A round or a skill: all is told of what came before, and both sides still stand. */
  private somethingNew(): void {
    this.expect(!this.isBeaten(1) && !this.isBeaten(2), 'it goes on after the end');
    this.expect(!this.combo?.skill, 'a second skill in a combo');
    // Consequences of a skill may come in several steps, so a summon has until the next round or
    // skill to go with its fallen summoner.
    for (const { hp, summoner } of this.units.values()) {
      if (summoner && hp > 0) this.expect(summoner.hp > 0, 'a summon outlives its summoner');
    }
    this.lastSkill = undefined;
  }

  // ---- skills

  private unitActs(skill: BattleSkill): void {
    const actor = this.standing(skill.id);
    if (!actor) return;
    const isFollowUp = skill.doubleHit || skill.chaseHit;
    // This has to be asked before `acts`, which replaces `lastSkill`. A follow-up is free from the
    // limit of one action a round, but must come from the unit that acted last.
    if (isFollowUp) this.expect(this.lastSkill?.id === skill.id, 'a follow-up that follows nothing');
    else this.expect(actor.actedIn < this.round, 'unit # acts twice', skill.id);
    actor.actedIn = this.round;
    const isHeld = [...actor.buffs.values()].some((id) => buffRows.get(id)?.value.stop);
    this.expect(!isHeld, 'unit # acts although it can’t', skill.id);
    this.expect(skill.teamId === actor.side, 'the actor is of the other side');
    // A copy is needed because `acts` changes the actor itself when it is among its own targets.
    const before = { ...actor };
    this.acts(skill);
    // The `atk` lists hold what each target did to the actor: losses are negative, gains positive.
    const lost = sumBy(skill.defHeroInfoArr, ({ atkSubHpArr }) => total(atkSubHpArr));
    const won = sumBy(skill.defHeroInfoArr, ({ atkAddHpArr }) => total(atkAddHpArr));
    const ofOthers = sumBy(skill.defHeroInfoArr, ({ atkSubHpShieldArr, atkSubHpArmorArr }) =>
      total([...(atkSubHpShieldArr ?? []), ...(atkSubHpArmorArr ?? [])]),
    );
    const repairs = sumBy(skill.defHeroInfoArr, ({ id, hp }) => (id === actor.id ? hp : 0));
    Object.assign(actor, { hp: skill.surplusHp, shield: skill.surplusHpShield, armor: skill.surplusHpArmor });
    // From 700 HP, with 100 lost, 30 won and 20 repaired by its own skill, the record must say
    // 650.
    this.expect(actor.hp === before.hp + lost + won + repairs, 'the actor’s HP don’t add up');
    const protection = before.shield + before.armor + ofOthers;
    this.expect(actor.shield + actor.armor === protection, 'the actor’s protection doesn’t add up');
    // Repairs are missing here because `lose` has already counted them.
    actor.taken -= lost + ofOthers;
    actor.healed += won;
    this.inBounds(actor);
    this.mayFall(actor);
    this.skillCount++;
  }

  private acts(skill: BattleSkill): void {
    const { skillId, hitNum, defHeroInfoArr, defIdArr } = skill;
    // Must come before the skill is put into the combo, or each skill would look like the second
    // one there.
    this.somethingNew();
    this.lastSkill = skill;
    if (this.combo) this.combo.skill = skill;
    const show = shows.get(groupOf.get(skillId) ?? 0);
    this.expect(show, 'skill # has no looks', skillId);
    this.expect(isWhole(hitNum) && hitNum >= 1, '# hits', hitNum);
    // Targets are told either with their changes or merely by id, and the second way is not
    // allowed for a skill with a missile.
    if (defHeroInfoArr.length) this.expect(!defIdArr, 'targets are named twice');
    else this.expect(defIdArr?.length && !show?.missile, 'a skill that reaches nobody');
    for (const id of defIdArr ?? []) this.expect(this.units.has(id), 'no unit #', id);
    for (const target of defHeroInfoArr) this.hit(target, skill);
    const hits = countBy(defHeroInfoArr, ({ id }) => id);
    // A target has at most one entry for each hit of the skill.
    for (const id in hits) this.expect(hits[id] <= hitNum, 'unit # is hit # times', id, hits[id]);
  }

  private hit(entry: BattleTarget, { id: actorId }: BattleSkill): void {
    const { hp, hpShield, hpArmor } = entry;
    const unit = this.standing(entry.id);
    if (!unit) return;
    this.expect(unit.side === entry.teamId, 'the target is of the other side');
    if (entry.id === actorId) this.expect(hp > 0, 'a loss of the actor stands among the targets');
    if (hp > 0) this.expect(!hpShield && !hpArmor, 'loss and repair in one entry');
    // The entry's own change comes first, then the sharers, then the `defSub` and `defAdd` lists.
    // Its surplus values are compared only after all of these, as they tell the final state.
    this.lose(unit, entry);
    for (const share of entry.shareDefHeroInfoArr ?? []) {
      const sharer = this.standing(share.id);
      if (!sharer) continue;
      this.lose(sharer, share);
      this.agrees(sharer, share);
      this.mayFall(sharer);
    }
    // HP, shield and armour, in this order, which the indices below rely on.
    const losses = [entry.defSubHpArr, entry.defSubHpShieldArr, entry.defSubHpArmorArr].map(total);
    this.expect(Math.max(...losses) <= 0, 'a loss that adds');
    unit.hp += losses[0] + total(entry.defAddHpArr);
    unit.shield += losses[1];
    unit.armor += losses[2];
    unit.taken -= total(losses);
    unit.healed += total(entry.defAddHpArr);
    this.agrees(unit, entry);
    this.mayFall(unit);
  }

  /** Armour first, then the shield, then hit points; or a repair. */
  private lose(unit: Unit, { hp, hpShield, hpArmor }: Pick<BattleTarget, 'hp' | 'hpShield' | 'hpArmor'>): void {
    this.expect([hp, hpShield, hpArmor].every(isWhole) && hpShield <= 0 && hpArmor <= 0, 'an odd change');
    // With 30 armour and 20 shield, a hit of 100 must be told as -30, -20 and -50. Any armour left
    // while the shield or HP shrinks breaks the rule, and so does a shield left while HP shrinks.
    unit.armor += hpArmor;
    unit.shield += hpShield;
    unit.hp += hp;
    if (hpShield < 0 || hp < 0) this.expect(unit.armor === 0, 'armour is left behind');
    if (hp < 0) this.expect(unit.shield === 0, 'a shield is left behind');
    if (hp > 0) unit.healed += hp;
    else unit.taken -= hp + hpShield + hpArmor;
  }

  private rests({ id, skillId }: BattleSkill): void {
    const key = `${id} ${skillId}`;
    this.expect((this.readyIn.get(key) ?? 0) <= this.round, 'skill # isn’t ready', skillId);
    // Used in round 2 with a `cd` of 3, a skill is ready again in round 5. One that hasn't been
    // used yet is ready at once.
    this.readyIn.set(key, this.round + (coolDowns.get(skillId) ?? 0));
  }

  // ---- values

  private set(id: number, values: Surplus): void {
    const unit = this.standing(id);
    if (!unit) return;
    // `??` lets a 0 through, so a shield can be set to nothing. Changes made here count neither as
    // taken nor as healed.
    unit.shield = values.surplusHpShield ?? unit.shield;
    unit.armor = values.surplusHpArmor ?? unit.armor;
    this.inBounds(unit);
  }

  private agrees(unit: Unit, { surplusHp, surplusHpShield, surplusHpArmor }: Surplus): void {
    const { id, hp, shield, armor } = unit;
    const isRight = surplusHp === hp && surplusHpShield === shield && surplusHpArmor === armor;
    this.expect(isRight, 'unit # has #/#/#', id, hp, shield, armor);
    this.inBounds(unit);
  }

  private inBounds({ id, hp, hpMax, shield, armor }: Unit): void {
    // HP is limited by `hpMax`, but shield and armour have no upper bound.
    const isFine = [hp, shield, armor].every((value) => isWhole(value) && value >= 0) && hp <= hpMax;
    this.expect(isFine, 'unit # has #/#, #, #', id, hp, hpMax, shield, armor);
  }

  private mayFall(unit: Unit): void {
    if (unit.hp <= 0) unit.buffs.clear();
  }

  private holders({ id, teamId, buffId }: BattleBuff): Map<number, number> | undefined {
    const row = buffRows.get(buffId);
    this.expect(row, 'no buff #', buffId);
    // A buff for an area is kept for its side, so it outlasts the fall of the unit that the step
    // names.
    return row && areaTypes.has(row.type) ? this.areas[teamId] : this.units.get(id)?.buffs;
  }

  // ---- after the last step

  private closing(): void {
    const { fight } = this;
    this.expect(!this.combo, 'a combo stays open');
    this.expect(this.round === fight.round, '# rounds are told', fight.round);
    this.expect(this.skillCount === fight.skillCount, '# skills are told', fight.skillCount);
    const [first, second] = [this.isBeaten(1), this.isBeaten(2)];
    this.expect(first || second || this.round === fight.maxRound, 'it ends too early');
    // Side 1 wins only when side 2 is beaten and side 1 still stands. If time runs out, or both
    // are beaten, the win goes to side 2.
    this.expect(fight.winTeamId === (second && !first ? 1 : 2), 'side # can’t have won', fight.winTeamId);
    this.compareStatistics();
  }

  private compareStatistics(): void {
    const { fight } = this;
    const entries = compact([...fight.heroDataArr1, ...fight.heroDataArr2]);
    for (const { id, defHurt, defAddHp } of entries) {
      // Summons that are still in the model are added here; removed ones have already passed their
      // totals on.
      const own = [...this.units.values()].filter((unit) => unit.id === id || unit.summoner?.id === id);
      this.expect(defHurt === sumBy(own, ({ taken }) => taken), 'unit # took something else than #', id, defHurt);
      this.expect(
        defAddHp === sumBy(own, ({ healed }) => healed),
        `unit ${id} got back something else than ${defAddHp}`,
      );
    }
    // Ships deal damage but take none, so they join only the sum of what was dealt.
    const actors = compact([...entries, fight.shipData1, fight.shipData2]);
    const dealt = sumBy(actors, ({ atkHurt }) => atkHurt);
    const taken = sumBy(entries, ({ defHurt }) => defHurt);
    // What robots do stands in nobody's statistics.
    this.expect(this.robots.size ? dealt <= taken : dealt === taken, '# dealt, # taken', dealt, taken);
  }
}
