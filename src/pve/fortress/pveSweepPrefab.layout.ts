/*
 * Binds the class pveSweepPrefab to the shared sweep popup layout.
 */
import { sweepPopup } from '../sweep/sweepPopup';
import { pveSweepPrefab } from './pveSweepPrefab';

export default sweepPopup(pveSweepPrefab);
