import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { shownBuffs } from '../stage/unit/shownBuffs';
import buffCell from './battle3dStatusItem1';
import { bossOf } from './boss';

const redrawSeconds = 0.2;

/** What the boss has on it. */
export class battleBossBuff extends Thor {
  private waits = false;

  override start(): void {
    Event.on(EventKeyEnum.battle_buff_change, this.onEventBuffChange, this);
    this.updateUI();
  }

  /** Changes come in swarms: one redraw covers them. */
  private onEventBuffChange(): void {
    if (this.waits) return;
    this.waits = true;
    this.scheduleOnce(() => {
      this.waits = false;
      this.updateUI();
    }, redrawSeconds);
  }

  updateUI(): void {
    const boss = bossOf(BattleInfoMgr.getCurBattleData());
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
