/*
 * Shows one row of principal_event_desc as a card in the campaign help. mainLineChapterHelpPrefab
 * gives the rows to fillRows together with this widget, and show puts icon, name and description
 * into the nodes that the layout below names; those names must match the keys read from this.$ui.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A kind of event: its sign, its name and what it is about. */
export class mainLineChapterHelpItem extends DataThor<TableRow<'principal_event_desc'>> {
  protected override show(row: TableRow<'principal_event_desc'>): void {
    const { _img_icon, _txt_name, _txt_desc } = this.$ui;
    const icon = `$bundleRes/public/img/mainLine/${row.icon}`;
    AppMain.Invoke.Loader.loadSpriteFrame(icon, _img_icon.$Sprite);
    _txt_name.$i18nLabel.init(row.name);
    _txt_desc.$i18nLabel.init(row.desc);
  }
}

/**
 * Two cards of 416 and the grid's gap of 10 make 842, the whole width of the help column.
 */
export default widget(mainLineChapterHelpItem, 416, 84, [
  framed('plate', 'ui/row', whole, [
    picture('_img_icon', '', { left: 14, width: 48, height: 48 }),
    text('_txt_name', { left: 78, right: 12, top: 8, size: 18, bold: true }),
    text('_txt_desc', { left: 78, right: 12, bottom: 8, height: 42, size: 16, flow: 'fit', color: color.dim }),
  ]),
]);
