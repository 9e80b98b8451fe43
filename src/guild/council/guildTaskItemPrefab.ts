/*
 * Draws one guild task as a row of the list, from its config row and how much of it is done.
 * `show` derives everything from these two, so a cell that gets another task keeps nothing of the
 * last one. The positions in `columns` are shared with the captions over the list.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { inThousands } from '../../engine/text/inThousands';
import type { TableRow } from '../../foundation/config/Tables';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface GuildTask {
  row: TableRow<'guildTask'>;
  /**
   * May exceed the `num` of the row; whoever reads it has to allow for that.
   */
  done: number;
}

/** Something that every member may do for the guild. What it brings comes by itself. */
export class guildTaskItemPrefab extends DataThor<GuildTask> {
  protected override show({ row, done }: GuildTask): void {
    const { $ui, node } = this;
    const isWeekly = row.is_week;
    const goal = row.num;
    const isDone = done >= goal;
    $ui._labPeriod.$i18nLabel.init(isWeekly ? '4_guild108' : '4_guild107');
    $ui._labPeriod.$Label.color = isWeekly ? '#c9a4f2' : color.cyan;
    $ui._labName.$i18nLabel.init(row.desc, [goal]);
    // With a goal of 5, 2 done leave 3; with 7 done the difference of -2 is shown as 0.
    $ui._labLeft.$Label.string = Math.max(0, goal - done);
    $ui._labExp.$Label.string = `+${inThousands(row.exp)}`;
    $ui._labActive.$Label.string = `+${inThousands(row.active)}`;
    // The button needs somewhere to go: a `target_ui` of 0 gives none, even while the task is
    // open. `_done` takes the same place on the right, and the two are never active together.
    $ui._btnGo.active = !isDone && row.target_ui > 0;
    $ui._done.active = isDone;
    node.opacity = isDone ? 150 : 255;
  }

  _onBtnGoTouchEnd(): void {
    JumpManager.jump(this.content.row.target_ui);
  }
}

/** From the right edge: what the captions over the list stand above, too. */
export const columns = [
  { key: '4_guild83', name: '_labLeft', right: 308, width: 84 },
  { key: '7_guild10', name: '_labExp', right: 214, width: 92 },
  { key: '4_guild85', name: '_labActive', right: 120, width: 92 },
];

/**
 * The leftmost column reaches 308 + 84 = 392 from the right edge, which is where `_labName` ends.
 * A wider column needs that number raised, or the name runs under it.
 */
export default widget(guildTaskItemPrefab, 760, 52, [
  framed('ground', 'ui/row', whole),
  text('_labPeriod', { left: 16, width: 66, size: 16, weight: 600 }),
  text('_labName', { left: 92, right: 392, size: 18, weight: 600 }),
  ...columns.map(({ name, right, width }) => text(name, { right, width, size: 18, bold: true, align: 'center' })),
  button('_btnGo', '4_guild109', { right: 4, width: 110, height: 46, size: 18 }),
  row('_done', { right: 8, width: 108, height: 30, gap: 6, justify: 'center' }, [
    picture('tick', 'ui/check', { width: 20, height: 20, color: color.green }),
    text('word', { key: '2_10317', size: 16 }),
  ]),
]);
