import type { Dayjs } from 'dayjs';
import { once, sumBy } from 'es-toolkit';
import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import { TimeTool } from '../foundation/tools/TimeTool';
import type { SocketAddress } from '../net/connection/socketClient';
import type { MonthlyCard, UserInfo } from '../net/protocol';
import type { HeroRecord } from '../units/power/HeroCalculator';
import { ServerClock } from './clock/ServerClock';
import { momentAt } from './clock/serverMoment';
import { mergeData } from './mergeData';
import { strongest } from './strongest';
import { vipRight } from './vipRight';

const CLIENT_SAVE_ID = 'clientSaveId';
/** Keys of the record that no server sends. */
const ofTheClient = ['userId', 'originalUserStep'];

/** One level's part of an experience bar that fills from an old state to the current one. */
export interface LevelStep {
  level: number;
  levelExp: number;
  levelExpTotal: number;
  /** 0 to 1; an end of 1 completes the level. */
  progressStart: number;
  progressEnd: number;
}

/** The player record, the server's clock and the session's ids. */
export class userData {
  static readonly getInstance = once(() => new userData());

  private readonly userInfo: UserInfo = {};
  private uid = '';
  private gameId: number | string = 0;
  private connector: SocketAddress | null = null;
  private readonly clock = new ServerClock();
  private utcOffset = -new Date().getTimezoneOffset();

  // ---- the record

  /** The live record: several callers write into it. */
  getUserInfo(): UserInfo {
    return this.userInfo;
  }

  /**
   * Merges the given keys into the record. The login's record (`isDelta` false) is whole: each of its keys replaces the
   * old value, so that nothing lost while the player was away stays, and another player's record begins empty.
   */
  setUserInfo(record: Partial<UserInfo>, isDelta = true): void {
    if (!isDelta) this.dropOld(record);
    mergeData(this.userInfo, record);
  }

  /** Before a new login's record: what isn't in it any more is gone. What the client alone writes stays. */
  forgetRecord(): void {
    for (const key of Object.keys(this.userInfo)) {
      if (!ofTheClient.includes(key)) delete this.userInfo[key as keyof UserInfo];
    }
  }

  private dropOld(record: Partial<UserInfo>): void {
    const isOther = record.userId !== undefined && record.userId !== this.userInfo.userId;
    for (const key of Object.keys(isOther ? this.userInfo : record)) delete this.userInfo[key as keyof UserInfo];
  }

  getUid(): string {
    return this.uid;
  }

  setUid(uid: string): void {
    this.uid = uid;
  }

  /** The server that the player is on. */
  getGameId(): number | string {
    return this.gameId;
  }

  setGameId(gameId: number | string): void {
    this.gameId = gameId;
  }

  getCurConnectorInfo(): SocketAddress | null {
    return this.connector;
  }

  setCurConnectorInfo(connector: SocketAddress): void {
    this.connector = connector;
  }

  /** Tells installs apart in error reports from before a login. */
  getClientSaveId(): string {
    const saved = StorageEx.getString(CLIENT_SAVE_ID);
    if (saved) return saved;
    const id = `${device.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
    StorageEx.set(CLIENT_SAVE_ID, id);
    return id;
  }

  // ---- the server's clock

  getServerTime(): number {
    return this.clock.now();
  }

  setServerTime(time: number): void {
    this.clock.set(time);
  }

  /** In minutes. */
  getServerUtcOffset(): number {
    return this.utcOffset;
  }

  setServerUtcOffset(minutes: number): void {
    this.utcOffset = minutes;
  }

  getServerMoment(): Dayjs {
    return this.getServerMomentBy(this.getServerTime());
  }

  getServerMomentBy(time: number): Dayjs {
    return momentAt(time, this.utcOffset);
  }

  /** Moved back by the refresh hour, so that its calendar day is the game day. */
  getServerRefreshMoment(): Dayjs {
    return this.getServerRefreshMomentBy(this.getServerTime());
  }

  getServerRefreshMomentBy(time: number): Dayjs {
    return this.getServerMomentBy(time).subtract(AppMain.Invoke.refreshTimeDelay, 'hour');
  }

  /** An activity's date list (year, month 1 to 12, day, hour, minute) in server ms. */
  getActivityTime([year, month = 1, day = 1, hour = 0, minute = 0]: number[]): number {
    return Date.UTC(year, month - 1, day, hour, minute) - this.utcOffset * 60_000;
  }

  /** Game days since the role was created, the day of its creation being the first. */
  getCreateUserDays(): number {
    const { createTime } = this.userInfo;
    return createTime ? Math.floor(TimeTool.getDayDifferenceByRefresh(createTime, this.getServerTime())) + 1 : 0;
  }

  // ---- level

  getLevel(): number {
    return this.userInfo.level ?? 0;
  }

  getCurLevelProgress(): number {
    const needed = this.getExpmaxByLevel(this.getLevel());
    return needed > 0 ? progress(this.userInfo.levelExp ?? 0, needed) : 1;
  }

  /** The experience that completes the level; 0 at the top level. */
  getExpmaxByLevel(level: number): number {
    return AppMain.Invoke.Config.getRowAttr('playerLevel', 'lev', level, 'exp', true) ?? 0;
  }

  getUpLevelNeedExp(): number {
    return Math.max(0, this.getExpmaxByLevel(this.getLevel()) - (this.userInfo.levelExp ?? 0));
  }

  /** The way from an earlier level and experience to the current ones, one step a level. */
  getUpgradeInfoByLastLevel(lastLevel: number, lastLevelExp: number) {
    const level = this.getLevel();
    const levelExp = this.userInfo.levelExp ?? 0;
    const upgradeList: LevelStep[] = [];
    for (let step = Math.min(lastLevel, level); step <= level; step++) {
      const total = this.getExpmaxByLevel(step);
      const isLast = step === level;
      upgradeList.push({
        level: step,
        levelExp: isLast ? levelExp : total,
        levelExpTotal: total,
        progressStart: step === lastLevel ? progress(lastLevelExp, total) : 0,
        // Screens take an end of 1 for a level gained; the top level may be full without one.
        progressEnd: isLast ? Math.min(progress(levelExp, total), 0.999) : 1,
      });
    }
    return { lastLevel, lastLevelExp, lastLevelExpTotal: this.getExpmaxByLevel(lastLevel), upgradeList };
  }

  // ---- VIP, cards and privileges

  getVip(): { vip: number; vipExp: number } {
    return { vip: this.userInfo.vip ?? 0, vipExp: this.userInfo.vipExp ?? 0 };
  }

  getVipRightValue(right: number): number {
    return vipRight(AppMain.Invoke.Config, this.getVip().vip, right);
  }

  is15DayPrivilegeTime(): boolean {
    return (this.userInfo.privilegeTime ?? 0) > this.getServerTime();
  }

  getCardDataInfo(card: 1 | 2): MonthlyCard | undefined {
    return this.userInfo.cardData?.find(({ id }) => id === card);
  }

  // ---- units

  getHeroBagNum(): number {
    return AppMain.Invoke.bagData.getBagData().heroBagNum;
  }

  getPlayerTotalCombat(): number {
    return sumBy(this.getPlayerTotalHeros(), (hero) => hero.combat ?? 0);
  }

  /** The units whose combat power makes the player's total, live. */
  getPlayerTotalHeros(): HeroRecord[] {
    return strongest(AppMain.Invoke.heroData.getDatas(true));
  }

  getMaxCombat(): number {
    return Math.max(this.userInfo.combat ?? 0, this.getPlayerTotalCombat());
  }
}

function progress(exp: number, total: number): number {
  return total > 0 ? Math.min(1, Math.max(0, exp / total)) : 0;
}
