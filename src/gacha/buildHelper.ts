import { NextMoment } from '../data/clock/NextMoment';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { askServer, type Heard } from '../net/askServer';
import type { BuildData, ItemEntry, Message } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { serverListHelper } from '../net/serverListHelper';
import { ADVANCED, PoolRules, pilotPools } from './PoolRules';
import { poolRow } from './pools/poolRows';

/** Tabs of the build screen. */
export const buildEnmu = {
  advanceBuild: 0,
  attributeBuild: 1,
  firendBuild: 2,
  limitBuild: 3,
  pilotBuild: 4,
  wishBuild: 5,
} as const;

type ShownItem = ItemEntry & { isClickShowInfo: true };

/** How far the player is in the pools that are always there, and the requests to draw from them. */
export class buildHelper {
  private static buildDatas: Record<number, BuildData> = {};
  private static loginDay = 0;
  /** 0 the ordinary invitations, 1 those for aces. */
  private static pilotType = 0;
  /** The tab on which the build screen opens next; -1 for its own choice. */
  private static jumpBuildType = -1;
  private static buildPilotNormalFirst = true;
  private static buildPilotAdvanceFirst = true;

  // ---- requests

  static getMsg(cb?: Heard<'game.luckyDrawHandler.getMsg'>): void {
    askServer('game.luckyDrawHandler.getMsg', {}, (reply) => {
      buildHelper.buildDatas = reply.result.drawData;
      buildHelper.loginDay = AppMain.Invoke.userData.getUserInfo().loginDayCount ?? 0;
      markUnitPools();
      cb?.(reply);
    });
  }

  static operation(
    msg: Message<'game.luckyDrawHandler.operation'>,
    cb?: Heard<'game.luckyDrawHandler.operation'>,
  ): void {
    requestOnce('game.luckyDrawHandler.operation', msg, ({ data }, reply) => {
      buildHelper.setBuildDataById(msg.id, data);
      markUnitPools();
      Event.emit(EventKeyEnum.updateData);
      Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateBuildHero');
      if (pilotPools.includes(msg.id)) Event.emit(EventKeyEnum.BUILD_PILOTREFRESH);
      cb?.(reply);
    });
  }

  /** Sets the wish list of the advanced build. */
  static lucky(msg: Message<'game.luckyDrawHandler.lucky'>, cb?: Heard<'game.luckyDrawHandler.lucky'>): void {
    requestOnce('game.luckyDrawHandler.lucky', msg, ({ data }, reply) => {
      buildHelper.setBuildDataById(msg.id, data);
      cb?.(reply);
    });
  }

  /** Sets the unit that a full blessing brings. */
  static blessing(msg: Message<'game.luckyDrawHandler.blessing'>, cb?: Heard<'game.luckyDrawHandler.blessing'>): void {
    requestOnce('game.luckyDrawHandler.blessing', msg, ({ data }, reply) => {
      buildHelper.setBuildDataById(msg.id, data);
      cb?.(reply);
    });
  }

  // ---- state

  static getBuildDataById(id: number): BuildData {
    return buildHelper.buildDatas[id] ?? {};
  }

  static setBuildDataById(id: number, data: BuildData): void {
    buildHelper.buildDatas[id] = data;
  }

  static getLoginDay(): number {
    return buildHelper.loginDay;
  }

  static setPilotType(type: number): void {
    buildHelper.pilotType = type;
  }

  static getPilotType(): number {
    return buildHelper.pilotType;
  }

  static setJumpBuildType(tab: number): void {
    buildHelper.jumpBuildType = tab;
  }

  static getJumpBuildType(): number {
    return buildHelper.jumpBuildType;
  }

  static setBuildPilotNormalFirst(isFirst: boolean): void {
    buildHelper.buildPilotNormalFirst = isFirst;
  }

  static getBuildPilotNormalFirst(): boolean {
    return buildHelper.buildPilotNormalFirst;
  }

  static setBuildPilotAdvTenFirst(isFirst: boolean): void {
    buildHelper.buildPilotAdvanceFirst = isFirst;
  }

  static getBuildPilotAdvTenFirst(): boolean {
    return buildHelper.buildPilotAdvanceFirst;
  }

  // ---- pilots

  /** The first things that the chosen invitations may bring; 0 stands for all. */
  static getNormalPilotData(count = 4): ShownItem[] {
    const { summon_drop } = poolRow(pilotPools[buildHelper.pilotType]);
    const all = AppMain.Invoke.Bag.getRewardsByDropGroupId(summon_drop);
    return all.slice(0, count || all.length).map((item) => ({ ...item, isClickShowInfo: true }));
  }

  /** Everything that the chosen invitations may bring, and how likely it is, in percent. */
  static getPilotData(): (ShownItem & { per: number })[] {
    return rowsOf(AppMain.Invoke.Config, 'summonPilotReward', 'id', pilotPools[buildHelper.pilotType]).map(
      ({ item, per }) => ({ ...item[0], isClickShowInfo: true, per }),
    );
  }

  /** Who is in front today, and on which day of their span. */
  static getPilotByStepData(): { id: number; pilot: number; day: number } {
    const { Config } = AppMain.Invoke;
    return new PoolRules(Config).featuredPilot(serverListHelper.getOpenServerDay());
  }

  /** Month and day on which their span begins, then those of its end. */
  static getPilotByStepDataStr(): string[] {
    const { Config, userData } = AppMain.Invoke;
    const { id, day } = buildHelper.getPilotByStepData();
    const start = userData.getServerRefreshMoment().subtract(day - 1, 'day');
    const end = start.add(Config.getRowAttr('summonPilotUp', 'id', id, 'day') ?? 0, 'day');
    return [start, end].flatMap((date) => [String(date.month() + 1), String(date.date())]);
  }
}

const freeDraw = new NextMoment(
  () => [buildHelper.getBuildDataById(ADVANCED).freeTime ?? 0],
  () => ReminderProxy.changeValue(Kind.BuildHighFree),
);

function markUnitPools(): void {
  for (const kind of [Kind.BuildFirendEnable10, Kind.BuildHighFree, Kind.BuildHigh10])
    ReminderProxy.changeValue(kind, '');
  freeDraw.watch();
}
