import { color } from '../../foundation/layout/look';
import { text } from '../../foundation/layout/pieces';
import { bandPopup } from '../rewards/bandPopup.layout';
import { bandRow } from '../rewards/bandRow.layout';
import { rankSingleReward } from './rankSingleReward';
import { rankSingleRewardItem } from './rankSingleRewardItem';

export default bandPopup(rankSingleReward, bandRow(rankSingleRewardItem), [
  text('_labHelp', { key: '7_adventure15', size: 17, centerY: -308, width: 600, align: 'center', color: color.dim }),
]);
