import { BATTLE_SCENE } from './BattleGNS';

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

type Place = Omit<MapIdInfo, 'battleScene' | 'bPVP' | 'bPVE'>;

const floorOf = ([pveSubType, pveFloor]: number[]): Place => ({ pveInfo: { pveSubType, pveFloor } });

const nowhere = (): Place => ({});

/** What the fields after the scene mean. */
const places: Record<BATTLE_SCENE, (fields: number[], texts: string[]) => Place> = {
  [BATTLE_SCENE.MAIN]: ([threadId, id], texts) => ({ mainInfo: { threadId, id, back: texts[2] === '1' } }),
  [BATTLE_SCENE.PVP_ING]: nowhere,
  [BATTLE_SCENE.PVP_ELITE]: nowhere,
  [BATTLE_SCENE.PVP_QUALIFYING]: ([group, rank]) => ({ qualifyingInfo: { group, rank } }),
  [BATTLE_SCENE.PVE_RIFT]: ([id, floorId, index]) => ({ riftInfo: { id, floorId, index } }),
  [BATTLE_SCENE.PVE_VIR]: floorOf,
  [BATTLE_SCENE.PVE_ANNI]: floorOf,
  [BATTLE_SCENE.PVE_FORTRESS]: floorOf,
  [BATTLE_SCENE.PVE_PLANE]: floorOf,
  [BATTLE_SCENE.PVE_BATTLE]: ([pveFloor]) => ({ pveInfo: { pveFloor } }),
  [BATTLE_SCENE.PVE_FORT]: ([pveSubType, fbId]) => ({ fortInfo: { pveSubType, fbId } }),
  [BATTLE_SCENE.GUILD_WAR]: nowhere,
  [BATTLE_SCENE.GUILD_ADV]: ([enemyId, difficulty, x, y]) => ({ guildAdvInfo: { enemyId, difficulty, xy: [x, y] } }),
  [BATTLE_SCENE.GUILD_BOSS]: ([bossId]) => ({ guildBossInfo: { bossId } }),
  [BATTLE_SCENE.ACTIVITY_BOSS]: ([bossType, activityId]) => ({ activityBossInfo: { bossType, activityId } }),
  [BATTLE_SCENE.STORY]: ([activityId, id, order]) => ({ activityStory: { activityId, id, order } }),
  [BATTLE_SCENE.ACTIVITY_INFINITE]: ([activityId, id, order]) => ({ activityInfinite: { activityId, id, order } }),
  [BATTLE_SCENE.TEST]: nowhere,
};

const pvp: number[] = [BATTLE_SCENE.PVP_ING, BATTLE_SCENE.PVP_QUALIFYING];
const pve: number[] = [
  BATTLE_SCENE.PVE_VIR,
  BATTLE_SCENE.PVE_ANNI,
  BATTLE_SCENE.PVE_PLANE,
  BATTLE_SCENE.PVE_FORTRESS,
  BATTLE_SCENE.PVE_FORT,
  BATTLE_SCENE.PVE_BATTLE,
];

/** A map id names a battle: its scene and where in the mode it takes place, joined by "_". */
export class BattleSceneMapIdMgr {
  static mapId(scene: BATTLE_SCENE, ...fields: number[]): string {
    return [scene, ...fields].join('_');
  }

  static parseMapId(mapId: string): MapIdInfo {
    const [scene, ...texts] = mapId.split('_');
    const battleScene = Number.parseInt(scene, 10);
    const fields = texts.map((text) => Number.parseInt(text, 10));
    return {
      battleScene,
      bPVP: pvp.includes(battleScene),
      bPVE: pve.includes(battleScene),
      ...places[battleScene as BATTLE_SCENE]?.(fields, texts),
    };
  }
}
