/*
 * Shows a popup with the buffs that one unit holds. The unit's number is the data; show turns the
 * buffs of the current fight into lines. Each line later measures its own text, writes the height
 * into its line data and emits an event, on which layOut refreshes the list. The popup closes
 * itself when the battle screen goes or another fight begins.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { shownBuffs } from '../stage/unit/shownBuffs';
import buffLine, { type BuffLine } from './battle3dBuffListItem';
import { nameOfUnit } from './nameOfUnit';

/**
 * Height of a line whose space is still 0, that is, not measured yet.
 */
const leastHeight = 72;

/** What the buffs of one unit do, and how long they last. */
export class battle3dBuffList extends DataThor<number> {
  override start(): void {
    Event.on(EventKeyEnum.battle3dBuffList_heightChange, this.layOut, this);
    Event.on(EventKeyEnum.battleMain_destroy, this.close, this);
    // In another fight the number means another unit.
    Event.on(EventKeyEnum.newBattleReset, this.close, this);
    super.start();
  }

  setId(unitId: number): void {
    this.setData(unitId);
  }

  protected override show(unitId: number): void {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    const unit = reader?.getHeroData(unitId);
    if (unit) this.$ui._popupTitle.$i18nLabel.init(nameOfUnit(unit));
    const held = reader?.getBuffIdListById(unitId) ?? [];
    const rounds = reader?.getBuffIdStartRoundMapById(unitId) ?? {};
    const lines: BuffLine[] = shownBuffs(held).map(({ buffId, buffNum }) => {
      // Where several held buffs have the same id, the first one gives the start round. Round 1 is
      // taken if none is recorded.
      const { uniqueId } = held.find((buff) => buff.buffId === buffId)!;
      return { buffId, buffNum, startRound: rounds[uniqueId] ?? 1, space: 0 };
    });
    // Reads the line objects at each call, so a height written into one of them counts at the next
    // refresh.
    const sizeOf = (index: number) => lines[index].space || leastHeight;
    this.$ui._list.$ScrollViewE.initScrollview(lines, 'battle3dBuffListItem', sizeOf);
  }

  /** The lines know their heights once their texts stand. */
  private layOut(): void {
    this.$ui._list.$ScrollViewE.refresh();
  }
}

export default screen(battle3dBuffList, [
  popup('5_battleStatus', { width: 560, height: 480 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: 0, cell: buffLine, gap: 8 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dBuffList: battle3dBuffList;
  }
}
