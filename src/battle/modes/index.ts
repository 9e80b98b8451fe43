import { BATTLE_SCENE } from '../BattleGNS';
import { BattleSceneMapIdMgr, mapIdsOf, sceneOf } from '../BattleSceneMapIdMgr';
import { bossChallenge, infiniteChallenge, storyChallenge } from './activity';
import { type BattleMode, watched } from './BattleMode';
import { campaign } from './campaign';
import { guildAdventure, guildBoss, guildWar } from './guild';
import {
  annihilation,
  dimensionWar,
  everydayBattle,
  fortressAssault,
  mobileFortress,
  spaceTimeRifts,
  virtualDrill,
} from './pve';
import { eliteTournament, pointsRace, qualifying } from './pvp';

/** The server starts it, and nobody gets anything for it. */
const test: BattleMode = {
  ...watched,
  title: () => null,
  settle: async () => ({ code: 200, result: { bWin: true, rewards: [], settlementInfo: {} } }),
};

const modes: Record<BATTLE_SCENE, BattleMode> = {
  [BATTLE_SCENE.MAIN]: campaign,
  [BATTLE_SCENE.PVP_ING]: pointsRace,
  [BATTLE_SCENE.PVP_QUALIFYING]: qualifying,
  [BATTLE_SCENE.PVE_FORT]: fortressAssault,
  [BATTLE_SCENE.PVE_VIR]: virtualDrill,
  [BATTLE_SCENE.PVE_ANNI]: annihilation,
  [BATTLE_SCENE.PVE_PLANE]: spaceTimeRifts,
  [BATTLE_SCENE.PVE_RIFT]: dimensionWar,
  [BATTLE_SCENE.PVE_FORTRESS]: mobileFortress,
  [BATTLE_SCENE.PVE_BATTLE]: everydayBattle,
  [BATTLE_SCENE.GUILD_BOSS]: guildBoss,
  [BATTLE_SCENE.GUILD_WAR]: guildWar,
  [BATTLE_SCENE.PVP_ELITE]: eliteTournament,
  [BATTLE_SCENE.GUILD_ADV]: guildAdventure,
  [BATTLE_SCENE.ACTIVITY_BOSS]: bossChallenge,
  [BATTLE_SCENE.STORY]: storyChallenge,
  [BATTLE_SCENE.ACTIVITY_INFINITE]: infiniteChallenge,
  [BATTLE_SCENE.TEST]: test,
};

/** What the hub of the sorties leads to. */
export const hubEntries = Object.entries(modes).flatMap(([scene, { hub }]) =>
  hub ? [{ scene: Number(scene), entry: hub }] : [],
);

/** Undefined for a scene that this client doesn't know. */
export function modeOf(scene: number): BattleMode | undefined {
  return (modes as Record<number, BattleMode | undefined>)[scene];
}

export const modeOfMapId = (mapId: string) => modeOf(sceneOf(mapId));

/** Asks for the battle that follows a victory on the same stage; null when none does. */
export const nextAfter = (mapId: string) =>
  modeOfMapId(mapId)?.next?.(BattleSceneMapIdMgr.parseMapId(mapId), mapIdsOf(sceneOf(mapId))) ?? null;
