/*
 * Defines the guild's battles: the adventure, the boss and the war. The first two join and settle
 * through their helpers and return to screens above the guild's own, while the war takes
 * everything but its title from the watched mode.
 */
import { AppMain } from '../../foundation/AppMain';
import { guildAdventureHelper } from '../../guild/adventure/guildAdventureHelper';
import { guildHelper } from '../../guild/guildHelper';
import { answerOf } from '../../net/askServer';
import type { Result } from '../../net/protocol';
import { type BattleMode, byWinner, joinBy, settledBy, watched } from './BattleMode';

const behind = 'mainScene/prefabs/guildPrefab/guildPrefab';

/**
 * The helper's battleEnd takes nothing but its two callbacks, so the wrapper ignores the
 * parameters and an empty object fills their place.
 */
const endRaid = () =>
  answerOf<object, Result<'game.guildAdventureHandler.battleEnd'>>(
    (_, ok, fail) => guildAdventureHelper.battleEnd(ok, fail),
    {},
  );

export const guildAdventure: BattleMode = {
  title: ({ guildAdvInfo }) => [
    AppMain.Invoke.Config.getRowAttr('guild_adv_enemy', 'enemy_id', guildAdvInfo?.enemyId ?? 0, 'name') ?? '',
  ],
  join: joinBy('guildAdvInfo', ({ enemyId, difficulty, xy }, mapIdOf) => {
    // The position is spread into separate parts of the map id, but goes to the server as one
    // value.
    const mapId = mapIdOf(enemyId, difficulty, ...xy);
    return answerOf(guildAdventureHelper.battle, { mapId, xy, difficulty });
  }),
  // The map id isn't needed here, because the end request carries no parameters.
  settle: async () => settledBy(await endRaid(), byWinner),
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
  join: joinBy('guildBossInfo', ({ bossId }, mapIdOf) => answerOf(guildHelper.battleStart, { mapId: mapIdOf(bossId) })),
  // Victory is fixed to true, so the answer supplies only the rewards, an empty list if it has
  // none.
  settle: async (mapId) =>
    settledBy(await answerOf(guildHelper.battleEnd, { mapId }), (answer) => ({
      bWin: true,
      rewards: answer.rewardData ?? [],
      settlementInfo: answer,
    })),
  screens: { behind, screen: 'mainScene/prefabs/guildPrefab/guildBossPrefab', onlyInGuild: true },
};

/** Its battles begin on the map of the guild war. */
export const guildWar: BattleMode = { ...watched, title: () => null };
