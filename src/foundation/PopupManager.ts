import { once } from 'es-toolkit';
import type { Node } from '../engine/node/Node';

/** Start-up popups in order of priority, the first one first. */
export const PopupType = {
  unlockPopup: 1,
  firstPay: 2,
  specialGiftPopup: 3,
  eliteTips: 4,
  workShopLoginTips: 5,
} as const;
export type PopupType = (typeof PopupType)[keyof typeof PopupType];

/** Where features offer popups for the start. None is shown: nobody may count an offer as seen. */
export class PopupManager {
  static readonly getInstance = once(() => new PopupManager());

  private openPopup = false;

  addPopupList(_type: PopupType, _open: (onDone: (popup: Node) => void) => void): void {}

  isOpenPopup(): boolean {
    return this.openPopup;
  }

  setOpenPopup(open: boolean): void {
    this.openPopup = open;
  }
}
