import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/HeroCalculator';

export interface Candidate {
  hero: HeroRecord;
  isWanted: boolean;
  isChosen: boolean;
  choose: () => void;
}

/** A unit that could help in a facility. */
export class workshopAddHeroItem extends DataThor<Candidate> {
  static override readonly className: string = 'workshopAddHeroItem';

  protected override show({ hero, isWanted, isChosen }: Candidate): void {
    const { _icon, _up, _chosen } = this.$ui;
    _icon.$itemIconPrefab.setData({ id: hero.id, idAlias: hero.idAlias });
    _up.active = isWanted;
    _chosen.active = isChosen;
  }

  _onTouchEnd(): void {
    this.data?.choose();
  }
}
