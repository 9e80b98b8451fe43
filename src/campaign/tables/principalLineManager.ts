import { once, uniqBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { mainLineHelper } from '../state/mainLineHelper';
import { ThreadTable } from './ThreadTable';

export type ChapterRow = TableRow<'principal_renown_chapter'>;

/** What the campaign's card-stack screens ask of its tables. */
export class principalLineManager extends ThreadTable {
  static readonly getInstance = once(() => new principalLineManager(() => AppMain.Invoke.principalLineData));

  /** Every chapter of the story, the prologue first. */
  chapterRows(): ChapterRow[] {
    return rowsOf(AppMain.Invoke.Config, 'principal_renown_chapter');
  }

  /** The first chapter of each stage, which speaks for it. */
  stageRows(): ChapterRow[] {
    return uniqBy(this.chapterRows(), (row) => row.big_chapter);
  }

  /** The threads of the chapter to which one belongs. */
  GetChapterAllInfo(threadId: number): TableRow<'principal_chapter'>[] {
    const [chapter] = this.GetChapterLev(threadId) ?? [];
    return chapter === undefined ? [] : this.rowsOfChapter(chapter);
  }

  /** A language key with a place for a number. */
  GetChapterName(chapter: number, lev: number): string {
    return this.rowAt(chapter, lev)?.lev_name_default ?? '';
  }

  /** What is told of the thread: a language key. */
  GetChapterText(chapter: number, lev: number): string {
    return this.rowAt(chapter, lev)?.text_default ?? '';
  }

  /** The threads of every chapter of a stage. */
  getBigChaptersConfig(stage: number): TableRow<'principal_chapter'>[] {
    return this.chapterRows()
      .filter((row) => row.big_chapter === stage)
      .flatMap((row) => this.rowsOfChapter(row.chapter));
  }

  /** Whether it is a trigger event, and whether its trigger holds. */
  isChkTiggerEvent(eventId: number): [isTrigger: boolean, holds: boolean] {
    return [this.chkChapterIsTiggerEvent(eventId), this.chkChapterTiggerEvent(eventId)];
  }

  /** The recorded outcome of a slot; nothing when it wasn't played. */
  isChkFinishLayer(chapter: number, lev: number, slot: number): number | undefined {
    return AppMain.Invoke.principalLineData.getFocus().recodeMap[`${this.threadAt(chapter, lev)}-${slot}`];
  }

  /** Whether the player has all of a chapter behind him. */
  chkPrincipalLineChapterFinish(chapter: number): boolean {
    const last = this.rowsOfChapter(chapter).at(-1)?.id ?? Number.POSITIVE_INFINITY;
    const current = this.curThreadId();
    return current > last || (current === last && mainLineHelper.getMainLineChapterMaxInfos());
  }

  /** How far into a list of threads one of them lies, in whole percent. */
  percentAt(threadId: number, threads: TableRow<'principal_chapter'>[]): number {
    const at = threads.findIndex((row) => row.id === threadId);
    return Math.round((100 * Math.max(0, at)) / Math.max(1, threads.length));
  }
}
