import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

/** An effect that a skill speaks of: its name, and what it does. */
export class skill_affix extends DataThor<number> {
  static override readonly className: string = 'skill_affix';

  protected override show(affixId: number): void {
    const row = AppMain.Invoke.Config.get('skillBuff')?.getRowFromColName('id', affixId);
    this.$ui._name.$i18nLabel.init(row?.getValFromColName('name') ?? '');
    this.$ui._text.$i18nLabel.init(row?.getValFromColName('desc') ?? '');
  }
}
