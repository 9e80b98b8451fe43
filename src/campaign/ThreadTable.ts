import { AppMain } from '../foundation/AppMain';

/** A thread's place in the story: its chapter (0 the prologue) and its position there. */
export type ChapterLev = [chapter: number, lev: number];

/** Reads the table of the campaign's threads, whose ids rise along the story. */
export class ThreadTable {
  GetChapterLev(threadId: number): ChapterLev | null {
    const row = AppMain.Invoke.Config.get('principal_chapter')?.getRowFromColName('id', threadId);
    return row ? [row.getValFromColName('chapter'), row.getValFromColName('lev')] : null;
  }

  /** The event in one of a thread's three slots, 0 for none. */
  GetEvent(threadId: number, slot: number): number {
    const row = AppMain.Invoke.Config.get('principal_chapter')?.getRowFromColName('id', threadId);
    return row?.getValFromColName(`event${slot === 1 || slot === 2 ? slot : 3}`)[0] ?? 0;
  }

  GetCurChapterLev(): ChapterLev | null {
    return this.GetChapterLev(this.curThreadId());
  }

  /** The last thread that the player has finished; chapter 0 before any. */
  GetFinishChapterLev(): ChapterLev {
    const current = this.curThreadId();
    let finished: ChapterLev = [0, 0];
    AppMain.Invoke.Config.forEachTable('principal_chapter', (row) => {
      if (row.getValFromColName('id') >= current) return false;
      finished = [row.getValFromColName('chapter'), row.getValFromColName('lev')];
      return true;
    });
    return finished;
  }

  private curThreadId(): number {
    return AppMain.Invoke.userData.getUserInfo().threadData?.threadId ?? 0;
  }
}
