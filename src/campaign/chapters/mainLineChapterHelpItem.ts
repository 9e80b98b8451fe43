import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { DataThor } from '../../foundation/ui/DataThor';

/** A kind of event: its sign, its name and what it is about. */
export class mainLineChapterHelpItem extends DataThor<TableRow<'principal_event_desc'>> {
  static override readonly className: string = 'mainLineChapterHelpItem';

  protected override show(row: TableRow<'principal_event_desc'>): void {
    const { _img_icon, _txt_name, _txt_desc } = this.$ui;
    const icon = `$bundleRes/public/img/mainLine/${row.getValFromColName('icon')}`;
    AppMain.Invoke.Loader.loadSpriteFrame(icon, _img_icon.$Sprite);
    _txt_name.$i18nLabel.init(row.getValFromColName('name'));
    _txt_desc.$i18nLabel.init(row.getValFromColName('desc'));
  }
}
