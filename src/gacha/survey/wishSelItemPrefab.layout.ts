/*
 * Lays out the popup that picks the open field's target, with candidates on the left and details
 * on the right.
 */
import { amberButton, button, list, panel, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text, whole } from '../../foundation/layout/pieces';
import itemInfo from '../../home/items/itemInfo.layout';
import wishCandidate from '../wishlist/wishCandidate.layout';
import { wishSelItemPrefab } from './wishSelItemPrefab';

/**
 * `_hint` and `_info` share one panel. The details start hidden, so the hint is what shows until
 * the picker switches them.
 */
export default screen(wishSelItemPrefab, [
  popup('4_wish11', { width: 900, height: 560 }, [
    list('_scrollview', { left: 0, width: 420, top: 0, bottom: 66, cell: wishCandidate, columns: 3, gap: 10 }),
    panel({ right: 0, width: 408, top: 0, bottom: 66 }, [
      text('_hint', { key: '4_wish58', size: 18, color: color.dim }),
      placed('_info', itemInfo, { ...whole, active: false }),
    ]),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
