/*
 * Plays a fight of two teams from a plan and returns its record. The constructor lines up units,
 * robots and ships; run then plays rounds until a side is beaten or the last round is over. In a
 * round the ships come first, then the robots, then the units by speed, and their skills go
 * through Act, which changes the shared Field and adds to its steps. Chances are drawn from one
 * Random made from the plan's seed, so a changed order of draws changes the fight. Since the state
 * stays as the fight left it, a Fight is good for one run.
 */
import { shipSkills } from '../../content/skillIds';
import { FormationCfg } from '../../src/formation/FormationCfg';
import type {
  BattleResult,
  BattleRobotEntry,
  BattleShipEntry,
  BattleSide,
  BattleUnitEntry,
} from '../../src/net/protocol/battleRecord';
import { Act, type ActOptions, type ActSurroundings } from './Act';
import { repairOf } from './blow';
import { summoned } from './combatants';
import { Field } from './Field';
import { type ActiveBuff, type Actor, Fighter } from './Fighter';
import type { Robot, Ship, Team } from './Lineup';
import { Random } from './Random';
import { type Skill, skillOf } from './skillBook';
import { reached } from './targets';

const sides = [1, 2] as const;

/** Energy of mother ships: what a round brings, and what a fallen unit adds. */
const ENERGY_A_ROUND = 25;
const ENERGY_OF_FALLEN = 10;
const MOST_ENERGY = 100;
/**
 * A skill that is missing here costs a ship nothing.
 */
const energyOf = new Map(shipSkills.map(({ id, energy }) => [id, energy]));

/** Below this share of its HP a unit is worth a repair; with less plating than this it is worth some more. */
const DAMAGED = 0.85;
const PLATED = 0.25;

interface ShipInBattle extends Actor {
  plan: Ship;
  energy: number;
  /** How many of its side had fallen when it last gathered energy. */
  mourned: number;
  /** In the order in which they go next. */
  skills: { skill: Skill; readyAt: number }[];
}

interface RobotInBattle extends Actor {
  plan: Robot;
  skill: Skill;
  readyAt: number;
}

export interface FightPlan {
  teams: Record<BattleSide, Team>;
  seed: number;
  maxRound: number;
  isPvp: boolean;
}

export type FightRecord = Omit<BattleResult, 'uuid' | 'userData1' | 'userData2'>;

/** One fight of two teams, from the first round to its winner. */
export class Fight {
  private readonly field = new Field();
  private readonly random: Random;
  private readonly ships: ShipInBattle[] = [];
  private readonly robots: RobotInBattle[] = [];
  private readonly surroundings: ActSurroundings;
  /**
   * Place and HP are copied at the start because the fighters themselves are moved and hurt later.
   * Summons aren't entered, which keeps them out of the result's lists of units.
   */
  private readonly firstUnits: { fighter: Fighter; pos: number; hp: number }[] = [];

  constructor(private readonly plan: FightPlan) {
    this.random = new Random(plan.seed);
    this.surroundings = {
      field: this.field,
      random: this.random,
      isPvp: plan.isPvp,
      layouts: { 1: plan.teams[1].formationId, 2: plan.teams[2].formationId },
      summon: (summoner, bid, share) => this.summon(summoner, bid, share),
    };
    for (const side of sides) this.lineUp(side, plan.teams[side]);
  }

  /**
   * Ids are handed out in this order: units, robots, then the ship, with side 1 done before side
   * 2. Another order would give other ids in the record.
   */
  private lineUp(side: BattleSide, team: Team): void {
    const places = FormationCfg.getFormationPosList(team.formationId);
    team.units.forEach((unit, index) => {
      // An empty slot or a unit brought along without HP is left out, but the index still counts,
      // so the others keep their places.
      if (!unit || unit.hpRate === 0) return;
      const fighter = new Fighter(this.field.newId(), side, places[index], unit);
      this.field.fighters.push(fighter);
      this.firstUnits.push({ fighter, pos: fighter.place, hp: fighter.hp });
    });
    for (const robot of team.robots ?? []) {
      if (!robot) continue;
      const skill = skillOf(robot.skill);
      this.robots.push({ id: this.field.newId(), side, atk: robot.atk, plan: robot, skill, readyAt: skill.start });
    }
    // The ship comes after the units because its attack is worked out from those already in the
    // field.
    if (team.ship) this.launch(side, team.ship);
  }

  /** A ship strikes as hard as its units do on average. */
  private launch(side: BattleSide, plan: Ship): void {
    const units = this.field.alive(side);
    // Units with 300, 400 and 500 give the ship 400. The lower bound of 1 turns a side without
    // units into 0 instead of a division by zero.
    const atk = units.reduce((sum, unit) => sum + unit.atk, 0) / Math.max(1, units.length);
    const skills = plan.skills.map(skillOf).map((skill) => ({ skill, readyAt: skill.start }));
    this.ships.push({ id: this.field.newId(), side, atk, plan, energy: plan.energy ?? 0, mourned: 0, skills });
  }

  run(): FightRecord {
    const { field, plan } = this;
    // The field begins in round 1, so that round is opened here and the loop starts with the
    // second. With a maxRound of 3, rounds 1, 2 and 3 are played.
    field.steps.push({ round: 1 });
    for (const fighter of field.fighters) {
      const plating = fighter.hpMax * fighter.talent('plating');
      // Less than one point of plating is left out and writes no step.
      if (plating >= 1) field.addPlating(fighter, plating);
    }
    this.playRound();
    while (!this.isOver && field.round < plan.maxRound) {
      field.steps.push({ round: ++field.round });
      // A buff of 2 turns given in round 3 has until 5 and ends as round 5 opens. Buffs that stop
      // a unit are left to missesTurn, which counts the turns really missed.
      field.endBuffs(({ kind, until }) => !kind.value.stop && until <= field.round);
      this.playRound();
    }
    return this.result();
  }

  private get isOver(): boolean {
    return this.field.isBeaten(1) || this.field.isBeaten(2);
  }

  private playRound(): void {
    const { field } = this;
    for (const fighter of field.fighters) fighter.hasActed = false;
    // Side 1 goes first in odd rounds and side 2 in even ones. This holds for ships and robots;
    // units go by speed.
    const order = field.round % 2 ? sides : ([2, 1] as const);
    for (const side of order) this.actShip(side);
    for (const side of order) this.actRobots(side);
    // The next unit is looked up anew after each turn, so a changed speed, a fall or a revival
    // counts within the same round.
    for (let next = this.next(); next && !this.isOver; next = this.next()) this.turn(next);
  }

  /** The fastest who hasn't acted yet; of equal ones side 1 first, then the lower place. */
  private next(): Fighter | undefined {
    let first: Fighter | undefined;
    for (const one of this.field.fighters) {
      if (one.hasActed || !one.isAlive) continue;
      if (!first || isEarlier(one, first)) first = one;
    }
    return first;
  }

  // ---- units

  private turn(fighter: Fighter): void {
    // Set before anything else, so a unit that is held or burns down has used its turn too.
    // Without it the round would pick the same unit again.
    fighter.hasActed = true;
    this.wear(fighter);
    // A unit that burned down and restarted is alive here and can still act, rid of the buffs that
    // would have held it.
    if (!fighter.isAlive || this.missesTurn(fighter)) return;
    const index = this.choose(fighter);
    const skill = fighter.skills[index];
    // With a cooldown of 3, a skill used in round 2 is ready again in round 5.
    fighter.readyAt[index] = this.field.round + skill.cd;
    const { felled } = this.act(fighter, skill, { isSkill: index > 0 });
    // Only a basic attack, which is index 0, can come twice. The chance is drawn last, so no draw
    // is spent when the unit has fallen or the fight is over.
    if (!index && this.mayGoOn(fighter) && this.random.happens(fighter.talent('doubleHit'))) {
      felled.push(...this.act(fighter, skill, { doubleHit: true }).felled);
    }
    const { chaseSkill } = fighter.unit;
    // Felled units may include the actor itself, brought down by thorns, so only those of the
    // other side open the way to a chase. Falls from the second attack count as well.
    const hasFelled = felled.some(({ side }) => side !== fighter.side);
    if (chaseSkill && hasFelled && this.mayGoOn(fighter) && this.random.happens(fighter.talent('chase'))) {
      this.act(fighter, skillOf(chaseSkill), { chaseHit: true });
    }
  }

  private mayGoOn(fighter: Fighter): boolean {
    return fighter.isAlive && !this.isOver;
  }

  private act(actor: Fighter, skill: Skill, options: ActOptions): Act {
    return new Act(this.surroundings, actor, skill, options).perform('skill');
  }

  /** The last skill that is ready and would do something. */
  private choose(fighter: Fighter): number {
    // Silence leaves the basic attack, which is also what remains when no other skill fits. It is
    // taken without a look at its cooldown or its use.
    if (fighter.change('silence') > 0) return 0;
    for (let index = fighter.skills.length - 1; index > 0; index--) {
      if (fighter.readyAt[index] <= this.field.round && this.isUseful(fighter, fighter.skills[index])) return index;
    }
    return 0;
  }

  /**
   * One useful effect is enough. The targets are looked up with the fight's own random source, so
   * extra checks can shift later draws if that choice uses chance.
   */
  private isUseful(actor: Actor, { effects }: Skill): boolean {
    const { field, random } = this;
    return effects.some(({ does, to }) => {
      // With a maximum of 1000 HP, a repair is worth it below 850 HP, and plating below 250.
      if (does === 'repair') return reached(field, random, actor, to).some(({ hp, hpMax }) => hp < hpMax * DAMAGED);
      if (does === 'plating')
        return reached(field, random, actor, to).some(({ armor, hpMax }) => armor < hpMax * PLATED);
      if (does === 'revive') return reached(field, random, actor, to).length > 0;
      // An effect that hangs on another's targets doesn't justify the skill by itself, and neither
      // does cleansing.
      return to !== 'same' && does !== 'cleanse';
    });
  }

  /** Burning and repairs come before the unit's turn. */
  private wear(fighter: Fighter): void {
    for (const buff of [...fighter.buffs]) {
      const { dot, hot } = buff.kind.value;
      // Some end on the way: who falls and restarts has lost them all.
      if (!fighter.buffs.includes(buff)) continue;
      // A dot of 0.3 against a resistance of 0.5 burns for 0.15 of the caster's attack: 60 for an
      // attack of 400. Resistance above 1 can't turn burning into a gain. A buff with both values
      // only burns.
      if (dot) this.burn(fighter, buff, dot * Math.max(0, 1 - fighter.rate('resDot')));
      else if (hot) this.mend(fighter, buff, hot);
    }
  }

  private burn(fighter: Fighter, { caster }: ActiveBuff, share: number): void {
    const { field } = this;
    const { armor, shield, hp } = fighter.lose(Math.round(caster.atk * share));
    field.statistics.hurt(caster, fighter, -(armor + shield + hp));
    // The values are shown before bury clears the armour, which the record wouldn't mention. No
    // Act is running here, so the fall is settled on the spot.
    field.showValues(fighter);
    if (fighter.isAlive) field.endBuffs((buff) => buff.isShield && !buff.shield);
    else {
      field.bury(fighter);
      field.afterFall(fighter);
    }
  }

  private mend(fighter: Fighter, { caster }: ActiveBuff, share: number): void {
    if (fighter.change('seal') > 0) return;
    const gained = fighter.gain(repairOf(caster, fighter, share));
    // A unit that gains nothing, for instance at full HP, adds neither a step nor statistics.
    if (!gained) return;
    this.field.statistics.healed(caster, fighter, gained);
    this.field.showValues(fighter);
  }

  private missesTurn(fighter: Fighter): boolean {
    const holding = fighter.buffs.filter(({ kind }) => kind.value.stop);
    // The list is taken before any buff ends, so the turn in which the last one runs out is missed
    // too. A buff of 2 turns costs two turns and goes during the second.
    for (const buff of holding) if (++buff.missedTurns >= buff.kind.turn) this.field.removeBuff(buff);
    return holding.length > 0;
  }

  private summon(summoner: Fighter, bid: number, share: number): void {
    const unit = summoned(bid, summoner.unit, share);
    // The place of 0 is a placeholder until join puts the summon beside its summoner.
    const summon = new Fighter(this.field.newId(), summoner.side, 0, unit, summoner);
    // It sits out the round in which it appears; playRound clears the mark when the next one
    // begins.
    summon.hasActed = true;
    this.field.join(summon);
  }

  // ---- ships and robots

  private actShip(side: BattleSide): void {
    const ship = this.ships.find((one) => one.side === side);
    if (!ship || this.isOver) return;
    const { field } = this;
    // Only falls since the last gathering count: two of them bring 25 + 20 = 45. From 80 that
    // would be 125, which is held at 100.
    const gained = ENERGY_A_ROUND + (field.fallen[side] - ship.mourned) * ENERGY_OF_FALLEN;
    ship.mourned = field.fallen[side];
    ship.energy = Math.min(MOST_ENERGY, ship.energy + gained);
    field.steps.push({ changeEnergy: { teamId: side, energy: ship.energy } });
    const { keepsOrder } = ship.plan;
    // The loop runs over a copy because the list is reordered on the way. This also lets a skill
    // go at most once a round, even after it was put at the end.
    for (const next of [...ship.skills]) {
      const { skill, readyAt } = next;
      const cost = energyOf.get(skill.id) ?? 0;
      // Energy is checked anew for each skill. With 100 left and costs of 60 and 50, the second
      // has to wait; a ship that keeps its order stops there, another one tries its later skills.
      const isReady = readyAt <= field.round && ship.energy >= cost;
      if (isReady && !this.isOver && this.isUseful(ship, skill)) {
        new Act(this.surroundings, ship, skill, { isSkill: true }).perform('shipSkill');
        next.readyAt = field.round + skill.cd;
        ship.energy -= cost;
        field.steps.push({ changeEnergy: { teamId: side, energy: ship.energy } });
        // It waits behind the others now.
        if (keepsOrder) ship.skills.push(ship.skills.shift()!);
      } else if (keepsOrder) break;
    }
  }

  private actRobots(side: BattleSide): void {
    for (const robot of this.robots) {
      const { skill } = robot;
      if (robot.side !== side || robot.readyAt > this.field.round || this.isOver) continue;
      // An unhelpful skill isn't put on cooldown, so the robot tries it again next round.
      if (!this.isUseful(robot, skill)) continue;
      new Act(this.surroundings, robot, skill, { isSkill: true }).perform('reinforceSkill');
      robot.readyAt = this.field.round + skill.cd;
    }
  }

  // ---- the record

  private result(): FightRecord {
    // Side 1 wins only when side 2 is beaten and side 1 is not; running out of rounds or falling
    // together gives the fight to side 2. The skill count takes in units and ships, but not
    // robots.
    const { field, plan } = this;
    const { 1: team1, 2: team2 } = plan.teams;
    return {
      maxRound: plan.maxRound,
      round: field.round,
      skillCount: field.steps.filter((step) => 'skill' in step || 'shipSkill' in step).length,
      winTeamId: field.isBeaten(2) && !field.isBeaten(1) ? 1 : 2,
      formationId1: team1.formationId,
      formationId2: team2.formationId,
      heroDataArr1: this.unitsOf(1),
      heroDataArr2: this.unitsOf(2),
      reinforceDataArr1: this.robotsOf(1),
      reinforceDataArr2: this.robotsOf(2),
      ...(team1.ship && { shipData1: this.shipOf(1) }),
      ...(team2.ship && { shipData2: this.shipOf(2) }),
      ...(team1.tactics && { tacticsMap1: tacticsOf(team1.tactics) }),
      ...(team2.tactics && { tacticsMap2: tacticsOf(team2.tactics) }),
      recordArr: field.steps,
    };
  }

  private unitsOf(side: BattleSide): BattleUnitEntry[] {
    const units = this.firstUnits.filter(({ fighter }) => fighter.side === side);
    return units.map(({ fighter, pos, hp }) => {
      // The level shown is shownLevel where the unit has one, otherwise its own.
      const { heroId, pilotId, type, level: own, shownLevel: level = own, syncLevel, star, steps } = fighter.unit;
      const { id, hpMax } = fighter;
      const unit = { id, heroId, pilotId, teamId: side, pos, hp, hpMax, type, level, syncLevel, star, steps };
      return { ...unit, hpLeft: fighter.hp, ...this.field.statistics.of(fighter) };
    });
  }

  private robotsOf(side: BattleSide): BattleRobotEntry[] {
    return this.robots
      .filter((robot) => robot.side === side)
      .map(({ id, plan }) => ({ id, heroId: plan.heroId, teamId: side }));
  }

  private shipOf(side: BattleSide): BattleShipEntry {
    // The ship is sure to be found, because result asks for it only when the team brought one. The
    // energy given below is that of the start, not what was left.
    const ship = this.ships.find((one) => one.side === side)!;
    const { atkHurt, defHurt, atkAddHp } = this.field.statistics.of(ship);
    const { techId, level } = ship.plan;
    return { id: ship.id, techId, energy: ship.plan.energy ?? 0, level, atkHurt, defHurt, atkAddHp };
  }
}

const tacticsOf = ({ type, level }: { type: number; level: number }) => ({ tacticsType: type, tacticsLevel: level });

function isEarlier(one: Fighter, other: Fighter): boolean {
  // A speed of 120 against 100 gives -20, so the faster unit is earlier. A difference of 0 passes
  // on to the side and then to the place; summons, at 100 and more, come after the equally fast
  // units of their side.
  return (other.speed - one.speed || one.side - other.side || one.place - other.place) < 0;
}
