import { AppMain } from '../../foundation/AppMain';
import { PopupManager, PopupType } from '../../foundation/PopupManager';
import { hour } from '../../foundation/tools/Calendar';
import { workshopHelper } from './workshopHelper';

/** Offers the popup that tells what the workshop made while the player was away. */
export function checkLoginTip(): void {
  if (workshopHelper.getIdleTime() < hour) return;
  PopupManager.getInstance().addPopupList(PopupType.workShopLoginTips, (onDone) =>
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workShopLoginTips', 'Canvas', onDone),
  );
}
