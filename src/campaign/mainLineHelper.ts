/** The campaign map's part in the flow of the story. */
export class mainLineHelper {
  private static _bProgress = false;

  /** Whether an event is on its way: other popups wait for its end. */
  static isProgress(): boolean {
    return mainLineHelper._bProgress;
  }

  static setProgress(isRunning: boolean): void {
    mainLineHelper._bProgress = isRunning;
  }
}
