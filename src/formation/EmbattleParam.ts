import { chunk } from 'es-toolkit';
import type { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import type { Line } from '../home/items/rewards/claimRow';
import type { EnemyQueueData } from '../net/protocol';
import type { Team } from './lineups';

/** Pairs of a camp or role and a count, one after the other. */
export type Pairs = number[];

export const pairsOf = (list: Pairs) => chunk(list, 2) as [key: number, count: number][];

export type MainSceneParam = { threadId: number; id: number; eventId?: number; back?: boolean };
type Floor = { pveSceneParam: { pveSubType?: number; pveFloor: number } };

/** Where in its mode a fight takes place: each mode has a block of its own. */
interface Places {
  [BATTLE_SCENE.MAIN]: { mainSceneParam: MainSceneParam };
  [BATTLE_SCENE.PVP_ING]: { pvpSceneParam: { pointsRaceParam: { bSkip: boolean; defIndex: number } } };
  /** `enemyRank` is the opponent's place as the list showed it. */
  [BATTLE_SCENE.PVP_QUALIFYING]: {
    qualifyingInfo: { group: number; userId: number | string; rank: number; enemyRank: number };
  };
  [BATTLE_SCENE.PVE_FORT]: { fortInfo: { pveSubType: number; fbId?: number } };
  [BATTLE_SCENE.PVE_VIR]: Floor;
  [BATTLE_SCENE.PVE_ANNI]: Floor;
  [BATTLE_SCENE.PVE_PLANE]: Floor;
  [BATTLE_SCENE.PVE_RIFT]: { riftInfo: { id: number; floorId: number; index: number } };
  [BATTLE_SCENE.PVE_FORTRESS]: Floor;
  [BATTLE_SCENE.PVE_BATTLE]: Floor;
  [BATTLE_SCENE.GUILD_BOSS]: { guildBossInfo: { bossId: number } };
  [BATTLE_SCENE.GUILD_ADV]: { guildAdvInfo: { enemyId: number; difficulty: number; xy: [x: number, y: number] } };
  [BATTLE_SCENE.ACTIVITY_BOSS]: { activityBossInfo: { bossType: number; activityId: number } };
  [BATTLE_SCENE.STORY]: { activityStory: { activityId: number; id: number; order: number } };
  [BATTLE_SCENE.ACTIVITY_INFINITE]: { activityInfinite: { activityId: number; id: number; order: number } };
}
/** All members of a union in one. */
type All<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer Each) => void
  ? Each
  : never;
export type BattlePlace = Partial<All<Places[keyof Places]>>;

/** What a mode hands to the formation screen. */
export interface EmbattleParam extends BattlePlace {
  battleScene: BATTLE_SCENE;
  battleMode: BATTLE_MODE;
  /** A computer enemy, one for all teams or one for each: a group of the table "npc", in the arenas a row of "robot_lev". */
  npcGroup?: number | number[];
  /** The enemy is the player's own team, as it stands. */
  isMirror?: boolean;
  /** Another player's teams. */
  battleDataEnemy?: (EnemyQueueData | null)[] | null;
  /** How many teams a lineup has that meets no enemy here, and which of them is edited and saved alone. */
  queueTotal?: number;
  queueId?: number;
  /** At least so many of a camp or role in each team. */
  race_limit?: Pairs;
  job_limit?: Pairs;
  /** What quick fill takes first, and of what it takes no more. */
  race_priority?: Pairs;
  job_priority?: Pairs;
  race_max_priority?: Pairs;
  job_max_priority?: Pairs;
  /** Unit types that have to fight, and those that may only after the codex has opened them. */
  mustHeroIds?: number[];
  lockHeroIds?: number[];
  /** What speaks against a fight now, as the player is told. */
  barrier?: Line;
  /** An attack lineup that is only saved. */
  attackOnlySave?: boolean;
  /** The lineup being edited: the one last saved, unless the mode brings another. */
  battleData?: Team[];
}

/** A fight in its place, or a lineup that is only saved. */
export type Embattle = EmbattleParam &
  (
    | { [Scene in keyof Places]: { battleScene: Scene } & Places[Scene] }[keyof Places]
    | { battleMode: typeof BATTLE_MODE.DEFENSE }
    | { attackOnlySave: true }
  );

/** A unit as the formation shows it, whoever it belongs to. */
export interface EmbattleHeroInfo {
  /** The unit type; for a computer's unit the monster. */
  id: number;
  /** Empty for a computer's unit. */
  idAlias: string;
  star: number;
  level: number;
  syncLevel: number;
  head: string;
  /** Name of its skeleton. */
  spine: string;
  model_scale: number;
  job: number;
  race: number;
  combat: number;
  /** What is left of its hit points, as a fraction. */
  hpRate: number;
}
