import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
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

  /** Every event of a thread, to look at. */
  getChapterAllEvents(threadId: number): EventSlotEntry[] {
    return everyEvent(threadId);
  }
}
