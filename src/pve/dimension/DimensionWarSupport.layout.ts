/*
 * Builds the DimensionWarSupport popup from the shared offers layout with its own texts.
 */
import { DimensionWarSupport } from './DimensionWarSupport';
import { offersPopup } from './glassPopup';

export default offersPopup(DimensionWarSupport, { ask: '7_dimensionWar1', note: 'plane_lentNote' });
