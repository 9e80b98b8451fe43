/*
 * Builds the DimensionWarSpoils popup from the shared offers layout with its own texts.
 */
import { DimensionWarSpoils } from './DimensionWarSpoils';
import { offersPopup } from './glassPopup';

export default offersPopup(DimensionWarSpoils, { ask: '2_10210', note: '7_dimensionWar4' });
