import { Feature } from '../data/Feature';
import { UnlockManager } from '../data/UnlockManager';
import { assets } from '../engine/assets/assets';
import type { Component } from '../engine/node/Component';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';

const folder = 'mainScene/prefabs/';
export const shopPath = `${folder}shopPrefab/shopPrefab`;
export const rechargePath = `${folder}rechargePrefab/rechargePrefab`;

/** What each tab of the recharge screen shows. */
export const rechargePanels: Record<number, string> = {
  1: `${folder}rechargePrefab/rechargeGift/rechargeGift`,
  2: `${folder}rechargePrefab/monthlyCardPrefab/monthlyCardPrefab`,
  3: `${folder}rechargePrefab/vipPrefab/vipPrefab`,
  4: `${folder}rechargePrefab/chargePrivilegePrefab/chargePrivilegePrefab`,
  5: `${folder}rechargePrefab/rechargeOpen/rechargeOpen`,
  6: `${folder}ActivityPrefab/dailyGiftPrefab/dailyGiftPrefab`,
};
const vipTab = 3;

type ShopScreen = Component & { setData(tab: number): void };
type RechargeScreen = Component & { selectRechargeId(tabId: number, subId?: number): void };

/** The item shop and the recharge screen, as other screens open them: without loading a line of theirs before. */
export const shopPrefab = {
  show(tab: number): void {
    AppMain.Invoke.Loader.loadPrefab(shopPath, 'TopFullScreen', (node) => {
      node.getComponent<ShopScreen>('shopPrefab')?.setData(tab);
    });
  },
};

export const rechargePrefab = {
  /** `subId` is a shelf of the gift packs, tab 1. */
  show(tabId: number, subId?: number): void {
    if (tabId === vipTab && !UnlockManager.getInstance().isUnlockByCfgId(Feature.vip)) return;
    const panel = rechargePanels[tabId];
    if (panel && !assets.hasPrefab(panel)) return TooltipText.i18nShow('ui_notOpen');
    // A screen that is open already hears the event; the loader then opens no second one.
    Event.emit(EventKeyEnum.rechargePrefab_select, tabId, subId);
    AppMain.Invoke.Loader.loadPrefab(rechargePath, 'TopFullScreen', (node) => {
      node.getComponent<RechargeScreen>('rechargePrefab')?.selectRechargeId(tabId, subId);
    });
  },
};
