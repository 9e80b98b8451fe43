import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { setting } from './wishHelper';
import item from './wishHelpItem.layout';

/** How a survey goes, and how likely each find is; the data is the field, 0 or 1. */
export class wishHelpPrefab extends DataThor<number> {
  static override readonly className: string = 'wishHelpPrefab';

  protected override show(field: number): void {
    const type = field === 0 ? 1 : 2;
    this.$ui._labRules.$i18nLabel.init(`wishpool_help_${type}_desc`);
    const rates = setting(`type_${type}_rate_num`);
    const rows = setting(`type_${type}_rate_text`).map((text, index) => [text, rates[index]]);
    fillRows(this.$ui._rates, item, rows);
  }
}
