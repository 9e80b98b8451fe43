/*
 * Lays out the reward popup in two bands: the campaign's rewards in a row on top, and below them
 * the chapter tabs beside the goals of the chosen chapter.
 */
import { list, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { screen } from '../../../foundation/layout/pieces';
import chapter from './mainLineChapterRewardChapterItem.layout';
import reward from './mainLineChapterRewardItem.layout';
import { mainLineChapterRewardPrefab } from './mainLineChapterRewardPrefab';
import goal from './mainLineChapterRewardTaskItem.layout';

const wide = { left: 0, right: 0 };

/**
 * The rewards end at 26 + 152 = 178, which is 16 above the next heading; the goals start at 206,
 * 16 beyond the tabs' width of 190.
 */
export default screen(mainLineChapterRewardPrefab, [
  popup('6_mainLine_10016', { width: 960, height: 600 }, [
    heading('6_mainLine_10017', { ...wide, top: 0 }),
    list('_rewards', { ...wide, top: 26, height: 152, horizontal: true, cell: reward }),
    heading('6_mainLine_10018', { ...wide, top: 194 }),
    list('_chapters', { left: 0, top: 220, bottom: 0, width: 190, cell: chapter }),
    list('_goals', { left: 206, right: 0, top: 220, bottom: 0, stretch: true, cell: goal, empty: 'ui_noChapterGoals' }),
  ]),
]);
