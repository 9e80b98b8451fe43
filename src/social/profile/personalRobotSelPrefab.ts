/*
 * Lets the player choose the units to show. The popup opens with the current choice, each tap
 * changes that choice and redraws list and count, and only confirming hands it to saveShowcase.
 * Until then nothing outside the popup changes.
 */
import { orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIconSelect, { type ItemChoices } from '../../home/items/itemIconSelect';
import type { HeroData } from '../../net/protocol';
import { mostShown, saveShowcase } from './showcase';

/** Who shall be on the photograph: the strongest come first. */
export class personalRobotSelPrefab extends DataThor<HeroData[]> {
  private chosen: HeroData[] = [];
  private units: HeroData[] = [];

  protected override show(chosen: HeroData[]): void {
    // A copy, so that the caller's array isn't the one held here.
    this.chosen = [...chosen];
    const owned = AppMain.Invoke.heroData.getDatas(true);
    // Equal star and level fall back to the lower id.
    this.units = orderBy(owned, ['star', 'level', 'id'], ['desc', 'desc', 'asc']);
    this.draw();
  }

  private draw(): void {
    const isChosen = ({ idAlias }: HeroData) => this.chosen.some((one) => one.idAlias === idAlias);
    const choices: ItemChoices = this.units.map((unit) => ({
      itemInfo: { id: unit.id, fixedStar: unit.star },
      isSelect: isChosen(unit),
    }));
    // The callback hangs on the array itself. Its index points into `units`, so the choices must
    // keep that order.
    choices.cb = (index) => this.toggle(this.units[index]);
    this.$ui._units.$ScrollViewE.initScrollview(choices, 'itemIconSelect');
    this.$ui._labCount.$Label.string = `${this.chosen.length}/${mostShown}`;
  }

  /** One unit of each type may come; the next one takes its place. */
  private toggle(unit: HeroData): void {
    const isChosen = this.chosen.some(({ idAlias }) => idAlias === unit.idAlias);
    // Being chosen goes by idAlias, the single unit, but this drops whatever shares its type id.
    // With six chosen, another unit of a chosen type leaves five others and gets in at the end;
    // one of a seventh type leaves six and is ignored. Tapping a chosen unit removes it.
    const others = this.chosen.filter(({ id }) => id !== unit.id);
    if (!isChosen && others.length >= mostShown) return;
    this.chosen = isChosen ? others : [...others, unit];
    this.draw();
  }

  _onBtnConfirmTouchEnd(): void {
    // The popup closes only once saving calls back.
    saveShowcase(this.chosen, () => this.close());
  }
}

export default screen(personalRobotSelPrefab, [
  popup('1_personalSet_100015', { width: 820, height: 580 }, [
    list('_units', { left: 0, right: 0, top: 0, bottom: 70, cell: itemIconSelect, columns: 7 }),
    text('_labCount', { left: 4, bottom: 14, width: 120, size: 22, weight: 600, color: color.cyan }),
    button('_btnCancel', '3_common1', { right: 186, bottom: 0 }),
    amberButton('_btnConfirm', '3_common2', { right: 0, bottom: 0 }),
  ]),
]);
