/*
 * Lists the chip skills of one quality at a time, with a tab for each of three qualities. A tab's
 * toggled event leads to turnTo, which refills the one list all tabs share with sorted rows from
 * the skill table.
 */
import { sortBy } from 'es-toolkit';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { list, popup, tab } from '../../foundation/layout/controls';
import { has, row, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import cardPreviewChipListItem from './cardPreviewChipListItem';

/** Rare skills first, each group from the newest on. */
function skillsOfQuality(quality: number): TableRow<'tactics_chip_skill'>[] {
  // False sorts before true, so `!row.rare` puts rare rows first, and the minus sign turns the
  // numbers round. Rare 8104 and 8113 with plain 8115 come out as 8113, 8104, 8115.
  return sortBy(AppMain.Invoke.Chip.GetItemQualityList(quality), [(row) => !row.rare, (row) => -row.skill]);
}

/** All skills that chips can have, by quality. */
export class cardPreviewChipPrefab extends Thor {
  override start(): void {
    for (const quality of [1, 2, 3]) this.$ui[`_tab${quality}`].on(toggled, () => this.turnTo(quality));
    this.$ui._tab1.$Toggle.isChecked = true;
    // Fills the list at the start without counting on the line above to send an event.
    this.turnTo(1);
  }

  private turnTo(quality: number): void {
    this.$ui._list.$ScrollViewE.initScrollview(skillsOfQuality(quality), 'cardPreviewChipListItem');
    // The list is reused, so it could otherwise keep the scroll position of the previous tab.
    this.$ui._list.$ScrollView.scrollToTop();
  }
}

export default screen(cardPreviewChipPrefab, [
  popup('1_cardChipCompound_10006', { width: 800, height: 540 }, [
    row('tabs', { left: 0, right: 0, top: 0, height: 46, gap: 8, with: has(ToggleGroup) }, [
      tab('_tab1', { key: '1_cardChipCompound_10007', align: 'center', width: 200, height: 46 }),
      tab('_tab2', { key: '1_cardChipCompound_10008', align: 'center', width: 200, height: 46 }),
      tab('_tab3', { key: '1_cardChipCompound_10009', align: 'center', width: 200, height: 46 }),
    ]),
    list('_list', { left: 0, right: 0, top: 58, bottom: 0, cell: cardPreviewChipListItem, columns: 2, stretch: true }),
  ]),
]);
