import { clamp, once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { CampaignState, type MainLineInfo } from './CampaignState';

/** The campaign's state behind its card-stack screens, and the page at which the stack is open. */
export class principalLineData extends CampaignState {
  static readonly getInstance = once(() => new principalLineData());

  /** The threads of the chapter that the stack shows, a page for each. */
  chapterData: TableRow<'principal_chapter'>[] = [];
  /** The number of the page in front. */
  pageNum = 0;

  getPrincipalLineInfo(): MainLineInfo {
    return this.getMainLineInfo();
  }

  setPrincipalLineInfo(fields: MainLineInfo): void {
    this.setMainLineInfo(fields);
  }

  /** Opens the stack where the player stands, unless it is open. */
  getPageNumData(): void {
    if (this.chapterData.length) return;
    this.chapterData = AppMain.Invoke.PrincipalLineMgr.GetChapterAllInfo(this.getFocus().threadId);
    this.pageNum = this.getFocusPage();
  }

  resetPageNumData(): void {
    this.chapterData = [];
    this.pageNum = 0;
  }

  /** The page of the thread at which the player stands. */
  getFocusPage(): number {
    const { threadId } = this.getFocus();
    return Math.max(
      0,
      this.chapterData.findIndex((row) => row.id === threadId),
    );
  }

  /** As far as the chapter has pages. */
  turnTo(page: number): void {
    this.pageNum = clamp(page, 0, Math.max(0, this.chapterData.length - 1));
  }

  /** The stage to which the player's chapter belongs. */
  getPrinciPalLineChapterInfo(): number {
    const { PrincipalLineMgr } = AppMain.Invoke;
    const [chapter = 0] = PrincipalLineMgr.GetChapterLev(this.getMainLineInfo().threadId ?? 0) ?? [];
    return PrincipalLineMgr.stageOf(chapter);
  }
}
