import { countBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';

/** The best two qualities. */
const RARE = 4;

function isRareGear(id: number): boolean {
  return AppMain.Invoke.Bag.GetColorById(id) >= RARE;
}

/** Runs `use` at once, or after the player has read the names of those that nobody gives away by mistake. */
export function confirmGearUse(gear: { id: number; strong?: number }[], use: () => void): void {
  const dear = gear.filter(({ id, strong = 0 }) => strong > 0 || isRareGear(id));
  if (!dear.length) return use();
  const names = countBy(
    dear,
    ({ id, strong }) => i18nMgr._getLabel(AppMain.Invoke.Bag.GetNameById(id)) + (strong ? ` +${strong}` : ''),
  );
  const list = Object.entries(names).map(([name, count]) => (count > 1 ? `${name} ×${count}` : name));
  Confirm.show({ strTip: 'ui_useUpGear', strTipParams: [list.join(', ')], cbClickR: use });
}
