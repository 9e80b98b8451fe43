/*
 * Keeps the state of the research lab and answers what its screens ask: which workstations are
 * open, what is finished, what the next one needs. Changes come in through onResearchChange, which
 * merges them into the shared state; the reading methods work out their answers at each call, so
 * they need no refresh. Requests go out through requestOnce and do not touch that state
 * themselves. The red dots are tied to the same questions by registerReminder.
 */
import { TaskFamily } from '../../activity/tasks/TaskFamily';
import { NextMoment } from '../../data/clock/NextMoment';
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { workshopHelper } from '../../port/workshop/workshopHelper';
import { type Condition, type ResearchData, ResearchRules, type Work } from './ResearchRules';

/** The research lab: its state, "experimentData" of the player record, and its requests. */
export class reserchHelper {
  private static readonly state = new PushedState('experimentData');
  /** The dot appears at the moment when a research ends. */
  private static readonly nextEnd = new NextMoment(
    () => reserchHelper.getWorks().map(({ endTime }) => endTime),
    () => ReminderProxy.changeValue(Kind.ReserchComplete),
  );

  /**
   * Builds a new object at each access, so methods here that need it more than once take it into a
   * local first.
   */
  static get rules(): ResearchRules {
    return new ResearchRules(AppMain.Invoke.Config);
  }

  /** The open workstations. */
  static getWorks(): Work[] {
    return reserchHelper.rules.worksOf(reserchHelper.state.record);
  }

  /**
   * A research that has ended keeps its grade, so the grade tells it from an idle workstation,
   * whatever endTime that one carries. The method is handed bare to some and filter and must
   * therefore not use "this".
   */
  static isFinished({ grade, endTime }: Work): boolean {
    return grade > 0 && endTime <= AppMain.Invoke.userData.getServerTime();
  }

  /** In ms, on the station as it is now. */
  static durationOf(grade: number): number {
    return reserchHelper.rules.duration(grade, workshopHelper.getWorkShopInfo().level);
  }

  /** The tasks of the experiment plan: what can be claimed first, what was claimed last. */
  static getExperiments(): number[] {
    const { Config, taskData } = AppMain.Invoke;
    const rows = rowsOf(Config, 'task', 'sys_type', TaskFamily.experiment);
    const ids = rows.map((row) => row.id);
    // Lower ranks come first: 0 reached, 1 still under way, 2 claimed; equal ranks go by id.
    // Claimed is asked before reached, so a task that is both sinks to the end. With 1 claimed, 2
    // and 4 under way and 3 reached, the order is 3, 2, 4, 1.
    const rank = (id: number) => (taskData.isReceiveByTaskId(id) ? 2 : taskData.isReachByTaskId(id) ? 0 : 1);
    return ids.sort((a, b) => rank(a) - rank(b) || a - b);
  }

  /** What the next workstation asks for; nothing when all are open. */
  static getConditions(): Condition[] {
    const { taskData, userData } = AppMain.Invoke;
    const { rules } = reserchHelper;
    const next = reserchHelper.getWorks().length + 1;
    // With 3 open, next is 4. Once every workstation is open, next passes mostWorks and the list
    // is empty, which isAllMet takes as not met.
    if (next > rules.mostWorks) return [];
    // Counts claimed experiments only; one that is reached but not yet claimed does not help.
    const experiments = reserchHelper.getExperiments().filter((id) => taskData.isReceiveByTaskId(id)).length;
    return rules.conditions(next, { level: userData.getLevel(), experiments });
  }

  static onResearchChange(delta: ResearchData): void {
    // Merge first: nextEnd reads the end times through getWorks, so watching before the merge
    // would go by the old ones.
    reserchHelper.state.merge(delta);
    reserchHelper.nextEnd.watch();
  }

  // ---- requests; the callbacks run once they were granted

  static start(grade: number): void {
    requestOnce('game.researchHandler.start', { grade });
  }

  static startAll(grade: number): void {
    requestOnce('game.researchHandler.startAll', { grade });
  }

  /**
   * The slot counts from 1, as in reserchDetailsPrefab, not from 0 like the list of getWorks.
   */
  static finishNow(slot: number, done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.researchHandler.finishNow', { slot }, ({ rewards }) => done(rewards));
  }

  /** Collects from every workstation that has finished. */
  static receive(done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.researchHandler.receive', {}, ({ rewards }) => done(rewards));
  }

  static openSlot(done: () => void): void {
    requestOnce('game.researchHandler.openSlot', {}, done);
  }

  // ---- red dots

  static registerReminder(): void {
    // Wraps a test so that it runs only while the research feature is unlocked; until then the dot
    // stays off.
    const whenOpen = (count: () => boolean) => () =>
      UnlockManager.getInstance().isUnlockByCfgId(Feature.research) && count();
    // Read once and kept by the closures below, so taskData must be in place before the reminders
    // are registered.
    const { taskData } = AppMain.Invoke;
    const counts: [Kind, () => boolean][] = [
      [Kind.ReserchComplete, () => reserchHelper.getWorks().some(reserchHelper.isFinished)],
      [Kind.ReserchLock, () => isAllMet(reserchHelper.getConditions())],
      [Kind.ReserchCan, () => reserchHelper.canStart()],
      [Kind.ReserchTask, () => reserchHelper.getExperiments().some((id) => taskData.isEnableReceiveByTaskId(id))],
    ];
    for (const [kind, count] of counts) ReminderProxy.registerCommand(kind, whenOpen(count));
  }

  private static canStart(): boolean {
    const { Bag } = AppMain.Invoke;
    const { rules } = reserchHelper;
    // Needs both an idle workstation and one grade whose whole cost the bag covers. A finished one
    // does not count as idle until its grade is back at 0.
    return reserchHelper.getWorks().some(({ grade }) => !grade) && rules.grades.some((row) => Bag.covers(...row.cost));
  }
}

/**
 * The length test matters: every is true for an empty list, which would light the dot when there
 * is no workstation left to open.
 */
export const isAllMet = (conditions: Condition[]) => conditions.length > 0 && conditions.every(({ isMet }) => isMet);
