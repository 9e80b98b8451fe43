/*
 * Builds the chip picker's screen by handing its class to the shared gearPicker layout.
 */
import { cardWearChipPrefab } from './cardWearChipPrefab';
import { gearPicker } from './gearPickerLayout';

export default gearPicker(cardWearChipPrefab);
