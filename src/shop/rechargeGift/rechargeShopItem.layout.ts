/*
 * Lays out a diamond card, 340 by 242: the picture above, the amount with a smaller extra line
 * beneath it, and the shared price plate at the foot. The button sits on the card itself, so all
 * of it can be pressed. The tag for the first purchase starts hidden.
 */
import { Button } from '../../engine/ui/Button';
import { tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pricePlate } from './offerPieces';
import { rechargeShopItem } from './rechargeShopItem';

export default widget(
  rechargeShopItem,
  340,
  242,
  [
    framed('ground', 'ui/cell', whole),
    picture('_icon', '', { centerY: 53, width: 120, height: 120 }),
    text('_labDiamond', { left: 12, right: 12, bottom: 86, size: 24, bold: true, align: 'center' }),
    text('_labDiamondAdd', {
      left: 12,
      right: 12,
      bottom: 66,
      size: 16,
      weight: 600,
      align: 'center',
      color: color.cyan,
    }),
    pricePlate,
    tag('_imgFirst', 'recharge_firstDouble', { left: 10, top: 10, width: 96, height: 26, active: false }),
  ],
  { with: has(Button) },
);
