/*
 * Puts the figures of a battle on the stage and finds them again by id or side. `build` makes
 * units a few at a time, then robots and ships, and settles once their loads report back. Each
 * figure is a node under `mechaRoot`, with its view kept in a map until `delHero` or `clear` takes
 * it out. Places and sizes come from a side and a position number through `placeOf` and `scaleOf`,
 * both when a unit is added and when it moves.
 */
import { chunk, uniq } from 'es-toolkit';
import type { Node } from '../../../engine/node/Node';
import type { Point3 } from '../../../engine/space/matrix3d';
import { tween } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import type { BattleRobotEntry, BattleSide } from '../../../net/protocol';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import type { FightUnit } from '../../record/FightState';
import type { PlayBattleData } from '../../record/PlayBattleData';
import type { PlayedSkill } from '../../record/steps';
import { stageLog } from '../stageLog';
import { startInBattle } from '../time/battleTime';
import type { hero3dPfb } from '../unit/hero3dPfb';
import createUnit from '../unit/hero3dPfb.layout';
import createRobot, { type heroReinforce3dPfb } from '../unit/heroReinforce3dPfb';
import { followLayer } from '../world/followLayer';
import createShip, { type battle3dShip } from './battle3dShip';

/** Summons that follow their summoner stand at his place and this. */
const followPlaces = 100;
/** Beside and behind him, in stage units. */
const followOffset = { x: 0.9, z: -0.6 };
const followScale = 0.75;
/**
 * So many units are made between two calls of `nextFrame`.
 */
const unitsAtOnce = 6;

/**
 * `mecha` is the node that is placed and destroyed, `view` the component on it that the rest of
 * the stage talks to.
 */
interface Member<View, Data> {
  mecha: Node;
  view: View;
  heroData: Data;
}

/** Everybody on the stage: units and summons, support robots and mother ships. */
export class Cast {
  /** By instance id, which is also their order. */
  private mechaMap: Record<number, Member<hero3dPfb, FightUnit>> = {};
  private heroReinforceMap: Record<number, Member<heroReinforce3dPfb, BattleRobotEntry>> = {};
  private ships: Partial<Record<BattleSide, battle3dShip>> = {};

  constructor(
    private readonly mechaRoot: Node,
    private readonly camera: Node,
    private readonly uiCanvas: Node,
  ) {}

  /**
   * Settles when every figure has its skeleton, or is known to have none. A few come a frame, which ends with `nextFrame`: all
   * at once would hold it up.
   */
  async build(reader: PlayBattleData, nextFrame: () => Promise<void>): Promise<void> {
    const { reinforceDataArr1, reinforceDataArr2, shipData1, shipData2 } = reader.getBattleData();
    // Units whose position is 0 or less get no figure.
    const units = Object.values(reader.getMechaMap()).filter(({ heroData }) => heroData.pos > 0);
    // Kept to be compared after each wait: `clear` puts a new object in its place, which shows
    // that this build is outdated. The promise then stays open, so whoever awaits it doesn't go on
    // with the old battle.
    const { mechaMap } = this;
    const coming: Promise<void>[] = [];
    for (const few of chunk(units, unitsAtOnce)) {
      await nextFrame();
      // The stage has been cleared for another battle.
      if (this.mechaMap !== mechaMap) return new Promise(() => {});
      coming.push(...few.map(({ heroData }) => this.addUnit(reader, heroData)));
    }
    // A side without a ship adds an empty value here, which counts as settled.
    await Promise.all([
      ...coming,
      ...[...reinforceDataArr1, ...reinforceDataArr2].map((robot) => this.addRobot(robot)),
      ...([shipData1, shipData2] as const).map((ship, i) => ship && this.addShip((i + 1) as BattleSide, ship.techId)),
    ]);
  }

  /** Nobody shows, nor what follows them over the stage, before all are there. */
  set isShown(on: boolean) {
    for (const node of [this.mechaRoot, followLayer(this.uiCanvas)?.node]) if (node) node.opacity = on ? 255 : 0;
  }

  /** Until they drop in. */
  takeAway(): void {
    for (const { node, health } of this.units()) {
      node.active = false;
      health.setHeadBarActive(false);
    }
  }

  /**
   * The maps are replaced, not emptied: a `build` still under way notices the change by the new
   * `mechaMap`.
   */
  clear(): void {
    this.mechaRoot.destroyAllChildren();
    this.mechaMap = {};
    this.heroReinforceMap = {};
    this.ships = {};
  }

  // --- units

  addUnit(reader: PlayBattleData, heroData: FightUnit): Promise<void> {
    const { id, teamId, type, c_summonerId } = heroData;
    const node = createUnit();
    const view = node.$hero3dPfb;
    // Having a summoner goes before the type, so a summon of type 3 is still a `monster_summon`.
    const heroType = c_summonerId ? 'monster_summon' : type === 3 ? 'monster' : 'hero';
    view.init(
      this.camera,
      this.uiCanvas,
      heroData,
      reader.getHeroSurplusHpShield(id),
      reader.getHeroSurplusHpArmor(id),
      heroType,
    );
    const { x, y, z } = this.placeOf(teamId, heroData.pos);
    node.setPosition(x, y, z);
    node.scale = this.scaleOf(teamId, heroData.pos);
    this.mechaMap[id] = { mecha: node, view, heroData };
    // The callback is set before the node joins the stage, so that a load which ends at once is
    // not missed.
    return new Promise((resolve) => {
      view.setSpineLoadSuccCb(resolve);
      this.mechaRoot.addChild(node);
    });
  }

  /**
   * Null for an unknown id as well as for a figure that has been destroyed; callers have to expect
   * both.
   */
  getHero(id: number): hero3dPfb | null {
    const view = this.mechaMap[id]?.view;
    return view?.isValid ? view : null;
  }

  /** The units of a side in the order of their ids. */
  unitsOf(side: BattleSide): hero3dPfb[] {
    return this.units().filter(({ heroData }) => heroData.teamId === side);
  }

  /**
   * Integer keys come out in ascending order, which gives the order by id. Unlike `getHero`, this
   * doesn't check that a view is still valid.
   */
  units(): hero3dPfb[] {
    return Object.values(this.mechaMap).map(({ view }) => view);
  }

  /** Whom a skill is for, as the fight has them. */
  targetsOf(payload: PlayedSkill): FightUnit[] {
    // Several hits on one unit give it once, and ids that the fight doesn't know are dropped.
    const reader = BattleInfoMgr.getCurPlayBattleData();
    return uniq(reader?.getDefIdList(payload) ?? []).flatMap((id) => reader!.getHeroData(id) ?? []);
  }

  delHero(id: number): void {
    const member = this.mechaMap[id];
    if (!member) {
      stageLog.error(`no unit ${id} to remove`);
      return;
    }
    member.mecha.destroy();
    delete this.mechaMap[id];
  }

  // --- places

  /** Where a unit belongs as the fight has it now. */
  getPositionById(id: number): Point3 | null {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    const data = reader?.getHeroData(id);
    // Needs both the fight's data and a figure on the stage; a unit that lacks either is logged
    // and gives null.
    if (data && this.mechaMap[id]) return this.placeOf(data.teamId, data.pos);
    stageLog.error(`no place for unit ${id}`);
    return null;
  }

  /** `pos` where the fight hasn't come so far yet. */
  moveToPlace(
    unit: hero3dPfb,
    seconds: number,
    pos = BattleInfoMgr.getCurPlayBattleData()?.getHeroPosById(unit.heroData.id),
  ): void {
    const { teamId } = unit.heroData;
    if (!pos) return;
    // Noted before the figure moves, and even if it turns out to stand there already.
    unit.heroData.pos = pos;
    const to = this.placeOf(teamId, pos);
    const { node } = unit;
    // Height is not compared. A unit already in place gets neither the move nor the change of
    // size.
    if (node.x === to.x && node.z === to.z) return;
    unit.moves.playBack(seconds, to);
    startInBattle(tween(node).to(seconds, { scale: this.scaleOf(teamId, pos) }));
  }

  /**
   * Positions up to 100 come from the formation, or from the team's centre if it has no such
   * place, as a copy that callers may change. Above that the summoner's place is shifted: 103 on
   * side 1 is place 3 with x less 0.9 and z less 0.6; on side 2, x grows by 0.9.
   */
  placeOf(side: BattleSide, pos: number): Point3 {
    if (pos <= followPlaces)
      return { ...(FormationCfg.TEAM_POS_MAP[side][pos] ?? FormationCfg.getTeamCenter3DPos(side)) };
    const { x, y, z } = this.placeOf(side, pos - followPlaces);
    return { x: x + (side === 1 ? -1 : 1) * followOffset.x, y, z: z + followOffset.z };
  }

  /**
   * A follower takes its summoner's size times 0.75: 103 is measured as place 3, then made
   * smaller.
   */
  scaleOf(side: BattleSide, pos: number): number {
    const follows = pos > followPlaces;
    const scale = FormationCfg.getHeroScale(1, side, follows ? pos - followPlaces : pos) * FormationCfg.SCALE_TO_3D;
    return follows ? scale * followScale : scale;
  }

  // --- robots and ships

  private addRobot(heroData: BattleRobotEntry): Promise<void> {
    const node = createRobot();
    const view = node.$heroReinforce3dPfb;
    node.scale = FormationCfg.SCALE_TO_3D;
    // Robots have no position of their own; each stands at place 1 of its team.
    const { x, y, z } = this.placeOf(heroData.teamId, 1);
    node.setPosition(x, y, z);
    this.heroReinforceMap[heroData.id] = { mecha: node, view, heroData };
    return new Promise((resolve) => {
      view.initHeroInfo(heroData);
      view.setSpineLoadSuccCb(resolve);
      this.mechaRoot.addChild(node);
    });
  }

  getReinforceHero(id: number): heroReinforce3dPfb | null {
    const view = this.heroReinforceMap[id]?.view;
    if (!view) stageLog.error(`no support robot ${id}`);
    return view ?? null;
  }

  private addShip(side: BattleSide, techId: number): Promise<void> {
    const node = createShip();
    const ship = node.$battle3dShip;
    // Entered before it has loaded, so `getShip` may give a ship that is still on its way.
    this.ships[side] = ship;
    this.mechaRoot.addChild(node);
    return ship.show(side, techId);
  }

  getShip(side: BattleSide): battle3dShip | null {
    return this.ships[side] ?? null;
  }
}
