/*
 * Gives DimensionWarBox the shared prize box layout without changing anything.
 */
import { prizeBox } from '../../home/items/prizeBox.layout';
import { DimensionWarBox } from './DimensionWarBox';

export default prizeBox(DimensionWarBox);
