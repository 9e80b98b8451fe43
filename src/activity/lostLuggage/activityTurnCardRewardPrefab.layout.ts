/*
 * Lays out the popup that lists what a level still holds: a line of text on top, then a list with
 * six items to a row.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import rewardItem from '../../home/items/rewardItem.layout';
import { activityTurnCardRewardPrefab } from './activityTurnCardRewardPrefab';

/**
 * The text ends at 44 and the list begins at 54.
 */
export default screen(activityTurnCardRewardPrefab, [
  popup('2_10402', { width: 824, height: 500 }, [
    text('_labLeft', { left: 0, right: 0, top: 0, height: 44, size: 17, flow: 'fit', color: color.dim }),
    list('_inside', { left: 0, right: 0, top: 54, bottom: 0, columns: 6, cell: rewardItem }),
  ]),
]);
