import { pvpPointsRaceHelper } from '../../pvp/pvpPointsRaceHelper';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { ask, type BattleMode, joinBy, settledBy } from './BattleMode';

const battlesBeforeSkip = 10;

export const pointsRace: BattleMode = {
  title: () => ['3_pvpName1'],
  join: joinBy('pvpSceneParam', ({ pointsRaceParam: { bSkip, defIndex } }) => {
    const mapId = BattleSceneMapIdMgr.mapId(BATTLE_SCENE.PVP_ING);
    return ask('game.pvpIngHandler.challenge', { mapId, bSkip, defIndex }, true);
  }),
  settle: async (mapId) =>
    settledBy(await ask('game.pvpIngHandler.challengeSettlement', { mapId }), (answer) => ({
      bWin: Boolean(answer.bWin),
      rewards: answer.rewardData ?? [],
      settlementInfo: answer,
      pvpPointsInfo: { userData1: answer.userData1, userData2: answer.userData2 },
    })),
  screens: { screen: 'mainScene/prefabs/pvpPointsRace/pvpPointsRace' },
  skip: {
    isOpen: () => (pvpPointsRaceHelper.getMyData()?.totalChallengeCount ?? battlesBeforeSkip) >= battlesBeforeSkip,
    tip: '5_skip3',
  },
};

export const qualifying: BattleMode = {
  title: () => ['5_pvpQualifying1'],
  join: joinBy('qualifyingInfo', ({ group, rank, userId }) => {
    const mapId = BattleSceneMapIdMgr.mapId(BATTLE_SCENE.PVP_QUALIFYING, group, rank);
    return ask('game.pvpQualifyingHandler.challenge', { mapId, enemyUserId: userId });
  }),
  settle: async () =>
    settledBy(await ask('game.pvpQualifyingHandler.endChallenge', {}), (answer) => ({
      bWin: Boolean(answer.bWin),
      rewards: answer.rewardArr ?? [],
      settlementInfo: answer,
    })),
  screens: {
    behind: 'mainScene/prefabs/pvpPrefab/pvpPrefab',
    screen: 'mainScene/prefabs/pvpQualifying/pvpQualifying',
  },
  skip: { level: 55, tip: '5_skip14' },
};

/** Only watched, as a replay. */
export const eliteTournament: BattleMode = { title: () => ['5_pvpElite7'] };
