import { BattleSceneStartMgr } from '../battle/BattleSceneStartMgr';
import { modeOf } from '../battle/modes';
import { BattlingDataMgr } from '../battle/running/BattlingDataMgr';
import { Confirm } from '../foundation/dialogs/Confirm';
import { TooltipText } from '../foundation/dialogs/TooltipText';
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
      cbClickR: setOut,
    });
  }
  const confirmed = scene && modeOf(scene)?.confirm?.(CurEmbattleMgr.getCurEmbattleParam()!);
  if (!confirmed) return setOut();
  void confirmed.then((goes) => (goes ? setOut() : formation.leave()));
}

/** Into battle with the teams as they stand, unless one of that mode still runs: it comes back to the stage. */
export function setOut(): void {
  const scene = CurEmbattleMgr.getServerBattleSceneId();
  if (scene && !BattlingDataMgr.checkBackBattling(scene)) BattleSceneStartMgr.goBattle();
}

const hasSpareUnit = () =>
  CurEmbattleMgr.getEmbattleHeroList(true).some(({ idAlias }) => !CurEmbattleMgr.getQueueByIdAlias(idAlias));
