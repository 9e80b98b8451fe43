/*
 * Lays out a popup of 900 by 620 for listDebug: tabs, a search box and a count along the top, and
 * a scrolling list of rows below. listDebug reaches the nodes through $ui by the names given here,
 * so a name has to change in both places.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { input, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, row, screen, text } from '../../foundation/layout/pieces';
import { listDebug } from './listDebug';
import item from './listDebugItem.layout';

/**
 * Three tabs of 132 take 396 of the row's 412, which leaves 16 for the gaps.
 */
const short = { width: 132, height: 48, size: 18, align: 'center' } as const;

export default screen(listDebug, [
  popup('dev_lists', { width: 900, height: 620 }, [
    row('tabs', { left: 0, top: 0, width: 412, height: 48, with: has(ToggleGroup) }, [
      tab('_tabItems', { ...short, key: 'dev_items' }),
      tab('_tabUnits', { ...short, key: 'dev_units' }),
      tab('_tabTexts', { ...short, key: 'dev_texts' }),
    ]),
    input('_editSearch', { left: 424, top: 0, width: 300, height: 48, hint: 'dev_search', size: 18 }),
    text('_labFound', { right: 0, top: 12, width: 116, size: 17, color: color.dim }),
    list('_scrollview', { left: 0, right: 0, top: 60, bottom: 0, gap: 6, cell: item }),
  ]),
]);
