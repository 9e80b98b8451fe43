import type { BattlingData } from '../../net/protocol';
import { sceneOf } from '../BattleSceneMapIdMgr';

/** The player's battles that run on in server time, one a scene at most. */
export class BattlingList {
  private static battles: BattlingData[] = [];
  private static unanswered: BattlingData | null = null;

  /** One whose settlement was asked for without an answer stays: asked again, the server gives it. */
  static setBattlingDataList(battles: BattlingData[]): void {
    const unanswered = BattlingList.unanswered;
    BattlingList.unanswered = null;
    BattlingList.battles = battles;
    if (unanswered && !BattlingList.isBattlingByScene(sceneOf(unanswered.mapId))) battles.push(unanswered);
  }

  static putBack(battle: BattlingData, isUnanswered: boolean): void {
    BattlingList.addBattlingData(battle);
    if (isUnanswered) BattlingList.unanswered = battle;
  }

  static getBattlingDataList(): BattlingData[] {
    return BattlingList.battles;
  }

  static addBattlingData(battle: BattlingData): void {
    BattlingList.delBattlingDataByScene(sceneOf(battle.mapId));
    BattlingList.battles.push(battle);
  }

  static delBattlingDataByMapId(mapId: string): void {
    BattlingList.battles = BattlingList.battles.filter((battle) => battle.mapId !== mapId);
  }

  static delBattlingDataByScene(scene: number): void {
    BattlingList.battles = BattlingList.battles.filter(({ mapId }) => sceneOf(mapId) !== scene);
  }

  static getBattlingDataByMapId(mapId: string): BattlingData | undefined {
    return BattlingList.battles.find((battle) => battle.mapId === mapId);
  }

  static isBattlingByMapId(mapId: string): boolean {
    return BattlingList.getBattlingDataByMapId(mapId) !== undefined;
  }

  static isBattlingByScene(scene: number): boolean {
    return BattlingList.getBattlingMapIdByScene(scene) !== '';
  }

  static getBattlingMapIdByScene(scene: number): string {
    return BattlingList.battles.find(({ mapId }) => sceneOf(mapId) === scene)?.mapId ?? '';
  }
}
