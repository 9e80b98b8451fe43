/*
 * Decides from the table "unlock" whether a feature is open, and tells the game when one opens. A
 * query checks the row against the player's current state, so it is right even before any event.
 * Beside that, the manager keeps the ids that were open last: a login replaces them silently,
 * while a change of the player's data compares them with the new ones. Ids that are new go out as
 * an event for the entries on screen and into a popup.
 */
import { isEqual, once } from 'es-toolkit';
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { PopupManager, PopupType } from '../../foundation/PopupManager';
import { serverListHelper } from '../../net/serverListHelper';

type UnlockPopup = Component & { setData(unlockIds: number[]): void };

/** What a row of the table "unlock" can ask for; an empty column asks for nothing. */
interface Condition {
  column: 'level' | 'chapter' | 'day' | 'vip';
  /**
   * `never` lets checks with different parameter types share one list; the caller casts the value.
   */
  isMet(needed: never): boolean;
}

const conditions: Condition[] = [
  { column: 'level', isMet: (level: number) => AppMain.Invoke.userData.getLevel() >= level },
  { column: 'chapter', isMet: isChapterFinished },
  { column: 'day', isMet: (day: number) => serverListHelper.getOpenServerDay() >= day },
  { column: 'vip', isMet: (vip: number) => AppMain.Invoke.userData.getVip().vip >= vip },
];

/** Which features are open to the player, and what the others wait for. */
export class UnlockManager {
  static readonly getInstance = once(() => new UnlockManager());

  /**
   * Serves only to find what is new; isUnlockByCfgId doesn't read it.
   */
  private openIds: number[] = [];

  /**
   * Config and the player's data must be in place before the first getInstance, as the rows are
   * checked here.
   */
  private constructor() {
    this.openIds = this.findOpenIds();
    Event.on(EventKeyEnum.login_succ, this.onLoginSucc, this);
    Event.on(EventKeyEnum.change_userData, this.announceNew, this);
  }

  /** A feature that the table doesn't name waits for nothing. */
  isUnlockByCfgId(unlockId: number): boolean {
    const row = this.row(unlockId);
    return !row || conditions.every((condition) => isMet(row, condition));
  }

  showUnlockTips(unlockId: number): void {
    const tips = this.getI18nUnlockTips(unlockId);
    if (tips) TooltipText.i18nShow(tips.string, tips.params);
  }

  /** The row's text; its parameters are the needed values, in the order of the columns. */
  getI18nUnlockTips(unlockId: number): { string: string; params: string[] } | null {
    const row = this.row(unlockId);
    if (!row) return null;
    // A 0 or an empty list drops out and a chapter pair is spread: level 5 with day 7 gives 5, 7,
    // and chapter [1, 2] gives 1, 2. Conditions already met are listed, too.
    const needed = conditions.flatMap(({ column }) => row[column] || []);
    return { string: row.text, params: needed.map(String) };
  }

  private row(unlockId: number): TableRow<'unlock'> | null {
    return AppMain.Invoke.Config.get('unlock')?.getRowFromColName('id', unlockId) ?? null;
  }

  private findOpenIds(): number[] {
    return rowsOf(AppMain.Invoke.Config, 'unlock')
      .filter((row) => conditions.every((condition) => isMet(row, condition)))
      .map((row) => row.id);
  }

  /**
   * What is open at login is no news, so nothing is announced.
   */
  private onLoginSucc(): void {
    this.openIds = this.findOpenIds();
  }

  private announceNew(): void {
    const open = this.findOpenIds();
    // Both lists are in table order, so comparing them in order is enough.
    if (isEqual(open, this.openIds)) return;
    const opened = open.filter((id) => !this.openIds.includes(id));
    // Stored before the event, so that a listener that changes the player's data doesn't announce
    // the same ids again. It is stored even if ids have only dropped out; they count as new when
    // they open again.
    this.openIds = open;
    if (!opened.length) return;
    Event.emit(EventKeyEnum.unlock_cfgids, opened);
    PopupManager.getInstance().addPopupList(PopupType.unlockPopup, (onDone) =>
      AppMain.Invoke.Loader.loadPrefab('public/prefabs/unlockPrefab', 'Canvas', (node) => {
        // The popup gets its ids before onDone hands the node over.
        node.getComponent<UnlockPopup>('unlockPrefab')?.setData(opened);
        onDone(node);
      }),
    );
  }
}

function isMet(row: TableRow<'unlock'>, { column, isMet }: Condition): boolean {
  const needed = row[column];
  // An empty list is truthy in JavaScript and needs its own test.
  const asksForNothing = Array.isArray(needed) ? !needed.length : !needed;
  // This isMet is the condition's own, which hides the function around it; it isn't a recursion.
  return asksForNothing || isMet(needed as never);
}

/**
 * For [1, 2], having finished level 1 of chapter 1 isn't enough, level 2 is, and so is any level
 * of chapter 2.
 */
function isChapterFinished([chapter, level]: [number, number]): boolean {
  const [finishedChapter, finishedLevel] = AppMain.Invoke.PrincipalLineMgr.GetFinishChapterLev();
  return finishedChapter > chapter || (finishedChapter === chapter && finishedLevel >= level);
}
