import { AppMain } from '../foundation/AppMain';

/** Buff types of this class belong to a side, not to a unit. */
const areaBuffClass = 5;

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

  static isAreaBuffByBuffId(buffId: number): boolean {
    const { Config } = AppMain.Invoke;
    const type = Config.getRowAttr('skillBuff', 'id', buffId, 'type', true);
    return type !== null && Config.getRowAttr('skillBuffType', 'id', type, 'type', true) === areaBuffClass;
  }
}
