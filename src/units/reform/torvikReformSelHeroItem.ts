import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../HeroCalculator';
import { isHeld } from '../material';

/** A unit that could open a reform slot. */
export class torvikReformSelHeroItem extends DataThor<HeroRecord> {
  static override readonly className: string = 'torvikReformSelHeroItem';

  onTap: () => void = () => {};
  isChosen = false;

  protected override show(hero: HeroRecord): void {
    this.$ui._icon.$itemIconPrefab.setItemId(hero.id, hero.idAlias);
    this.$ui._mask.active = isHeld(hero);
    this.$ui._chosen.active = this.isChosen;
  }

  _onTouchEnd(): void {
    this.onTap();
  }
}
