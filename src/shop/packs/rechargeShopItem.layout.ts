/*
 * Builds the widget of one jar of diamonds: a strip of shelf with the jar's picture on it, and
 * under that a panel with amounts and price. The whole column is a Button.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { rechargeShopItem } from './rechargeShopItem';

const edge = { left: 6, right: 6, align: 'center' as const };

/**
 * Heights add up from below: the panel reaches 198, the shelf's edge 208 and its board 228. The
 * picture has no sprite yet.
 */
export default widget(
  rechargeShopItem,
  160,
  590,
  [
    // It runs on from one jar to the next.
    fill('board', '#5b7790', { left: -8, right: -8, bottom: 208, height: 20 }),
    fill('edge', '#101c28', { left: -8, right: -8, bottom: 198, height: 10 }),
    picture('_icon', '', { bottom: 206, natural: true }),
    framed('label', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 198 }, [
      text('_labDiamond', { ...edge, top: 16, size: 28, bold: true }),
      text('_labDiamondAdd', { ...edge, top: 52, size: 17, weight: 600 }),
      text('_labFirst', { ...edge, top: 82, size: 17, weight: 600, color: color.amber }),
      framed('price', 'ui/button', { left: 10, right: 10, bottom: 14, height: 58 }, [
        text('_labPrice', { ...edge, size: 22, bold: true, color: color.amber }),
      ]),
    ]),
  ],
  { ...whole, with: has(Button) },
);
