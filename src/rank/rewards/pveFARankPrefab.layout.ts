/*
 * Hands the class pveFARankPrefab to bandPopup and exports the resulting piece.
 */
import { bandPopup } from './bandPopup.layout';
import { pveFARankPrefab } from './pveFARankPrefab';

export default bandPopup(pveFARankPrefab);
