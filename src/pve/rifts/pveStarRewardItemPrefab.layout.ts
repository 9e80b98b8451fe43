/*
 * Gives the star reward box the shared prize box layout and exports it.
 */
import { prizeBox } from '../../home/items/prizeBox.layout';
import { pveStarRewardItemPrefab } from './pveStarRewardItemPrefab';

export default prizeBox(pveStarRewardItemPrefab);
