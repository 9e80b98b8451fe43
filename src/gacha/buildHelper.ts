/** Tabs of the build screen. */
export const buildEnmu = { pilotBuild: 4 } as const;

/** What others ask of the build screen before it opens. */
export class buildHelper {
  private static jumpBuildType = 0;

  /** The tab on which it opens next; 0 for its own choice. */
  static setJumpBuildType(tab: number): void {
    buildHelper.jumpBuildType = tab;
  }

  static getJumpBuildType(): number {
    return buildHelper.jumpBuildType;
  }
}
