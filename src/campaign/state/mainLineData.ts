import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { type EventSlotEntry, everyEvent } from '../events/eventSlots';
import type { ChapterLev } from '../tables/ThreadTable';
import { CampaignState } from './CampaignState';

/** The campaign's state behind its map screens. */
export class mainLineData extends CampaignState {
  static readonly getInstance = once(() => new mainLineData());

  GetChapterLev(threadId: number): ChapterLev | null {
    return AppMain.Invoke.MainLineManager.GetChapterLev(threadId);
  }

  GetCurChapterLev(): ChapterLev | null {
    return this.GetChapterLev(this.getMainLineInfo().threadId ?? 0);
  }

  /** The chapter where the player stands in the story. */
  getMainLineChapterInfo(): number {
    return this.GetCurChapterLev()?.[0] ?? 0;
  }

  /** The story's chapters in their order; the prologue isn't among them. */
  getSmallChapterConfig(): { cfg: TableRow<'principal_renown_chapter'> }[] {
    return rowsOf(AppMain.Invoke.Config, 'principal_renown_chapter')
      .filter((cfg) => cfg.chapter > 0)
      .map((cfg) => ({ cfg }));
  }

  /** Every event of a thread, to look at. */
  getChapterAllEvents(threadId: number): EventSlotEntry[] {
    return everyEvent(threadId);
  }
}
