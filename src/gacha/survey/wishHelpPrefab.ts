/*
 * Fills the help window for one field. The field's type picks the language key of the rules and
 * the two lists in the settings, which are joined into rows for the column.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { surveySettings } from './wishHelper';
import item from './wishHelpItem';

/** How a survey goes, and how likely each find is; the data is the field, 0 or 1. */
export class wishHelpPrefab extends DataThor<number> {
  protected override show(field: number): void {
    // Fields count from 0 and types from 1; any field but 0 gives type 2.
    const type = field === 0 ? 1 : 2;
    this.$ui._labRules.$i18nLabel.init(`wishpool_help_${type}_desc`);
    const settings = surveySettings();
    const rates = settings[`type_${type}_rate_num`];
    // Text and rate belong together by position alone, so both lists need the same order and
    // length. Each pair has the form that `setData` of a row takes.
    const rows = settings[`type_${type}_rate_text`].map((text, index) => [text, rates[index]]);
    fillRows(this.$ui._rates, item, rows);
  }
}

const caption = { left: 0, size: 18, weight: 600, width: 592, color: color.dim } as const;

export default screen(wishHelpPrefab, [
  popup('4_wish25', { width: 640, height: 416 }, [
    text('how', { key: 'wishpool_help_title', ...caption, top: 0 }),
    text('_labRules', { left: 0, right: 0, top: 30, height: 116, size: 18, flow: 'fit', align: 'left', valign: 'top' }),
    text('rates', { key: 'wishpool_rate_title', ...caption, top: 160 }),
    column('_rates', { left: 0, top: 192, width: 592, height: 120, gap: 2 }),
  ]),
]);
