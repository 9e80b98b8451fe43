/*
 * Hands the class pveMFRankPrefab to bandPopup and exports the resulting piece.
 */
import { bandPopup } from './bandPopup.layout';
import { pveMFRankPrefab } from './pveMFRankPrefab';

export default bandPopup(pveMFRankPrefab);
