import { orderBy } from 'es-toolkit';
import { NextMoment } from '../../data/clock/NextMoment';
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { type CrewUnit, crewUnit, pickCrew } from './crew';
import { type DispatchData, DispatchRules, type StartedMission } from './DispatchRules';

/** Missions that units are sent on: their state and requests. */
export class dispatchHelper {
  private static readonly state = new PushedState('dispatchData');
  /** The dots appear at the moment when a mission is done, and when there is energy for another. */
  private static readonly nextChange = new NextMoment(
    () => {
      const { rules } = dispatchHelper;
      const data = dispatchHelper.getDispatchData();
      const { eventList = [], processingList = [] } = data;
      const costs = eventList.map((id) => rules.mission(id)?.cost ?? 0);
      return [...processingList.map(({ endTime }) => endTime), ...costs.map((cost) => rules.timeOf(cost, data))];
    },
    () => ReminderProxy.changeValues([Kind.DispatchIsCanRed, Kind.DispatchIsReceiveRed]),
  );

  static get rules(): DispatchRules {
    return new DispatchRules(AppMain.Invoke.Config);
  }

  /** As of now: energy recovers by itself. */
  static getDispatchData(): DispatchData {
    const { record } = dispatchHelper.state;
    return record.level ? dispatchHelper.rules.at(record, AppMain.Invoke.userData.getServerTime()) : record;
  }

  static get energyItem(): number {
    return settingsOf(AppMain.Invoke.Config, 'dispatch_config').dispatch_item[0];
  }

  /** The cap of the intelligence points. */
  static GetDispatchIntelligence(): number {
    return dispatchHelper.rules.capOf(dispatchHelper.state.record);
  }

  /** How much more than the cap may be held for a while. */
  static GetDispatchTempIntelligence(): number {
    return dispatchHelper.rules.extraOf(dispatchHelper.state.record);
  }

  static mergePveFortData(delta: DispatchData): void {
    dispatchHelper.state.merge(delta);
    dispatchHelper.nextChange.watch();
  }

  // ---- requests; the callbacks run once they were granted

  /** Without a cost index it is a free refresh. */
  static flushEvent(done: () => void, costIndex?: number): void {
    requestOnce('game.dispatchHandler.flushEvent', { costIndex }, done);
  }

  static start(eventId: number, heroIds: string[], done: () => void): void {
    requestOnce('game.dispatchHandler.start', { eventId, heroIds }, done);
  }

  /** Claims one finished mission, or all of them. */
  static eventEnd(done: (rewards: ItemEntry[]) => void, eventId?: number): void {
    requestOnce('game.dispatchHandler.eventEnd', { eventId }, ({ rewards }) => done(rewards));
  }

  static upLevel(done: () => void): void {
    requestOnce('game.dispatchHandler.upLevel', {}, done);
  }

  // ---- what can be done

  static isFinished({ endTime }: StartedMission): boolean {
    return endTime <= AppMain.Invoke.userData.getServerTime();
  }

  /** Units that aren't out already. */
  static freeUnits(): CrewUnit[] {
    const { Config, heroData } = AppMain.Invoke;
    const { processingList = [] } = dispatchHelper.getDispatchData();
    const out = new Set(processingList.flatMap(({ heroIds = [] }) => heroIds));
    return Object.values(heroData.getMap(true))
      .filter(({ idAlias }) => !out.has(idAlias))
      .map((hero) => crewUnit(Config, hero));
  }

  /** Whether so many missions are out that another has to wait. */
  static isFull(): boolean {
    const { level, processingList = [] } = dispatchHelper.getDispatchData();
    return processingList.length >= (dispatchHelper.rules.level(level)?.crews ?? 0);
  }

  static canLevelUp(): boolean {
    const tasks = dispatchHelper.rules.level(dispatchHelper.getDispatchData().level)?.task ?? [];
    return tasks.length > 0 && tasks.every((id) => id <= 0 || AppMain.Invoke.taskData.isReachByTaskId(id));
  }

  /** The rarest mission that can begin now, with a crew for it. */
  static next(): { eventId: number; heroIds: string[] } | undefined {
    const { eventList = [], point = 0 } = dispatchHelper.getDispatchData();
    if (dispatchHelper.isFull()) return undefined;
    const units = dispatchHelper.freeUnits();
    const missions = eventList.flatMap((id) => dispatchHelper.rules.mission(id) ?? []);
    const rarestFirst = orderBy(missions, ['quality', 'id'], ['desc', 'asc']);
    for (const mission of rarestFirst) {
      const crew = mission.cost <= point ? pickCrew(mission, units) : [];
      if (crew.length) return { eventId: mission.id, heroIds: crew.map(({ idAlias }) => idAlias) };
    }
    return undefined;
  }

  // ---- red dots

  static registerReminder(): void {
    const energy = () => dispatchHelper.getDispatchData().point ?? 0;
    AppMain.Invoke.Bag.keptElsewhere.set(dispatchHelper.energyItem, energy);
    const whenOpen = (count: () => boolean) => () =>
      UnlockManager.getInstance().isUnlockByCfgId(Feature.dispatch) && count();
    ReminderProxy.registerCommand(
      Kind.DispatchIsCanRed,
      whenOpen(() => dispatchHelper.next() !== undefined),
    );
    ReminderProxy.registerCommand(
      Kind.DispatchIsReceiveRed,
      whenOpen(() => (dispatchHelper.getDispatchData().processingList ?? []).some(dispatchHelper.isFinished)),
    );
    ReminderProxy.registerCommand(Kind.DispatchIsLevelRed, whenOpen(dispatchHelper.canLevelUp));
  }
}
