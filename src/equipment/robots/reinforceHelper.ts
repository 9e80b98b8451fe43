import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { askServer } from '../../net/askServer';
import type { ItemEntry, Message, NetReply, Result } from '../../net/protocol';
import { requestEach } from '../../net/requestEach';
import { requestOnce } from '../../net/requestOnce';
import { type Industry, RobotRules, type RobotState } from './RobotRules';

/** A robot that was built, as the server tells of it. */
export interface RobotRecord {
  reinforceId: number;
  idAlias: string;
  level: number;
  star: number;
}

/** What the table of robots has of one. */
interface RobotLine {
  id: number;
  quality: number;
  cost: ItemEntry[];
  need_reinforce_lev: number;
  reinforce_exp: number;
}

/** A type of robot, whether the player has built it or not. */
export interface RobotEntry extends RobotState {
  idAlias: string;
  unlock: boolean;
  line: RobotLine;
  levMax: boolean;
  starMax: boolean;
  select: boolean;
  /** 1 where the player can act at once: build, level up, star up. Empty while the industry is too young for it. */
  redArr: number[];
}

interface ReinforceState extends Industry {
  reinforceList: RobotRecord[];
  robotArr: RobotEntry[];
  selectRobot: RobotEntry | null;
}

/** The industry has risen from this level. */
export interface IndustryRise {
  nowLev: number;
}

type Robots = Partial<Pick<ReinforceState, 'industryLevel' | 'industryExp' | 'reinforceList'>>;
type Reply<R extends 'createRobot' | 'upLevel' | 'upStar'> = NetReply<Result<`game.reinforceHandler.${R}`>>;

/** The support robots: who is there, how strong they are, and the requests that build and raise them. */
export class reinforceHelper {
  private static readonly state: ReinforceState = {
    industryLevel: 0,
    industryExp: 0,
    reinforceList: [],
    robotArr: [],
    selectRobot: null,
  };
  private static selectIndex = 0;
  /** The robot that another screen asked to see. */
  private static selectRobotObj: { id: number; index: number } | null = null;

  // ---- what others read

  /** The live state; empty until the list was fetched. */
  static getReinforceData(): ReinforceState {
    return reinforceHelper.state;
  }

  static getIndustryLevel(): number {
    return reinforceHelper.state.industryLevel;
  }

  static getWreinforce_levData(
    industryLevel: number,
  ): Record<'nowData' | 'nextData', TableRow<'reinforce_lev'> | null> {
    const levels = AppMain.Invoke.Config.get('reinforce_lev');
    const rowOf = (lev: number) => levels?.getRowFromColName('lev', lev) ?? null;
    return { nowData: rowOf(industryLevel), nextData: rowOf(industryLevel + 1) };
  }

  static getLevs(id: number, star: number): TableRow<'reinforce_robot_lev'>[] {
    return reinforceHelper.rules.levelsOf(id, star);
  }

  /** What a robot adds to the power of its team; 0 for one that isn't known. */
  static setCombatById(id: number): number {
    const robot = reinforceHelper.state.robotArr.find((entry) => entry.id === id);
    return robot ? reinforceHelper.powerOf(robot) : 0;
  }

  static powerOf(robot: RobotState): number {
    return reinforceHelper.rules.powerOf(robot, reinforceHelper.state.industryLevel);
  }

  static attackOf(robot: RobotState): number {
    return reinforceHelper.rules.attackOf(robot, reinforceHelper.state.industryLevel);
  }

  static get rules(): RobotRules {
    return new RobotRules(AppMain.Invoke.Config);
  }

  // ---- the chosen robot

  static setSelecRobotData(robot: RobotEntry): void {
    for (const entry of reinforceHelper.state.robotArr) entry.select = entry.id === robot.id;
    reinforceHelper.state.selectRobot = robot;
  }

  static setSelecRobotIndex(index: number): void {
    reinforceHelper.selectIndex = index;
  }

  static getSelecRobotIndex(): number {
    return reinforceHelper.selectIndex;
  }

  /** The robot on which its screen opens. */
  static setSelectRobot(robot: { id: number; index: number } | null): void {
    reinforceHelper.selectRobotObj = robot;
  }

  static getSelectRobot(): { id: number; index: number } | null {
    return reinforceHelper.selectRobotObj;
  }

  // ---- red dots

  /** 1 when the bag pays the price, and the robot, if one is given, isn't at the cap of its star. */
  static getRed(cost: ItemEntry[], robot?: RobotState): number {
    const { Bag } = AppMain.Invoke;
    const isPaid = cost.length > 0 && Bag.covers(...cost);
    return isPaid && !(robot && robot.lev >= reinforceHelper.rules.levelCap(robot.id, robot.star)) ? 1 : 0;
  }

  static hasDot({ unlock, redArr: [build, level, star] }: RobotEntry): boolean {
    return Boolean(unlock ? level || star : build);
  }

  /** Counts by what the bag holds now. */
  static registerReminder(): number {
    for (const robot of reinforceHelper.state.robotArr) robot.redArr = reinforceHelper.dotsOf(robot);
    return reinforceHelper.state.robotArr.some(reinforceHelper.hasDot) ? 1 : 0;
  }

  private static dotsOf(robot: RobotEntry): number[] {
    const { getRed, rules, state } = reinforceHelper;
    if (state.industryLevel < robot.line.need_reinforce_lev) return [];
    const build = getRed(robot.line.cost);
    if (!robot.unlock) return [build];
    const level = robot.levMax ? 0 : getRed(rules.levelCost(robot), robot);
    const star = robot.starMax ? 0 : getRed(rules.starCost(robot));
    return [build, level, star];
  }

  // ---- requests

  static getList(_message: object, callback?: (reply: NetReply) => void): void {
    askServer('game.reinforceHandler.getList', {}, (reply) => {
      const { industryLevel, industryExp = 0, reinforceList = [] } = reply.result;
      const robots = { industryLevel, industryExp, reinforceList };
      reinforceHelper.setWarOrderData(robots, reinforceHelper.state.selectRobot ?? undefined);
      reinforceHelper.changed();
      callback?.(reply);
    });
  }

  /** The robot is in the state before the callback runs. */
  static createRobot(
    { id }: Message<'game.reinforceHandler.createRobot'>,
    callback?: (reply: Reply<'createRobot'>, rise: IndustryRise | null) => void,
  ): void {
    requestOnce('game.reinforceHandler.createRobot', { id }, ({ reinforceList }, reply) => {
      const gained = reinforceHelper.rules.typeOf(id)?.reinforce_exp ?? 0;
      const rise = reinforceHelper.learn(gained);
      reinforceHelper.setWarOrderData({ reinforceList }, { id });
      reinforceHelper.changed();
      callback?.(reply, rise);
    });
  }

  /** The callback notes the new level: `setReinforceLevData`. */
  static upLevel({ id }: Message<'game.reinforceHandler.upLevel'>, callback?: (reply: Reply<'upLevel'>) => void): void {
    requestEach('game.reinforceHandler.upLevel', { id }, (_, reply) => {
      reinforceHelper.changed();
      callback?.(reply);
    });
  }

  /** The callback notes the new star: `setReinforceData`. */
  static upStar({ id }: Message<'game.reinforceHandler.upStar'>, callback?: (reply: Reply<'upStar'>) => void): void {
    requestOnce('game.reinforceHandler.upStar', { id }, (_, reply) => {
      reinforceHelper.changed();
      callback?.(reply);
    });
  }

  static itemCompose(
    message: Message<'game.bagHandler.itemCompose'>,
    callback?: (reply: NetReply<Result<'game.bagHandler.itemCompose'>>) => void,
  ): void {
    requestOnce('game.bagHandler.itemCompose', message, (_, reply) => callback?.(reply));
  }

  // ---- keeping the state

  /** Builds the list of robots anew; `keep` stays the chosen one. */
  static setWarOrderData(source: Robots, keep?: { id: number }): void {
    const { state } = reinforceHelper;
    Object.assign(state, source);
    state.robotArr = rowsOf(AppMain.Invoke.Config, 'reinforce_robot_make').map(reinforceHelper.entryOf);
    const asked = reinforceHelper.selectRobotObj ?? keep;
    const byId = (id?: number) => state.robotArr.find((robot) => robot.id === id);
    const chosen = asked ? byId(asked.id) : state.robotArr.find(({ levMax, starMax }) => !levMax || !starMax);
    const shown = chosen ?? byId(state.selectRobot?.id) ?? state.robotArr[0];
    if (shown) reinforceHelper.setSelecRobotData(shown);
  }

  private static entryOf(row: TableRow<'reinforce_robot_make'>): RobotEntry {
    const { rules, state } = reinforceHelper;
    const id = row.id;
    const built = state.reinforceList.find(({ reinforceId }) => reinforceId === id);
    const robot = { id, lev: built?.level ?? 0, star: built?.star ?? 1 };
    const entry: RobotEntry = {
      ...robot,
      idAlias: built?.idAlias ?? '',
      unlock: built !== undefined,
      line: row,
      levMax: built !== undefined && rules.isAtTopLevel(robot),
      starMax: built !== undefined && rules.isAtTopStar(robot),
      select: false,
      redArr: [],
    };
    entry.redArr = reinforceHelper.dotsOf(entry);
    return entry;
  }

  /** A robot has a new star, which gave the industry `gained` experience. By now another one may be the chosen one. */
  static setReinforceData(gained: number, id = reinforceHelper.state.selectRobot?.id): IndustryRise | null {
    const rise = reinforceHelper.learn(gained);
    reinforceHelper.raise(id, 'star');
    return rise;
  }

  /** A robot has a new level. */
  static setReinforceLevData(id = reinforceHelper.state.selectRobot?.id): void {
    reinforceHelper.raise(id, 'level');
  }

  private static raise(id: number | undefined, step: 'level' | 'star'): void {
    const { reinforceList, selectRobot } = reinforceHelper.state;
    const record = reinforceList.find(({ reinforceId }) => reinforceId === id);
    if (record) record[step]++;
    reinforceHelper.setWarOrderData({}, selectRobot ?? undefined);
  }

  private static learn(gained: number): IndustryRise | null {
    const { rules, state } = reinforceHelper;
    const nowLev = state.industryLevel;
    Object.assign(state, rules.industryAfter(state, gained));
    return state.industryLevel > nowLev ? { nowLev } : null;
  }

  private static changed(): void {
    ReminderProxy.changeValue(ReminderProfessionType.CarrierReinforce);
  }
}
