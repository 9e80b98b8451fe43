/*
 * Hands the drill reward class to claimTabs to get its layout.
 */
import { claimTabs } from '../claims/claimTabs';
import { pveVirtualDrillReward } from './pveVirtualDrillReward';

export default claimTabs(pveVirtualDrillReward);
