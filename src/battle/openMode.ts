import { AppMain } from '../foundation/AppMain';
import { modeOf } from './modes';
import { BattlingDataMgr } from './running/BattlingDataMgr';

/** Leads into a mode: to its battle, if one still runs, else to its screen. */
export function openMode(scene: number): void {
  if (BattlingDataMgr.checkBackBattling(scene)) return;
  const { screens } = modeOf(scene) ?? {};
  if (screens) AppMain.Invoke.Loader.loadPrefab(screens.screen, 'TopFullScreen');
}
