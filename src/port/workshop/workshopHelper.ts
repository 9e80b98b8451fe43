/*
 * Holds the workshop's record and answers questions about production. WorkshopRules works the
 * answers out, from the record alone or from a station, which is a picture of this moment. Changes
 * come in through onWorkShopChange, which merges them and then tells the listeners; the request
 * methods do not write to the state themselves.
 */
import { Currency } from '../../data/bag/itemKinds';
import { PushedState } from '../../data/PushedState';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { minute } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, NetReply, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { type Station, type WorkShopInfo, WorkshopRules, wholeItems } from './WorkshopRules';

export type Collected = Required<NetReply<Result<'game.workShopHandler.receive'>>>;

/** The idle production of the space station: its state, "workShopData" of the player record, and its requests. */
export class workshopHelper {
  private static readonly state = new PushedState('workShopData');

  static get rules(): WorkshopRules {
    // Made anew on every access from the current Config, so take it once where several answers are
    // needed.
    return new WorkshopRules(AppMain.Invoke.Config);
  }

  /** What production depends on at this moment. */
  static get station(): Station {
    const { bagData, userData } = AppMain.Invoke;
    // The time is fixed when the station is built, so a station kept for later would stand still.
    return {
      info: workshopHelper.state.record,
      now: userData.getServerTime(),
      day: TimeTool.getLastDayServerRefreshTime(),
      week: TimeTool.getLastWeekServerRefreshTime(),
      privilegeTime: userData.getUserInfo().privilegeTime ?? 0,
      vip: userData.getVip().vip,
      unitOf: (idAlias) => bagData.getBagData().heroMap[idAlias],
    };
  }

  static getWorkShopInfo(): WorkShopInfo & { num: number; quickenLimit: number } {
    const { rules, station } = workshopHelper;
    // The record is spread first, so that the worked-out num and quickenLimit win over fields of
    // the same name in it.
    return { ...station.info, num: rules.quickened(station), quickenLimit: rules.quickenLimit(station) };
  }

  /** A minute's production. */
  static getResourcesSpeedList(): ItemEntry[] {
    return workshopHelper.rules.speeds(workshopHelper.station);
  }

  /** What waits to be collected. */
  static getCumulativeResourcesList(): ItemEntry[] {
    return wholeItems(workshopHelper.rules.made(workshopHelper.station));
  }

  /** In seconds. */
  static get_hook_max_time(): number {
    // The rules answer in ms, so callers that compare this with getIdleTime multiply by 1000
    // again.
    return workshopHelper.rules.mostTime(workshopHelper.state.record) / 1000;
  }

  /** For how long production has run, in ms. */
  static getIdleTime(): number {
    return workshopHelper.rules.idleTime(workshopHelper.station);
  }

  /** Until what it makes lifts the captain to the next level, in ms; 0 when that much waits there already. */
  static timeToNextLevel(): number {
    const rate = workshopHelper.getResourcesSpeedList().find(({ id }) => id === Currency.playerExp)?.num ?? 0;
    // Experience divided by the rate gives minutes: 600 needed at 20 a minute are 30 minutes, or
    // 1,800,000 ms. After 10 idle minutes 1,200,000 are left.
    const needed = (AppMain.Invoke.userData.getUpLevelNeedExp() / rate) * minute;
    return Math.max(0, needed - workshopHelper.getIdleTime());
  }

  static onWorkShopChange(delta: WorkShopInfo): void {
    // Merged before the events go out, because listeners read the state back from here.
    workshopHelper.state.merge(delta);
    Event.emit(EventKeyEnum.workshop_updateCumulativeResourcesList);
    Event.emit(EventKeyEnum.workshopSpeedUp_update);
  }

  // ---- requests; the callbacks run once they were granted

  static getList(done?: () => void): void {
    lookUp('game.workShopHandler.getList', {}, () => done?.());
  }

  static receive(done: (collected: Collected) => void): void {
    // The first argument is dropped, so done gets the reply alone.
    requestOnce('game.workShopHandler.receive', {}, (_, reply) => done(reply));
  }

  static quicken(done: (collected: Collected) => void): void {
    requestOnce('game.workShopHandler.quicken', {}, (_, reply) => done(reply));
  }

  static upStation(done: () => void): void {
    requestOnce('game.workShopHandler.upStation', {}, done);
  }

  static upFacility(id: number, done: () => void): void {
    requestOnce('game.workShopHandler.upFacility', { id }, done);
  }

  static setHeroes(id: number, heroIds: string[], done: () => void): void {
    requestOnce('game.workShopHandler.setHeroes', { id, heroIds }, done);
  }
}
