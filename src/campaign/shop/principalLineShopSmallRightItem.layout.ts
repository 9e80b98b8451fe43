/*
 * Lays out one row of goods: the renown it asks for at the left, the icons beside it, the limit
 * and the price at the right. Some nodes share a place, such as the price and the sold-out mark,
 * and principalLineShopSmallRightItem decides which of them is active.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { mostGoods, principalLineShopSmallRightItem } from './principalLineShopSmallRightItem';

/**
 * The scale follows from this size, 66 / 100 = 0.66, so box and icon change together.
 */
const iconSize = 66;
/**
 * Steps of 70 put three icons at 62, 132 and 202. The last ends at 268, just where the price
 * begins (408 - 10 - 130), so a fourth would run into it.
 */
const icon = (place: number): Piece =>
  box(`_place${place}`, { left: 62 + place * (iconSize + 4), width: iconSize, height: iconSize }, [
    placed(`_icon${place}`, itemIcon, { scale: iconSize / 100 }),
  ]);

export default widget(principalLineShopSmallRightItem, 408, 90, [
  text('_heading', { key: '6_principalLine_10011', left: 8, top: 2, width: 300, size: 17, color: color.dim }),
  framed('_ground', 'ui/row', { left: 0, right: 0, bottom: 0, height: 90, with: has(Button) }, [
    picture('_img_renown', '', { left: 16, top: 18, width: 26, height: 26 }),
    text('_txt_renown', { left: 4, bottom: 16, width: 50, size: 18, bold: true, align: 'center' }),
    ...Array.from({ length: mostGoods }, (_, place) => icon(place)),
    // In the place of the second and third icon, when there is but one.
    text('_txt_name', { left: 138, width: 122, height: 66, size: 17, weight: 600, flow: 'fit', align: 'left' }),
    text('_txt_limit', { right: 10, top: 9, width: 130, size: 16, color: color.dim }),
    framed('_price', 'ui/button', { right: 10, bottom: 9, width: 130, height: 44 }, [
      row('sum', { left: 0, right: 12, height: 44, gap: 0, justify: 'center' }, [
        picture('_img_price', '', { width: 44, height: 44 }),
        text('_txt_price', { size: 20, bold: true }),
      ]),
    ]),
    text('_soldOut', {
      key: '1_reversi_10037',
      right: 10,
      bottom: 17,
      width: 140,
      size: 19,
      bold: true,
      color: color.dim,
    }),
  ]),
]);
