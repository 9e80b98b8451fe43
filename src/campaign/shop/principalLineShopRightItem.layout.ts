/*
 * Lays out the 424 by 565 panel of one camp in the shop: a head of fixed height with the emblem,
 * the renown and a plus button, and under it the scrolling list of goods.
 */
import { iconButton, list, progressBar } from '../../foundation/layout/controls';
import { box, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { principalLineShopRightItem } from './principalLineShopRightItem';
import goods from './principalLineShopSmallRightItem.layout';

/**
 * The list keeps 8 free on either side, which leaves 408, the width of a goods row.
 */
export default widget(principalLineShopRightItem, 424, 565, [
  framed('ground', 'ui/panel', whole),
  box('head', { left: 0, right: 0, top: 0, height: 92 }, [
    picture('_img_camp', '', { left: 14, width: 66, height: 66 }),
    text('_txt_name', { left: 94, top: 12, width: 152, size: 22, bold: true }),
    text('_txt_tier', { left: 250, top: 14, width: 100, size: 18, weight: 600 }),
    progressBar('_bar', { left: 94, bottom: 20, width: 150, height: 10 }),
    text('_txt_value', { left: 254, bottom: 13, width: 92, size: 18, bold: true }),
    iconButton('_btnAdd', 'ui/icon/plus', { right: 14, width: 52, height: 52, size: 22 }),
  ]),
  list('_goods', { left: 8, right: 8, top: 92, bottom: 8, gap: 6, cell: goods, stretch: true }),
]);
