/*
 * Builds the reward popup from the shared band layout, with a row for each band. A strip of help
 * lies 315 below the centre, and the component decides whether it shows.
 */
import { color } from '../../foundation/layout/look';
import { fill, text } from '../../foundation/layout/pieces';
import { bandPopup } from '../rewards/bandPopup.layout';
import { bandRow } from '../rewards/bandRow.layout';
import { rankSingleReward } from './rankSingleReward';
import { rankSingleRewardItem } from './rankSingleRewardItem';

export default bandPopup(rankSingleReward, bandRow(rankSingleRewardItem), [
  fill('_help', color.ink, { width: 640, height: 34, centerY: -315 }, [
    text('words', { key: '7_adventure15', size: 17, left: 12, right: 12, align: 'center', color: color.dim }),
  ]),
]);
