/*
 * Builds the sweep popup's layout around the class that fills it.
 */
import { sweepPopup } from '../sweep/sweepPopup';
import { pveMASweepPrefab } from './pveMASweepPrefab';

export default sweepPopup(pveMASweepPrefab);
