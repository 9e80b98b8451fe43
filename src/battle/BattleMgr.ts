/** The scene whose battle stands on the stage. */
export class BattleMgr {
  private static playingScene: number | null = null;

  static setPlayingBattleScene(scene: number | null): void {
    BattleMgr.playingScene = scene;
  }

  static getPlayingBattleScene(): number | null {
    return BattleMgr.playingScene;
  }

  static isPlayingBattle(): boolean {
    return BattleMgr.playingScene !== null;
  }
}
