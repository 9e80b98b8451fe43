/*
 * Answers questions about the virtual drills from the player's record and the config tables, and
 * sends the requests to join, leave and collect. Each question reads the record anew, so an answer
 * is as fresh as the last merge, and a merge also passes the new progress to the hub and emits an
 * event. Progress means the floor to fight next, so the floors already cleared are that number
 * minus one. The red dots are built on the same questions.
 */
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { type ReminderParam, ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { pveHelper } from '../pveHelper';
import { type DrillData, drillsADay, floorReached, isDrillOpen, isDrillUnlocked, openToAll } from './drills';

type Join = 'game.virtualDrillHandler.join';
type Exit = 'game.virtualDrillHandler.exit';
type Reward = 'game.virtualDrillHandler.receiveLayerReward';

/** The drill of before still waits for its end; the server has to close it first. */
const drillStillRuns = 5301;

/** The virtual drill's state: "virtualDrillData" of the player record. */
export class pveVirtualDrillHelper {
  /** Until the player has looked at the drills, a dot tells that a floor is within reach. */
  static isFirstEnter = true;

  private static readonly state = new PushedState('virtualDrillData');

  /**
   * Without battle data this is an empty object, so a lookup by drill type gives undefined and the
   * methods below fall back to no rewards and no fights.
   */
  static getBattleData(): DrillData {
    return pveVirtualDrillHelper.state.record.battleData ?? {};
  }

  /**
   * The merge has to come first: the progress sent to the hub is read back from the merged record.
   * With floor 8 to fight next, the hub is told 7.
   */
  static mergeBattleData(delta: { battleData?: DrillData }): void {
    pveVirtualDrillHelper.state.merge(delta);
    pveHelper.setVirtualDrillProgress(pveVirtualDrillHelper.getPveProgress(openToAll) - 1);
    Event.emit(EventKeyEnum.progress_virtual_drill_level);
  }

  static hubState(): Line[] {
    const name = AppMain.Invoke.Config.getRowAttr('Virtual_drill_type', 'type', openToAll, 'short_name') ?? '';
    return [[name], ['3_pvePrefab1', [pveHelper.getVirtualDrillProgress()]]];
  }

  // ---- one drill

  /** The floor to fight next. */
  static getPveProgress(type: number): number {
    return floorReached(pveVirtualDrillHelper.getBattleData(), type);
  }

  /**
   * Keyed by floor; a drill without a record gives an empty map, so no floor counts as claimed.
   */
  static getRewardRecordsByType(type: number): Record<string, number> {
    return pveVirtualDrillHelper.getBattleData()[type]?.rewardMap ?? {};
  }

  static isReceiveReward(type: number, floor: number): boolean {
    return Boolean(pveVirtualDrillHelper.getRewardRecordsByType(type)[floor]);
  }

  static isUnlockByPveSubType(type: number): boolean {
    return isDrillUnlocked(AppMain.Invoke.Config, pveVirtualDrillHelper.getBattleData(), type);
  }

  /**
   * The weekday comes from the server's refresh moment; isoWeekday counts from 1 for Monday to 7
   * for Sunday.
   */
  static isOpenByPveSubType(type: number): boolean {
    const { Config, userData } = AppMain.Invoke;
    return isDrillOpen(Config, type, userData.getServerRefreshMoment().isoWeekday());
  }

  static getChallengeNum(type: number): number {
    return pveVirtualDrillHelper.getBattleData()[type]?.challengeNum ?? 0;
  }

  static getChallengeTotal(type: number): number {
    return drillsADay(AppMain.Invoke.Config, type);
  }

  /**
   * A total of 0 stands for any number of fights, not for none.
   */
  static isLimitChallengeNum(type: number): boolean {
    return pveVirtualDrillHelper.getChallengeTotal(type) !== 0;
  }

  /**
   * With a total of 3, two fights used leave the drill playable and three do not; a total of 0
   * skips the count.
   */
  static isHaveChallengeNum(type: number): boolean {
    const total = pveVirtualDrillHelper.getChallengeTotal(type);
    return !total || pveVirtualDrillHelper.getChallengeNum(type) < total;
  }

  /**
   * Null when the table or the row is not there, for instance for a floor past the last.
   */
  static floorRow(type: number, floor: number): TableRow<'Virtual_drill_floor'> | null {
    return AppMain.Invoke.Config.get('Virtual_drill_floor')?.getRowFrom2ColName('type', type, 'floor', floor) ?? null;
  }

  static isEnableNextChallenge(type: number, floor: number): boolean {
    const row = pveVirtualDrillHelper.floorRow(type, floor);
    return Boolean(row?.fb_id) && pveVirtualDrillHelper.isHaveChallengeNum(type);
  }

  // ---- requests

  static join(message: Message<Join>, ok: Heard<Join>, fail: Refused<Join>): void {
    // When an old drill still runs, the exit goes out with the same message, but the join is not
    // sent again. The caller's fail is told in either case, so another try is up to the caller.
    const refused: Refused<Join> = (reply) => {
      if (reply.code === drillStillRuns) pveVirtualDrillHelper.exit(message);
      fail(reply);
    };
    askServer('game.virtualDrillHandler.join', message, ok, refused, true);
  }

  static exit(message: Message<Exit>, ok?: Heard<Exit>, fail?: Refused<Exit>): void {
    // The event goes out before the caller's ok, and also when no ok was passed, as in the exit
    // that join sends.
    const tell: Heard<Exit> = (reply) => {
      Event.emit(EventKeyEnum.pveVirtualDrill_updateUI);
      ok?.(reply);
    };
    askServer('game.virtualDrillHandler.exit', message, tell, fail);
  }

  static receiveLayerReward(message: Message<Reward>, done: Heard<Reward>): void {
    requestOnce('game.virtualDrillHandler.receiveLayerReward', message, (_, reply) => {
      Event.emit(EventKeyEnum.VirtualDrill_receiveRewardSucc);
      done(reply);
    });
  }

  // ---- red dots

  static registerReminder(): void {
    // These are functions so that the unlock and the table are read whenever a dot is asked for,
    // not once at registration.
    const isOpen = () => UnlockManager.getInstance().isUnlockByCfgId(Feature.drill);
    const types = () => rowsOf(AppMain.Invoke.Config, 'Virtual_drill_type').map((row) => row.type);
    // Turns a test of one drill into a dot command: with a type it tests that drill, without one
    // it is true as soon as some drill fits.
    const some = (fits: (type: number) => boolean) => (type?: ReminderParam) =>
      isOpen() && (type ? fits(Number(type)) : types().some(fits));
    const waits = some(hasRewardToClaim);
    ReminderProxy.registerCommand(Kind.PveVirtualDrillReward, waits);
    // A missing type must be refused here, or the tab's dot would answer for all drills together.
    ReminderProxy.registerCommand(Kind.PveVirtualDrillRewardByType, (type) => Boolean(type) && waits(type));
    const reach = some(hasFloorWithinReach);
    ReminderProxy.registerCommand(
      Kind.PveVirtualDrillCombat,
      (type) => pveVirtualDrillHelper.isFirstEnter && reach(type),
    );
  }
}

function hasRewardToClaim(type: number): boolean {
  // With floor 6 to fight next, 5 are cleared: a reward at floor 5 waits until it is claimed, one
  // at floor 10 does not yet count.
  const cleared = pveVirtualDrillHelper.getPveProgress(type) - 1;
  return rowsOf(AppMain.Invoke.Config, 'Virtual_drill_floor_reward', 'type', type).some((row) => {
    const floor = row.floor;
    return floor <= cleared && !pveVirtualDrillHelper.isReceiveReward(type, floor);
  });
}

function hasFloorWithinReach(type: number): boolean {
  // Taking the static methods off the class works because they name the class instead of using
  // "this".
  const { getPveProgress, floorRow, isUnlockByPveSubType, isOpenByPveSubType, isHaveChallengeNum } =
    pveVirtualDrillHelper;
  // Past the last floor there is no row and so no power, which ends in false.
  const power = floorRow(type, getPveProgress(type))?.power;
  if (!power || power > AppMain.Invoke.userData.getPlayerTotalCombat()) return false;
  return isUnlockByPveSubType(type) && isOpenByPveSubType(type) && isHaveChallengeNum(type);
}
