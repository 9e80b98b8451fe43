/*
 * Builds the gift event's screen: one horizontal list of pack cells, which limitTimeGift fills
 * through the name _packs.
 */
import { list } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import rechargeGiftItem from '../../shop/packs/rechargeGiftItem.layout';
import { activityHead } from '../activityHead';
import { limitTimeGift } from './limitTimeGift';

export default screen(limitTimeGift, [
  list('_packs', { left: 24, right: 16, top: 50, bottom: 16, horizontal: true, stretch: true, cell: rechargeGiftItem }),
  ...activityHead,
]);
