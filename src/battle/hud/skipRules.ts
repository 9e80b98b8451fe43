import { AppConst } from '../../foundation/AppConst';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { BattleMgr } from '../BattleMgr';
import { modeOfMapId } from '../modes';

/** Developers may look at the end of every battle. */
const isDebugging = () => AppConst.isWebTest() && Boolean(AppConst.getUrlParamValue('pvpDebug'));

export const canEverSkip = (mapId: string) =>
  BattleMgr.isPlayVideo() || isDebugging() || modeOfMapId(mapId)?.skip !== 'never';

/** Whether the player may skip the battle now; if not, a toast says what is missing. */
export function maySkip(mapId: string): boolean {
  const rule = modeOfMapId(mapId)?.skip;
  if (!rule || rule === 'never' || BattleMgr.isPlayVideo() || isDebugging()) return true;
  const { userData } = AppMain.Invoke;
  const { level = 0, vip = 0, isOpen = () => true, tip } = rule;
  if (userData.getLevel() >= level && userData.getVip().vip >= vip && isOpen()) return true;
  TooltipText.i18nShow(tip, [String(level || vip)]);
  return false;
}
