import { partition } from 'es-toolkit';
import { JumpManager } from '../../../data/jumps/JumpManager';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { i18nMgr } from '../../../foundation/i18n/i18nMgr';

/** A toast about an item that ends with where more of it comes from; without `words` it begins with the item's name. */
export function tellSource(itemId: number | string, words = `<LAN>${AppMain.Invoke.Bag.GetNameById(itemId)}</LAN>`) {
  const places = placesOf(itemId);
  TooltipText.i18nShow(places ? 'ui_itemFrom' : 'ui_itemOnly', [words, places]);
}

/** The places that are open, or the first that will be and what it waits for. */
function placesOf(itemId: number | string): string {
  const { Config } = AppMain.Invoke;
  const nameOf = (jumpId: number) => i18nMgr._getLabel(Config.getRowAttr('jump', 'id', jumpId, 'name') ?? '');
  const sources = Config.getRowAttr('item', 'id', itemId, 'obtain') ?? [];
  const [closed, open] = partition(sources, (jumpId) => JumpManager.lockOf(jumpId) !== null);
  if (open.length || !closed.length) return open.map(nameOf).join(' · ');
  const lock = JumpManager.lockOf(closed[0])!;
  return `${nameOf(closed[0])} (${i18nMgr._getLabel(lock.string, lock.params)})`;
}
