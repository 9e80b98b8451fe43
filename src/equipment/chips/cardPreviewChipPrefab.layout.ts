/*
 * Lays out the skill preview: three tabs in a row that carries the ToggleGroup, and under them a
 * scrolling list in two columns. cardPreviewChipPrefab finds the tabs as `_tab` plus a quality
 * from 1 to 3, so their names and number have to match its loop.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { list, popup, tab } from '../../foundation/layout/controls';
import { has, row, screen } from '../../foundation/layout/pieces';
import cardPreviewChipListItem from './cardPreviewChipListItem.layout';
import { cardPreviewChipPrefab } from './cardPreviewChipPrefab';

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
