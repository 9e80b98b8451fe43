import { AppMain } from '../foundation/AppMain';
import { PopupManager, PopupType } from '../foundation/PopupManager';
import { workshopHelper } from './workshopHelper';

/** Offers the popup that tells what the workshop produced while the player was away. */
export class workShopLoginTips {
  static checkLoginTip(): void {
    if (!workshopHelper.getWorkShopInfo().receiveTime) return;
    PopupManager.getInstance().addPopupList(PopupType.workShopLoginTips, (onDone) =>
      AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workShopLoginTips', 'Canvas', onDone),
    );
  }
}
