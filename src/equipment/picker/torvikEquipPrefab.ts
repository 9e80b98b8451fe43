/*
 * Opens the shared picker for equipment: setData hands the unit and the number of the place to
 * begin, with 'equip' as the kind of gear.
 */
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { GearPicker } from './GearPicker';
import { gearPicker } from './gearPickerLayout';

/** The equipment for one place of a unit. */
export class torvikEquipPrefab extends GearPicker {
  setData({ heroInfo, equipPos }: { heroInfo: HeroRecord; equipPos: number }): void {
    this.begin(heroInfo, { kind: 'equip', pos: equipPos });
  }
}

export default gearPicker(torvikEquipPrefab);
