/*
 * Gives the rift sweep popup the shared sweep layout and exports it.
 */
import { sweepPopup } from '../sweep/sweepPopup';
import { pveSpaceTimeSweepPrefab } from './pveSpaceTimeSweepPrefab';

export default sweepPopup(pveSpaceTimeSweepPrefab);
