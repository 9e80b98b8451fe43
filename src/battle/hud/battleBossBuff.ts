/*
 * Shows the buffs a boss holds as a row of cells. start hands the component to followBuffs with
 * the redraw interval and draws once itself; updateUI then reads the boss and its buffs anew each
 * time and keeps nothing between calls.
 */
import { list } from '../../foundation/layout/controls';
import { widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { shownBuffs } from '../stage/unit/shownBuffs';
import buffCell from './battle3dStatusItem1';
import { bossOf } from './boss';
import { followBuffs } from './followBuffs';

const redrawSeconds = 0.2;

/** What the boss has on it. */
export class battleBossBuff extends Thor {
  override start(): void {
    followBuffs(this, redrawSeconds);
    this.updateUI();
  }

  updateUI(): void {
    const boss = bossOf(BattleInfoMgr.getCurBattleData());
    // No boss or no play data leads to an empty list, so the row is cleared and not left with old
    // buffs.
    const held = boss ? BattleInfoMgr.getCurPlayBattleData()?.getBuffIdListById(boss.unit.id) : null;
    this.$ui._list.$ScrollViewE.initScrollview(shownBuffs(held ?? []), 'battle3dStatusItem1');
  }
}

export default widget(battleBossBuff, 200, 28, [
  list('_list', { width: 200, height: 28, cell: buffCell, gap: 4, horizontal: true }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleBossBuff: battleBossBuff;
  }
}
