/*
 * Lays out the campaign shop as a popup with the player's currencies above, the stages in a list
 * at the left and the chosen stage's camps in a sideways list beside it. A note covers the case of
 * an empty shop.
 */
import { emptyNote, list, popup } from '../../foundation/layout/controls';
import { placed, row, screen } from '../../foundation/layout/pieces';
import itemNum from '../../home/items/itemNum.layout';
import stage from './principalLineShopLeftItem.layout';
import { principalLineShopPrefab } from './principalLineShopPrefab';
import camp from './principalLineShopRightItem.layout';

/**
 * The camps start at 244, which leaves a gap of 12 after the stage list's width of 232.
 */
export default screen(principalLineShopPrefab, [
  popup('1_reversi_10004', { width: 1240, height: 650 }, [
    // In the title strip.
    row('purse', { right: 44, top: -56, width: 320, height: 36, gap: 8, justify: 'end' }, [
      placed('_itemNum1', itemNum),
      placed('_itemNum2', itemNum),
    ]),
    list('_stages', { left: 0, width: 232, top: 0, bottom: 0, cell: stage }),
    list('_camps', { left: 244, right: 0, top: 0, bottom: 0, cell: camp, horizontal: true }),
    emptyNote('shop_afterPrologue', 'ui/icon/shop'),
  ]),
]);
