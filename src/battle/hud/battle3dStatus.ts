/*
 * Shows a board with the units of both sides, side 1 in the left list and side 2 in the right one.
 * It draws at once on start, and updateUI gathers the units anew from the current fight whenever
 * it runs. The fall of a single unit is not handled here: its own row, a battle3dStatusItem,
 * listens for that.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { BattleSide } from '../../net/protocol';
import { BattleInfoMgr } from '../BattleInfoMgr';
import unitRow from './battle3dStatusItem';

/** From this place on stand summons that follow their summoner. */
const followers = 100;

/** How every unit of both sides stands: the fallen, and what the others have on them. */
export class battle3dStatus extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.battleMain_destroy, this.close, this);
    // The board is not bound to one unit, so it can stay open for another fight and only needs the
    // new units.
    Event.on(EventKeyEnum.newBattleReset, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    this.$ui._listL.$ScrollViewE.initScrollview(unitsOf(1), 'battle3dStatusItem');
    this.$ui._listR.$ScrollViewE.initScrollview(unitsOf(2), 'battle3dStatusItem');
  }
}

function unitsOf(side: BattleSide) {
  // Without a current fight both lists are empty.
  const units = Object.values(BattleInfoMgr.getCurPlayBattleData()?.getMechaMap() ?? {});
  // Places 1 to 99 are kept; 0 and below are left out, as are the followers from 100 on.
  return units
    .map(({ heroData }) => heroData)
    .filter(({ teamId, pos }) => teamId === side && pos > 0 && pos < followers);
}

const side = { width: 400, top: 0, bottom: 0, cell: unitRow, gap: 8 };

export default screen(battle3dStatus, [
  popup('5_battleStatus', { width: 880, height: 600 }, [
    list('_listL', { ...side, left: 0 }),
    fill('line', color.line, { width: 1, top: 0, bottom: 0 }),
    list('_listR', { ...side, right: 0 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dStatus: battle3dStatus;
  }
}
