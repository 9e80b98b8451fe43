/*
 * Uses the common layout of prize boxes, with nothing added.
 */
import { prizeBox } from '../../home/items/prizeBox.layout';
import { taskBox } from './taskBox';

export default prizeBox(taskBox);
