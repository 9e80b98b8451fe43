import { resetPopup } from '../resetPopup';
import { commanderResetPrefab } from './commanderResetPrefab';

export default resetPopup(commanderResetPrefab, {
  title: '4_knowledge14',
  text: 'tactics_reset_desc',
  returned: '4_wish87',
  cancel: '3_common1',
  ok: '3_common2',
  level: 'Lv.0',
});
