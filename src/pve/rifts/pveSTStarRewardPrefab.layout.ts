/*
 * Shows the star reward component in the shared tabbed claims layout.
 */
import { claimTabs } from '../claims/claimTabs';
import { pveSTStarRewardPrefab } from './pveSTStarRewardPrefab';

export default claimTabs(pveSTStarRewardPrefab);
