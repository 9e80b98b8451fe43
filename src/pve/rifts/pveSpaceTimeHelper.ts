/*
 * Keeps the player's record of the space-time rifts and answers what screens ask about it: areas,
 * levels, goals, sweeps, star boxes and red dots. Server changes are merged into one pushed
 * record, and events then tell the listeners to read again. The answers are worked out anew from
 * that record, the config tables and the functions of riftRules, so there is no second copy to
 * keep in step. Besides the record, the class holds the area on show and whether the rifts have
 * been looked at. The dots are counted by callbacks that registerReminder hands to ReminderProxy.
 */
import { keyBy } from 'es-toolkit';
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { type ReminderParam, ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { Line } from '../../home/items/rewards/claimRow';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import {
  barrierTo,
  boxStars,
  isGoalMet,
  levelAt,
  type RiftData,
  type RiftLevel,
  reachedIn,
  type StarProgressMap,
  starsOfChapter,
  sweepsADay,
  sweptLevel,
  unitsFor,
} from './riftRules';

/** An area of the rifts with the stars that the player has in it. */
export interface SpaceTimeChapter {
  chapter_id: number;
  star: number;
  /** It is the one on show. */
  open: boolean;
  data: RiftData;
}

type Start = 'game.spaceTimeHandler.battleStart';
type End = 'game.spaceTimeHandler.battleEnd';
type Box = 'game.spaceTimeHandler.receiveChapterStarReward';

const kinds = [Kind.PVESPACETIME, Kind.PVESPACETIMEREWARDS, Kind.PVESPACETIMEFINDSTAR, Kind.PVESPACETIMEQUICKREWARDS];

/** The space-time rifts' state: "pveRiftData" of the player record. */
export class pveSpaceTimeHelper {
  /** Until the player has looked at the rifts, a dot tells that a level waits. */
  private static isFirstEnter = true;
  /**
   * The area on show, numbered from 1. It decides which entry of getPveSpaceTimeData is open, so
   * set it before reading them.
   */
  private static chapterIndex = 1;

  private static readonly state = new PushedState('pveRiftData');

  static getSerData(): RiftData {
    return pveSpaceTimeHelper.state.record;
  }

  /**
   * Merges first and emits after, so that a listener that reads the record at once finds the new
   * values.
   */
  static mergePveFortData(delta: RiftData): void {
    pveSpaceTimeHelper.state.merge(delta);
    Event.emit(EventKeyEnum.REFRESH_PVEST);
    Event.emit(EventKeyEnum.ACTIVITY_SPACE_CHALLENGE);
  }

  /**
   * Reads the entry that pveHelper holds, not the pushed record, and gives no lines while chapter
   * or level is missing or 0. With 5 sweeps a day and 2 used, the second line says 3.
   */
  static hubState(): Line[] {
    const { chapterId, lev, sweepCount = 0 } = pveHelper.getPveData(ENUM_PVE_TYPE.PLANE) ?? {};
    if (!chapterId || !lev) return [];
    return [
      ['4_SPACE12', [chapterId, lev]],
      ['4_SPACE5', [pveSpaceTimeHelper.sweepsToday() - sweepCount]],
    ];
  }

  // ---- battles

  static battleStart(message: Message<Start>, ok: Heard<Start>, fail: Refused<Start>): void {
    askServer('game.spaceTimeHandler.battleStart', message, ok, fail);
  }

  static battleEnd(message: Message<End>, ok: Heard<End>, fail: Refused<End>): void {
    askServer('game.spaceTimeHandler.battleEnd', message, ok, fail);
  }

  // ---- areas and levels

  static getPveSpaceTimeData(): SpaceTimeChapter[] {
    const data = pveSpaceTimeHelper.getSerData();
    // The table has a row for each star box, so an area's id can come up repeatedly; the Set keeps
    // one of each in table order.
    const chapters = rowsOf(AppMain.Invoke.Config, 'fb_cracks_chapter').map((row) => row.chapter_id);
    return [...new Set(chapters)].map((chapter_id) => ({
      chapter_id,
      data,
      star: data.chapterStarMap?.[chapter_id] ?? 0,
      open: chapter_id === pveSpaceTimeHelper.chapterIndex,
    }));
  }

  static level(chapter: number, lev: number): RiftLevel {
    // Callers must pass a chapter and level that the table has; the assertion doesn't check it.
    return levelAt(AppMain.Invoke.Config, chapter, lev)!;
  }

  static levelsOf(chapter: number): RiftLevel[] {
    return rowsOf(AppMain.Invoke.Config, 'fb_cracks_lev', 'chapter_id', chapter);
  }

  static barrier(level: RiftLevel): Line | undefined {
    return barrierTo(level, pveSpaceTimeHelper.getSerData(), AppMain.Invoke.userData.getLevel());
  }

  /** The goals of a level that were met so far. */
  static goalsMet(level: RiftLevel): number[] {
    return pveSpaceTimeHelper.getSerData().dunMap?.[level.dun_id] ?? [];
  }

  /** What the player looks at: nothing while that is the furthest level, wherever it may move. */
  static getChapterId(): [chapter: number | null, lev: number | null] {
    return [Constants.PveSTChapterId, Constants.PveSTLevId];
  }

  static setChapterId(chapter: number | null, lev: number | null): void {
    Constants.PveSTChapterId = chapter;
    Constants.PveSTLevId = lev;
  }

  static getChapterIndex(): number {
    return pveSpaceTimeHelper.chapterIndex;
  }

  static setChapterIndex(chapter: number): void {
    pveSpaceTimeHelper.chapterIndex = chapter;
  }

  /**
   * Forgets the noted level and ends the first look. The dots are counted last, since levelWaits
   * reads isFirstEnter.
   */
  static clear(): void {
    pveSpaceTimeHelper.setChapterId(null, null);
    pveSpaceTimeHelper.isFirstEnter = false;
    pveSpaceTimeHelper.countDots();
  }

  // ---- goals

  static isReachCondition(goal: number, progress: StarProgressMap): boolean {
    return isGoalMet(AppMain.Invoke.Config, goal, progress);
  }

  /** What quick fill takes first, so that the goal is met. */
  static getRaceAndJobPriority(goal: number) {
    const { camps, roles } = unitsFor(AppMain.Invoke.Config, goal);
    return { race_priority: camps, job_priority: roles, race_max_priority: [], job_max_priority: [] };
  }

  // ---- sweeps

  static sweepsToday(): number {
    return sweepsADay(AppMain.Invoke.Config);
  }

  static sweepsLeft(): number {
    // Stops at 0: with 5 a day, 3 used gives 2, and 6 used gives 0 rather than -1.
    return Math.max(0, pveSpaceTimeHelper.sweepsToday() - (pveSpaceTimeHelper.getSerData().sweepCount ?? 0));
  }

  /** [3/5] */
  static sweepCount(): string {
    return `[${pveSpaceTimeHelper.sweepsLeft()}/${pveSpaceTimeHelper.sweepsToday()}]`;
  }

  static sweepStars(): number {
    return settingsOf(AppMain.Invoke.Config, 'fb_cracks_config').sweep_star[0];
  }

  /** All levels, by their ids. */
  static getPveSpaceTimeSweepData(): Record<number, RiftLevel> {
    return keyBy(rowsOf(AppMain.Invoke.Config, 'fb_cracks_lev'), ({ dun_id }) => dun_id);
  }

  /** The level that a sweep repeats, if there is one. */
  static sweepTarget(): RiftLevel | undefined {
    const level = sweptLevel(pveSpaceTimeHelper.getSerData(), pveSpaceTimeHelper.sweepStars());
    // The swept level comes as a dun_id, which is the key of the map; a missing or 0 id means no
    // target.
    return level ? pveSpaceTimeHelper.getPveSpaceTimeSweepData()[level] : undefined;
  }

  static getSweepDataRed(): number {
    return pveSpaceTimeHelper.sweepTarget() ? pveSpaceTimeHelper.sweepsLeft() : 0;
  }

  // ---- boxes

  static boxesOf(chapter: number): TableRow<'fb_cracks_chapter'>[] {
    return rowsOf(AppMain.Invoke.Config, 'fb_cracks_chapter', 'chapter_id', chapter);
  }

  /**
   * Checks the record of taken boxes first, since the stars stay after a claim and would still say
   * ready. With 12 stars, box 10 is ready until it is recorded as taken, and box 15 is open, which
   * here means not reached yet.
   */
  static boxState(chapter: number, stars: number): 'open' | 'ready' | 'taken' {
    const { chapterStarMap, chapterStarRewardRecordMap } = pveSpaceTimeHelper.getSerData();
    if (chapterStarRewardRecordMap?.[chapter]?.[stars]) return 'taken';
    return (chapterStarMap?.[chapter] ?? 0) >= stars ? 'ready' : 'open';
  }

  static chapterStarReward(message: Message<Box>, done: Heard<Box>): void {
    requestOnce('game.spaceTimeHandler.receiveChapterStarReward', message, (_, reply) => done(reply));
  }

  static boxesToOpen(chapter: number): number {
    // Goes by boxStars, not by the table's rows, so both must hold the same thresholds for the dot
    // to match the boxes.
    return boxStars.filter((stars) => pveSpaceTimeHelper.boxState(chapter, stars) === 'ready').length;
  }

  // ---- areas that still lack stars

  static findStarChapter(): SpaceTimeChapter | undefined {
    // The furthest area is left out, even if it lacks stars; of the earlier ones the first in
    // table order wins.
    const [furthest] = reachedIn(pveSpaceTimeHelper.getSerData());
    return pveSpaceTimeHelper
      .getPveSpaceTimeData()
      .find(({ star, chapter_id }) => star < starsOfChapter && chapter_id < furthest);
  }

  /**
   * The day count is part of the key, so a mark from an earlier day isn't found and the dot can
   * come back.
   */
  private static get findStarKey(): string {
    const { userData } = AppMain.Invoke;
    return `${userData.getUserInfo().userId}${userData.getCreateUserDays()}pvespacefindstar`;
  }

  static getFindStarRed(): boolean {
    return Boolean(pveSpaceTimeHelper.findStarChapter()) && !StorageEx.getString(pveSpaceTimeHelper.findStarKey);
  }

  /** Once a day is enough. */
  static markFindStar(): void {
    if (!StorageEx.getString(pveSpaceTimeHelper.findStarKey)) StorageEx.set(pveSpaceTimeHelper.findStarKey, '1');
    ReminderProxy.changeValue(Kind.PVESPACETIMEFINDSTAR);
  }

  // ---- red dots

  private static countDots(): void {
    ReminderProxy.changeValues(kinds);
  }

  private static levelWaits(): boolean {
    // The dot needs all three: the rifts not yet looked at, no goal of the furthest level met, and
    // nothing that bars it.
    const level = pveSpaceTimeHelper.level(...reachedIn(pveSpaceTimeHelper.getSerData()));
    const isNew = pveSpaceTimeHelper.goalsMet(level).length === 0;
    return pveSpaceTimeHelper.isFirstEnter && isNew && !pveSpaceTimeHelper.barrier(level);
  }

  static registerReminder(): void {
    const helper = pveSpaceTimeHelper;
    // The count runs after the unlock check, so a locked feature shows no dot. Some counts are
    // passed as bare methods, which works because they name the class and don't use this.
    const whenOpen = (kind: Kind, count: (param?: ReminderParam) => number | boolean) =>
      ReminderProxy.registerCommand(
        kind,
        (param) => UnlockManager.getInstance().isUnlockByCfgId(Feature.rifts) && count(param),
      );
    whenOpen(Kind.PVESPACETIME, helper.levelWaits);
    // With an area's id the dot speaks for that area; without one, any area with a box to open
    // lights it.
    whenOpen(Kind.PVESPACETIMEREWARDS, (chapter) =>
      helper
        .getPveSpaceTimeData()
        .some(({ chapter_id }) => (!chapter || chapter === chapter_id) && helper.boxesToOpen(chapter_id) > 0),
    );
    whenOpen(Kind.PVESPACETIMEFINDSTAR, helper.getFindStarRed);
    whenOpen(Kind.PVESPACETIMEQUICKREWARDS, helper.getSweepDataRed);
  }
}
