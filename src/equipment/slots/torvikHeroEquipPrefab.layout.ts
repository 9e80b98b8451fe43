/*
 * Puts the gear slots in columns at both edges and the two buttons for all pieces in the bottom
 * corners; of these two, only the one for putting on carries a red dot.
 */
import { Reminder } from '../../data/Reminder';
import { button, redDot } from '../../foundation/layout/controls';
import { has, screen } from '../../foundation/layout/pieces';
import { torvikHeroEquipPrefab } from './torvikHeroEquipPrefab';
import { wornGearSlots } from './wornGearSlots';

const gear = { bottom: 0, width: 130, height: 50, size: 17 };

export default screen(torvikHeroEquipPrefab, [
  ...wornGearSlots({ size: 74, pitch: 84, chipGap: 14 }),
  button('_btn_oneUnWear', '6_torvik_10003', { left: 0, ...gear }),
  button('_btn_oneWear', '6_torvik_10004', { right: 0, ...gear, with: has(Reminder) }, [redDot()]),
]);
