/*
 * Puts the rewards of a qualifying fight into the shared `rewardPanel`.
 */
import { blockTag } from './blockTag';
import { pvpQualifyingEnd } from './pvpQualifyingEnd';
import { rewardPanel } from './rewardBlock.layout';

export default rewardPanel(pvpQualifyingEnd, blockTag('', 380));
