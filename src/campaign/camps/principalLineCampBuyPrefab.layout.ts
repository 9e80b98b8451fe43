/*
 * Lays out the popup in which a camp is given items for renown: the camp and its tiers above, the
 * progress in the middle, then the deal, the amount and the two buttons. The component reaches its
 * nodes by their underscored names, so a renamed node must be renamed there too; the other names
 * are fixed captions and frames.
 */
import { amberButton, button, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import itemNum from '../../home/items/itemNum.layout';
import { principalLineCampBuyPrefab } from './principalLineCampBuyPrefab';

/**
 * Without a colour, because the component sets one for each tier.
 */
const tier = { size: 20, bold: true };

/**
 * Later pieces lie over earlier ones. `_gain` shares the top and height of `_bar` and covers part
 * of it, and the progress text comes last to stay readable. `_gain` starts with no width and is
 * anchored at its left edge, so it grows to the right.
 */
export default screen(principalLineCampBuyPrefab, [
  popup('renown_add', { width: 640, height: 474 }, [
    picture('_img_camp', '', { left: 0, top: 0, width: 56, height: 56 }),
    text('_txt_name', { left: 72, top: 0, width: 200, size: 26, bold: true }),
    row('tiers', { left: 72, top: 32, height: 26, gap: 8 }, [
      text('caption', { key: '1_reversi_10042', size: 18, color: color.dim }),
      text('_txt_tier', tier),
      picture('_arrow', 'ui/next', { width: 10, height: 16, color: color.dim }),
      text('_txt_nextTier', tier),
    ]),
    row('purse', { right: 0, top: 0, height: 36, gap: 8, justify: 'end', width: 310 }, [
      placed('_itemNum1', itemNum),
      placed('_itemNum2', itemNum),
    ]),
    progressBar('_bar', { left: 0, right: 0, top: 80, height: 30, tint: color.cyan }),
    fill('_gain', color.amber, { left: 0, top: 80, width: 0, height: 30, anchorX: 0, opacity: 130 }),
    richText('_txt_progress', { top: 83, size: 20, weight: 700 }),
    framed('deal', 'ui/well', { left: 0, right: 0, top: 128, height: 84 }, [
      picture('_img_cost', '', { left: 14, width: 60, height: 60 }),
      text('caption', { key: 'renown_price', left: 88, top: 14, width: 180, size: 17, color: color.dim }),
      row('cost', { left: 88, bottom: 13, height: 28, gap: 8 }, [
        text('_txt_cost', { size: 22, bold: true }),
        text('_txt_costName', { size: 18 }),
      ]),
      picture('arrow', 'ui/next', { centerX: 50, width: 14, height: 24, color: color.dim }),
      text('gainCaption', { key: '1_reversi_10032', right: 24, top: 14, width: 160, size: 17, color: color.dim }),
      text('_txt_gain', { right: 24, bottom: 13, width: 160, size: 26, bold: true, color: color.amber }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 284 }),
    amberButton('_buy', '3_common2', { right: 0, bottom: 0, width: 284 }),
  ]),
]);
