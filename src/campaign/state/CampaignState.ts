import type { StoryPast } from '../tables/conditions';
import type { ChapterLev } from '../tables/ThreadTable';

/** Events that the server put in the place of others, by slot. */
type EventsBySlot = Record<string, number>;

/** The campaign's state as the server keeps it. Fields that begin with "back" tell of the replay of a chapter. */
export interface MainLineInfo {
  /** The current thread; missing until the state was fetched. */
  threadId?: number;
  threadPro?: ChapterLev;
  /** Outcome of each played slot, keyed by thread id, "-" and slot. */
  recodeMap?: Record<string, number>;
  randomEvent?: EventsBySlot;
  /** The events of threads already passed. */
  randomEventExt?: Record<string, EventsBySlot>;
  /** Renown by camp. */
  campMap?: Record<string, number>;
  /** The space-time gauge. */
  waveValue?: number;
  /** -1 for none. */
  backChapterId?: number;
  backThreadId?: number;
  backThreadPro?: ChapterLev;
  backRecodeMap?: Record<string, number>;
  backRandomEvent?: EventsBySlot;
  backCount?: number;
  /** The interrogation that is under way. */
  torture?: { whether?: number };
}

/** Where the player stands in what the screens show: the story, or the replay of a chapter. */
interface CampaignFocus {
  threadId: number;
  recodeMap: Record<string, number>;
  randomEvent: EventsBySlot;
}

/** One live copy of the campaign's state. */
export class CampaignState {
  private readonly info: MainLineInfo = {};
  private showsReplay = false;
  private mayStart = true;

  getMainLineInfo(): MainLineInfo {
    return this.info;
  }

  setMainLineInfo(fields: MainLineInfo): void {
    Object.assign(this.info, fields);
  }

  getFocus(isReplay = this.showsReplay): CampaignFocus {
    const { info } = this;
    const [threadId = 0, recodeMap = {}, randomEvent = {}] = isReplay
      ? [info.backThreadId, info.backRecodeMap, info.backRandomEvent]
      : [info.threadId, info.recodeMap, info.randomEvent];
    return { threadId, recodeMap, randomEvent };
  }

  /** Those that stood in for others in a thread, by slot; of threads that were passed the server remembers them. */
  getRandomEvents(threadId: number, isReplay = this.showsReplay): EventsBySlot {
    const focus = this.getFocus(isReplay);
    return focus.threadId === threadId ? focus.randomEvent : (this.info.randomEventExt?.[threadId] ?? {});
  }

  /** What events ask for. A replay remembers its chapter as it is played this time. */
  getPast(): StoryPast {
    const { campMap, recodeMap, backChapterId = -1, backRecodeMap = {} } = this.info;
    const replay = { chapter: backChapterId, recodeMap: backRecodeMap };
    return { campMap, recodeMap, ...(this.showsReplay && { replay }) };
  }

  /** Whether the campaign's screens show the replay of a chapter instead of the story. */
  getBackChapterState(): boolean {
    return this.showsReplay;
  }

  setBackChapterState(shows: boolean): void {
    this.showsReplay = shows;
  }

  /** False from the start of an event until it has ended. */
  getStartWayAllowState(): boolean {
    return this.mayStart;
  }

  setStartWayAllowState(may: boolean): void {
    this.mayStart = may;
  }
}
