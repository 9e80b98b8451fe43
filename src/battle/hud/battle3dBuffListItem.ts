/*
 * Draws one buff of the popup's list and reports how high its line has to be. The height of a
 * wrapped description depends on its text, so show only fills the labels, and update measures the
 * result. On a change it stores the height in the line data and emits an event, which
 * battle3dBuffList answers by refreshing its list.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { framed, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { buffAttr, type ShownBuff } from '../stage/unit/shownBuffs';
import buffCell from './battle3dStatusItem1';

export interface BuffLine extends ShownBuff {
  /** The round in which it came. */
  startRound: number;
  /** The height that the line needs. */
  space: number;
}

/**
 * The turn value of a buff that doesn't run out; it gets a fixed text instead of a count.
 */
const permanent = 99;
/**
 * Has to match the top of _labBuffDesc in the layout, or the measured height is off.
 */
const aboveText = 36;
const belowText = 12;

/** A buff with its name, its rounds and what it does. */
export class battle3dBuffListItem extends DataThor<BuffLine> {
  protected override show(line: BuffLine): void {
    const { buffId, startRound } = line;
    const { _buff, _labBuffName, _labBuffTurn, _labBuffDesc } = this.$ui;
    _buff.$battle3dStatusItem1.setData(line);
    _labBuffName.$i18nLabel.init(buffAttr(buffId, 'name') ?? '');
    _labBuffDesc.$i18nLabel.init(buffAttr(buffId, 'desc') ?? '');
    const turn = buffAttr(buffId, 'turn') ?? 0;
    // Without a current fight the buff counts as just come, so its full turn shows.
    const round = BattleInfoMgr.getCurPlayBattleData()?.getCurRound() ?? startRound;
    // A turn of 3 begun in round 2 shows 2 in round 3, and stays at 0 from round 5 on.
    if (turn === permanent) _labBuffTurn.$i18nLabel.init('5_battleStatus2');
    else _labBuffTurn.$i18nLabel.init('5_battleStatus1', [Math.max(0, turn - (round - startRound))]);
  }

  override update(): void {
    const space = Math.ceil(aboveText + this.$ui._labBuffDesc.height + belowText);
    // A text 24 high needs 36 + 24 + 12 = 72. An unchanged height stops here, or every update
    // would have the whole list laid out again.
    if (!this.data || this.data.space === space) return;
    // Stored before the event, on which the list asks for the sizes again.
    this.data.space = space;
    this.node.height = space;
    Event.emit(EventKeyEnum.battle3dBuffList_heightChange);
  }
}

export default widget(battle3dBuffListItem, 512, 72, [
  framed('back', 'ui/row', whole),
  placed('_buff', buffCell, { left: 14, top: 14, scale: 1.3 }),
  text('_labBuffName', { left: 64, top: 8, width: 260, size: 20, bold: true }),
  text('_labBuffTurn', { right: 14, top: 10, width: 160, size: 16, align: 'right', color: color.cyan }),
  text('_labBuffDesc', { left: 64, top: 36, width: 430, size: 17, flow: 'wrap', align: 'left', color: color.dim }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dBuffListItem: battle3dBuffListItem;
  }
}
