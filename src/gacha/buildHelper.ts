import { NextMoment } from '../data/clock/NextMoment';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { lookUp } from '../net/lookUp';
import type { BuildData, ItemEntry, LastDraw, Message } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { serverListHelper } from '../net/serverListHelper';
import { ADVANCED, PoolRules, pilotPools } from './PoolRules';

/** Tabs of the build screen. */
export const buildEnmu = {
  advanceBuild: 0,
  attributeBuild: 1,
  firendBuild: 2,
  limitBuild: 3,
  pilotBuild: 4,
  wishBuild: 5,
} as const;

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

  /** `cb` gets the last draw that the server knows of. */
  static getMsg(cb?: (last: LastDraw) => void): void {
    lookUp('game.luckyDrawHandler.getMsg', {}, ({ drawData, last }) => {
      buildHelper.buildDatas = drawData;
      buildHelper.loginDay = AppMain.Invoke.userData.getUserInfo().loginDayCount ?? 0;
      markUnitPools();
      cb?.(last);
    });
  }

  static operation(msg: Message<'game.luckyDrawHandler.operation'>, cb: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.luckyDrawHandler.operation', msg, ({ data, rewards }) => {
      buildHelper.buildDatas[msg.id] = data;
      markUnitPools();
      Event.emit(EventKeyEnum.updateData);
      Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateBuildHero');
      ReminderProxy.changeValue(Kind.MainHeroStarUpByAllHeroIdAlias);
      if (pilotPools.includes(msg.id)) {
        const isNormal = msg.id === pilotPools[0];
        ReminderProxy.changeValue(isNormal ? Kind.BuildPilotNormal : Kind.BuildPilotAdvance);
        ReminderProxy.changeValue(isNormal ? Kind.BuildPilotTenNormal : Kind.BuildPilotTenAdvance);
        ReminderProxy.changeValue(Kind.PILOTBAG_ALLREMINDER);
        Event.emit(EventKeyEnum.BUILD_PILOTREFRESH);
      }
      cb(rewards);
    });
  }

  /** Sets the wish list of the advanced build. */
  static lucky(msg: Message<'game.luckyDrawHandler.lucky'>, cb: () => void): void {
    requestOnce('game.luckyDrawHandler.lucky', msg, ({ data }) => {
      buildHelper.buildDatas[msg.id] = data;
      cb();
    });
  }

  /** Sets the unit that a full blessing brings. */
  static blessing(msg: Message<'game.luckyDrawHandler.blessing'>, cb: () => void): void {
    requestOnce('game.luckyDrawHandler.blessing', msg, ({ data }) => {
      buildHelper.buildDatas[msg.id] = data;
      cb();
    });
  }

  // ---- state

  static getBuildDataById(id: number): BuildData {
    return buildHelper.buildDatas[id] ?? {};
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

  /** Everything that the chosen invitations may bring. */
  static getPilotData(): (ItemEntry & { isClickShowInfo: true })[] {
    const rows = AppMain.Invoke.Config.get('summonPilotReward')!;
    return rows
      .getRowsFromColName('id', pilotPools[buildHelper.pilotType])
      .map((row) => ({ ...row.item[0], isClickShowInfo: true }));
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
    const start = userData.getServerMoment().subtract(day - 1, 'day');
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
