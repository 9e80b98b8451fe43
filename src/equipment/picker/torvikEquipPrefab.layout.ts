/*
 * Gives torvikEquipPrefab the arrangement of the shared gear picker.
 */
import { gearPicker } from './gearPickerLayout';
import { torvikEquipPrefab } from './torvikEquipPrefab';

export default gearPicker(torvikEquipPrefab);
