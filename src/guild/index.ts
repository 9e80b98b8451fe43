/*
 * Maps the path of each guild screen to a function that imports its layout. Since the entries are
 * functions, building the table imports none of the layouts; a module is fetched when its entry is
 * called, and a later call gets the module already loaded. The keys are the same strings that
 * screens pass to the loader, so a key and its callers must change together.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * The hall builds its paths from an equal prefix of its own. If the two differ, the paths it
 * passes no longer match these keys.
 */
const folder = 'mainScene/prefabs/guildPrefab/';

/** The guild's house and everything behind its doors. */
export const guildPrefabs: Record<string, () => Promise<PrefabModule>> = {
  // The hall itself; its module exports the finished full screen as default.
  [`${folder}guildPrefab`]: () => import('./hall/guildPrefab.layout'),
  [`${folder}guildListPrefab`]: () => import('./list/guildListPrefab.layout'),
  [`${folder}guildInfoPrefab`]: () => import('./list/guildInfoPrefab.layout'),
  [`${folder}guildCreatePrefab`]: () => import('./founding/guildCreatePrefab.layout'),
  [`${folder}guildCreateFlagPrefab`]: () => import('./founding/guildCreateFlagPrefab.layout'),
  [`${folder}guildSetPrefab`]: () => import('./founding/guildSetPrefab.layout'),
  // Opened by the first button in the hall's menu.
  [`${folder}guildManagePrefab`]: () => import('./members/guildManagePrefab.layout'),
  [`${folder}guildApplyListPrefab`]: () => import('./members/guildApplyListPrefab.layout'),
  [`${folder}guildDailyPrefab`]: () => import('./members/guildDailyPrefab.layout'),
  [`${folder}guildDailyItemsPrefab`]: () => import('./members/guildDailyItemsPrefab.layout'),
  // Two ways in the hall lead here, the council room and the settings button; they differ in the
  // tab number passed along.
  [`${folder}guildBuildPrefab`]: () => import('./council/guildBuildPrefab.layout'),
  // Here the key has a further folder, guildInterior, while the source lies in interior. Callers
  // need the form of the key, as the office's entry in the hall does.
  [`${folder}guildInterior/guildInteriorPrefab`]: () => import('./interior/guildInteriorPrefab.layout'),
  [`${folder}guildWelfarePrefab`]: () => import('./welfare/guildWelfarePrefab.layout'),
  [`${folder}guildWelfareDetailsPrefab`]: () => import('./welfare/guildWelfareDetailsPrefab.layout'),
  [`${folder}guildWelfareRecordsPrefab`]: () => import('./welfare/guildWelfareRecordsPrefab.layout'),
  // The hall opens this one and the boss screen on the layer TopFullScreen, other rooms' screens
  // on Canvas.
  [`${folder}guildReformLabPrefab`]: () => import('./lab/guildReformLabPrefab.layout'),
  [`${folder}guildReformLabSkillLvPrefab`]: () => import('./lab/guildReformLabSkillLvPrefab.layout'),
  [`${folder}guildReformLabSkillAddPrefab`]: () => import('./lab/guildReformLabSkillAddPrefab.layout'),
  [`${folder}guildReformLabSkillUpPrefab`]: () => import('./lab/guildReformLabSkillUpPrefab.layout'),
  [`${folder}guildReformLabResetPrefab`]: () => import('./lab/guildReformLabResetPrefab.layout'),
  [`${folder}guildBossPrefab`]: () => import('./boss/guildBossPrefab.layout'),
  [`${folder}guildBossRanksPrefab`]: () => import('./boss/guildBossRanksPrefab.layout'),
  // The dock asks for this path only once the adventure is open. The screens that belong to it
  // share the folder guildAdventure in their keys.
  [`${folder}guildAdventure/guildAdventurePrefab`]: () => import('./adventure/guildAdventurePrefab.layout'),
  [`${folder}guildAdventure/guildAdventureMapPrefab`]: () => import('./adventure/guildAdventureMapPrefab.layout'),
  [`${folder}guildAdventure/guildAdventureMiniMapPrefab`]: () =>
    import('./adventure/guildAdventureMiniMapPrefab.layout'),
  [`${folder}guildAdventure/guildAdventureToneUpPrefab`]: () => import('./adventure/guildAdventureToneUpPrefab.layout'),
  [`${folder}guildAdventure/guildAdventureRecordPrefab`]: () => import('./adventure/guildAdventureRecordPrefab.layout'),
  [`${folder}guildAdventure/guildAdventureBoxEntrancePrefab`]: () =>
    import('./adventure/guildAdventureBoxEntrancePrefab.layout'),
  // Keys of the war screens carry the folder guildWar, though their modules lie in war.
  [`${folder}guildWar/guildWarRanksPrefab`]: () => import('./war/guildWarRanksPrefab.layout'),
  [`${folder}guildWar/guildWarPrefab`]: () => import('./war/guildWarPrefab.layout'),
  [`${folder}guildWar/guildWarMapPrefab`]: () => import('./war/guildWarMapPrefab.layout'),
  [`${folder}guildWar/guildWarClearPrefab`]: () => import('./war/guildWarClearPrefab.layout'),
  // The spelling "Requst" is part of both the key and the module's file name, so correcting it in
  // one place alone breaks the lookup or the import.
  [`${folder}guildWar/guildWarRequstCommanderPrefab`]: () => import('./war/guildWarRequstCommanderPrefab.layout'),
  [`${folder}guildWar/guildWarTeamPrefab`]: () => import('./war/guildWarTeamPrefab.layout'),
  [`${folder}guildWar/guildWarSchedulePrefab`]: () => import('./war/guildWarSchedulePrefab.layout'),
  [`${folder}guildWar/guildWarPreviewPrefab`]: () => import('./war/guildWarPreviewPrefab.layout'),
  [`${folder}guildWar/guildWarStageListPrefab`]: () => import('./war/guildWarStageListPrefab.layout'),
  [`${folder}guildWar/guildWarStageRewardPrefab`]: () => import('./war/guildWarStageRewardPrefab.layout'),
  [`${folder}guildWar/guildWarSeasonRewardsPrefab`]: () => import('./war/guildWarSeasonRewardsPrefab.layout'),
  [`${folder}guildWar/guildWarRecordPrefab`]: () => import('./war/guildWarRecordPrefab.layout'),
};
