/*
 * Builds the DimensionDifficulty popup from the shared offers layout with its own texts.
 */
import { DimensionDifficulty } from './DimensionDifficulty';
import { offersPopup } from './glassPopup';

export default offersPopup(DimensionDifficulty, { ask: '2_10226', note: 'plane_difficultyNote' });
