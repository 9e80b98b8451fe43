/*
 * Defines the battles against other players. The points race and the qualifying both join and
 * settle through their helpers; the qualifying also checks the opponent's rank before the battle,
 * and the elite tournament is merely watched. Whether the race can be skipped depends on how many
 * challenges the player has made.
 */
import { Confirm } from '../../foundation/dialogs/Confirm';
import { AppConst } from '../../foundation/settings/AppConst';
import { answerOf } from '../../net/askServer';
import type { NetReply, Result } from '../../net/protocol';
import { pvpQualifyingHelper } from '../../pvp/qualifying/pvpQualifyingHelper';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { TASDKManager } from '../../sdk/TASDKManager';
import { type BattleMode, joinBy, settledBy, watched } from './BattleMode';

/**
 * The tenth challenge opens the skip: 9 is too few, 10 is enough. The same number stands in when
 * the player's data is absent, so the skip is then open.
 */
const battlesBeforeSkip = 10;

/** Who knows the race, or tests it. */
export const canSkipRace = (): boolean =>
  (pvpPointsRaceHelper.getMyData()?.totalChallengeCount ?? battlesBeforeSkip) >= battlesBeforeSkip ||
  (AppConst.isWebTest() && Boolean(AppConst.getUrlParamValue('pvpDebug')));

export const pointsRace: BattleMode = {
  title: () => ['3_pvpName1'],
  join: joinBy('pvpSceneParam', ({ pointsRaceParam: { bSkip, defIndex } }, mapIdOf) => {
    // The map id of a race carries no parts, so the opponent is told to the server by defIndex
    // alone.
    const mapId = mapIdOf();
    return answerOf(pvpPointsRaceHelper.challenge, { mapId, bSkip, defIndex });
  }),
  settle: async (mapId) =>
    settledBy(await answerOf(pvpPointsRaceHelper.challengeSettlement, { mapId }), (answer) => ({
      bWin: answer.bWin,
      rewards: answer.rewardData,
      settlementInfo: answer,
      pvpPointsInfo: { userData1: answer.userData1, userData2: answer.userData2 },
    })),
  screens: { screen: 'mainScene/prefabs/pvpPointsRace/pvpPointsRace' },
  skip: { isOpen: canSkipRace, tip: '5_skip3' },
};

/**
 * One function takes both success and failure, so the promise resolves either way and the reply's
 * code tells them apart.
 */
const endQualifying = () =>
  new Promise<NetReply<Result<'game.pvpQualifyingHandler.endChallenge'>>>((answer) =>
    pvpQualifyingHelper.endChallenge(answer, answer),
  );

export const qualifying: BattleMode = {
  title: () => ['5_pvpQualifying1'],
  join: joinBy('qualifyingInfo', ({ group, rank, userId }, mapIdOf) => {
    const mapId = mapIdOf(group, rank);
    return answerOf(pvpQualifyingHelper.challenge, { mapId, enemyUserId: userId });
  }),
  /** An opponent who has risen since the list was shown costs more to beat than the player has agreed to. */
  confirm: async ({ qualifyingInfo }) => {
    const { userId, enemyRank: shown } = qualifyingInfo!;
    const { result } = await answerOf(pvpQualifyingHelper.checkUserRank, { enemyUserId: userId });
    // If the check brings no rank, the shown one is used, and the battle goes on without a
    // question.
    const rank = result?.rank ?? shown;
    // A smaller number is a better rank. Shown at 20 and now at 25, the opponent passes at once;
    // now at 12, the player is asked.
    if (rank >= shown) return true;
    return new Promise((answer) =>
      Confirm.show({
        strTip: '5_pvpQualifying40',
        strTipParams: [shown, rank],
        strBtnL: '5_pvpQualifying41',
        strBtnR: '5_pvpQualifying42',
        // The left button calls the battle off, the right one accepts the new rank. The promise
        // stays open until one of them is clicked.
        cbClickL: () => answer(false),
        cbClickR: () => answer(true),
      }),
    );
  },
  settle: async () =>
    settledBy(await endQualifying(), (answer) => ({
      bWin: answer.bWin,
      rewards: answer.rewardArr,
      settlementInfo: answer,
    })),
  // Victories and defeats are both reported.
  report: ({ bWin }) => TASDKManager.Ta_track_pvpQualifying({ win: bWin }),
  screens: {
    behind: 'mainScene/prefabs/pvpPrefab/pvpPrefab',
    screen: 'mainScene/prefabs/pvpQualifying/pvpQualifying',
  },
  skip: { level: 55, tip: '5_skip14' },
};

/** Only watched, as a replay. */
export const eliteTournament: BattleMode = { ...watched, title: () => ['5_pvpElite7'] };
