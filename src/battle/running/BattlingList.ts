import type { BattlingData } from '../../net/protocol';
import { sceneOf } from '../BattleSceneMapIdMgr';

/** The player's battles that run on in server time, one a scene at most. */
export class BattlingList {
  private static battles: BattlingData[] = [];
  /** Maps whose battle the server is just asked to end. */
  private static readonly ending = new Set<string>();

  /** The server may name one that is ending: its result shows once. */
  static setBattlingDataList(battles: BattlingData[]): void {
    BattlingList.battles = battles.filter(({ mapId }) => !BattlingList.ending.has(mapId));
  }

  /** Takes the battle off the list, also when the list comes anew meanwhile. */
  static async whileEnding<T>(mapId: string, end: () => Promise<T>): Promise<T> {
    BattlingList.ending.add(mapId);
    BattlingList.delBattlingDataByScene(sceneOf(mapId));
    return end().finally(() => BattlingList.ending.delete(mapId));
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
