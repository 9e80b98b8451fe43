/*
 * Serves the pilot screens with requests, sorted lists, the current choice and the red dots. The
 * lists join the rows of the "pilot" table with the owned records in `pilotData`, which are found
 * under the key that `pilotKey` builds. The choice is static state shared by the screens: a list
 * of rows, an index into it and the id of a pilot who was asked for. The red dots combine the
 * rules of `PilotGrowth` with what the bag covers, and stay dark while the pilots' feature is
 * locked.
 */
import { orderBy, partition } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { Heard } from '../../net/askServer';
import type { ItemEntry, Message, PilotData } from '../../net/protocol';
import { requestEach } from '../../net/requestEach';
import { sends } from '../../net/requestOnce';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { pveSpaceTimeHelper } from '../../pve/rifts/pveSpaceTimeHelper';
import { pilotKey } from './pilotAttributes';
import type { PilotRecord } from './pilotData';
import { PilotGrowth } from './pilotGrowth';
import { featsOf, type PilotSpecialBonus, specialBonus } from './specialBonus';

export type PilotRow = TableRow<'pilot'>;

/** What screens show of a type of pilot. */
export interface PilotDisplayInfo {
  id: number;
  name: string;
  quality: number;
  max_star: number;
  skill: number;
  sound: string;
  sound_ex: string;
  /** Set for a pilot who is owned. */
  type?: 'jishi';
}

/**
 * The numbers are also the sorting order of `getpilotData`: free pilots come first, those not
 * recruited last.
 */
export const PilotStatus = { free: 0, aboard: 1, unknown: 2 } as const;

/** One who could board a unit. */
export interface PilotChoiceEntry {
  id: number;
  quality: number;
  unlock_cost: ItemEntry[];
  name: string;
  sound_ex: string;
  skill: number;
  max_star: number;
  /** Empty while they aren't recruited. */
  idAlias: string;
  /** The unit that they fly, empty for none. */
  heroIdAlias: string;
  status: (typeof PilotStatus)[keyof typeof PilotStatus];
}

/** Requests, lists, red dots and the choice of the pilot screen. */
export class pilotHelper {
  /**
   * An index into `allPilotDatas`, so it means something only as long as the list keeps its order.
   */
  private static pilotByIndex = 0;
  private static pilotById = 0;
  private static allPilotDatas: PilotRow[] = [];
  /** The last list of those who could board a unit. */
  static pilotDataArr: PilotChoiceEntry[] = [];

  /**
   * Made anew at each call; it holds nothing but the tables.
   */
  static growth(): PilotGrowth {
    return new PilotGrowth(AppMain.Invoke.Config);
  }

  // ---- requests; a refusal runs no callback, and what changed stands in the stores

  static readonly pilotUnlock = sends('game.pilotHandler.pilotUnlock');
  static readonly entryHero = sends('game.pilotHandler.entryHero');
  static readonly leaveHero = sends('game.pilotHandler.leaveHero');
  static readonly upgradeStar = sends('game.pilotHandler.upgradeStar');

  static upgradeLevel(
    message: Message<'game.pilotHandler.upgradeLevel'>,
    callback?: Heard<'game.pilotHandler.upgradeLevel'>,
  ): void {
    requestEach('game.pilotHandler.upgradeLevel', message, (_, reply) => callback?.(reply));
  }

  // ---- lists

  /** The owned ones first, the best of each group before the others. */
  static getAllPilotDatas(): PilotRow[] {
    // Takes in every row of the table, also those that `getpilotData` leaves out for their `show`.
    const rows = rowsOf(AppMain.Invoke.Config, 'pilot');
    const idOf = (row: PilotRow) => row.id;
    const isOwned = (row: PilotRow) => Boolean(pilotHelper.getPilotSerDataById(idOf(row)));
    // Equal qualities are settled by the lower id, which keeps the order steady.
    const best = (group: PilotRow[]) => orderBy(group, [(row) => row.quality, idOf], ['desc', 'asc']);
    return partition(rows, isOwned).flatMap(best);
  }

  /** Who could board that unit, the free ones first; not who flies it already. */
  static getpilotData(heroIdAlias: string): PilotChoiceEntry[] {
    const entries: PilotChoiceEntry[] = [];
    AppMain.Invoke.Config.forEachTable('pilot', (row) => {
      if (row.show <= 0) return;
      const pilot = pilotHelper.getPilotSerDataById(row.id);
      // The first test matters when the unit's alias is empty: without it, free pilots would match
      // that empty alias and drop out.
      if (pilot?.heroIdAlias && pilot.heroIdAlias === heroIdAlias) return;
      entries.push({
        ...row,
        idAlias: pilot?.idAlias ?? '',
        heroIdAlias: pilot?.heroIdAlias ?? '',
        status: !pilot ? PilotStatus.unknown : pilot.heroIdAlias ? PilotStatus.aboard : PilotStatus.free,
      });
    });
    // Status outweighs quality: a free pilot of quality 3 stands before one of quality 5 who is
    // aboard another unit. Among equals the higher id comes first, the reverse of
    // `getAllPilotDatas`.
    pilotHelper.pilotDataArr = orderBy(entries, ['status', 'quality', 'id'], ['asc', 'desc', 'desc']);
    return pilotHelper.pilotDataArr;
  }

  static getPilotDataById(id: number): PilotDisplayInfo | null {
    return AppMain.Invoke.Config.get('pilot')?.getRowFromColName('id', id) ?? null;
  }

  static getPilotDataByAliasId(idAlias: string): PilotDisplayInfo | null {
    // Expects the key of the owned map, such as "js_7", not the bare id 7.
    const pilot = AppMain.Invoke.pilotData.getMap(true)[idAlias];
    const info = pilot ? pilotHelper.getPilotDataById(pilot.id) : null;
    // The mark goes on a copy, because the info is the table's own row. Null when the pilot isn't
    // owned or has no row.
    return info && { ...info, type: 'jishi' };
  }

  static getPilotSerDataById(id: number): PilotRecord | undefined {
    return AppMain.Invoke.pilotData.getMap(true)[pilotKey(id)];
  }

  static getPilotSpecAdd(pilot: PilotData): PilotSpecialBonus {
    // The entries below the spread replace those of the same name from `featsOf`. Drill and
    // fortress go in as functions because their count depends on a sub mode or a corridor.
    return specialBonus(AppMain.Invoke.Config, pilot, {
      ...featsOf(AppMain.Invoke.userData.getUserInfo()),
      drillFloor: (subMode) => pveVirtualDrillHelper.getPveProgress(subMode),
      clearedFloors: (corridor) => pveFortHelper.getClearedFloors(corridor),
      riftStars: pveSpaceTimeHelper.getSerData().dunStarMap,
    });
  }

  // ---- the choice of the pilot screen

  /** Asks the pilot screen to begin with that pilot; 0 leaves the choice to it. */
  static setPilotById(id: number): void {
    pilotHelper.pilotById = id;
  }

  static getPilotById(): number {
    return pilotHelper.pilotById;
  }

  static setPilotByIndex(index: number): void {
    pilotHelper.pilotByIndex = index;
  }

  static getPilotByIndex(): number {
    return pilotHelper.pilotByIndex;
  }

  /**
   * Must be the same list, in the same order, as the one given to `setPilotByIndexNormal`;
   * otherwise `chosen` picks another pilot.
   */
  static setAllPilotsDatas(rows: PilotRow[]): void {
    pilotHelper.allPilotDatas = rows;
  }

  static getAllPilotsDatas(): PilotRow[] {
    return pilotHelper.allPilotDatas;
  }

  /** Who is chosen there, with their record once they are recruited. */
  static chosen(): { row: PilotRow; pilot: PilotRecord | undefined } {
    // With an empty list there is no row, and the record is then undefined too.
    const row = pilotHelper.allPilotDatas[pilotHelper.pilotByIndex];
    return { row, pilot: row && pilotHelper.getPilotSerDataById(row.id) };
  }

  /** The pilot who was asked for, else one who can be recruited now, else the first. */
  static setPilotByIndexNormal(rows: PilotRow[]): number {
    const asked = rows.findIndex((row) => row.id === pilotHelper.pilotById);
    // Looks for somebody not owned whose first cost entry the bag covers; an empty cost counts as
    // covered.
    const recruitable = rows.findIndex((row) => {
      const [first] = row.unlock_cost;
      return !pilotHelper.getPilotSerDataById(row.id) && (!first || AppMain.Invoke.Bag.covers(first));
    });
    // A search that finds nobody gives -1 and is passed over: with -1 and 4 the choice is 4, with
    // -1 and -1 it is 0. The closing 0 means that something is always found, even for an empty
    // list.
    pilotHelper.pilotByIndex = [asked, recruitable, 0].find((index) => index >= 0)!;
    return pilotHelper.pilotByIndex;
  }

  // ---- red dots

  static pilotBagUnLock(id: number): number {
    // An id without a row has no cost and gives no dot.
    const cost = AppMain.Invoke.Config.getRowAttr('pilot', 'id', id, 'unlock_cost');
    return dot(cost && AppMain.Invoke.Bag.covers(...cost));
  }

  static pilotBagUpgrade(idAlias: string): number {
    const pilot = AppMain.Invoke.pilotData.getMap(true)[idAlias];
    const growth = pilotHelper.growth();
    // The cap of the present stars is checked before the cost, so a pilot at the cap shows no dot
    // however full the bag is.
    return dot(pilot && growth.mayLevelUp(pilot) && AppMain.Invoke.Bag.covers(...growth.levelCost(pilot)));
  }

  static pilotBagUpStar(idAlias: string): number {
    const pilot = AppMain.Invoke.pilotData.getMap(true)[idAlias];
    const growth = pilotHelper.growth();
    // Ends at the last star row of the pilot, beyond which there is nothing to pay for.
    return dot(pilot && growth.mayStarUp(pilot) && AppMain.Invoke.Bag.covers(...growth.starCost(pilot)));
  }

  /**
   * Ties each kind of reminder to its check. The arguments are converted first, since recruiting
   * goes by the number of the pilot and raising by the key of the owned record.
   */
  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.PILOTBAG_UNLOCK, (id) => pilotHelper.pilotBagUnLock(Number(id)));
    ReminderProxy.registerCommand(Kind.PILOTBAG_UPGRADE, (idAlias) => pilotHelper.pilotBagUpgrade(String(idAlias)));
    ReminderProxy.registerCommand(Kind.PILOTBAG_UPSTAR, (idAlias) => pilotHelper.pilotBagUpStar(String(idAlias)));
    ReminderProxy.registerCommand(Kind.PILOTBAG_UPLEVUPSTARUNLOCK, (id) => {
      const pilot = pilotHelper.getPilotSerDataById(Number(id));
      // Somebody not owned can only be recruited, so level and stars are left out.
      if (!pilot) return pilotHelper.pilotBagUnLock(Number(id));
      // Gives 1 at most: once a level can be gained, the star isn't looked at.
      return pilotHelper.pilotBagUpgrade(pilot.idAlias) || pilotHelper.pilotBagUpStar(pilot.idAlias);
    });
    // Handed over as a bare function, which works because `countWays` names the class instead of
    // using `this`.
    ReminderProxy.registerCommand(Kind.PILOTBAG_ALLREMINDER, pilotHelper.countWays);
  }

  /** Whether somebody can be recruited, gain a level, gain a star. */
  private static countWays(): number {
    // Each way counts once, however many pilots it is open to, so the result runs from 0 to 3. Two
    // pilots ready for a level and one ready for a star give 2.
    const ids = pilotHelper.getAllPilotDatas().map((row) => row.id);
    const [known, unknown] = partition(ids, (id) => Boolean(pilotHelper.getPilotSerDataById(id)));
    // The checks for level and star look up by key, while the one for recruiting takes the id
    // itself.
    const keys = known.map(pilotKey);
    return (
      Number(unknown.some(pilotHelper.pilotBagUnLock)) +
      Number(keys.some(pilotHelper.pilotBagUpgrade)) +
      Number(keys.some(pilotHelper.pilotBagUpStar))
    );
  }
}

/**
 * The last step of all three checks: a missing pilot or cost arrives as undefined or null and
 * becomes 0, and so does a ready one while the feature is locked.
 */
function dot(isReady: boolean | null | undefined): number {
  return Number(Boolean(isReady) && UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots));
}
