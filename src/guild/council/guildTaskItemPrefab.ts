import { JumpManager } from '../../data/JumpManager';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';

export interface GuildTask {
  row: TableRow<'guildTask'>;
  done: number;
}

/** Something that every member may do for the guild. What it brings comes by itself. */
export class guildTaskItemPrefab extends DataThor<GuildTask> {
  static override readonly className: string = 'guildTaskItemPrefab';

  protected override show({ row, done }: GuildTask): void {
    const { $ui, node } = this;
    const isWeekly = row.getValFromColName('is_week');
    const goal = row.getValFromColName('num');
    const isDone = done >= goal;
    $ui._labPeriod.$i18nLabel.init(isWeekly ? '4_guild108' : '4_guild107');
    $ui._labPeriod.$Label.color = isWeekly ? '#c9a4f2' : color.cyan;
    $ui._labName.$i18nLabel.init(row.getValFromColName('desc'), [goal]);
    $ui._labProgress.$Label.string = `${Math.min(done, goal)} / ${goal}`;
    $ui._labExp.$Label.string = `+${row.getValFromColName('exp')}`;
    $ui._labActive.$Label.string = `+${row.getValFromColName('active')}`;
    $ui._btnGo.active = !isDone && row.getValFromColName('target_ui') > 0;
    $ui._done.active = isDone;
    node.opacity = isDone ? 150 : 255;
  }

  _onBtnGoTouchEnd(): void {
    JumpManager.jump(this.data!.row.getValFromColName('target_ui'));
  }
}
