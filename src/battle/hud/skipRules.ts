import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { AppConst } from '../../foundation/settings/AppConst';
import { BattleMgr } from '../BattleMgr';
import { modeOfMapId } from '../modes';
import type { SkipRule } from '../modes/BattleMode';

/** Developers may look at the end of every battle. */
const isDebugging = () => AppConst.isWebTest() && Boolean(AppConst.getUrlParamValue('pvpDebug'));

export const canEverSkip = (mapId: string) =>
  BattleMgr.isPlayVideo() || isDebugging() || modeOfMapId(mapId)?.skip !== 'never';

/** What the player still lacks to skip the battle. */
export function skipLock(mapId: string): SkipRule | null {
  const rule = modeOfMapId(mapId)?.skip;
  if (!rule || rule === 'never' || BattleMgr.isPlayVideo() || isDebugging()) return null;
  const { userData } = AppMain.Invoke;
  const { level = 0, vip = 0, isOpen = () => true } = rule;
  return userData.getLevel() >= level && userData.getVip().vip >= vip && isOpen() ? null : rule;
}

/** Whether the player may skip the battle now; if not, a toast says what is missing. */
export function maySkip(mapId: string): boolean {
  const lock = skipLock(mapId);
  if (lock) TooltipText.i18nShow(lock.tip, [String(lock.level || lock.vip)]);
  return !lock;
}
