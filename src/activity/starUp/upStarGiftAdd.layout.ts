/*
 * Lays out the popup in which a unit is picked: tabs across the top, a list six columns wide, and
 * cancel and confirm at the foot. The list stops 74 from the bottom, which leaves 18 above the 56
 * high buttons.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { campTabs } from '../../units/roster/unitTypes';
import { upStarGiftAdd } from './upStarGiftAdd';
import upStarGiftAddItem from './upStarGiftAddItem.layout';

const foot = { bottom: 0, width: 220, height: 56 };

export default screen(upStarGiftAdd, [
  popup('3_limitTimeStar9', { width: 900, height: 480 }, [
    placed('_camps', campTabs, { left: 0, right: 0, top: 0, height: 44 }),
    list('_units', {
      left: 0,
      right: 0,
      top: 62,
      bottom: 74,
      columns: 6,
      cell: upStarGiftAddItem,
      empty: 'ui_noUnits',
    }),
    button('_btnCancel', '3_common1', { left: 160, ...foot }),
    amberButton('_btnOk', '8_upStarGift_7', { right: 160, ...foot }),
  ]),
]);
