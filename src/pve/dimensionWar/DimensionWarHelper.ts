/*
 * Holds the run's state and is the way to the server for everything in it. Pushed changes come in
 * through mergePveFortData, and the getters read the record afresh on each call, so nothing here
 * has to be kept in step. The request methods don't write the state themselves; they pass the
 * reply to their callback. The reminder combines several of the getters into one answer.
 */
import { sortBy } from 'es-toolkit';
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { ItemEntry, Message, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import {
  beforeGate,
  type DimensionWarState,
  type DimensionWarUnit,
  type LentUnit,
  paidAt,
  type StopGoods,
  standsAt,
} from './runRules';

export type { DimensionWarUnit };

type Battle = 'game.planeHandler.battle';
type Finish = 'game.planeHandler.finish';
type PowerUp = 'game.planeHandler.powerUp';
type Invader = 'game.planeHandler.getBattleGeneral';

export type InvaderTeam = Result<Invader>['enemyUserData'];

/** The dimension war's state, and whatever is asked of the server in it. */
export class DimensionWarHelper {
  private static readonly state = new PushedState('planeData');

  static getDimensionWarData(): DimensionWarState {
    return DimensionWarHelper.state.record;
  }

  static mergePveFortData(delta: DimensionWarState): void {
    // Merged before the event goes out, so that listeners already read the new state.
    DimensionWarHelper.state.merge(delta);
    Event.emit(EventKeyEnum.DimensionWarUpdateMap);
  }

  // ---- units: all that the player has, as the run has left them, and those who are lent

  static getHeroList(): DimensionWarUnit[] {
    const { heroMap = {} } = DimensionWarHelper.state.record;
    // A unit can be in both maps, so the Set removes the second key. Lent units are only in
    // heroMap, and units the run hasn't touched only among the player's own.
    const keys = [...Object.keys(AppMain.Invoke.heroData.getMap(true)), ...Object.keys(heroMap)];
    return [...new Set(keys)].flatMap((key) => DimensionWarHelper.getHeroInfoByIdAlias(key) ?? []);
  }

  static getHeroInfoByIdAlias(idAlias: string): DimensionWarUnit | undefined {
    // Level, star and combat come from the player's own unit when there is one, but the damage
    // only from the run. An own unit of level 60 with a run entry of level 55 and hpRate 0.4 gives
    // level 60 and 0.4.
    const inRun = DimensionWarHelper.state.record.heroMap?.[idAlias];
    const own = AppMain.Invoke.heroData.getMap(true)[idAlias];
    const id = own?.id ?? inRun?.id;
    if (!id) return undefined;
    const { level = 1, syncLevel = 0, combat = 0, star = AppMain.Invoke.Card.GetStarById(id) } = own ?? inRun ?? {};
    // An own unit that the run has no entry for counts as whole. A hpRate of 0 survives the ??, so
    // a destroyed unit stays destroyed.
    return { id, idAlias, level, syncLevel, star, combat, hpRate: inRun?.hpRate ?? 1 };
  }

  /** 0 for a unit that isn't in the run. */
  static getHpRateByIdAlias(idAlias: string): number {
    return DimensionWarHelper.getHeroInfoByIdAlias(idAlias)?.hpRate ?? 0;
  }

  // ---- stops

  static stopRow(floor: number, index: number): TableRow<'dimensionWar_data'> | null {
    // Null comes back for a floor or index that the map lacks, and also when the table has no row
    // for the id.
    const id = DimensionWarHelper.getDimensionWarData().mapData?.[floor]?.[index];
    return id ? (AppMain.Invoke.Config.get('dimensionWar_data')?.getRowFromColName('id', id) ?? null) : null;
  }

  static GetStarRewardList(): TableRow<'dimensionWar_star'>[] {
    // Sorted from the fewest stars up, whatever the order of the table.
    return sortBy(rowsOf(AppMain.Invoke.Config, 'dimensionWar_star'), [(row) => row.star]);
  }

  /** What a stop pays on the difficulty of the run. */
  static GetBattleRewardList(rewards: ItemEntry[]): ItemEntry[] {
    return paidAt(AppMain.Invoke.Config, rewards, DimensionWarHelper.getDimensionWarData().difficulty);
  }

  static days(): number {
    // The setting is a list whose first entry counts. If it is missing, the result is NaN rather
    // than an error.
    const [days] = AppMain.Invoke.Config.getRowAttr('dimensionWar_config', 'name', 'planes_update_day', 'value') ?? [];
    return Number(days);
  }

  static nextReset(): number {
    // Works with the server's time, so a wrong clock on the device doesn't move the reset.
    return TimeTool.calendar.endOf(DimensionWarHelper.days(), AppMain.Invoke.userData.getServerTime());
  }

  static powerUpItem(): ItemEntry {
    const value = AppMain.Invoke.Config.getRowAttr(
      'dimensionWar_config',
      'name',
      'planes_forever_rock_itemid',
      'value',
    );
    // Takes the first entry of the list. Unlike days, this throws if the setting is missing.
    return (value as ItemEntry[])[0];
  }

  static isStrongEnoughFor(difficulty: number): boolean {
    // A difficulty without a power in the table needs 0, which leaves it open to everybody.
    const needed = AppMain.Invoke.Config.getRowAttr('dimensionWar_difficulty', 'difficulty', difficulty, 'power');
    return AppMain.Invoke.userData.getMaxCombat() >= (needed ?? 0);
  }

  // ---- requests

  static getList(callback: () => void): void {
    // The callback is given for success and refusal alike, so the caller goes on in both cases and
    // can't tell which it was.
    askServer('game.planeHandler.getList', {}, callback, callback);
  }

  static battleGeneralData(floor: number, index: number, callback: (invader: Result<Invader>) => void): void {
    askServer('game.planeHandler.getBattleGeneral', { floor, index }, ({ result }) => callback(result));
  }

  static support(floor: number, index: number, callback: (units: LentUnit[]) => void): void {
    askServer('game.planeHandler.getSupportList', { floor, index }, ({ result }) => callback(result.list));
  }

  static getShopList(floor: number, index: number, callback: (goods: StopGoods[]) => void): void {
    askServer('game.planeHandler.getShopList', { floor, index }, ({ result }) => callback(result.list));
  }

  static battle(message: Message<Battle>, ok: Heard<Battle>, fail: Refused<Battle>): void {
    askServer('game.planeHandler.battle', message, ok, fail);
  }

  /** Settles a battle, or repairs and revives when the map id is "0". */
  static finish(message: Message<Finish>, done: (result: Result<Finish>) => void, refused?: Refused<Finish>): void {
    // The two helpers answer differently: requestOnce passes the result itself, while askServer
    // passes the whole reply, from which the result has to be taken. The id is compared as the
    // text "0", so a number 0 would go the other way.
    if (message.mapId === '0') requestOnce('game.planeHandler.finish', message, done, refused);
    else askServer('game.planeHandler.finish', message, ({ result }) => done(result), refused);
  }

  static bigReward(callback: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.planeHandler.receiveBigReward', {}, ({ rewards }) => callback(rewards));
  }

  static dimensionWar(difficulty: number, callback?: () => void): void {
    requestOnce('game.planeHandler.selectDifficulty', { difficulty }, callback);
  }

  static powerUp(message: Message<PowerUp>, callback: Heard<PowerUp>): void {
    // The caller wants the whole reply, which requestOnce gives as its second argument.
    requestOnce('game.planeHandler.powerUp', message, (_, reply) => callback(reply));
  }

  // ---- the red dot: boxes and the gate that wait, and a map where the player hasn't been

  static isBoxReady(star: number): boolean {
    // A box is ready once its stars are reached and until it is listed as received. With starNum
    // 12 and starRewards [5], the box at 10 is ready, but those at 5 and 15 are not.
    const { starNum = 0, starRewards = [] } = DimensionWarHelper.getDimensionWarData();
    return starNum >= star && !starRewards.includes(star);
  }

  static isGateReady(): boolean {
    const run = DimensionWarHelper.getDimensionWarData();
    // The run has to stand on the last floor before the gate, with the big reward of this
    // difficulty not yet received. A run without a difficulty counts as 1.
    return standsAt(run).floor === beforeGate && !run.bigRewards?.includes(run.difficulty ?? 1);
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.DimensionWar, () => {
      // While the feature is locked nothing else is looked at, and the dot stays off.
      if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.dimensionWar)) return 0;
      const { season = 0 } = DimensionWarHelper.getDimensionWarData();
      const now = AppMain.Invoke.userData.getServerTime();
      // The player's season is older than the start of the current period, so the map has been
      // reset since. A missing season counts as 0 and is therefore new.
      const isNew = season < TimeTool.calendar.startOf(DimensionWarHelper.days(), now);
      const boxes = DimensionWarHelper.GetStarRewardList().map((row) => row.star);
      // isBoxReady can be passed bare because it names its class instead of using this, and it
      // ignores the index that some adds.
      return isNew || DimensionWarHelper.isGateReady() || boxes.some(DimensionWarHelper.isBoxReady);
    });
  }
}
