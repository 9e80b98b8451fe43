/*
 * Draws one unit in the list of those that can open a slot and reports taps on it. The cell
 * decides nothing itself: the popup sets onTap and isChosen and then calls setData, in that order,
 * because show reads isChosen.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { isHeld } from '../material';
import type { HeroRecord } from '../power/HeroCalculator';

/** A unit that could open a reform slot. */
export class torvikReformSelHeroItem extends DataThor<HeroRecord> {
  onTap: () => void = () => {};
  isChosen = false;

  protected override show(hero: HeroRecord): void {
    this.$ui._icon.$itemIconPrefab.setItemId(hero.id, hero.idAlias);
    // A held unit is only darkened; its taps still go through, so the popup can offer to release
    // it.
    this.$ui._mask.active = isHeld(hero);
    this.$ui._chosen.active = this.isChosen;
  }

  _onTouchEnd(): void {
    this.onTap();
  }
}

export default widget(torvikReformSelHeroItem, 108, 108, [
  placed('_icon', itemIcon),
  fill('_mask', color.shade, { width: 100, height: 100, opacity: 150, active: false }, [
    picture('lock', 'ui/lock', { width: 30, height: 30 }),
  ]),
  picture('_chosen', 'ui/chosen', { width: 100, height: 100, active: false }),
]);
