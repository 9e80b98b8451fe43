import { BATTLE_SCENE } from '../battle/BattleGNS';
import { BattleSceneStartMgr } from '../battle/BattleSceneStartMgr';
import { BattlingDataMgr } from '../battle/running/BattlingDataMgr';
import { Confirm } from '../foundation/dialogs/Confirm';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { pvpQualifyingHelper } from '../pvp/qualifying/pvpQualifyingHelper';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import { teamSize } from './lineups';

interface Formation {
  showQueue(queue: number): void;
  /** The player gives the fight up before it has begun. */
  leave(): void;
}

/** Everything that speaks against a start is said first; then the lineup goes into battle. */
export function startBattle(formation: Formation): void {
  const scene = CurEmbattleMgr.getServerBattleSceneId();
  if (scene !== undefined && BattlingDataMgr.checkBackBattling(scene)) return;
  const sizes = CurEmbattleMgr.getCurBattleData().map((team) => CurEmbattleMgr.standingIn(team).length);
  const empty = sizes.indexOf(0) + 1;
  if (empty) {
    if (sizes.length === 1) return TooltipText.i18nShow('3_embattle7');
    TooltipText.i18nShow('5_embattle_5', [empty]);
    return formation.showQueue(empty);
  }
  const notFull = sizes.findIndex((size) => size < teamSize) + 1;
  if (notFull && hasSpareUnit()) {
    return Confirm.show({
      strTip: '5_embattle_7',
      strTipParams: [notFull],
      strBtnL: '5_embattle_8',
      strBtnR: '5_embattle_9',
      cbClickL: () => formation.showQueue(notFull),
      cbClickR: () => BattleSceneStartMgr.goBattle(),
    });
  }
  if (scene === BATTLE_SCENE.PVP_QUALIFYING) askForRank(formation);
  else BattleSceneStartMgr.goBattle();
}

const hasSpareUnit = () =>
  CurEmbattleMgr.getEmbattleHeroList(true).some(({ idAlias }) => !CurEmbattleMgr.getQueueByIdAlias(idAlias));

/** An opponent who has risen since the list was shown costs more to beat than the player has agreed to. */
function askForRank(formation: Formation): void {
  const { userId = 0, enemyRank: shown = 0 } = CurEmbattleMgr.getCurEmbattleParam()?.qualifyingInfo ?? {};
  const go = () => void BattleSceneStartMgr.goBattle();
  const compare = ({ result }: { result?: { rank?: number } }) => {
    const rank = result?.rank ?? 0;
    if (rank >= shown) return go();
    Confirm.show({
      strTip: '5_pvpQualifying40',
      strTipParams: [shown, rank],
      strBtnL: '5_pvpQualifying41',
      strBtnR: '5_pvpQualifying42',
      cbClickL: () => formation.leave(),
      cbClickR: go,
    });
  };
  pvpQualifyingHelper.checkUserRank({ enemyUserId: userId }, compare, go);
}
