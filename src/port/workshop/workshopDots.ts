/*
 * Decides when the red dots of the workshop show. registerReminder gives ReminderProxy a condition
 * for each kind, and refresh has the kinds worked out again. That happens when the helper reports
 * a change, and through halfFull when idle time reaches half of its limit, a moment that comes by
 * the clock and not by a change of the record.
 */
import { range } from 'es-toolkit';
import { NextMoment } from '../../data/clock/NextMoment';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { candidatesFor, crewOf, levelOf } from '../station/crewOf';
import { workshopHelper } from './workshopHelper';

/**
 * The end is left out, so these are the facilities 1 to 5.
 */
const facilities = range(1, 6);
/** The dot of each facility, in their order. */
export const ofFacility = [
  Kind.WorkshopFacilitiesId1,
  Kind.WorkshopFacilitiesId2,
  Kind.WorkshopFacilitiesId3,
  Kind.WorkshopFacilitiesId4,
  Kind.WorkshopFacilitiesId5,
];
/**
 * refresh passes on just these, so a kind registered below has to stand here too.
 */
const kinds = [
  Kind.Workshop,
  Kind.WorkshopResources,
  Kind.WorkshopFreeSpeedUp,
  Kind.WorkshopUpgrade,
  Kind.WorkshopFacilitiesUpgrade,
  Kind.WorkshopFacilitiesIdAddHero,
  Kind.WorkshopFacilitiesIdPosAddHero,
  ...ofFacility,
];

/** Red dots of the workshop, the station and its facilities. */
export class workshopDots {
  /**
   * The server time at which idle time reaches half of the limit: with a half of 6 hours and 2
   * hours idle, that is 4 hours from now. Both functions read the state when they are called, not
   * when the class loads.
   */
  private static readonly halfFull = new NextMoment(
    () => [AppMain.Invoke.userData.getServerTime() + workshopDots.half - workshopHelper.getIdleTime()],
    () => workshopDots.refresh(),
  );

  static registerReminder(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, workshopDots.refresh, workshopDots);
    ReminderProxy.registerCommand(Kind.WorkshopResources, workshopDots.isHalfFull);
    ReminderProxy.registerCommand(Kind.WorkshopFreeSpeedUp, workshopDots.hasFreeSpeedUp);
    ReminderProxy.registerCommand(Kind.Workshop, () => workshopDots.isHalfFull() || workshopDots.hasFreeSpeedUp());
    ReminderProxy.registerCommand(Kind.WorkshopUpgrade, workshopDots.canUpgrade);
    // With a facility given, the answer is for that one; without, a single facility that can be
    // raised is enough.
    ReminderProxy.registerCommand(Kind.WorkshopFacilitiesUpgrade, (facility) =>
      facility ? workshopDots.canRaise(Number(facility)) : facilities.some(workshopDots.canRaise),
    );
    ReminderProxy.registerCommand(Kind.WorkshopFacilitiesIdAddHero, (facility) =>
      workshopDots.hasRoom(Number(facility)),
    );
    ReminderProxy.registerCommand(Kind.WorkshopFacilitiesIdPosAddHero, (which) => {
      // "2_1" means facility 2 and its second place, as places count from 0.
      const [facility, place] = String(which).split('_').map(Number);
      return !crewOf(facility)[place] && workshopDots.hasRoom(facility);
    });
    for (const [index, kind] of ofFacility.entries()) {
      // Facilities count from 1 and the list from 0, hence the added 1.
      ReminderProxy.registerCommand(kind, () => workshopDots.canRaise(index + 1) || workshopDots.hasRoom(index + 1));
    }
  }

  static refresh(): void {
    ReminderProxy.changeValues(kinds);
    // Without a receiveTime there is no start from which to time the half.
    if (workshopHelper.getWorkShopInfo().receiveTime) workshopDots.halfFull.watch();
  }

  private static get half(): number {
    return (workshopHelper.get_hook_max_time() * 1000) / 2;
  }

  private static isHalfFull(): boolean {
    return workshopHelper.getIdleTime() >= workshopDots.half;
  }

  private static hasFreeSpeedUp(): boolean {
    const { rules, station } = workshopHelper;
    const { receiveTime, num, quickenLimit } = workshopHelper.getWorkShopInfo();
    // An empty price list counts as free.
    return Boolean(receiveTime) && num < quickenLimit && !rules.quickenPrice(station).length;
  }

  private static canUpgrade(): boolean {
    const { Bag, userData } = AppMain.Invoke;
    const row = workshopHelper.rules.level(workshopHelper.getWorkShopInfo().level ?? 1);
    const cost = row?.cost ?? [];
    // The cost is also empty when there is no row for the level, so its length must be checked
    // before row is read.
    return cost.length > 0 && userData.getLevel() >= row!.limit_lev && Bag.covers(...cost);
  }

  private static canRaise(facility: number): boolean {
    const goal = workshopHelper.rules.goal(facility, levelOf(facility));
    return goal !== undefined && AppMain.Invoke.taskData.isReachByTaskId(goal);
  }

  /** A place is empty, and there is somebody for it. */
  private static hasRoom(facility: number): boolean {
    const crew = crewOf(facility);
    const helping = new Set(crew.map((hero) => hero?.idAlias));
    // Both are needed: with a place empty but each candidate already in this crew, the answer is
    // no.
    return crew.some((hero) => !hero) && candidatesFor(facility).some(({ idAlias }) => !helping.has(idAlias));
  }
}
