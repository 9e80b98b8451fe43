import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { column, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';
import goal from './pveSTDetailEmbattleItem';

/** What the level asks for, over the formation: it counts along while the player places units. */
export class pveSTDetailEmbattle extends Thor {
  override start(): void {
    const { pveSubType, pveFloor } = CurEmbattleMgr.getCurEmbattleParam()?.pveSceneParam ?? {};
    if (!pveSubType || !pveFloor) return;
    fillRows(this.$ui._goals, goal, pveSpaceTimeHelper.level(pveSubType, pveFloor).cond_info);
  }
}

/** They hang in the gap between the two teams, over nobody's head. */
export default screen(pveSTDetailEmbattle, [
  column('_goals', { centerX: 100, top: 10, width: 300, height: 110, gap: 4 }),
]);
