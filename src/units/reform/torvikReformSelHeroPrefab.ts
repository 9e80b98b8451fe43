/*
 * Lets the player pick the units that pay for a reform slot. The list is built from the units that
 * fit the cost, without those already picked for another slot. A tap changes the picks in
 * cardHelper, which the popup reads anew each time and never copies. Closing emits
 * TORVIKREFORMUPDATE, which makes the slot card and its tile show the new picks.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import { isHeld, offerRelease } from '../material';
import type { HeroRecord } from '../power/HeroCalculator';
import { reformTypes } from './reformSlots';
import type { ReformMaterial } from './torvikReformHeroItem';
import unitRow, { torvikReformSelHeroItem } from './torvikReformSelHeroItem';

/** Which units are given for a reform slot: one at each opening; a second tap takes it back. */
export class torvikReformSelHeroPrefab extends DataThor<ReformMaterial> {
  protected override show({ cost, type, idAlias }: ReformMaterial): void {
    // A unit can be given up only once, so those picked for the other types are left out. For type
    // 2 these are the picks of types 1 and 3 together.
    const elsewhere = reformTypes.filter((one) => one !== type).flatMap((one) => cardHelper.getTorvikReformRecord(one));
    const heroes = cardHelper
      .GetHeroReformNeedHeros(cost.kind, [cost.key, cost.star, cost.count], idAlias)
      .filter((hero) => !elsewhere.includes(hero.idAlias));
    this.$ui._list.$ScrollViewE.fill(heroes, torvikReformSelHeroItem, (item, hero) => {
      item.onTap = () => this.onTap(hero);
      item.isChosen = this.picks.includes(hero.idAlias);
      item.setData(hero);
    });
  }

  private get picks(): string[] {
    return cardHelper.getTorvikReformRecord(this.content.type);
  }

  /**
   * The order of the checks matters. Taking back comes first, so it works even when the slot is
   * full: with a count of 2 and two picks, a third unit is refused, but tapping a picked one
   * leaves one.
   */
  private onTap(hero: HeroRecord): void {
    const { cost, type } = this.content;
    const { picks } = this;
    if (picks.includes(hero.idAlias)) {
      cardHelper.setTorvikReformRecord(
        type,
        picks.filter((one) => one !== hero.idAlias),
      );
      return this.$ui._list.$ScrollViewE.refreshScrollview();
    }
    // Looked up again by idAlias, because the unit may have been released or locked since the list
    // was filled.
    const current = AppMain.Invoke.heroData.getMap(true)[hero.idAlias];
    if (current && isHeld(current)) return offerRelease(current, () => this.updateUI());
    if (picks.length >= cost.count) return TooltipText.i18nShow('6_reform_10048');
    cardHelper.setTorvikReformRecord(type, [...picks, hero.idAlias]);
    // Adding a unit closes the popup, while taking one back keeps it open.
    this.close();
  }

  /**
   * Taking a pick back emits nothing at the time, so the event is sent at every close, not only
   * after a new pick.
   */
  override close(): void {
    super.close();
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateReformInfo');
  }
}

export default screen(torvikReformSelHeroPrefab, [
  popup('6_reform_10014', { width: 740, height: 500 }, [
    list('_list', { ...whole, cell: unitRow, columns: 'fit', gap: 4, empty: 'ui_noUnits', emptyIcon: 'ui/icon/mech' }),
  ]),
]);
