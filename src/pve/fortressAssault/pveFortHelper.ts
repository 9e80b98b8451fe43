import { chunk } from 'es-toolkit';
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { logger } from '../../foundation/tools/logger';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { ItemEntry, Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import {
  type CorridorProgress,
  clearedFloors,
  currentFloor,
  currentWave,
  isCleared,
  type PveFortData,
} from './corridors';

type WaveRow = TableRow<'fb_fort_floor'>;
type Enter = 'game.pveFortHandler.enter';
type Preview = 'game.pveFortHandler.beforeChallenge';
type Offer = 'game.pveFortHandler.getSkills';
type Choice = 'game.pveFortHandler.selectSkill';
type End = 'game.pveFortHandler.endChallenge';
type Sweep = 'game.pveFortHandler.sweep';

/** The fortress assault's state: "pveFortData" of the player record. A wave is named by its "fb_id". */
export class pveFortHelper {
  private static readonly state = new PushedState('pveFortData');
  /** A battle in the background waits for a supply; the choice is made by itself once the time is up. */
  private static choiceWaits = false;
  private static choiceTimer: ReturnType<typeof setTimeout> | undefined;

  static getPveFortData(): PveFortData {
    return pveFortHelper.state.record;
  }

  static mergePveFortData(delta: PveFortData): void {
    pveFortHelper.state.merge(delta);
  }

  static hubState(): Line[] {
    const { openType, layer } = pveHelper.getPveData(ENUM_PVE_TYPE.FORT) ?? {};
    const name = AppMain.Invoke.Config.getRowAttr('fb_fort_type', 'type', openType ?? 0, 'name', true);
    return name && layer ? [[name], ['3_pvePrefab1', [layer]]] : [];
  }

  // ---- the corridors

  static progressOf(corridor: number): CorridorProgress {
    return pveFortHelper.getPveFortData().progressMap?.[corridor] ?? {};
  }

  /** The first whose time has come. */
  static getCurOpenType(): number | undefined {
    const now = AppMain.Invoke.userData.getServerTime();
    const corridors = Object.entries(pveFortHelper.getPveFortData().progressMap ?? {});
    const open = corridors.find(([, { flushTime = 0 }]) => flushTime <= now);
    if (!open) logger.error('------------------------------pveFortHelper.getCurOpenType() is null.');
    return open && Number(open[0]);
  }

  static getCurFbId(corridor: number): number {
    return currentWave(pveFortHelper.getPveFortData(), corridor);
  }

  /** The corridor's next unfinished wave. */
  static getNextFbId(corridor: number): number | undefined {
    return pveFortHelper.progressOf(corridor).unfinishFbId;
  }

  static isCompleteAllByType(corridor: number): boolean {
    return isCleared(pveFortHelper.getPveFortData(), corridor);
  }

  static getCurFloorByType(corridor: number): number {
    return currentFloor(AppMain.Invoke.Config, pveFortHelper.getPveFortData(), corridor);
  }

  /** How many floors of a corridor are behind the player. */
  static getClearedFloors(corridor: number): number {
    return clearedFloors(AppMain.Invoke.Config, pveFortHelper.getPveFortData(), corridor);
  }

  static getCurWaveByType(corridor: number): number {
    return pveFortHelper.waveRow(pveFortHelper.getCurFbId(corridor))?.wave ?? 0;
  }

  /** The furthest wave reached: the one to beat. */
  static getHistoryMaxFbId(corridor: number): number {
    return (
      pveFortHelper.progressOf(corridor).maxFbId ??
      rowsOf(AppMain.Invoke.Config, 'fb_fort_floor', 'type', corridor)[0].fb_id
    );
  }

  /** The waves cleared on the current floor; of a cleared corridor all of its last one. */
  static getCurFloorFinishWaveByType(corridor: number): number {
    const wave = pveFortHelper.waveRow(pveFortHelper.getHistoryMaxFbId(corridor))?.wave ?? 1;
    return pveFortHelper.isCompleteAllByType(corridor) ? wave : wave - 1;
  }

  // ---- waves

  static waveRow(fbId = 0): WaveRow | null {
    return AppMain.Invoke.Config.get('fb_fort_floor')?.getRowFromColName('fb_id', fbId) ?? null;
  }

  static wavesOf(corridor: number, floor: number): WaveRow[] {
    const waves = rowsOf(AppMain.Invoke.Config, 'fb_fort_floor', 'type', corridor);
    return waves.filter((row) => row.floor === floor);
  }

  /** How many waves the floor of that wave has. */
  static getMaxWave(fbId: number): number {
    const { Config } = AppMain.Invoke;
    const row = pveFortHelper.waveRow(fbId);
    const settings = settingsOf(Config, 'fb_fort_config');
    const exceptions: number[] | undefined = settings[`type_${row?.type as 1 | 2 | 3 | 4}_wave_num`];
    if (!row || !exceptions) return 0;
    const [, exception] = chunk(exceptions, 2).find(([floor]) => floor === row.floor) ?? [];
    return exception ?? settings.wave_num[0];
  }

  // ---- supplies

  /** The supplies on board, in the order of their waves. */
  static supplies(): number[] {
    return Object.values(pveFortHelper.getPveFortData().skillMap ?? {}).flatMap(({ skillId }) => skillId || []);
  }

  /** Before some waves the player chooses a supply, once. */
  static offersSupplies(corridor: number): boolean {
    const wave = pveFortHelper.getNextFbId(corridor) ?? 0;
    if (pveFortHelper.getPveFortData().skillMap?.[wave]?.skillId) return false;
    return pveFortHelper.waveRow(wave)?.show_skill === 1;
  }

  /** Whether a battle in the background waits for the player to choose a supply. */
  static isBackSelectSkillTag(): boolean {
    return pveFortHelper.choiceWaits;
  }

  /** Once the time is up the choice is made by itself. Asked again, the time that runs goes on. */
  static addBackSelectSkillTag(choose: () => void): void {
    pveFortHelper.choiceWaits = true;
    pveFortHelper.choiceTimer ??= setTimeout(() => {
      pveFortHelper.choiceTimer = undefined;
      choose();
    }, settingsOf(AppMain.Invoke.Config, 'fb_fort_config').skill_choose_time[0] * 1000);
  }

  static clearBackSelectSkillTag(): void {
    clearTimeout(pveFortHelper.choiceTimer);
    pveFortHelper.choiceTimer = undefined;
    pveFortHelper.choiceWaits = false;
  }

  // ---- requests

  static enter(done: Heard<Enter>): void {
    askServer('game.pveFortHandler.enter', {}, done);
  }

  /** A look at both sides. */
  static beforeChallenge(message: Message<Preview>, done: Heard<Preview>, refused?: Refused<Preview>): void {
    askServer('game.pveFortHandler.beforeChallenge', message, done, refused);
  }

  static getSkills(message: Message<Offer>, done: Heard<Offer>): void {
    askServer('game.pveFortHandler.getSkills', message, done);
  }

  static selectSkill(message: Message<Choice>, done: Heard<Choice>): void {
    requestOnce('game.pveFortHandler.selectSkill', message, (_, reply) => {
      pveFortHelper.clearBackSelectSkillTag();
      done(reply);
    });
  }

  static endChallenge(message: Message<End>, ok: Heard<End>, fail: Refused<End>): void {
    const tell: Heard<End> = (reply) => {
      Event.emit(EventKeyEnum.REFRESH_PVEFORTRESSASSAULT);
      ok(reply);
    };
    askServer('game.pveFortHandler.endChallenge', message, tell, fail);
  }

  static sweep(message: Message<Sweep>, done: Heard<Sweep>): void {
    requestOnce('game.pveFortHandler.sweep', message, (_, reply) => done(reply));
  }

  // ---- sweeps

  static sweepsLeft(): number {
    const { sweepNum = 0 } = pveFortHelper.getPveFortData();
    return Math.max(0, pveFortHelper.sweepsADay() - sweepNum);
  }

  /** [3/3] */
  static sweepCount(): string {
    return `[${pveFortHelper.sweepsLeft()}/${pveFortHelper.sweepsADay()}]`;
  }

  private static sweepsADay(): number {
    return settingsOf(AppMain.Invoke.Config, 'fb_fort_config').single_count[0];
  }

  /** Floors up to this one can't be swept yet. */
  static sweepFloor(): number {
    return settingsOf(AppMain.Invoke.Config, 'fb_fort_config').sd_open_lev[0];
  }

  /** What a sweep brings. */
  static getCurHookItemsByType(corridor: number): ItemEntry[] {
    return pveFortHelper.waveRow(pveFortHelper.progressOf(corridor).lastFinishFbId)?.hook_items ?? [];
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.FortSweepNum, () => {
      if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.fortressAssault)) return false;
      if (!pveFortHelper.getPveFortData().progressMap || !pveFortHelper.sweepsLeft()) return false;
      const corridor = pveFortHelper.getCurOpenType();
      return corridor !== undefined && pveFortHelper.getCurFloorByType(corridor) > pveFortHelper.sweepFloor();
    });
  }
}
