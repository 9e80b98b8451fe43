/**
 * The update of scripts and assets by manifest, which the shell of a native app carries out. A page is always the newest
 * version of itself.
 */
export class hotManager {
  /** The update is turned off for this install. */
  static bCloseHot = false;

  constructor(
    private readonly manifest: string,
    private readonly onStart: () => void,
    private readonly onProgress: (fraction: number) => void,
    private readonly onFail: () => void,
    private readonly onDone: (updated: boolean) => void,
  ) {}

  static backAndCloseHot(): void {
    hotManager.bCloseHot = true;
  }

  checkHot(): void {
    const { hotUpdate } = globalThis as { hotUpdate?: NativeHotUpdate };
    if (!hotUpdate) {
      this.onDone(false);
      return;
    }
    hotUpdate.run(this.manifest, {
      onStart: this.onStart,
      onProgress: this.onProgress,
      onFail: this.onFail,
      onDone: this.onDone,
    });
  }

  retryHot(): void {
    this.checkHot();
  }
}

/** What the app's shell puts into the page. */
interface NativeHotUpdate {
  run(
    manifest: string,
    reports: {
      onStart: () => void;
      onProgress: (fraction: number) => void;
      onFail: () => void;
      onDone: (updated: boolean) => void;
    },
  ): void;
}
