/*
 * Shows one effect of a skill as a name above a description. The widget's data is just the
 * effect's id: show finds its row in skillBuff and hands both texts to their labels, or empty
 * strings when the id has no row.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { column, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** An effect that a skill speaks of: its name, and what it does. */
export class skill_affix extends DataThor<number> {
  protected override show(affixId: number): void {
    const row = AppMain.Invoke.Config.get('skillBuff')?.getRowFromColName('id', affixId);
    this.$ui._name.$i18nLabel.init(row?.name ?? '');
    this.$ui._text.$i18nLabel.init(row?.desc ?? '');
  }
}

const width = 492;

export default widget(skill_affix, width, 52, [
  column('lines', { width, gap: 2, align: 'start' }, [
    text('_name', { width, size: 17, weight: 600, align: 'left', color: color.cyan }),
    text('_text', { width, size: 17, flow: 'wrap', align: 'left', color: color.dim }),
  ]),
]);
