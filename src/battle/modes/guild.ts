import { AppMain } from '../../foundation/AppMain';
import { comeBackToMap } from '../../guild/adventure/wayBackToMap';
import { ask } from '../../net/ask';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { type BattleMode, byWinner, joinBy, settledBy, watched } from './BattleMode';

const { mapId: mapIdOf } = BattleSceneMapIdMgr;
const behind = 'mainScene/prefabs/guildPrefab/guildPrefab';

export const guildAdventure: BattleMode = {
  title: ({ guildAdvInfo }) => [
    AppMain.Invoke.Config.getRowAttr('guild_adv_enemy', 'enemy_id', guildAdvInfo?.enemyId ?? 0, 'name') ?? '',
  ],
  join: joinBy('guildAdvInfo', ({ enemyId, difficulty, xy }) => {
    const mapId = mapIdOf(BATTLE_SCENE.GUILD_ADV, enemyId, difficulty, ...xy);
    return ask('game.guildAdventureHandler.battle', { mapId, xy, difficulty });
  }),
  settle: async () => {
    comeBackToMap(true);
    return settledBy(await ask('game.guildAdventureHandler.battleEnd', {}), byWinner);
  },
  screens: {
    behind,
    screen: 'mainScene/prefabs/guildPrefab/guildAdventure/guildAdventurePrefab',
    isPopup: true,
    onlyInGuild: true,
  },
};

/** Whoever hurts the boss has won. */
export const guildBoss: BattleMode = {
  title: () => ['3_battleEnd15'],
  join: joinBy('guildBossInfo', ({ bossId }) =>
    ask('game.guildBossHandler.battleStart', { mapId: mapIdOf(BATTLE_SCENE.GUILD_BOSS, bossId) }),
  ),
  settle: async (mapId) =>
    settledBy(await ask('game.guildBossHandler.battleEnd', { mapId }), (answer) => ({
      bWin: true,
      rewards: answer.rewardData ?? [],
      settlementInfo: answer,
    })),
  screens: { behind, screen: 'mainScene/prefabs/guildPrefab/guildBossPrefab', onlyInGuild: true },
};

/** Its battles begin on the map of the guild war. */
export const guildWar: BattleMode = { ...watched, title: () => null };
