/*
 * Lays out one goal row of 700 by 86 for mainLineChapterRewardTaskItem: reward icon at the left,
 * two lines of text, and the lock, state text or claim button at the right. The frame itself
 * carries a Button, so the whole row takes taps.
 */
import { Button } from '../../../engine/ui/Button';
import { amberButton } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { mainLineChapterRewardTaskItem } from './mainLineChapterRewardTaskItem';

/**
 * The texts stop 200 from the right edge, clear of the claim button, which reaches 16 + 144 = 160,
 * and of the lock, which reaches 166.
 */
export default widget(mainLineChapterRewardTaskItem, 700, 86, [
  framed('_img_row', 'ui/row', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon, { left: 12, width: 66, height: 66 }),
    text('_txt_desc', { left: 94, right: 200, top: 15, size: 20, bold: true }),
    text('_txt_progress', { left: 94, right: 200, bottom: 14, size: 17, color: color.dim }),
    picture('_img_lock', 'ui/lock', { right: 146, width: 20, height: 20, color: color.dim }),
    text('_txt_state', { right: 20, width: 118, size: 18, weight: 600, align: 'center', color: color.dim }),
    amberButton('_btn_claim', '6_mainLine_10020', { right: 16, width: 144, active: false }),
  ]),
]);
