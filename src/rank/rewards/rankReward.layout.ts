/*
 * Places the parts of the rankReward popup: main tabs in a column at the left, and beside it the
 * bar of sub-tabs, two lists and a box for bands. The lists and the box overlap, and rankReward
 * shows the content of one at a time.
 */
import { list, popup } from '../../foundation/layout/controls';
import { box, column, row, screen } from '../../foundation/layout/pieces';
import { belowTabs, rankReward } from './rankReward';
import rankRewardItem from './rankRewardItem.layout';

const area = { left: 192, right: 0, bottom: 0 };
const marks = { cell: rankRewardItem, empty: 'rank_noMarks', emptyIcon: 'ui/icon/gift' };

export default screen(rankReward, [
  popup('3_rankReward1', { width: 1032, height: 600 }, [
    column('_mainTabs', { left: 0, width: 176, top: 0, bottom: 0, gap: 6 }),
    row('_subTabs', { ...area, bottom: undefined, top: 0, height: 44, gap: 6 }),
    list('_scrollviewR1', { ...area, top: belowTabs, ...marks }),
    list('_scrollviewR2', { ...area, top: 0, ...marks }),
    box('_bands', { ...area, top: 0 }),
  ]),
]);
