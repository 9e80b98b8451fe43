import { Feature } from '../data/unlocks/Feature';
import { BATTLE_SCENE } from './BattleGNS';
import type { MapIdInfo } from './BattleSceneMapIdMgr';

type Place = Omit<MapIdInfo, 'battleScene' | 'bPVP' | 'bPVE'>;

/** What server and client both know of a mode. */
export interface ModeRules {
  /** What the fields of its map ids mean, after the scene. */
  placeOf(fields: number[], texts: string[]): Place;
  /** Whoever leaves a battle of the sorties finds their hub. */
  kind: 'sortie' | 'pvp' | 'other';
  /** What opens it to a player; `byItself` where the mode knows, as events and the guild's fights do. */
  unlock: number;
  /** Who fights until the player sets up a team for it: the campaign's, or nobody. */
  firstTeam: 'campaign' | 'none';
  /** Everywhere else a fight that has begun counts, however it ends. */
  canGiveUp?: true;
}

const byItself = 0;

const floorOf = ([pveSubType, pveFloor]: number[]): Place => ({ pveInfo: { pveSubType, pveFloor } });
const nowhere = (): Place => ({});

const sortie = { kind: 'sortie', firstTeam: 'campaign' } as const;
const duel = { kind: 'pvp', firstTeam: 'campaign' } as const;
const other = { kind: 'other', unlock: byItself, firstTeam: 'none' } as const;

export const modeRules: Record<BATTLE_SCENE, ModeRules> = {
  [BATTLE_SCENE.MAIN]: {
    ...other,
    canGiveUp: true,
    placeOf: ([threadId, id], texts) => ({ mainInfo: { threadId, id, back: texts[2] === '1' } }),
  },
  [BATTLE_SCENE.PVP_ING]: { ...duel, unlock: Feature.arena, placeOf: nowhere },
  [BATTLE_SCENE.PVP_QUALIFYING]: {
    ...duel,
    unlock: Feature.qualifying,
    placeOf: ([group, rank]) => ({ qualifyingInfo: { group, rank } }),
  },
  [BATTLE_SCENE.PVP_ELITE]: { ...other, placeOf: nowhere },
  [BATTLE_SCENE.PVE_FORT]: {
    ...sortie,
    canGiveUp: true,
    unlock: Feature.fortressAssault,
    placeOf: ([pveSubType, fbId]) => ({ fortInfo: { pveSubType, fbId } }),
  },
  [BATTLE_SCENE.PVE_VIR]: { ...sortie, canGiveUp: true, unlock: Feature.drill, placeOf: floorOf },
  [BATTLE_SCENE.PVE_ANNI]: { ...sortie, unlock: Feature.annihilation, placeOf: floorOf },
  [BATTLE_SCENE.PVE_PLANE]: { ...sortie, unlock: Feature.rifts, placeOf: floorOf },
  [BATTLE_SCENE.PVE_FORTRESS]: { ...sortie, unlock: Feature.mobileFortress, placeOf: floorOf },
  [BATTLE_SCENE.PVE_BATTLE]: {
    ...sortie,
    canGiveUp: true,
    unlock: Feature.dailyBattle,
    placeOf: ([pveFloor]) => ({ pveInfo: { pveFloor } }),
  },
  [BATTLE_SCENE.PVE_RIFT]: {
    ...other,
    unlock: Feature.dimensionWar,
    placeOf: ([id, floorId, index]) => ({ riftInfo: { id, floorId, index } }),
  },
  [BATTLE_SCENE.GUILD_BOSS]: {
    ...other,
    firstTeam: 'campaign',
    placeOf: ([bossId]) => ({ guildBossInfo: { bossId } }),
  },
  [BATTLE_SCENE.GUILD_WAR]: { ...other, placeOf: nowhere },
  [BATTLE_SCENE.GUILD_ADV]: {
    ...other,
    placeOf: ([enemyId, difficulty, x, y]) => ({ guildAdvInfo: { enemyId, difficulty, xy: [x, y] } }),
  },
  [BATTLE_SCENE.ACTIVITY_BOSS]: {
    ...other,
    placeOf: ([bossType, activityId]) => ({ activityBossInfo: { bossType, activityId } }),
  },
  [BATTLE_SCENE.STORY]: {
    ...other,
    canGiveUp: true,
    placeOf: ([activityId, id, order]) => ({ activityStory: { activityId, id, order } }),
  },
  [BATTLE_SCENE.ACTIVITY_INFINITE]: {
    ...other,
    placeOf: ([activityId, id, order]) => ({ activityInfinite: { activityId, id, order } }),
  },
  [BATTLE_SCENE.TEST]: { ...other, placeOf: nowhere },
};
