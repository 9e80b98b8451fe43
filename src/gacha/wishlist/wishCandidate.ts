import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { viewUnit } from '../../units/handbook/openUnitPage';

export interface Candidate {
  heroId: number;
  isChosen: boolean;
  choose(): void;
}

export class wishCandidate extends DataThor<Candidate> {
  static override readonly className: string = 'wishCandidate';

  protected override show({ heroId, isChosen }: Candidate): void {
    const { _on, _icon, _name } = this.$ui;
    _on.active = isChosen;
    _icon.$itemIconPrefab.setData({ id: heroId, isAllowPreventSwallow: true });
    _name.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(heroId));
    _name.$Label.color = isChosen ? color.cyan : color.text;
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }

  _onTouchLong(): void {
    if (this.data) viewUnit(this.data.heroId);
  }
}
