/*
 * Lays out the reward block: a full-size panel, a tag in the corner and a list of reward icons in
 * six columns. The heights come from `rewardBlock`, so that layout and component reckon with the
 * same measures.
 */
import { list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { rewardBlock, rowHeight, spareHeight } from './rewardBlock';

/** The head of a block: a word on an amber plate in its corner. */
export const blockTag = (key: string): Piece =>
  picture('tag', 'ui/result/tag', { left: 0, top: 0, width: 192, height: 30 }, [
    text('word', { key, size: 19, bold: true, spacing: 1, left: 26, width: 140, color: color.onAmber }),
  ]);

const width = 684;
const whole = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * High enough for one row. The list starts at 46 to stay clear of the tag, which is 30 high, and
 * is given the text for having no rewards as `empty`.
 */
export default widget(rewardBlock, width, rowHeight + spareHeight, [
  panel(whole),
  blockTag('3_battleEnd5'),
  list('_scrollview', {
    left: 19,
    right: 19,
    top: 46,
    bottom: 10,
    gap: 9,
    columns: 6,
    cell: rewardIcon,
    empty: 'ui_noRewards',
  }),
]);
