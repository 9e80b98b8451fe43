import { orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemChoices } from '../../home/items/itemIconSelect';
import type { HeroData } from '../../net/protocol';
import { mostShown, saveShowcase } from './showcase';

/** Who shall be on the photograph: the strongest come first. */
export class personalRobotSelPrefab extends DataThor<HeroData[]> {
  static override readonly className: string = 'personalRobotSelPrefab';

  private chosen: HeroData[] = [];
  private units: HeroData[] = [];

  protected override show(chosen: HeroData[]): void {
    this.chosen = [...chosen];
    const owned = AppMain.Invoke.heroData.getDatas(true);
    this.units = orderBy(owned, ['star', 'level', 'id'], ['desc', 'desc', 'asc']);
    this.draw();
  }

  private draw(): void {
    const isChosen = ({ idAlias }: HeroData) => this.chosen.some((one) => one.idAlias === idAlias);
    const choices: ItemChoices = this.units.map((unit) => ({
      itemInfo: { id: unit.id, fixedStar: unit.star },
      isSelect: isChosen(unit),
    }));
    choices.cb = (index) => this.toggle(this.units[index]);
    this.$ui._units.$ScrollViewE.initScrollview(choices, 'itemIconSelect');
    this.$ui._labCount.$Label.string = `${this.chosen.length}/${mostShown}`;
  }

  /** Of each type one may come; the next one takes its place. */
  private toggle(unit: HeroData): void {
    const isChosen = this.chosen.some(({ idAlias }) => idAlias === unit.idAlias);
    const others = this.chosen.filter(({ id }) => id !== unit.id);
    if (!isChosen && others.length === mostShown) return;
    this.chosen = isChosen ? others : [...others, unit];
    this.draw();
  }

  _onBtnConfirmTouchEnd(): void {
    saveShowcase(this.chosen, () => this.close());
  }
}
