/*
 * Lays out the popup in which a facility's crew is chosen: stars and bonus at the top with the
 * fill button, the units in the middle, two buttons at the bottom. workshopAddHero finds `_stars`,
 * `_bonus` and `_units` in `$ui` by these names.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { workshopAddHero } from './workshopAddHero';
import heroItem from './workshopAddHeroItem.layout';

/**
 * The list starts 54 from the top and ends 72 from the bottom, which clears the header of 40 and
 * the buttons of 54. Eight cells of 100 with seven gaps of 9 take 863 of the popup's 940.
 */
export default screen(
  workshopAddHero,
  [
    popup('3_workShop3', { width: 940, height: 600, noCross: true }, [
      row('stars', { left: 0, top: 0, width: 300, height: 40, gap: 8, justify: 'start' }, [
        text('starsName', { key: '3_workshopAddHero1', size: 19, color: color.dim }),
        text('_stars', { size: 24, bold: true }),
        picture('star', 'ui/icon/star', { width: 22, height: 22, color: color.amber }),
      ]),
      row('bonus', { left: 310, top: 0, width: 300, height: 40, gap: 8, justify: 'start' }, [
        text('bonusName', { key: '3_workshopAddHero2', size: 19, color: color.dim }),
        text('_bonus', { size: 24, bold: true, color: '#7df08a' }),
      ]),
      button('_btnFill', '3_workshopFacilities7', { right: 0, top: 0, width: 180, height: 40, size: 19 }),
      list('_units', {
        ...{ left: 0, right: 0, top: 54, bottom: 72 },
        ...{ cell: heroItem, columns: 8, gap: 9, empty: 'ui_noUnits' },
      }),
      button('_btnClose', '3_common1', { left: 200, bottom: 0, width: 220, height: 54 }),
      amberButton('_btnOk', '3_common2', { right: 200, bottom: 0, width: 220, height: 54, size: 23 }),
    ]),
  ],
  { blocks: true },
);
