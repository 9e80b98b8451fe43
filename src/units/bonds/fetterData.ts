import { once } from 'es-toolkit';

export interface FetterInfo {
  /** Bond to how many times it is active now. */
  starActiveCountMap?: Record<string, number>;
}

/** The bonds between owned unit types, as the server counts them. */
export class fetterData {
  static readonly getInstance = once(() => new fetterData());

  private info: FetterInfo = {};

  getFetterInfo(): FetterInfo {
    return this.info;
  }

  setFetterInfo(info: FetterInfo): void {
    this.info = info;
  }
}
