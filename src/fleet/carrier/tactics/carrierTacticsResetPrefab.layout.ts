/*
 * Builds the confirmation popup of a tactic's reset by giving resetPopup the class and its texts.
 */
import { resetPopup } from '../resetPopup';
import { carrierTacticsResetPrefab } from './carrierTacticsResetPrefab';

export default resetPopup(carrierTacticsResetPrefab, {
  title: '1_tactics_10010',
  text: '1_tactics_10011',
  returned: '1_tactics_10012',
  cancel: '1_cardChipCompound_10018',
  ok: '1_tactics_10013',
  level: 'Lv.1',
});
