/*
 * Lays out the popup for setting wishes: camp tabs on top, candidates in the middle, and the
 * chosen slots with the rule and the confirm button below.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, row, screen, text } from '../../foundation/layout/pieces';
import { campName } from '../../units/pieces/typeNames';
import { buildSelectBtn } from './buildSelectBtnPrefab.layout';
import { buildSelectItemPrefab } from './buildSelectItemPrefab';
import wishCandidate from './wishCandidate.layout';

/**
 * The order of the tabs on screen. The number goes into the tab's name, and 0 is the tab for all,
 * so the order may change but 0 to 6 must all be there for the class to bind.
 */
const camps = [0, 2, 3, 1, 6, 4, 5];

/**
 * The class addresses `_slot0` and onward up to `wishes`, so there must be at least that many
 * slots here.
 */
export default screen(buildSelectItemPrefab, [
  popup('ui_wishList', { width: 940, height: 620 }, [
    row(
      '_pages',
      { left: 0, right: 0, top: 0, height: 44, gap: 6, share: true, with: has(ToggleGroup) },
      camps.map((camp) =>
        tab(`_page${camp}`, { key: camp ? campName(camp) : 'ui_all', height: 44, size: 17, align: 'center' }),
      ),
    ),
    list('_scrollview', { left: 0, right: 0, top: 56, height: 264, cell: wishCandidate, columns: 7, gap: 8 }),
    text('hint', { key: '4_wish115', size: 16, left: 0, top: 326, width: 560, color: color.dim }),
    row(
      '_chosen',
      { left: 0, bottom: 0, width: 420, height: 130, gap: 14 },
      [0, 1, 2].map((i) => buildSelectBtn(`_slot${i}`)),
    ),
    text('_labRule', {
      ...{ left: 436, bottom: 62, width: 456, height: 86, size: 17 },
      ...{ flow: 'fit', valign: 'top', color: color.dim },
    }),
    amberButton('_btnQure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
