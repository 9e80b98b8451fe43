/*
 * Draws one selectable grade of research: the item it yields, how many the player owns, the amount
 * and the time it takes. The row, the chosen flag and the choose callback come in from
 * reserchPrefab, and the widget holds no choice of its own. A tap only reports the grade; the lab
 * screen stores it and fills the rows again, which brings the new frame.
 */
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { reserchHelper } from './reserchHelper';

interface GradeCell {
  row: TableRow<'research_grade'>;
  isChosen: boolean;
  choose: (grade: number) => void;
}

/** Unit data of one grade: how much there is, and what a research yields in which time. */
export class researchGrade extends DataThor<GradeCell> {
  protected override show({ row, isChosen }: GradeCell): void {
    const { Bag } = AppMain.Invoke;
    const { _face, _icon, _name, _owned, _yield, _time } = this.$ui;
    // Only the first reward is shown, and a row needs at least one: an empty list would throw
    // here.
    const [{ id, num }] = row.reward;
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _name.$i18nLabel.init(row.name);
    _name.$Label.color = Bag.GetColorValueById(id);
    _owned.$i18nLabel.init('ui_researchOwned', [Bag.getPropertyCount(id)]);
    _yield.$i18nLabel.showPlain(`×${inThousands(num)}`);
    // Asked for at each drawing, because the time depends on the workshop's present level.
    _time.$i18nLabel.showPlain(TimeTool.getStrHHmmss(reserchHelper.durationOf(row.grade)));
  }

  /**
   * Without data a tap does nothing.
   */
  _onTouchEnd(): void {
    this.data?.choose(this.data.row.grade);
  }
}

export default widget(
  researchGrade,
  370,
  84,
  [
    framed('_face', 'ui/panel', whole, [
      placed('_icon', itemIcon, { left: 9, width: 68, height: 68 }),
      text('_name', { size: 20, weight: 600, left: 90, right: 92, top: 14 }),
      text('_owned', { size: 17, left: 90, width: 170, bottom: 14, color: color.dim }),
      text('_yield', { size: 22, bold: true, right: 14, width: 80, top: 12, align: 'right' }),
      text('_time', { size: 17, weight: 600, right: 14, width: 100, bottom: 14, align: 'right', color: color.cyan }),
    ]),
  ],
  { with: has(Button) },
);
