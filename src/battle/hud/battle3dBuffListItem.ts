import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { buffAttr, type ShownBuff } from '../stage/unit/shownBuffs';

export interface BuffLine extends ShownBuff {
  /** The round in which it came. */
  startRound: number;
  /** The height that the line needs. */
  space: number;
}

const permanent = 99;
const aboveText = 36;
const belowText = 12;

/** A buff with its name, its rounds and what it does. */
export class battle3dBuffListItem extends DataThor<BuffLine> {
  static override readonly className: string = 'battle3dBuffListItem';

  protected override show(line: BuffLine): void {
    const { buffId, startRound } = line;
    const { _buff, _labBuffName, _labBuffTurn, _labBuffDesc } = this.$ui;
    _buff.$battle3dStatusItem1.setData(line);
    _labBuffName.$i18nLabel.init(buffAttr(buffId, 'name') ?? '');
    _labBuffDesc.$i18nLabel.init(buffAttr(buffId, 'desc') ?? '');
    const turn = buffAttr(buffId, 'turn') ?? 0;
    const round = BattleInfoMgr.getCurPlayBattleData()?.getCurRound() ?? startRound;
    if (turn === permanent) _labBuffTurn.$i18nLabel.init('5_battleStatus2');
    else _labBuffTurn.$i18nLabel.init('5_battleStatus1', [Math.max(0, turn - (round - startRound))]);
  }

  override update(): void {
    const space = Math.ceil(aboveText + this.$ui._labBuffDesc.height + belowText);
    if (!this.data || this.data.space === space) return;
    this.data.space = space;
    this.node.height = space;
    Event.emit(EventKeyEnum.battle3dBuffList_heightChange);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battle3dBuffListItem: battle3dBuffListItem;
  }
}
