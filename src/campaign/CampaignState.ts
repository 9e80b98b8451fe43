/** The campaign's state as the server keeps it; what the screens need more of joins it with them. */
export interface MainLineInfo {
  /** The current thread; missing until the state was fetched. */
  threadId?: number;
  /** Outcome of each played slot, keyed by thread id, "-" and slot. */
  recodeMap?: Record<string, number>;
  /** Renown by camp. */
  campMap?: Record<string, number>;
  /** The space-time gauge. */
  waveValue?: number;
  /** The chapter being replayed, -1 for none. */
  backChapterId?: number;
  backThreadId?: number;
  [field: string]: unknown;
}

/** One live copy of the campaign's state. */
export class CampaignState {
  private readonly info: MainLineInfo = {};
  private showsReplay = false;
  private mayStart = true;

  getMainLineInfo(): MainLineInfo {
    return this.info;
  }

  setMainLineInfo(fields: Partial<MainLineInfo>): void {
    Object.assign(this.info, fields);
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
