/*
 * Builds a panel that lists rewards under a tag. The component and the tag come from the caller,
 * so that other results can use the same panel with their own.
 */
import { list, panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { type Piece, type ScreenClass, text, whole, widget } from '../../../foundation/layout/pieces';
import rewardIcon from '../../../home/items/rewardIcon.layout';
import { blockWidth } from '../endScreen.layout';
import { blockTag } from './blockTag';
import { rewardBlock, rowHeight, spareHeight } from './rewardBlock';

/** A panel with rewards under a tag. */
export const rewardPanel = (type: ScreenClass, tag: Piece): Piece =>
  widget(type, blockWidth, rowHeight + spareHeight, [
    panel(whole),
    tag,
    list('_scrollview', {
      left: 19,
      right: 19,
      top: 46,
      bottom: 10,
      gap: 9,
      columns: 6,
      cell: rewardIcon,
    }),
    text('_labNone', { key: 'ui_noRewards', size: 20, centerY: -16, color: color.dim, active: false }),
  ]);

/**
 * The height given here is that of a single row, 109 + 58 = 167; `rewardBlock` sets its own in
 * `show`, once it knows its rewards.
 */
export default rewardPanel(rewardBlock, blockTag('3_battleEnd5'));
