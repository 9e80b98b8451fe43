import type { BATTLE_SCENE } from './BattleGNS';
import { type ModeRules, modeRules } from './modeRules';

/** What a map id tells. A field that is missing in it reads as NaN. */
export interface MapIdInfo {
  battleScene: number;
  bPVP: boolean;
  bPVE: boolean;
  /** `back`: the replay of a passed chapter. */
  mainInfo?: { threadId: number; id: number; back: boolean };
  qualifyingInfo?: { group: number; rank: number };
  riftInfo?: { id: number; floorId: number; index: number };
  pveInfo?: { pveSubType?: number; pveFloor: number };
  fortInfo?: { pveSubType: number; fbId: number };
  guildAdvInfo?: { enemyId: number; difficulty: number; xy: [x: number, y: number] };
  guildBossInfo?: { bossId: number };
  activityBossInfo?: { bossType: number; activityId: number };
  activityStory?: { activityId: number; id: number; order: number };
  activityInfinite?: { activityId: number; id: number; order: number };
}

export type MapIdOf = (...fields: number[]) => string;

/** A map id names a battle: its scene and where in the mode it takes place, joined by "_". */
export class BattleSceneMapIdMgr {
  static parseMapId(mapId: string): MapIdInfo {
    const [scene, ...texts] = mapId.split('_');
    const battleScene = Number.parseInt(scene, 10);
    const fields = texts.map((text) => Number.parseInt(text, 10));
    const rules: ModeRules | undefined = modeRules[battleScene as BATTLE_SCENE];
    return {
      battleScene,
      bPVP: rules?.kind === 'pvp',
      bPVE: rules?.kind === 'sortie',
      ...rules?.placeOf(fields, texts),
    };
  }
}

/** Names the battles of a scene by where in the mode they take place. */
export const mapIdsOf =
  (scene: number): MapIdOf =>
  (...fields) =>
    [scene, ...fields].join('_');

export const sceneOf = (mapId: string): number => BattleSceneMapIdMgr.parseMapId(mapId).battleScene;
