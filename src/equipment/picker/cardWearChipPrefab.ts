import type { HeroRecord } from '../../units/power/HeroCalculator';
import { GearPicker } from './GearPicker';
import { gearPicker } from './gearPickerLayout';

/** The chips for one place of a unit: the first (0) or the second. */
export class cardWearChipPrefab extends GearPicker {
  setData(hero: HeroRecord & { selectIndex: number }): void {
    this.begin(hero, { kind: 'chip', pos: hero.selectIndex });
  }
}

export default gearPicker(cardWearChipPrefab);
