import { BattleSceneStartMgr } from '../battle/BattleSceneStartMgr';
import { AppMain } from '../foundation/AppMain';
import { Thor } from '../foundation/ui/Thor';
import type { EmbattleQueueData } from '../net/protocol';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import { FormationCfg } from './FormationCfg';

/** Sends the strongest units into the battle at once: there is nothing to place them on yet. */
export class embattle extends Thor {
  static override readonly className: string = 'embattle';

  override start(): void {
    const param = CurEmbattleMgr.getCurEmbattleParam();
    if (param) {
      param.battleData = [strongestTeam()];
      BattleSceneStartMgr.goBattle();
    }
    this.close();
  }
}

function strongestTeam(): EmbattleQueueData {
  const units = AppMain.Invoke.heroData.getDatas().sort((a, b) => (b.combat ?? 0) - (a.combat ?? 0));
  return {
    heroIdAliasList: FormationCfg.getFormationPosList(1).map((_, index) => units[index]?.idAlias ?? null),
    formationId: 1,
    techId: null,
    tacticsType: null,
    reinforceIdList: [null, null],
  };
}
