import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import { heldText, ownedUnits } from './heldUnits';
import { oneKeySets } from './oneKeySets';

/** Offers to raise all four-star units that can rise, or tells why none can. */
export function oneKeyStarUp(): void {
  const { sets, reason } = oneKeySets(AppMain.Invoke.Config, ownedUnits());
  if (sets.length) openPopup('mainScene/prefabs/assemblingPrefab/assemblingOneUpPrefab', sets);
  else if (reason) TooltipText.i18nShow(heldText[reason], ['<LAN>4_wish133</LAN>']);
  else TooltipText.i18nShow('4_wish75');
}
