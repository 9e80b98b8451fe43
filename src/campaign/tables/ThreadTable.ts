import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import type { RowOf } from '../../foundation/config/tableTypes';
import type { ItemEntry } from '../../net/protocol';
import type { CampaignState } from '../state/CampaignState';
import { isStoryOver } from '../state/eventOutcome';
import { conditionHolds, hidesOthers } from './conditions';

/** A thread's place in the story: its chapter (0 the prologue) and its position there. */
export type ChapterLev = [chapter: number, lev: number];

const eventColumns = ['event1', 'event2', 'event3'] as const;

/** Reads the table of the campaign's threads, whose ids rise along the story. */
export class ThreadTable {
  /** `view` is the state by which it answers what depends on the player's past. */
  constructor(private readonly view: () => CampaignState) {}

  GetChapterLev(threadId: number): ChapterLev | null {
    const row = this.threadRow(threadId);
    return row ? [row.chapter, row.lev] : null;
  }

  /** The event in one of a thread's three slots, 0 for none. */
  GetEvent(threadId: number, slot: number): number {
    const column = eventColumns[slot - 1];
    return (column && this.threadRow(threadId)?.[column][0]) ?? 0;
  }

  GetCurChapterLev(): ChapterLev | null {
    return this.GetChapterLev(this.curThreadId());
  }

  /** The last thread that the player has finished; chapter 0 before any. */
  GetFinishChapterLev(): ChapterLev {
    const current = this.curThreadId();
    const isOver = isStoryOver();
    const threads = rowsOf(AppMain.Invoke.Config, 'principal_chapter');
    const finished = threads.findLast((row) => isOver || row.id < current);
    return finished ? [finished.chapter, finished.lev] : [0, 0];
  }

  /** The threads of a chapter, in their order. */
  rowsOfChapter(chapter: number): TableRow<'principal_chapter'>[] {
    return rowsOf(AppMain.Invoke.Config, 'principal_chapter', 'chapter', chapter);
  }

  /** As the player reads it. */
  GetChapterNameLevShow(chapter: number, lev: number): ChapterLev {
    return [chapter, this.rowAt(chapter, lev)?.lev_show ?? lev];
  }

  /** The same for a text, in which the prologue has its name instead of a number. */
  numberInText(chapter: number, lev: number): [chapter: number | string, lev: number] {
    const [shownChapter, shownLev] = this.GetChapterNameLevShow(chapter, lev);
    return [shownChapter || '<LAN>6_mainLine_10047</LAN>', shownLev];
  }

  chkChapterLastLev(chapter: number, lev: number): boolean {
    return this.rowsOfChapter(chapter).at(-1)?.lev === lev;
  }

  GetChapterLevReward(chapter: number, lev: number): ItemEntry[] {
    return this.rowAt(chapter, lev)?.reward ?? [];
  }

  /** By their numbers, as every view lists them. */
  GetChapterCamps(chapter: number): number[] {
    const camps = AppMain.Invoke.Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'camp_id', true);
    return [...(camps ?? [])].sort((a, b) => a - b);
  }

  /** A language key. */
  GetChapterCampName(camp: number): string {
    return AppMain.Invoke.Config.getRowAttr('principal_renown', 'camp_id', camp, 'camp_name', true) ?? '';
  }

  GetPrincipalRenownMax(): number {
    return this.setting('camp_renown_max');
  }

  /** What a camp thinks of the player: the word for it, and its place from 0 (cold) to 3. */
  GetRenownState(renown: number): [name: string, tier: number] {
    const tiers = this.settings.camp_renown_tiers;
    const tier = Math.max(0, tiers.filter((from) => renown >= from).length - 1);
    return [`renown_tier_${tier}`, tier];
  }

  /** The stage of the story that a chapter belongs to, from 1. */
  stageOf(chapter: number): number {
    return AppMain.Invoke.Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'big_chapter', true) ?? 0;
  }

  price(name: 'wave_repair_cost' | 'camp_donate_cost' | 'jump_inquiry_cost'): ItemEntry {
    return this.settings[name][0];
  }

  /** Whether an event may be offered. */
  chkChapterIsAllowJoin(eventId: number): boolean {
    const row = this.eventRow(eventId);
    return Boolean(
      row && this.holds(row.join_condition1, row.join_value1) && this.holds(row.join_condition2, row.join_value2),
    );
  }

  /** Such an event is there only while its trigger holds. */
  chkChapterIsTiggerEvent(eventId: number): boolean {
    return Boolean(this.eventRow(eventId)?.trigger_condition);
  }

  chkChapterTiggerEvent(eventId: number): boolean {
    const row = this.eventRow(eventId);
    return Boolean(row && this.holds(row.trigger_condition, row.trigger_value));
  }

  /** Whether the event was triggered in a way that hides those that weren't. */
  hidesOthers(eventId: number): boolean {
    const row = this.eventRow(eventId);
    const past = this.view().getPast();
    return Boolean(row && hidesOthers(row.trigger_condition, row.trigger_value, past));
  }

  /** Whether the server's random event may take the place of this one. */
  chkRandomEventAllow(eventId: number): boolean {
    const kind = this.eventRow(eventId)?.event_type ?? 0;
    return this.settings.wave_replace_event.some((one) => one === kind);
  }

  /** The first value of one of the campaign's settings. */
  setting(name: RowOf<'principal_config'>['name']): number {
    return Number(this.settings[name][0]);
  }

  private get settings() {
    return settingsOf(AppMain.Invoke.Config, 'principal_config');
  }

  protected threadRow(threadId: number): TableRow<'principal_chapter'> | null {
    return AppMain.Invoke.Config.get('principal_chapter')?.getRowFromColName('id', threadId) ?? null;
  }

  protected rowAt(chapter: number, lev: number): TableRow<'principal_chapter'> | undefined {
    return this.rowsOfChapter(chapter).find((row) => row.lev === lev);
  }

  protected eventRow(eventId: number): TableRow<'prcipal_event'> | null {
    return AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId) ?? null;
  }

  threadAt(chapter: number, lev: number): number | undefined {
    return this.rowAt(chapter, lev)?.id;
  }

  /** Whether the player's past meets a condition of an event. */
  holds(condition: number, value: number[]): boolean {
    return conditionHolds(condition, value, this.view().getPast(), (chapter, lev) => this.threadAt(chapter, lev));
  }

  protected curThreadId(): number {
    return AppMain.Invoke.userData.getUserInfo().threadData?.threadId ?? 0;
  }
}
