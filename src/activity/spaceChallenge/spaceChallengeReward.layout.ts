/*
 * Binds spaceChallengeReward to the popup that bandPopup lays out.
 */
import { bandPopup } from '../../rank/rewards/bandPopup.layout';
import { spaceChallengeReward } from './spaceChallengeReward';

export default bandPopup(spaceChallengeReward);
