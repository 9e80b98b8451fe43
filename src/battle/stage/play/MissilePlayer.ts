/*
 * Turns a skill's missile row into timed flights and spreads the damage over their landings. The
 * three public methods differ in where a shot leaves and when; each packs that into a Salvo for
 * fire(). Shots are scheduled on the content node, look up muzzle and target at launch, and show
 * their share of the damage on landing. The last landing hands over all targets for their change
 * of health and calls done, so that the skill can go on.
 */
import { uniq } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import type { Point3 } from '../../../engine/space/matrix3d';
import { FormationCfg } from '../../../formation/FormationCfg';
import { AppConst } from '../../../foundation/settings/AppConst';
import type { BattleSide } from '../../../net/protocol';
import { BattleData } from '../../BattleData';
import type { PlayedSkill } from '../../record/steps';
import { stageLog } from '../stageLog';
import { battleDelay } from '../time/battleTime';
import type { hero3dPfb } from '../unit/hero3dPfb';
import { battle3dMissile } from './battle3dMissile';
import type { Cast } from './Cast';
import { type Flight, flightBetween, lengthOf } from './flight';
import type { HitLedger } from './HitLedger';
import type { HitPlayer } from './HitPlayer';
import { type MissileShow, missileShow, type SkillShow } from './skillRows';

/** A support robot fires at these moments, whatever it fires. */
const robotShots = [990, 1190, 1390, 1590, 1790, 1990, 2190, 2390];
/** On this machine the missiles of the active skill leave in a fan. */
const fanning = { spine: '21407', action: 'activeSkill' };
/** How high a curved flight rises, as a part of its length. */
const arc = 0.24;
/** What flies on through its target, so far beyond it. */
const beyond = 1.4;
/**
 * Floor for the flight time, so that a shot at point-blank range still takes a moment instead of
 * landing at once.
 */
const leastSeconds = 0.05;

interface Salvo {
  payload: PlayedSkill;
  row: SkillShow;
  ledger: HitLedger;
  /** Where a shot leaves, asked at that moment. */
  from: (target: Point3) => Point3;
  fans?: boolean;
  /** Ms from now. */
  times?: readonly number[];
}

/** Fires the missiles of skills; each hit shows its share of the damage. */
export class MissilePlayer {
  constructor(
    private readonly content: Node,
    private readonly cast: Cast,
    private readonly hits: HitPlayer,
  ) {}

  clear(): void {
    this.content.destroyAllChildren();
  }

  /**
   * The muzzle is set from the row once, then turned to the target at each shot; aiming has to
   * come before the position is read. A missing row is let through, as fire() reports it and still
   * calls done.
   */
  playMissileEffect(unit: hero3dPfb, ledger: HitLedger, row: SkillShow, done: () => void): void {
    const show = missileShow(row.missile);
    if (show) unit.aim.setMuzzlePos(show);
    const from = (target: Point3) => {
      unit.aim.aimMuzzle(target);
      return unit.aim.getMuzzleWorldPos();
    };
    const fans = unit.getSpineName() === fanning.spine && row.action === fanning.action;
    this.fire(show, { payload: ledger.payload, row, ledger, from, fans }, done);
  }

  /**
   * A combo takes one shot per hit: with hitNum 3 they leave at 990, 1190 and 1390 ms, each with a
   * third of the damage. Otherwise all eight fire, with 12.5 percent each. The row's delay is
   * added in both cases.
   */
  playReinforceMissileEffect(robot: Point3, ledger: HitLedger, row: SkillShow, done: () => void): void {
    const { payload } = ledger;
    const isCombo = payload.hitNum > 1 && payload.c_defSegmentArr;
    const times = isCombo ? robotShots.slice(0, payload.hitNum) : robotShots;
    this.fire(missileShow(row.missile), { payload, row, ledger, from: () => robot, times }, done);
  }

  /**
   * The ship of this side must exist, for its position is asked anew at each shot.
   */
  playShipMissileEffect(side: BattleSide, ledger: HitLedger, row: SkillShow, done: () => void): void {
    const from = () => this.cast.getShip(side)!.getSkillRootNodeWorld(side, row.action);
    this.fire(missileShow(row.missile), { payload: ledger.payload, row, ledger, from }, done);
  }

  private fire(show: MissileShow | null, salvo: Salvo, done: () => void): void {
    const { ledger, row } = salvo;
    const fault = faultOf(show, ledger);
    if (!show || fault) {
      stageLog.error(`skill row ${row.id}, missile ${row.missile}: ${fault}`);
      done();
      return;
    }
    const times = salvo.times ?? show.showtime;
    const shares = salvo.times ? times.map(() => 100 / times.length) : show.damage;
    // A unit listed several times gets one missile per shot time, and units not found on the stage
    // get none.
    const targets = uniq(ledger.targets.map(({ id }) => id)).filter((id) => this.cast.getHero(id));
    // A shot for everybody flies to the middle of their side.
    const groups = show.attackType === 3 ? [targets] : targets.map((id) => [id]);
    // Counts landings, not launches: 3 targets and 2 shot times make 6, or 2 when one missile
    // serves everybody. With nothing in flight landed() would not run, so done is called right
    // here.
    let open = groups.length * times.length;
    if (!open) {
      done();
      return;
    }
    const landed = () => {
      if (--open > 0) return;
      this.hits.atkSubAddHp(salvo.payload, ledger.targets);
      done();
    };
    times.forEach((time, shot) => {
      const isLast = shot === times.length - 1;
      battleDelay(this.content, (time + show.delay) / 1000, () => {
        for (const ids of groups) {
          this.shoot(show, salvo, shot, ids, () => {
            this.strike(salvo, show, ids, shares[shot], isLast, shot);
            landed();
          });
        }
      });
    });
  }

  private shoot(
    show: MissileShow,
    { from, fans, payload }: Salvo,
    shot: number,
    ids: number[],
    onHit: () => void,
  ): void {
    // The target comes first, since from(to) turns the muzzle towards it. Both ends are read at
    // launch, not when the salvo is planned.
    const to = this.targetOf(ids, payload);
    const flight = wayOf(show, from(to), to, shot, fans);
    const speed = (AppConst.isWebTest() && BattleData.replaceMissileFlySpeed) || show.flySpeed;
    const seconds = lengthOf(flight) / (speed * FormationCfg.SCALE_TO_3D);
    battle3dMissile.create(show, this.content).fly(flight, Math.max(leastSeconds, seconds), onHit);
  }

  /**
   * A single target is met at its own hit point, even by a shot for everybody. Several, or one
   * that has gone since the salvo began, give the middle of the side opposite the caster, raised
   * by 1.
   */
  private targetOf(ids: number[], { teamId }: PlayedSkill): Point3 {
    const unit = ids.length === 1 ? this.cast.getHero(ids[0]) : null;
    if (unit) return unit.aim.getHitWorldPosition();
    const { x, y, z } = FormationCfg.getTeamCenter3DPos(teamId === 1 ? 2 : 1);
    return { x, y: y + 1, z };
  }

  private strike(
    { ledger, row }: Salvo,
    { hitEffect }: MissileShow,
    ids: number[],
    share: number,
    isLast: boolean,
    shot: number,
  ): void {
    const deals = ids.flatMap((id) => ledger.shot(id, share, isLast));
    this.hits.playHitHeros(ledger, deals, row, shot, hitEffect);
  }
}

function faultOf(show: MissileShow | null, { payload }: HitLedger): string {
  if (!show) return 'no such row';
  if (!payload.defHeroInfoArr.length) return 'no targets';
  return show.showtime.length === show.damage.length ? '' : 'as many shot times as shares are needed';
}

/** Straight, or over an arc; the shots of one salvo don't follow each other's way. */
function wayOf(
  { flyType, parabolic, across }: MissileShow,
  from: Point3,
  to: Point3,
  shot: number,
  fans = false,
): Flight {
  // Scatters neighbouring shots: shots 0 to 4 give -0.5, 0, 0.5, -0.25 and 0.25, then the row
  // repeats.
  const turn = ((shot * 7) % 5) / 4 - 0.5;
  if (fans) return flightBetween(from, to, arc * (0.5 + shot * 0.25), turn * 0.5);
  if (flyType === 1 || parabolic) return flightBetween(from, to, arc * (1 + turn * 0.5), turn * 0.16);
  if (!across) return flightBetween(from, to, 0);
  // Both ends at one point would divide by zero, hence the 1. Flying from x 0 to x 7 along x, the
  // shot ends at 8.4.
  const length = Math.hypot(to.x - from.x, to.y - from.y, to.z - from.z) || 1;
  const on = (a: number, b: number) => b + ((b - a) / length) * beyond;
  return flightBetween(from, { x: on(from.x, to.x), y: on(from.y, to.y), z: on(from.z, to.z) }, 0);
}
