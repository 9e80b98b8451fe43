import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { dressFrame } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { reserchHelper } from './reserchHelper';

export interface GradeCell {
  row: TableRow<'research_grade'>;
  isChosen: boolean;
  choose: (grade: number) => void;
}

/** Unit data of one grade: how much there is, and what a research yields in which time. */
export class researchGrade extends DataThor<GradeCell> {
  static override readonly className: string = 'researchGrade';

  protected override show({ row, isChosen }: GradeCell): void {
    const { Bag } = AppMain.Invoke;
    const { _face, _icon, _name, _owned, _yield, _time } = this.$ui;
    const [{ id, num }] = row.getValFromColName('reward');
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    _icon.$itemIconPrefab.setData({ id, isClickShowInfo: true });
    _name.$i18nLabel.init(row.getValFromColName('name'));
    _name.$Label.color = Bag.GetColorValueById(id);
    _owned.$i18nLabel.init('ui_researchOwned', [Bag.getPropertyCount(id)]);
    _yield.$i18nLabel.showPlain(`×${num}`);
    _time.$i18nLabel.showPlain(TimeTool.getStrHHmmss(reserchHelper.durationOf(row.getValFromColName('grade'))));
  }

  _onTouchEnd(): void {
    this.data?.choose(this.data.row.getValFromColName('grade'));
  }
}
