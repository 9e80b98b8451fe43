/*
 * Builds the shop popup from the shared offers layout, with an extra _btnPass button in the foot.
 */
import { button } from '../../foundation/layout/controls';
import { DimensionWarShop } from './DimensionWarShop';
import { foot, offersPopup } from './glassPopup';

export default offersPopup(DimensionWarShop, {
  ask: 'plane_shopAsk',
  note: '2_10219',
  choose: '2_10018',
  more: [button('_btnPass', '2_10217', { ...foot, right: 424, width: 130 })],
});
